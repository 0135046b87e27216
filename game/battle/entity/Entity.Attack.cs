using System.Numerics;

/// <summary>What its attacks are built from.</summary>
public abstract partial class Entity
{
    /// <summary>Which side it fights on.</summary>
    protected virtual Target.Identity Side => Target.Identity.Char;
    /// <summary>Under this name its damage is ranked; null: it isn't.</summary>
    protected virtual string? RankName => null;

    public Target GetTarget(Entity to) => new TargetEntity(Side, Field, to);
    public Target GetTarget(Vector3 to) => new TargetGround(Side, Field, to);
    public Target GetTarget(Transform to) => new TargetTransform(Side, Field, to);
    /// <summary>Most attacks are as heavy as the last one.</summary>
    public Damage GetDamage(float damageRate) => lastDamage?.Is(entityStat, damageRate) == true ? lastDamage : lastDamage = new(entityStat, damageRate);
    DamageAtk? lastDamage;

    public BattleBullet.Info GetBulletInfo(ElementType type, Target to, Damage? damage) =>
        BattleBullet.Info.GetSimpleInfo(type, to, this, damage ?? GetDamage(0), RankName);

    public BattleBullet.Info GetBulletInfo(Target to, Damage? damage, bool isSkill)
    {
        var info = GetBulletInfo(elementType, to, damage);
        info.isMagic = isSkill;
        return info;
    }

    public BattleBullet.Info GetTrueBulletInfo(Target to, float hpRate)
    {
        var info = GetBulletInfo(to, new DamageTarHp(entityStat, hpRate), false);
        info.isTrueDamage = true;
        return info;
    }

    /// <summary>A blow without a shot: by a state, a buff, a passive skill.</summary>
    public virtual void AddAttack(Entity to, Damage? damage, bool trueDamage) => Strike(to, damage, trueDamage, false);

    protected void Strike(Entity to, Damage? damage, bool trueDamage, bool isAdd)
    {
        var info = GetBulletInfo(elementType, GetTarget(to), damage);
        (info.isAdd, info.isTrueDamage) = (isAdd, trueDamage);
        Single.Effect.SetBullet(BattleBullet.Name.None, info, new NormalType());
    }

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
