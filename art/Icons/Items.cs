using SkiaSharp;
using static Art.Form;
using static Art.Icons.Shapes;
using static Art.Icons.Matter;

namespace Art.Icons;

/// <summary>What the player owns and counts. Each has an outline of its own, so that none is told apart by colour alone.</summary>
static class Items
{
    // ---- coins and stones
    public static Figure Coins() => One("Gold")
        .Fill("#ffd25e>#e0802a", Oval(14, 22, 30, 20, -8), Skin.Steel).Fill("#fff0a0>#ffb52e", Oval(14, 15, 30, 19, -8), Skin.Soft).On("#e8902a", Oval(14, 15, 22, 12.5f, -8), 0, 2.6f)
        .Fill("#ffd25e>#e0802a", Oval(-6, -3, 37, 37), Skin.Steel).Fill("#fff0a0>#ffb52e", Oval(-10, -7, 36, 36), Skin.Gloss).On("#f09a2a", Oval(-10, -7, 27, 27), 0, 3.4f)
        .Fill("#ffe27a>#f59a2a", Star(-10, -6, 19, 5, .56f, -96, true), Skin.Gloss, 1.8f).Done();

    public static Figure Gem() => One("Gem").Halo("#ff8ad8", 0, 0, 46, .35f)
        .Fill("#ffb0ee>#d53fc0", "-24,-34! 22,-34! 42,-8! 0,42! -42,-8!", Skin.Gloss)
        .On("#ffe3fb>#ff9fe6", "-24,-34! 22,-34! 14,-9! -16,-9!").On("#ff8fe2>#f05fcf", "-16,-9! 14,-9! 0,42!").On("#b02fb0>#8a2a9f", "14,-9! 42,-8! 0,42!").On("#ff9fe0>#c23fb8", "22,-34! 42,-8! 14,-9!").On("#ffd0f6>#e55fcf", "-24,-34! -42,-8! -16,-9!")
        .On("#ffffff", "-20,-30! -4,-30! -12,-14! -17,-14!", 0, .85f).Done();

    public static Figure Coin() => One("Coin")
        .Fill("#7f9cf0>#4353b8", Hexagon(1, 4, 42), Skin.Steel).Fill("#f4fbff>#9cc0f6", Hexagon(-3, -3, 41), Skin.Gloss).On("#5f84dc", Hexagon(-3, -3, 32), 0, 3.2f)
        .Fill("#a89cff>#5a48cc", "-20,9! -14,-6 -8,-18 -18,-24! -2,-30 8,-16 13,8! -3,13", Skin.Soft, 2.4f).Fill("#a89cff>#5a48cc", "-30,12 -18,7 -3,11 13,6 24,10! 14,20 -4,23 -22,20", Skin.Soft, 2.4f).Fill(StarGold, Star(-2, 5, 8, 5, .55f, -84, true), Skin.Gloss, 1.8f).Done();

    public static Figure LuckyCoin()
    {
        var p = One("LuckyCoin").Fill("#3fa85f>#1f6f5a", Star(3, 4, 43, 12, .88f, 0, true), Skin.Steel).Fill("#f8ffc8>#c2e86a", Star(-2, -2, 42, 12, .88f, 0, true), Skin.Gloss);
        return p.Fill("#7fe07a>#1f9a62", Clover(-2, -3, 1), Skin.Gloss, 2.4f).Done();
    }
    /// <summary>Four hearts whose points meet: gaps between them, a notch in each.</summary>
    public static SKPath Clover(float x, float y, float size) => Shapes.Round(Blob("0,1! -13,-8 -17.5,-20 -12,-29 -5,-29 0,-20! 5,-29 12,-29 17.5,-20 13,-8"), 4, 0, 0).Turn(45, 0, 0).Plus(Oval(0, 0, 5, 5)).Size(size, size, 0, 0).Move(x, y);

    public static Figure BlackCoin() => One("BlackCoin")
        .Fill("#5a3f86>#2f1f55", Chip("0,-40 44,4 4,48 -38,4", 16), Skin.Steel).Fill("#9a7cd0>#4c3488", Chip("-3,-46 41,-3 -3,41 -46,-3", 16), Skin.Gloss).On("#ffa8dc", Chip("-3,-35 30,-3 -3,29 -36,-3", 12), 0, 3)
        .Fill("#ff9fd0>#c02f8a", Oval(-3, 3, 18, 17), Skin.Gloss, 2.6f).On("#8a1a6a", Curve("2,-14 -5,2 1,20"), 0, 2.4f, .8f).Glint(-11, -3, 3, 5).Fill("#c8ff8a>#3fae5f", Form.Leaf(-2, -14, 16, -24, 11, -2), Skin.Gloss, 2.2f).Done();

    public static Figure Whetstone() => One("Stone")
        .Fill("#8a92e4>#545cb4", "-46,4! 14,28! 14,50! -46,24!", Skin.Soft, 2.8f).Fill("#6a70c8>#3f4494", "14,28! 44,4! 44,24! 14,50!", Skin.Soft, 2.8f).Fill("#eef8ff>#a0bcf6", "-46,4! -16,-18! 44,4! 14,28!", Skin.Gloss, 2.8f).On("#6f8ce0", Curve("-28,4 18,22"), 0, 3, .8f).On("#6f8ce0", Curve("-18,-3 28,14"), 0, 3, .8f)
        .Fill("#ffffff>#b0c4f4", "-14,12! 2,-16! 24,-38! 34,-28! 14,-4!", Skin.Gloss, 2.8f).On("#7f94dc", "-14,12! 34,-28! 14,-4!", 0, .55f).Fill(Gold, Taper("18,-44 40,-22", 9), Skin.Steel, 2.6f).Fill("#ff9a8a>#c8304f", Taper("34,-38 46,-50", 10), Skin.Soft, 2.6f).Fill("#ffffff>#ffe27a", Spark(-16, 8, 17), Skin.Flat, 2.2f).Fill("#ffffff>#ffe27a", Spark(-34, -16, 9), Skin.Flat, 2).Done();

    public static Figure SoulStone() => One("SoulStone").Halo("#6ffff0", 0, 2, 50, .55f)
        .Fill("#e8fff8>#5fd8d8", "20,-24 30,-36 22,-50! 42,-42 42,-22 32,-10", Skin.Jelly, 2.6f).Fill("#d0fff4>#3fc0cc>#2a7fb0", "-8,-34 18,-30 36,-8 38,18 18,38 -14,40 -38,24 -40,0 -28,-24", Skin.Jelly).On("#ffffff", Oval(-2, 6, 24, 18), 8, 0, .55f)
        .Eye(-14, 6, 14, 16, "#000000", Mood.Shut).Eye(13, 6, 13, 16, "#000000", Mood.Shut).Mouth(0, 17, 9).Blush(-24, 17, 6).Blush(23, 17, 5.5f).Done();

    public static Figure EngraveStone() => One("EngraveStone")
        .Fill("#f0a8a8>#b05a84", "-30,-36! 20,-44! 42,-12! 32,34! -20,42! -42,8!", Skin.Soft, 3.2f).On("#ffe0d4>#f8b8ae", "-30,-36! 20,-44! 14,-28! -24,-22!").On("#f8c0b4>#d88498", "-30,-36! -24,-22! -30,6! -42,8!").On("#8a3a70>#6a2860", "42,-12! 32,34! 22,24! 30,-8!").On("#a04878>#7a2f66", "32,34! -20,42! -16,30! 22,24!").On("#e898a0", "20,-44! 42,-12! 30,-8! 14,-28!")
        .On("#ffd08a", Star(0, 1, 28, 5, .5f, -94), 6, 0, .8f).On("#74205a", Star(0, 1, 21, 5, .5f, -94), 0, 10).On("#fff6b8", Star(0, 1, 21, 5, .5f, -94), 0, 4.8f).Done();

    public static Figure Splinter() => One("BreakStone").Halo("#ff9ad0", 2, 0, 52, .6f)
        .Shard(-22, 34, -44, -4, 16, "#ffe8b0>#ff8f7a>#d84aa0").Shard(14, 38, 42, 12, 16, "#ffe8b0>#ff8f7a>#d84aa0").Fill("#fff0b8>#ff9a6a>#d8409a", "30,-50! 34,-8! 12,34! -8,46! -26,34! -22,-4!", Skin.Gloss, 3.2f).On("#ffffff", "30,-50! -22,-4! -26,34! -8,46! -4,2!", .3f, .55f).On("#a81f80", "30,-50! 34,-8! 12,34! -8,46! 8,6!", .3f, .35f)
        .Fill("#ffffff>#fff0a0", Star(1, 6, 17, 5, .52f, -70), Skin.Flat, 2.4f).Done();

    public static Figure CreationStone() => One("CreationStone").Halo("#ffe0a0", 0, 0, 50, .4f)
        .Fill("#ffd0a8>#f08a9a", "-34,-18 -14,-36 12,-32 34,-22 42,2 32,28 6,38 -22,34 -42,18 -44,-4", Skin.Gloss).On("#8fe0ff>#5f8af0", Taper("-44,-10 -20,-24 4,-14 8,8 -10,18 -24,6 -14,-6", 16, 14, 12, 10, 7)).On("#fff09a>#ffb52e", Taper("6,-40 28,-18 28,10 10,30 -14,40", 8, 13, 13, 12, 8)).On("#c8f48a>#4fb86a", Taper("44,-4 44,20 22,40", 10, 10, 8)).Seam("-30,24 -16,30 0,28", 2.6f).Glint(-24, -14, 4, 7, 40).Fill("#ffffff>#ffe27a", Spark(34, -36, 12), Skin.Flat, 2.2f).Done();

    public static Figure LightCrystal() => One("LightCrystal").Halo("#fff0a0", 0, -8, 54, .8f)
        .Fill(Gold, "-30,26! 30,26! 22,42! -22,42!", Skin.Steel).Shard(-10, 30, -28, -10, 17, "#fff4b0>#ffb03a>#e8782a").Shard(10, 30, 29, -4, 17, "#fff4b0>#ffb03a>#e8782a").Fill("#fffce0>#ffd04a>#f08a2a", "0,-50! 17,-28! 15,30! 0,36! -15,30! -17,-28!", Skin.Gloss).On("#ffffff", "0,-50! -17,-28! -15,30! -3,34! -3,-24!", 0, .85f).On("#ff9a3a", "0,-50! 17,-28! 15,30! 4,34! 4,-22!", 0, .4f).Fill(Gold, Taper("-30,28 0,34 30,28", 9), Skin.Steel, 2.6f).Done();

    public static Figure Exp() => One("Exp").Halo("#8fd0ff", 0, 0, 50, .6f)
        .Fill("#e0f8ff>#4f88f5", Star(0, 1, 46, 4, .5f, -90, true), Skin.Gloss).On("#ffffff", Star(0, 1, 22, 4, .5f, -90, true), 3, 0, .95f).Fill("#ffffff>#a8d8ff", Spark(30, -32, 11), Skin.Flat, 2.2f).Fill("#ffffff>#a8d8ff", Spark(-32, 32, 9), Skin.Flat, 2).Done();

    // ---- tokens and eggs
    public static Figure BingoToken() => One("BingoToken")
        .Fill("#ff9f7a>#e0405f", Oval(0, 0, 42, 42), Skin.Gloss).Fill("#ffffff>#ffe9dc", Oval(2, 3, 25, 25), Skin.Soft, 2).On("#5a2a66", Curve("-8,-9 12,-9 2,18"), 0, 7.5f).Done();

    public static Figure Dice() => One("OptionToken").Halo("#a8e8ff", 0, 0, 50, .5f)
        .Fill("#8fc8ff>#5f6ff0", Chip("0,-10 38,-26 36,20 0,42", 8), Skin.Jelly).On("#ffffff", "6,-2! 32,-14! 31,14! 6,30!", 5, .4f).On("#ffffff", Oval(12, 8, 4.4f, 6.4f, -20)).On("#ffffff", Oval(26, -8, 4.4f, 6.4f, -20)).On("#ffffff", Oval(25, 14, 4.4f, 6.4f, -20)).On("#ffffff", Oval(12, 26, 4.4f, 6.4f, -20))
        .Fill("#c0ecff>#7f98f8", Chip("0,-10 0,42 -36,20 -38,-26", 8), Skin.Jelly).On("#ffffff", "-32,-18! -6,-4! -6,32! -31,16!", 5, .5f).On("#ffffff", Oval(-18, 8, 7, 9, 20))
        .Fill("#f4ffff>#b0e0ff", Chip("0,-44 38,-26 0,-8 -38,-26", 8), Skin.Gloss).On("#6a7af0", Oval(-15, -26, 6, 4)).On("#6a7af0", Oval(15, -26, 6, 4)).On("#6a7af0", Oval(0, -26, 6, 4)).Done();

    const string Shell = "0,-46 23,-26 35,6 24,34 0,42 -24,34 -35,6 -23,-26";
    public static Figure Egg()
    {
        var p = One("SummonToken").Halo("#a8ffd8", 0, 0, 50, .45f).Fill("#fffdf0>#ffdca8", Blob(Shell), Skin.Soft);
        for (int r = 0; r < 3; r++) for (int i = 0; i < 5; i++) { float x = (i - 2 + r % 2 * .5f) * 17 - (r % 2 == 0 ? 0 : 0), y = 10 + r * 12; p.On(r % 2 == 0 ? "#8ff0d0>#2fa8a0" : "#b8ffd8>#4fc0b0", Blob($"{Num(x - 9)},{Num(y - 8)}! {Num(x + 9)},{Num(y - 8)}! {Num(x + 8)},{Num(y + 2)} {Num(x)},{Num(y + 9)}! {Num(x - 8)},{Num(y + 2)}")).On("#1f7f88", Curve($"{Num(x - 9)},{Num(y - 6)} {Num(x - 6)},{Num(y + 4)} {Num(x)},{Num(y + 9)} {Num(x + 6)},{Num(y + 4)} {Num(x + 9)},{Num(y - 6)}"), 0, 1.8f, .6f); }
        return p.On("#ffffff", Oval(-13, -20, 5, 9, 24), .5f, 0, .95f).Jewel(Rose, 2, -12, 10, 2.4f).Done();
    }

    public static Figure TwilightEgg() => One("SummonChaosTicket").Halo("#ffd0a0", -8, 0, 48, .6f).Halo("#b08aff", 12, 4, 46, .6f)
        .Fill("#fff6b8>#ffc04a", Blob(Shell), Skin.Gloss).On("#8f6ae8>#3f2c8a", "4,-50! 50,-50! 50,50! -4,50! 8,22 -8,2 8,-18").Fill("#ffffff>#fff0b0", Star(-16, 6, 12, 8, .6f), Skin.Soft, 2.2f).Fill("#ffffff>#d8c8ff", Moon(16, 8, 12), Skin.Soft, 2.2f).On("#ffffff", Oval(-14, -20, 4.4f, 8, 24), .5f, 0, .95f).Done();

    public static Figure Seal() => One("CharmToken")
        .Fill("#8f86f8>#4f42c0", "-20,8! -30,48! -14,38! -2,48! 2,10!", Skin.Cloth).Fill("#a89cff>#5a4acc", "0,10! 4,48! 16,38! 30,46! 20,8!", Skin.Cloth).Fill("#ff8fa0>#d02858", Puff(0, -10, 36, 35, 11, 4), Skin.Gloss).Fill("#ff9fae>#d83462", Oval(0, -10, 24, 24), Skin.Soft, 2.2f)
        .On("#8a1240", Shapes.Ring(0, -4, 13, 5), 0, 0, .8f).On("#8a1240", "0,-28! 8,-20! 0,-11! -8,-20!", 0, .8f).On("#ffd8dc", Curve("-9,-8 -4,-14"), 0, 2, .9f).Done();

    // ---- tickets
    const float Tilt = -14;
    static SKPath On(SKPath p) => p.Turn(Tilt, 0, 0).Move(-1, -3);
    static Part Ticket(string name, string under, string face, string line) => One(name)
        .Fill(under, Blob("-44,-26! 44,-26! 44,-8! 36,0 44,8! 44,26! -44,26! -44,8! -36,0 -44,-8!").Turn(Tilt, 0, 0).Move(4, 8), Skin.Cloth).Fill(face, On(Blob("-47,-29! 47,-29! 47,-9! 38,0 47,9! 47,29! -47,29! -47,9! -38,0 -47,-9!")), Skin.Cloth).On(line, On(Dashes(Box(-33, -22, 66, 44, 6), 4, 3)), 0, 2.8f);
    static Part Wand(this Part p, float x = 0, float y = 0, string star = StarGold) => p.Fill(Wood, On(Taper($"{Num(x - 20)},{Num(y + 12)} {Num(x + 6)},{Num(y - 3)}", 6)), Skin.Soft, 2.2f).Fill(star, On(Star(x + 12, y - 5, 14, 5, .52f, -80, true)), Skin.Gloss, 2.4f);
    /// <summary>A white glove that points: the player chooses.</summary>
    static Part Hand(this Part p, float x = 22, float y = 24, float size = 1)
    {
        SKPath At(SKPath q) => q.Size(size, size, 0, 0).Move(x, y);
        return p.Fill("#8f86f8>#4f42c0", At(Box(-6, 16, 24, 10, 4).Turn(-12, 0, 0)), Skin.Soft, 2.4f).Fill("#ffffff>#e4dcf8", At(Taper("-2,8 -14,-16", 10, 9).Plus(Taper("-16,2 -4,12", 8)).Plus(Blob("-8,0 2,-8 18,-4 22,8 16,20 -2,20 -10,12"))), Skin.Soft, 2.8f).Seam($"{Num(x + 4 * size)},{Num(y - 6 * size)} {Num(x + 6 * size)},{Num(y + 3 * size)}", 1.8f).Seam($"{Num(x + 12 * size)},{Num(y - 5 * size)} {Num(x + 13 * size)},{Num(y + 3 * size)}", 1.8f);
    }
    public static Figure StageEquipTicket() => Ticket("StageEquipTicket", "#4fae5f>#23745a", "#f0ffd8>#a8e48a", "#3f9f5a").Wand().Done();
    public static Figure HighEquipTicket() => Ticket("HighEquipTicket", "#8a5ae0>#4f2f9f", "#f8ecff>#cda6fa", "#8a50d8").Wand().Fill("#ffffff>#ffe27a", On(Spark(-22, -10, 7)), Skin.Flat, 1.8f).Done();
    public static Figure SpecialEquipTicket() => Ticket("SpecialEquipTicket", "#d8690f>#9a3f1f", "#fffbd0>#ffb93a", "#d8741a").Wand(0, 0, "#ffd0d8>#f0386a").Fill("#ffffff>#fff0a0", On(Spark(-22, -10, 7).Plus(Spark(26, 11, 6))), Skin.Flat, 1.8f).Done();
    public static Figure LastEquipTicket() => Ticket("LastEquipTicket", "#ffc23a>#d8741a", "#ffffff>#ffeef4>#d8ecff", "#f0a032").Halo("#ffe27a", 8, -8, 34, .8f).Wand(0, 0).Fill("#ffffff>#ff9fe0", On(Spark(-24, -10, 8)), Skin.Flat, 1.8f).Fill("#ffffff>#8fe0ff", On(Spark(27, 11, 7)), Skin.Flat, 1.8f).Done();
    public static Figure CombineEquipTicket()
    {
        var p = One("CombineEquipTicket"); const string left = "-47,-27! -5,-27! 1,-17! -6,-8! 2,2! -6,12! 0,27! -47,27! -47,9! -38,0 -47,-9!", right = "8,-27! 47,-27! 47,-9! 38,0 47,9! 47,27! 13,27! 7,12! 15,2! 7,-8! 14,-17!";
        p.Fill("#8a5ae0>#4f2f9f", On(Blob(left)).Turn(-6, 0, 0).Move(0, 10), Skin.Cloth).Fill("#8a5ae0>#4f2f9f", On(Blob(right)).Turn(6, 0, 0).Move(7, 6), Skin.Cloth).Fill("#fff0ff>#dca8fa", On(Blob(left)).Turn(-6, 0, 0).Move(-4, 2), Skin.Cloth).Fill("#fff0ff>#dca8fa", On(Blob(right)).Turn(6, 0, 0).Move(3, -2), Skin.Cloth);
        return p.Fill(Wood, Taper("-32,18 -14,8", 6), Skin.Soft, 2.2f).Fill(StarGold, Star(22, -12, 15, 5, .52f, -80, true), Skin.Gloss, 2.4f).Fill("#ffffff>#ffe27a", Spark(1, -34, 9), Skin.Flat, 2).Done();
    }
    public static Figure CombineCharmTicket() => Ticket("CombineCharmTicket", "#5f7fe0>#34429a", "#ffffff>#c8d8fa", "#6a84d8").Fill(Silver, On(Shapes.Ring(0, 7, 15, 6)), Skin.Steel, 2.4f).Fill("#ffffff>#5fb0ff>#3f6ae0", On(Blob("-8,-20! 8,-20! 14,-12! 0,1! -14,-12!")), Skin.Gloss, 2.4f).Fill("#ffffff>#8fe0ff", On(Spark(26, -8, 7)), Skin.Flat, 1.8f).Done();
    public static Figure EquipChoiceTicket() => Ticket("EquipChoiceTicket", "#d86a4a>#8f3450", "#fff4e0>#ffc89a", "#e07a4a").Wand(-10, -3).Hand().Done();
    public static Figure SummonChoiceTicket() => Ticket("SummonChoiceTicket", "#2f9fa0>#1f5f86", "#e8fff4>#9fe6d8", "#2f9f9f").Fill("#fffdf0>#ffd8a0", On(Blob(Shell).Size(.46f, .46f, 0, 0).Move(-12, 0)), Skin.Soft, 2.4f).On("#2fa8a0", On(Star(-16, -4, 5, 5, .55f)).Plus(On(Star(-8, 8, 6, 5, .55f)))).Hand().Done();
    public static Figure LabItemChoiceTicket() => Ticket("LabItemChoiceTicket", "#4f7ae0>#2f4fa8", "#e8f8ff>#a4d0fa", "#4a86e0").Fill("#f4ffff>#c0e0f4", On(Blob("-17,-18! -7,-18! -7,-6 4,11 0,17 -24,17 -28,11 -17,-6")), Skin.Gloss, 2.4f).On("#c8ff9a>#3fb87a", On(Box(-34, 3, 44, 20))).Hand().Done();
    public static Figure NameChangeTicket() => Ticket("NameChangeTicket", "#c98a4a>#7a4a3c", "#fffaf0>#ffdcb0", "#d99a5a").On("#5a6ad8", On(Curve("-28,10 -20,2 -16,11 -8,3 -4,11 6,6")), 0, 3.6f).Fill("#ffffff>#8fb8f8", Form.Leaf(8, 8, 40, -46, 24, 5), Skin.Soft, 2.8f).Seam("12,0 36,-38", 2.4f).Fill("#5f4a7a>#3a2a52", Taper("3,16 10,5", 3, 5), Skin.Soft, 2).Done();

    // ---- once more from the start
    static Part Again(string name, string paint)
    {
        var p = One(name); string pts = string.Join(' ', Enumerable.Range(0, 13).Select(i => { float a = (-50 + 285f * i / 12) * MathF.PI / 180; return $"{Num(MathF.Cos(a) * 37)},{Num(MathF.Sin(a) * 37)}"; })); float e = -50 * MathF.PI / 180;
        return p.Fill(paint, Taper(pts, 13).Plus(Blob("-20,-4! 0,20! 16,-8!").Turn(214, 0, 0).Move(MathF.Cos(e) * 37 - 1, MathF.Sin(e) * 37 - 2)), Skin.Gloss);
    }
    public static Figure LuckyReset() => Again("LuckyReset", "#fff09a>#ffab2e").Fill("#8fe87a>#1f9a62", Clover(0, 1, .82f), Skin.Gloss, 2.6f).Done();
    public static Figure JarReset() => Again("JarReset", "#a8ecff>#3f94f0").Fill("#f0b078>#b0605a", "-9,-16! 9,-16! 10,-11 20,0 19,13 11,22 -11,22 -19,13 -20,0 -10,-11", Skin.Gloss, 2.6f).On("#7fd8d0>#3f9fb0", "-22,0 0,4 22,0! 22,7! 0,11 -22,7!").Fill("#ffcf9a>#c9785f", Box(-12, -22, 24, 8, 3), Skin.Soft, 2.4f).Done();
    public static Figure LoginReset() => Again("LoginReset", "#ffb0a0>#e8486a").Fill(Cream, Box(-19, -15, 38, 35, 5), Skin.Soft, 2.6f).On("#8f86f8>#5f50cf", Box(-22, -18, 44, 13)).Fill(Silver, Taper("-9,-20 -9,-11", 4.6f), Skin.Steel, 2).Fill(Silver, Taper("9,-20 9,-11", 4.6f), Skin.Steel, 2).Fill(StarGold, Star(0, 7, 11, 5, .56f, -90, true), Skin.Gloss, 2.2f).Done();

    public static Figure TreasureMap() => One("TreasureMap")
        .Fill("#fff2cf>#e8b878", "-42,-24! -14,-34! 14,-24! 42,-34! 40,26! 14,36! -14,26! -40,36!", Skin.Cloth).On("#d99a5a", "-14,-36! 14,-26! 14,38! -14,28!", 0, .35f).On("#7fc8d8", Oval(-32, -16, 12, 9), 1, 0, .8f).On("#b86a3a", Dashes("-30,18 -20,4 -8,8 4,-4", 5, 4), 0, 4).On("#e03f4f", Taper("10,-18 30,6", 8)).On("#e03f4f", Taper("30,-18 10,6", 8)).Done();

    // ---- boxes
    public static Part Box_(string name, string wood, string metal) => One(name)
        .Fill(wood, "-38,-6! 36,-6! 34,36! -35,36!", Skin.Cloth).Seam("-36,12 0,13 34,12", 2.4f).Fill(wood, "-42,-4! -41,-24 -27,-40 25,-40 39,-24 40,-4!", Skin.Soft)
        .Fill(metal, "-33,-37 -20,-40! -20,36! -34,36!", Skin.Steel, 2.2f).Fill(metal, "18,-40! 31,-37 33,36! 18,36!", Skin.Steel, 2.2f).Fill(metal, Box(-44, -9, 87, 11, 3), Skin.Steel, 2.2f);
    public static Figure WaitBox() => Box_("WaitBox", "#e0a47a>#8a5650", Silver).Fill(Silver, Oval(-1, -2, 20, 20), Skin.Steel, 2.8f).Fill("#ffffff>#e4ecff", Oval(-1, -2, 14.5f, 14.5f), Skin.Soft, 2).On("#3f4a9a", Curve("-1,-11 -1,-2 6,2"), 0, 3.6f).On("#e0405f", Oval(-1, -2, 2.2f, 2.2f)).Done();
    public static Figure LevelBox() => Box_("LevelBox", "#a89af8>#5f4cc8", Gold).Fill("#ffffff>#8fe87a>#2fae6a", "-1,-34! 21,-8! 9,-8! 9,18! -11,18! -11,-8! -23,-8!", Skin.Gloss, 3).Done();
    public static Figure Vorcrate() => One("Vorcrate").Halo("#ffe27a", 0, -12, 50, .5f)
        .Fill("#f0b078>#a8624a", Box(-38, -26, 76, 66, 4), Skin.Soft).Seam("-36,-5 36,-5", 2.6f).Seam("-36,18 36,18", 2.6f).Fill("#ffcf98>#c47a54", Taper("-30,32 30,-18", 10), Skin.Soft, 2.4f).Fill("#ffcf98>#c47a54", Box(-42, -32, 84, 13, 3), Skin.Soft, 2.6f).Fill("#ffcf98>#c47a54", Box(-42, 32, 84, 12, 3), Skin.Soft, 2.6f)
        .Fill(StarGold, Star(0, 4, 30, 5, .58f, -90, true), Skin.Gloss, 2.8f).On("#a8481f", Taper("-7,-3 0,-11 8,-5 1,3 0,9", 5.4f)).On("#a8481f", Oval(0, 17, 3.4f, 3.4f)).Done();

    /// <summary>Hat boxes: each adds something to the one before.</summary>
    public static Figure LimitBox(int step)
    {
        var (side, ribbon) = step switch { 1 => ("#b8f08a>#3fa868", "#fff6d8>#ffd08a"), 2 => ("#a0e4ff>#3f80e8", "#fff6d8>#ffd08a"), 3 => ("#dcaaff>#7f42d0", "#ffe27a>#f5a030"), 4 => ("#ffe88a>#f0902a", "#ff9f98>#d42f56"), _ => ("#ffffff>#ffe4f0>#cfe4ff", "#ffe27a>#f5a030") };
        var p = One("LimitBox" + step); if (step > 3) p.Halo(step == 4 ? "#ffd25e" : "#ffc0f0", 0, 0, 52, .7f);
        p.Fill(side, "-36,-10! 36,-10! 34,28 16,40 -16,40 -34,28", Skin.Soft); for (int i = -2; i < 3; i++) if (i != 0) p.On("#ffffff", Taper($"{i * 15},-12 {i * 14},46", 5), 0, 0, .35f);
        p.Fill(ribbon, "-8,-6! 8,-6! 7,43! -7,43!", Skin.Soft, 2.2f).Fill(side, "-42,-22! 42,-22! 42,-6! 20,4 -20,4 -42,-6!", Skin.Soft).Fill(side, Oval(0, -22, 42, 14), Skin.Gloss).Fill(ribbon, "-9,-35! 9,-35! 9,5! -9,5!", Skin.Soft, 2.2f);
        if (step > 1) p.Fill(ribbon, "0,-24! -10,-44 -32,-46 -30,-28 -14,-22", Skin.Gloss, 2.6f).Fill(ribbon, "0,-24! 10,-44 32,-46 30,-28 14,-22", Skin.Gloss, 2.6f);
        if (step > 2) p.Fill(step == 4 ? Blue : Rose, step == 5 ? Star(0, -26, 14, 9, .64f) : Oval(0, -26, 8, 8), Skin.Gloss, 2.6f); else p.Fill(ribbon, Oval(0, -25, 7, 6), Skin.Gloss, 2.4f);
        if (step > 3) p.Fill("#ffffff>#ffe27a", Spark(-38, 32, 10).Plus(Spark(40, 14, 9)), Skin.Flat, 2); if (step > 4) p.Fill("#ffffff>#ff9fe0", Spark(38, -42, 10).Plus(Spark(-42, -36, 8)), Skin.Flat, 2);
        return p.Done();
    }

    public static readonly Dictionary<string, Func<Figure>> All = new()
    {
        ["Gold"] = Coins, ["Dia"] = Gem, ["Stone"] = Whetstone, ["SoulStone"] = SoulStone, ["BingoToken"] = BingoToken, ["OptionToken"] = Dice, ["SummonToken"] = Egg, ["Coin"] = Coin, ["LuckyCoin"] = LuckyCoin, ["EngraveStone"] = EngraveStone, ["BreakStone"] = Splinter, ["BlackCoin"] = BlackCoin,
        ["StageEquipTicket"] = StageEquipTicket, ["HighEquipTicket"] = HighEquipTicket, ["SpecialEquipTicket"] = SpecialEquipTicket, ["LastEquipTicket"] = LastEquipTicket, ["CombineEquipTicket"] = CombineEquipTicket, ["EquipChoiceTicket"] = EquipChoiceTicket, ["SummonChaosTicket"] = TwilightEgg, ["SummonChoiceTicket"] = SummonChoiceTicket,
        ["LuckyReset"] = LuckyReset, ["JarReset"] = JarReset, ["LoginReset"] = LoginReset, ["NameChangeTicket"] = NameChangeTicket, ["WaitBox"] = WaitBox, ["LimitBox1"] = () => LimitBox(1), ["LimitBox2"] = () => LimitBox(2), ["LimitBox3"] = () => LimitBox(3), ["LimitBox4"] = () => LimitBox(4), ["LimitBox5"] = () => LimitBox(5), ["LevelBox"] = LevelBox,
        ["LightCrystal"] = LightCrystal, ["CreationStone"] = CreationStone, ["LabItemChoiceTicket"] = LabItemChoiceTicket, ["Vorcrate"] = Vorcrate, ["CharmToken"] = Seal, ["CombineCharmTicket"] = CombineCharmTicket, ["TreasureMap"] = TreasureMap,
    };
    public static IEnumerable<Icon> Pictures() => All.Select(i => Icon.Of("Item/" + i.Key, i.Value));
}
