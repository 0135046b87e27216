namespace Engine;

/// <summary>The one source of chance. With the same seed the same game happens again.</summary>
public static class Dice
{
    const int Steps = 1 << 24;
    static Random random = new();

    public static void Seed(int seed) => random = new(seed);

    /// <summary>A whole number from min to below max; min when there is none between.</summary>
    public static int Range(int min, int max) => max <= min ? min : random.Next(min, max);

    /// <summary>Both ends can come.</summary>
    public static float Range(float min, float max) => float.Lerp(min, max, random.Next(Steps + 1) / (float)Steps);
}
