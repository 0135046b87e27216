using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Engine.Sound;

/// <summary>A bank of sine waves, the stuff that all pitched instruments are made of. Eight samples are made at a time: where a wave stands as a
/// complex number gives the first sixteen, and each further eight follow from the last two.</summary>
sealed class Partials
{
    const int Most = 40;
    const float Faint = .003f, Gone = 2e-4f;

    struct Sine { public float Re, Im, Cos, Sin, Turn, Level, Fade, Late, Now; }

    readonly Sine[] sines = new Sine[Most];
    int count;

    public bool Silent => count == 0;

    public void Clear() => count = 0;

    /// <param name="fade">what is left of the level after one block</param>
    /// <param name="late">how much of the level waits for the swell to open fully, 0 to 1</param>
    public void Add(float hz, float level, float fade = 1, float late = 0, float phase = 0)
    {
        if (count == Most || hz > .42f * Pitch.Rate || level < Faint) return;
        float turn = MathF.Tau * hz / Pitch.Rate;
        sines[count++] = new()
        {
            Re = MathF.Cos(phase), Im = MathF.Sin(phase), Cos = MathF.Cos(turn), Sin = MathF.Sin(turn),
            Turn = turn, Level = level, Fade = fade, Late = late,
        };
    }

    /// <param name="bend">share by which the pitch is off for this block; small</param>
    public void Play(Span<float> block, float bend, float swell)
    {
        ref float to = ref MemoryMarshal.GetReference(block[..Block.Size]);
        for (int k = count - 1; k >= 0; k--)
        {
            ref var s = ref sines[k];
            s.Level *= s.Fade;
            float level = s.Level * swell * (1 - s.Late * (1 - swell)), rise = (level - s.Now) / Block.Size;

            float e = s.Turn * bend, even = 1 - .5f * e * e;
            var one = (Cos: s.Cos * even - s.Sin * e, Sin: s.Sin * even + s.Cos * e);
            var two = Turn(one, one);
            var four = Turn(two, two);
            var eight = Turn(four, four);

            float keep = 1.5f - .5f * (s.Re * s.Re + s.Im * s.Im);
            var (re, im) = (s.Re * keep, s.Im * keep);
            var (re1, im1) = Turn((re, im), one);
            var (re2, im2) = Turn((re, im), two);
            var (re3, im3) = Turn((re1, im1), two);
            var (reLow, imLow) = (Vector128.Create(re, re1, re2, re3), Vector128.Create(im, im1, im2, im3));
            var real = Vector256.Create(reLow, reLow * four.Cos - imLow * four.Sin);
            var wave = Vector256.Create(imLow, reLow * four.Sin + imLow * four.Cos);

            var next = real * eight.Sin + wave * eight.Cos;
            var twice = Vector256.Create(2 * eight.Cos);
            var loud = Vector256.Create(s.Now) + Vector256.Create(0f, 1, 2, 3, 4, 5, 6, 7) * rise;
            var louder = Vector256.Create(8 * rise);
            for (nuint i = 0; i < Block.Size; i += 8)
            {
                Vector256.MultiplyAddEstimate(wave, loud, Vector256.LoadUnsafe(ref to, i)).StoreUnsafe(ref to, i);
                loud += louder;
                (wave, next) = (next, Vector256.MultiplyAddEstimate(next, twice, -wave));
            }
            var whole = eight;
            for (int n = 8; n < Block.Size; n *= 2) whole = Turn(whole, whole);
            (s.Re, s.Im) = Turn((re, im), whole);
            s.Now = level;
            if (s.Level < Gone) s = sines[--count];
        }
    }

    static (float Cos, float Sin) Turn((float Cos, float Sin) a, (float Cos, float Sin) by) =>
        (a.Cos * by.Cos - a.Sin * by.Sin, a.Cos * by.Sin + a.Sin * by.Cos);
}
