namespace Engine.Effects;

/// <summary>Chance without memory: the same seed always rolls the same numbers from 0 to 1.</summary>
struct Luck
{
    uint state;

    public Luck(uint seed)
    {
        seed = (seed ^ seed >> 16) * 0x7feb352d;
        seed = (seed ^ seed >> 15) * 0x846ca68b;
        state = seed ^ seed >> 16;
    }

    public float Next()
    {
        state = state * 747796405 + 2891336453;
        return (state >> 8) * (1f / 0x1000000);
    }
}
