using Monster;

namespace Skill;

/// <summary>An always-on trait of a mage. It answers what the fight reports; each kind overrides what concerns it.</summary>
public abstract partial class PassiveSkill(PassiveSkill.Info? row, CharacterEntity mage)
{
    protected readonly Info? skillInfo = row;
    protected readonly CharacterEntity entity = mage;

    public virtual void NormalAttackCheck(MonsterEntity target, string aniName) { }
    public virtual void NormalArriveCheck(MonsterEntity target) { }
    public virtual float HitCheck() => 1;
    public virtual void GetSkillCheck() { }
    public virtual void RemoveCheck() { }
    public virtual float SummonAttackCheck(Summon summon) => 1;
}
