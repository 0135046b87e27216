using System.Numerics;

/// <summary>Where others send it: a glide to a place or to somebody, and its colour on the way.</summary>
public sealed partial class BossPet
{
    Vector3 moveStartPos, moveEndPos, moveEndOffset;
    Held<Entity> moveEndTarget;
    bool isMoveTarget;
    double moveMaxTime, moveTime, colorMaxTime, colorTime;
    Action? moveEndAction;
    Ink colorStart, colorEnd;

    /// <summary>Stands still with it in a hit-stop.</summary>
    public override Timeline Timeline { get; } = new();

    /// <summary>Along with its mage. While it gathers it has better things to do.</summary>
    public void DoMove(Vector3 pos, float time, float delay, Action? next)
    {
        if (!DropMode)
            SetDelayAction(delay, () => StartMove(pos + MainOffset(masterCharacter.AttackDirection), null, time, next));
    }

    public void DoTargetMove(Entity target, Vector3 offset, float time, float delay, Action? next) =>
        SetDelayAction(delay, () => StartMove(offset, target, time, next));

    void StartMove(Vector3 to, Entity? target, float time, Action? next)
    {
        (isMoveTarget, moveEndTarget, moveStartPos, moveEndAction) = (target != null, target, Position, next);
        (moveEndPos, moveEndOffset) = (target == null ? to : target.Position + to, to);
        moveMaxTime = moveTime = time;
    }

    void Glide(double time)
    {
        if (moveTime <= 0) return;
        bool there = Tool.RunsOut(ref moveTime, time);
        // who is gone meanwhile leaves it where he was
        if (isMoveTarget && moveEndTarget.Now is { } target) moveEndPos = target.Position + moveEndOffset;
        float left = (float)(moveTime / moveMaxTime);
        Position = Vector3.Lerp(moveStartPos, moveEndPos, Math.Clamp(1 - left * left, 0, 1));
        if (there) moveEndAction?.Invoke();
    }

    public void DoColor(Ink end, float time) => (colorStart, colorEnd, colorMaxTime, colorTime) = (GetColor(), end, time, time);

    /// <summary>A hit-stop doesn't pause it.</summary>
    void Fade(double time)
    {
        if (colorTime <= 0) return;
        Tool.RunsOut(ref colorTime, time);
        SetColor(Ink.Mix(colorEnd, colorStart, (float)Math.Clamp(colorTime / colorMaxTime, 0, 1)));
    }

    /// <summary>Fades away here and stands there.</summary>
    public void SetMove(Vector3 pos, float time, Action? next)
    {
        DoColor(default, time);
        SetDelayAction(time, () =>
        {
            Position = pos;
            Trans.Settle();
            StopColor();
            SetColor(Ink.White);
            next?.Invoke();
        });
    }

    public void StopColor() => colorTime = 0;
    public void StopMove() => moveTime = 0;

    public void ResetState()
    {
        StopMove();
        StopColor();
        SetColor(Ink.White);
    }

    /// <summary>At once when there is nothing to wait for.</summary>
    public void SetDelayAction(float delay, Action? action)
    {
        if (delay <= 0) action?.Invoke();
        else After(delay, () => action?.Invoke());
    }
}
