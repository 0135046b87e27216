namespace Skill;

/// <summary>A great skill: a move that a mage makes by itself when its moment has come.</summary>
public abstract partial class SpecialSkill
{
    protected readonly CharacterEntity Master;
    protected readonly int SkillLevel;
    protected readonly Info SkillInfo;

    /// <summary>What is left of the wait, and of the time at work.</summary>
    double delay, active;

    protected SpecialSkill(CharacterEntity master, int level)
    {
        (Master, SkillLevel, SkillInfo) = (master, level, Single.Logic.GetSpecialSkillData(SkillName, level)!);
        DelayTime = SkillMaxTime = SkillInfo.IsCount ? SkillInfo.CoolCount : SkillInfo.CoolTime;
    }

    public static SpecialSkill GetSkill(Name skill, int level, CharacterEntity character)
    {
        SpecialSkill made = skill switch
        {
            Name.Hammer => new Hammer(character, level),
            Name.Teleport => new Teleport(character, level),
            Name.Element => new Element(character, level),
            Name.Sweep => new Sweep(character, level),
            Name.Heal => new Heal(character, level),
            Name.BigBang => new BigBang(character, level),
            Name.Archer => new Archer(character, level),
            _ => throw new ArgumentException($"there is no great skill {skill}"),
        };
        made.RestartCheck();
        return made;
    }

    public abstract Name SkillName { get; }
    /// <summary>The full wait, in seconds or counted events.</summary>
    public float SkillMaxTime { get; }
    /// <summary>Seconds for which it still counts as at work.</summary>
    public float ActiveTime { get => (float)active; protected set => active = value; }
    /// <summary>What is left of the wait; ready at 0.</summary>
    public float DelayTime { get => (float)delay; set => delay = value; }
    protected bool Ready => delay <= 0;

    /// <summary>Without one most of them have nothing to build on.</summary>
    protected ActiveSkill? Spell => Master.ActiveSkill;
    /// <summary>Their share of the spell's damage.</summary>
    protected float SpellRate => Spell!.skillInfo.damageRate * .01f * SkillInfo.SkillRate * .01f;

    // true: it has acted, and the mage does nothing else now
    public virtual bool SpecialAttackCheck() => false;
    public virtual bool SpecialNormalCheck() => false;
    public virtual bool MoveCheck(float distance) => false;

    public virtual void AttackCheck() { }
    public virtual void TimeCheck(float deltaTime) { if (active > 0) Tool.RunsOut(ref active, deltaTime); }
    public virtual void ActiveChangeCheck() { }
    public virtual void RemoveCheck() { }
    /// <summary>At the beginning of a fight it is as ready as this.</summary>
    public virtual void RestartCheck() { RemoveCheck(); (active, delay) = (0, SkillMaxTime * FirstWait); }
    protected virtual float FirstWait => 1;
    public virtual void PlayerStatCheck() { }
    public virtual string? AddDamageRank() => null;
    public virtual void SetBuffCheck(Entity.Buff buff) { }

    /// <summary>In place of a normal attack, with a spell to build on.</summary>
    protected bool Strikes()
    {
        if (!Ready || Spell == null) return false;
        ActiveSkill();
        return true;
    }

    /// <summary>One step of the wait.</summary>
    protected void Cool(float by) { if (delay > 0) Tool.RunsOut(ref delay, by); }

    /// <summary>It begins, and then waits anew.</summary>
    public virtual void ActiveSkill()
    {
        SkillManager.CheckSpecialSkill(Master, SkillName);
        WaitAnew();
    }

    protected void WaitAnew() => (delay, active) = (SkillMaxTime * SkillManager.CheckSpecialCool(Master, SkillName), AtWork);
    protected virtual float AtWork => .5f;
}
