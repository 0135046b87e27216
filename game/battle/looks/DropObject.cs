namespace Etc;

/// <summary>A reward on its way: it flies out in an arc, lies there, and is swept up. Its owner has it when it is gathered, or lost: always once.</summary>
public sealed class DropObject : Node, IActor, IPooled, ISeen
{
    public enum Mode { None, Drop, Bounce, Move }

    const float BounceRate = .3f, Height = .56f, HopSeconds = .22f, HopHeight = .7f;
    /// <summary>The way home is seen for so long, also when it has been gathered before.</summary>
    const float HomeSeconds = .42f, HomeHeight = 2.2f;
    const int Echoes = 5;
    /// <summary>Each sets out up to so much later: a stream, not a block.</summary>
    const float Latest = .3f;

    static int shapes;

    Mode dropMode;
    bool isBounce, isSweep, isGathered;
    /// <summary>Seconds until it comes out of whoever had it. Nobody sees it, but it is the player's already.</summary>
    double inside;
    double dropTime, dropMaxTime, sweepDelayTime, lies, flown, pace;
    float dropMaxHeight, sweepSpeed, size, late;
    Vector3 startPosition, endPosition, homeFrom;
    Transform? sweepTarget;
    Node? sweeper;
    GameManager.FieldInfo? dropField;
    Action? nextAction;
    Sprite? icon;

    public int Use { get; set; }
    /// <summary>Nothing once the player has it.</summary>
    public (Single.Drop.DropName Name, double Count) Worth { get; set; }
    public Transform Trans { get; } = new();
    public Vector3 Position { get => Trans.Position; set => Trans.Position = value; }
    /// <summary>It lies there and can be gathered.</summary>
    public bool isActive { get; private set; }

    public void SetDrop(string picture, GameManager.FieldInfo field, Vector3 from, Vector3 to, float time, float height, Action? next, bool bounces, double after)
    {
        (icon, dropField) = (Assets.Sprite(picture), field);
        (nextAction, isBounce) = (next, bounces);
        (isActive, isSweep, isGathered) = (false, false, false);
        (sweepTarget, flown) = (null, 0);
        size = 1 + .2f * (shapes++ % 3 - 1);
        float chance = shapes * .618f % 1;
        late = Latest * chance;
        Trans.Flipped = chance < .5f && Worth.Name != Single.Drop.DropName.BingoTicket; // on that stands a number
        Position = from;
        Trans.Settle();
        Start(Mode.Drop, to, time, height);
        if ((inside = after) <= 0) field.dropList.Add(this);
    }

    void Start(Mode mode, Vector3 to, double time, float height)
    {
        dropMode = mode;
        (startPosition, endPosition) = (Position, to);
        (dropTime, dropMaxTime, dropMaxHeight) = (0, time, height);
    }

    /// <summary>Straight to a point.</summary>
    public void StartMove(Vector3 to, float time) { if (!isGathered) Start(Mode.Move, to, time, 0); }

    public void SetSweep(Node by, Transform target, float speed, float delay)
    {
        if (isSweep) return;
        (sweeper, sweepTarget) = (by, target);
        (sweepSpeed, sweepDelayTime) = (speed, delay);
        (isSweep, isActive) = (true, false);
    }

    public void Act(double seconds)
    {
        if (inside > 0)
        {
            if (Tool.RunsOut(ref inside, seconds)) dropField!.dropList.Add(this);
            return;
        }
        lies += seconds;
        pace = seconds;
        if (flown > 0 && (flown += seconds) >= HomeSeconds + late && isGathered) { Active = false; return; }
        if (isGathered) return;
        if (dropMode != Mode.None) Fly(seconds);
        else if (isSweep) Sweep(seconds);
    }

    void Fly(double step)
    {
        dropTime += step;
        float p = (float)Math.Min(dropTime / dropMaxTime, 1);
        bool first = dropMode == Mode.Drop, shortens = first && isBounce;
        var land = shortens ? Vector3.Lerp(endPosition, startPosition, BounceRate) with { Y = endPosition.Y } : endPosition;
        if (p < 1)
        {
            Position = Vector3.Lerp(startPosition, land, p) + Vector3.UnitY * (4 * p * (1 - p) * dropMaxHeight);
            return;
        }
        Position = land;
        var mode = dropMode;
        dropMode = Mode.None;
        if (shortens) Start(Mode.Bounce, endPosition, BounceRate * dropMaxTime, BounceRate * dropMaxHeight);
        else if (mode != Mode.Move) (isActive, lies) = (true, 0);
    }

    void Sweep(double step)
    {
        if (sweepDelayTime > 0) { sweepDelayTime -= step; return; }
        if (flown == 0) (homeFrom, flown) = (Position, step);
        // who should gather it is gone: the player has it all the same
        if (sweeper is not { Awake: true } || Vector3.Distance(Position, sweepTarget!.Position) <= sweepSpeed * step)
        {
            Gather();
            return;
        }
        Position = Move.Towards(Position, sweepTarget.Position, (float)(sweepSpeed * step));
    }

    /// <summary>It is the player's. What is still on its way is only the picture of it.</summary>
    void Gather()
    {
        (isActive, dropMode, isGathered) = (false, Mode.None, true);
        dropField?.dropList.Remove(this);
        Book();
    }

    public void DestroyDrop()
    {
        Gather();
        Active = false;
    }

    /// <summary>Once, on every way out: also when the fight ends under it.</summary>
    void Book()
    {
        var next = nextAction;
        (nextAction, Worth) = (null, default);
        next?.Invoke();
    }

    protected override void Leave() => Book();

    /// <summary>And where it flies home to.</summary>
    public void Settle() { Trans.Settle(); sweepTarget?.Settle(); }

    /// <summary>It has landed already, and is seen to spring up once more.</summary>
    float Hop => dropMode == Mode.None && lies / HopSeconds is < 1 and var way ? 4 * HopHeight * (float)(way * (1 - way)) : 0;

    public void Draw(Battlefield field, Pass pass)
    {
        if (inside > 0) return;
        // what lies there never hides who fights
        if (pass != (isActive ? Pass.Ground : Pass.Body)) return;
        if (flown == 0) { Draw(field, field.At(Trans) + Hop * Vector3.UnitY, 1, 1); return; }
        double now = Math.Max(0, flown - late - (1 - field.Between) * pace);
        for (int echo = Echoes; echo >= 0; echo--)
            if (now / HomeSeconds - echo * .045 is >= 0 and <= 1 and var way) Draw(field, Home(field, (float)way), 1 - .14f * echo, echo == 0 ? 1 : .5f - .08f * echo);
    }

    /// <summary>In an arc, slowly first.</summary>
    Vector3 Home(Battlefield field, float way) =>
        Vector3.Lerp(homeFrom, field.At(sweepTarget!), way * way) + Vector3.UnitY * (4 * way * (1 - way) * HomeHeight);

    void Draw(Battlefield field, Vector3 at, float share, float alpha)
    {
        float wide = Height * size * share * Figure.Unit;
        icon?.Draw(new(field.Batch, field.Upright(at, left: Trans.Flipped), alpha), new Area(-wide / 2, -wide, wide, wide), Ink.White);
    }
}
