using static Art.Icons.Matter;
using static Art.Icons.Shapes;

namespace Art.Icons;

/// <summary>The hats: a boat of newspaper, a party cone, a bucket, a kettle …, at last the hat that the mended star chose.</summary>
static class HatRack
{
    static Part New(int grade) => One("Hat_" + grade);

    const string Cone = "-27,16! -22,-10 -10,-28 -24,-42 -43,-35! -32,-52 -6,-52 16,-32 30,-6 36,14! 4,24",
        Brim = "-48,22 -28,9 4,17 32,7 48,13! 41,30 12,39 -28,38", Edge = "-48,27 -28,36 12,37 41,29 50,13";

    static Part Wizard(this Part p, string paint, Skin skin, string trim) =>
        p.Fill(paint, Blob(Cone), skin).Seam("-12,-24 0,-26 10,-20", 2.6f).Fill(paint, Blob(Brim), skin).On(trim, Curve(Edge), 0, 6.5f);

    public static Figure Make(int grade) =>
        (
            grade switch
            {
                1 => New(1)
                    .Fill(Paper, Chip("0,-40 24,12 -24,12", 2), Skin.Cloth)
                    .On("#cfc2ae", "0,-40! 24,14! 4,14!", 0, .6f)
                    .On(Print, Dashes("-8,-12 10,-12", 5, 3), 0, 2.2f, .7f)
                    .On(Print, Dashes("-12,-4 14,-4", 6, 3), 0, 2.2f, .7f)
                    .Fill(Paper, Chip("-50,6 0,18 50,6 32,36 -32,36", 2), Skin.Cloth)
                    .On("#cfc2ae", "0,18! 50,6! 32,36! 6,36!", 0, .45f)
                    .On(Print, Dashes("-36,16 -12,22", 6, 3), 0, 2.2f, .7f)
                    .On(Print, Dashes("12,22 38,16", 6, 3), 0, 2.2f, .7f)
                    .On(Print, Dashes("-26,32 28,32", 7, 3), 0, 2.2f, .7f)
                    .On("#ff7f3a", Star(0, 27, 10, 5, .5f, -84), 0, 3.6f)
                    .Lean(-7),
                2 => Coil(New(2)),
                3 => New(3)
                    .Fill("#ffffff>#ffe0a8", "2,-46! 32,28! 0,38 -32,28!", Skin.Soft)
                    .On("#f0506a", "-50,12! 50,-18! 50,-6! -50,24!")
                    .On("#3f9cf0", "-50,-10! 50,-40! 50,-29! -50,1!")
                    .On("#ffb52e", "-50,34! 50,4! 50,15! -50,45!")
                    .Fill(Scraps[2], Taper("2,-44 16,-52 26,-40 36,-46", 5, 5, 4), Skin.Soft, 2.4f)
                    .Fill(Scraps[3], Taper("0,-44 -14,-50 -22,-38 -34,-40", 5, 5, 4), Skin.Soft, 2.4f)
                    .Fill("#ffb4d0>#e8588f", Puff(2, -42, 13, 12, 8, 2), Skin.Soft, 2.6f)
                    .Fill("#fff09a>#ffb52e", Fluff("-33,29 0,38 33,29", 12, 9), Skin.Soft, 2.6f)
                    .Lean(9),
                4 => New(4)
                    .Fill(Silver, Taper("-32,22 -46,-8 -30,-40 4,-50 34,-38 46,-6 32,22", 4), Skin.Steel, 2.2f)
                    .Fill(Wood, "-25,-34! 25,-34! 36,30! 16,37 -16,37 -36,30!", Skin.Soft)
                    .Seam("-9,-33 -13,36", 2.6f)
                    .Seam("9,-33 13,36", 2.6f)
                    .Fill(Wood, Oval(0, -34, 25, 8), Skin.Soft, 2.8f)
                    .Fill(Silver, Taper("-28,-20 0,-13 28,-20", 6.5f), Skin.Steel, 2.4f)
                    .Fill(Silver, Taper("-34,15 0,24 34,15", 6.5f), Skin.Steel, 2.4f)
                    .Fill("#d2ff8a>#4fb85a", Form.Leaf(-2, -38, -20, -52, 12, 1), Skin.Gloss, 2.4f)
                    .Fill("#d2ff8a>#4fb85a", Form.Leaf(0, -38, 20, -54, 13, -1), Skin.Gloss, 2.4f)
                    .Lean(-8),
                5 => New(5)
                    .Fill("#ff9f88>#d8405f", Form.Leaf(18, 2, 40, -50, 17, -4), Skin.Soft, 2.8f)
                    .Seam("20,-4 36,-42", 2.4f)
                    .Fill(Felt, "-34,14! -26,-20 0,-42 22,-32 34,-2 36,16! 4,24", Skin.Cloth)
                    .Seam("-10,-30 6,-18 26,-16", 3)
                    .Fill(Felt, "-34,8! 2,20 34,6! 54,12! 30,34 -6,38 -38,30 -48,14!", Skin.Cloth)
                    .On("#f2ffd8", Dashes("-43,17 -34,26 -4,33 28,29 48,14", 4.6f, 3.4f), 0, 2.2f)
                    .Fill("#fff09a>#f5a83a", Oval(22, 10, 6, 6), Skin.Gloss, 2.2f),
                6 => New(6)
                    .Fill(Rose, "-40,12 -46,-10 -24,-32 8,-38 38,-26 46,-4 38,14 0,22", Skin.Cloth)
                    .Seam("4,-36 -14,-18 -20,14", 3)
                    .Seam("6,-36 12,-14 8,18", 3)
                    .Seam("8,-36 30,-20 32,10", 3)
                    .Fill("#ffd0b8>#f0806a", Box(-38, 6, 76, 17, 8).Turn(-2, 0, 0), Skin.Cloth, 2.8f)
                    .On("#c8405a", Dashes("-32,10 32,8", 2.4f, 4), 0, 9, .4f)
                    .Fill("#fff0b8>#f0b04a", Oval(6, -38, 9, 9), Skin.Gloss, 2.6f)
                    .Fill(Scraps[2], Oval(-20, 0, 16, 16), Skin.Gloss, 2.8f)
                    .On("#1f5fb0", Oval(-20, 0, 11, 11), 0, 2.2f, .8f)
                    .On("#23407a",
                        Oval(-24, -3, 2.4f, 2.4f).Plus(Oval(-16, -4, 2.4f, 2.4f)).Plus(Oval(-23, 4, 2.4f, 2.4f)).Plus(Oval(-16, 4, 2.4f, 2.4f)))
                    .Fill(Scraps[3], Oval(10, 4, 9, 9), Skin.Gloss, 2.4f)
                    .On("#1f6a4a", Oval(7, 4, 1.6f, 1.6f).Plus(Oval(13, 4, 1.6f, 1.6f)))
                    .Fill(Scraps[1], Oval(29, -1, 7, 7), Skin.Gloss, 2.2f)
                    .On("#a8582a", Oval(27, -1, 1.4f, 1.4f).Plus(Oval(31, -1, 1.4f, 1.4f)))
                    .Lean(4),
                7 => New(7)
                    .Fill(Leather, "-26,14! -28,-22 -14,-38 0,-30 16,-40 30,-24 30,12! 2,22", Skin.Soft)
                    .Seam("0,-30 2,-14", 3)
                    .Fill(Leather, "-54,4 -34,14 0,20 34,12 54,-2! 50,20 24,34 -20,36 -48,24!", Skin.Soft)
                    .On("#ffd8a0", Dashes("-48,18 -18,31 22,29 48,14", 4, 3.4f), 0, 2)
                    .Fill("#7f4a40>#54303a", Taper("-27,6 2,14 30,4", 8), Skin.Soft, 2.4f)
                    .Fill(Bronze, Box(-2, 3, 15, 14, 3).Minus(Box(3, 7, 5, 6, 1)), Skin.Steel, 2.4f)
                    .Fill("#ffffff>#a8d0f4", Form.Leaf(-24, 6, -46, -36, 12, 3), Skin.Soft, 2.4f),
                8 => New(8)
                    .Fill(Copper, Taper("20,-30 34,-34 36,-50", 8, 7, 6), Skin.Steel, 2.6f)
                    .Fill("#ffffff>#d8e0f8", Puff(38, -56, 10, 8, 6, 3), Skin.Soft, 2.2f)
                    .Fill(Copper, "-24,20! -28,-38! 0,-42 28,-38! 26,18! 0,26", Skin.Steel)
                    .Fill("#fff0c8>#e88a4a", Oval(0, -38, 28, 7), Skin.Steel, 2.6f)
                    .Fill(Copper, "-50,14 -24,16 0,22 26,14 50,8! 44,26 10,38 -28,36!", Skin.Steel)
                    .On("#ffe6c8",
                        Oval(-34, 24, 2.2f, 2.2f).Plus(Oval(-14, 31, 2.2f, 2.2f)).Plus(Oval(10, 31, 2.2f, 2.2f)).Plus(Oval(32, 23, 2.2f, 2.2f)))
                    .Fill(LeatherDark, Taper("-25,8 0,15 27,6", 10), Skin.Soft, 2.4f)
                    .Fill("#fff0c8>#e88a4a", Round(Box(-3.4f, -17, 6.8f, 9, 1.5f), 8, 0).Plus(Oval(0, 0, 12.5f, 12.5f)).Move(2, 4),
                        Skin.Steel, 2.6f)
                    .Fill(Blue, Oval(2, 4, 7, 7), Skin.Gloss, 2.2f)
                    .Glint(0, 1, 1.8f, 2.6f),
                9 => New(9)
                    .Wing("#fff6d8>#d0a050", -26, -2, 46, -1, 44)
                    .Wing("#fff6d8>#d0a050", 28, -4, 46, 1, -44)
                    .Fill(Bronze, "-34,22! -36,-8 -20,-32 2,-38 24,-32 38,-10 36,20! 2,28", Skin.Steel)
                    .Fill("#fff0b4>#a87838", Taper("2,-42 2,-16 2,8", 6, 10, 7), Skin.Steel, 2.4f)
                    .Fill("#fff0b4>#a87838", "-40,14! 2,24 40,12! 42,24! 2,38 -40,27!", Skin.Steel, 2.6f)
                    .Jewel(Green, 2, 12, 14, 2.6f)
                    .Fill(Green, Oval(-22, 23, 4, 4), Skin.Gloss, 2)
                    .Fill(Green, Oval(26, 22, 4, 4), Skin.Gloss, 2),
                10 => New(10)
                    .Fill("#b8dcff>#5f7ff0", Form.Leaf(20, 2, 46, -48, 16, 5), Skin.Soft, 2.6f)
                    .Seam("23,-6 42,-38", 2)
                    .Wizard(Silver, Skin.Gloss, "#7fa8ff")
                    .Fill("#7f9cf8>#3f50c0", Taper("-28,10 4,19 35,7", 9), Skin.Soft, 2.4f)
                    .Fill("#ffffff>#b8ccff", Moon(4, 6, 15, -18), Skin.Gloss, 2.6f)
                    .Fill("#ffffff>#6fc0ff", Star(-42, -32, 8, 5, .5f), Skin.Gloss, 2.2f),
                11 => New(11)
                    .Fill("#ff8a8a>#b8284f", "-28,4 -34,-20 -16,-34 0,-28 16,-34 34,-20 28,4", Skin.Cloth)
                    .Seam("0,-28 -2,-10 0,2", 3)
                    .Fill(Gold, "-38,30! -46,-18! -28,-2! -22,-32! -8,-8 0,-42! 8,-8 22,-32! 28,-2! 46,-18! 38,30! 0,38", Skin.Gloss)
                    .Fill(Gold, Oval(-46, -20, 5, 5).Plus(Oval(46, -20, 5, 5)).Plus(Oval(-22, -34, 5, 5)).Plus(Oval(22, -34, 5, 5)), Skin.Gloss, 2.4f)
                    .Fill(Blue, Oval(0, -43, 6, 6), Skin.Gloss, 2.4f)
                    .Fill("#ffffff>#ecd8d8", Fluff("-38,30 0,38 38,30", 12, 9), Skin.Soft, 2.6f)
                    .Jewel(Red, 0, 12, 12, 2.6f)
                    .Jewel(Blue, -22, 10, 8, 2.2f)
                    .Jewel(Green, 22, 10, 8, 2.2f),
                12 => New(12)
                    .Halo("#a0f4ff", 0, 0, 52, .6f)
                    .Shard(-20, 18, -46, 2, 16)
                    .Shard(20, 18, 48, -2, 16)
                    .Fill(Glass, "-26,18! -14,-18! 6,-50! 20,-22! 34,16! 4,26!", Skin.Gloss)
                    .On("#ffffff", "-26,18! -14,-18! 6,-50! 0,-8! 4,26!", 0, .6f)
                    .On("#6a5ae0", "34,16! 20,-22! 8,2! 4,26!", 0, .35f)
                    .Shard(-12, 0, -30, -34, 13)
                    .Shard(20, -2, 34, -32, 12)
                    .Fill(Glass, "-50,24! -26,12! 4,20! 32,10! 50,16! 36,32! 6,40! -32,36!", Skin.Gloss)
                    .On("#ffffff", "-50,24! -26,12! 4,20! -10,28!", 0, .6f)
                    .Fill(Gold, Taper("-27,13 4,21 34,9", 6), Skin.Steel, 2.2f)
                    .Fill("#fffbd0>#ffc23a", Star(5, 9, 13, 5, .5f, -84), Skin.Gloss, 2.4f),
                13 => Sunny(New(13)),
                14 => New(14)
                    .Halo("#ffd0e4", 0, 0, 54, .7f)
                    .Wing("#ffffff>#ffd4c4", -22, 10, 40, -1, 30)
                    .Wing("#ffffff>#ffd4c4", 28, 6, 40, 1, -30)
                    .Fill(White, "-25,18! -20,-12 -8,-34 -2,-54! 14,-36 26,-10 32,15! 4,24", Skin.Cloth)
                    .On("#ffb8d4>#a08cff", "-25,18! -20,-12 -8,-34 -2,-54! 4,-30 0,0 -4,24!", 2, .75f)
                    .Seam("-4,-34 6,-32 12,-28", 2.4f)
                    .Fill(White, Blob(Brim), Skin.Cloth)
                    .On("#ffd25e", Curve(Edge), 0, 7)
                    .Fill(Gold, "-28,10! -14,12! 5,2! 22,9! 35,5! 34,16! 5,26 -27,20!", Skin.Steel, 2.4f)
                    .Jewel("#ffffff>#ff8fc0", 5, 14, 10, 2.4f)
                    .Fill(Gold, Oval(0, -50, 24, 8).Minus(Oval(0, -50, 18, 4.4f)), Skin.Steel, 2.2f)
                    .Jewel(Gold, -36, -36, 6, 2)
                    .Jewel(Gold, 38, -38, 6, 2),
                _ => New(15)
                    .Halo("#ffe9a0", 4, 4, 54, .8f)
                    .Wizard(Night, Skin.Cloth, "#ffd25e")
                    .On("#ffffff", Spark(-34, 26, 4).Plus(Spark(36, 20, 4)))
                    .Fill(Gold, Taper("-28,10 4,19 35,7", 8), Skin.Steel, 2.4f)
                    .Fill("#ffffff>#ffe08a", Spark(-4, -32, 8).Plus(Spark(18, -14, 6)).Plus(Spark(-14, -4, 5)), Skin.Flat, 0)
                    .Fill(StarGold, Star(-42, -32, 9, 5, .5f, -80), Skin.Gloss, 2.4f)
                    .GreatStar(8, 4, 21, false)
                    .Jewel("#ffffff>#8fe0ff", 42, -22, 6, 2)
                    .Jewel("#ffffff>#ff9fe0", 28, -44, 6, 2)
                    .Jewel("#ffffff>#a8ffb8", -46, 0, 5, 2),
            }
        ).Done();

    static Part Coil(Part p)
    {
        p.Fill(Twine, "-50,18 -30,4 0,8 30,0 50,8 50,22 16,38 -28,38 -50,28", Skin.Soft)
            .On(TwineDark, Curve("-47,21 -26,31 12,31 46,15"), 0, 1.8f, .55f)
            .On(TwineDark, Curve("-44,14 -24,24 12,24 42,9"), 0, 1.8f, .55f)
            .Fill(Twine, "-29,10! -30,-24! 0,-30 28,-27! 31,6! 2,20", Skin.Soft);
        for (int i = 0; i < 4; i++)
            p.On(TwineDark, Curve($"-32,{-14 + i * 8} 0,{-5 + i * 8} 32,{-18 + i * 8}"), 0, 1.8f, .55f);
        for (int i = 0; i < 7; i++)
            p.On(TwineDark, Curve($"{-26 + i * 9},-30 {-25 + i * 9},22"), 0, 1.4f, .28f);
        return p.Fill(Twine, Oval(-1, -26, 28, 8, -3), Skin.Soft, 2.4f)
            .On(TwineDark, Oval(-1, -26, 19, 5, -3), 0, 1.8f, .55f)
            .On(TwineDark, Oval(-1, -26, 9, 2.4f, -3), 0, 1.8f, .55f)
            .Fill(Rose, "-30,2! 0,12 31,-2! 32,7! 2,21 -29,11!", Skin.Soft, 2.4f)
            .Fill(Rose, Form.Leaf(26, 4, 48, -8, 13), Skin.Soft, 2.4f)
            .Fill(Rose, Form.Leaf(26, 4, 46, 18, 12), Skin.Soft, 2.4f)
            .Fill(Rose, Oval(26, 4, 5, 5), Skin.Soft, 2.2f);
    }

    static Part Sunny(Part p)
    {
        const string ember = "#ff9f7a>#d8305f>#8a2470";
        p.Halo("#ffb050", 4, -10, 54, .8f);
        for (int i = 0; i < 9; i++)
            p.Fill(i % 2 == 0 ? "#fff6a8>#ff8a2e" : "#ffb08a>#f0405f",
                Form.Leaf(0, -18, 0, i % 2 == 0 ? -56 : -47, 13).Turn((i - 4) * 25, 0, 0).Move(4, 0), Skin.Gloss, 2.4f);
        p.Fill(ember, "-25,16! -18,-10 -4,-30 2,-50! 16,-30 28,-8 34,14! 4,24", Skin.Cloth)
            .Fill(ember, Blob(Brim), Skin.Cloth)
            .On("#ffd25e", Curve(Edge), 0, 7)
            .Fill(Gold, Taper("-27,11 4,20 35,7", 8), Skin.Steel, 2.4f);
        return p.Fill(StarGold, Star(5, -2, 19, 12, .66f, -90), Skin.Gloss, 2.6f)
            .Fill("#fffbd0>#ffb02e>#f0506a", Oval(5, -2, 10, 10), Skin.Gloss, 2.2f)
            .Glint(2, -6, 2, 3);
    }
}
