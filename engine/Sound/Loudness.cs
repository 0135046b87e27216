using System.Runtime.Intrinsics;

namespace Engine.Sound;

/// <summary>How loud stereo sound seems to the ear, in LUFS (weighted as in ITU-R BS.1770).</summary>
public static class Loudness
{
    const int Piece = Pitch.Rate / 20;

    /// <summary>The loudest fifth of a second, by which effects are matched.</summary>
    public static float Peak(ReadOnlySpan<float> stereo)
    {
        var power = Powers(stereo);
        double most = 0;
        for (int i = 0; i < power.Length; i++) most = Math.Max(most, power.Skip(i).Take(4).Sum() / 4);
        return Decibel(most);
    }

    /// <summary>The whole, without its silences, by which songs are matched.</summary>
    public static float Whole(ReadOnlySpan<float> stereo)
    {
        var blocks = Powers(stereo).Chunk(8).Select(c => c.Average()).Where(p => Decibel(p) > -70).ToArray();
        if (blocks.Length == 0) return -70;
        float gate = Decibel(blocks.Average()) - 10;
        return Decibel(blocks.Where(p => Decibel(p) > gate).Average());
    }

    static float Decibel(double power) => (float)(10 * Math.Log10(power + 1e-12) - .691);

    static double[] Powers(ReadOnlySpan<float> stereo)
    {
        var powers = new double[(stereo.Length / 2 + Piece - 1) / Piece];
        Vector128<double> a1 = default, a2 = default, b1 = default, b2 = default;
        for (int i = 0; i + 1 < stereo.Length; i += 2)
        {
            var a = Vector128.Create((double)stereo[i], stereo[i + 1]) + 1.69065929318241 * a1 - .73248077421585 * a2;
            var b = 1.53512485958697 * a - 2.69169618940638 * a1 + 1.19839281085285 * a2 + 1.99004745483398 * b1 - .99007225036621 * b2;
            var heard = b - 2 * b1 + b2;
            (a2, a1) = (a1, a);
            (b2, b1) = (b1, b);
            powers[i / 2 / Piece] += Vector128.Dot(heard, heard) / Piece;
        }
        return powers;
    }
}
