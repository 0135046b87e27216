namespace Skill;

/// <summary>A move that a mage makes by itself when its moment has come.</summary>
public abstract partial class SpecialSkill(CharacterEntity master, int level)
{
    protected readonly CharacterEntity Master = master;
    protected readonly int SkillLevel = level;

    public abstract Name SkillName { get; }
    /// <summary>The full wait, in seconds or counted events.</summary>
    public float SkillMaxTime { get; protected set; }
    /// <summary>Seconds for which it still counts as at work.</summary>
    public float ActiveTime { get; protected set; }
    /// <summary>What is left of the wait; ready at 0.</summary>
    public float DelayTime { get; set; }

    // true: it has acted, and the mage does nothing else now
    public virtual bool SpecialAttackCheck() => false;
    public virtual bool SpecialNormalCheck() => false;
    public virtual bool MoveCheck(float distance) => false;

    public virtual void AttackCheck() { }
    public virtual void TimeCheck(float deltaTime) { if (ActiveTime > 0) ActiveTime -= deltaTime; }
    public virtual void ActiveChangeCheck() { }
    public virtual void RemoveCheck() { }
    public virtual void RestartCheck() { }
    public virtual void PlayerStatCheck() { }
    public virtual string? AddDamageRank() => null;
    public virtual void SetBuffCheck(Entity.Buff buff) { }
    public virtual void ActiveSkill() => Single.Manager.SkillManager.CheckSpecialSkill(Master, SkillName);
}
