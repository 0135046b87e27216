/// <summary>What moves it: its feet, a glide, and the short stop when it is hit.</summary>
public abstract partial class Body
{
    double stiffTime, moveMaxTime, moveTime;
    Vector3 moveStartPos, moveEndPos, moveOffset;
    Held<Entity> moveTarget;
    Action? moveEndAction;

    public virtual float GetStiffSpeed() => stiffTime > 0 ? 0 : 1;

    /// <summary>A shorter stop never cuts a longer one.</summary>
    public virtual void SetStiff(float time)
    {
        if (time <= stiffTime) return;
        stiffTime = time;
        Freeze(time);
    }

    protected void Freeze(float time)
    {
        rigController.SetStiff(time);
        SetBulletStiff(time);
    }

    public void EndStiff()
    {
        stiffTime = 0;
        rigController.EndStiff();
        EndBulletStiff();
    }

    /// <summary>The end of the ice doesn't end a stop that still runs.</summary>
    public void Thaw() { if (stiffTime <= 0) EndStiff(); }

    // ---- glides
    /// <summary>Glides to a point, fast first; `next` runs there.</summary>
    public virtual void DoMove(Vector3 pos, float time, float delay = 0, Action? next = null) =>
        SetDelayAction(delay, () => Glide(pos, null, time, next));

    /// <summary>To a place beside somebody, wherever he goes meanwhile.</summary>
    public void DoTargetMove(Entity target, Vector3 offset, float time, float delay = 0, Action? next = null) =>
        SetDelayAction(delay, () => Glide(target.Position + offset, target, time, next));

    void Glide(Vector3 pos, Entity? target, float time, Action? next)
    {
        (moveStartPos, moveEndPos, moveEndAction) = (Trans.Position, pos - Position + Trans.Position, next);
        (moveTarget, moveOffset) = (target, target == null ? default : pos - target.Position);
        moveMaxTime = moveTime = time;
    }

    public virtual void CancelMove() => moveTime = 0;

    /// <summary>One step of whatever carries it.</summary>
    protected virtual void Carried(double seconds)
    {
        if (moveTime <= 0) return;
        bool there = Tool.RunsOut(ref moveTime, seconds);
        // who is gone meanwhile leaves it where he was
        if (moveTarget.Now is { } target) moveEndPos = target.Position + moveOffset;
        Trans.Position = Vector3.Lerp(moveStartPos, moveEndPos, Eased(moveTime / moveMaxTime));
        if (there) moveEndAction?.Invoke();
    }

    protected static float Eased(double left) => (float)Math.Clamp(1 - left * left, 0, 1);

    // ---- on foot
    /// <summary>Stands, if it doesn't already.</summary>
    protected virtual void Rest()
    {
        if (entityStep == Entity.Step.Idle) return;
        entityStep = Entity.Step.Idle;
        rigController.StartIdleAnimation();
    }

    const double Turns = .4;
    double turned = double.NegativeInfinity;

    /// <summary>Towards where it goes. That may lie left and right of it in turn: it doesn't spin.</summary>
    protected void LookAhead(Vector3 goal)
    {
        if (goal.X == Position.X || goal.X < Position.X == IsFlip || Timeline.Now - turned < Turns) return;
        turned = Timeline.Now;
        SetTargetDirection(goal);
    }

    /// <summary>Trots after a place that moves on: it sets out when that is too far away, and runs the faster the farther it is.</summary>
    protected void Follow(Vector3 home, float far, float fastest, float slowest, double seconds)
    {
        float away = Vector3.Distance(Position, home);
        if (entityStep == Entity.Step.Idle && away > far)
        {
            entityStep = Entity.Step.Move;
            rigController.SetLoopAnimation("Walk", 1);
        }
        else if (entityStep == Entity.Step.Move)
        {
            float length = MathF.Min(slowest + 5 * away, fastest) * (float)seconds;
            if (away > length) LookAhead(home); else Rest();
            Position = global::Move.Towards(Position, home, length);
        }
    }
}
