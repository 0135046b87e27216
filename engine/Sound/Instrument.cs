namespace Engine.Sound;

/// <summary>What makes a tone sound like a harp or a flute. Each entry of the orchestra names only what differs from these defaults.</summary>
public sealed record Instrument(string Name)
{
    public float[] Ratios { get; init; } = Harmonics(12);

    /// <summary>Level of the nth partial, whose frequency is given too.</summary>
    public Func<int, float, float> Level { get; init; } = (n, _) => 1f / n;

    /// <summary>Seconds until a struck middle C has fallen by 60 dB; 0 sounds as long as it is held.</summary>
    public float Ring { get; init; }

    /// <summary>How much sooner each next partial has faded.</summary>
    public float Dull { get; init; } = .3f;

    public float Attack { get; init; } = .001f;
    public float Release { get; init; } = .12f;

    /// <summary>How much later high partials arrive than low ones.</summary>
    public float Late { get; init; }

    /// <summary>How much brighter it gets when played harder.</summary>
    public float Touch { get; init; } = .15f;

    public float Vibrato { get; init; }

    /// <summary>By how many semitones at most a tone starts towards the one before, if that has only just ended.</summary>
    public float Slide { get; init; }

    /// <summary>Noise: of the air in a pipe, of the finger on a string.</summary>
    public float Breath { get; init; }

    /// <summary>An ensemble: by how many cents its players differ. They sit left and right.</summary>
    public float Wide { get; init; }

    /// <summary>Seconds between the notes of one chord.</summary>
    public float Roll { get; init; }

    public float Gain { get; init; } = 1;

    public static float[] Harmonics(int count, float stretch = 0) =>
        [.. Enumerable.Range(1, count).Select(n => n * MathF.Sqrt(1 + stretch * n * n))];
}
