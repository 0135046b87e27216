using static Art.Icons.Matter;
using static Art.Icons.Shapes;

namespace Art.Icons;

static partial class Items
{
    // ---- once more from the start
    static Part Again(string name, string paint)
    {
        var p = One(name);
        string pts = string.Join(' ', Enumerable.Range(0, 13)
            .Select(i =>
            {
                float a = (-50 + 285f * i / 12) * MathF.PI / 180;
                return $"{Num(MathF.Cos(a) * 37)},{Num(MathF.Sin(a) * 37)}";
            }));
        float e = -50 * MathF.PI / 180;
        return p.Fill(paint,
            Taper(pts, 13).Plus(Blob("-20,-4! 0,20! 16,-8!").Turn(214, 0, 0).Move(MathF.Cos(e) * 37 - 1, MathF.Sin(e) * 37 - 2)), Skin.Gloss);
    }

    public static Figure LuckyReset() => Again("LuckyReset", "#fff09a>#ffab2e").Fill("#8fe87a>#1f9a62", Clover(0, 1, .82f), Skin.Gloss, 2.6f).Done();

    public static Figure JarReset() =>
        Again("JarReset", "#a8ecff>#3f94f0")
            .Fill("#f0b078>#b0605a", "-9,-16! 9,-16! 10,-11 20,0 19,13 11,22 -11,22 -19,13 -20,0 -10,-11", Skin.Gloss, 2.6f)
            .On("#7fd8d0>#3f9fb0", "-22,0 0,4 22,0! 22,7! 0,11 -22,7!")
            .Fill("#ffcf9a>#c9785f", Box(-12, -22, 24, 8, 3), Skin.Soft, 2.4f)
            .Done();

    public static Figure LoginReset() =>
        Again("LoginReset", "#ffb0a0>#e8486a")
            .Fill(Cream, Box(-19, -15, 38, 35, 5), Skin.Soft, 2.6f)
            .On("#8f86f8>#5f50cf", Box(-22, -18, 44, 13))
            .Fill(Silver, Taper("-9,-20 -9,-11", 4.6f), Skin.Steel, 2)
            .Fill(Silver, Taper("9,-20 9,-11", 4.6f), Skin.Steel, 2)
            .Fill(StarGold, Star(0, 7, 11, 5, .56f, -90, true), Skin.Gloss, 2.2f)
            .Done();

    public static Figure TreasureMap() =>
        One("TreasureMap")
            .Fill("#fff2cf>#e8b878", "-42,-24! -14,-34! 14,-24! 42,-34! 40,26! 14,36! -14,26! -40,36!", Skin.Cloth)
            .On("#d99a5a", "-14,-36! 14,-26! 14,38! -14,28!", 0, .35f)
            .On("#7fc8d8", Oval(-32, -16, 12, 9), 1, 0, .8f)
            .On("#b86a3a", Dashes("-30,18 -20,4 -8,8 4,-4", 5, 4), 0, 4)
            .On("#e03f4f", Taper("10,-18 30,6", 8))
            .On("#e03f4f", Taper("30,-18 10,6", 8))
            .Done();

    // ---- boxes
    public static Part Chest(string name, string wood, string metal) =>
        One(name)
            .Fill(wood, "-38,-6! 36,-6! 34,36! -35,36!", Skin.Cloth)
            .Seam("-36,12 0,13 34,12", 2.4f)
            .Fill(wood, "-42,-4! -41,-24 -27,-40 25,-40 39,-24 40,-4!", Skin.Soft)
            .Fill(metal, "-33,-37 -20,-40! -20,36! -34,36!", Skin.Steel, 2.2f)
            .Fill(metal, "18,-40! 31,-37 33,36! 18,36!", Skin.Steel, 2.2f)
            .Fill(metal, Box(-44, -9, 87, 11, 3), Skin.Steel, 2.2f);

    public static Figure WaitBox() =>
        Chest("WaitBox", "#e0a47a>#8a5650", Silver)
            .Fill(Silver, Oval(-1, -2, 20, 20), Skin.Steel, 2.8f)
            .Fill("#ffffff>#e4ecff", Oval(-1, -2, 14.5f, 14.5f), Skin.Soft, 2)
            .On("#3f4a9a", Curve("-1,-11 -1,-2 6,2"), 0, 3.6f)
            .On("#e0405f", Oval(-1, -2, 2.2f, 2.2f))
            .Done();

    public static Figure LevelBox() =>
        Chest("LevelBox", "#a89af8>#5f4cc8", Gold)
            .Fill("#ffffff>#8fe87a>#2fae6a", "-1,-34! 21,-8! 9,-8! 9,18! -11,18! -11,-8! -23,-8!", Skin.Gloss, 3)
            .Done();

    public static Figure WonderCrate() =>
        One("WonderCrate")
            .Halo("#ffe27a", 0, -12, 50, .5f)
            .Fill("#f0b078>#a8624a", Box(-38, -26, 76, 66, 4), Skin.Soft)
            .Seam("-36,-5 36,-5", 2.6f)
            .Seam("-36,18 36,18", 2.6f)
            .Fill("#ffcf98>#c47a54", Taper("-30,32 30,-18", 10), Skin.Soft, 2.4f)
            .Fill("#ffcf98>#c47a54", Box(-42, -32, 84, 13, 3), Skin.Soft, 2.6f)
            .Fill("#ffcf98>#c47a54", Box(-42, 32, 84, 12, 3), Skin.Soft, 2.6f)
            .Fill(StarGold, Star(0, 4, 30, 5, .58f, -90, true), Skin.Gloss, 2.8f)
            .On("#a8481f", Taper("-7,-3 0,-11 8,-5 1,3 0,9", 5.4f))
            .On("#a8481f", Oval(0, 17, 3.4f, 3.4f))
            .Done();

    /// <summary>Hat boxes: each adds something to the one before.</summary>
    public static Figure LimitBox(int step)
    {
        var (side, ribbon) = step switch
        {
            1 => ("#b8f08a>#3fa868", "#fff6d8>#ffd08a"),
            2 => ("#a0e4ff>#3f80e8", "#fff6d8>#ffd08a"),
            3 => ("#dcaaff>#7f42d0", "#ffe27a>#f5a030"),
            4 => ("#ffe88a>#f0902a", "#ff9f98>#d42f56"),
            _ => ("#ffffff>#ffe4f0>#cfe4ff", "#ffe27a>#f5a030"),
        };
        var p = One("LimitBox" + step);
        if (step > 3)
            p.Halo(step == 4 ? "#ffd25e" : "#ffc0f0", 0, 0, 52, .7f);
        p.Fill(side, "-36,-10! 36,-10! 34,28 16,40 -16,40 -34,28", Skin.Soft);
        for (int i = -2; i < 3; i++)
            if (i != 0)
                p.On("#ffffff", Taper($"{i * 15},-12 {i * 14},46", 5), 0, 0, .35f);
        p.Fill(ribbon, "-8,-6! 8,-6! 7,43! -7,43!", Skin.Soft, 2.2f)
            .Fill(side, "-42,-22! 42,-22! 42,-6! 20,4 -20,4 -42,-6!", Skin.Soft)
            .Fill(side, Oval(0, -22, 42, 14), Skin.Gloss)
            .Fill(ribbon, "-9,-35! 9,-35! 9,5! -9,5!", Skin.Soft, 2.2f);
        if (step > 1)
            p.Fill(ribbon, "0,-24! -10,-44 -32,-46 -30,-28 -14,-22", Skin.Gloss, 2.6f)
                .Fill(ribbon, "0,-24! 10,-44 32,-46 30,-28 14,-22", Skin.Gloss, 2.6f);
        if (step > 2)
            p.Fill(step == 4 ? Blue : Rose, step == 5 ? Star(0, -26, 14, 9, .64f) : Oval(0, -26, 8, 8), Skin.Gloss, 2.6f);
        else
            p.Fill(ribbon, Oval(0, -25, 7, 6), Skin.Gloss, 2.4f);
        if (step > 3)
            p.Fill("#ffffff>#ffe27a", Spark(-38, 32, 10).Plus(Spark(40, 14, 9)), Skin.Flat, 2);
        if (step > 4)
            p.Fill("#ffffff>#ff9fe0", Spark(38, -42, 10).Plus(Spark(-42, -36, 8)), Skin.Flat, 2);
        return p.Done();
    }
}
