namespace Single;

public partial class Event
{
    public sealed record RewardInfo(Reward reward, int count);
    public sealed record SweepInfo(int killCount, RewardInfo reward);
    public sealed record LuckyInfo(int playHours, RewardInfo reward1, RewardInfo reward2);
    public sealed record PayInfo(int payCount, RewardInfo reward1, RewardInfo reward2);

    /// <summary>Three missions that are open together.</summary>
    public sealed record BattleInfo(List<Mode> missionList, List<int> missionCountList, List<RewardInfo> missionRewardList);
}
