namespace Engine;

/// <summary>A clock with what waits for it: routines and delayed actions. The real one runs with the frames, that of a fight with its steps.</summary>
public sealed partial class Timeline
{
    readonly List<Routine> all = [];

    public double Now { get; private set; }
    /// <summary>1 is natural; 0 stands still.</summary>
    public double Rate { get; set; } = 1;

    public Routine Run(Node owner, IEnumerable<Wait> script)
    {
        var routine = new Routine(this, owner, script.GetEnumerator(), null, Now);
        all.Add(routine);
        routine.Go(this);
        return routine;
    }

    public Routine After(Node owner, double seconds, Action act)
    {
        var routine = new Routine(this, owner, null, act, Now + Math.Max(0, seconds));
        all.Add(routine);
        return routine;
    }

    public void Advance(double seconds)
    {
        Now += seconds * Rate;
        int count = all.Count;
        for (int i = 0; i < count; i++)
        {
            try { all[i].Go(this); }
            catch (Exception e) when (Faults.Outlived(e)) { all[i].Stop(); }
        }
        all.RemoveAll(static r => r.Over);
        Glide();
    }

    /// <summary>Ends all that waits, without running it.</summary>
    public void Clear() { foreach (var routine in all) routine.Stop(); tweens.Clear(); }
}

/// <summary>A running script or a delayed action; the handle to stop it.</summary>
public sealed class Routine
{
    readonly Node owner;
    readonly int turns;
    readonly IEnumerator<Wait>? script;
    readonly Action? act;
    Wait wait;

    public bool Over { get; private set; }

    internal Routine(Timeline clock, Node owner, IEnumerator<Wait>? script, Action? act, double due)
    {
        (this.owner, this.script, this.act, turns) = (owner, script, act, owner.Turns);
        wait = act == null ? default : Wait.At(due);
    }

    /// <summary>Harmless when it is over.</summary>
    public void Stop() { if (!Over) { Over = true; script?.Dispose(); } }

    internal void Go(Timeline clock)
    {
        if (Over) return;
        if (!owner.Awake || owner.Turns != turns) { Stop(); return; }
        if (!wait.Done(clock)) return;
        if (act != null) { Over = true; act(); return; }
        if (script!.MoveNext()) wait = script.Current.From(clock); else Stop();
    }
}

/// <summary>What a script waits for: seconds (just write the number), the next turn of its clock, another routine.</summary>
public readonly struct Wait
{
    readonly double seconds;
    readonly Routine? routine;

    Wait(double seconds, Routine? routine = null) => (this.seconds, this.routine) = (seconds, routine);

    /// <summary>The next frame or step of its clock.</summary>
    public static readonly Wait Turn = new(0);
    public static implicit operator Wait(double seconds) => new(seconds);
    public static implicit operator Wait(Routine other) => new(0, other);

    internal static Wait At(double due) => new(due);
    internal Wait From(Timeline clock) => new(clock.Now + seconds, routine);
    internal bool Done(Timeline clock) => routine?.Over ?? clock.Now >= seconds - World.Slack;
}
