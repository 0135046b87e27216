namespace Engine;

/// <summary>How a change runs: evenly, fast and then soft, softly off, or a little beyond its end and back.</summary>
public enum Ease { Even, Out, In, Over }

static class Easing
{
    /// <summary>The share of the way after a share of the time.</summary>
    public static float At(this Ease ease, float t) => ease switch
    {
        Ease.Out => 1 - (1 - t) * (1 - t) * (1 - t),
        Ease.In => t * t * t,
        Ease.Over => Over(t),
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
