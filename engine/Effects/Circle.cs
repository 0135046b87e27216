namespace Engine.Effects;

/// <summary>Sine and cosine from a table: a particle needs two of each a frame, and nobody sees the fifth digit.</summary>
static class Circle
{
    const int Steps = 1024;
    static readonly float[] sines = [.. Enumerable.Range(0, Steps + Steps / 4 + 2).Select(i => MathF.Sin(i * MathF.Tau / Steps))];

    public static (float Sin, float Cos) At(float angle)
    {
        float f = angle * (Steps / MathF.Tau), floor = MathF.Floor(f);
        f -= floor;
        int i = (int)floor & Steps - 1, j = i + Steps / 4;
        return (sines[i] + (sines[i + 1] - sines[i]) * f, sines[j] + (sines[j + 1] - sines[j]) * f);
    }
}
