namespace Engine;

/// <summary>
/// The living tree and its time. A driver feeds it: the window with real time, a test at any speed.
/// Each frame: the steps that are due, the real-time routines, then whoever acts by frame.
/// </summary>
public sealed class World
{
    public const double StepSeconds = .02;
    /// <summary>Times closer than this are the same: sums of steps and times given in single precision are off by less.</summary>
    public const double Slack = 1e-6;
    /// <summary>A frame that took longer than this doesn't make the next ones longer still.</summary>
    const int MostSteps = 16;

    readonly Roll<IStep> steps = new();
    readonly Roll<IFrame> frames = new();
    readonly List<Node> fresh = [];
    double due, held, touched;
    Batch? drawn;

    public Node Root { get; } = new() { Name = "World" };
    /// <summary>Real time: interface, fades, toasts.</summary>
    public Timeline Timeline { get; } = new();
    public Input Input { get; } = new();
    /// <summary>For half a minute nobody has moved, clicked or pressed anything. Whoever works beside the game isn't waved at for hours.</summary>
    public bool IsLeftAlone => Timeline.Now - touched > 30;
    public Pointer Pointer { get; }
    public Keys Keys { get; }
    public Sound.Mixer Mixer { get; } = new();
    /// <summary>What is drawn, by rising depth.</summary>
    public List<ILayer> Layers { get; } = [];
    /// <summary>How far the drawn moment lies between the last two steps, 0 to 1.</summary>
    public float Between { get; private set; }
    /// <summary>What the player chose: 30, 60, 120 or 300 a second.</summary>
    public int FrameRate { get; set; } = 60;
    /// <summary>The game is over and the window closes: by the player's own word, or by <see cref="End"/>.</summary>
    public bool Ended { get; private set; }
    /// <summary>The last moment to keep something.</summary>
    public event Action? Ending;
    /// <summary>The window's inner size in pixels.</summary>
    public System.Numerics.Vector2 Screen { get; set; } = new(1920, 1080);

    public World()
    {
        (Keys, Pointer) = (new(this), new(this));
        Input.Moved += Touch;
        Input.PointerDown += Touch;
        Input.KeyDown += (_, _) => Touch();
        Root.JoinAsRoot(this);
    }

    void Touch() => touched = Timeline.Now;

    public void End()
    {
        if (Ended) return;
        Ended = true;
        foreach (var keep in Delegate.EnumerateInvocationList(Ending))
        {
            try { keep(); }
            catch (Exception e) when (Faults.Outlived(e)) { } // the others still have something to keep
        }
    }

    /// <summary>One frame that lasts so many seconds.</summary>
    public void Advance(double seconds)
    {
        if (Ended) return; // nothing of it would be kept
        Begin();
        due = Math.Min(due + seconds, MostSteps * StepSeconds);
        double heard = Mixer.Now;
        // a tenth of a nanosecond forgives what sums of seconds lose
        while (due >= StepSeconds - 1e-10)
        {
            due = Math.Max(0, due - StepSeconds);
            Mixer.Ahead = Mixer.Now - heard;
            steps.Each(static (s, _) => s.Step(), 0);
            Mixer.Advance(StepSeconds);
            Begin();
        }
        Mixer.Ahead = 0;
        Between = (float)(due / StepSeconds);
        // before the frames, so that what a frame delays by 0 seconds comes in the next one
        Timeline.Advance(seconds);
        frames.Each(static (f, t) => f.Frame(t), seconds);
        Begin();
        try { Pointer.Look(); Keys.Follow(); }
        catch (Exception e) when (Faults.Outlived(e)) { }
    }

    /// <summary>Nothing was missing in the last picture.</summary>
    public bool Arrived => drawn is not { Arrived: false };

    /// <summary>Much has changed at once, such as the page of a tab: the last picture stays until all of the new one is there, but nobody waits longer than a moment.</summary>
    public void Hold() => held = Timeline.Now + .3;

    /// <summary>The picture drawn last is not to be shown yet.</summary>
    public bool Holds => Timeline.Now < held && !Arrived;

    /// <summary>One picture of this moment, from the empty screen on.</summary>
    public void Draw(Batch batch)
    {
        Glyphs.Turn();
        Order();
        batch.Start(Screen);
        foreach (var layer in Layers)
        {
            if (!layer.Shown) continue;
            batch.Clip(new(0, 0, batch.Screen.X, batch.Screen.Y));
            try { layer.Draw(batch); }
            catch (Exception e) when (Faults.Outlived(e)) { }
        }
        batch.Finish();
        drawn = batch;
    }

    /// <summary>By rising depth; equal ones stay as they came.</summary>
    internal void Order()
    {
        for (int i = 1; i < Layers.Count; i++)
            for (int k = i; k > 0 && Layers[k].Depth < Layers[k - 1].Depth; k--) (Layers[k], Layers[k - 1]) = (Layers[k - 1], Layers[k]);
    }

    void Begin()
    {
        for (int i = 0; i < fresh.Count; i++)
        {
            try { fresh[i].Begin(); }
            catch (Exception e) when (Faults.Outlived(e)) { }
        }
        fresh.Clear();
    }

    /// <summary>It is about to live through its first frame.</summary>
    internal void Expect(Node node) => fresh.Add(node);

    internal void Take(Node node)
    {
        if (node is IStep step) steps.Add(step);
        if (node is IFrame frame) frames.Add(frame);
        if (node is ILayer layer) Layers.Add(layer);
    }

    internal void Drop(Node node)
    {
        if (node is IStep step) steps.Remove(step);
        if (node is IFrame frame) frames.Remove(frame);
        if (node is ILayer layer) Layers.Remove(layer);
    }
}

/// <summary>Something that fills the screen or a part of it: a canvas, a field of battle.</summary>
public interface ILayer
{
    float Depth { get; }
    bool Shown { get; }
    void Draw(Batch batch);
}
