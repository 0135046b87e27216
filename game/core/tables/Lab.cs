using static Single.Logic;

namespace Scene;

public partial class Growth
{
    public sealed record LabLevelInfo(int TotalLevel, StatInfo Stat, Equipment.InfoData[] EquipCost);

    /// <summary>What can be carried into a fight: from grade 1 a skill, below it a stat.</summary>
    public sealed record LabItemInfo(int Grade, int SkillIndex, float SkillRate, float SkillTime, int SkillCount)
    {
        public bool IsSkill => Grade > 0;
    }

    /// <summary>The levels of all lab items: skills raise the damage, the others the defence.</summary>
    public sealed record LabItemLevelInfo(int[] DamageCost, StatInfo[] Damage, int[] HpCost, StatInfo[] Hp)
    {
        public int GetMaxLevel(int item) => (LabItemInfoList[item].IsSkill ? Damage : Hp).Length - 1;
        public StatInfo GetStat(int item, int level) => (LabItemInfoList[item].IsSkill ? Damage : Hp)[level];
        public int GetCost(int item, int level) => (LabItemInfoList[item].IsSkill ? DamageCost : HpCost)[level];
    }
}
