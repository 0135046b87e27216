using static Art.Particles.Shapes;

namespace Art.Particles;

/// <summary>Light and shade that pass over a place: the shadow of a cloud, sun that leaves and waves let through. Soft, so they may grow large.</summary>
static class Weather
{
    public static void Draw(Album a)
    {
        a.Light()
            .On(1.28f, 14)
            .Add("overcast", p => p.Flat(Puff(0, 6, 46, 26, 7, 3).Plus(Oval(-10, -14, 26, 18)).Plus(Oval(18, -8, 18, 14)), 0, 1, 5),
                p => p.Flat(Puff(0, 2, 48, 22, 8, 5).Plus(Oval(14, -14, 24, 15)).Plus(Oval(-20, 12, 22, 15)), 0, 1, 5))
            // birds cross the field high above: only their shadows are seen
            .Add("bird", p => p.Flat(Blob("-50,10! -34,-10 -16,-12 -2,-3 6,-16! 12,-2 24,-12 38,-6 48,14! 30,2 14,10 4,26! -2,10 -16,0 -32,0"), 0, 1, 2),
                p => p.Flat(Blob("-50,-12! -30,-14 -14,-6 -2,-2 6,-16! 12,-2 22,-8 36,-16 50,-10! 32,-4 16,10 4,26! -2,10 -18,4 -34,-6"), 0, 1, 2))
            .Add("dapple", p => Dapple(p, 2), p => Dapple(p, 9), p => Dapple(p, 15))
            .Add("ripple", p => Ripple(p, 3), p => Ripple(p, 8), p => Ripple(p, 12))
            .Add("shaft", p =>
            {
                // side by side, so that it shimmers
                foreach (var (x, w, alpha) in new[] { (0, 24, .5f), (-9, 9, .4f), (12, 6, .5f), (20, 3, .4f) })
                    p.Flat(Chip($"{x + 18 - w / 3},-60 {x + 18 + w / 3},-60 {x - 18 + w / 2},60 {x - 18 - w / 2},60", 1), .5f, alpha, 1.6f);
                p.Cut(Box(-70, 34, 140, 50), 11).Cut(Box(-70, -84, 140, 50), 9);
            });
    }

    /// <summary>Sun through a crown: round spots that run together, the more the nearer to the middle.</summary>
    static void Dapple(Pen p, int seed)
    {
        var r = new Random(seed);
        for (int i = 0; i < 15; i++)
        {
            float far = 44 * MathF.Sqrt(i / 15f), size = 13 - far * .17f + r.Next(4);
            var (x, y) = Polar(i * 137.5f + r.Next(24), far);
            p.Flat(Oval(x, y, size, size * .8f), .5f, .55f + r.NextSingle() * .3f, 1.8f);
        }
    }

    /// <summary>A piece of the net that waves throw on the sea floor; its threads are thickest where they meet, and it ends without a rim.</summary>
    static void Ripple(Pen p, int seed)
    {
        var r = new Random(seed);
        var knots = new SKPoint[5, 5];
        for (int i = 0; i < 5; i++)
        for (int j = 0; j < 5; j++)
            knots[i, j] = new((i - 2) * 24 + (j % 2) * 10 - 5 + r.Next(-7, 8), (j - 2) * 22 + r.Next(-6, 7));
        void Thread(SKPoint a, SKPoint b)
        {
            float x = (a.X + b.X) / 2 + r.Next(-5, 6), y = (a.Y + b.Y) / 2 + r.Next(-5, 6), far = MathF.Sqrt(x * x + y * y) / 52;
            if (far < 1)
                p.Flat(Taper($"{Num(a.X)},{Num(a.Y)} {Num(x)},{Num(y)} {Num(b.X)},{Num(b.Y)}", 5.5f, 2.2f, 5.5f), .6f, 1 - far * far, .9f);
        }
        for (int i = 0; i < 5; i++)
        for (int j = 0; j < 5; j++)
        {
            if (i < 4)
                Thread(knots[i, j], knots[i + 1, j]);
            if (j < 4 && (i + j) % 3 > 0)
                Thread(knots[i, j], knots[i, j + 1]);
        }
    }
}
