using static Art.Icons.Matter;
using static Art.Icons.Shapes;

namespace Art.Icons;

/// <summary>Things shown like items but never counted.</summary>
static class Badges
{
    static Part Pin(string name) => One(name).Fill(Gold, Round(Oval(0, -22, 25, 25), 4, 0).Turn(45, 0, 0), Skin.Steel);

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
                .Fill("#ffc0dc>#ee5592", Round(Oval(0, -19, 13, 14), 5, 0), Skin.Gloss, 2.6f)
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
