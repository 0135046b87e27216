using System.Globalization;
using Scene;
using Single;

namespace Tests.Core;

public class ResetTests
{
    /// <summary>Times of the game's day, which begins nine hours before that of Greenwich. h: half-day, d: day, w: week, m: month.</summary>
    [Theory]
    [InlineData("2026-03-04 05:59:58", "2026-03-04 05:59:59", "")]
    [InlineData("2026-03-04 05:59:59", "2026-03-04 06:00:00", "h")]
    [InlineData("2026-03-04 06:00:00", "2026-03-04 17:59:59", "")]
    [InlineData("2026-03-03 18:00:01", "2026-03-04 05:59:59", "d")]
    [InlineData("2026-03-03 17:59:59", "2026-03-04 05:59:59", "hd")]
    [InlineData("2026-03-03 23:59:59", "2026-03-04 00:00:00", "d")]
    [InlineData("2026-03-08 23:59:59", "2026-03-09 00:00:00", "dw")]
    [InlineData("2026-03-09 00:00:00", "2026-03-15 23:59:59", "hd")]
    [InlineData("2026-03-01 12:00:00", "2026-03-11 12:00:00", "hdw")]
    [InlineData("2026-03-31 23:59:59", "2026-04-01 00:00:00", "dm")]
    [InlineData("2025-12-31 23:59:59", "2026-12-31 00:00:00", "hdwm")]
    [InlineData("2026-12-31 23:59:59", "2027-01-01 00:00:00", "dm")]
    [InlineData("2026-03-04 12:00:00", "2026-03-03 12:00:00", "")]
    public void What_fell_due_is_reset_once(string last, string now, string resets)
    {
        using var player = new OwnPlayer();
        Data.DataTime = "";
        Turn(last);
        Assert.Equal("", Due());
        Turn(now);
        Assert.Equal(resets, Due());

        // a clock that goes back, and comes again, resets nothing twice
        Assert.Equal("", Due());
        player.Now -= TimeSpan.FromDays(40);
        Assert.Equal("", Due());
        player.Now += TimeSpan.FromDays(40);
        Assert.Equal("", Due());

        void Turn(string time) => player.Now = DateTime.Parse(time, CultureInfo.InvariantCulture).AddHours(-9);
    }

    /// <summary>Marks what each reset clears, and sees what is gone.</summary>
    static string Due()
    {
        var mode = Data.contentsDic[GameManager.Game.Gold];
        mode.dayStep = 99;
        foreach (var item in Enum.GetValues<Shop.ShopItem>()) Data.shopBuyDictionary[item] = 1;
        double logins = Data.GetLog(Data.DataLog.LoginCount);

        Data.ResetContents();
        Assert.Equal(logins + (Gone(Shop.ResetType.Day) ? 1 : 0), Data.GetLog(Data.DataLog.LoginCount));
        return (mode.dayStep == 99 ? "" : "h") + (Gone(Shop.ResetType.Day) ? "d" : "")
            + (Gone(Shop.ResetType.Week) ? "w" : "") + (Gone(Shop.ResetType.Month) ? "m" : "");

        static bool Gone(Shop.ResetType type) =>
            !Data.shopBuyDictionary.ContainsKey(Logic.shopProductInfo.First(item => item.Value.ResetType == type).Key);
    }

    [Fact]
    public void A_new_day()
    {
        using var player = new OwnPlayer();
        var upgrade = Data.dayMissionDic[Mission.Name.AcceUpgrade];
        foreach (var mission in Data.dayMissionDic.Values) mission.count = mission.clearCount = 3;
        Data.AcceLevel = 100;
        Data.BestStageIndex = 40;
        Data.IsDayEquipDraw = true;
        Data.contentsDic[GameManager.Game.Assault].ticketCount = 0;
        Data.LoginIndex = Logic.loginCheckInfo.Count - 1;
        Data.LoginAddIndex = 2;

        Data.ResetDailyContents();
        Assert.Equal(Logic.missionDayInfo.First(row => row.mission == Mission.Name.AcceUpgrade).goal, upgrade.count);
        Assert.All(Data.dayMissionDic.Values, mission => Assert.True(mission.clearCount == 0 && (mission == upgrade || mission.count == 0)));
        Assert.Equal((40, false, 3, Logic.loginCheckInfo.Count - 1, 3, 2), (Data.RankRewardStage, Data.IsDayEquipDraw,
            Data.contentsDic[GameManager.Game.Assault].ticketCount, Data.LoginIndex, Data.LoginAddIndex, Data.EventWillLogin));
        Data.ResetDailyContents();
        Assert.Equal(3, Data.LoginAddIndex);
    }

    /// <summary>What the reset changed stands in the file together with its time, so that a killed game doesn't lose it.</summary>
    [Fact]
    public void A_reset_and_its_time_are_saved_together()
    {
        using var player = new OwnPlayer();
        Data.ResetContents();
        Data.contentsDic[GameManager.Game.Gold].step = 5;
        player.Now = player.Now.AddDays(1);
        Data.ResetContents();
        player.Save();
        player.Login();
        Assert.Equal((4, 2.0), (Data.contentsDic[GameManager.Game.Gold].dayStep, Data.GetLog(Data.DataLog.LoginCount)));
        Assert.Equal("", Due());
    }
}
