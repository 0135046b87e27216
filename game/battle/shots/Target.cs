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

    public List<Entity> FindEnemyList()
    {
        var list = new List<Entity>();
        foreach (var enemy in Enemies()) list.Add(enemy);
        return list;
    }

    public virtual Entity? FindRandomEnemy(Vector3 pos, float range)
    {
        int count = 0;
        Entity? found = null;
        // each one takes the place with a chance of 1 in the number seen: all are equally likely
        foreach (var enemy in Enemies())
            if (Tool.IsInRange(pos, enemy.Position, range) && Dice.Range(0, ++count) == 0) found = enemy;
        return found;
    }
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
public class TargetEntity : Target
{
    protected Held<Entity> target;
    protected Vector3 savePos;

    public TargetEntity(Identity identity, GameManager.FieldInfo? field, Entity target) : base(identity, field) =>
        (this.target, savePos) = (target, target.hitTrans.Position);

    public Entity? targetEntity => target.Now;
    protected bool Valid => target.Now is { isAlive: true } one && one.Field == fieldInfo;

    public override Vector3 TargetPos => Valid ? savePos = target.Now!.hitTrans.Position : savePos;
    public override Entity? GetArriveTarget() => target.Now;
}

/// <summary>The same, but it looks for another nearby while there is one.</summary>
public sealed class TargetAutoEntity(Target.Identity identity, GameManager.FieldInfo? field, Entity target) : TargetEntity(identity, field, target)
{
    bool targetMode = true;

    public override Vector3 TargetPos
    {
        get
        {
            if (!Valid && targetMode)
            {
                bool fights = GameManager.GetIsBattle(fieldInfo);
                target = fights ? FindRandomEnemy(savePos, 10) : null;
                targetMode = !fights || target.Now != null;
            }
            return base.TargetPos;
        }
    }
}
