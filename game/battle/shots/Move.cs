/// <summary>How a shot flies. It keeps the state of one flight: a fresh one for each shot.</summary>
public abstract class Move
{
    protected const float Near = 1e-5f;

    public float moveSpeed;
    /// <summary>The way of one step.</summary>
    protected float Stride => moveSpeed * GameManager.GameSpeed * (float)World.StepSeconds;

    public virtual void StartBullet(BattleBullet shot) { }
    public abstract bool CheckArrive(BattleBullet shot);
    /// <summary>One step.</summary>
    public abstract void MoveBullet(BattleBullet shot);
    public virtual void ArriveBullet(BattleBullet shot) => shot.Position = shot.Goal;

    /// <summary>Turns a shot towards a point, as it is seen: what lies behind is higher up. One that doesn't turn only looks left or right.</summary>
    protected static void Aim(BattleBullet shot, Vector3 at) => Aim(shot, at, .5f);

    /// <summary>The same for one that flies through the air on a way of its own.</summary>
    protected static void AimFlat(BattleBullet shot, Vector3 at) => Aim(shot, at, 0);

    static void Aim(BattleBullet shot, Vector3 at, float rises)
    {
        var way = at - shot.Position;
        if (!shot.isRotate) { shot.trans.Flipped = way.X < 0; return; }
        way = new(way.X, way.Y + rises * way.Z, 0);
        if (way.LengthSquared() > Near * Near) shot.trans.Forward = Vector3.Normalize(way);
    }

    public static Vector3 Towards(Vector3 from, Vector3 to, float most)
    {
        var way = to - from;
        float length = way.Length();
        return length <= most || length < Near ? to : from + way * (most / length);
    }

    protected static Vector3 Unit(Vector3 way) => way.Length() <= Near ? Vector3.Zero : Vector3.Normalize(way);
}

/// <summary>Stays where it is for a time.</summary>
public sealed class MoveNone(float time) : Move
{
    double moveTime;
    public override bool CheckArrive(BattleBullet shot) => time <= moveTime + shot.Passes + World.Slack;
    public override void MoveBullet(BattleBullet shot) => moveTime += shot.Passes;
}

/// <summary>Straight at the target, which may move.</summary>
public sealed class MoveLine : Move
{
    public MoveLine(float speed) => moveSpeed = speed;

    public override void StartBullet(BattleBullet shot) => Aim(shot, shot.Goal);
    public override bool CheckArrive(BattleBullet shot) => Vector3.Distance(shot.Position, shot.Goal) <= Stride;

    public override void MoveBullet(BattleBullet shot)
    {
        var to = shot.Goal;
        shot.Position = Towards(shot.Position, to, Stride * shot.StiffSpeed);
        Aim(shot, to);
    }
}

/// <summary>From a point to the target in a given time.</summary>
public class MoveTimeLine(Vector3 start, float time) : Move
{
    protected readonly float maxTime = time;
    double moveTime;

    protected virtual Vector3 GetNextPos(Vector3 goal, float t) => Vector3.Lerp(start, goal, Math.Clamp(t / maxTime, 0, 1));

    public override void StartBullet(BattleBullet shot) => AimFlat(shot, GetNextPos(shot.Goal, GameManager.GameSpeed * (float)World.StepSeconds));
    public override bool CheckArrive(BattleBullet shot) => maxTime <= moveTime + shot.Passes + World.Slack;

    public override void MoveBullet(BattleBullet shot)
    {
        moveTime += shot.Passes;
        var next = GetNextPos(shot.Goal, (float)moveTime);
        AimFlat(shot, next);
        shot.Position = next;
    }
}

/// <summary>The same in an arc.</summary>
public sealed class MoveTimeParabola(Vector3 start, float time, float height) : MoveTimeLine(start, time)
{
    protected override Vector3 GetNextPos(Vector3 goal, float t) =>
        base.GetNextPos(goal, t) + Vector3.UnitY * ((maxTime - t) * height * t / (maxTime * maxTime * .25f));
}

/// <summary>In an arc at a given speed over the ground. It flies on through hit-stop.</summary>
public sealed class MoveParabola : Move
{
    readonly Vector3 startPos;
    readonly float maxHeight;

    public MoveParabola(Vector3 start, float speed, float height) => (startPos, moveSpeed, maxHeight) = (start, speed, height);

    static Vector3 Ground(Vector3 point) => point with { Y = 0 };

    Vector3 GetNextPos(BattleBullet shot)
    {
        Vector3 to = shot.Goal, goal = Ground(to), start = Ground(startPos);
        var next = Towards(Ground(shot.Position), goal, Stride);
        float way = Vector3.Distance(next, start), whole = Vector3.Distance(goal, start), left = Vector3.Distance(goal, next);
        if (whole < Near) return to; // straight above or below there is no arc
        return next with { Y = startPos.Y + MathF.Min(way / whole, 1) * (to.Y - startPos.Y) + left * way * maxHeight / (whole * whole * .25f) };
    }

    public override void StartBullet(BattleBullet shot) => AimFlat(shot, GetNextPos(shot));
    public override bool CheckArrive(BattleBullet shot) => Vector3.Distance(Ground(shot.Position), Ground(shot.Goal)) <= Stride;

    public override void MoveBullet(BattleBullet shot)
    {
        var next = GetNextPos(shot);
        AimFlat(shot, next);
        shot.Position = next;
    }
}

/// <summary>Goes with its target for a time.</summary>
public sealed class MoveAttach(Vector3 offset, float time) : Move
{
    double activeTime = time;

    public override bool CheckArrive(BattleBullet shot) => Tool.RunsOut(ref activeTime, shot.Passes);

    public override void MoveBullet(BattleBullet shot)
    {
        var next = shot.Goal + offset;
        if (shot.isRotate) Aim(shot, next);
        shot.Position = next;
    }

    public override void ArriveBullet(BattleBullet shot) => shot.Position = shot.Goal + offset;
}
