using System.Globalization;

namespace Engine.Sound;

/// <summary>A value that moves: "1>.5>0" spreads its points evenly over the time, ".2:1" names the moment of a point.</summary>
public sealed class Curve((float At, float Value)[] points)
{
    public static Curve Steady(float value) => new([(0, value)]);

    public static Curve Read(string text, Func<string, float>? value = null)
    {
        var words = text.Split('>');
        return new([.. words.Select((word, i) =>
        {
            int colon = word.IndexOf(':');
            float at = colon < 0 ? i / Math.Max(1f, words.Length - 1) : Number(word[..colon]);
            return (at, (value ?? Number)(word[(colon + 1)..]));
        })]);
    }

    public static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    public float At(float share)
    {
        var (a, b, between) = Around(share);
        return a + (b - a) * between;
    }

    /// <summary>Moves by equal ratios, as the ear hears pitch.</summary>
    public float Glide(float share)
    {
        var (a, b, between) = Around(share);
        return a == b ? a : a * MathF.Pow(b / a, between);
    }

    (float A, float B, float Between) Around(float share)
    {
        int i = 1;
        while (i < points.Length && points[i].At < share) i++;
        if (i >= points.Length) return (points[^1].Value, points[^1].Value, 0);
        var (from, to) = (points[i - 1], points[i]);
        return (from.Value, to.Value, Math.Clamp((share - from.At) / Math.Max(1e-6f, to.At - from.At), 0, 1));
    }
}
