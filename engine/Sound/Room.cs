namespace Engine.Sound;

/// <summary>Reverberation: eight delays that feed each other.</summary>
sealed class Room
{
    /// <summary>How much of the low tones stays outside, or the room would boom.</summary>
    const float Bass = .035f;

    static readonly int[] lengths = [1123, 1361, 1607, 1873, 2143, 2411, 2777, 3181];

    readonly Delay[] smears = [new(149), new(211), new(283), new(397)], lines = [.. lengths.Select(l => new Delay(l))];
    readonly float[] keeps, edges = new float[8];
    readonly float dull;
    float deep;

    /// <param name="seconds">until a sound has died away</param>
    public Room(float seconds, float dull)
    {
        keeps = [.. lengths.Select(l => MathF.Pow(10, -3 * l / (seconds * Pitch.Rate)))];
        this.dull = dull;
    }

    public void Clear()
    {
        foreach (var delay in smears) delay.Clear();
        foreach (var delay in lines) delay.Clear();
        Array.Clear(edges);
    }

    /// <summary>Adds the room's answer to a block that was sent into it.</summary>
    public void Play(ReadOnlySpan<float> sent, Span<float> left, Span<float> right)
    {
        Span<float> sound = stackalloc float[Block.Size], old = stackalloc float[Block.Size], sum = stackalloc float[Block.Size];
        Span<float> heard = stackalloc float[Block.Size * lines.Length];
        for (int i = 0; i < sound.Length; i++) sound[i] = sent[i] - (deep += (sent[i] - deep) * Bass);
        foreach (var smear in smears) Smear(smear, sound, old);

        sum.Clear();
        for (int i = 0; i < lines.Length; i++)
        {
            var line = heard.Slice(i * Block.Size, Block.Size);
            lines[i].Read(line);
            line.Soften(dull, ref edges[i]);
            (i % 2 == 0 ? left : right).Add(line, 1);
            sum.Add(line, keeps[i]);
        }
        for (int i = 0; i < lines.Length; i++)
        {
            old.Clear();
            old.Add(heard.Slice(i * Block.Size, Block.Size), keeps[i]);
            old.Add(sum, -2f / lines.Length);
            old.Add(sound, .2f);
            lines[i].Write(old);
        }
    }

    /// <summary>Turns one click into a cloud of them and leaves the colour as it is.</summary>
    static void Smear(Delay delay, Span<float> sound, Span<float> old)
    {
        delay.Read(old);
        sound.Add(old, -.6f);
        delay.Write(sound);
        old.Add(sound, .6f);
        old.CopyTo(sound);
    }
}
