using Scene;
using Single;
using Goods = Single.Item.Name;

namespace Tests.Live;

/// <summary>What missions pay.</summary>
public sealed class MissionTests : IDisposable
{
    readonly OwnPlayer player = new();
    public void Dispose() => player.Dispose();

    static void Reach(Mission.Name mission, int count) => Data.dayMissionDic[mission].count = count;

    [Fact]
    public void One_claim_pays_all_that_is_ready_and_what_gets_ready_by_it()
    {
        foreach (var row in Logic.missionDayInfo) if (row.mission != Mission.Name.DayClear) Reach(row.mission, row.goal);
        var shown = Assert.Single(Mission.GetDayRewards());
        int all = Logic.missionDayInfo.Sum(row => row.rewardCount);
        Assert.Equal((all, all), (shown.count, Item.GetItemCount(Goods.Dia)));
        Assert.Empty(Mission.GetDayRewards());
    }

    [Fact]
    public void What_repeats_pays_as_often_as_it_was_reached_and_keeps_the_rest()
    {
        var (row, own) = (Logic.missionRepeatInfo[0], Data.repeatMissionList[0]);
        own.count = row.goal * 5 / 2;
        Assert.Equal(2 * row.rewardCount, Assert.Single(Mission.GetRepeatRewards()).count);
        Assert.Equal(row.goal / 2, own.count);
    }

    [Fact]
    public void Trophies_come_in_order_and_only_for_bosses_who_fell()
    {
        Data.contentsDic[GameManager.Game.Boss].step = 2;
        int gems = (int)(Mission.GetAchieveReward()[0].count + Mission.GetAchieveReward()[0].count);
        Assert.Empty(Mission.GetAchieveReward());
        Assert.Equal((2, gems), (Data.AchieveIndex, Item.GetItemCount(Goods.Dia)));
    }

    /// <summary>The game's day ends at 15:00 UTC, wherever one lives. Nobody gains a day by his clock.</summary>
    [Fact]
    public void Midnight_brings_new_missions_and_a_day_of_the_board_once()
    {
        using var game = Play.Fresh();
        game.Login().Begin().Run(seconds: 3).Click("Open").Run(seconds: 4).Reach("Mission");
        game.Sleep(TimeSpan.FromHours(11.99));
        Reach(Mission.Name.Kill, 20000);
        game.Click("Mission").Run(seconds: .5).Click("Claim").Run(seconds: .5);
        Assert.Equal((1, 0), (Data.dayMissionDic[Mission.Name.Kill].clearCount, Data.LoginIndex));
        game.Run(seconds: 150);
        Assert.Equal((0, 1), (Data.dayMissionDic[Mission.Name.Kill].clearCount, Data.LoginIndex));
        Assert.Null(game.Find("Claim"));
        game.Sleep(TimeSpan.FromHours(-2));
        game.Run(seconds: 5).Sleep(TimeSpan.FromHours(2));
        game.Run(seconds: 5);
        Assert.Equal(1, Data.LoginIndex);
    }

    /// <summary>The door opens on what there is to claim; the list puts it first.</summary>
    [Fact]
    public void A_dot_leads_to_a_claim()
    {
        using var game = Play.New(given: () => Reach(Mission.Name.Kill, 20000));
        game.Run(seconds: 1.2).Click("Mission").Run(seconds: .5).Click("Claim").Run(seconds: .5);
        Assert.Equal(Logic.missionDayInfo.Find(row => row.mission == Mission.Name.Kill)!.rewardCount, Item.GetItemCount(Goods.Dia));
        Assert.Null(game.Find("Claim"));
    }
}
