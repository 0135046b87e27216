using static Art.Icons.Matter;
using static Art.Icons.Shapes;

namespace Art.Icons;

/// <summary>The staffs: a paper star on a rolled newspaper becomes, fifteen grades later, the real one.</summary>
static class Staffs
{
    /// <summary>The shaft, from the lower left to the head at (20, -20).</summary>
    static Part Shaft(int grade, string paint, Skin skin, params float[] wide) =>
        One("Weapon_" + grade).Fill(paint, Taper("-39,43 15,-15", wide), skin);

    static Part Cuff(this Part p, string paint, float at, float wide = 14) =>
        p.Fill(paint, Taper($"{Num(at - wide * .33f)},{Num(2 - at - wide * .33f)} {Num(at + wide * .33f)},{Num(2 - at + wide * .33f)}", 7),
            Skin.Steel, 2.3f);

    public static Figure Make(int grade) =>
        (
            grade switch
            {
                1 => Shaft(1, Paper, Skin.Cloth, 13, 12)
                    .On(Print, Dashes("-37,34 12,-19", 7, 3), 0, 1.8f, .8f)
                    .On(Print, Dashes("-31,40 18,-11", 5, 3), 0, 1.8f, .8f)
                    .Fill("#a8e6ff>#6cb8f0", Taper("-2,-4 9,7", 9), Skin.Flat, 1.8f)
                    .Fill(Paper, Star(21, -20, 29, 5, .5f, -76), Skin.Cloth)
                    .On(Print, Curve("-10,-30 60,-16"), 0, 1.8f, .6f)
                    .On(Print, Curve("-10,-21 60,-7"), 0, 1.8f, .6f)
                    .On(Print, Curve("-10,-12 60,2"), 0, 1.8f, .6f)
                    .On("#ff8a3a", Star(21, -20, 14, 5, .5f, -70), 0, 4),
                2 => Shaft(2, Bark, Skin.Soft, 9, 8)
                    .Fill(Twine, Taper("-20,24 -10,14", 13), Skin.Soft, 2.4f)
                    .On(TwineDark, Curve("-24,18 -14,28"), 0, 1.8f)
                    .On(TwineDark, Curve("-20,14 -10,24"), 0, 1.8f)
                    .On(TwineDark, Curve("-16,10 -6,20"), 0, 1.8f)
                    .Fill(Twine, Taper("36,-4 44,8 34,16 40,28", 5, 5, 4), Skin.Soft, 2.4f)
                    .Fill(Twine, Oval(20, -20, 27, 27), Skin.Soft)
                    .On(TwineDark, Curve("-6,-26 16,-30 44,-8"), 0, 2.2f)
                    .On(TwineDark, Curve("-4,-16 14,-20 38,0"), 0, 2.2f)
                    .On(TwineDark, Curve("0,-6 12,-10 30,6"), 0, 2.2f)
                    .On(TwineDark, Curve("2,-40 18,-38 46,-18"), 0, 2.2f)
                    .On(TwineDark, Curve("10,6 24,-20 20,-48"), 0, 2.2f)
                    .On(TwineDark, Curve("20,8 34,-18 30,-46"), 0, 2.2f),
                3 => Pinwheel(Shaft(3, Paper, Skin.Gloss, 8, 8)),
                4 => Shaft(4, Wood, Skin.Soft, 11, 10)
                    .Join(Wood, Taper("13,-13 5,-28 15,-42 33,-41 42,-27 35,-12 23,-14 23,-25", 10, 11, 11, 10, 9, 7, 4), Skin.Soft)
                    .Seam("-30,36 -18,22 -4,8", 2.4f)
                    .Seam("11,-22 13,-35 26,-38 35,-31", 2.4f)
                    .Fill("#d2ff8a>#4fb85a", Form.Leaf(6, -8, -20, -20, 17, 3), Skin.Gloss, 2.6f)
                    .Seam("4,-9 -14,-17", 2)
                    .Fill("#d2ff8a>#4fb85a", Form.Leaf(6, -6, -8, -34, 13, -2), Skin.Gloss, 2.6f),
                5 => Flower(Shaft(5, Wood, Skin.Soft, 9, 8)),
                6 => Shaft(6, Wood, Skin.Soft, 9, 8)
                    .Fill("#fff0b8>#f0b04a", "6,-2! -16,-12 -22,2! -12,12", Skin.Soft, 2.6f)
                    .Fill("#fff0b8>#f0b04a", "8,-2! 20,16 8,24! -4,14", Skin.Soft, 2.6f)
                    .Fill(Rose, Oval(21, -21, 28, 28), Skin.Gloss)
                    .On("#c02f55", Oval(21, -21, 19, 19), 0, 3)
                    .Fill("#7a2444",
                        Oval(14, -26, 4.4f, 4.4f).Plus(Oval(27, -28, 4.4f, 4.4f)).Plus(Oval(15, -14, 4.4f, 4.4f)).Plus(Oval(28, -15, 4.4f, 4.4f)),
                        Skin.Flat, 0)
                    .On("#fff2c0", Curve("14,-26 28,-15"), 0, 3)
                    .On("#fff2c0", Curve("27,-28 15,-14"), 0, 3)
                    .Fill("#fff0b8>#f0b04a", Oval(2, 3, 7, 7), Skin.Gloss, 2.4f),
                7 => Hoop(Shaft(7, LeatherDark, Skin.Soft, 10, 9)),
                8 => Shaft(8, Copper, Skin.Steel, 9, 8)
                    .Cuff(Copper, -20, 15)
                    .Cuff(Copper, -6, 15)
                    .Halo("#8fe8ff", 22, -23, 26, .7f)
                    .Fill(Copper, Taper("13,-12 1,-26 8,-41 26,-45 42,-34 43,-16 33,-5", 10, 11, 11, 11, 10, 8), Skin.Steel)
                    .Fill("#fff0c8>#e88a4a", Oval(4, -33, 2.6f, 2.6f).Plus(Oval(22, -45, 2.6f, 2.6f)).Plus(Oval(43, -26, 2.6f, 2.6f)), Skin.Flat,
                        1.6f)
                    .Fill(Blue, Oval(22, -23, 12, 12), Skin.Gloss, 2.6f)
                    .On("#ffffff", Taper("28,-32 19,-23 26,-23 17,-13", 2, 4, 4, 1), 0, 0, .95f),
                9 => Shaft(9, Bronze, Skin.Steel, 10, 9)
                    .Cuff(Green, -18, 13)
                    .Wing("#fff0b4>#b8863f", 12, -14, 40, -1, 36)
                    .Wing("#fff0b4>#b8863f", 14, -10, 40, 1, 54)
                    .Fill(Bronze, Oval(18, -18, 19, 19), Skin.Steel)
                    .Fill(Green, Oval(18, -18, 12, 12), Skin.Gloss, 2.4f)
                    .Glint(14, -22)
                    .Fill(Bronze, "26,-30! 46,-46! 32,-24!", Skin.Steel, 2.6f),
                10 => Shaft(10, Silver, Skin.Steel, 8, 8)
                    .Cuff(Blue, -16, 14)
                    .Cuff(Silver, 4, 16)
                    .Halo("#bfe4ff", 22, -22, 32, .6f)
                    .Fill(Silver, Moon(20, -20, 30, 14), Skin.Gloss)
                    .On("#7f90d0", Moon(19, -20, 24, 14), 0, 2, .6f)
                    .Fill("#ffffff>#6fc0ff", Star(27, -23, 15, 5, .5f, -84), Skin.Gloss, 2.4f),
                11 => Shaft(11, Gold, Skin.Steel, 10, 9)
                    .Cuff(Red, -20, 14)
                    .Cuff(Gold, 2, 19)
                    .Fill(Red, Oval(15, -14, 21, 21), Skin.Gloss)
                    .Glint(5, -22, 4, 7)
                    .Fill(Gold, Taper("-2,-5 11,-4 25,-13 32,-27", 6), Skin.Steel, 2.2f)
                    .Fill(Gold, Taper("1,2 9,-13 25,-30", 6), Skin.Steel, 2.2f)
                    .Fill(Gold, Blob("-13,6! -18,-12! -7,-5 0,-18! 7,-5 18,-12! 13,6!").Turn(45, 0, 0).Size(.95f, .95f, 0, 0).Move(29, -29),
                        Skin.Gloss, 2.8f)
                    .Fill(Blue, Oval(28, -28, 3.6f, 3.6f), Skin.Gloss, 1.6f),
                12 => Shaft(12, "#e6ddff>#8a78e0", Skin.Steel, 8, 7)
                    .Cuff(Gold, 0, 16)
                    .Halo("#a0f4ff", 21, -21, 40, .7f)
                    .Shard(14, -8, -14, -26, 15)
                    .Shard(14, -10, 26, 20, 15)
                    .Shard(12, -12, 0, -46, 17)
                    .Shard(16, -10, 46, 4, 17)
                    .Shard(10, -8, 44, -46, 25),
                13 => Sunray(Shaft(13, Gold, Skin.Steel, 9, 8)),
                14 => Shaft(14, White, Skin.Gloss, 10, 8)
                    .Cuff(Gold, -22, 14)
                    .Cuff(Gold, 0, 17)
                    .Halo("#ffd0e4", 21, -22, 42, .8f)
                    .Wing("#ffffff>#ffe0c8", 8, -14, 42, -1, 30)
                    .Wing("#ffffff>#ffe0c8", 14, -8, 42, 1, 60)
                    .Fill(Gold, Ring(22, -22, 22, 6), Skin.Steel, 2.6f)
                    .Fill("#ffffff>#ff9fc8>#8f7cff", Star(22, -22, 15, 4, .56f, -45, true), Skin.Gloss, 2.2f)
                    .Glint(18, -26, 2.4f, 4)
                    .Jewel(Gold, 46, -46, 6, 2)
                    .Jewel("#ffe0f0>#ff8fc0", 44, -12, 5, 2)
                    .Jewel("#ffe0f0>#ff8fc0", 12, -45, 5, 2),
                _ => GreatStar(Shaft(15, Night, Skin.Gloss, 9, 8)
                    .On("#fff0a0", Oval(-28, 30, 1.8f, 1.8f))
                    .On("#fff0a0", Oval(-10, 14, 1.8f, 1.8f))
                    .Cuff(Gold, -22, 14)
                    .Cuff(Gold, 0, 16), 17, -17, 33),
            }
        ).Done();

    /// <summary>A splinter of star glass from its root to its tip: one side in light.</summary>
    public static Part Shard(this Part p, float x, float y, float toX, float toY, float wide, string paint = Glass)
    {
        float dx = toX - x, dy = toY - y, l = MathF.Sqrt(dx * dx + dy * dy), nx = -dy / l * wide / 2, ny = dx / l * wide / 2;
        string At(float t, float s) => $"{Num(x + dx * t + nx * s)},{Num(y + dy * t + ny * s)}!";
        bool flip = nx + ny > 0;
        float a = flip ? -1 : 1;
        return p.Fill(paint, Blob($"{At(0, .4f)} {At(.62f, 1)} {At(1, 0)} {At(.62f, -1)} {At(0, -.4f)}"), Skin.Gloss, 2.6f)
            .On("#ffffff", Blob($"{At(0, .4f * a)} {At(.62f, a)} {At(1, 0)} {At(.5f, 0)} {At(0, 0)}"), .3f, 0, .62f);
    }

    /// <summary>The star of the castle: nine rays, mended with gold.</summary>
    public static Part GreatStar(this Part p, float x, float y, float r, bool splinters = true)
    {
        p.Halo("#fff0a0", x, y, r * 1.5f, .95f)
            .Fill("#fffef0>#ffd04a>#ff9a3a", Star(x, y, r, 9, .62f, -80), Skin.Gloss, 3)
            .On("#ffffff", Star(x, y, r * .62f, 9, .66f, -80), 2.5f, 0, .85f);
        p.On("#d0409a", Curve(
            $"{Num(x - r)},{Num(y - r * .2f)} {Num(x - r * .3f)},{Num(y - r * .15f)} {Num(x)},{Num(y + r * .2f)} {Num(x + r * .2f)},{Num(y + r)}"),
            0, 2.2f, .85f)
            .On("#d0409a", Curve($"{Num(x)},{Num(y + r * .2f)} {Num(x + r * .4f)},{Num(y - r * .1f)} {Num(x + r)},{Num(y - r * .35f)}"), 0, 2.2f,
                .85f);
        if (splinters)
            p.Jewel("#ffffff>#8fe0ff", x + r * .92f, y - r * .92f, 5, 2)
                .Jewel("#ffffff>#ff9fe0", x - r * 1.05f, y - r * .62f, 5, 2)
                .Jewel("#ffffff>#a8ffb8", x + r * .75f, y + r * .98f, 5, 2);
        return p;
    }

    static Part Pinwheel(Part p)
    {
        p.On("#f0506a", Dashes("-39,43 15,-15", 6, 6), 0, 9);
        for (int i = 0; i < 4; i++)
            p.Fill(Scraps[i], Blob("0,0! 0,-32! 15,-30 27,-15!").Turn(i * 90 + 22, 0, 0).Move(20, -20), Skin.Soft, 2.6f)
                .On("#ffffff", Blob("0,0! 0,-32! 9,-20!").Turn(i * 90 + 22, 0, 0).Move(20, -20), 0, 0, .45f);
        return p.Fill(StarGold, Oval(20, -20, 6, 6), Skin.Gloss, 2.4f);
    }

    static Part Flower(Part p)
    {
        p.Fill(Felt, Form.Leaf(-8, 8, -32, -4, 18, 3), Skin.Cloth, 2.6f).On("#eaffc8", Dashes("-11,6 -28,-2", 3, 3), 0, 1.6f);
        for (int i = 0; i < 5; i++)
            p.Fill("#ffb4d0>#e8588f", Oval(0, -18, 12.5f, 13.5f).Turn(i * 72 + 8, 0, 0).Move(20, -21), Skin.Cloth, 2.6f)
                .On("#fff0f4", Dashes(Oval(0, -18, 8.5f, 9.5f).Turn(i * 72 + 8, 0, 0).Move(20, -21), 3.4f, 3), 0, 1.7f);
        return p.Fill("#fff09a>#f5a83a", Oval(20, -21, 11, 11), Skin.Cloth, 2.6f).On("#c8702a", Dashes(Oval(20, -21, 7, 7), 3, 2.6f), 0, 1.7f);
    }

    static Part Hoop(Part p)
    {
        p.Fill("#ffffff>#a8d0f4", Form.Leaf(34, 0, 40, 34, 12, 1), Skin.Soft, 2.4f)
            .Fill("#ffd0a0>#e8743f", Form.Leaf(22, 6, 20, 40, 12, 1), Skin.Soft, 2.4f);
        p.Fill(Leather, Ring(21, -21, 28, 9), Skin.Soft).On("#5f343a", Dashes(Oval(21, -21, 23.5f, 23.5f), 2, 8), 0, 9, .55f);
        foreach (var turn in new[] { 0, 36, 72, 108, 144 })
            p.Fill("#fff4d8", Taper("2,-21 40,-21", 1.6f).Turn(turn, 21, -21), Skin.Flat, 1.2f);
        return p.Fill(Blue, Star(21, -21, 11, 5, .55f, -80, true), Skin.Gloss, 2.4f)
            .Fill(Leather, Taper("-12,15 -2,5", 14), Skin.Soft, 2.4f)
            .On("#fff0c8", Dashes("-14,10 -6,2", 2, 2), 0, 2);
    }

    static Part Sunray(Part p)
    {
        p.Cuff(Red, -18, 13).Cuff(Gold, 0, 16).Halo("#ffd070", 20, -20, 46, .9f);
        for (int i = 0; i < 12; i++)
            p.Fill(i % 2 == 0 ? "#fff0a0>#ff8a2e" : "#ffc09a>#f0405f",
                Form.Leaf(0, -14, i % 2 == 0 ? 4 : 0, i % 2 == 0 ? -33 : -27, 10, 1.5f).Turn(i * 30, 0, 0).Move(20, -20), Skin.Gloss, 2);
        return p.Fill("#fffbd0>#ffb02e>#f0506a", Oval(20, -20, 17, 17), Skin.Gloss, 2.8f).On("#ffffff", Oval(15, -26, 7, 4.5f, -36), .4f, 0, .95f);
    }
}
