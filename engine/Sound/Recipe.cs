namespace Engine.Sound;

/// <summary>An effect as written: a line with its name and traits, below it the layers that sound together.</summary>
sealed class Recipe(string name, Traits traits, Layer[] layers)
{
    const string Known = "loud vary room echo";

    readonly float loud = traits.Number("loud", -20), room = traits.Number("room", .06f), echo = traits.Number("echo", 0);

    public string Name => name;

    /// <summary>By how many semitones its takes differ.</summary>
    public float Vary { get; } = traits.Number("vary", 0);

    public static IEnumerable<Recipe> Read(string text)
    {
        string[]? head = null;
        var layers = new List<Layer>();
        foreach (var line in Traits.Lines(text))
        {
            if (char.IsWhiteSpace(line[0])) { layers.Add(new(Traits.Words(line))); continue; }
            if (head != null) yield return Make();
            head = Traits.Words(line);
        }
        if (head != null) yield return Make();

        Recipe Make()
        {
            var made = new Recipe(head[0], new(head.Skip(1), Known), [.. layers]);
            layers.Clear();
            return made;
        }
    }

    public float End => layers.Max(l => l.End);

    public void Link(Func<string, Recipe> effects)
    {
        foreach (var layer in layers) layer.Link(effects);
    }

    /// <summary>Adds all layers, as they are.</summary>
    public void Play(float[] left, float[] right, in Touch touch)
    {
        for (int i = 0; i < layers.Length; i++) layers[i].Play(left, right, touch with { Seed = touch.Seed * 31 + (uint)i });
    }

    /// <summary>Renders stereo, as loud as the recipe asks.</summary>
    public float[] Cook(float shift, uint seed, Room hall)
    {
        float tail = room > 0 || echo > 0 ? .12f + 2.8f * room + 3 * echo : .02f;
        int frames = ((int)((End + tail) * Pitch.Rate) / Block.Size + 1) * Block.Size;
        float[] left = new float[frames], right = new float[frames];
        Play(left, right, new(0, 1, 1, 0, shift, seed));
        if (echo > 0) Repeat(left, right);
        if (room > 0) Reverberate(left, right, hall);
        return Finish(left, right);
    }

    void Repeat(float[] left, float[] right)
    {
        int delay = Pitch.Rate / 7;
        for (int i = delay; i < left.Length; i++) (left[i], right[i]) = (left[i] + right[i - delay] * echo, right[i] + left[i - delay] * echo);
    }

    void Reverberate(float[] left, float[] right, Room hall)
    {
        hall.Clear();
        Span<float> sent = stackalloc float[Block.Size];
        for (int i = 0; i < left.Length; i += Block.Size)
        {
            Span<float> l = left.AsSpan(i, Block.Size), r = right.AsSpan(i, Block.Size);
            sent.Clear();
            sent.Add(l, room); sent.Add(r, room);
            hall.Play(sent, l, r);
        }
    }

    float[] Finish(float[] left, float[] right)
    {
        var stereo = new float[left.Length * 2];
        float restLeft = 0, restRight = 0, most = 0;
        for (int i = 0; i < left.Length; i++)
        {
            restLeft += (left[i] - restLeft) * .003f;
            restRight += (right[i] - restRight) * .003f;
            stereo[2 * i] = left[i] - restLeft;
            stereo[2 * i + 1] = right[i] - restRight;
            most = Math.Max(most, Math.Abs(stereo[2 * i]));
        }
        int end = stereo.Length;
        while (end > 2 && Math.Abs(stereo[end - 1]) < most * .005f) end--;
        end = Math.Min(stereo.Length, end + 1 & ~1);

        float gain = MathF.Pow(10, (loud - Loudness.Peak(stereo)) / 20);
        int fade = Math.Min(end / 4, Pitch.Rate / 8);
        var clip = new float[end];
        for (int i = 0; i < end; i++) clip[i] = Ceiling.Keep(stereo[i] * gain) * Math.Min(1, (end - i & ~1) / (float)fade);
        return clip;
    }
}
