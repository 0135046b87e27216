using static Art.Form;
using static Art.Icons.Matter;
using static Art.Icons.Shapes;

namespace Art.Icons;

/// <summary>What hangs over heads in battle, 24 pixels high: one sign, two colours, thick ink.</summary>
static class States
{
    public static readonly string[] Names = ["Stun", "ClickStun", "Invincible", "Freeze", "Shield", "Reverse", "Immune", "Mark", "Fear"];

    public static Figure Make(string name)
    {
        var p = One(name);
        return (
            name switch
            {
                "Stun" => p.Fill("#ffffff>#c8b8f8", Oval(0, 6, 42, 22).Minus(Oval(0, 5, 31, 13)), Skin.Soft)
                    .Fill(StarGold, Star(-28, -8, 19, 5, .55f, -80, true), Skin.Gloss)
                    .Fill(StarGold, Star(28, -4, 19, 5, .55f, -100, true), Skin.Gloss)
                    .Fill(StarGold, Star(2, 24, 23, 5, .55f, -90, true), Skin.Gloss),
                "ClickStun" => p.Fill("#ffe27a>#ffa52e", Taper("0,-30 0,-42", 9)
                    .Plus(Taper("0,-30 0,-42", 9).Turn(-58, 0, 0))
                    .Plus(Taper("0,-30 0,-42", 9).Turn(58, 0, 0))
                    .Move(-8, -6), Skin.Flat)
                    .Fill("#ffffff>#dcd4f8", Taper("-8,-14 2,20", 17).Plus(Blob("-4,4 10,-2 30,4 36,18 28,42! 2,44! -14,28 -26,16 -18,8 -8,14")),
                        Skin.Soft)
                    .Seam("12,0 14,14", 3)
                    .Seam("24,2 25,15", 3),
                "Invincible" => p.Halo("#ffe27a", 0, 0, 50, .8f)
                    .Fill("#fff6b0>#ffae2e", Round(Form.Leaf(0, -30, 0, -50, 13), 8, 0, 0), Skin.Soft)
                    .Fill("#fffbd0>#ffb52e", Ring(0, 0, 31, 13), Skin.Gloss),
                "Freeze" => p.Fill("#f0ffff>#5fb8ff",
                    Round(Taper("0,0 0,-44", 12, 10).Plus(Taper("0,-24 -15,-38", 9)).Plus(Taper("0,-24 15,-38", 9)), 6, 0, 0), Skin.Soft),
                "Shield" => p.Fill("#ffffff>#c0d0ff", "-36,-34! 0,-46! 36,-34! 36,4 20,32 0,47! -20,32 -36,4", Skin.Soft)
                    .Fill("#8fd0ff>#3f6ae8", "-23,-24! 0,-32! 23,-24! 23,2 13,21 0,31! -13,21 -23,2", Skin.Gloss, 1.4f),
                "Reverse" => p.Fill("#ffb0f0>#c83fc0", "-46,-18! -20,-44! -20,-28! 38,-28! 38,-8! -20,-8! -20,6!", Skin.Soft)
                    .Fill("#b8a8ff>#6a48e0", "46,18! 20,-6! 20,8! -38,8! -38,28! 20,28! 20,44!", Skin.Soft),
                "Immune" => p.Fill("#b8ff8a>#22a860", Items.Clover(0, 0, 1.5f), Skin.Gloss).Fill("#ffffff", Oval(0, 0, 8, 8), Skin.Flat, 1.2f),
                "Mark" => p.Fill("#ffffff>#ffe0dc", Oval(0, 0, 44, 44), Skin.Soft)
                    .On("#e8304f", Ring(0, 0, 40, 13))
                    .Fill("#ff7a6a>#e0244a", Oval(0, 0, 14, 14), Skin.Gloss, 1.6f),
                _ => p.Fill("#e0c4ff>#8a52e0", Oval(0, 0, 42, 44), Skin.Soft)
                    .Fill("#ffffff", Oval(-16, -14, 11, 13).Plus(Oval(16, -14, 11, 13)), Skin.Flat, 1)
                    .Fill("#3a1464", Oval(-15, -13, 4, 5).Plus(Oval(17, -13, 4, 5)).Plus(Oval(0, 20, 12, 14)), Skin.Flat, 0)
                    .Fill("#c8f0ff>#4fa0f0", Drop(40, -26, 13), Skin.Gloss),
            }
        ).Done(1.7f);
    }

    public static IEnumerable<Icon> Pictures() => Names.Select(n => Icon.Of("HUD/State/" + n, () => Make(n)));
}

/// <summary>Things shown like items but never counted.</summary>
static class Badges
{
    static Part Pin(string name) => One(name).Fill(Gold, Round(Oval(0, -22, 25, 25), 4, 0, 0).Turn(45, 0, 0), Skin.Steel);

    public static readonly Dictionary<string, Func<Figure>> All = new()
    {
        ["None"] = () =>
            One("None")
                .Fill("#ffffff>#f0e2ee", Box(-40, -40, 80, 80, 20), Skin.Flat, 0)
                .On("#b89ac0", Dashes(Box(-35, -35, 70, 70, 17), 9, 8), 0, 5)
                .On("#cdb6d4", Dashes(Star(0, 2, 19, 5, .56f, -90, true), 6, 6), 0, 4.4f)
                .Done(),
        ["Exp"] = Items.Exp,
        ["DungeonAtk"] = () =>
            One("DungeonAtk")
                .Fill(Gold, Ring(0, 0, 46, 9), Skin.Steel)
                .Fill("#ff9a6a>#b82f50", Oval(0, 0, 36, 36), Skin.Soft, 2.2f)
                .Also(q => Skills.Fist(q, .66f))
                .Done(),
        ["DungeonHp"] = () =>
            One("DungeonHp")
                .Fill(Gold, Ring(0, 0, 46, 9), Skin.Steel)
                .Fill("#b8f08a>#2f9a68", Oval(0, 0, 36, 36), Skin.Soft, 2.2f)
                .Fill("#ffb8c8>#ee3f64", Heart(0, 2, 27), Skin.Gloss, 2.8f)
                .Glint(-12, -9, 4, 6, 30)
                .Done(),
        ["RemoveADs"] = () =>
            One("RemoveADs")
                .Fill("#6a5ad0>#3c2f90", Box(-44, -32, 88, 60, 11), Skin.Soft)
                .Fill("#c8f0ff>#6fb0f8", Box(-35, -24, 70, 43, 6), Skin.Gloss, 2.2f)
                .Fill("#ffffff", Blob("-10,-17! 16,-2! -10,13!"), Skin.Flat, 2.2f)
                .Fill("#6a5ad0>#3c2f90", "-10,28! 10,28! 16,42! -16,42!", Skin.Soft, 2.6f)
                .Fill("#ff9a94>#e0304f", Taper("-40,40 40,-40", 11), Skin.Gloss)
                .Done(),
        ["SecretCostume"] = () =>
            One("SecretCostume")
                .Fill(Silver, Taper("0,-22 0,-30 10,-36 6,-47 -6,-46", 5), Skin.Steel, 2.4f)
                .Fill(Wood, Taper("-34,-8 0,-24 34,-8", 8), Skin.Soft)
                .Fill("#8f86f8>#4f42c0", "-14,-18! 0,-10 14,-18! 30,-8 46,18! 32,28! 25,20! 31,46! -31,46! -25,20! -32,28! -46,18! -30,-8",
                    Skin.Cloth)
                .On("#ffe27a", Curve("-31,43 31,43"), 0, 5)
                .On("#ffe27a", Taper("-9,6 0,-4 10,3 2,13 0,20", 7))
                .On("#ffe27a", Oval(0, 30, 4.4f, 4.4f))
                .Done(),
        ["DestinyFlower"] = () =>
            Pin("DestinyFlower")
                .Fill("#ffc0dc>#ee5592", Round(Oval(0, -19, 13, 14), 5, 0, 0), Skin.Gloss, 2.6f)
                .Fill(StarGold, Oval(0, 0, 10, 10), Skin.Gloss, 2.4f)
                .Done(),
        ["DestinyStar"] = () =>
            Pin("DestinyStar").Fill("#a8e8ff>#3f7cf0", Star(0, 2, 36, 5, .56f, -90, true), Skin.Gloss, 2.6f).Glint(-9, -8, 3, 5, 30).Done(),
        ["DestinyClover"] = () =>
            Pin("DestinyClover").Fill("#b8f88a>#1f9f5f", Items.Clover(0, 0, 1.18f), Skin.Gloss, 2.6f).Glint(-14, -14, 3, 5, 30).Done(),
        ["DestinyHeart"] = () => Pin("DestinyHeart").Fill("#ffaaa8>#e8304f", Heart(0, 3, 34), Skin.Gloss, 2.6f).Glint(-15, -11, 4, 6, 30).Done(),
    };

    public static IEnumerable<Icon> Pictures() => All.Select(b => Icon.Of("Icon/" + b.Key, b.Value));
}
