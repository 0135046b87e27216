namespace Engine.Sound;

/// <summary>A score made ready to play. After its end it goes on from <paramref name="LoopFrom"/>.</summary>
public sealed record Song(string Name, Part[] Parts, Note[] Notes, double Seconds, double LoopFrom, float Loud, float EchoSeconds)
{
    /// <summary>The first note that is played again.</summary>
    public int Repeat { get; } = Notes.TakeWhile(n => n.At < LoopFrom).Count();
    /// <summary>The blocks from its start to its end, and of the round that repeats. Whole ones, so that each round falls out like the last.</summary>
    internal int Blocks { get; } = (int)Math.Ceiling(Seconds / Block.Seconds);
    internal int Round { get; } = Math.Max(1, (int)Math.Round((Seconds - LoopFrom) / Block.Seconds));
}

public readonly record struct Note(double At, float Seconds, float Key, float Loud, int Part);

/// <summary>A chair in the orchestra: an instrument or, for percussion, the takes of an effect.</summary>
public sealed record Part(string Name, Instrument? Instrument)
{
    public float[][] Drum { get; init; } = [];
    public float Loud { get; init; } = 1;
    public float Pan { get; init; }
    public float Room { get; init; }
    public float Echo { get; init; }
    /// <summary>The lowest key of what follows the chords.</summary>
    public int Low { get; init; }
}
