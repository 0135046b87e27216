namespace Monster.Friend;

/// <summary>A milestone. It only stands there, and is harder than those who hack at it believe: it lasts half a minute.</summary>
public sealed class RuinStone() : FriendEntity("RuinStone")
{
    public const string FriendName = "RuinStone";
    const double Most = .25;

    public override string EntityName => FriendName;

    public override void SetFriend(GameManager.FieldInfo field, bool isBattle)
    {
        (entityStat.DefMaxHp, entityStat.DefAtk) = (100, 0);
        base.SetFriend(field, isBattle);
        (isAlive, isHitAble) = (true, true);
    }

    public override void DamagedHp(BattleBullet.Info info, double damage) => base.DamagedHp(info, Math.Min(damage, Most));
    public override void SetHitEffect(ElementType element) => Single.Effect.SetHitEffect(element, hitTrans, 2, 2);

    public override void EntityDown(Entity? attackEntity)
    {
        if (!isAlive) return;
        base.EntityDown(attackEntity);
        DownEffect();
    }
}
