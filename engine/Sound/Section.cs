namespace Engine.Sound;

/// <summary>A stretch of a song. A section made from another one names only what changes.</summary>
sealed class Section
{
    readonly Dictionary<string, string> lines = [];
    readonly HashSet<string> written = [];

    public string Chords => lines.GetValueOrDefault("chords") ?? throw new FormatException("a section needs its chords");
    public IEnumerable<KeyValuePair<string, string>> Parts => lines.Where(l => l.Key is not ("chords" or "loud" or "tempo") && l.Value != "-");
    public Curve Loud => Curve("loud") ?? Engine.Curve.Steady(1);
    public Curve? Tempo => Curve("tempo");

    /// <summary>By how many semitones it sounds higher than written. What follows the chords stays in its register.</summary>
    public int Shift { get; private init; }

    public Section From(int shift)
    {
        var copy = new Section { Shift = Shift + shift };
        foreach (var (name, text) in lines) copy.lines[name] = text;
        return copy;
    }

    /// <summary>The first line of a part replaces what was taken over, further ones go on from it.</summary>
    public void Write(string name, string text) => lines[name] = written.Add(name) ? text : lines[name] + " | " + text;

    Curve? Curve(string name) => lines.TryGetValue(name, out var text) ? Engine.Curve.Read(text) : null;
}
