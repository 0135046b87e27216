using Controller;

/// <summary>
/// Whoever moves in a fight: mage, monster, dragon, pet. It stands at a place, wears a figure and lives in battle time, which
/// a hit stops for a moment.
/// </summary>
public abstract partial class Body : Node, IActor, IPooled, ISeen
{
    public int Use { get; set; }
    public SkeletonController rigController { get; }
    public Transform Trans { get; } = new();
    /// <summary>Whether its shadow lies on the ground.</summary>
    public bool shadow = true;
    public Entity.Step entityStep;
    public GameManager.FieldInfo? Field { get; set; }
    public Vector3 AttackDirection { get; protected set; } = Vector3.UnitX;
    public float localSize { get; private set; } = 1;
    /// <summary>How wide and tall it is seen, in units of the field.</summary>
    public Vector2 Extent => rigController.Actor.Look.Box.Size * (rigController.trans.WorldSize / Figure.Unit);

    protected Body(string name, string figure, string? idle = "Idle")
    {
        Name = name;
        rigController = new(figure);
        if (idle != null) rigController.SetIdleAnimation(idle, 1, () => entityStep = Entity.Step.Idle);
        rigController.StartIdleAnimation(); // or he would stand like a statue until he is first told something
        rigController.trans.Hang(Trans);
        Active = false;
    }

    /// <summary>Its own clock: stands still in hit-stop and ice.</summary>
    public override Timeline Timeline { get; } = new();

    public virtual void Act(double seconds)
    {
        if (stiffTime > 0 && Tool.RunsOut(ref stiffTime, seconds)) EndStiff();
        Carried(GetStiffSpeed() * seconds);
        Animate();
        Timeline.Advance(GetStiffSpeed() * seconds);
    }

    /// <summary>Its clips go on, also while it does nothing else.</summary>
    protected virtual void Animate() => rigController.Step(World.StepSeconds, GameManager.GameSpeed);

    public virtual Vector3 Position { get => Trans.Position; set => Trans.Position = value; }
    /// <summary>The ground under its figure.</summary>
    public virtual Vector3 Foot => Position;
    /// <summary>A point beside it, in its own size.</summary>
    public Vector3 GetLocalPos(float x, float y, float z) => Foot + localSize * new Vector3(x, y, z);
    /// <summary>The same, ahead of it.</summary>
    public Vector3 GetLocalAttackPos(float xRate, float y, float z) => GetLocalPos(AttackDirection.X * xRate, y, z);
    public bool IsBattle => GameManager.GetIsBattle(Field);
    public bool IsFlip => AttackDirection.X < 0;

    // ---- where it looks
    public void SetFlip(bool flip)
    {
        AttackDirection = flip ? -Vector3.UnitX : Vector3.UnitX;
        rigController.trans.Flipped = flip;
    }

    public void SetTargetDirection(Vector3 targetPosition) => SetDirection(targetPosition - Position);
    public void SetDirection(Vector3 direction) { if (direction.X != 0) SetFlip(direction.X < 0); }

    // ---- how it looks
    public void SetLocalScale(float rate) { rigController.trans.Size *= rate / localSize; localSize = rate; }
    public virtual void SetTimeScale(float speed) => rigController.SetTimeScale(speed);
    public Ink GetColor() => rigController.GetColor();
    public void SetColor(Ink color) => rigController.SetColor(color);

    /// <summary>From the colour that it has.</summary>
    public void DoColor(Ink end, float time)
    {
        var now = GetColor();
        SetColor(now); // or the fade before would go on below this one
        rigController.SetFadeColor(now, end, time);
    }

    public void StopColor() => SetColor(GetColor());

    // ---- later, in its own time
    /// <summary>At once when there is nothing to wait for.</summary>
    public void SetDelayAction(float delay, Action? action)
    {
        if (delay <= 0) action?.Invoke();
        else After(delay, () => action?.Invoke());
    }

    public void StopRoutines() => Timeline.Clear();

    /// <summary>Nothing of what it has begun goes on: no plan, no movement, no hit-stop, no shot that it holds.</summary>
    public virtual void Halt()
    {
        StopRoutines();
        CancelMove();
        EndStiff();
        DestroyBullet();
    }
}
