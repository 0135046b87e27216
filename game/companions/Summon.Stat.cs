/// <summary>What it is worth in a fight.</summary>
public abstract partial class Summon
{
    /// <summary>The rows of its kind and of its level.</summary>
    public sealed record SummonStat(Info kind, SkillInfo skill, int level, bool limitBreak)
    {
        public static SummonStat Of(Name name, int level, bool limitBreak) =>
            new(Single.Logic.GetSummonInfo(name)!, Single.Logic.GetSummonSkillInfo(name, level)!, level, limitBreak);
    }

    /// <summary>By the side that it has in the team: some teach the others only as their leader, some only when they aren't.</summary>
    protected bool BreakSkillEnable => stat.limitBreak && isMainDragon == stat.kind.isLeaderSkill;
    protected float AttackRangeRate => stat.limitBreak ? 1.15f : 1;

    /// <summary>The whole skill, in attacks of its master.</summary>
    protected float TotalSkillDamage => currentSkillRate * SkillManager.CheckSummonAttack(master, this);
    /// <summary>One of its blows.</summary>
    protected float SkillDamage => TotalSkillDamage / TotalSkillCount;

    protected int TotalSkillCount => stat.skill.skillCount;
    protected float TotalSkillTime => stat.skill.skillTime;
    protected float TotalSubRate => stat.skill.skillSubRate;
    protected float TotalSubRate2 => stat.skill.skillSubRate2;
    protected int TotalSubCount => stat.skill.skillSubCount;
    protected float TotalBreakRate => stat.kind.breakSkillRate;
    protected float TotalBreakSubRate => stat.kind.breakSkillSubRate;
    protected float TotalBreakTime => stat.kind.breakSkillTime;
    protected int TotalBreakCount => stat.kind.breakSkillCount;
}
