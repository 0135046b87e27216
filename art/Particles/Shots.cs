using static Art.Particles.Shapes;

namespace Art.Particles;

/// <summary>What flies, made of light. It looks to the right.</summary>
static class Shots
{
    public static void Draw(Album a)
    {
        a.Light()
            .On(2, 8)
            .Add("orb", p =>
                p.Soft(56, .3f, .5f)
                    .Flat(Oval(0, 0, 40, 40), .02f)
                    .Flat(Oval(-3, -3, 33, 33), .45f, 1, 3)
                    .Flat(Oval(-7, -7, 21, 21), 1, .95f, 5)
                    .Flat(Oval(-15, -17, 7, 5, -30), 1)
            )
            .Add("night", p =>
                p.Halo(Oval(0, 0, 44, 44), 9, .6f)
                    .Flat(Oval(0, 0, 44, 44), .75f)
                    .Flat(Oval(1, 1, 40, 40), 0)
                    .Flat(Oval(8, 10, 26, 20, -30), .22f, .8f, 6)
                    .Round(7, i => p.Flat(Star(12 + i * 4, 0, 3 + i % 3 * 2, 4, .25f), 1), 15)
                    .Line(Curve("-32,-12 -24,-25 -10,-33"), 4, 1, .8f)
            )
            .Add("sun", p =>
            {
                p.Flash(All(14, i => Spoke(i * 360f / 14, 20, i % 2 == 0 ? 50 : 44, 14, 3)).Plus(Oval(0, 0, 35, 35)), .84f, .62f);
                p.Flat(Oval(-11, -5, 3.4f, 5), .1f).Flat(Oval(11, -5, 3.4f, 5), .1f).Line(Curve("-8,8 0,13 8,8"), 3, .1f);
            })
            .Add("bud", p =>
                p.Flash(Blob("48,0! 24,-22 -8,-34 -36,-24 -46,0 -36,24 -8,34 24,22"), .84f, .5f)
                    .Line(Curve("-40,-14 0,-16 44,0"), 2, 0, .6f)
                    .Line(Curve("-40,14 0,16 44,0"), 2, 0, .6f)
                    .Shape(Leaf(-44, 0, -12, -34, 12, 3), 3, 3, .4f)
                    .Shape(Leaf(-44, 0, -12, 34, 12, -3), 3, 3, .4f)
            )
            .Add("burr", p =>
                p.Halo(Oval(0, 0, 40, 40), 9, .6f)
                    .Shape(Star(0, 0, 47, 13, .68f), 8, 4, .6f)
                    .Flat(Oval(-8, -9, 14, 12), 1, .9f, 3)
                    .Flat(Oval(16, 12, 5, 4), 1, .6f)
            )
            .Add("fox", p =>
            {
                var head = Blob("-27,-46! -11,-21 11,-21 29,-46! 32,-12 49,8! 28,16 13,33 3,42 -7,33 -24,17 -47,10! -32,-12");
                p.Halo(head, 8, .55f).Flat(head, .02f).Flat(head.Size(.86f, .86f, 2, 2), .34f, 1, .8f);
                p.Flat(Blob("3,39 -5,28 -26,13! -8,8 3,20 14,8 32,12! 11,28"), 1, 1, .6f)
                    .Flat(Blob("-22,-36! -13,-20 -26,-16!"), 0, .7f, .6f)
                    .Flat(Blob("24,-36! 15,-20 28,-16!"), 0, .7f, .6f);
                p.Flat(Blob("-20,-5! -6,3! -13,5"), 1).Flat(Blob("26,-5! 12,3! 19,5"), 1).Flat(Oval(3, 36, 4.6f, 3.4f), 0);
            })
            .Add("lance", p =>
                p.Shape(Taper("-50,0 34,0 50,0", .3f, 3.6f, 4.6f, .4f), 2, 4).Shape(Oval(28, 0, 13, 13).Minus(Oval(20, 0, 11, 12)), 2.4f, 4)
            );
        a.On(-52, -24, 52, 24, 1.8f, 8)
            .Add("tail", p =>
                p.Halo(Taper("-50,0 46,0", .4f, 8, 26), 8, .5f)
                    .Flat(Blob("46,-16 10,-15 -18,-19! -8,-10 -50,-4! -24,2 -38,12! -8,10 12,16 46,15"), .04f, .9f)
                    .Flat(Blob("46,-11 10,-9 -14,-11! -4,-4 -34,1! -6,6 14,10 46,10"), .5f, .95f, 1)
                    .Flat(Taper("-12,0 46,0", .4f, 9), 1, .9f, 1.5f)
            )
            .Add("arrow", p =>
                p.Shape(Taper("-48,0 24,0", 2, 6), 2, 5)
                    .Shape(Blob("50,0! 18,-16! 25,0! 18,16!"), 5, 6)
                    .Shape(Blob("-30,0! -42,-12! -50,-12! -40,0! -50,12! -42,12!"), 2.5f, 4)
            )
            .Add("icicle", p =>
            {
                var all = Chip("50,0 10,-13 -38,-15 -48,-3 -40,13 8,12", 3);
                p.Halo(all, 7)
                    .Flat(all, .15f)
                    .Flat(Chip("50,0 10,-13 -38,-15 -30,-2", 2), 1)
                    .Flat(Chip("50,0 -30,-2 -40,13 8,12", 2), .5f)
                    .Line(all, 1.8f, 1, .8f);
            })
            .Add("needle", p =>
                p.Halo(Taper("-50,0 50,0", 2, 12, 5), 8, .7f)
                    .Flat(Taper("-50,0 50,0", .4f, 9, 11, .4f), .1f)
                    .Flat(Taper("-44,0 48,0", .4f, 5, 7, .4f), 1)
            )
            .Add("track", p =>
            {
                p.Flat(Box(-48, -20, 96, 40, 18), 0, .5f, 5);
                foreach (float y in new[] { -13f, 0, 13 })
                    p.Shape(Taper($"-46,{Num(y)} 44,{Num(y)}", .4f, 4, 5, .4f), 1.6f, 3);
            });
        a.Painted()
            .Add("woodarrow", p =>
            {
                var f = new Figure("toy");
                f.Part("all")
                    .Fill("#d9a070>#a8704a", Taper("-44,0 26,0", 8, 8), Skin.Soft, 0)
                    .Fill("#fff6dc>#d9b48a", Chip("50,0 20,-13 27,0 20,13", 2), Skin.Hewn, 0)
                    .Fill("#c8ff9a>#4fb050", Leaf(-26, 0, -50, -17, 13, 3), Skin.Soft, 0)
                    .Fill("#c8ff9a>#4fb050", Leaf(-26, 0, -50, 17, 13, -3), Skin.Soft, 0);
                p.Toy(f);
            });
        // a tile of the beam: two threads that cross, and go on in the next tile
        a.Light()
            .On(-50, -22, 50, 22, 2, 0)
            .Add("braid", p =>
            {
                p.Flat(Box(-60, -9, 120, 18), 0, .35f, 5);
                foreach (int side in new[] { 1, -1 })
                    p.Line(Curve(string.Join(' ',
                        Enumerable.Range(-2, 13).Select(i => $"{Num(-50 + i * 12.5f)},{Num(side * 9 * MathF.Sin(i * MathF.PI / 2))}"))), 4.6f,
                        side > 0 ? 1 : .5f, 1, 6);
                p.Flat(Box(-60, -1.6f, 120, 3.2f), 1, .9f, .6f);
            });
    }
}
