namespace Monster;

/// <summary>Whom it fights.</summary>
public abstract partial class MonsterEntity
{
    protected override Target.Identity Side => Target.Identity.Monster;

    /// <summary>One that has fallen stays it: then the monster has nothing more to do.</summary>
    public Entity? TargetEntity { get { if (target.Now == null) FindTargetCharacter(); return target.Now; } }
    public void SetTarget(Entity entity) => target = entity;
    public virtual bool FindTargetCharacter() => Seek(ref target);
}
