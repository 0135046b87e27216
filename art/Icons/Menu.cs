using static Art.Icons.Shapes;

namespace Art.Icons;

/// <summary>Entries of the menus and of the growth hub.</summary>
static partial class Menu
{
    const string Gold = "#fff0a0>#ffb52e", Robe = "#9a8cff>#5545c8", Coral = "#ff9f8e>#dc4470", Cream = "#fffaf0>#ffdcb8",
        Wood = "#d99a68>#8a5240", Steel = "#f2f5ff>#98a6dc";

    public static Figure Hat() =>
        One("Mage")
            .Fill(Robe, "-24,16! -20,-8 -10,-24 -22,-36 -42,-32! -30,-50 -4,-50 16,-30 28,-4 34,16 4,24", Skin.Cloth)
            .On(Coral, "-30,4 4,14 34,0! 44,26! 4,30 -36,24!")
            .Seam("-8,-26 0,-28 8,-24", 3)
            .Fill(Robe, "-46,26 -26,12 4,18 30,8 48,12! 40,30 12,38 -26,38", Skin.Cloth)
            .On(Gold, Curve("-48,28 -26,37 12,37 40,29 50,12"), 0, 6)
            .Fill(Gold, Star(14, 4, 15, 5, .55f, -80, true), Skin.Steel, 2.6f)
            .Done();

    public static Figure Growth() =>
        One("Growth")
            .Halo("#e8ffa0", 4, -20, 40, .5f)
            .Fill("#9fe86a>#2f9f6a", Taper("0,20 -2,0 2,-14", 9, 8, 7), Skin.Soft)
            .Fill("#d2ff8a>#4fbf5f", "0,2! -16,4 -34,-8 -44,-26! -20,-26 -4,-12", Skin.Gloss)
            .Fill("#d2ff8a>#4fbf5f", "2,6! 20,6 36,-6 42,-20! 24,-20 8,-10", Skin.Gloss)
            .Fill(Gold, Star(2, -27, 19, 5, .56f, -84, true), Skin.Gloss, 2.8f)
            .Fill("#f0a070>#a8524a", "-28,14! 28,14! 20,42! 12,45 -12,45 -20,42!", Skin.Soft)
            .Fill("#ffbf8a>#c9685a", Box(-32, 8, 64, 13, 5), Skin.Soft)
            .Done();

    public static Figure Equip() =>
        One("Equip")
            .Fill(Steel, "16,8! 34,-38! 44,-46! 45,-33! 28,14!", Skin.Soft, 2.8f)
            .Fill(Wood, Taper("14,18 4,36", 9), Skin.Soft, 2.8f)
            .Fill(Gold, "-40,-30! -24,-28 -8,-40! 8,-28 24,-30! 26,4 12,28 -8,42! -28,28 -42,4", Skin.Steel)
            .Fill(Robe, "-32,-21! -20,-20 -8,-29! 4,-20 16,-21! 17,2 7,20 -8,31! -23,20 -33,2", Skin.Gloss, 2.4f)
            .Fill("#ffffff>#ffe9a8", Star(-8, 0, 15, 5, .55f, -90, true), Skin.Gloss, 2.2f)
            .Done();

    public static Figure Skill() =>
        One("Skill")
            .Fill("#7a3f9f>#4a2470", "-44,-2! -2,8! 44,-4! 44,32! 2,44! -44,34!", Skin.Cloth)
            .Fill(Cream, "-40,-8! -18,-12 0,2! 0,38! -18,26 -40,28!", Skin.Cloth, 2.4f)
            .Fill(Cream, "40,-10! 18,-12 0,2! 0,38! 18,26 40,26!", Skin.Cloth, 2.4f)
            .Seam("-32,6 -20,5 -8,12", 3)
            .Seam("8,12 20,4 32,4", 3)
            .Seam("-32,16 -20,15 -8,22", 3)
            .Seam("8,22 20,14 32,14", 3)
            .Halo("#8ff4ff", 0, -22, 30, .8f)
            .Fill("#e2fcff>#4fb0f5", Flame(0, -22, 23), Skin.Gloss, 2.6f)
            .On("#ffffff", Oval(-1, -15, 7, 9), 2.5f, 0, .95f)
            .Done();

    public static Figure Draws() =>
        One("RandomShop")
            .Fill(Gold, "-26,24! 26,24! 34,42! -34,42!", Skin.Steel)
            .Halo("#e8a8ff", 0, -8, 44, .5f)
            .Fill("#f4e0ff>#8a5af0", Oval(0, -8, 36, 36), Skin.Jelly)
            .On("#5a2fc0", Puff(0, 6, 30, 18, 7, 3), 5, 0, .5f)
            .On("#fff6b0", Star(0, -7, 19, 5, .5f, -84, true))
            .On("#ffffff", Star(-18, 10, 5, 4, .4f))
            .On("#ffffff", Star(20, 4, 4, 4, .4f))
            .On("#ffffff", Oval(-16, -26, 9, 5, -35), .8f, 0, .95f)
            .Done();

    public static Figure Shop()
    {
        var p = One("Shop")
            .Fill(Cream, "-34,-8! 34,-8! 34,40! -34,40!", Skin.Cloth)
            .Fill("#8fe0ff>#3f86e0", Box(-24, 8, 24, 18, 4), Skin.Gloss, 2.2f)
            .Fill(Wood, Box(8, 6, 18, 34, 4), Skin.Soft, 2.2f)
            .Fill(Wood, Box(-38, 34, 76, 9, 3), Skin.Soft, 2.6f);
        p.Fill(Coral, "-36,-40! 36,-40! 47,-8! 47,2 38,8 28,2 19,9 9,2 0,9 -9,2 -19,9 -28,2 -38,8 -47,2 -47,-8!", Skin.Soft);
        foreach (var x in new[] { -19f, 19f })
            p.On("#fffaf0",
                $"{Num(x * .86f - 7)},-42! {Num(x * .86f + 7)},-42! {Num(x + 9)},-6! {Num(x + 9)},4 {Num(x)},9 {Num(x - 9)},4 {Num(x - 9)},-6!");
        return p.Done();
    }

    public static Figure Mission() =>
        One("Mission")
            .Fill(Cream, "-28,-34! 28,-36! 26,32! -28,34!", Skin.Cloth)
            .Seam("-18,-20 0,-21 18,-21", 4)
            .Seam("-18,-8 -8,-8 2,-9", 4)
            .Fill("#ffe9c0>#d99a60", Taper("-36,-37 36,-39", 15), Skin.Soft)
            .Fill("#ffe9c0>#d99a60", Taper("-36,36 34,34", 15), Skin.Soft)
            .Fill("#c8ff8a>#2fa868", Taper("-8,10 6,24 38,-12", 9, 14, 11), Skin.Gloss, 3.2f)
            .Done();

    public static Figure Bingo()
    {
        var p = One("Bingo")
            .Fill("#6a5ad8>#40339c", Box(-38, -38, 80, 80, 14).Turn(-6, 0, 0), Skin.Cloth)
            .Fill(Cream, Box(-40, -42, 80, 80, 14).Turn(-6, 0, 0), Skin.Soft);
        string[] k =
        ["#ff8a7a>#dc4470", "#ffe98c>#ffb02e", "#8fe6ff>#3f8ff0", "#c2f07a>#3fae5f", "#ff8a7a>#dc4470", "#e6d2dc>#cbb2c8", "#e6d2dc>#cbb2c8",
            "#ffe98c>#ffb02e", "#ff8a7a>#dc4470"];
        for (int i = 0; i < 9; i++)
            p.Fill(k[i], Oval(-22 + i % 3 * 22, -24 + i / 3 * 22, 9, 9).Turn(-6, 0, 0), Skin.Gloss, i is 5 or 6 ? 0 : 2);
        return p.Done();
    }

    public static Figure Login() =>
        One("Login")
            .Fill("#e2c4b8>#b890a0", Box(-36, -28, 78, 72, 10), Skin.Cloth)
            .Fill(Cream, Box(-40, -34, 78, 74, 10), Skin.Soft)
            .Fill(Coral, "-40,-26 -32,-34 30,-34 38,-26 38,-12! -40,-12!", Skin.Soft, 2.6f)
            .Fill(Steel, Taper("-20,-43 -20,-26", 8), Skin.Steel, 2.6f)
            .Fill(Steel, Taper("18,-43 18,-26", 8), Skin.Steel, 2.6f)
            .Fill(Gold, Star(-1, 14, 20, 5, .56f, -90, true), Skin.Gloss, 2.6f)
            .Done();

    public static Figure Collection() =>
        One("Collection")
            .Fill(Cream, "-28,-36! 38,-30! 36,40! -30,36!", Skin.Cloth)
            .Fill("#5fd0b8>#2a7f9a", "-36,-42! 30,-36! 28,34! -38,30!", Skin.Soft)
            .On("#fff0a0", Blob("-24,-32! 22,-28! 20,26! -26,22!"), 0, 2.6f)
            .On("#2a7f9a", "-36,-44! -27,-43! -29,34! -40,32!", 0, .8f)
            .Fill(Gold, Star(0, -4, 20, 5, .56f, -86, true), Skin.Gloss, 2.6f)
            .Done();

    public static Figure Post() =>
        One("PostBox")
            .Fill(Cream, Box(-44, -28, 88, 62, 9), Skin.Soft)
            .Seam("-42,30 -20,8 -12,2", 3.4f)
            .Seam("42,30 20,8 12,2", 3.4f)
            .Fill("#ffffff>#ffe6cc", "-44,-24! -36,-29 36,-29 44,-24! 8,10 0,13 -8,10", Skin.Soft, 2.8f)
            .Fill(Coral, Heart(0, 4, 16), Skin.Gloss, 2.6f)
            .Done();

    public static Figure Charm() =>
        One("Charm")
            .Fill(Gold, Blob("0,20 -34,6 -36,-26 -14,-42 14,-42 36,-26 34,6").Minus(Blob("0,11 -26,0 -27,-22 -10,-34 10,-34 27,-22 26,0")),
                Skin.Steel, 2.6f)
            .Halo("#8fd8ff", 0, 24, 26, .5f)
            .Fill(Gold, Oval(0, 24, 21, 21), Skin.Steel)
            .Fill("#b8f6ff>#2f86ee", "0,8! 14,22 0,41! -14,22", Skin.Gloss, 2.4f)
            .On("#ffffff", Oval(-4, 19, 3, 6, 20), 0, 0, .9f)
            .Done();

    public static Figure Rank() =>
        One("Rank")
            .Fill(Gold, Ring(-26, -16, 17, 7), Skin.Steel, 2.8f)
            .Fill(Gold, Ring(26, -16, 17, 7), Skin.Steel, 2.8f)
            .Fill(Wood, Box(-23, 30, 46, 14, 4), Skin.Soft)
            .Fill(Gold, Taper("0,4 0,32", 13, 9, 18), Skin.Steel)
            .Fill(Gold, "-31,-41! 31,-41! 28,-8 14,10 -14,10 -28,-8", Skin.Gloss)
            .Fill("#ffffff>#ffe6a0", Star(0, -18, 15, 5, .55f, -90, true), Skin.Gloss, 2.2f)
            .Done();

    public static Figure Sleep() =>
        One("SaveMode")
            .Halo("#a8b8ff", 0, 0, 48, .4f)
            .Fill("#fffbe0>#ffcf6a", Moon(-4, 2, 41, -20), Skin.Gloss)
            .Fill("#ffffff>#b8c8ff", Star(22, -20, 13, 4, .42f), Skin.Gloss, 2.4f)
            .Fill("#ffffff>#b8c8ff", Star(34, 10, 9, 4, .42f), Skin.Gloss, 2.2f)
            .Done();

    public static Figure Party() =>
        One("Party")
            .Fill(Wood, Taper("-30,44 -26,-42", 9), Skin.Soft)
            .Fill(Coral, "-24,-38! 0,-44 20,-32 42,-36! 32,-16 40,6! 20,10 0,-2 -22,6!", Skin.Cloth)
            .Fill("#ffffff>#ffe6a0", Star(6, -17, 14, 5, .55f, -84, true), Skin.Gloss, 2.2f)
            .Fill(Gold, Oval(-26, -44, 7, 7), Skin.Gloss, 2.6f)
            .Done();

    public static Figure Gear()
    {
        var g = Oval(0, 0, 31, 31);
        for (int i = 0; i < 8; i++)
            g = g.Plus(Box(-9, -45, 18, 22, 5).Turn(i * 45 + 10, 0, 0));
        return One("Configure").Fill(Steel, g.Minus(Oval(0, 0, 13, 13)), Skin.Gloss).On("#7f8cc8", Oval(0, 0, 22, 22), 0, 3.4f, .7f).Done();
    }

    public static Figure Bag() =>
        One("Bag")
            .Fill("#a8624a>#6a3840", Ring(0, -26, 18, 7), Skin.Soft, 2.8f)
            .Fill("#d98f5a>#8f4c40", "-38,-12 -28,-26 28,-26 38,-12 40,28 28,42 -28,42 -40,28", Skin.Gloss)
            .Fill("#f0b078>#b0684c", "-40,-14 -28,-28 28,-28 40,-14 36,6 14,14 -14,14 -36,6", Skin.Soft)
            .Fill(Gold, Box(-11, 4, 22, 20, 5), Skin.Steel, 2.6f)
            .Fill("#6a3312", Oval(0, 13, 3.6f, 4.6f), Skin.Flat, 0)
            .Done();

    public static Figure Chat() =>
        One("Chat")
            .Fill("#ffffff>#cfe4ff", "-44,-8 -36,-32 0,-40 36,-32 44,-8 36,16 6,24! -16,42! -14,23! -36,16", Skin.Gloss)
            .On("#5a6fd8", Oval(-19, -8, 6, 6))
            .On("#5a6fd8", Oval(0, -8, 6, 6))
            .On("#5a6fd8", Oval(19, -8, 6, 6))
            .Done();

    public static Figure Gift() =>
        One("Event")
            .Fill(Robe, Box(-34, -6, 68, 48, 6), Skin.Soft)
            .Fill(Coral, Box(-8, -6, 16, 48, 1), Skin.Soft, 2.4f)
            .Fill("#b8acff>#6a5ad8", Box(-41, -18, 82, 19, 6), Skin.Soft)
            .Fill(Coral, Box(-9, -19, 18, 20, 2), Skin.Soft, 2.4f)
            .Fill(Coral, "0,-18! -12,-40 -32,-44 -32,-26 -18,-18", Skin.Gloss, 2.8f)
            .Fill(Coral, "0,-18! 12,-40 32,-44 32,-26 18,-18", Skin.Gloss, 2.8f)
            .Fill("#ffc0a8>#e8506a", Oval(0, -20, 8, 7), Skin.Gloss, 2.6f)
            .Done();

    public static Figure Gate() =>
        One("Contents")
            .Fill("#dcd4f0>#8f82b8", "-42,42! -42,-6 -30,-34 0,-44 30,-34 42,-6 42,42! 24,42! 24,0 16,-18 0,-24 -16,-18 -24,0 -24,42!", Skin.Hewn)
            .Fill("#8ff4ff>#6a5af5>#c86af0", "-23,42! -23,0 -15,-17 0,-23 15,-17 23,0 23,42!", Skin.Flat, 2.4f)
            .On("#ffffff", Curve("4,8 -6,4 -8,16 6,22 14,8 4,-8 -14,-2 -16,20 -2,34"), 1.2f, 4.4f, .9f)
            .Fill(Gold, Star(0, -37, 11, 5, .56f, -90, true), Skin.Gloss, 2.4f)
            .Done();

    public static Figure Damage() =>
        One("Damage")
            .Fill("#8fe6ff>#3f8ff0", Box(-40, 6, 22, 36, 5), Skin.Gloss)
            .Fill("#ffe98c>#ffb02e", Box(-11, -18, 22, 60, 5), Skin.Gloss)
            .Fill(Coral, Box(18, -8, 22, 50, 5), Skin.Gloss)
            .Fill("#fff6c0>#ffb52e", Star(0, -33, 13, 5, .56f, -90, true), Skin.Gloss, 2.4f)
            .Done();

    public static Figure Chest() =>
        One("Chest")
            .Fill("#e0a06a>#8f5340", "-38,-4! 36,-4! 33,34! -35,34!", Skin.Cloth)
            .Seam("-36,12 0,13 34,12", 2.4f)
            .Seam("-36,23 0,24 34,23", 2.4f)
            .Fill("#f0b078>#a8624a", "-42,-4! -40,-24 -26,-38 24,-38 38,-24 40,-4!", Skin.Soft)
            .Seam("-40,-16 0,-17 38,-16", 2.4f)
            .Fill(Gold, "-32,-36 -20,-38! -20,34! -33,34!", Skin.Steel, 2.2f)
            .Fill(Gold, "18,-38! 30,-36 32,34! 18,34!", Skin.Steel, 2.2f)
            .Fill(Gold, Box(-43, -8, 84, 9, 3), Skin.Steel, 2.2f)
            .Fill("#8ff0ff>#2f9af0", "-1,-19! 10,-6 -1,12! -12,-6", Skin.Gloss, 2.6f)
            .On("#ffffff", Oval(-4, -9, 3, 5, 20), 0, 0, .9f)
            .Done();

    public static Figure Key() =>
        One("Key")
            .Fill(Gold, Taper("-10,-8 34,30", 10), Skin.Steel)
            .Join(Gold, Taper("22,20 33,8", 8, 7), Skin.Steel)
            .Join(Gold, Taper("32,28 42,18", 8, 7), Skin.Steel)
            .Fill(Gold, Oval(-17, -16, 24, 24).Minus(Oval(-17, -16, 9, 9)), Skin.Steel)
            .Fill("#8ff0ff>#2f8af0", Oval(-17, -16, 10, 10), Skin.Gloss, 2.4f)
            .Done();

    // ---- the growth hub
    public static Figure Bond() =>
        One("Interaction").Fill("#ffb8c8>#ee3f74", Heart(0, 2, 44), Skin.Gloss).On("#ffffff", Oval(-20, -16, 8, 11, 30), .6f, 0, .9f).Done();

    public static Figure Paw() =>
        One("Pet")
            .Fill("#ffcf9a>#d97a4a", "0,0 22,12 26,32 8,38 -8,38 -26,32 -22,12", Skin.Gloss)
            .Fill("#ffcf9a>#d97a4a", Oval(-33, -2, 10, 14, -24), Skin.Gloss)
            .Fill("#ffcf9a>#d97a4a", Oval(-13, -24, 11, 15, -8), Skin.Gloss)
            .Fill("#ffcf9a>#d97a4a", Oval(13, -24, 11, 15, 8), Skin.Gloss)
            .Fill("#ffcf9a>#d97a4a", Oval(33, -2, 10, 14, 24), Skin.Gloss)
            .Done();

    public static Figure Flask() =>
        One("Laboratory")
            .Fill("#eefcff>#b8dcf4", "-12,-38! 12,-38! 12,-12 36,28 28,42 -28,42 -36,28 -12,-12", Skin.Gloss)
            .On("#b8ff9a>#2fb87a", "-50,10! -12,8 12,14 50,8! 50,60! -50,60!")
            .On("#eaffc8", Oval(-10, 26, 5, 5))
            .On("#eaffc8", Oval(8, 20, 3.4f, 3.4f))
            .On("#eaffc8", Oval(12, 32, 4, 4))
            .Fill(Gold, Box(-17, -45, 34, 11, 5), Skin.Steel, 2.6f)
            .Done();
}
