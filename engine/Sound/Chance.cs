namespace Engine.Sound;

/// <summary>Chance that falls the same way every time: noise, and small differences between players.</summary>
public struct Chance(uint seed)
{
    uint state = (seed + 1) * 2654435769u | 1;

    /// <summary>From -1 to 1.</summary>
    public float Swing()
    {
        state ^= state << 13; state ^= state >> 17; state ^= state << 5;
        return (int)state * (1f / 2147483648f);
    }

    public float Next() => Math.Abs(Swing());
}
