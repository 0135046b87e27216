namespace Engine.Sound;

/// <summary>Something to hear: an effect with its takes, or a song. It can be played at once, and is heard as soon as it is made.</summary>
public sealed class Clip(string name, double seconds)
{
    /// <summary>An effect that is there already.</summary>
    public Clip(string name, params float[][] takes) : this(name, takes.Max(take => take.Length) / (double)Pitch.Rate) => Takes = takes;

    public string Name => name;
    /// <summary>After this time it is over, heard or not. A song has no end.</summary>
    public double Seconds => seconds;

    internal float[][]? Takes { get; set; }
    internal Song? Song { get; set; }
    /// <summary>Makes it, on some other thread.</summary>
    internal Action<Clip>? Make { get; init; }
    int asked;

    internal void Need() { if (Make != null && Interlocked.Exchange(ref asked, 1) == 0) Make(this); }
}
