using static Art.Icons.Matter;
using static Art.Icons.Shapes;

namespace Art.Icons;

/// <summary>
/// The laboratory: its tools, its potions, and its wind-up inventions, first of tin, then of gold. The four abilities are kin of them.
/// </summary>
static partial class Lab
{
    public static Figure Tool(int n) =>
        (
            n switch
            {
                1 => One("Tool1")
                    .Fill("#f4ffff>#bcdcf4", "-12,-36! 12,-36! 12,-12 37,26 28,42 -28,42 -37,26 -12,-12", Skin.Gloss)
                    .On("#c8ff9a>#2fb87a", "-50,6! -20,2 8,10 50,4! 50,60! -50,60!")
                    .On("#f0ffd0", Oval(-12, 24, 6, 6).Plus(Oval(9, 18, 4, 4)).Plus(Oval(14, 32, 5, 5)))
                    .On("#ffffff", Taper("-24,10 -30,24 -25,34", 2, 6, 2), .5f, 0, .9f)
                    .Fill(Gold, Box(-17, -44, 34, 11, 5), Skin.Steel, 2.6f)
                    .Fill("#e8ffc8>#7fe0a0", Oval(-6, -56, 7, 7), Skin.Jelly, 2.4f)
                    .Fill("#e8ffc8>#7fe0a0", Oval(10, -64, 9, 9), Skin.Jelly, 2.4f),
                2 => One("Tool2")
                    .Halo("#8fe0ff", 2, -26, 36, .8f)
                    .Fill("#b890f8>#5a34b8", "-10,10! -30,-12 -50,-14! -44,-2! -46,10! -36,12! -30,22!", Skin.Soft, 2.8f)
                    .Seam("-12,10 -30,2 -44,-2", 2)
                    .Fill("#b890f8>#5a34b8", "12,10! 32,-12 52,-14! 46,-2! 48,10! 38,12! 32,22!", Skin.Soft, 2.8f)
                    .Seam("14,10 32,2 46,-2", 2)
                    .Fill("#c8fbff>#4fa0ff>#6a5af0", Flame(2, -28, 30), Skin.Gloss)
                    .On("#ffffff", Flame(3, -18, 14), .6f)
                    .Fill(Copper, "-13,-2! 15,-2! 13,28! -11,28!", Skin.Steel)
                    .Fill("#fff0c8>#e88a4a", Taper("-15,0 17,0", 8), Skin.Steel, 2.4f)
                    .Fill(Blue, Oval(1, 14, 5, 5), Skin.Gloss, 2)
                    .Fill("#8f86f8>#4f42c0", "-26,26! 28,26! 38,44! -36,44!", Skin.Soft),
                3 => One("Tool3")
                    .Fill(Gold, "-20,34! 20,34! 27,45! -27,45!", Skin.Steel)
                    .Fill(Gold, Taper("0,36 0,-32", 11, 7, 8), Skin.Steel)
                    .Fill(Gold, Taper("-38,-18 0,-30 38,-36", 8, 9, 8), Skin.Steel)
                    .Fill(Blue, Oval(0, -31, 9, 9), Skin.Gloss, 2.6f)
                    .Fill("#fff0c0",
                        Taper("-38,-16 -48,10", 2).Plus(Taper("-38,-16 -24,10", 2)).Plus(Taper("38,-34 26,-8", 2)).Plus(Taper("38,-34 50,-8", 2)),
                        Skin.Flat, 1.6f)
                    .Fill("#ff9fb8>#d83a70", Oval(-36, 4, 8, 8), Skin.Gloss, 2.4f)
                    .Fill(Gold, "-54,8! -18,8! -24,22 -36,26 -48,22", Skin.Steel, 2.8f)
                    .Fill(Gold, "20,-10! 56,-10! 50,4 38,8 26,4", Skin.Steel, 2.8f),
                4 => One("Tool4")
                    .Fill("#fff4e4>#e0b898", Taper("40,-46 8,-4", 10, 17), Skin.Soft)
                    .Fill("#c8a8f0>#7a52b8", Oval(0, -6, 40, 12), Skin.Flat)
                    .On("#ffe27a", Oval(-10, -5, 22, 7))
                    .Fill("#dcd4f4>#8a7cc0", "-42,-6! -20,4 0,6 20,4 42,-6! 38,22 18,34! 24,46! -24,46! -18,34! -38,22", Skin.Soft)
                    .Seam("-30,12 -24,24 -14,32", 2.8f)
                    .Fill(StarGold, Star(0, 18, 11, 5, .55f, -90, true), Skin.Gloss, 2.4f)
                    .Fill("#ffffff>#ffe27a", Spark(-18, -30, 10).Plus(Spark(2, -46, 7)), Skin.Flat, 2),
                _ => One("Tool5")
                    .Fill(Wood, Taper("2,6 -22,46", 7), Skin.Soft)
                    .Fill(Wood, Taper("2,6 26,46", 7), Skin.Soft)
                    .Fill(Wood, Taper("2,6 2,46", 7), Skin.Soft)
                    .Fill("#8f86f8>#4f42c0", Blob("-44,-9! 6,-14! 6,14! -44,9!").Turn(-32, 0, 0), Skin.Gloss)
                    .Fill("#a89cff>#5a4acc", Blob("2,-18! 46,-22! 46,22! 2,18!").Turn(-32, 0, 0), Skin.Gloss)
                    .Fill(Gold, Blob("-2,-19! 8,-19! 8,19! -2,19!").Turn(-32, 0, 0), Skin.Steel, 2.6f)
                    .Fill(Gold, Blob("40,-25! 50,-25! 50,25! 40,25!").Turn(-32, 0, 0), Skin.Steel, 2.6f)
                    .Fill(Gold, Blob("-50,-12! -40,-12! -40,12! -50,12!").Turn(-32, 0, 0), Skin.Steel, 2.6f)
                    .Fill("#ffffff>#ffe27a", Spark(40, -44, 12), Skin.Flat, 2.2f),
            }
        ).Done();

    static Part Bottle(string name, string glass, string fill, float level, string shape) =>
        One(name)
            .Fill(glass, shape, Skin.Gloss)
            .On(fill, $"-60,{Num(level)}! -20,{Num(level - 3)} 14,{Num(level + 4)} 60,{Num(level - 2)}! 60,70! -60,70!");

    static Part Cork(this Part p, float y, float w) =>
        p.Fill(Wood, Box(-w * .38f, y - 12, w * .76f, 14, 4), Skin.Soft, 2.6f).Fill(Gold, Box(-w / 2, y, w, 8, 3), Skin.Steel, 2.4f);

    const string ClearGlass = "#f4ffff>#bcdcf4";

    public static Figure Item(int n) =>
        n switch
        {
            1 => Bottle("Item1", ClearGlass, "#ffc07a>#e8503f", 2, "-10,-28! 10,-28! 12,-16 32,-2 38,20 24,42 -24,42 -38,20 -32,-2 -12,-16")
                .Cork(-34, 26)
                .Fill(Silver, Oval(0, 14, 19, 19), Skin.Steel, 2.6f)
                .Fill("#ffffff>#eee4f8", Oval(0, 14, 13.5f, 13.5f), Skin.Flat, 1.8f)
                .On("#4a2b66", Curve("0,5 0,14 7,18"), 0, 3.4f)
                .Done(),
            2 => Bottle("Item2", "#c8c0f0>#7a70c0", "#5a4ab0>#251a60", 0, "-14,-14! 14,-14! 34,-6 40,40! -40,40! -34,-6")
                .Fill(Gold, Box(-18, -22, 36, 10, 4), Skin.Steel, 2.6f)
                .Fill("#ffffff>#ffb0a0", Form.Leaf(8, -18, 38, -62, 20, 4), Skin.Soft, 2.8f)
                .Seam("11,-24 34,-56", 2.2f)
                .Fill("#ffe9a0", Ring(0, 17, 15, 4)
                    .Plus(Box(-1.8f, -2, 3.6f, 12))
                    .Plus(Box(-1.8f, 24, 3.6f, 12))
                    .Plus(Box(-19, 15.2f, 12, 3.6f))
                    .Plus(Box(7, 15.2f, 12, 3.6f)), Skin.Flat, 2)
                .Done(),
            3 => One("Item3")
                .Fill("#ffd07a>#c8702a", "-36,-6! 36,-6! 34,32 16,42 -16,42 -34,32", Skin.Steel)
                .Fill("#fff4d0>#f0c070", Oval(0, -8, 36, 12), Skin.Soft)
                .Fill("#fffbe8>#ffe0a0", "-22,-12 -10,-22 4,-30 12,-22 24,-12 12,-4 -12,-4", Skin.Gloss, 2.4f)
                .Fill(Paper, "-26,8! 26,8! 24,32! -24,32!", Skin.Cloth, 2.4f)
                .Fill(Wood, Taper("16,11 -2,22", 4), Skin.Soft, 1.8f)
                .Fill("#ffe9a0>#e0983a", "-1,17! 5,25! -4,31 -16,30 -12,21", Skin.Cloth, 1.8f)
                .Done(),
            4 => Bottle("Item4", "#ffe8f4>#f0b0d0", "#ff9fd0>#c83a98", -4, "-11,-32! 11,-32! 10,-20 26,-10 30,38 20,44 -20,44 -30,38 -26,-10 -10,-20")
                .Cork(-38, 28)
                .Fill("#ffc0e0>#e05aa8", "-30,-8! 30,-8! 30,4 24,14 18,4 10,20 2,6 -6,12 -14,4 -20,24 -28,8", Skin.Gloss, 2.2f)
                .Fill(StarGold, Star(3, 28, 13, 5, .54f, -84, true), Skin.Gloss, 2.4f)
                .Done(),
            5 => Bottle("Item5", ClearGlass, "#c8fbff>#58c0f0", -8, "-9,-34! 9,-34! 9,-22 20,-8 20,30 10,44 -10,44 -20,30 -20,-8 -9,-22")
                .Cork(-40, 24)
                .Fill("#ffffff>#a8f0ff", Drop(0, 14, 13), Skin.Gloss, 2.4f)
                .Fill("#ffffff>#8fe8ff", Spark(28, -24, 11).Plus(Spark(-27, 10, 8)), Skin.Flat, 2)
                .Done(),
            _ => Invention((n - 6) % 12, n >= 18),
        };

    public static IEnumerable<Icon> Pictures() =>
        Enumerable.Range(1, 5)
            .Select(i => Icon.Of($"Icon/Lab/Tool/{i}", () => Tool(i)))
            .Concat(Enumerable.Range(1, 29).Select(i => Icon.Of($"Icon/Lab/Item/{i}", () => Item(i))))
            .Concat(new[] { "Wisdom", "Agility", "Health", "Luck" }.Select(s => Icon.Of("Stat/" + s, () => Stat(s))));
}
