using System.Numerics;
using Controller;

/// <summary>Walks after somebody and takes no part in the fight.</summary>
public partial class OtherEntity(string figure) : Entity(figure)
{
    Entity? targetEntity;
    Vector3 offsetPos;

    public void SetOtherEntity(Entity target, GameManager.FieldInfo field, Vector3 offset)
    {
        (targetEntity, Field, offsetPos) = (target, field, offset);
        (isAlive, isHitAble) = (true, false);
    }

    protected override void SetDefaultAnimation() =>
        rigController.SetIdleAnimation(SkeletonController.AniName.Idle, 1, () => entityStep = Step.Idle);
    public override void Act() { base.Act(); BattleMove(); }

    void BattleMove()
    {
        if (!GameManager.IsGame || targetEntity == null) return;
        var anchor = targetEntity.Position + offsetPos * targetEntity.AttackDirection.X;
        float away = Vector3.Distance(Position, anchor);
        if (entityStep == Step.Idle)
        {
            if (away <= 4) { SetTargetDirection(targetEntity.Position); return; }
            entityStep = Step.Move;
            rigController.SetLoopAnimation("Walk", 1);
        }
        else if (entityStep == Step.Move)
        {
            float pace = MathF.Min(.5f + 5 * away, targetEntity.entityStat.currentMoveSpeed + 3) * GameManager.GameSpeed * StepTime;
            if (away > pace) SetTargetDirection(anchor);
            else { entityStep = Step.Idle; rigController.SetLoopAnimation("Idle", 1); }
            Position = global::Move.Towards(Position, anchor, pace);
        }
    }

    public override void AddAttack(Entity target, Damage? damage, bool trueDamage) { }
    public override float EntityHit(BattleBullet.Info bulletInfo) => 1;
    public override void EntityDown(Entity? attackEntity) { }
}
