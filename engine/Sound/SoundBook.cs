namespace Engine.Sound;

/// <summary>
/// Effects by name, at 48 kHz. Each is made when first asked for and kept. One that is heard often has several takes of slightly
/// different pitch, which come in turn. Use it from one thread.
/// </summary>
public sealed class SoundBook
{
    const int MostTakes = 3;

    sealed class Entry(Recipe recipe)
    {
        public readonly Recipe Recipe = recipe;
        public readonly float[]?[] Mono = new float[]?[recipe.Vary > 0 ? MostTakes : 1];
        public float[][]? Stereo;
        public int Next;
    }

    readonly Dictionary<string, Entry> entries;
    readonly Room hall = new(1.1f, .15f);

    public SoundBook(params IEnumerable<string> texts)
    {
        entries = texts.SelectMany(Recipe.Read).ToDictionary(r => r.Name, r => new Entry(r));
        foreach (var (name, entry) in entries)
        {
            if (Orchestra.Find(name) != null) throw new FormatException($"'{name}' is an instrument already");
            entry.Recipe.Link(other => Find(other).Recipe);
        }
    }

    public IEnumerable<string> Names => entries.Keys;

    /// <summary>The next take, mono: it gets its place when it is played.</summary>
    public float[] this[string name]
    {
        get
        {
            var entry = Find(name);
            int take = entry.Next++ % entry.Mono.Length;
            return entry.Mono[take] ??= Fold(Cook(entry, take));
        }
    }

    /// <summary>All takes in stereo, left and right in turn, for the percussion of songs.</summary>
    public float[][] Takes(string name)
    {
        var entry = Find(name);
        return entry.Stereo ??= [.. entry.Mono.Select((_, take) => Cook(entry, take))];
    }

    Entry Find(string name) => entries.GetValueOrDefault(name) ?? throw new KeyNotFoundException($"no sound is called '{name}'");

    float[] Cook(Entry entry, int take) => entry.Recipe.Cook(entry.Recipe.Vary * (take == 2 ? -1 : take), (uint)take, hall);

    static float[] Fold(float[] stereo)
    {
        var mono = new float[stereo.Length / 2];
        for (int i = 0; i < mono.Length; i++) mono[i] = (stereo[2 * i] + stereo[2 * i + 1]) / 2;
        return mono;
    }
}
