using Engine.Sound;

namespace Listen;

/// <summary>What can be measured about a sound.</summary>
static class Report
{
    public const string Head = "name                 seconds  peak dB   loud LUFS  clipped  DC       attack ms  body ms  make ms  play ms";

    public static string Line(string name, ReadOnlySpan<float> stereo, float loud, double make, double play)
    {
        float peak = 0, sum = 0;
        int clipped = 0;
        foreach (float x in stereo) { peak = Math.Max(peak, Math.Abs(x)); sum += x; if (Math.Abs(x) >= 1) clipped++; }
        var (attack, body) = Shape(stereo);
        return $"{name,-20} {stereo.Length / 2f / Pitch.Rate,7:0.00} {20 * MathF.Log10(peak),8:0.0} {loud,10:0.0} {clipped,8} {sum / stereo.Length,8:0.0000} {attack,8:0} {body,9:0} {make,8:0.0} {play,8:0.0}";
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
}
