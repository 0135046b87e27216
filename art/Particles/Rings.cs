using static Art.Particles.Shapes;

namespace Art.Particles;

/// <summary>Rings get thinner as they grow: each is a film. Every element has its own edge.</summary>
static class Rings
{
    public static void Draw(Album a)
    {
        a.Light()
            .On(3.5f, 5)
            .Quarter("ring", 5, (p, t) => p.Shape(Band(46, 15 * Thin(t) + .8f), 4.4f * Thin(t) + .5f, 4))
            .Quarter("ring-light", 4, (p, t) =>
                p.Shape(Band(40, 7 * Thin(t) + .8f).Plus(All(24, i => Spoke(i * 15, 35, i % 2 == 0 ? 49 : 43, 4.4f * Thin(t) + .8f))),
                    2.2f * Thin(t) + .4f, 4)
            )
            .Quarter("ring-fire", 4, (p, t) =>
                p.Shape(Band(38, 9 * Thin(t) + .8f).Plus(All(20, i => Spoke(i * 18, 31, i % 2 == 0 ? 50 : 44, 9 * Thin(t) + 1.5f, 3.4f))),
                    3.4f * Thin(t) + .4f, 4)
            )
            .Quarter("ring-water", 4, (p, t) =>
            {
                p.Shape(Band(46, 8 * Thin(t) + .9f)
                    .Plus(All(16, i =>
                        {
                            var (x, y) = Polar(i * 22.5f, 43);
                            float r = (i % 2 == 0 ? 5 : 3) * (.4f + .6f * Thin(t));
                            return Oval(x, y, r, r);
                        })), 2.8f * Thin(t) + .5f, 4);
                p.Shape(Band(33, 2.6f * Thin(t) + .5f), 1, 2);
            })
            .Quarter("ring-leaf", 4, (p, t) =>
            {
                for (int i = 0; i < 24; i++)
                {
                    var (x, y) = Polar(i * 15, 42);
                    var (u, v) = Polar(i * 15 + 17, i % 2 == 0 ? 49 : 35);
                    p.Shape(Leaf(x, y, u, v, 8 * Thin(t) + 1.4f, 1), 1.8f, 2.4f, .9f);
                }
                p.Line(Oval(0, 0, 42, 42), 1.6f, .7f);
            })
            .Quarter("ring-dark", 4, (p, t) => p.Shape(All(12, i =>
                    {
                        var (x, y) = Polar(i * 30, 36);
                        var (u, v) = Polar(i * 30 + 40, 49);
                        return Leaf(x, y, u, v, 12 * Thin(t) + 1.6f, -5);
                    }), 3 * Thin(t) + .4f, 4));

        a.On(3.6f, 4)
            // what lies on the ground
            .Quarter("field", 1, (p, _) => p.Flat(Oval(0, 0, 50, 50), .5f, .22f).Flat(Band(50, 12), 0, .4f, 5).Flat(Band(50, 3), .3f, .5f, 1))
            .Quarter("wheel", 1, (p, _) =>
            {
                p.Flat(Oval(0, 0, 48, 48), .4f, .14f)
                    .Line(Oval(0, 0, 48, 48), 1.3f, 1, 1, 3)
                    .Line(Oval(0, 0, 45.6f, 45.6f), .45f, .8f)
                    .Line(Oval(0, 0, 35, 35), .8f, 1, 1, 2)
                    .Line(Oval(0, 0, 14, 14), .9f, 1, 1, 2);
                for (int k = 0; k < 3; k++)
                    p.Round(4, _ => p.Line(Straight(0, -35, 35, 0), .6f, .7f, 1, 1.5f), k * 30);
                p.Round(24, i => p.Line(Straight(0, -46, 0, i % 2 == 0 ? -43.6f : -44.8f), .6f)).Round(12, _ => p.Flat(Oval(0, -35, 1.7f, 1.7f), 1));
            })
            .Quarter("target", 1, (p, _) =>
            {
                p.Flat(Oval(0, 0, 49, 49), .4f, .14f).Line(Oval(0, 0, 48, 48), 1.6f, 1, 1, 3).Line(Oval(0, 0, 30, 30), .7f, .7f, 1, 2);
                p.Round(4, _ => p.Shape(Blob("0,-31! -5,-42! 0,-39! 5,-42!"), 1, 2)).Round(16, _ => p.Line(Straight(0, -45, 0, -42), .8f));
            })
            .Quarter("clock", 1, (p, _) =>
            {
                p.Flat(Oval(0, 0, 49, 49), .4f, .14f).Line(Oval(0, 0, 48, 48), 1.2f, 1, 1, 3).Line(Oval(0, 0, 37, 37), .5f, .7f);
                p.Round(12, i =>
                    {
                        if (i % 3 == 0)
                            p.Shape(Star(0, -42.5f, 4.6f, 4, .3f), .8f, 2);
                        else
                            p.Line(Straight(0, -45, 0, -40), 1.2f);
                    })
                    .Round(60, _ => p.Line(Straight(0, -46, 0, -45), .4f));
            })
            .Quarter("clover", 1, (p, _) =>
                p.Round(4, _ =>
                    p.Shape(Blob("0,-3! -19,-17 -21,-38 -7,-45 0,-37! 7,-45 21,-38 19,-17"), 5, 4, .7f).Line(Curve("0,-6 0,-32"), .9f, .1f, .7f)
                )
            )
            // an eye of wind or water: tapered arms that run round
            .Quarter("whirl", 1, (p, _) =>
            {
                p.Flat(Band(48, 15), 0, .28f, 3);
                p.Round(4, i =>
                {
                    Arm(p, 46, 8, 100);
                    Arm(p, 37, 5, 74, 35);
                    Arm(p, 29, 2.4f, 56, 8);
                });
            })
            .Quarter("hole", 1, (p, _) =>
            {
                p.Flat(Oval(0, 0, 43, 43), 0, .95f, 2);
                p.Round(8, i => p.Shape(Leaf(2, -9, 30, -37, i % 2 == 0 ? 7 : 4, 9), 1.5f, 2, .7f));
                p.Line(Oval(0, 0, 45, 45), 1.4f, 1, 1, 5);
            });

        // marks that fill up
        a.On(2, 4)
            .Quarter("rim", 1, (p, _) => p.Shape(Band(49, 4), 1.2f, 4))
            .Quarter("area", 1, (p, _) => p.Flat(Oval(0, 0, 50, 50), .04f, .55f).Flat(Band(50, 5), .5f, .8f, 1))
            .Add("tile", p =>
                p.Flat(Box(-50, -50, 100, 100, 7), .04f, .55f).Flat(Box(-50, -50, 100, 100, 7).Minus(Box(-46, -46, 92, 92, 5)), .5f, .8f, 1)
            )
            .Add("frame", p => p.Shape(Box(-51, -51, 102, 102, 8).Minus(Box(-47.5f, -47.5f, 95, 95, 5)), 1, 4))
            .Add("sole", p =>
                p.Shape(Blob("-6,-44 12,-40 20,-20 12,0 12,8 -12,8 -16,-16 -16,-34").Turn(12, 0, 0), 5, 4)
                    .Shape(Blob("-11,16 11,16 10,36 0,44 -10,36").Turn(12, 0, 0), 5, 4)
            );
        a.On(.7f, 12)
            .Add("rune", [
                .. Enumerable.Range(0, 8)
                    .Select(i =>
                        (Action<Pen>)(
                            p =>
                            {
                                p.Canvas.Scale(8);
                                Rune(p, i);
                            }
                        )
                    ),
            ]);
    }

    static float Thin(float t) => MathF.Pow(1 - t, 1.5f);

    /// <summary>An arc whose one end is thick and whose other end runs out.</summary>
    static void Arm(Pen p, float r, float width, float degrees, float from = 0)
    {
        var spine = string.Join(' ', Enumerable.Range(0, 7)
            .Select(i =>
            {
                var (x, y) = Polar(from + degrees * i / 6, r - i * .35f);
                return $"{Num(x)},{Num(y)}";
            }));
        p.Shape(Taper(spine, .2f, width * .5f, width, width * .7f, .3f), width * .3f, 2);
    }

    /// <summary>Letters of our own: strokes between the knots of a small grid, picked by a seed.</summary>
    static void Rune(Pen p, int seed)
    {
        var r = new Random(seed * 7 + 3);
        var at = new SKPoint(r.Next(3) * 4 - 4, -5);
        for (int n = 0; n < 4; n++)
        {
            var to = new SKPoint(r.Next(3) * 4 - 4, -5 + (n + 1) * 2.5f);
            if (n == 1)
                to.Y = at.Y;
            if (to != at)
                p.Line(Straight(at.X, at.Y, to.X, to.Y), 1.3f, 1, 1, 1.6f);
            at = to;
        }
        if (seed % 3 == 0)
            p.Flat(Oval(4.4f, 4, .9f, .9f), 1);
    }
}
