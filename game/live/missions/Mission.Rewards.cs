using static Single.Data;
using ItemInfo = Single.Popup.ItemInfo;

namespace Scene;

/// <summary>What missions pay. One claim takes all that is ready.</summary>
public partial class Mission
{
    public static readonly TimeSpan SurprisePackTime = TimeSpan.FromHours(24);

    public static bool OpenCheck(Menu menu) => BestStageIndex + 1 >= OpenCount(menu);
    /// <summary>Cleared stages. Trophies are won from the guardians: they come with them.</summary>
    public static int OpenCount(Menu menu) => menu == Menu.Achieve ? GameManager.GetOpenCount(GameManager.Contents.Boss) : 0;

    static bool IsReady(Info row) => dayMissionDic[row.mission] is { clearCount: < 1 } day && day.count >= row.goal;
    public static bool IsDayReady => Logic.missionDayInfo.Exists(IsReady);
    public static bool IsRepeatReady => Logic.missionRepeatInfo.Zip(repeatMissionList).Any(one => one.Second.count >= one.First.goal);

    /// <summary>In the order of the table: a paid mission counts for the one that asks for paid missions, which may be ready then too.</summary>
    public static ItemInfo[] GetDayRewards()
    {
        var paid = new List<ItemInfo>();
        foreach (var row in Logic.missionDayInfo)
        {
            if (!IsReady(row)) continue;
            dayMissionDic[row.mission].clearCount++;
            AddCount(Name.DayClear, 1);
            paid.Add(Gift.Of(row.reward, row.rewardCount).Give());
        }
        return Popup.OrganizeItemUI(paid);
    }

    /// <summary>As often as the goal was reached; what is beyond it stays.</summary>
    public static ItemInfo[] GetRepeatRewards()
    {
        var paid = new List<ItemInfo>();
        foreach (var (row, own) in Logic.missionRepeatInfo.Zip(repeatMissionList))
        {
            if (own.count < row.goal) continue;
            int times = own.count / row.goal;
            own.count -= times * row.goal;
            paid.Add(Gift.Of(row.reward, (double)times * row.rewardCount).Give());
        }
        return Popup.OrganizeItemUI(paid);
    }

    /// <summary>Trophies are won one after the other, each for a boss of the challenges.</summary>
    public static bool IsAchieveReady => AchieveIndex < Math.Min(Battle.GetStep(GameManager.Game.Boss), Logic.MaxAchieveIndex);

    public static ItemInfo[] GetAchieveReward() =>
        IsAchieveReady ? [.. Logic.achieveRewardsInfo[AchieveIndex++].rewards.ConvertAll(one => Gift.Of(one.reward, one.count).Give())] : [];

    /// <summary>To each trophy belongs a parcel that is sold.</summary>
    public static Shop.ProductItem GetPackageName(int index) => Tool.ToEnum<Shop.ProductItem>($"Achieve{index + 1}");

    // ---- an offer for a day, when a Tuesday's, Thursday's or Saturday's missions are all done
    public static bool SurprisePackCheck() =>
        Store.IsOpen && OpenSurprisePack && !BuySurprisePack && TimeManager.GetRemainTime(TimeManager.TimeType.SurprisePack) > TimeSpan.Zero;

    static void OfferSurprisePack()
    {
        if (!Store.IsOpen || BuySurprisePack || SurprisePackCheck() || dayMissionDic.Values.Any(day => day.clearCount < 1)) return;
        if (TimeManager.DayOfWeek is not (DayOfWeek.Tuesday or DayOfWeek.Thursday or DayOfWeek.Saturday)) return;
        (OpenSurprisePack, BuySurprisePack) = (true, false);
        TimeManager.SetNowTime(TimeManager.TimeType.SurprisePack);
    }
}
