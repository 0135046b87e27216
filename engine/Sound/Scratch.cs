using System.Buffers;

namespace Engine.Sound;

/// <summary>A silent stretch to work on. Its memory is borrowed: making an effect leaves nothing behind but the effect.</summary>
readonly struct Scratch : IDisposable
{
    readonly float[] memory;
    readonly int length;

    public Scratch(int samples)
    {
        (memory, length) = (ArrayPool<float>.Shared.Rent(samples), samples);
        Samples.Clear();
    }

    public Span<float> Samples => memory.AsSpan(0, length);
    public void Dispose() => ArrayPool<float>.Shared.Return(memory);
}
