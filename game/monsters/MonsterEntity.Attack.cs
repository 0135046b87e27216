using System.Numerics;

namespace Monster;

/// <summary>Whom it fights, and what its attacks are built from.</summary>
public abstract partial class MonsterEntity
{
    /// <summary>One that has fallen stays it: then the monster has nothing more to do.</summary>
    public Entity? TargetEntity { get { if (target.Now == null) FindTargetCharacter(); return target.Now; } }
    public void SetTarget(Entity entity) => target = entity;

    public virtual bool FindTargetCharacter()
    {
        float least = float.PositiveInfinity;
        foreach (var friend in new GameManager.Foes(Field, friends: true))
            if (Vector3.DistanceSquared(Position, friend.Position) is var away && away < least) (least, target) = (away, friend);
        return least < float.PositiveInfinity;
    }

    public Target GetTarget(Entity to) => new TargetEntity(global::Target.Identity.Monster, Field, to);
    public Target GetTarget(Vector3 to) => new TargetGround(global::Target.Identity.Monster, Field, to);
    public Target GetTarget(Transform to) => new TargetTransform(global::Target.Identity.Monster, Field, to);
    public Damage GetDamage(float damageRate) => new DamageAtk(entityStat, damageRate);

    public BattleBullet.Info GetBulletInfo(Target to, Damage? damage, bool isSkill)
    {
        var info = BattleBullet.Info.GetSimpleInfo(elementType, to, this, damage ?? GetDamage(0), null);
        info.isMagic = isSkill;
        return info;
    }

    public BattleBullet.Info GetTrueBulletInfo(Target to, float hpRate)
    {
        var info = GetBulletInfo(to, new DamageTarHp(entityStat, hpRate), false);
        info.isTrueDamage = true;
        return info;
    }

    public override void AddAttack(Entity to, Damage? damage, bool trueDamage)
    {
        var info = GetBulletInfo(GetTarget(to), damage, false);
        info.isTrueDamage = trueDamage;
        Single.Effect.SetBullet(BattleBullet.Name.None, info, new NormalType());
    }
}
