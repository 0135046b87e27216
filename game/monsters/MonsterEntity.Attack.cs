namespace Monster;

/// <summary>Whom it fights, how it comes near, and the pause between two blows.</summary>
public abstract partial class MonsterEntity
{
    public override Target.Identity Side => Target.Identity.Monster;

    /// <summary>One that has fallen stays it: then the monster has nothing more to do.</summary>
    public Entity? TargetEntity { get { if (target.Now == null) FindTargetCharacter(); return target.Now; } }
    public void SetTarget(Entity entity) => target = entity;
    public virtual bool FindTargetCharacter() => Seek(ref target);

    /// <summary>What is left of the pause before its next blow: 1 after each, whatever its attack speed.</summary>
    protected double attackDelay;

    protected void AttackReady()
    {
        attackDelay = 1;
        SetTargetDirection(TargetEntity!.Position);
    }

    protected void BreatheAfterAttack(double seconds)
    {
        if (attackDelay > 0)
            Tool.RunsOut(ref attackDelay, entityStat.currentAts * GetStiffSpeed() * seconds);
    }

    /// <summary>The fight is over: nobody marches on the spot.</summary>
    protected void StandStill() { if (entityStep == Step.Move) Rest(); }

    /// <summary>One step towards it.</summary>
    protected void Approach(Entity target, double seconds)
    {
        SetTargetDirection(target.Position);
        Trans.Position = global::Move.Towards(Trans.Position, target.Position, entityStat.currentMoveSpeed * GetStiffSpeed() * (float)seconds);
    }
}
