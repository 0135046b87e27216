/*
 * Gives a passive skill its data row and a set of answers that do nothing, or return the neutral
 * factor 1, until a subclass overrides them. SkillManager calls all of them but RemoveCheck as the
 * fight goes on, and multiplies the two that return a factor.
 */
using Monster;

namespace Skill;

/// <summary>An always-on trait of a mage. It answers what the fight reports; each kind overrides what concerns it.</summary>
public abstract partial class PassiveSkill(PassiveSkill.Name skill, CharacterEntity mage, int level)
{
    /// <summary>
    /// There must be a row for this skill and level: the ! checks nothing at run time.
    /// </summary>
    protected readonly Info skillInfo = Single.Logic.GetPassiveSkillData(skill, level)!;
    protected readonly CharacterEntity entity = mage;
    protected readonly int skillLevel = level;

    public virtual void AttackCheck() { }
    public virtual void NormalAttackCheck(MonsterEntity target, string aniName) { }
    public virtual void NormalArriveCheck(MonsterEntity target) { }
    public virtual void AttackHitCheck(Entity hitEntity) { }
    public virtual void KillCheck(Entity killEntity) { }
    public virtual float HitCheck(Entity? attackEntity) => 1;
    public virtual void TimeCheck(float deltaTime) { }
    public virtual void SkillCheck() { }
    public virtual void GetSkillCheck() { }
    public virtual void BattleStartCheck() { }
    public virtual void RemoveCheck() { }
    public virtual float SummonAttackCheck(Summon summon) => 1;
}
