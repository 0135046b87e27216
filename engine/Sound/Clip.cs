namespace Engine.Sound;

/// <summary>Something to hear: an effect with its takes, or a song. It can be played at once, and is heard as soon as it is made.</summary>
public sealed class Clip
{
    readonly Studio? studio;
    double? seconds;
    int wanted, last;
    Chance chance = new(1);

    internal Clip(string name, Studio maker) => (Name, studio) = (name, maker);

    /// <summary>An effect that is there already: mono, at 48 kHz.</summary>
    public Clip(string name, params float[][] takes) => (Name, Takes, seconds) = (name, takes, takes.Max(take => take.Length) / (double)Pitch.Rate);

    public string Name { get; }
    /// <summary>After this time it is over, made or not. A song has no end.</summary>
    public double Seconds => seconds ??= studio!.Seconds(Name);
    public bool Made => Takes != null || Song != null;

    internal float[][]? Takes { get; set; }
    internal Song? Song { get; set; }

    /// <summary>Any of its takes but the last one: in a fixed order, what comes often would turn into a tune.</summary>
    internal float[] Next()
    {
        if (Takes!.Length > 1) last = (last + 1 + (int)(chance.Next() * (Takes.Length - 1))) % Takes.Length;
        return Takes[last];
    }

    internal void Want()
    {
        if (Interlocked.Exchange(ref wanted, 1) == 0) studio?.Want(this);
    }
}
