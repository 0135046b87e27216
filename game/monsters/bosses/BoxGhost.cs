using Controller;

namespace Monster.Boss;

/// <summary>It pops out of its box and takes whatever comes. Half beaten, it looks like it.</summary>
public sealed class BoxGhost(string figure) : BossEntity(figure)
{
    bool dented, right;

    public override float HitRange => 3;
    public override bool IsBoss => false;
    /// <summary>Beside the sum of a hundred segments a single blow would be lost.</summary>
    protected override bool ShowsHp => false;

    public override void SetMonster(GameManager.FieldInfo field, GameManager.MonsterStat stat, bool isStage, bool isBattle)
    {
        base.SetMonster(field, stat, isStage, isBattle);
        dented = false;
        rigController.SetSkin($"{elementType}");
    }

    public override void AppearAnimation(Action<string>? eventAction, Action? endAction)
    {
        rigController.SetIdleAnimation("Idle1", 1);
        SetAnimation("Appear", 1, eventAction, endAction);
    }

    public override void DamagedHp(BattleBullet.Info info, double damage)
    {
        base.DamagedHp(info, damage);
        if (damage <= 0 || !isAlive) return;
        SetAnimation(right ? "Hit" : "Hit1", 1, null, null);
        right = !right;
        if (dented || HpPercent > 50) return;
        dented = true;
        rigController.SetSkin($"{elementType}1");
    }

    public override void EntityDown(Entity? attackEntity)
    {
        if (!isAlive) return;
        base.EntityDown(attackEntity);
        rigController.SetAnimation(SkeletonController.AniName.Die, 1, moment => { if (moment == "End") Active = false; });
    }
}
