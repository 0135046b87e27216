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
                    .Fill("#fff6b0>#ffae2e", Round(Form.Leaf(0, -30, 0, -50, 13), 8, 0), Skin.Soft)
                    .Fill("#fffbd0>#ffb52e", Ring(0, 0, 31, 13), Skin.Gloss),
                "Freeze" => p.Fill("#f0ffff>#5fb8ff",
                    Round(Taper("0,0 0,-44", 12, 10).Plus(Taper("0,-24 -15,-38", 9)).Plus(Taper("0,-24 15,-38", 9)), 6, 0), Skin.Soft),
                "Shield" => p.Fill("#ffffff>#c0d0ff", "-36,-34! 0,-46! 36,-34! 36,4 20,32 0,47! -20,32 -36,4", Skin.Soft)
                    .Fill("#8fd0ff>#3f6ae8", "-23,-24! 0,-32! 23,-24! 23,2 13,21 0,31! -13,21 -23,2", Skin.Gloss, 1.4f),
                "Reverse" => p.Fill("#ffb0f0>#c83fc0", "-46,-18! -20,-44! -20,-28! 38,-28! 38,-8! -20,-8! -20,6!", Skin.Soft)
                    .Fill("#b8a8ff>#6a48e0", "46,18! 20,-6! 20,8! -38,8! -38,28! 20,28! 20,44!", Skin.Soft),
                "Immune" => p.Fill("#b8ff8a>#22a860", Items.Clover(0, 0, 1.5f), Skin.Gloss).Fill("#ffffff", Oval(0, 0, 8, 8), Skin.Flat, 1.2f),
                "Mark" => p.Fill("#ffffff>#ffe0dc", Oval(0, 0, 44, 44), Skin.Soft)
                    .On("#e8304f", Ring(0, 0, 40, 13))
                    .Fill("#ff7a6a>#e0244a", Oval(0, 0, 14, 14), Skin.Gloss, 1.6f),
                "Fear" => p.Fill("#e0c4ff>#8a52e0", Oval(0, 0, 42, 44), Skin.Soft)
                    .Fill("#ffffff", Oval(-16, -14, 11, 13).Plus(Oval(16, -14, 11, 13)), Skin.Flat, 1)
                    .Fill("#3a1464", Oval(-15, -13, 4, 5).Plus(Oval(17, -13, 4, 5)).Plus(Oval(0, 20, 12, 14)), Skin.Flat, 0)
                    .Fill("#c8f0ff>#4fa0f0", Drop(40, -26, 13), Skin.Gloss),
                _ => throw new ArgumentException($"There is no state {name}."),
            }
        ).Done(1.7f);
    }

    public static IEnumerable<Icon> Pictures() => Names.Select(n => Icon.Of("HUD/State/" + n, () => Make(n)));
}
