namespace Engine.Sound;

/// <summary>One round of a song as it was played. Whoever hears it all day hears this, and its orchestra rests.</summary>
sealed class Tape(Song song)
{
    /// <summary>Samples are kept in 16 bits, with twice the height that is heard in the end.</summary>
    const float Height = 16384;

    readonly short[] sound = GC.AllocateUninitializedArray<short>(2 * Block.Size * song.Round);
    int recorded;

    public Song Song => song;
    public bool Full => recorded == song.Round;

    /// <summary>Takes the blocks of one round, wherever in it they begin.</summary>
    public void Record(int at, ReadOnlySpan<float> left, ReadOnlySpan<float> right)
    {
        var to = Find(at);
        for (int i = 0; i < Block.Size; i++) (to[2 * i], to[2 * i + 1]) = (Keep(left[i]), Keep(right[i]));
        recorded++;
    }

    public void Play(int at, Span<float> left, Span<float> right)
    {
        var from = Find(at);
        for (int i = 0; i < Block.Size; i++) (left[i], right[i]) = (from[2 * i] / Height, from[2 * i + 1] / Height);
    }

    static short Keep(float x) => (short)Math.Clamp(MathF.Round(x * Height), short.MinValue, short.MaxValue);

    Span<short> Find(int at) => sound.AsSpan(at % song.Round * 2 * Block.Size, 2 * Block.Size);
}
