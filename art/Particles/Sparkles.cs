using static Art.Particles.Shapes;

namespace Art.Particles;

/// <summary>What every effect is made of: flashes, chips that fly, motes that stay.</summary>
static class Sparkles
{
    public static void Draw(Album a)
    {
        a.Light()
            .On(2, 8)
            // light: four long rays, four short ones
            .Add("star", p => p.Soft(50, .4f, .55f).Flash(Star(0, 0, 50, 4, .19f).Plus(Star(0, 0, 33, 4, .36f, -45)), .8f, .58f))
            // fire: tongues with a twist
            .Add("flare", p => p.Flash(All(11, i => Spoke(i * 360f / 11, 4, i % 2 == 0 ? 50 : 37, 17, 5)).Plus(Oval(0, 0, 24, 24))))
            // water: arms with round ends, and drops that got away
            .Add("splat", p => p.Flash(All(9, i =>
                {
                    float d = i * 40 + i * i % 7, r = i % 3 == 0 ? 43 : i % 3 == 1 ? 33 : 37;
                    var (x, y) = Polar(d, r);
                    return Taper($"0,0 {Num(x)},{Num(y)}", 24, 10, 6).Plus(Oval(x, y, i % 3 == 0 ? 6 : 4.5f, i % 3 == 0 ? 6 : 4.5f));
                })
                .Plus(Oval(0, 0, 25, 25)), .78f, .56f)
                    .Shape(All(4, i =>
                        {
                            var (x, y) = Polar(i * 90 + 22, 47);
                            return Oval(x, y, 2.8f, 2.8f);
                        }), 2, 3))
            // nature: a blossom
            .Add("bloom", p =>
            {
                var petals = All(8, i => Spoke(i * 45 + 22, 3, i % 2 == 0 ? 50 : 45, 23)).Plus(Oval(0, 0, 20, 20));
                p.Flash(petals, .8f, .52f)
                    .Round(8, _ => p.Line(Straight(10, 0, 36, 0), 1.3f, 0, .45f), 22)
                    .Flat(Oval(0, 0, 10, 10), .2f)
                    .Flat(Oval(-1, -1, 7.5f, 7.5f), 1);
            })
            // dark: a wheel of horns about an empty middle, bright at its edge only
            .Add("gape", p =>
            {
                var wheel = All(7, i => Spoke(i * 360f / 7, 8, i % 2 == 0 ? 50 : 44, 22, 11)).Plus(Oval(0, 0, 27, 27));
                p.Halo(wheel, 7, .55f)
                    .Flat(wheel, .95f)
                    .Flat(wheel.Turn(5, 0, 0).Size(.9f, .9f, 0, 0).Within(wheel), .04f, 1, .8f)
                    .Flat(Band(21, 4), .9f, 1, .6f)
                    .Cut(Oval(0, 0, 15, 15), 1)
                    .Flat(Star(0, 0, 13, 4, .2f), 1);
            })
            // without element: a toy star
            .Add("burst", p => p.Flash(Star(0, 0, 50, 8, .58f, -70)));

        a.On(-50, -22, 50, 22, 1.28f, 8)
            .Add("ray", p => p.Shape(Taper("-50,0 50,0", .4f, 7, 13, .4f), 4, 6))
            .Add("drop", p => p.Shape(Blob("-50,0 -18,-8 14,-17 36,-16 48,0 36,16 14,17 -18,8"), 7, 5, .8f).Flat(Oval(26, -7, 9, 4, 12), 1))
            .Add("tongue", p => p.Shape(Blob("50,-2! 26,-17 0,-13 -22,-20! -18,-8 -50,2! -20,9 -8,16 18,17 38,10"), 7, 6),
                p => p.Shape(Blob("50,4! 30,17 2,14 -34,19! -18,4 -46,-9! -14,-10 4,-18 28,-14"), 7, 6))
            .Add("wisp", p => p.Shape(Taper("-48,14 -16,-10 20,-14 44,4", .4f, 10, 20, 3), 6, 6))
            .Add("leaf", p => Leafy(p, 5), p => Leafy(p, -7))
            .Add("dash", p => p.Shape(Taper("-50,0 50,0", .4f, 6, 8, 5), 3, 4));

        a.On(1.28f, 8)
            .Add("twinkle", p => p.Soft(30, .5f, .6f).Shape(Star(0, 0, 50, 4, .15f), 4, 4))
            .Add("ember", p => p.Soft(50, .7f, .8f, .25f).Flat(Oval(0, 0, 17, 17), 1, 1, 2))
            .Add("bubble", p =>
                p.Flat(Oval(0, 0, 40, 40), .2f, .22f)
                    .Line(Oval(0, 0, 40, 40), 7, .55f, 1, 6)
                    .Line(Curve("-26,-8 -20,-20 -8,-27"), 6)
                    .Flat(Oval(18, 18, 4, 4), 1)
            )
            .Add("petal", p =>
                p.Shape(Blob("-44,0! -16,-26 20,-30 42,-14 34,0! 42,14 20,30 -16,26"), 10, 5, .9f).Line(Curve("-30,0 0,2 20,0"), 3, .1f, .6f)
            )
            .Add("seed", p =>
            {
                p.Line(Curve("0,40 2,10 0,-8"), 4, .6f, 1, 4).Flat(Oval(0, 40, 5, 9), .1f);
                for (int i = -3; i <= 3; i++)
                {
                    var (x, y) = Polar(-90 + i * 24, 40);
                    p.Line(Curve($"0,-6 {Num(x)},{Num(y - 4)}"), 3, .9f, 1, 3).Flat(Oval(x, y - 4, 4, 4), 1);
                }
            })
            .Add("flake", p =>
                p.Soft(40, .3f, .4f)
                    .Round(6, _ => p.Line(Curve("0,0 0,-44"), 7, .9f, 1, 5).Line(Curve("-13,-38 0,-25 13,-38"), 5, .9f))
                    .Flat(Oval(0, 0, 9, 9), 1)
            )
            .Add("pebble",
                p => p.Shape(Chip("-40,-10 -18,-36 22,-34 42,-4 24,32 -20,34", 7), 12, 4, .8f).Flat(Chip("-24,-12 -8,-26 14,-22 4,-6", 4), 1, .6f),
                p => p.Shape(Chip("-42,4 -26,-30 10,-40 38,-18 34,22 -6,36", 7), 12, 4, .8f).Flat(Chip("-22,-4 -12,-22 10,-26 6,-8", 4), 1, .6f))
            .Add("chip", p => p.Shape(Chip("-46,0 -4,-17 46,-3 2,18", 3), 6, 5), p => p.Shape(Chip("-44,4 6,-20 44,2 -8,15", 3), 6, 5))
            .Add("toystar", p =>
            {
                var star = Star(0, 2, 48, 5, .52f, -90, true);
                p.Halo(star, 7, .5f).Flat(star, 0).Flat(star.Size(.82f, .82f, -2, 0), .3f, 1, .8f).Flat(star.Size(.4f, .4f, -8, -10), 1, .95f, 2);
            })
            .Add("curl", p =>
                p.Line(Curve("-44,20 -14,24 22,14 32,-12 12,-28 -10,-18 -6,0 8,0"), 9, .5f, 1, 8).Line(Curve("-30,22 -6,22 22,10 29,-12 12,-25"), 4)
            )
            .Add("shine", p => p.Soft(50, .8f, .9f, .35f))
            .Add("heart", p =>
                p.Shape(Blob("0,44! -30,16 -46,-10 -40,-34 -18,-40 0,-22! 18,-40 40,-34 46,-10 30,16"), 10, 6).Flat(Oval(-22, -18, 7, 10, 30), 1)
            );
    }

    static void Leafy(Pen p, float bow) => p.Shape(Leaf(-50, 0, 50, 0, 34, bow), 7, 5, .75f).Line(Curve($"-44,0 0,{Num(bow)} 36,0"), 2.4f, 0, .7f);
}
