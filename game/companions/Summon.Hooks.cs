using Monster;

/// <summary>What each dragon hears of the fight, whoever casts. Some have a say.</summary>
public abstract partial class Summon
{
    public virtual void MonsterSpawnCheck(MonsterEntity monster) { }
    public virtual void MonsterKillCheck(MonsterEntity monster) { }
    /// <summary>Its answer multiplies the damage of a blow.</summary>
    public virtual float MonsterHitCheck(MonsterEntity monster) => 1;
    /// <summary>Each monster's own copy, before it has it.</summary>
    public virtual void MonsterBuffCheck(Entity.Buff buff) { }
    /// <summary>The team stands, or stands again.</summary>
    public virtual void SummonSpawnCheck(List<Summon> dragons) { }
    /// <summary>Any dragon's blow, before it is dealt.</summary>
    public virtual void SummonSkillCheck(ref BattleBullet.Info info) { }
    public virtual void SummonBuffCheck(Entity.Buff buff) { }
    /// <summary>False: the mage keeps his normal attack for later.</summary>
    public virtual bool MageNormalAttackCheck() => true;
}
