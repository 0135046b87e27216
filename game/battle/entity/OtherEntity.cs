/// <summary>Walks after somebody and takes no part in the fight.</summary>
public partial class OtherEntity(string figure, string idle = "Idle") : Entity(figure, idle)
{
    Entity? targetEntity;
    Vector3 offsetPos;

    public void SetOtherEntity(Entity target, GameManager.FieldInfo field, Vector3 offset)
    {
        (targetEntity, Field, offsetPos) = (target, field, offset);
        (isAlive, isHitAble) = (true, false);
    }

    public override void Act(double seconds)
    {
        base.Act(seconds);
        if (!GameManager.IsGame || targetEntity == null) return;
        Follow(targetEntity.Position + offsetPos * targetEntity.AttackDirection.X, 4, targetEntity.entityStat.currentMoveSpeed + 3, .5f, seconds);
        if (entityStep == Step.Idle) SetTargetDirection(targetEntity.Position);
    }

    public override void AddAttack(Entity target, Damage? damage, bool trueDamage) { }
    public override float EntityHit(BattleBullet.Info bulletInfo) => 1;
    public override void EntityDown(Entity? attackEntity) { }
}
