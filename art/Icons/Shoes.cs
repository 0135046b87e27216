using static Art.Icons.Matter;
using static Art.Icons.Shapes;

namespace Art.Icons;

/// <summary>The shoes, always a pair: paper boats, clogs, a kettle for each foot …, at last boots that walk on the night sky.</summary>
static class Shoes
{
    const string Boot = "-17,-32! 13,-34! 12,-4 26,3 36,18 34,32! -18,32! -20,6", Sole = "-19,27! 35,27! 34,36! -18,36!";

    /// <summary>One shoe twice: the far one behind, the near one in front.</summary>
    static Figure Pair(int grade, Func<Part, Part> shoe, Action<Part>? before = null, Action<Part>? after = null, float dx = 16, float dy = 8)
    {
        var p = One("Shoes_" + grade);
        before?.Invoke(p);
        foreach (var (x, y) in new[] { (dx, -dy), (-dx, dy) })
            p.Stamp(shoe(new Part("shoe", null, 0, 0)).Zoom(.94f, .94f, 0, 0, x, y));
        after?.Invoke(p);
        return p.Done();
    }

    public static Figure Make(int grade) =>
        grade switch
        {
            1 => Pair(1, p =>
                p.Fill(Paper, Chip("4,-28 18,6 -12,6", 2), Skin.Cloth)
                    .On("#cfc2ae", "4,-28! 18,8! 6,8!", 0, .6f)
                    .Fill(Paper, Chip("-32,-4 4,6 40,-6 24,24 -18,24", 2), Skin.Cloth)
                    .On("#cfc2ae", "4,6! 40,-6! 24,24! 8,24!", 0, .4f)
                    .On(Print, Dashes("-20,8 -2,12", 5, 3), 0, 2.2f, .7f)
                    .On(Print, Dashes("-14,18 20,18", 6, 3), 0, 2.2f, .7f)
                    .On("#ff7f3a", Star(18, 10, 6, 5, .5f, -84), 0, 2.8f), dx: 8, dy: 17),
            2 => Pair(2, p =>
                p.Fill(Kraft, "-24,-6! -20,-12 -10,-10! -6,2 12,2 20,-6! 34,4 42,18 40,30! -24,30!", Skin.Cloth)
                    .On("#7a4c38", "-22,-10! -10,-10! -6,4 12,4 20,-6! 8,14 -14,12!", 0, .9f)
                    .On("#a8743f", Dashes("18,26 22,12 32,6", 3, 3), 0, 2)
                    .Fill(Twine, Taper("-25,31 8,34 42,30", 12), Skin.Soft, 2.6f)
                    .On(TwineDark, Dashes("-25,31 8,34 42,30", 2, 4), 0, 12, .5f)
                    .Fill(Twine, Ring(12, 6, 8, 3.6f), Skin.Soft, 2.2f)
                    .Fill(Twine, Ring(27, 2, 8, 3.6f), Skin.Soft, 2.2f)
                    .Fill(Twine, Oval(20, 5, 4, 4), Skin.Soft, 2), dx: 14, dy: 14),
            3 => Pair(3, p =>
                p.Fill(Paper, "-24,-16! -18,-22 -8,-18! -2,-4 12,-6 18,-12! 34,2 44,14 42,30! -24,30!", Skin.Cloth)
                    .On("#6a4a8a", "-22,-20! -8,-18! -2,-4 12,-6 18,-12! 10,6 -12,2!", 0, .9f)
                    .On("#f0506a", Oval(-14, 12, 3.4f, 3.4f).Plus(Oval(24, 20, 3.4f, 3.4f)))
                    .On("#3f9cf0", Oval(-2, 20, 3.4f, 3.4f).Plus(Oval(36, 16, 3.4f, 3.4f)))
                    .On("#ffb52e", Oval(8, 13, 3.4f, 3.4f).Plus(Oval(-18, 24, 3, 3)))
                    .On("#3fb264", Oval(12, 25, 3.2f, 3.2f).Plus(Oval(-6, 9, 2.6f, 2.6f)))
                    .Fill("#ff9a94>#e84a68", Taper("-25,31 8,32 42,30", 10), Skin.Soft, 2.6f)
                    .Fill(Scraps[2], Taper("12,-4 24,8", 6), Skin.Soft, 2)
                    .Fill(Scraps[1], Taper("19,-8 32,4", 6), Skin.Soft, 2), dx: 14, dy: 14),
            4 => Pair(4, p =>
                p.Fill("#5f3a3c", Oval(-4, 0, 20, 10, 4), Skin.Flat, 2.6f)
                    .Fill(Wood, "-26,2! -14,10 6,10 14,-4! 30,0 44,-6! 42,16 32,32! 6,28! -4,32! -24,32!", Skin.Soft)
                    .Seam("-20,16 8,17 34,8", 2.4f)
                    .Seam("-18,24 4,23 32,18", 2.2f)
                    .Fill("#ffb4d0>#e8588f", Round(Oval(0, -5, 4, 4.6f), 5, 0).Move(16, 10), Skin.Soft, 2.2f)
                    .Fill("#fff09a>#f5a83a", Oval(16, 10, 3.4f, 3.4f), Skin.Soft, 1.6f), dy: 11),
            5 => Pair(5, p =>
                p.Fill(Felt, "-20,-14! 10,-14! 14,2 30,8 44,2 46,-12! 54,4 44,24 30,32! -20,32! -22,8", Skin.Cloth)
                    .On("#f2ffd8", Dashes("-16,28 28,28 42,16", 4, 3.2f), 0, 2)
                    .Fill("#d8ff9a>#62c25a", "-26,-20! -14,-26! -6,-18! 2,-27! 10,-18! 18,-24! 18,-6! 8,2 -4,-4 -14,4 -24,-4!", Skin.Cloth, 2.6f)
                    .Fill("#fff09a>#f5a83a", Oval(47, -13, 6, 6), Skin.Gloss, 2.4f), dx: 17, dy: 13),
            6 => Pair(6, p =>
                p.Fill(Rose, Blob(Boot), Skin.Cloth)
                    .Seam("2,-32 3,-6 -4,30", 2.6f)
                    .On("#7a2444", Sole, 0, .8f)
                    .Fill("#ffd0b8>#f0806a", "-20,-36! 15,-38! 15,-24! 0,-20 -20,-23!", Skin.Cloth, 2.6f)
                    .Fill(Scraps[1], Oval(-6, -10, 5.4f, 5.4f), Skin.Gloss, 2.2f)
                    .Fill(Scraps[2], Oval(-6, 3, 5.4f, 5.4f), Skin.Gloss, 2.2f)
                    .Fill(Scraps[3], Oval(-6, 16, 5.4f, 5.4f), Skin.Gloss, 2.2f)
            ),
            7 => Pair(7, p =>
                p.Fill(Leather, Blob(Boot), Skin.Soft)
                    .On("#4a2a38", Sole)
                    .On("#ffd8a0", Dashes("10,-2 24,8 32,22", 3.4f, 3), 0, 2)
                    .Fill(LeatherDark, "-21,-38! 16,-40! 18,-22! 0,-16 -21,-20!", Skin.Soft, 2.6f)
                    .On("#ffd8a0", Dashes("-18,-24 0,-20 15,-25", 3.4f, 3), 0, 2)
                    .Fill("#7f4a40>#54303a", Taper("-20,5 -2,9 14,2", 8), Skin.Soft, 2.4f)
                    .Fill(Bronze, Box(-8, 0, 13, 13, 3).Minus(Box(-4, 4, 5, 5, 1)), Skin.Steel, 2.2f)
            ),
            8 => Pair(8, p =>
                p.Fill(Copper, Taper("-17,28 -30,26 -36,14", 8, 7, 6), Skin.Steel, 2.4f)
                    .Fill("#ffffff>#d8e0f8", Puff(-38, 4, 8, 7, 6, 3), Skin.Soft, 2.2f)
                    .Fill(Copper, Blob(Boot), Skin.Steel)
                    .On("#a8402f", Curve("-22,4 4,6 18,-4"), 0, 2.2f, .6f)
                    .On("#a8402f", Curve("8,32 12,18 26,6"), 0, 2.2f, .6f)
                    .On("#ffe6c8",
                        Oval(-14, -1, 2.2f, 2.2f).Plus(Oval(2, 1, 2.2f, 2.2f)).Plus(Oval(16, 16, 2.2f, 2.2f)).Plus(Oval(26, 14, 2.2f, 2.2f)))
                    .Fill("#fff0c8>#e88a4a", Taper("-20,-34 -3,-30 15,-36", 9), Skin.Steel, 2.6f)
                    .Fill("#fff0c8>#e88a4a", Taper("-19,32 34,32", 8), Skin.Steel, 2.6f)
                    .Fill(Blue, Oval(-4, -13, 6.5f, 6.5f), Skin.Gloss, 2.4f)
            ),
            9 => Pair(9, p =>
                p.Wing("#fff6d8>#d0a050", -13, 4, 38, -1, 20)
                    .Fill(Bronze, Blob(Boot), Skin.Soft)
                    .On("#7a5428", Curve("-22,2 -2,8 16,-2"), 0, 2.2f, .6f)
                    .On("#7a5428", Curve("10,34 14,16 26,4"), 0, 2.2f, .6f)
                    .Fill("#6fd8b8>#236a78", "-21,-36! -3,-30 16,-38! 15,-20! -3,-12 -21,-20!", Skin.Cloth, 2.6f)
                    .Fill("#fff0b4>#a87838", Taper("-19,32 34,33", 8), Skin.Steel, 2.4f)
                    .Jewel(Green, -3, -6, 9, 2.2f)
            ),
            10 => Pair(10, p =>
                p.Fill(Silver, "-17,-32! 13,-34! 12,-4 28,4 52,26! 44,32! -18,32! -20,6", Skin.Gloss)
                    .On("#7f8fd0", Curve("-22,4 -2,10 14,0"), 0, 2.4f)
                    .On("#7f8fd0", Curve("10,34 12,18 22,4"), 0, 2.4f)
                    .On("#7f8fd0", Curve("26,34 28,22 34,12"), 0, 2.4f)
                    .Fill("#a8c8ff>#3f56d0", "-21,-38! 16,-42! 15,-22! -3,-14 -21,-20!", Skin.Cloth, 2.6f)
                    .On("#ffffff", Curve("-21,-21 -3,-15 15,-23"), 0, 3.4f)
                    .Fill("#ffffff>#c8dcff", Moon(-4, -28, 8, -20), Skin.Gloss, 2)
                    .Fill(Blue, Oval(-3, 8, 4.4f, 4.4f), Skin.Gloss, 2)
            ),
            11 => Pair(11, p =>
                p.Fill(Gold, "-20,-14! 10,-16! 14,2 32,8 42,0 38,-12 28,-10! 32,-26 50,-22 54,0 44,24 30,32! -20,32! -22,8", Skin.Gloss)
                    .On("#c2304f", "-24,27! 46,27! 46,40! -24,40!")
                    .Fill("#ff8a8a>#b8284f", "-25,-18! -18,-28! -8,-18! -1,-30! 8,-19! 18,-28! 18,-8! -4,0 -24,-6!", Skin.Cloth, 2.6f)
                    .Fill(Gold, Oval(-18, -29, 3.4f, 3.4f).Plus(Oval(-1, -31, 3.4f, 3.4f)).Plus(Oval(18, -29, 3.4f, 3.4f)), Skin.Gloss, 1.8f)
                    .Fill(Red, Oval(30, -18, 6, 6), Skin.Gloss, 2.4f)
                    .Jewel(Blue, 10, 14, 9, 2.2f), dx: 17, dy: 13),
            12 => Pair(12, p =>
                p.Shard(-12, -4, -36, -22, 12)
                    .Fill(Glass, "-18,-30! 2,-44! 14,-30! 12,-4! 28,6! 42,28! 34,33! 6,33! -4,22! -8,34! -18,34! -22,4!", Skin.Gloss)
                    .On("#ffffff", "-18,-30! 2,-44! -4,-4! -8,34! -22,34! -22,4!", 0, .6f)
                    .On("#ffffff", "12,-4! 28,6! 14,18!", 0, .7f)
                    .On("#6a5ae0", "14,18! 28,6! 42,28! 34,33! 6,33!", 0, .3f)
                    .Fill(Gold, Taper("-20,-6 -4,-2 13,-8", 6), Skin.Steel, 2.2f)
                    .Fill("#fffbd0>#ffc23a", Star(-3, -18, 8, 5, .5f, -84), Skin.Gloss, 2), p => p.Halo("#a0f4ff", 0, 2, 52, .6f)),
            13 => Pair(13, p =>
            {
                for (int i = 0; i < 4; i++)
                    p.Fill(i % 2 == 0 ? "#fff6a8>#ff8a2e" : "#ffb08a>#f0405f", Form.Leaf(-10, 16, -44 + i * 4, 24 - i * 15, 13, 2),
                        Skin.Gloss, 2.2f);
                return p.Fill("#ff9f7a>#d8305f>#8a2470", Blob(Boot), Skin.Cloth)
                    .On("#ffd25e", Sole)
                    .Fill(Gold, "-21,-32! -16,-46! -8,-36! -2,-50! 5,-37! 14,-47! 16,-31! 10,-18 -4,-14 -20,-20!", Skin.Steel, 2.6f)
                    .Fill("#fffbd0>#ffb02e>#f0506a", Oval(-3, -27, 6.5f, 6.5f), Skin.Gloss, 2.2f)
                    .Fill(Gold, "14,4! 30,10! 37,26! 22,22!", Skin.Steel, 2.4f);
            }, p => p.Halo("#ffb050", -4, 2, 54, .7f), dx: 14),
            14 => Pair(14, p =>
                p.Wing("#ffffff>#ffdcc8", -12, 0, 40, -1, 14)
                    .Fill(White, Blob(Boot), Skin.Cloth)
                    .On("#ffc0d8>#a894ff", "2,-6! 40,4! 40,26! 2,26!", 3, .6f)
                    .On("#ffd25e", Sole)
                    .Fill(Gold, "-21,-36! -3,-48! 16,-38! 13,-20! -3,-12! -20,-20!", Skin.Steel, 2.6f)
                    .Jewel("#ffffff>#ff8fc0", -3, -29, 8, 2.2f)
                    .Fill(Gold, "16,2! 32,10 37,26! 24,20!", Skin.Steel, 2.4f), p => p.Halo("#ffd0e4", 0, 0, 54, .7f),
                p => p.Jewel(Gold, 44, -34, 6, 2).Jewel("#ffe0f0>#ff8fc0", 46, -14, 4.5f, 2), dx: 14),
            _ => Pair(15, p =>
                p.Fill(Night, Blob(Boot), Skin.Cloth)
                    .On("#c86af0", Oval(20, 18, 16, 9), 7, 0, .8f)
                    .On("#ffffff", Spark(-12, 8, 4).Plus(Spark(20, 14, 5)).Plus(Spark(2, 18, 3)).Plus(Spark(28, 24, 3)))
                    .On("#ffd25e", Sole)
                    .Fill(Gold, "-22,-34! -12,-30 -3,-40! 6,-31 17,-36! 15,-18 -3,-10 -20,-16!", Skin.Steel, 2.6f)
                    .GreatStar(-3, -22, 13, false), p => p.Halo("#ffe9a0", 0, 2, 54, .8f), p =>
                        p.Fill("#ffffff>#d0b8ff", Puff(-6, 45, 34, 8, 9, 5), Skin.Soft, 2.2f)
                            .Jewel("#ffffff>#8fe0ff", 44, -32, 6, 2)
                            .Jewel("#ffffff>#ff9fe0", -44, 0, 5.5f, 2), dx: 14),
        };
}
