using static Art.Particles.Shapes;

namespace Art.Particles;

/// <summary>Clouds as films: a round body in two tones, torn open from below until only its rim is left.</summary>
static class Puffs
{
    public static void Draw(Album a)
    {
        a.Light()
            .On(1.8f, 6)
            .Add("cloud", p => Torn(p, Puff(0, 8, 49, 32, 10, 3).Plus(Oval(-14, -10, 24, 22)).Plus(Oval(14, -6, 20, 18)), 0, 7),
                p => Torn(p, Puff(0, 8, 49, 30, 11, 8).Plus(Oval(10, -12, 25, 21)).Plus(Oval(-18, -4, 18, 16)), 0, 7));
        a.On(1.5f, 6)
            .Film("puff", 7, (p, t) => Torn(p, Puff(0, 0, 48, 46, 7, 3), t, 7))
            // foam breaks into drops
            .Film("foam", 7, (p, t) =>
            {
                var body = All(8, i =>
                {
                    var (x, y) = Polar(i * 45 + 10, 30 + 7 * t);
                    float r = (i % 2 == 0 ? 15 : 19) * (1 - t * .72f);
                    return Oval(x, y, r, r);
                });
                if (t < .6f)
                    body = body.Plus(Oval(0, 0, 33, 33));
                Torn(p, body, t, 8);
                if (t < .8f)
                    for (int i = 0; i < 4; i++)
                    {
                        var (x, y) = Polar(i * 90 + 55, 31 + 6 * t);
                        p.Flat(Oval(x - 3, y - 4, 4.5f * (1 - t), 3.5f * (1 - t)), 1, .9f);
                    }
            })
            // dark smoke curls
            .Film("gloom", 7, (p, t) =>
            {
                var body = All(5, i =>
                {
                    var (x, y) = Polar(i * 72 - 20, 22);
                    return Oval(x, y, 24, 24).Plus(Spoke(i * 72 + 16, 18, 49, 17, 12));
                });
                Torn(p, body, t, 6);
                if (t < .7f)
                    for (int i = 0; i < 3; i++)
                        p.Line(Curve("10,-8 22,-12 26,-22 18,-28 11,-22").Turn(i * 120, 0, 0), 3.4f * (1 - t), 1, .8f * (1 - t));
            })
            // pollen: a scalloped head that scatters
            .Film("pollen", 7, (p, t) =>
            {
                var body = All(10, i =>
                {
                    var (x, y) = Polar(i * 36, 33 + 9 * t);
                    float r = 13 * (1 - t * .6f);
                    return Oval(x, y, r, r);
                });
                if (t < .5f)
                    body = body.Plus(Oval(0, 0, 35, 35));
                Torn(p, body, t, 7);
                if (t < .6f)
                    p.Round(9, i => p.Flat(Oval(i % 2 == 0 ? 14 : 24, 0, 2.6f, 2.6f), 1, 1 - t));
            });
    }

    /// <summary>Two tones with a clear edge between them, and a hole that grows from the lower right.</summary>
    static void Torn(Pen p, SKPath body, float t, float tone)
    {
        float hole = 62 * MathF.Pow(t, .8f) - 8;
        if (hole > 1)
            body = body.Minus(Puff(14 - 12 * t, 15 - 13 * t, hole, hole, 7, 5));
        p.Halo(body, 5, .3f).Flat(body, .04f);
        var lit = body.Move(-tone * (1 - t * .6f), -tone * (1 - t * .6f)).Within(body);
        p.Flat(lit, .42f);
        p.Flat(lit.Move(-tone * 1.4f * (1 - t * .6f), -tone * 1.6f * (1 - t * .6f)).Within(lit), .86f, .9f);
    }
}
