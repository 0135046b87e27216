using static Art.Icons.Matter;
using static Art.Icons.Shapes;

namespace Art.Icons;

/// <summary>What the player owns and counts. Each has an outline of its own, so that none is told apart by colour alone.</summary>
static partial class Items
{
    public static Figure Exp() =>
        One("Exp")
            .Halo("#8fd0ff", 0, 0, 50, .6f)
            .Fill("#e0f8ff>#4f88f5", Star(0, 1, 46, 4, .5f, -90, true), Skin.Gloss)
            .On("#ffffff", Star(0, 1, 22, 4, .5f, -90, true), 3, 0, .95f)
            .Fill("#ffffff>#a8d8ff", Spark(30, -32, 11), Skin.Flat, 2.2f)
            .Fill("#ffffff>#a8d8ff", Spark(-32, 32, 9), Skin.Flat, 2)
            .Done();

    // ---- tokens and eggs
    public static Figure BingoToken() =>
        One("BingoToken")
            .Fill("#ff9f7a>#e0405f", Oval(0, 0, 42, 42), Skin.Gloss)
            .Fill("#ffffff>#ffe9dc", Oval(2, 3, 25, 25), Skin.Soft, 2)
            .On("#5a2a66", Curve("-8,-9 12,-9 2,18"), 0, 7.5f)
            .Done();

    public static Figure Dice() =>
        One("OptionToken")
            .Halo("#a8e8ff", 0, 0, 50, .5f)
            .Fill("#8fc8ff>#5f6ff0", Chip("0,-10 38,-26 36,20 0,42", 8), Skin.Jelly)
            .On("#ffffff", "6,-2! 32,-14! 31,14! 6,30!", 5, .4f)
            .On("#ffffff", Oval(12, 8, 4.4f, 6.4f, -20))
            .On("#ffffff", Oval(26, -8, 4.4f, 6.4f, -20))
            .On("#ffffff", Oval(25, 14, 4.4f, 6.4f, -20))
            .On("#ffffff", Oval(12, 26, 4.4f, 6.4f, -20))
            .Fill("#c0ecff>#7f98f8", Chip("0,-10 0,42 -36,20 -38,-26", 8), Skin.Jelly)
            .On("#ffffff", "-32,-18! -6,-4! -6,32! -31,16!", 5, .5f)
            .On("#ffffff", Oval(-18, 8, 7, 9, 20))
            .Fill("#f4ffff>#b0e0ff", Chip("0,-44 38,-26 0,-8 -38,-26", 8), Skin.Gloss)
            .On("#6a7af0", Oval(-15, -26, 6, 4))
            .On("#6a7af0", Oval(15, -26, 6, 4))
            .On("#6a7af0", Oval(0, -26, 6, 4))
            .Done();

    const string Shell = "0,-46 23,-26 35,6 24,34 0,42 -24,34 -35,6 -23,-26";

    public static Figure Egg()
    {
        var p = One("SummonToken").Halo("#a8ffd8", 0, 0, 50, .45f).Fill("#fffdf0>#ffdca8", Blob(Shell), Skin.Soft);
        for (int r = 0; r < 3; r++)
        for (int i = 0; i < 5; i++)
        {
            float x = (i - 2 + r % 2 * .5f) * 17, y = 10 + r * 12;
            p.On(r % 2 == 0 ? "#8ff0d0>#2fa8a0" : "#b8ffd8>#4fc0b0", Blob(
                $"{Num(x - 9)},{Num(y - 8)}! {Num(x + 9)},{Num(y - 8)}! {Num(x + 8)},{Num(y + 2)} {Num(x)},{Num(y + 9)}! {Num(x - 8)},{Num(y + 2)}"))
                .On("#1f7f88", Curve(
                    $"{Num(x - 9)},{Num(y - 6)} {Num(x - 6)},{Num(y + 4)} {Num(x)},{Num(y + 9)} {Num(x + 6)},{Num(y + 4)} {Num(x + 9)},{Num(y - 6)}"),
                    0, 1.8f, .6f);
        }
        return p.On("#ffffff", Oval(-13, -20, 5, 9, 24), .5f, 0, .95f).Jewel(Rose, 2, -12, 10, 2.4f).Done();
    }

    public static Figure TwilightEgg() =>
        One("SummonChaosTicket")
            .Halo("#ffd0a0", -8, 0, 48, .6f)
            .Halo("#b08aff", 12, 4, 46, .6f)
            .Fill("#fff6b8>#ffc04a", Blob(Shell), Skin.Gloss)
            .On("#8f6ae8>#3f2c8a", "4,-50! 50,-50! 50,50! -4,50! 8,22 -8,2 8,-18")
            .Fill("#ffffff>#fff0b0", Star(-16, 6, 12, 8, .6f), Skin.Soft, 2.2f)
            .Fill("#ffffff>#d8c8ff", Moon(16, 8, 12), Skin.Soft, 2.2f)
            .On("#ffffff", Oval(-14, -20, 4.4f, 8, 24), .5f, 0, .95f)
            .Done();

    public static Figure Seal() =>
        One("CharmToken")
            .Fill("#8f86f8>#4f42c0", "-20,8! -30,48! -14,38! -2,48! 2,10!", Skin.Cloth)
            .Fill("#a89cff>#5a4acc", "0,10! 4,48! 16,38! 30,46! 20,8!", Skin.Cloth)
            .Fill("#ff8fa0>#d02858", Puff(0, -10, 36, 35, 11, 4), Skin.Gloss)
            .Fill("#ff9fae>#d83462", Oval(0, -10, 24, 24), Skin.Soft, 2.2f)
            .On("#8a1240", Shapes.Ring(0, -4, 13, 5), 0, 0, .8f)
            .On("#8a1240", "0,-28! 8,-20! 0,-11! -8,-20!", 0, .8f)
            .On("#ffd8dc", Curve("-9,-8 -4,-14"), 0, 2, .9f)
            .Done();

    public static readonly Dictionary<string, Func<Figure>> All = new()
    {
        ["Gold"] = Coins,
        ["Dia"] = Gem,
        ["Stone"] = Whetstone,
        ["SoulStone"] = SoulStone,
        ["BingoToken"] = BingoToken,
        ["OptionToken"] = Dice,
        ["SummonToken"] = Egg,
        ["Coin"] = Coin,
        ["LuckyCoin"] = LuckyCoin,
        ["EngraveStone"] = EngraveStone,
        ["BreakStone"] = Splinter,
        ["BlackCoin"] = BlackCoin,
        ["StageEquipTicket"] = StageEquipTicket,
        ["HighEquipTicket"] = HighEquipTicket,
        ["SpecialEquipTicket"] = SpecialEquipTicket,
        ["LastEquipTicket"] = LastEquipTicket,
        ["CombineEquipTicket"] = CombineEquipTicket,
        ["EquipChoiceTicket"] = EquipChoiceTicket,
        ["SummonChaosTicket"] = TwilightEgg,
        ["SummonChoiceTicket"] = SummonChoiceTicket,
        ["LuckyReset"] = LuckyReset,
        ["JarReset"] = JarReset,
        ["LoginReset"] = LoginReset,
        ["NameChangeTicket"] = NameChangeTicket,
        ["WaitBox"] = WaitBox,
        ["LimitBox1"] = () => LimitBox(1),
        ["LimitBox2"] = () => LimitBox(2),
        ["LimitBox3"] = () => LimitBox(3),
        ["LimitBox4"] = () => LimitBox(4),
        ["LimitBox5"] = () => LimitBox(5),
        ["LevelBox"] = LevelBox,
        ["LightCrystal"] = LightCrystal,
        ["CreationStone"] = CreationStone,
        ["LabItemChoiceTicket"] = LabItemChoiceTicket,
        ["WonderCrate"] = WonderCrate,
        ["CharmToken"] = Seal,
        ["CombineCharmTicket"] = CombineCharmTicket,
        ["TreasureMap"] = TreasureMap,
    };

    public static IEnumerable<Icon> Pictures() => All.Select(i => Icon.Of("Item/" + i.Key, i.Value));
}
