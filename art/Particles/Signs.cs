using static Art.Particles.Shapes;

namespace Art.Particles;

/// <summary>Things made of light: fists, paws, blades, moons. They take any element's colours.</summary>
static class Signs
{
    public static void Draw(Album a)
    {
        a.Light()
            .On(1.8f, 8)
            .Add("fist", p =>
            {
                // four fingers ahead, the thumb across
                var fingers = All(4, i => Box(2, -38 + i * 19, 46 - Math.Abs(i - 1) * 3, 20, 9));
                var hand = fingers.Plus(Blob("-46,-16 -24,-32 6,-36 14,0 6,36 -24,32 -46,18"));
                p.Halo(hand, 8, .55f).Flat(hand, .04f);
                for (int i = 0; i < 4; i++)
                    p.Flat(Box(6, -35 + i * 19, 38 - Math.Abs(i - 1) * 3, 14, 6.5f), .45f).Flat(Box(9, -33 + i * 19, 27, 7, 3.5f), 1);
                p.Flat(Blob("-42,-12 -22,-27 0,-30 0,30 -22,27 -42,13"), .45f, 1, 1).Flat(Blob("-34,-12 -18,-20 -4,-20 -4,0 -30,4"), 1, .9f, 2);
                var thumb = Taper("-20,22 4,16 24,4", 17, 17, 15);
                p.Flat(thumb, .04f).Flat(Taper("-18,21 4,15 23,4", 11, 11, 10), .62f).Flat(Taper("-12,17 4,12 20,3", 4, 5, 4), 1);
            })
            .Add("paw", p =>
            {
                p.Flash(Blob("-44,0 -34,-27 -10,-27 4,-13 8,0 4,13 -10,27 -34,27"), .8f, .5f);
                foreach (var (x, y, r) in new[] { (-2f, -38f, 11f), (27f, -19f, 13f), (27f, 19f, 13f), (-2f, 38f, 11f) })
                {
                    p.Canvas.Save();
                    p.Canvas.Translate(x, y);
                    p.Flash(Oval(0, 0, r * 1.2f, r), .76f, .46f, 4);
                    p.Canvas.Restore();
                }
            })
            .Add("ghost", p =>
                p.Shape(Blob("0,-46 25,-33 33,-4 30,24 40,44! 22,36 12,47! 0,35 -12,47! -22,35 -40,42! -30,20 -32,-6 -24,-33"), 11, 7, .95f)
                    .Flat(Oval(-9, -12, 5, 8), 0)
                    .Flat(Oval(13, -12, 5, 8), 0)
                    .Flat(Oval(2, 8, 6, 8), 0)
            )
            .Add("soul", p =>
                p.Shape(Blob("48,0 36,-23 8,-29 -16,-20 -42,-27! -30,-12 -50,-1! -30,8 -43,22! -12,19 10,28 36,23"), 10, 8)
                    .Flat(Oval(18, -7, 4, 7), 0)
                    .Flat(Oval(34, -6, 3.4f, 6.4f), 0)
                    .Flat(Oval(26, 7, 4, 4.6f), 0)
            )
            .Add("moon", p =>
                p.Halo(Oval(0, 0, 46, 46), 9)
                    .Flat(Oval(0, 0, 46, 46), .12f)
                    .Flat(Oval(-5, -5, 39, 39), .62f, 1, 2)
                    .Flat(Oval(-10, -11, 28, 28), 1, .8f, 4)
                    .Flat(Oval(12, 14, 9, 8), .25f, .7f)
                    .Flat(Oval(-20, 10, 6, 5), .35f, .7f)
                    .Flat(Oval(16, -16, 5, 5), .35f, .7f)
                    .Line(Curve("-16,-8 -11,-4 -6,-8"), 3, 0, .7f)
                    .Line(Curve("4,-8 9,-4 14,-8"), 3, 0, .7f)
            )
            .Add("crescent", p => p.Shape(Oval(0, 0, 46, 46).Minus(Oval(-17, 0, 40, 41)), 9, 7))
            .Add("shell", p =>
            {
                var fan = All(7, i => Spoke(-180 + i * 30, 2, 48, 24)).Plus(Oval(0, 4, 14, 10));
                p.Flash(fan, .8f, .5f);
                for (int i = 0; i < 6; i++)
                {
                    var (x, y) = Polar(-165 + i * 30, 44);
                    p.Line(Straight(0, 2, x, y), 1.8f, 0, .6f);
                }
            })
            .Add("horns", p =>
                p.Shape(Blob("0,44 -24,30 -30,4 -24,-12 -44,-22 -46,-48! -30,-34 -12,-28 0,-30 12,-28 30,-34 46,-48! 44,-22 24,-12 30,4 24,30"),
                    8, 8, .12f, .45f)
                    .Shape(Blob("-22,0! -6,8! -18,12"), 2, 3)
                    .Shape(Blob("22,0! 6,8! 18,12"), 2, 3)
                    .Line(Curve("-12,26 -4,22 4,26 12,22"), 3)
            )
            .Add("pumpkin", p =>
                p.Flash(Oval(-20, 4, 26, 34).Plus(Oval(20, 4, 26, 34)).Plus(Oval(0, 4, 22, 38)).Plus(Blob("-4,-30 -8,-46 6,-48 6,-30")), .9f, .66f)
                    .Flat(Chip("-26,-4 -16,-18 -8,-2", 2), 0)
                    .Flat(Chip("26,-4 16,-18 8,-2", 2), 0)
                    .Flat(Chip("-28,10 -14,14 -8,9 0,15 8,9 14,14 28,10 16,28 -16,28", 2), 0)
            )
            .Add("dome", p =>
                p.Flat(Oval(0, 0, 47, 47), .15f, .16f)
                    .Line(Oval(0, 0, 46, 46), 3, .7f, 1, 8)
                    .Line(Curve("-36,-14 -26,-30 -10,-38"), 5, 1, .9f)
                    .Line(Curve("-39,-2 -38,2"), 5, 1, .9f)
                    .Line(Curve("20,36 32,26 38,12"), 2.4f, 1, .6f)
            )
            .Add("iceblock", p =>
            {
                var all = Chip("-40,-26 -6,-44 38,-30 42,20 8,42 -36,28", 4);
                p.Halo(all, 7)
                    .Flat(all, .25f, .8f)
                    .Flat(Chip("-40,-26 -6,-44 38,-30 6,-14", 2), 1, .9f)
                    .Flat(Chip("-40,-26 6,-14 8,42 -36,28", 2), .65f, .75f)
                    .Line(all, 2.4f, 1, .9f)
                    .Line(Straight(6, -14, 8, 40), 2, 1)
                    .Line(Straight(-28, 2, -12, 16), 2.4f, 1, .8f);
            })
            .Add("icebead", p =>
            {
                var all = Chip("0,-48 20,-8 17,24 0,40 -17,24 -20,-8", 3);
                p.Halo(all, 7)
                    .Flat(all, .15f)
                    .Flat(Chip("0,-48 4,0 0,40 -17,24 -20,-8", 2), .7f)
                    .Flat(Chip("0,-48 4,0 -8,6 -20,-8", 2), 1)
                    .Line(all, 1.8f, 1, .8f);
            })
            .Add("feather", p =>
                p.Shape(Blob("-48,8! -20,-12 14,-20 46,-12! 40,2 18,12 -14,12"), 7, 5, .95f)
                    .Line(Curve("-50,10 -10,0 36,-8"), 2.2f, .1f, .7f)
                    .Cut(Blob("4,16! 8,4! 14,14!"), .4f)
            )
            .Add("glyph", p =>
            {
                var stroke = Taper("-34,-30 2,-42 30,-26 10,-6 -22,10 -14,32 20,36 40,20", 3, 13, 16, 9, 15, 17, 11, .5f)
                    .Plus(Taper("-10,-10 -34,-4 -44,10", 2, 11, 5))
                    .Plus(Oval(30, -46, 5, 5))
                    .Plus(Oval(42, -2, 4, 4));
                p.Shape(stroke, 3.4f, 7);
            })
            .Add("drum", p =>
                p.Flash(Oval(0, 0, 47, 47), .86f, .6f).Line(Oval(0, 0, 40, 40), 2, 0, .5f).Round(8, _ => p.Flat(Oval(0, -43, 2.6f, 2.6f), 1))
            )
            .Add("note", p =>
                p.Shape(Oval(-14, 30, 15, 11, -18)
                    .Plus(Oval(24, 22, 15, 11, -18))
                    .Plus(Blob("-5,30! -5,-34! 39,-42! 39,22! 32,22! 32,-22! 2,-17! 2,30!")), 5, 6)
            );

        a.On(-30, -100, 30, 4, 2, 6)
            .Add("sword", p =>
                p.Shape(Blob("0,2! -8,-14! -8,-66! 8,-66! 8,-14!"), 4, 7)
                    .Shape(Taper("-24,-70 0,-66 24,-70", 5, 8, 5), 2.5f, 5)
                    .Shape(Box(-3.5f, -90, 7, 20, 3), 2, 3, .8f)
                    .Shape(Oval(0, -94, 5.5f, 5.5f), 2, 4)
                    .Line(Curve("0,-10 0,-62"), 1.6f, .2f, .6f)
            );
        a.On(-60, -92, 62, 20, 2, 6)
            .Add("wave", p =>
                p.Flash(Blob("-52,0 -42,-28 -16,-62 18,-86 46,-84 58,-62! 42,-68 30,-56 34,-28 50,0 34,8 12,5 -8,11 -32,6"), .86f, .6f, y: -24)
                    .Line(Curve("-36,-16 -29,-32 -12,-53 8,-68"), 3, 1, .8f)
                    .Shape(Oval(54, -76, 6, 6).Plus(Oval(62, -66, 3.4f, 3.4f)).Plus(Oval(44, -90, 4, 4)), 2, 3)
            );
        a.On(0, -24, 104, 24, 1.6f, 5)
            .Add("broom", p =>
            {
                p.Shape(Taper("8,0 60,0", 5, 5), 2, 4);
                for (int i = 0; i < 9; i++)
                {
                    float y = (i - 4) * 5;
                    p.Shape(Leaf(56, y * .3f, 102 - Math.Abs(i - 4) * 1.5f, y, 8, 0), 2, 3, i % 2 == 0 ? 1 : .7f);
                }
                p.Shape(Taper("58,-8 58,8", 5, 5), 2, 0);
            });

        // on the ground; a shadow has the same plum whatever casts it
        a.Painted()
            .On(1, 10)
            .Add("shade", p =>
            {
                using var dusk = new SKPaint
                {
                    Shader = SKShader.CreateRadialGradient(new(0, 0), 50, [plum.WithAlpha(150), plum.WithAlpha(120), plum.WithAlpha(0)],
                        [0, .6f, 1], SKShaderTileMode.Clamp),
                };
                p.Canvas.DrawCircle(0, 0, 50, dusk);
            })
            .Light();
        a.On(2.5f, 5)
            .Add("crack", p =>
            {
                var all = All(9, i => Jag(i * 40 + i % 3 * 7, i % 2 == 0 ? 49 : 34, i)).Plus(Oval(0, 0, 9, 9));
                p.Halo(all, 6, .6f).Flat(all, 0).Flat(all.Size(.93f, .93f, 0, 0).Within(all), .45f).Flat(all.Size(.7f, .7f, 0, 0).Within(all), 1);
            })
            .Add("puddle", p =>
            {
                var all = Puff(0, 0, 46, 44, 9, 4).Plus(Oval(44, -22, 4, 4)).Plus(Oval(-42, 28, 5, 5));
                p.Flat(all, 0, .9f)
                    .Flat(all.Move(-2, -3).Within(all), .22f)
                    .Line(Curve("-30,-14 -16,-30 4,-34"), 4, 1, .9f)
                    .Flat(Oval(20, -26, 5, 3), 1, .8f);
            })
            .Quarter("blossom", 1, (p, _) =>
            {
                for (int k = 0; k < 2; k++)
                    p.Round(8, _ =>
                        p.Shape(Blob("0,-6! -15,-26 -12,-44 0,-50! 12,-44 15,-26").Size(1 - k * .32f, 1 - k * .32f, 0, 0), 4, 3, .65f + k * .35f),
                        k * 22.5f);
                p.Round(12, _ => p.Flat(Oval(0, -9, 1.8f, 1.8f), .1f)).Flat(Oval(0, 0, 6, 6), 1);
            });
    }

    static readonly SKColor plum = SKColor.Parse("#2a1858");

    /// <summary>One jagged arm of a crack.</summary>
    static SKPath Jag(float degrees, float r, int seed)
    {
        var dice = new Random(seed + 2);
        const int n = 4;
        var left = new List<SKPoint>();
        var right = new List<SKPoint>();
        for (int i = 0; i <= n; i++)
        {
            float s = i / (float)n, w = 5.4f * (1 - s) + .2f, d = i == 0 ? 0 : (i % 2 == 0 ? 1 : -1) * (2 + dice.NextSingle() * 3);
            var (x, y) = Polar(degrees, r * s);
            var (u, v) = Polar(degrees + 90, 1);
            left.Add(new(x + u * (d + w), y + v * (d + w)));
            right.Add(new(x + u * (d - w), y + v * (d - w)));
        }
        right.Reverse();
        using var b = new SKPathBuilder();
        b.AddPoly([.. left, .. right], true);
        return b.Detach();
    }
}
