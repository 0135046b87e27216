using static Single.Logic;

namespace Game;

// a cleared step of these two makes the player stronger for good
public partial class AtkManager
{
    public static StatInfo GetRewardStat(int step) =>
        GetStatInfo(StatName.DungeonDamage, step < 0 ? "0" : contentsAtkInfoList[step].rewardStat);
}

public partial class HpManager
{
    public static StatInfo GetRewardStat(int step) =>
        GetStatInfo(StatName.DungeonDef, step < 0 ? "0" : contentsHpInfoList[step].rewardStat);
}
