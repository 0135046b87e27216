/// <summary>What its attacks are built from.</summary>
public abstract partial class Entity : IStrikes
{
    public virtual Target.Identity Side => Target.Identity.Char;
    public virtual string? RankName => null;
    Entity IStrikes.Striker => this;
    ElementType IStrikes.elementType => elementType;

    /// <summary>Most attacks are as heavy as the last one.</summary>
    public Damage GetDamage(float damageRate) => lastDamage?.Is(entityStat, damageRate) == true ? lastDamage : lastDamage = new(entityStat, damageRate);
    DamageAtk? lastDamage;

    /// <summary>By the health of whom it strikes, and nothing softens it.</summary>
    public BattleBullet.Info GetTrueBulletInfo(Target to, float hpRate) =>
        this.GetBulletInfo(to, new DamageTarHp(entityStat, hpRate)) with { isTrueDamage = true };

    /// <summary>A blow without a shot: by a state, a buff, a passive skill.</summary>
    public virtual void AddAttack(Entity to, Damage? damage, bool trueDamage) =>
        Blows.Strike(this.GetBulletInfo(this.GetTarget(to), damage) with { isTrueDamage = trueDamage });

    /// <summary>At the nearest of the other side; of two equally near, at who came first. Where nobody is left, the old one stays.</summary>
    protected bool Seek<T>(ref Held<T> target) where T : Entity
    {
        float least = float.PositiveInfinity;
        foreach (var foe in new GameManager.Foes(Field, friends: Side == Target.Identity.Monster))
            if (Vector3.DistanceSquared(Position, foe.Position) is var away && away < least)
                (least, target) = (away, (T)foe);
        return least < float.PositiveInfinity;
    }
}
