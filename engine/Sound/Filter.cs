using System.Runtime.CompilerServices;

namespace Engine.Sound;

/// <summary>A state-variable filter. It may be retuned while it sounds.</summary>
public struct Filter
{
    float slope, damping, scale, first, second;

    public float Low, Band, High;

    public void Tune(float hz, float q = .7f)
    {
        slope = MathF.Tan(MathF.PI * Math.Clamp(hz, 15, .45f * Pitch.Rate) / Pitch.Rate);
        damping = 1 / q;
        scale = 1 / (1 + slope * (slope + damping));
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public void Step(float x)
    {
        High = (x - (damping + slope) * first - second) * scale;
        Band = slope * High + first;
        Low = slope * Band + second;
        first = slope * High + Band;
        second = slope * Band + Low;
    }
}
