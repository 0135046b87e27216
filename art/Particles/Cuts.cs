using static Art.Particles.Shapes;

namespace Art.Particles;

/// <summary>Crescents as films: open in two frames, then thin out along the edge. They bulge to the right and run from top to bottom.</summary>
static class Cuts
{
    public static void Draw(Album a)
    {
        a.Light()
            .On(1.8f, 6)
            .Film("cut", 6, (p, t) => Crescent(p, t, null))
            .Film("cut-fire", 6, (p, t) => Crescent(p, t, s => MathF.Abs(MathF.Sin(s * 24)) * 12))
            .Film("cut-ice", 6, (p, t) => Crescent(p, t, s => (s * 9 % 1) * 9))
            .Film("cut-leaf", 6, (p, t) =>
            {
                Crescent(p, t, null);
                for (int i = 0; i < 6; i++)
                {
                    var (from, to, w) = Open(t);
                    float d = from + (to - from) * (.2f + i * .13f);
                    if (w > 4)
                        p.Flat(Spoke(d - 4, 45, 56, 7, 3), .05f).Flat(Spoke(d - 4, 45, 53, 3, 1.4f), 1);
                }
            })
            .Film("cut-dark", 6, (p, t) => Crescent(p, t, s => MathF.Max(0, MathF.Sin(s * 17 + 1)) * 15, .12f));
        a.Film("claws", 6, (p, t) =>
        {
            for (int i = 0; i < 3; i++)
            {
                float late = Math.Clamp(t * 1.3f - i * .12f, 0, 1);
                var (from, to, w) = Open(late);
                p.Canvas.Save();
                p.Canvas.Translate(-16 + i * 16, (i - 1) * 3);
                p.Shape(Arc(from, to, 50, w * .5f, null).Move(-22, 0), 2.4f, 4);
                p.Canvas.Restore();
            }
        });
    }

    /// <summary>Where the crescent begins and ends, and how thick it is.</summary>
    static (float From, float To, float Width) Open(float t) =>
        t < .1f ? (-88, 12, 19)
        : t < .3f ? (-86, 84, 27) : t < .5f ? (-66, 88, 19) : t < .7f ? (-42, 90, 11) : t < .9f ? (-12, 90, 6) : (24, 90, 2.6f);

    static SKPath Arc(float from, float to, float r, float width, Func<float, float>? edge)
    {
        const int n = 48;
        var outer = new SKPoint[n + 1];
        var inner = new SKPoint[n + 1];
        for (int i = 0; i <= n; i++)
        {
            float s = i / (float)n, body = MathF.Sin(MathF.PI * MathF.Pow(s, 1.5f)), a = from + (to - from) * s; // thickest near the leading end
            var (x, y) = Polar(a, r);
            outer[i] = new(x, y);
            (x, y) = Polar(a, r - width * body - (edge?.Invoke(s) ?? 0) * body * width / 27);
            inner[n - i] = new(x, y);
        }
        using var b = new SKPathBuilder();
        b.AddPoly([.. outer, .. inner], true);
        return b.Detach();
    }

    static void Crescent(Pen p, float t, Func<float, float>? edge, float heart = 1)
    {
        var (from, to, w) = Open(t);
        var body = Arc(from, to, 50, w, edge);
        p.Halo(body, 8, .5f).Flat(body, .04f, .92f).Flat(Arc(from + 4, to, 50, w * .74f, edge), .42f);
        if (heart < 1)
            p.Flat(Arc(from + 8, to, 48, w * .5f, edge), heart); // a dark heart with a bright edge
        p.Flat(Arc(from + 10, to, 50, w * (heart < 1 ? .2f : .46f), null), 1);
        // the brush leaves gaps at its tail
        for (int i = 0; i < 3; i++)
        {
            float r = 46 - w * (.16f + i * .2f);
            p.Cut(Arc(from - 2, from + (to - from) * (.34f - i * .06f), r, 1.3f + t, null));
        }
    }
}
