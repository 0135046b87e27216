using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Engine.Sound;

/// <summary>Sound is made in short blocks, so that levels and pitches need not be worked out for every sample.</summary>
static class Block
{
    public const int Size = 128;

    public const float Seconds = (float)Size / Pitch.Rate;

    public static void Add(this Span<float> block, ReadOnlySpan<float> more, float gain)
    {
        ref float to = ref MemoryMarshal.GetReference(block[..Size]), from = ref MemoryMarshal.GetReference(more[..Size]);
        for (nuint i = 0; i < Size; i += 8) (Vector256.LoadUnsafe(ref to, i) + Vector256.LoadUnsafe(ref from, i) * gain).StoreUnsafe(ref to, i);
    }

    /// <summary>Adds at most a block, while the gain moves from one value to another.</summary>
    public static void Add(this Span<float> block, ReadOnlySpan<float> more, float from, float to)
    {
        float rise = (to - from) / Size;
        if (rise == 0 && more.Length == Size) block.Add(more, to);
        else for (int i = 0; i < more.Length; i++) block[i] += more[i] * (from + rise * i);
    }

    /// <summary>Takes the edge off by mixing each sample with the one before.</summary>
    public static void Soften(this Span<float> block, float much, ref float last)
    {
        for (int i = 0; i < block.Length; i++)
        {
            float x = block[i];
            block[i] = x + (last - x) * much;
            last = x;
        }
    }

    public static void FadeOut(this Span<float> sound, int length)
    {
        for (int i = 0; i < length; i++) sound[^(i + 1)] *= i / (float)length;
    }
}
