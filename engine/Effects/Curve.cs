using System.Globalization;

namespace Engine.Effects;

/// <summary>
/// A value over a life, ready to be read thousands of times a frame. "0>1.3@.2>0" runs through its keys; keys without a place are
/// spread evenly between their neighbours.
/// </summary>
sealed class Curve
{
    const int Steps = 32;
    readonly float[] at = new float[Steps + 2];

    /// <summary>t from 0 to 1.</summary>
    public float this[float t]
    {
        get
        {
            float f = t * Steps;
            int i = (int)f;
            return at[i] + (at[i + 1] - at[i]) * (f - i);
        }
    }

    static Curve Of(Func<float, float> value)
    {
        var curve = new Curve();
        for (int i = 0; i < curve.at.Length; i++) curve.at[i] = value(Math.Min(1, i / (float)Steps));
        return curve;
    }

    public static Curve Of(float value) => Of(_ => value);

    public static Curve Read(string text, Func<string, float> number)
    {
        var keys = text.Split('>').Select(k => k.Split('@')).ToArray();
        var value = keys.Select(k => number(k[0])).ToArray();
        var place = keys.Select(k => k.Length > 1 ? float.Parse(k[1], CultureInfo.InvariantCulture) : -1).ToArray();
        if (place[0] < 0) place[0] = 0;
        if (place[^1] < 0) place[^1] = 1;
        for (int i = 1; i < place.Length; i++)
        {
            if (place[i] >= 0) continue;
            int next = Array.FindIndex(place, i, p => p >= 0);
            place[i] = place[i - 1] + (place[next] - place[i - 1]) / (next - i + 1);
        }

        int k = 0;
        return Of(t =>
        {
            if (t <= place[0]) return value[0];
            if (t >= place[^1]) return value[^1];
            while (k < place.Length - 2 && t > place[k + 1]) k++;
            return value[k] + (value[k + 1] - value[k]) * (t - place[k]) / Math.Max(place[k + 1] - place[k], 1e-4f);
        });
    }

    /// <summary>This curve as a speed: how much of the way lies behind at each moment.</summary>
    public Curve Way()
    {
        var way = new Curve();
        float sum = 0;
        for (int i = 1; i <= Steps; i++) way.at[i] = sum += (at[i - 1] + at[i]) / 2;
        if (Math.Abs(sum) > 1e-6f) for (int i = 1; i <= Steps; i++) way.at[i] /= sum;
        way.at[^1] = way.at[Steps];
        return way;
    }

    /// <summary>The way of something that is shot off and slowed by the air.</summary>
    public static Curve Drag(float drag) => Of(t => drag < .01f ? t : (1 - MathF.Exp(-drag * t)) / (1 - MathF.Exp(-drag)));
}
