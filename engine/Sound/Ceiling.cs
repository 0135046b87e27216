namespace Engine.Sound;

/// <summary>Rounds off what would be too loud, so that nothing ever clips.</summary>
public static class Ceiling
{
    const float Knee = .7f, Top = .97f;

    public static float Keep(float x)
    {
        float size = Math.Abs(x);
        return size <= Knee ? x : MathF.CopySign(Knee + (Top - Knee) * MathF.Tanh((size - Knee) / (Top - Knee)), x);
    }
}
