using Art.Cast;
using Art.Cast.Companions;
using static Art.Icons.Matter;
using static Art.Icons.Shapes;

namespace Art.Icons;

/// <summary>What the shop sells, 200 units wide: a parcel with its seal, and before it what it holds. Costumes stand upright.</summary>
static partial class Wares
{
    const float Wide = 200, Tall = 124;

    static Part Put(this Part p, Figure icon, float x, float y, float size, float turn = 0)
    {
        var f = Icon.Fit(icon);
        if (turn != 0)
            foreach (var q in f.Parts)
                q.Lean(turn);
        return p.Stamp(f, size / 100, x, y);
    }

    static Part Put(this Part p, string item, float x, float y, float size, float turn = 0) => p.Put(Items.All[item](), x, y, size, turn);

    static Part Sparks(this Part p, params float[] xyr)
    {
        for (int i = 0; i < xyr.Length; i += 3)
            p.Fill("#ffffff>#ffe27a", Spark(xyr[i], xyr[i + 1], xyr[i + 2]), Skin.Flat, 2.2f);
        return p;
    }

    const string Wax = "#fffdf4>#ffe4c0";

    static readonly Dictionary<string, Func<Part>> Packs = new()
    {
        ["GrowthPack"] = () =>
            One("GrowthPack")
                .Parcel("#b0ec8a>#3fa468", "#fff6d0>#ffc85a")
                .Seal(Wax, q =>
                    q.Fill("#8fe07a>#2f9f5a", Taper("0,14 0,-2", 5), Skin.Soft, 2)
                        .Fill("#b8f07a>#3fae5a", Form.Leaf(0, 0, -16, -13, 12, 2), Skin.Gloss, 2.2f)
                        .Fill("#b8f07a>#3fae5a", Form.Leaf(0, 0, 16, -15, 12, -2), Skin.Gloss, 2.2f)
                )
                .Put("Gold", -66, 26, 50)
                .Put("Stone", 66, 30, 50)
                .Sparks(-78, -24, 9, 76, -22, 11),
        ["LuckyPack"] = () =>
            One("LuckyPack")
                .Parcel("#fff0a0>#f0a83a", "#a8f08a>#2f9f5f")
                .Seal(Wax, q => q.Fill("#a0f07a>#1f9a5a", Items.Clover(0, 0, .68f), Skin.Gloss, 2.2f))
                .Put("LuckyCoin", -66, 26, 50)
                .Put("LuckyReset", 66, 28, 48)
                .Sparks(-78, -22, 10, 76, -20, 9),
        ["LovePack"] = () =>
            One("LovePack")
                .Parcel("#ffc8dc>#f0689a", "#ffffff>#ffd8e4")
                .Seal(Wax, q => q.Fill("#ff9fb4>#e83060", Heart(0, 1, 19), Skin.Gloss, 2.2f))
                .Put("Dia", -66, 28, 50)
                .Put("BingoToken", 66, 28, 46)
                .Put(Lab.Stat("Health"), -70, -26, 22, -14)
                .Put(Lab.Stat("Health"), 72, -22, 18, 14),
        ["LegendPack"] = () =>
            One("LegendPack")
                .Parcel("#dcaaff>#7a40d0", "#ffe98a>#f0a032", 1)
                .Seal(Wax, q =>
                    q.Fill(Gold, "-17,-9! -9,0 0,-15! 9,0 17,-9! 13,13! -13,13!", Skin.Gloss, 2.4f)
                        .Fill(Red, Oval(0, 6, 3.4f, 3.8f), Skin.Gloss, 1.6f)
                )
                .Put(Staffs.Make(12), -66, 10, 72)
                .Put(HatRack.Make(12), 66, 24, 58)
                .Sparks(-82, -34, 9, 80, -22, 11),
        ["ChaosPack"] = () =>
            One("ChaosPack")
                .Parcel("#8a78e0>#3a2c90", "#ffd88a>#f08a5a")
                .Seal("#fff6c0>#ffc04a", q =>
                    q.On("#7a5ae0>#4a2ca0", "0,-40! 40,-40! 40,40! 0,40! 5,18 -5,0 5,-18")
                        .Fill("#ffffff", Star(-10, 0, 8, 8, .6f), Skin.Flat, 1.8f)
                        .Fill("#ffffff", Moon(11, 0, 9), Skin.Flat, 1.8f)
                )
                .Put("SummonChaosTicket", -66, 22, 56)
                .Put("OptionToken", 66, 28, 48)
                .Sparks(-80, -30, 9, 78, -20, 10),
        ["BeginnerPack"] = () =>
            One("BeginnerPack")
                .Parcel("#a0dcff>#3f80e0", "#fff6d0>#ffc85a")
                .Seal(Wax, q =>
                    q.Fill("#a89cff>#5a48cc", "-12,9! -8,-4 -4,-12 -11,-16! 0,-19 8,-8 11,9! 0,12", Skin.Soft, 2.2f)
                        .Fill("#a89cff>#5a48cc", Taper("-17,11 0,14 17,10", 7), Skin.Soft, 2.2f)
                        .Fill(StarGold, Form.Star(0, 7, 5.6f, 5, .55f, -90, true), Skin.Flat, 1.6f)
                )
                .Put("SummonToken", -64, 24, 54)
                .Pig(66, 49, .40f)
                .Sparks(-80, -28, 10, 80, -24, 9),
        ["FreePack"] = () =>
            One("FreePack")
                .Parcel(Kraft, "#ffb0a0>#e04a68")
                .Seal(Wax, q =>
                    q.Fill("#ff9fa0>#dc3f60", "0,0! -10,-11 -19,-8 -17,6 -9,8", Skin.Gloss, 2.2f)
                        .Fill("#ff9fa0>#dc3f60", "0,0! 10,-11 19,-8 17,6 9,8", Skin.Gloss, 2.2f)
                        .Fill("#ff9fa0>#dc3f60", Oval(0, 0, 5, 5), Skin.Gloss, 2)
                )
                .Put("Coin", -66, 28, 46)
                .Put("StageEquipTicket", 66, 28, 52),
        ["SurprisePack"] = () =>
            One("SurprisePack")
                .Parcel("#c8a0ff>#6a3cc8", "#a8f4e8>#2fa8a8")
                .Seal(StarGold, q => q.On("#a8481f", Taper("-8,-6 0,-14 9,-7 1,2 0,7", 5.6f)).On("#a8481f", Oval(0, 15, 3.4f, 3.4f)))
                .Put("HighEquipTicket", -66, 28, 52)
                .Put("BingoToken", 66, 28, 44)
                .Sparks(-78, -24, 10, 76, -24, 12),
        ["Option"] = () =>
            One("Option")
                .Put("OptionToken", -42, 8, 74, -8)
                .Put("OptionToken", 24, 16, 66, 12)
                .Put("LuckyCoin", 70, 30, 44)
                .Sparks(-8, -40, 12, 58, -28, 9),
        ["Achieve"] = () =>
            One("Achieve")
                .Put(Menu.Rank(), 0, -2, 108)
                .Put("Dia", -64, 30, 46)
                .Put("LastEquipTicket", 64, 32, 50)
                .Sparks(-58, -26, 11, 56, -30, 13, 78, -4, 7),
        ["OptionTokenPack"] = () =>
            One("OptionTokenPack").Put("OptionToken", 0, -18, 60).Put("OptionToken", -38, 24, 60, -8).Put("OptionToken", 36, 26, 60, 8),
        ["BingoTokenPack"] = () =>
            One("BingoTokenPack")
                .Put("BingoToken", -2, -20, 54)
                .Put("BingoToken", -52, 28, 50, -14)
                .Put("BingoToken", 48, 28, 50, 16)
                .Put("BingoToken", -2, 30, 52),
        ["HighEquipPack"] = () =>
            One("HighEquipPack")
                .Put("HighEquipTicket", -30, -12, 76, -16)
                .Put("HighEquipTicket", 26, -8, 76, 12)
                .Put("HighEquipTicket", 0, 22, 80)
                .Sparks(70, -32, 10),
        ["BreakStonePack"] = () =>
            One("BreakStonePack").Put("BreakStone", -46, 12, 68, -20).Put("BreakStone", 46, 14, 68, 24).Put("BreakStone", 0, 0, 88),
        ["CharmTokenPack"] = () =>
            One("CharmTokenPack").Put("CharmToken", -46, 2, 70, -14).Put("CharmToken", 46, 2, 70, 14).Put("CharmToken", 0, 10, 84),
        ["SweepDia"] = () => Broom("SweepDia", "Dia"),
        ["SweepEquip"] = () => Broom("SweepEquip", "SpecialEquipTicket"),
        ["SweepOption"] = () => Broom("SweepOption", "OptionToken"),
        ["Dia1"] = () => One("Dia1").Put("Dia", -34, 20, 62, -12).Put("Dia", 34, 22, 58, 14).Put("Dia", 0, 2, 74).Sparks(-54, -24, 10, 52, -22, 8),
        ["Dia2"] = () =>
            Gems(One("Dia2"), -26, -32, 26, -34, 0, -42)
                .Fill("#b8a8ff>#5f4ac8", "-24,-16! 24,-16! 50,16 48,46 26,56 -26,56 -48,46 -50,16", Skin.Cloth)
                .Seam("-14,-8 -26,14 -28,34", 3)
                .Seam("14,-8 26,14 28,34", 3)
                .Fill("#d0c4ff>#7a68e0", "-34,-30! -18,-24! 0,-32! 18,-24! 34,-30! 26,-12! -26,-12!", Skin.Cloth)
                .Fill(Gold, Taper("-27,-11 0,-6 27,-11", 8), Skin.Soft, 2.6f)
                .Put("Dia", 0, 25, 40)
                .Put("Dia", -66, 38, 38, -12)
                .Put("Dia", 68, 40, 34, 12)
                .Sparks(-58, -14, 10, 56, -20, 8),
        ["Dia3"] = () =>
            Gems(One("Dia3")
                .Fill("#a89af8>#5f4cc8", "-58,-14! -56,-42 -38,-60 38,-60 56,-42 58,-14!", Skin.Soft)
                .Fill(Gold, Box(-62, -20, 124, 11, 4), Skin.Steel, 2.6f)
                .Fill("#3a2870", "-54,-12! 54,-12! 54,10! -54,10!", Skin.Flat, 2.4f), -42, -10, 42, -10, -24, -20, 24, -20, 0, -26, -14, -6, 16,
                -4)
                .Fill("#a89af8>#5f4cc8", "-58,2! 58,2! 52,58! -52,58!", Skin.Soft)
                .Fill(Gold, Box(-62, -3, 124, 12, 4), Skin.Steel, 2.6f)
                .Fill(Gold, "-46,4! -30,4! -28,58! -43,58!", Skin.Steel, 2.4f)
                .Fill(Gold, "46,4! 30,4! 28,58! 43,58!", Skin.Steel, 2.4f)
                .Jewel("#ffb8f0>#d83fc0", 0, 22, 17, 2.8f)
                .Put("Dia", -78, 42, 34, -14)
                .Put("Dia", 80, 44, 32, 12)
                .Sparks(-74, -30, 12, 74, -34, 10, 4, -54, 9),
        ["CharmPack1"] = () => Case(One("CharmPack1"), 11, 0),
        ["CharmPack2"] = () => Case(One("CharmPack2"), 13, 12),
        ["Pack1"] = () => Adventure("Pack1", 1),
        ["Pack2"] = () => Adventure("Pack2", 2),
        ["Pack3"] = () => Adventure("Pack3", 3),
        ["UpdatePack1"] = () => News("UpdatePack1", 1),
        ["UpdatePack2"] = () => News("UpdatePack2", 2),
        ["UpdatePack3"] = () => News("UpdatePack3", 3),
        ["AllinOnePack1"] = () => Tower("AllinOnePack1", 1),
        ["AllinOnePack2"] = () => Tower("AllinOnePack2", 2),
        ["AllinOnePack3"] = () => Tower("AllinOnePack3", 3),
        ["AllinOnePack4"] = () => Tower("AllinOnePack4", 4),
    };

    static Part Pig(this Part p, float x, float y, float size) => p.Stamp(new LightGoldPig().At(Age.Kid), size, x, y);
    static readonly string[] Costumes = ["Costume2", "Costume3", "Costume4", "Costume5", "Costume9", "CosEpisode1", "CosEpisode2"];

    public static IEnumerable<Icon> Pictures()
    {
        foreach (var (name, draw) in Packs)
            yield return new("Store/" + name, Wide, Tall, (c, k) => Icon.Fit(draw().Done(1.05f), 192, 117).Show(c, k));
        foreach (var name in Costumes)
            yield return new("Store/" + name, Wide, 240, (c, k) =>
            {
                var f = Mage.Make(Costume.All.First(m => m.Name == name));
                Heads.Draw(c, k, f, [.. f.Parts.Where(p => !p.Hidden)], 190, 1.05f, 232);
            });
    }
}
