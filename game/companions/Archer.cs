using static Blows;

namespace Monster.Friend;

/// <summary>Called by the mage, with his strength: it shoots at whoever is nearest, and nobody minds it.</summary>
public sealed class Archer() : FriendEntity("Archer")
{
    public const string FriendName = "Archer";
    const float Quick = 2, Far = 16;

    float rate = 1;

    public override string EntityName => FriendName;
    public override void SetNormalRate(float to) => rate = to;

    public override void SetFriend(GameManager.FieldInfo field, bool isBattle)
    {
        (entityStat.DefMaxHp, entityStat.DefAtk) = (100, 0);
        base.SetFriend(field, isBattle);
        (isAlive, isHitAble) = (true, false);
        AppearAnimation(_ => Show(elementType switch
        {
            ElementType.Light => Fx.Light_MagicGroundHit,
            ElementType.Fire => Fx.Fire_MagicGroundHit,
            ElementType.Water => Fx.Water_MagicGroundHit,
            ElementType.Nature => Fx.Nature_MagicGroundHit,
            ElementType.Dark => Fx.Dark_MagicGroundHit,
            _ => Fx.None_MagicGroundHit,
        }, Position), null);
    }

    public override void SetElement(ElementType element)
    {
        base.SetElement(element);
        if (element != ElementType.None) rigController.SetSkin(element == ElementType.Water ? "Ice" : $"{element}");
    }

    public override void UpdateDefaultStat(Single.Stat stat)
    {
        (stat.DefAts, stat.DefAttackRange, stat.DefNormalAttackDamage) = (Quick, Far, 0);
        base.UpdateDefaultStat(stat);
    }

    public override void Act(double seconds)
    {
        if (GameManager.IsGame && isAlive) BattleLogic(seconds);
        base.Act(seconds);
    }

    protected override void NormalAction() =>
        rigController.SetAttackMonsterAnimation(Controller.SkeletonController.AniName.Attack, entityStat.currentAts, Shoot);

    void Shoot(string moment)
    {
        if (TargetEntity is not { } at) return;
        Sound(Sfx.Bow_Sound, Position);
        Throw(elementType switch
        {
            ElementType.Light => Shot.Light_Arrow,
            ElementType.Fire => Shot.Fire_Arrow,
            ElementType.Water => Shot.Water_Arrow,
            ElementType.Nature => Shot.Nature_Arrow,
            ElementType.Dark => Shot.Dark_Arrow,
            _ => Shot.None,
        }, this.BlowAt(at, rate), GetLocalAttackPos(2.3f, 2, 0), new MoveLine(50));
    }

    public override void EntityDown(Entity? attackEntity)
    {
        if (!isAlive) return;
        base.EntityDown(attackEntity);
        SetColor(Ink.White);
        DownEffect();
    }
}
