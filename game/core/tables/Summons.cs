public partial class Summon
{
    public partial class Data
    {
        /// <summary>All copies that ever came: the dragon itself, those to spare, and those that it has grown by.</summary>
        public int GetCount => count + 1 + Single.Logic.summonSkillInfoList[summonName].Skip(1).Take(level).Sum(step => step.upgradeCount);
    }

    /// <summary>A kind of dragon, and what its limit break gives.</summary>
    public sealed record Info(
        Entity.ElementType element, bool isLimitBreak, bool isLimitBreakAtk, int isLimitBreakPoint, bool isLeaderSkill, int needBreakStone,
        float breakSkillRate, float breakSkillSubRate, float breakSkillTime, int breakSkillCount);

    /// <summary>A dragon's skill at one level; `upgradeCount` copies lead there.</summary>
    public sealed record SkillInfo(
        float coolTime, float damageRate, float skillTime, int skillCount, float skillSubRate, float skillSubRate2, int skillSubCount, int upgradeCount)
    {
        public float GetCoolTime(bool isLimitBreak) => isLimitBreak ? coolTime + Scene.SummonInfo.LimitBreakAddCoolTime : coolTime;
        public float GetDamageRate(bool isLimitBreak) => isLimitBreak ? damageRate * (1 + Scene.SummonInfo.LimitBreakDamageRate / 100f) : damageRate;
    }
}
