namespace Engine;

/// <summary>One playing of a clip, and who wants to hear of it. It is used again when it has ended, so keep none beyond that.</summary>
public sealed class Act
{
    /// <summary>Stands in for a clip that is missing: nothing moves, but the end comes.</summary>
    static readonly Motion none = new("", 1);

    public Motion Clip { get; private set; } = none;
    public bool Loops { get; private set; }
    /// <summary>Seconds since the clip, or its last round, began.</summary>
    public double Time { get; internal set; }
    /// <summary>Played to its end: it holds its last pose.</summary>
    public bool Done { get; internal set; }
    /// <summary>What begins when this one has been played.</summary>
    public Act? Next { get; internal set; }

    /// <summary>It begins.</summary>
    public Action? Started { get; set; }
    /// <summary>An event of the clip, by its name.</summary>
    public Action<string>? Heard { get; set; }
    /// <summary>Another one has taken its place.</summary>
    public Action? Ended { get; set; }

    /// <summary>Events that have been told in this round.</summary>
    internal int Told;

    internal Act Begin(Motion? clip, bool loops)
    {
        (Clip, Loops, Time) = (clip ?? none, loops, 0);
        (Done, Next, Told) = (false, null, 0);
        Started = null; Heard = null; Ended = null;
        return this;
    }
}
