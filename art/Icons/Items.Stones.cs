using static Art.Icons.Matter;
using static Art.Icons.Shapes;

namespace Art.Icons;

static partial class Items
{
    public static Figure Whetstone() =>
        One("Stone")
            .Fill("#8a92e4>#545cb4", "-46,4! 14,28! 14,50! -46,24!", Skin.Soft, 2.8f)
            .Fill("#6a70c8>#3f4494", "14,28! 44,4! 44,24! 14,50!", Skin.Soft, 2.8f)
            .Fill("#eef8ff>#a0bcf6", "-46,4! -16,-18! 44,4! 14,28!", Skin.Gloss, 2.8f)
            .On("#6f8ce0", Curve("-28,4 18,22"), 0, 3, .8f)
            .On("#6f8ce0", Curve("-18,-3 28,14"), 0, 3, .8f)
            .Fill("#ffffff>#b0c4f4", "-14,12! 2,-16! 24,-38! 34,-28! 14,-4!", Skin.Gloss, 2.8f)
            .On("#7f94dc", "-14,12! 34,-28! 14,-4!", 0, .55f)
            .Fill(Gold, Taper("18,-44 40,-22", 9), Skin.Steel, 2.6f)
            .Fill("#ff9a8a>#c8304f", Taper("34,-38 46,-50", 10), Skin.Soft, 2.6f)
            .Fill("#ffffff>#ffe27a", Spark(-16, 8, 17), Skin.Flat, 2.2f)
            .Fill("#ffffff>#ffe27a", Spark(-34, -16, 9), Skin.Flat, 2)
            .Done();

    public static Figure SoulStone() =>
        One("SoulStone")
            .Halo("#6ffff0", 0, 2, 50, .55f)
            .Fill("#e8fff8>#5fd8d8", "20,-24 30,-36 22,-50! 42,-42 42,-22 32,-10", Skin.Jelly, 2.6f)
            .Fill("#d0fff4>#3fc0cc>#2a7fb0", "-8,-34 18,-30 36,-8 38,18 18,38 -14,40 -38,24 -40,0 -28,-24", Skin.Jelly)
            .On("#ffffff", Oval(-2, 6, 24, 18), 8, 0, .55f)
            .Eye(-14, 6, 14, 16, "#000000", Mood.Shut)
            .Eye(13, 6, 13, 16, "#000000", Mood.Shut)
            .Mouth(0, 17, 9)
            .Blush(-24, 17, 6)
            .Blush(23, 17, 5.5f)
            .Done();

    public static Figure EngraveStone() =>
        One("EngraveStone")
            .Fill("#f0a8a8>#b05a84", "-30,-36! 20,-44! 42,-12! 32,34! -20,42! -42,8!", Skin.Soft, 3.2f)
            .On("#ffe0d4>#f8b8ae", "-30,-36! 20,-44! 14,-28! -24,-22!")
            .On("#f8c0b4>#d88498", "-30,-36! -24,-22! -30,6! -42,8!")
            .On("#8a3a70>#6a2860", "42,-12! 32,34! 22,24! 30,-8!")
            .On("#a04878>#7a2f66", "32,34! -20,42! -16,30! 22,24!")
            .On("#e898a0", "20,-44! 42,-12! 30,-8! 14,-28!")
            .On("#ffd08a", Star(0, 1, 28, 5, .5f, -94), 6, 0, .8f)
            .On("#74205a", Star(0, 1, 21, 5, .5f, -94), 0, 10)
            .On("#fff6b8", Star(0, 1, 21, 5, .5f, -94), 0, 4.8f)
            .Done();

    public static Figure Splinter() =>
        One("BreakStone")
            .Halo("#ff9ad0", 2, 0, 52, .6f)
            .Shard(-22, 34, -44, -4, 16, "#ffe8b0>#ff8f7a>#d84aa0")
            .Shard(14, 38, 42, 12, 16, "#ffe8b0>#ff8f7a>#d84aa0")
            .Fill("#fff0b8>#ff9a6a>#d8409a", "30,-50! 34,-8! 12,34! -8,46! -26,34! -22,-4!", Skin.Gloss, 3.2f)
            .On("#ffffff", "30,-50! -22,-4! -26,34! -8,46! -4,2!", .3f, .55f)
            .On("#a81f80", "30,-50! 34,-8! 12,34! -8,46! 8,6!", .3f, .35f)
            .Fill("#ffffff>#fff0a0", Star(1, 6, 17, 5, .52f, -70), Skin.Flat, 2.4f)
            .Done();

    public static Figure CreationStone() =>
        One("CreationStone")
            .Halo("#ffe0a0", 0, 0, 50, .4f)
            .Fill("#ffd0a8>#f08a9a", "-34,-18 -14,-36 12,-32 34,-22 42,2 32,28 6,38 -22,34 -42,18 -44,-4", Skin.Gloss)
            .On("#8fe0ff>#5f8af0", Taper("-44,-10 -20,-24 4,-14 8,8 -10,18 -24,6 -14,-6", 16, 14, 12, 10, 7))
            .On("#fff09a>#ffb52e", Taper("6,-40 28,-18 28,10 10,30 -14,40", 8, 13, 13, 12, 8))
            .On("#c8f48a>#4fb86a", Taper("44,-4 44,20 22,40", 10, 10, 8))
            .Seam("-30,24 -16,30 0,28", 2.6f)
            .Glint(-24, -14, 4, 7, 40)
            .Fill("#ffffff>#ffe27a", Spark(34, -36, 12), Skin.Flat, 2.2f)
            .Done();

    public static Figure LightCrystal() =>
        One("LightCrystal")
            .Halo("#fff0a0", 0, -8, 54, .8f)
            .Fill(Gold, "-30,26! 30,26! 22,42! -22,42!", Skin.Steel)
            .Shard(-10, 30, -28, -10, 17, "#fff4b0>#ffb03a>#e8782a")
            .Shard(10, 30, 29, -4, 17, "#fff4b0>#ffb03a>#e8782a")
            .Fill("#fffce0>#ffd04a>#f08a2a", "0,-50! 17,-28! 15,30! 0,36! -15,30! -17,-28!", Skin.Gloss)
            .On("#ffffff", "0,-50! -17,-28! -15,30! -3,34! -3,-24!", 0, .85f)
            .On("#ff9a3a", "0,-50! 17,-28! 15,30! 4,34! 4,-22!", 0, .4f)
            .Fill(Gold, Taper("-30,28 0,34 30,28", 9), Skin.Steel, 2.6f)
            .Done();
}
