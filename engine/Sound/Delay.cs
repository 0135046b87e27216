namespace Engine.Sound;

/// <summary>Gives back what was written so many samples ago: at least a block.</summary>
sealed class Delay(int most)
{
    readonly float[] memory = new float[most];
    int length = most, now;

    public void Clear() => Clear(length);

    public void Clear(int samples)
    {
        (length, now) = (Math.Clamp(samples, Block.Size, memory.Length), 0);
        Array.Clear(memory);
    }

    public void Read(Span<float> block)
    {
        int first = Math.Min(block.Length, length - now);
        memory.AsSpan(now, first).CopyTo(block);
        memory.AsSpan(0, block.Length - first).CopyTo(block[first..]);
    }

    public void Write(ReadOnlySpan<float> block)
    {
        int first = Math.Min(block.Length, length - now);
        block[..first].CopyTo(memory.AsSpan(now));
        block[first..].CopyTo(memory);
        now = (now + block.Length) % length;
    }
}
