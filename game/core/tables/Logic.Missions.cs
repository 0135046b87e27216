/*
 * Fills the tables behind the tutorial, daily and repeated missions, achievements, jars and the
 * bingo board. LoadMissions replaces the lists one after another, and until it has run they are
 * empty, so the two Max properties give 0. None of its steps reads the result of another, so their
 * order is free. Both jar tables go through JarStage and must therefore have the same columns.
 */
using Scene;
using Util.Static;

namespace Single;

public partial class Logic
{
    public static List<Tutorial.Info> TutorialMissionList { get; private set; } = [];
    public static List<Mission.Info> missionDayInfo { get; private set; } = [];
    public static List<Mission.Info> missionRepeatInfo { get; private set; } = [];
    /// <summary>By achievement: five rewards, and by how much the product multiplies them.</summary>
    public static List<(List<(Mission.Reward reward, int count)> rewards, int multiple)> achieveRewardsInfo { get; private set; } = [];
    public static List<Jar.Info> jarInfo { get; private set; } = [];
    public static List<Jar.Info> jarFreeInfo { get; private set; } = [];
    public static List<Bingo.RewardInfo> bingoRewardInfo { get; private set; } = [];

    static void LoadMissions()
    {
        TutorialMissionList = Rows("TutorialInfo", row => new Tutorial.Info(
            row["임무 키"].As<Tutorial.Mission>(), missionCount: row["임무 카운트"], row["보상"].As<Tutorial.Reward>(), rewardCount: row["보상 값"]));
        // Daily missions pay in Dia whatever the table says: it has a column for the amount only,
        // while the repeated missions below name their reward in each row.
        missionDayInfo = Rows("MissionDayInfo", row => new Mission.Info(
            row["임무"].As<Mission.Name>(), goal: row["조건"], Mission.Reward.Dia, rewardCount: row["보상 다이아"]));
        missionRepeatInfo = Rows("MissionRepeatInfo", row => new Mission.Info(
            row["임무"].As<Mission.Name>(), goal: row["조건"], row["보상"].As<Mission.Reward>(), rewardCount: row["보상 값"]));
        achieveRewardsInfo = Rows("AchieveRewardInfo", row => (new List<(Mission.Reward, int)>
        {
            (Mission.Reward.Dia, row["다이아"]),
            (Mission.Reward.Coin, row["코인"]),
            (Mission.Reward.OptionTicket, row["옵션 변경권"]),
            (Mission.Reward.BingoTicket, row["빙고 티켓"]),
            (Mission.Reward.SpecialEquipTicket, row["스페셜 장비 소환권"]),
        }, (int)row["상품 배수"]));
        jarInfo = Rows("JarInfo", JarStage);
        jarFreeInfo = Rows("jarFreeInfo", JarStage);
        bingoRewardInfo = Full("BingoRewardInfo", 8, Rows("BingoRewardInfo", row => new Bingo.RewardInfo(row["보상"].As<Bingo.Reward>(), count: row["보상 갯수"])));
    }

    /// <summary>
    /// The number of goals follows Jar.MissionList, which has three entries, so a mission added
    /// there needs one more 임무_ column in both jar tables.
    /// </summary>
    static Jar.Info JarStage(Row row) => new(
        missionCount: Numbered(Jar.MissionList.Count, k => (int)row[$"임무_{k}"]), row["보상"].As<Jar.Reward>(), rewardCount: row["보상 값"]);

    /// <summary>
    /// This is the number of rows, one more than the last index that achieveRewardsInfo accepts:
    /// with 10 rows it is 10, and the last entry is at 9.
    /// </summary>
    public static int MaxAchieveIndex => achieveRewardsInfo.Count;
    public static int MaxBingoCount => bingoRewardInfo.Count;
}
