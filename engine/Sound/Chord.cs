namespace Engine.Sound;

/// <summary>"D", "F#m7", "Gmaj7", "A7sus4", "G/B": which tones belong to it and what the bass plays.</summary>
public sealed class Chord
{
    static readonly (string Name, int[] Steps)[] kinds =
    [
        ("maj9", [0, 4, 7, 11, 2]), ("maj7", [0, 4, 7, 11]), ("m7b5", [0, 3, 6, 10]), ("dim7", [0, 3, 6, 9]), ("dim", [0, 3, 6]),
        ("7sus4", [0, 5, 7, 10]), ("sus4", [0, 5, 7]), ("sus2", [0, 2, 7]), ("add9", [0, 4, 7, 2]),
        ("m9", [0, 3, 7, 10, 2]), ("m7", [0, 3, 7, 10]), ("m6", [0, 3, 7, 9]), ("m", [0, 3, 7]),
        ("7b9", [0, 4, 7, 10, 1]), ("9", [0, 4, 7, 10, 2]), ("7", [0, 4, 7, 10]), ("6", [0, 4, 7, 9]), ("5", [0, 7]), ("+", [0, 4, 8]), ("", [0, 4, 7]),
    ];

    readonly HashSet<int> tones;
    readonly int bass, fifth;

    /// <param name="shift">semitones by which it is to sound higher</param>
    public Chord(string name, int shift = 0)
    {
        var halves = name.Split('/');
        int root = Root(halves[0], shift, out var rest);
        var kind = kinds.FirstOrDefault(k => k.Name == rest);
        if (kind.Steps is null) throw new FormatException($"no such chord: {name}");
        bool grates = kind.Steps.Any(step => step is 1 or 11); // a semitone from the root, which is left to the bass then
        tones = [.. kind.Steps.Where(step => step > 0 || !grates).Select(step => (root + step) % 12)];
        fifth = (root + kind.Steps.First(step => step is 6 or 7 or 8)) % 12;
        bass = halves.Length > 1 ? Root(halves[1], shift, out _) : root;
    }

    /// <summary>The nth tone upwards from the lowest key allowed: chords that follow each other move as little as they can.</summary>
    public int Tone(int n, int low)
    {
        while (true) if (tones.Contains(low++ % 12) && --n == 0) return low - 1;
    }

    public int Bass(int low) => low + (bass - low % 12 + 12) % 12;

    public int Fifth(int low) => Bass(low) + (fifth - Bass(low) % 12 + 12) % 12;

    static int Root(string name, int shift, out string rest)
    {
        int signs = name.Skip(1).TakeWhile(c => c is '#' or 'b').Count();
        rest = name[(1 + signs)..];
        return (Pitch.Step(name[0]) + Pitch.Sharps(name.AsSpan(1, signs)) + shift + 48) % 12;
    }
}
