using System.Globalization;
using Scene;
using Util.Static;

namespace Single;

/// <summary>What begins anew with the half-day, the day, the week and the month.</summary>
public partial class Data
{
    /// <summary>
    /// Does each reset that fell due since the last call, once, however long ago that was, and takes note of the time. False while the
    /// clock lies behind the last call: then nothing happens until it has caught up.
    /// </summary>
    public static bool ResetContents()
    {
        var now = TimeManager.ConvertDefaultTime(Clock.Now);
        var last = DateTime.TryParse(DataTime, CultureInfo.InvariantCulture, out var saved) ? TimeManager.ConvertDefaultTime(saved) : now;
        if (last > now) return false;
        StampTime();

        bool isHalfDay = TimeManager.HalfDay(last) < TimeManager.HalfDay(now), isDay = last.Date != now.Date;
        if (isHalfDay) ResetHalfDayContents();
        if (isDay) ResetDailyContents();
        if (Monday(last) < Monday(now)) ResetWeeklyContents();
        if ((last.Year, last.Month) != (now.Year, now.Month)) ResetMonthlyContents();
        if (isHalfDay || isDay) Manager.Load.UpdateLastScene(); // what it brings is there for whoever looks on
        return true;
    }

    static void StampTime() => DataTime = Clock.Now.ToString(TimeManager.DateTimeFormat, CultureInfo.InvariantCulture);

    static DateTime Monday(DateTime day) => day.Date.AddDays(-(((int)day.DayOfWeek + 6) % 7));

    public static void ResetHalfDayContents()
    {
        foreach (var paysByDay in Battle.Halls[Battle.Menu.Money]) contentsDic[paysByDay].dayStep = contentsDic[paysByDay].step - 1;
        SetReservationData(DataSet.Contents, 0);
    }

    public static void ResetDailyContents()
    {
        ResetDayMissions();
        ResetPurchases(Shop.ResetType.Day);

        if (LoginIndex + 1 < Logic.loginCheckInfo.Count) LoginIndex++;
        if (LoginAddIndex < LoginCheck.AddRewardList.Count) LoginAddIndex++;
        Battle.RenewTickets(GameManager.Game.Proof);
        Battle.RenewTickets(GameManager.Game.Assault);
        IsDayEquipDraw = IsDaySummonDraw = false;

        bool ranked = Game.StageManager.OpenCheck(Load.SceneName.Rank);
        RankRewardStage = BestStageIndex;
        if (ranked) RankReward = false;

        IsEventLogin = false;
        EventThanksDayCount = 0;
        if (EventWillLogin < Logic.eventWillInfo[^1].days) EventWillLogin++;

        foreach (var log in new[] { DataLog.DayPurchaseCount, DataLog.DayUseDia, DataLog.DayEquipUseU, DataLog.DayEquipUseL })
            SetLogCount(log, 0);
        AddLogCount(DataLog.LoginCount, 1);
        int days = (int)GetLogCount(DataLog.LoginCount);
        if (GetLogCount(DataLog.PurchaseCount) > 0 && days is (7 or 14 or 21 or 30))
            PlayLog.LogEvent(PlayLog.Event.PurchaseAndLogin, days);
        SetReservationData(DataSet.Contents, 0);

        if (!ranked) return;
        TimeManager.SetDelayTime(TimeManager.DelayType.SetStageRank, .1);
        TimeManager.RemoveDelayTime(TimeManager.DelayType.RefreshRank);
    }

    public static void ResetWeeklyContents() => ResetPurchases(Shop.ResetType.Week);
    public static void ResetMonthlyContents() => ResetPurchases(Shop.ResetType.Month);

    static void ResetPurchases(Shop.ResetType type)
    {
        Shop.ResetStoreBuyCount(type);
        Shop.ResetShopBuyCount(type);
    }

    /// <summary>All counts begin at 0. From level 100 on the next step of brooch or gear takes days of saving: those missions count as done.</summary>
    static void ResetDayMissions()
    {
        foreach (var mission in dayMissionDic.Values) mission.count = mission.clearCount = 0;
        if (AcceLevel > 99) Complete(Mission.Name.AcceUpgrade);
        if (Equipment.HighUpgradeLevel > 99) Complete(Mission.Name.EquipUpgrade);
        SetData(DataSet.Mission);

        static void Complete(Mission.Name mission)
        {
            if (Logic.missionDayInfo.Find(row => row.mission == mission) is { } row) dayMissionDic[mission].count = row.goal;
        }
    }
}
