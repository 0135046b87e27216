using System.Numerics;

namespace Engine.Effects;

/// <summary>What floats about in a place: seeds, embers, snow. It is the same everywhere in the field, so the camera never leaves it.</summary>
public sealed class Air
{
    /// <summary>Beyond this nobody looks: whatever leaves on one side comes in on the other.</summary>
    const float Wide = 66, Wider = 110, Deep = 26, Soft = .08f;

    readonly List<Mote> kinds = [];

    sealed record Mote(Grain Grain, int Count, Ink Wide, Ink Narrow)
    {
        public Reach Drift, Rise, Size, Spin, Turn, High = new(0, 5);
        /// <summary>It lies on the ground, between these depths of the field.</summary>
        public Reach? Deep;
        public float Sway, Blink, Fade = 1, Glow = .1f;
    }

    internal Air(Paragraph text, Func<string, Grain> grain)
    {
        foreach (var line in text.Lines)
        {
            var mote = new Mote(grain(line[0]), int.Parse(line[1]), line[2], line[3]);
            for (int i = 4; i < line.Length; i += 2) Read(mote, line[i], line[i + 1]);
            kinds.Add(mote);
        }
    }

    static void Read(Mote mote, string word, string value)
    {
        Reach Both() => Measure.Both(value, Curve.Number);
        switch (word)
        {
            case "drift": mote.Drift = Both(); break;
            case "rise": mote.Rise = Both(); break;
            case "size": mote.Size = Both(); break;
            case "high": mote.High = Both(); break;
            case "deep": mote.Deep = Both(); break;
            case "spin": mote.Spin = Measure.Angles(value); break;
            case "turn": mote.Turn = Measure.Angles(value); break;
            case "sway": mote.Sway = Curve.Number(value); break;
            case "blink": mote.Blink = Curve.Number(value); break;
            case "fade": mote.Fade = Curve.Number(value); break;
            case "glow": mote.Glow = Curve.Number(value); break;
            default: throw new InvalidDataException($"unknown word {word}");
        }
    }

    public void Draw(in Lens lens, Vector3 focus, double seconds)
    {
        uint seed = 1;
        foreach (var mote in kinds)
            for (int i = 0; i < mote.Count; i++) Draw(lens, mote, new Luck(seed++), focus, seconds);
    }

    static void Draw(in Lens lens, Mote mote, Luck luck, Vector3 focus, double seconds)
    {
        // what lies on the ground is large: it needs more room to come in unseen
        float wide = mote.Deep == null ? Wide : Wider;
        // as a share of the room that it has; the fraction is where it is now
        float x = Share(luck.Next() + mote.Drift.At(luck.Next()) * seconds / wide - focus.X / wide);
        float high = mote.High.Most - mote.High.Least, y = Share(luck.Next() + mote.Rise.At(luck.Next()) * seconds / Math.Max(high, .01f));
        float share = luck.Next(), z = mote.Deep?.At(share) ?? focus.Z + (share - .5f) * Deep, phase = luck.Next() * MathF.Tau, pace = .5f + luck.Next();
        float sway = mote.Sway * Wave(seconds * pace / MathF.Tau, phase);
        var at = new Vector3(focus.X + (x - .5f) * wide + sway, mote.Deep == null ? mote.High.Least + y * high : 0, z);

        float fade = mote.Fade * Edge(x) * (mote.Rise == default ? 1 : Edge(y));
        if (mote.Blink > 0) fade *= MathF.Max(0, Wave(seconds / mote.Blink, phase * 3) * .6f + .4f);
        if (fade < .01f) return;
        var (s, c) = Circle.At(mote.Turn.At(luck.Next()) + Share(mote.Spin.At(luck.Next()) * seconds / MathF.Tau) * MathF.Tau + sway * .5f);
        float size = mote.Size.At(luck.Next()) / 2;
        ref readonly var cell = ref mote.Grain.Cells[(int)(luck.Next() * mote.Grain.Cells.Length)];
        var (upward, away) = mote.Deep == null ? (1, 0) : (0, 1);
        Vector3 across = new Vector3(c, s * upward, s * away) * (size * cell.Size.X), up = new Vector3(-s, c * upward, c * away) * (size * cell.Size.Y);
        lens.Draw(mote.Grain.Sheet, cell.On, at, across, up, mote.Wide.Fade(fade), mote.Narrow.Fade(mote.Glow));
    }

    static float Wave(double rounds, float phase) => Circle.At(Share(rounds) * MathF.Tau + phase).Sin;
    static float Share(double v) => (float)(v - Math.Floor(v));
    static float Edge(float share) => Math.Clamp(MathF.Min(share, 1 - share) / Soft, 0, 1);
}
