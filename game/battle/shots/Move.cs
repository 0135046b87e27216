/// <summary>How a shot flies. It keeps the state of one flight: a fresh one for each shot.</summary>
public abstract class Move
{
    protected const float Step = (float)World.StepSeconds, Near = 1e-5f;
    /// <summary>A flat picture leans by this much towards the viewer.</summary>
    protected enum Form { Projected, Flat }

    public float moveSpeed;

    public abstract void StartBullet(Target target, Transform trans, bool isRotation, bool isSprite);
    public abstract bool CheckArrive(Target target, BattleBullet bullet);
    /// <summary>One step; stiff is 0 in hit-stop, else 1.</summary>
    public abstract void MoveBullet(Target target, Transform trans, float stiff, bool isRotation, bool isSprite);
    public virtual void ArriveBullet(Target target, Transform trans) => trans.Position = target.TargetPos;

    /// <summary>Turns a shot towards a point. One that doesn't turn only looks left or right.</summary>
    protected static void Aim(Transform trans, Vector3 at, bool isRotation, bool isSprite, Form form = Form.Projected)
    {
        var from = trans.Position;
        if (!isRotation) { trans.Flipped = at.X < from.X; return; }
        var way = at - from;
        if (isSprite) way = new(way.X, form == Form.Projected ? way.Y + way.Z / 2 : way.Y, 0);
        if (way.LengthSquared() > Near * Near) trans.Forward = Vector3.Normalize(way);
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
    public override void StartBullet(Target target, Transform trans, bool isRotation, bool isSprite) { }
    public override bool CheckArrive(Target target, BattleBullet bullet) => time <= moveTime + bullet.Passes + World.Slack;
    public override void MoveBullet(Target target, Transform trans, float stiff, bool isRotation, bool isSprite) =>
        moveTime += GameManager.GameSpeed * stiff * World.StepSeconds;
}

/// <summary>Straight at the target, which may move.</summary>
public sealed class MoveLine : Move
{
    public MoveLine(float speed) => moveSpeed = speed;

    public override void StartBullet(Target target, Transform trans, bool isRotation, bool isSprite) =>
        Aim(trans, target.TargetPos, isRotation, isSprite);
    public override bool CheckArrive(Target target, BattleBullet bullet) =>
        Vector3.Distance(bullet.Position, target.TargetPos) <= moveSpeed * GameManager.GameSpeed * Step;

    public override void MoveBullet(Target target, Transform trans, float stiff, bool isRotation, bool isSprite)
    {
        var to = target.TargetPos;
        trans.Position = Towards(trans.Position, to, Step * moveSpeed * GameManager.GameSpeed * stiff);
        Aim(trans, to, isRotation, isSprite);
    }
}

/// <summary>From a point to the target in a given time.</summary>
public class MoveTimeLine(Vector3 start, float time) : Move
{
    protected readonly float maxTime = time;
    double moveTime;

    protected virtual Vector3 GetNextPos(Target target, float t) =>
        Vector3.Lerp(start, target.TargetPos, Math.Clamp(t / maxTime, 0, 1));

    public override void StartBullet(Target target, Transform trans, bool isRotation, bool isSprite) =>
        Aim(trans, GetNextPos(target, GameManager.GameSpeed * Step), isRotation, isSprite, Form.Flat);

    public override bool CheckArrive(Target target, BattleBullet bullet) => maxTime <= moveTime + bullet.Passes + World.Slack;

    public override void MoveBullet(Target target, Transform trans, float stiff, bool isRotation, bool isSprite)
    {
        moveTime += GameManager.GameSpeed * stiff * World.StepSeconds;
        var next = GetNextPos(target, (float)moveTime);
        Aim(trans, next, isRotation, isSprite, Form.Flat);
        trans.Position = next;
    }
}

/// <summary>The same in an arc.</summary>
public sealed class MoveTimeParabola(Vector3 start, float time, float height) : MoveTimeLine(start, time)
{
    protected override Vector3 GetNextPos(Target target, float t) =>
        base.GetNextPos(target, t) + Vector3.UnitY * ((maxTime - t) * height * t / (maxTime * maxTime * .25f));
}

/// <summary>In an arc at a given speed over the ground. It flies on through hit-stop.</summary>
public sealed class MoveParabola : Move
{
    readonly Vector3 startPos;
    readonly float maxHeight;

    public MoveParabola(Vector3 start, float speed, float height) => (startPos, moveSpeed, maxHeight) = (start, speed, height);

    static Vector3 Ground(Vector3 point) => point with { Y = 0 };

    Vector3 GetNextPos(Target target, Transform trans, float speed)
    {
        Vector3 to = target.TargetPos, goal = Ground(to), start = Ground(startPos);
        var next = Towards(Ground(trans.Position), goal, Step * speed);
        float way = Vector3.Distance(next, start), whole = Vector3.Distance(goal, start), left = Vector3.Distance(goal, next);
        if (whole < Near) return to; // straight above or below there is no arc
        return next with { Y = startPos.Y + MathF.Min(way / whole, 1) * (to.Y - startPos.Y) + left * way * maxHeight / (whole * whole * .25f) };
    }

    public override void StartBullet(Target target, Transform trans, bool isRotation, bool isSprite) =>
        Aim(trans, GetNextPos(target, trans, moveSpeed * GameManager.GameSpeed), isRotation, isSprite, Form.Flat);

    public override bool CheckArrive(Target target, BattleBullet bullet) =>
        Vector3.Distance(Ground(bullet.Position), Ground(target.TargetPos)) <= moveSpeed * GameManager.GameSpeed * Step;

    public override void MoveBullet(Target target, Transform trans, float stiff, bool isRotation, bool isSprite)
    {
        var next = GetNextPos(target, trans, moveSpeed * GameManager.GameSpeed);
        Aim(trans, next, isRotation, isSprite, Form.Flat);
        trans.Position = next;
    }
}

/// <summary>Goes with its target for a time.</summary>
public sealed class MoveAttach(Vector3 offset, float time) : Move
{
    double activeTime = time;

    public override void StartBullet(Target target, Transform trans, bool isRotation, bool isSprite) { }
    public override bool CheckArrive(Target target, BattleBullet bullet) => Tool.RunsOut(ref activeTime, bullet.Passes);

    public override void MoveBullet(Target target, Transform trans, float stiff, bool isRotation, bool isSprite)
    {
        var next = target.TargetPos + offset;
        if (isRotation) Aim(trans, next, true, isSprite);
        trans.Position = next;
    }

    public override void ArriveBullet(Target target, Transform trans) => trans.Position = target.TargetPos + offset;
}
