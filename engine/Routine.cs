namespace Engine;

/// <summary>A running script or a delayed action; the handle to stop it.</summary>
public sealed class Routine
{
    readonly Node owner;
    readonly int turns;
    readonly IEnumerator<Wait>? script;
    readonly Action? act;
    Wait wait;

    public bool Over { get; private set; }

    internal Routine(Node owner, IEnumerator<Wait>? script, Action? act, double due)
    {
        (this.owner, this.script, this.act) = (owner, script, act);
        (turns, wait) = (owner.Turns, due);
    }

    /// <summary>Harmless when it is over.</summary>
    public void Stop() { if (!Over) { Over = true; script?.Dispose(); } }

    internal void Go(Timeline clock)
    {
        if (Over) return;
        if (!owner.Awake || owner.Turns != turns) { Stop(); return; }
        if (!wait.Done(clock)) return;
        if (act != null) { Over = true; act(); return; }
        if (script!.MoveNext()) wait = script.Current.After(wait, clock); else Stop();
    }
}

/// <summary>What a script waits for: seconds (just write the number), the next turn of its clock, a condition, another routine.</summary>
public readonly struct Wait
{
    readonly double seconds;
    readonly Func<bool>? until;
    readonly Routine? routine;

    Wait(double seconds, Func<bool>? until = null, Routine? routine = null) => (this.seconds, this.until, this.routine) = (seconds, until, routine);

    /// <summary>The next frame or step of its clock.</summary>
    public static readonly Wait Turn = new(0);
    public static Wait Until(Func<bool> condition) => new(0, condition);
    public static implicit operator Wait(double seconds) => new(seconds);
    public static implicit operator Wait(Routine other) => new(0, null, other);

    /// <summary>
    /// Seconds count from when the last wait was due, so that what repeats keeps its pace at any frame rate. It makes up for one turn at
    /// most, not for a night's sleep.
    /// </summary>
    internal Wait After(in Wait last, Timeline clock)
    {
        double from = last.until != null || last.routine != null ? clock.Now : Math.Clamp(last.seconds, clock.Now - clock.Turn, clock.Now);
        return new(from + seconds, until, routine);
    }

    internal bool Done(Timeline clock) => routine?.Over ?? until?.Invoke() ?? clock.Now >= seconds - World.Slack;
}
