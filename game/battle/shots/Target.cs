/// <summary>Where an attack goes, and which side it may hit.</summary>
public abstract class Target(Target.Identity identity, GameManager.FieldInfo? field)
{
    /// <summary>The side that fires.</summary>
    public enum Identity { Char, Monster }

    public readonly Identity identity = identity;
    public readonly GameManager.FieldInfo? fieldInfo = field;

    public abstract Vector3 TargetPos { get; }
    public virtual Entity? GetArriveTarget() => null;

    /// <summary>Those of the other side who can be hit, without making a list.</summary>
    public GameManager.Foes Enemies() => new(fieldInfo, identity == Identity.Monster);
}

public sealed class TargetGround(Target.Identity identity, GameManager.FieldInfo? field, Vector3 point) : Target(identity, field)
{
    public override Vector3 TargetPos => point;
}

public sealed class TargetTransform(Target.Identity identity, GameManager.FieldInfo? field, Transform transform) : Target(identity, field)
{
    public override Vector3 TargetPos => transform.Position;
}

/// <summary>Follows one; when he falls or leaves, it goes on to where he was.</summary>
public sealed class TargetEntity : Target
{
    readonly Held<Entity> target;
    Vector3 savePos;

    public TargetEntity(Identity identity, GameManager.FieldInfo? field, Entity target) : base(identity, field) =>
        (this.target, savePos) = (target, target.hitTrans.Position);

    bool Valid => target.Now is { isAlive: true } one && one.Field == fieldInfo;

    public override Vector3 TargetPos => Valid ? savePos = target.Now!.hitTrans.Position : savePos;
    public override Entity? GetArriveTarget() => target.Now;
}
