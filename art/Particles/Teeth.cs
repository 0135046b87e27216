namespace Art.Particles;

/// <summary>What stands on the ground or strikes it: spikes, tongues, columns, bolts. All hang on their foot.</summary>
static class Teeth
{
    public static void Draw(Album a)
    {
        a.Light()
            .On(-26, -100, 26, 4, 1.9f, 6)
            .Add("ice", p => Facets(p, "-17,4 -20,-48 -4,-100 16,-54 18,4", "-4,-100 -6,-40 -12,4 -17,4 -20,-48", "-4,-100 16,-54 4,-44 -6,-40"),
                p => Facets(p, "-18,4 -10,-62 8,-98 20,-40 16,4", "8,-98 0,-48 2,4 -18,4 -10,-62", "8,-98 20,-40 8,-36 0,-48"))
            .Add("rock", p => Facets(p, "-22,4 -18,-56 -2,-92 14,-70 22,4", "-2,-92 -6,-46 -10,4 -22,4 -18,-56", "-2,-92 14,-70 8,-44 -6,-46"),
                p => Facets(p, "-22,4 -14,-70 6,-96 20,-44 22,4", "6,-96 0,-50 4,4 -22,4 -14,-70", "6,-96 20,-44 10,-34 0,-50"))
            .Add("root", p => Thorn(p, "-6,4 -12,-34 2,-66 14,-98", 1), p => Thorn(p, "6,4 12,-36 -2,-68 -14,-98", -1))
            .Add("horn", p =>
                p.Shape(Taper("-8,4 -10,-36 -2,-68 18,-98", 30, 24, 13, .4f), 7, 7, .25f)
                    .Line(Curve("-18,-20 -16,-46 -4,-72 14,-94"), 2.6f, 1, .9f),
                p => p.Shape(Taper("8,4 10,-36 2,-68 -18,-98", 30, 24, 13, .4f), 7, 7, .25f).Line(Curve("-4,-20 -3,-46 -5,-72 -16,-94"), 2.6f, 1, .9f))
            .Add("spear", p => p.Shape(Taper("0,4 0,-40 0,-98", 8, 17, .4f), 5, 7))
            .Add("flame", p => Tongue(p, "-4,4 -24,-18 -20,-46 -4,-66 -8,-98! 14,-74 12,-56 24,-66! 25,-28 16,-2"),
                p => Tongue(p, "4,4 24,-16 20,-44 6,-62 14,-98! -12,-76 -10,-54 -24,-62! -24,-28 -15,-2"),
                p => Tongue(p, "0,4 -22,-14 -22,-36 -10,-56 -14,-76! 0,-66 2,-98! 18,-66 24,-34 18,-6"))
            .Add("splash", p => p.Shape(Blob("-10,4 -14,-30 -4,-62 2,-94 10,-60 12,-28 12,4").Plus(Oval(3, -93, 5, 5)), 7, 6, .95f),
                p => p.Shape(Blob("-12,4 -10,-28 6,-58 14,-84 14,-52 8,-26 12,4").Plus(Oval(14, -86, 6, 6)), 7, 6, .95f))
            .Add("blade", p => p.Shape(Taper("-4,4 -6,-40 10,-98", 13, 15, .4f), 5, 5, .9f).Line(Curve("-4,0 -4,-42 8,-88"), 1.6f, 0, .6f),
                p => p.Shape(Taper("4,4 6,-40 -10,-98", 13, 15, .4f), 5, 5, .9f).Line(Curve("4,0 4,-42 -8,-88"), 1.6f, 0, .6f));

        // columns fade at both ends, so that they can be stretched to any height
        a.On(-50, -100, 50, 0, 1.28f, 0)
            .Add("pillar", p => Column(p, [0, .05f, .3f, .3f, .85f, 1]))
            .Add("lane", p => Column(p, [0, .05f, .3f, .3f, .85f, 1], 1, false))
            .Add("veil", p =>
            {
                Column(p, [0, .02f, .06f, .1f, .3f, .34f], .5f);
                var r = new Random(4);
                for (int i = 0; i < 9; i++)
                {
                    float x = -40 + i * 10, h = 20 + r.Next(50);
                    p.Flat(Taper($"{Num(x)},-4 {Num(x)},{Num(-h)}", 2.4f, .2f), 1, .7f);
                }
            });

        a.On(-17, -100, 17, 2, 4.4f, 4).Add("bolt", p => Bolt(p, 1), p => Bolt(p, 5), p => Bolt(p, 9));
        a.On(1.28f, 6)
            .Add("fork", p => p.Shape(Zig("-48,6 -20,-10 -14,8 12,-12 18,6 48,-8", 1, 9, 8, 9, 6, .4f), 2.4f, 6),
                p => p.Shape(Zig("-48,-8 -24,8 -16,-8 10,10 20,-8 48,4", 1, 8, 9, 8, 7, .4f), 2.4f, 6));
    }

    /// <summary>A clear stone: a lit face, a shaded one, a bright edge.</summary>
    static void Facets(Pen p, string whole, string light, string top)
    {
        var body = Chip(whole, 3);
        p.Halo(body, 7).Flat(body, .12f).Flat(Chip(light, 1).Within(body), .72f).Flat(Chip(top, 1).Within(body), 1).Line(body, 1.8f, 1, .8f);
    }

    /// <summary>Red, orange and yellow, one within the other, all on the same foot.</summary>
    static void Tongue(Pen p, string points)
    {
        var body = Blob(points);
        p.Halo(body, 7, .5f).Flat(body, .02f).Flat(body.Size(.74f, .72f, 0, 0), .42f, 1, .8f).Flat(body.Size(.44f, .42f, 0, 0), 1, 1, .8f);
    }

    static void Thorn(Pen p, string spine, int side)
    {
        p.Shape(Taper(spine, 24, 20, 11, .4f), 8, 6, .7f);
        p.Shape(Leaf(side * -8, -40, side * -26, -56, 11, 2), 2.5f, 2)
            .Shape(Leaf(side * 2, -62, side * 20, -60, 9, -2), 2.5f, 2)
            .Line(Curve(spine), 2, .05f, .5f);
    }

    static void Column(Pen p, float[] heat, float alpha = 1, bool ends = true)
    {
        var c = p.Canvas;
        c.SaveLayer();
        SKColor Grey(float v, float a) => new((byte)(v * 255), (byte)(v * 255), (byte)(v * 255), (byte)(a * alpha * 255));
        using (var side = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(new(-50, 0), new(50, 0), [Grey(heat[0], 0), Grey(heat[1], .45f), Grey(heat[2], .8f),
                Grey(heat[4], 1), Grey(heat[5], 1), Grey(heat[4], 1), Grey(heat[2], .8f), Grey(heat[1], .45f),
                Grey(heat[0], 0)], [0, .14f, .26f, .40f, .5f, .60f, .74f, .86f, 1], SKShaderTileMode.Clamp),
        })
            c.DrawRect(new SKRect(-50, -100, 50, 0), side);
        if (ends)
            using (var fade = new SKPaint
            {
                BlendMode = SKBlendMode.DstIn,
                Shader = SKShader.CreateLinearGradient(new(0, -100), new(0, 0),
                    [SKColors.White.WithAlpha(0), SKColors.White.WithAlpha(210), SKColors.White, SKColors.White, SKColors.White.WithAlpha(0)],
                    [0, .35f, .6f, .93f, 1], SKShaderTileMode.Clamp),
            })
                c.DrawRect(new SKRect(-50, -100, 50, 0), fade);
        c.Restore();
    }

    /// <summary>A ribbon with hard corners; every corner is as wide as told, measured level.</summary>
    static SKPath Zig(string points, params float[] wide)
    {
        var at = Read(points).Select(p => p.P).ToArray();
        bool level = MathF.Abs(at[^1].X - at[0].X) > MathF.Abs(at[^1].Y - at[0].Y);
        SKPoint Off(int i, float k) => level ? new(at[i].X, at[i].Y + k * wide[i] / 2) : new(at[i].X + k * wide[i] / 2, at[i].Y);
        using var b = new SKPathBuilder();
        b.AddPoly([.. at.Select((_, i) => Off(i, -1)), .. at.Select((_, i) => Off(i, 1)).Reverse()], true);
        return b.Detach();
    }

    static void Bolt(Pen p, int seed)
    {
        var r = new Random(seed);
        const int n = 8;
        var x = new float[n + 1];
        var y = new float[n + 1];
        for (int i = 0; i <= n; i++)
        {
            y[i] = -100 + 100f * i / n + (i % n == 0 ? 0 : r.Next(-3, 4));
            x[i] = i == n ? 0 : (i % 2 == 0 ? -1 : 1) * (3 + r.Next(6));
        }
        string Way(int from, int to) => string.Join(' ', Enumerable.Range(from, to - from + 1).Select(i => $"{Num(x[i])},{Num(y[i])}"));
        var body = Zig(Way(0, n), 1, 4, 5, 6.4f, 5, 6.4f, 5, 4.4f, .8f);
        for (int k = 2; k < 7; k += 2 + r.Next(2))
        {
            float s = k % 2 == 0 ? -1 : 1;
            body = body.Plus(
                Zig($"{Num(x[k])},{Num(y[k])} {Num(x[k] + s * 5)},{Num(y[k] + 6)} {Num(x[k] + s * 4)},{Num(y[k] + 10)} {Num(x[k] + s * 9)},{Num(y[k] + 19)}", 3,
                    2.4f, 2, .3f));
        }
        p.Halo(body, 7, .55f).Shape(body, 1.1f, 2.4f);
    }
}
