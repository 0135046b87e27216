using static Art.Icons.Matter;
using static Art.Icons.Shapes;

namespace Art.Icons;

/// <summary>Rings and necklaces, thirteen of each, of the same stuff as the clothes.</summary>
static partial class Jewels
{
    static SKPath Band(float wide = 12) => Oval(0, 14, 31, 29).Minus(Oval(0, 15, 31 - wide, 29 - wide));
    static Part New(string kind, int grade) => One($"{kind}_{grade}");

    public static Figure Ring(int grade) =>
        (
            grade switch
            {
                1 => New("Ring", 1)
                    .Fill(Paper, Band(13), Skin.Cloth)
                    .On(Print, Dashes(Oval(0, 14, 25, 23), 5, 3), 0, 2.4f, .8f)
                    .Fill(Paper, Star(0, -21, 25, 5, .5f, -84), Skin.Cloth)
                    .On("#ff7f3a", Star(0, -21, 12, 5, .5f, -84), 0, 4),
                2 => New("Ring", 2)
                    .Fill(Twine, Band(13), Skin.Soft)
                    .On(TwineDark, Dashes(Oval(0, 14, 25, 23), 2, 5), 0, 13, .5f)
                    .Fill(Twine, Form.Leaf(0, -18, -34, -30, 24, 2).Minus(Form.Leaf(-8, -21, -26, -28, 9, 1)), Skin.Soft, 2.6f)
                    .Fill(Twine, Form.Leaf(0, -18, 34, -30, 24, -2).Minus(Form.Leaf(8, -21, 26, -28, 9, -1)), Skin.Soft, 2.6f)
                    .Fill(Twine, Taper("-2,-16 -14,-4 -18,6", 6, 6, 5), Skin.Soft, 2.2f)
                    .Fill(Twine, Taper("2,-16 14,-4 20,4", 6, 6, 5), Skin.Soft, 2.2f)
                    .Fill(Twine, Oval(0, -18, 9, 8), Skin.Soft, 2.4f),
                3 => Scrappy(New("Ring", 3)),
                4 => New("Ring", 4)
                    .Fill(Wood, Band(15), Skin.Soft)
                    .On("#7f4a3a", Oval(0, 14, 26, 24), 0, 1.8f, .6f)
                    .On("#7f4a3a", Oval(0, 14, 21, 19), 0, 1.8f, .5f)
                    .Fill("#d2ff8a>#4fb85a", Form.Leaf(0, -10, -30, -34, 20, 3), Skin.Gloss, 2.6f)
                    .Seam("-3,-12 -22,-28", 2)
                    .Fill("#d2ff8a>#4fb85a", Form.Leaf(0, -10, 30, -36, 20, -3), Skin.Gloss, 2.6f)
                    .Seam("3,-12 22,-29", 2)
                    .Fill("#ff9a8a>#d8304f", Oval(0, -18, 13, 13), Skin.Gloss, 2.8f)
                    .Glint(-4, -23, 2.6f, 4),
                5 => New("Ring", 5)
                    .Fill(Felt, Band(14), Skin.Cloth)
                    .On("#f2ffd8", Dashes(Oval(0, 14, 24, 22), 4, 3.4f), 0, 2.2f)
                    .Fill("#ffb4d0>#e8588f", Heart(0, -20, 27), Skin.Cloth)
                    .On("#fff0f4", Dashes(Heart(0, -20, 20), 3.6f, 3), 0, 2),
                6 => New("Ring", 6)
                    .Fill("#ffd0b8>#f0806a", Band(11), Skin.Cloth)
                    .Fill(Scraps[2], Oval(0, -20, 24, 24), Skin.Gloss)
                    .On("#1f5fb0", Oval(0, -20, 16.5f, 16.5f), 0, 2.6f, .8f)
                    .On("#23407a",
                        Oval(-6, -26, 3.4f, 3.4f).Plus(Oval(6, -26, 3.4f, 3.4f)).Plus(Oval(-6, -14, 3.4f, 3.4f)).Plus(Oval(6, -14, 3.4f, 3.4f)))
                    .On("#fff2c0", Curve("-6,-26 6,-14"), 0, 2.4f)
                    .On("#fff2c0", Curve("6,-26 -6,-14"), 0, 2.4f),
                7 => New("Ring", 7)
                    .Fill(Leather, Band(17), Skin.Soft)
                    .On("#ffd8a0", Dashes(Oval(0, 14, 26.5f, 24.5f), 4, 3.4f), 0, 2)
                    .On("#ffd8a0", Dashes(Oval(0, 14, 18, 16), 4, 3.4f), 0, 2)
                    .Fill(Bronze, Box(-17, -29, 34, 26, 7).Minus(Box(-9, -22, 18, 12, 3)), Skin.Steel, 2.8f)
                    .Fill("#fff0c8>#c89050", Taper("-14,-16 10,-16", 5), Skin.Steel, 2),
                8 => New("Ring", 8)
                    .Fill(Copper, Band(11), Skin.Steel)
                    .On("#ffe6c8", Oval(-24, 20, 2.2f, 2.2f).Plus(Oval(24, 20, 2.2f, 2.2f)).Plus(Oval(0, 38, 2.2f, 2.2f)))
                    .Fill("#fff0c8>#e88a4a", Hexagon(0, -20, 25), Skin.Steel)
                    .Fill(Copper, Oval(0, -20, 17, 17), Skin.Steel, 2.4f)
                    .Fill(Blue, Oval(0, -20, 12, 12), Skin.Gloss, 2.4f)
                    .Glint(-4, -25, 2.6f, 4),
                9 => New("Ring", 9)
                    .Fill(Bronze, Band(11), Skin.Steel)
                    .Wing("#fff6d8>#d0a050", -8, -14, 34, -1, 16)
                    .Wing("#fff6d8>#d0a050", 8, -14, 34, 1, -16)
                    .Fill("#fff0b4>#a87838", Oval(0, -19, 18, 18), Skin.Steel, 2.8f)
                    .Fill(Green, Oval(0, -19, 12, 12), Skin.Gloss, 2.4f)
                    .Glint(-4, -24, 2.6f, 4),
                10 => New("Ring", 10)
                    .Fill(Silver, Band(10), Skin.Steel)
                    .Halo("#a8d8ff", 0, -22, 30, .7f)
                    .Fill(Silver, Moon(-2, -20, 25, -6), Skin.Gloss, 2.8f)
                    .Fill("#ffffff>#5fb0ff>#3f6ae0", "-2,-36! 12,-22! 2,-4! -10,-20!", Skin.Gloss, 2.4f)
                    .On("#ffffff", "-2,-36! -10,-20! 2,-20!", 0, .7f)
                    .Fill("#ffffff>#6fc0ff", Star(25, -34, 8, 4, .42f), Skin.Gloss, 2),
                11 => New("Ring", 11)
                    .Fill(Gold, Band(12), Skin.Steel)
                    .Fill(Gold, "-16,-4! -26,-22! -14,-14 0,-24! 14,-14 26,-22! 16,-4!", Skin.Steel, 2.6f)
                    .Fill("#ffc0b8>#f0385f>#a01f50", "-15,-46! 15,-46! 27,-30! 0,-8! -27,-30!", Skin.Gloss)
                    .On("#ffe4dc", "-15,-46! 15,-46! 9,-31! -9,-31!", 0, .85f)
                    .On("#8a1548", "9,-31! 27,-30! 0,-8!", 0, .5f)
                    .Fill(Gold, Oval(-20, -12, 3.6f, 3.6f).Plus(Oval(20, -12, 3.6f, 3.6f)), Skin.Gloss, 1.8f),
                12 => New("Ring", 12)
                    .Halo("#a0f4ff", 0, -14, 46, .7f)
                    .Fill("#f0ffff>#a0b8ff>#7a70f0",
                        Chip("0,-18 22,-9 32,14 22,36 0,46 -22,36 -32,14 -22,-9", 3).Minus(Chip("0,-5 13,1 19,14 13,27 0,32 -13,27 -19,14 -13,1", 2)),
                        Skin.Gloss)
                    .On("#ffffff", "-32,14! -22,-9! 0,-18! 0,-5! -13,1! -19,14!", 0, .6f)
                    .Shard(-2, -8, -28, -26, 14)
                    .Shard(2, -8, 28, -26, 14)
                    .Shard(-1, -6, -14, -42, 14)
                    .Shard(1, -6, 14, -42, 14)
                    .Shard(0, -2, 0, -50, 18),
                _ => New("Ring", 13)
                    .Halo("#ffb050", 0, -16, 46, .9f)
                    .Fill(Gold, Band(11), Skin.Steel)
                    .Fill(StarGold, Star(0, -20, 30, 12, .70f, -90), Skin.Gloss, 2.8f)
                    .Fill("#ff9f7a>#d8305f", Star(0, -20, 20, 12, .78f, -75), Skin.Gloss, 2.2f)
                    .Fill("#fffbd0>#ffb02e>#f0506a", Oval(0, -20, 12, 12), Skin.Gloss, 2.4f)
                    .Glint(-4, -25, 2.6f, 4),
            }
        ).Done();

    static Part Scrappy(Part p)
    {
        p.Fill(Scraps[1], Band(13), Skin.Cloth)
            .On("#f0506a", "-40,-20! 0,14! 0,60! -40,60!")
            .On("#3f9cf0", "0,14! 40,40! 40,60! 0,60!")
            .On("#3fb264", "0,14! 40,-20! 40,24!");
        for (int i = 0; i < 6; i++)
            p.Fill(Scraps[i % 5], Form.Leaf(0, -4, 0, -26, 17).Turn(i * 60 + 10, 0, 0).Move(0, -20), Skin.Soft, 2.4f);
        return p.Fill(Paper, Oval(0, -20, 7.5f, 7.5f), Skin.Soft, 2.4f);
    }

    const string Around = "0,14 -32,-6 -36,-30 -14,-46 14,-46 36,-30 32,-6";
}
