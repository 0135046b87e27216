using System.Globalization;

namespace Engine;

/// <summary>
/// A value that runs through its keys while some time goes by, from 0 to 1: "0>1.3@.2>0" has its middle one at a fifth. Keys without a
/// moment are spread evenly between their neighbours.
/// </summary>
public sealed class Curve((float At, float Value)[] keys)
{
    public static Curve Steady(float value) => new([(0, value)]);

    public static Curve Read(string text, Func<string, float>? value = null)
    {
        var words = text.Split('>').Select(key => key.Split('@')).ToArray();
        var at = words.Select((key, i) => key.Length > 1 ? Number(key[1]) : i == 0 ? 0 : i == words.Length - 1 ? 1 : -1).ToArray();
        for (int i = 1; i < at.Length; i++)
        {
            if (at[i] >= 0) continue;
            int next = Array.FindIndex(at, i, moment => moment >= 0);
            at[i] = at[i - 1] + (at[next] - at[i - 1]) / (next - i + 1);
        }
        return new([.. words.Select((key, i) => (at[i], (value ?? Number)(key[0])))]);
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
        while (i < keys.Length && keys[i].At < share) i++;
        if (i >= keys.Length) return (keys[^1].Value, keys[^1].Value, 0);
        var (from, to) = (keys[i - 1], keys[i]);
        return (from.Value, to.Value, Math.Clamp((share - from.At) / Math.Max(1e-6f, to.At - from.At), 0, 1));
    }
}
