namespace Engine;

/// <summary>How a change runs: evenly, fast and then soft, softly off, a little beyond its end and back; or it swings and ends where it began.</summary>
public enum Ease { Even, Out, In, Over, Swing }

static class Easing
{
    /// <summary>The share of the way after a share of the time.</summary>
    public static float At(this Ease ease, float t) => ease switch
    {
        Ease.Out => 1 - (1 - t) * (1 - t) * (1 - t),
        Ease.In => t * t * t,
        Ease.Over => Over(t),
        Ease.Swing => (1 - t) * MathF.Sin(t * 1.5f * MathF.Tau),
        _ => t,
    };

    // goes 6 % too far
    static float Over(float t)
    {
        const float beyond = 1.25f;
        t -= 1;
        return t * t * ((beyond + 1) * t + beyond) + 1;
    }
}
