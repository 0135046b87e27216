namespace Engine.Sound;

/// <summary>One round of a song as its band plays it, to be heard again and again.</summary>
sealed class Tape
{
    /// <summary>Blocks after which nothing is heard any more of how a song was entered: from then on all rounds are the same.</summary>
    public const int Settled = 10 * Pitch.Rate / Block.Size;
    /// <summary>Samples are kept in 16 bits, with twice the height that is heard in the end.</summary>
    const float Height = 16384;

    readonly short[] sound;

    /// <summary>Takes a second or two.</summary>
    public Tape(Song song)
    {
        Song = song;
        sound = GC.AllocateUninitializedArray<short>(2 * Block.Size * song.Round);
        Span<float> left = stackalloc float[Block.Size], right = stackalloc float[Block.Size];
        var band = new Band();
        band.Start(song, song.LoopFrom);
        for (int i = -Settled; i < song.Round; i++)
        {
            band.Play(left, right);
            if (i >= 0) Keep(Find(band.At), left, right);
        }
    }

    public Song Song { get; }

    public void Play(int at, Span<float> left, Span<float> right)
    {
        var from = Find(at);
        for (int i = 0; i < Block.Size; i++) (left[i], right[i]) = (from[2 * i] / Height, from[2 * i + 1] / Height);
    }

    static void Keep(Span<short> to, ReadOnlySpan<float> left, ReadOnlySpan<float> right)
    {
        for (int i = 0; i < Block.Size; i++) (to[2 * i], to[2 * i + 1]) = (Round(left[i]), Round(right[i]));
    }

    static short Round(float x) => (short)Math.Clamp(MathF.Round(x * Height), short.MinValue, short.MaxValue);

    Span<short> Find(int at) => sound.AsSpan(at % Song.Round * 2 * Block.Size, 2 * Block.Size);
}
