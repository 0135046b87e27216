using Engine.Sound;

namespace Listen;

/// <summary>What can be measured about a sound.</summary>
static class Report
{
    public const string Head = "name                 seconds  peak dB   loud LUFS  clipped  DC       attack ms  body ms  low dB  high dB  side dB  make ms  play ms";

    public static string Line(string name, ReadOnlySpan<float> stereo, float loud, double make, double play)
    {
        float peak = 0, sum = 0;
        int clipped = 0;
        foreach (float x in stereo) { peak = Math.Max(peak, Math.Abs(x)); sum += x; if (Math.Abs(x) >= 1) clipped++; }
        var (attack, body) = Shape(stereo);
        var (low, high, side) = Colour(stereo);
        return $"{name,-20} {stereo.Length / 2f / Pitch.Rate,7:0.00} {20 * MathF.Log10(peak),8:0.0} {loud,10:0.0} {clipped,8} {sum / stereo.Length,8:0.0000} {attack,8:0} {body,9:0} {low,7:0.0} {high,8:0.0} {side,8:0.0} {make,8:0.0} {play,8:0.0}";
    }

    /// <summary>How long until the loudest moment, and for how long it stays within 20 dB of it.</summary>
    static (float Attack, float Body) Shape(ReadOnlySpan<float> stereo)
    {
        const int piece = Pitch.Rate / 500;
        var power = new float[stereo.Length / 2 / piece + 1];
        for (int i = 0; i < stereo.Length; i++) power[i / 2 / piece] += stereo[i] * stereo[i];
        float most = power.Max();
        return (Array.IndexOf(power, most) * 2, power.Count(p => p > most / 100) * 2);
    }

    /// <summary>How much of the whole lies below 150 Hz, above 3,000 Hz, and between the sides, which is lost where both come from one speaker.</summary>
    static (float Low, float High, float Side) Colour(ReadOnlySpan<float> stereo)
    {
        Filter bass = default, edge = default;
        bass.Tune(150); edge.Tune(3000);
        double whole = 1e-12, low = 1e-12, high = 1e-12, side = 1e-12;
        for (int i = 0; i + 1 < stereo.Length; i += 2)
        {
            float middle = (stereo[i] + stereo[i + 1]) / 2, between = (stereo[i] - stereo[i + 1]) / 2;
            bass.Step(middle); edge.Step(middle);
            whole += middle * middle; low += bass.Low * bass.Low; high += edge.High * edge.High; side += between * between;
        }
        return (Share(low), Share(high), Share(side));

        float Share(double part) => (float)(10 * Math.Log10(part / whole));
    }
}
