using static Art.Icons.Matter;
using static Art.Icons.Shapes;

namespace Art.Icons;

/// <summary>The robes: newspaper with a star in crayon, a parcel, a barrel …, at last the night sky with the mended star.</summary>
static partial class Robes
{
    const string Cut = "-15,-40! 15,-40! 30,-33 47,-4! 33,9! 26,0! 34,40! -34,40! -26,0! -33,9! -47,-4! -30,-33";
    static Part New(int grade) => One("Armor_" + grade);
    static Part Neck(this Part p, string lining) => p.Fill(lining, "-14,-41! 14,-41! 10,-31 0,-27 -10,-31", Skin.Flat, 2.2f);

    static Part Belt(this Part p, string paint, string buckle, float y = 6) =>
        p.Fill(paint, Taper($"-26,{Num(y)} 0,{Num(y + 4)} 26,{Num(y)}", 8), Skin.Soft, 2.4f)
            .Fill(buckle, Box(-7, y - 4, 14, 13, 3), Skin.Steel, 2.4f);

    public static Figure Make(int grade) =>
        (
            grade switch
            {
                1 => New(1)
                    .Fill(Paper, Chip("-30,-36 -14,-40 0,-26 14,-40 30,-36 47,-8 33,6 26,-2 30,40 -30,40 -26,-2 -33,6 -47,-8", 2), Skin.Cloth)
                    .On(Print, Dashes("-42,-8 -24,-26", 6, 3), 0, 2, .8f)
                    .On(Print, Dashes("42,-8 24,-26", 6, 3), 0, 2, .8f)
                    .On(Print, Dashes("-24,-6 -24,36", 5, 3), 0, 2, .7f)
                    .On(Print, Dashes("24,-6 24,36", 5, 3), 0, 2, .7f)
                    .On(Print, Dashes("-18,30 18,30", 7, 3), 0, 2.2f, .7f)
                    .On(Print, Dashes("-18,36 18,36", 5, 3), 0, 2.2f, .7f)
                    .On("#cfc2ae", "-30,-36! -14,-40! 0,-26! -12,-12!", 0, .55f)
                    .On("#cfc2ae", "30,-36! 14,-40! 0,-26! 12,-12!", 0, .55f)
                    .On("#ff7f3a", Star(0, 6, 17, 5, .5f, -84), 0, 4.4f)
                    .Fill("#b8f0ff>#7fc8f8", Box(10, 12, 24, 11, 1).Turn(28, 22, 17), Skin.Flat, 1.6f)
                    .On("#ffffff", Dashes(Curve("8,10 34,24"), 2, 2), 0, 2, .6f),
                2 => New(2)
                    .Fill(Kraft, "-16,-38! 16,-38! 32,-32 46,-6! 33,7! 28,0! 34,40! -34,40! -28,0! -33,7! -46,-6! -32,-32", Skin.Cloth)
                    .Neck("#7a4c38")
                    .Seam("-24,30 -16,26 -12,34", 2.4f)
                    .On("#fff8e6", Box(10, 18, 17, 15, 1))
                    .On("#e85a6a", Box(13, 21, 11, 9, 1))
                    .Fill(Twine, Taper("0,-26 1,6 0,39", 5), Skin.Soft, 2.2f)
                    .Fill(Twine, Taper("-30,0 0,5 30,0", 5), Skin.Soft, 2.2f)
                    .Fill(Twine, Ring(-11, 0, 9, 4), Skin.Soft, 2.2f)
                    .Fill(Twine, Ring(11, 0, 9, 4), Skin.Soft, 2.2f)
                    .Fill(Twine, Taper("-1,4 -10,20", 4), Skin.Soft, 2)
                    .Fill(Twine, Taper("1,4 12,18", 4), Skin.Soft, 2)
                    .Fill(Twine, Oval(0, 3, 5.5f, 5), Skin.Soft, 2.2f),
                3 => Fringes(New(3)),
                4 => Planks(New(4)),
                5 => New(5)
                    .Fill(Felt, "-15,-38! 15,-38! 36,-26 48,16! 30,22 34,40! 12,36 0,42! -12,36 -34,40! -30,22 -48,16! -36,-26", Skin.Cloth)
                    .On("#f2ffd8", Dashes("-43,13 -27,17 -30,34 -12,31 0,37 12,31 30,34 27,17 43,13", 4.6f, 3.4f), 0, 2.2f)
                    .Neck(FeltDark)
                    .Fill("#d8ff9a>#62c25a", Form.Leaf(0, -28, -36, -20, 20, -5), Skin.Cloth, 2.6f)
                    .Fill("#d8ff9a>#62c25a", Form.Leaf(0, -28, 36, -20, 20, 5), Skin.Cloth, 2.6f)
                    .Fill("#d8ff9a>#62c25a", Form.Leaf(0, -30, 0, 4, 18), Skin.Cloth, 2.6f)
                    .On("#2f7f5a", Dashes("0,-24 0,-2", 3, 3), 0, 1.8f)
                    .Fill("#ffb4d0>#e8588f", Round(Oval(0, -6, 4.5f, 5), 5, 0).Move(0, -29), Skin.Cloth, 2.2f)
                    .Fill("#fff09a>#f5a83a", Oval(0, -29, 4, 4), Skin.Soft, 1.8f),
                6 => Buttons(New(6)),
                7 => New(7)
                    .Fill(Leather, Cut, Skin.Soft)
                    .Neck("#5f343a")
                    .Seam("0,-26 0,8 0,40", 3)
                    .Seam("-16,12 -20,26 -22,38")
                    .Seam("16,12 20,26 22,38")
                    .Fill(LeatherDark, "-17,-38! -34,-31 -48,-10! -34,-6 -22,-18!", Skin.Soft, 2.6f)
                    .On("#ffd8a0", Dashes("-42,-12 -32,-11 -24,-19", 3, 3), 0, 1.8f)
                    .Fill(LeatherDark, "17,-38! 34,-31 48,-10! 34,-6 22,-18!", Skin.Soft, 2.6f)
                    .On("#ffd8a0", Dashes("42,-12 32,-11 24,-19", 3, 3), 0, 1.8f)
                    .Fill("#7f4a40>#54303a", Taper("-24,-28 6,-2 25,8", 7), Skin.Soft, 2.4f)
                    .Fill(Bronze, Box(-12, -20, 13, 12, 3).Turn(38, -6, -14).Minus(Box(-8, -17, 5, 6, 1).Turn(38, -6, -14)), Skin.Steel, 2.2f)
                    .Belt("#7f4a40>#54303a", Bronze)
                    .Fill(Leather, Box(12, 12, 18, 17, 5), Skin.Soft, 2.4f)
                    .Fill(Bronze, Oval(21, 19, 3, 3), Skin.Gloss, 1.8f),
                8 => New(8)
                    .Fill("#6fb0f0>#3a4fb0", "-22,8! 22,8! 36,40! -36,40!", Skin.Cloth)
                    .Seam("-8,12 -12,38 -14,40")
                    .Seam("8,12 12,38 14,40")
                    .Fill(Copper, Oval(-34, -18, 14, 12, -34), Skin.Steel, 2.8f)
                    .Fill(Copper, Oval(34, -18, 14, 12, 34), Skin.Steel, 2.8f)
                    .Fill(Copper, "-15,-38! -8,-30 0,-28 8,-30 15,-38! 28,-32 32,-8 24,16! 0,22 -24,16! -32,-8 -28,-32", Skin.Steel)
                    .On("#ffe6c8",
                        Oval(-23, -24, 2.6f, 2.6f).Plus(Oval(23, -24, 2.6f, 2.6f)).Plus(Oval(-21, 10, 2.6f, 2.6f)).Plus(Oval(21, 10, 2.6f, 2.6f)))
                    .On("#a03f34", Curve("0,-28 0,20"), 0, 2, .5f)
                    .Fill("#fff4d0>#e8985a", Oval(0, -6, 13, 13), Skin.Steel, 2.6f)
                    .Fill(Blue, Oval(0, -6, 8, 8), Skin.Gloss, 2.2f)
                    .Glint(-3, -9, 2, 3)
                    .Fill("#fff4d0>#e8985a", Taper("-25,15 0,21 25,15", 6), Skin.Steel, 2.4f),
                9 => Scales(New(9)),
                10 => New(10)
                    .Fill("#8fb4ff>#3f50c0", "-24,4! 24,4! 38,40! 14,36 0,42! -14,36 -38,40!", Skin.Cloth)
                    .On("#f4f8ff", Curve("-38,37 -14,33 0,39 14,33 38,37"), 0, 5)
                    .Seam("-8,12 -12,34 -13,36")
                    .Seam("8,12 12,34 13,36")
                    .Fill(Silver, "-15,-38! 0,-30 15,-38! 27,-33 30,-8 22,14! 0,26! -22,14! -30,-8 -27,-33", Skin.Steel)
                    .Fill(Silver, "-20,-38 -42,-36 -48,-14! -40,-4 -26,-12!", Skin.Gloss, 2.8f)
                    .On("#8090d0", Curve("-46,-18 -34,-20 -26,-28"), 0, 2.4f)
                    .Fill(Silver, "20,-38 42,-36 48,-14! 40,-4 26,-12!", Skin.Gloss, 2.8f)
                    .On("#8090d0", Curve("46,-18 34,-20 26,-28"), 0, 2.4f)
                    .Fill("#e8f6ff>#5fa8f8", Moon(-1, -5, 14, -20), Skin.Gloss, 2.4f)
                    .Fill(Blue, Oval(-34, -30, 4, 4), Skin.Gloss, 1.8f)
                    .Fill(Blue, Oval(34, -30, 4, 4), Skin.Gloss, 1.8f),
                11 => New(11)
                    .Fill(Gold, "-15,-38! 15,-38! 30,-31 47,-2! 34,11! 27,2! 38,34! -38,34! -27,2! -34,11! -47,-2! -30,-31", Skin.Soft)
                    .On("#f0506a>#a8203f", "-11,-30! 11,-30! 15,42! -15,42!")
                    .On("#fff8d0", Curve("-12,-30 -16,36"), 0, 3)
                    .On("#fff8d0", Curve("12,-30 16,36"), 0, 3)
                    .Fill("#ffffff>#ecd8d8", Fluff("-37,35 0,38 37,35", 10, 9), Skin.Soft, 2.6f)
                    .Fill("#ffffff>#ecd8d8", Taper("-49,0 -35,12", 9), Skin.Soft, 2.4f)
                    .Fill("#ffffff>#ecd8d8", Taper("49,0 35,12", 9), Skin.Soft, 2.4f)
                    .Belt(Gold, Gold, 9)
                    .Fill(Red, Oval(0, 15, 3.4f, 4), Skin.Gloss, 1.6f)
                    .Fill("#ffffff>#ecd8d8", "-16,-40! 0,-32 16,-40! 32,-32 24,-14 0,-6 -24,-14 -32,-32", Skin.Soft, 2.6f)
                    .Seam("-20,-30 -10,-20 -4,-12", 2)
                    .Seam("20,-30 10,-20 4,-12", 2)
                    .Fill(Gold, Star(0, -14, 14, 8, .7f), Skin.Steel, 2.4f)
                    .Fill(Red, Oval(0, -14, 6.5f, 6.5f), Skin.Gloss, 2)
                    .Glint(-2, -17, 1.6f, 2.4f),
                12 => Glassy(New(12)),
                13 => Sunny(New(13)),
                14 => New(14)
                    .Halo("#ffd0e4", 0, -4, 52, .7f)
                    .Wing("#ffffff>#ffdcc8", -14, -20, 38, -1, 6)
                    .Wing("#ffffff>#ffdcc8", 14, -20, 38, 1, -6)
                    .Fill(White, "-14,-36! 14,-36! 24,-28 21,0 36,40! 12,37 0,42! -12,37 -36,40! -21,0 -24,-28", Skin.Cloth)
                    .On("#ffc0d8>#a894ff", "-10,4! 10,4! 16,44! -16,44!")
                    .On("#ffd25e", Curve("-36,37 -12,34 0,39 12,34 36,37"), 0, 5)
                    .On("#ffd25e", Curve("-10,2 -15,40"), 0, 3)
                    .On("#ffd25e", Curve("10,2 15,40"), 0, 3)
                    .Neck("#e0a0c8")
                    .Fill(Gold, "-22,-30! 0,-18! 22,-30! 16,-12 0,-4 -16,-12", Skin.Steel, 2.6f)
                    .Jewel("#ffffff>#ff8fc0", 0, -15, 8, 2.2f)
                    .Fill(Gold, Taper("-20,2 0,6 20,2", 6), Skin.Steel, 2.4f)
                    .Fill(Gold, "-24,-38! -34,-46 -46,-36 -48,-24! -36,-32 -24,-34!", Skin.Gloss, 2.4f)
                    .Fill(Gold, "24,-38! 34,-46 46,-36 48,-24! 36,-32 24,-34!", Skin.Gloss, 2.4f)
                    .Jewel("#ffe0f0>#ff8fc0", -46, 22, 5, 2)
                    .Jewel("#ffe0f0>#ff8fc0", 46, 22, 5, 2),
                _ => New(15)
                    .Halo("#ffe9a0", 0, -6, 54, .8f)
                    .Fill(Gold, Ring(0, -8, 48, 5), Skin.Steel, 2.8f)
                    .Fill(StarGold, Round(Spark(0, -55, 10), 9, -8), Skin.Gloss, 2.4f)
                    .Fill(Night, Cut, Skin.Cloth)
                    .On("#c86af0", Oval(-16, 32, 22, 12, -20), 8, 0, .8f)
                    .On("#4fb8ff", Oval(20, 20, 16, 12, -20), 8, 0, .6f)
                    .On("#ffffff", Spark(-22, 26, 5)
                        .Plus(Spark(22, 30, 6))
                        .Plus(Spark(4, 34, 3.6f))
                        .Plus(Spark(-38, -6, 4))
                        .Plus(Spark(38, -8, 4))
                        .Plus(Spark(-8, 24, 2.6f)))
                    .On("#ffd25e", Curve("-34,37 0,38 34,37"), 0, 5.4f)
                    .On("#ffd25e", Curve("-48,-4 -34,10"), 0, 6)
                    .On("#ffd25e", Curve("48,-4 34,10"), 0, 6)
                    .Fill(Gold, "-16,-41! 0,-34 16,-41! 28,-33 0,-22 -28,-33", Skin.Steel, 2.4f)
                    .GreatStar(0, -3, 22, false)
                    .Jewel("#ffffff>#8fe0ff", -48, 34, 6, 2)
                    .Jewel("#ffffff>#ff9fe0", 48, 34, 6, 2),
            }
        ).Done();
}
