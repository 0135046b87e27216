using static Art.Icons.Matter;
using static Art.Icons.Shapes;

namespace Art.Icons;

static partial class Items
{
    // ---- coins and stones
    public static Figure Coins() =>
        One("Gold")
            .Fill("#ffd25e>#e0802a", Oval(14, 22, 30, 20, -8), Skin.Steel)
            .Fill("#fff0a0>#ffb52e", Oval(14, 15, 30, 19, -8), Skin.Soft)
            .On("#e8902a", Oval(14, 15, 22, 12.5f, -8), 0, 2.6f)
            .Fill("#ffd25e>#e0802a", Oval(-6, -3, 37, 37), Skin.Steel)
            .Fill("#fff0a0>#ffb52e", Oval(-10, -7, 36, 36), Skin.Gloss)
            .On("#f09a2a", Oval(-10, -7, 27, 27), 0, 3.4f)
            .Fill("#ffe27a>#f59a2a", Star(-10, -6, 19, 5, .56f, -96, true), Skin.Gloss, 1.8f)
            .Done();

    public static Figure Gem() =>
        One("Gem")
            .Halo("#ff8ad8", 0, 0, 46, .35f)
            .Fill("#ffb0ee>#d53fc0", "-24,-34! 22,-34! 42,-8! 0,42! -42,-8!", Skin.Gloss)
            .On("#ffe3fb>#ff9fe6", "-24,-34! 22,-34! 14,-9! -16,-9!")
            .On("#ff8fe2>#f05fcf", "-16,-9! 14,-9! 0,42!")
            .On("#b02fb0>#8a2a9f", "14,-9! 42,-8! 0,42!")
            .On("#ff9fe0>#c23fb8", "22,-34! 42,-8! 14,-9!")
            .On("#ffd0f6>#e55fcf", "-24,-34! -42,-8! -16,-9!")
            .On("#ffffff", "-20,-30! -4,-30! -12,-14! -17,-14!", 0, .85f)
            .Done();

    public static Figure Coin() =>
        One("Coin")
            .Fill("#7f9cf0>#4353b8", Hexagon(1, 4, 42), Skin.Steel)
            .Fill("#f4fbff>#9cc0f6", Hexagon(-3, -3, 41), Skin.Gloss)
            .On("#5f84dc", Hexagon(-3, -3, 32), 0, 3.2f)
            .Fill("#a89cff>#5a48cc", "-20,9! -14,-6 -8,-18 -18,-24! -2,-30 8,-16 13,8! -3,13", Skin.Soft, 2.4f)
            .Fill("#a89cff>#5a48cc", "-30,12 -18,7 -3,11 13,6 24,10! 14,20 -4,23 -22,20", Skin.Soft, 2.4f)
            .Fill(StarGold, Star(-2, 5, 8, 5, .55f, -84, true), Skin.Gloss, 1.8f)
            .Done();

    public static Figure LuckyCoin()
    {
        var p = One("LuckyCoin")
            .Fill("#3fa85f>#1f6f5a", Star(3, 4, 43, 12, .88f, 0, true), Skin.Steel)
            .Fill("#f8ffc8>#c2e86a", Star(-2, -2, 42, 12, .88f, 0, true), Skin.Gloss);
        return p.Fill("#7fe07a>#1f9a62", Clover(-2, -3, 1), Skin.Gloss, 2.4f).Done();
    }

    /// <summary>Four hearts whose points meet: gaps between them, a notch in each.</summary>
    public static SKPath Clover(float x, float y, float size) =>
        Shapes.Round(Blob("0,1! -13,-8 -17.5,-20 -12,-29 -5,-29 0,-20! 5,-29 12,-29 17.5,-20 13,-8"), 4, 0)
            .Turn(45, 0, 0)
            .Plus(Oval(0, 0, 5, 5))
            .Size(size, size, 0, 0)
            .Move(x, y);

    public static Figure BlackCoin() =>
        One("BlackCoin")
            .Fill("#5a3f86>#2f1f55", Chip("0,-40 44,4 4,48 -38,4", 16), Skin.Steel)
            .Fill("#9a7cd0>#4c3488", Chip("-3,-46 41,-3 -3,41 -46,-3", 16), Skin.Gloss)
            .On("#ffa8dc", Chip("-3,-35 30,-3 -3,29 -36,-3", 12), 0, 3)
            .Fill("#ff9fd0>#c02f8a", Oval(-3, 3, 18, 17), Skin.Gloss, 2.6f)
            .On("#8a1a6a", Curve("2,-14 -5,2 1,20"), 0, 2.4f, .8f)
            .Glint(-11, -3, 3, 5)
            .Fill("#c8ff8a>#3fae5f", Form.Leaf(-2, -14, 16, -24, 11, -2), Skin.Gloss, 2.2f)
            .Done();
}
