/// <summary>Flies off in a direction, then bends towards its target, more and more.</summary>
public class MoveGuide : Move
{
    /// <summary>After this it goes straight at the target, or it might circle for ever.</summary>
    const float Patience = 1.5f;

    readonly float defaultPower, guideStart;
    float rotatePower;
    double moveTime;
    Vector3 moveDirection;

    public MoveGuide(Vector3 direction, float speed, float power, float startTime)
    {
        moveDirection = Unit(direction);
        (moveSpeed, defaultPower) = (speed, power);
        (rotatePower, guideStart) = (power, startTime);
    }

    /// <summary>Gains speed while it turns, and never snaps by time.</summary>
    protected virtual float Accel => 0;
    protected virtual bool Snaps => moveTime >= Patience;

    // what sums of steps lose must not cost a step
    bool Guided => moveTime >= guideStart - World.Slack;

    public override void StartBullet(BattleBullet shot) => Aim(shot, shot.Position + moveDirection);
    public override bool CheckArrive(BattleBullet shot) => Guided && Vector3.Distance(shot.Position, shot.Goal) <= Stride;

    public override void MoveBullet(BattleBullet shot)
    {
        float step = (float)shot.Passes;
        if (Guided) Turn(Unit(shot.Goal - shot.Position), step);
        moveSpeed += step * Accel;
        moveTime += step;
        shot.Position = Towards(shot.Position, shot.Position + moveDirection, step * moveSpeed);
        Aim(shot, shot.Position + moveDirection);
    }

    void Turn(Vector3 toTarget, float step)
    {
        float both = MathF.Sqrt(moveDirection.LengthSquared() * toTarget.LengthSquared());
        float angle = both < 1e-15f ? 0 : MathF.Acos(Math.Clamp(Vector3.Dot(moveDirection, toTarget) / both, -1, 1)) * 180 / MathF.PI;
        if (Snaps || angle <= step * rotatePower) { moveDirection = toTarget; return; }
        moveDirection = Between(toTarget, moveDirection, (angle - step * rotatePower) / angle, angle * MathF.PI / 180);
        rotatePower += step * defaultPower;
    }

    /// <summary>Along the arc from one direction to the other. Of opposite ones, any arc will do.</summary>
    static Vector3 Between(Vector3 from, Vector3 to, float t, float angle)
    {
        float sin = MathF.Sin(angle);
        if (sin < 1e-4f)
        {
            var side = Unit(Vector3.Cross(from, MathF.Abs(from.Y) < .9f ? Vector3.UnitY : Vector3.UnitX));
            return from * MathF.Cos(angle * t) + side * MathF.Sin(angle * t);
        }
        return (from * MathF.Sin((1 - t) * angle) + to * MathF.Sin(t * angle)) / sin;
    }
}

public sealed class MoveAccelGuide(Vector3 direction, float speed, float accel, float startTime) : MoveGuide(direction, speed, 300, startTime)
{
    protected override float Accel => accel;
    protected override bool Snaps => false;
}
