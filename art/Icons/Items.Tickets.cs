using static Art.Icons.Matter;
using static Art.Icons.Shapes;

namespace Art.Icons;

static partial class Items
{
    // ---- tickets
    const float Tilt = -14;

    static SKPath On(SKPath p) => p.Turn(Tilt, 0, 0).Move(-1, -3);

    static Part Ticket(string name, string under, string face, string line) =>
        One(name)
            .Fill(under, Blob("-44,-26! 44,-26! 44,-8! 36,0 44,8! 44,26! -44,26! -44,8! -36,0 -44,-8!").Turn(Tilt, 0, 0).Move(4, 8), Skin.Cloth)
            .Fill(face, On(Blob("-47,-29! 47,-29! 47,-9! 38,0 47,9! 47,29! -47,29! -47,9! -38,0 -47,-9!")), Skin.Cloth)
            .On(line, On(Dashes(Box(-33, -22, 66, 44, 6), 4, 3)), 0, 2.8f);

    static Part Wand(this Part p, float x = 0, float y = 0, string star = StarGold) =>
        p.Fill(Wood, On(Taper($"{Num(x - 20)},{Num(y + 12)} {Num(x + 6)},{Num(y - 3)}", 6)), Skin.Soft, 2.2f)
            .Fill(star, On(Star(x + 12, y - 5, 14, 5, .52f, -80, true)), Skin.Gloss, 2.4f);

    /// <summary>A white glove that points: the player chooses.</summary>
    static Part Hand(this Part p)
    {
        static SKPath At(SKPath q) => q.Move(22, 24);
        return p.Fill("#8f86f8>#4f42c0", At(Box(-6, 16, 24, 10, 4).Turn(-12, 0, 0)), Skin.Soft, 2.4f)
            .Fill("#ffffff>#e4dcf8",
                At(Taper("-2,8 -14,-16", 10, 9).Plus(Taper("-16,2 -4,12", 8)).Plus(Blob("-8,0 2,-8 18,-4 22,8 16,20 -2,20 -10,12"))), Skin.Soft,
                2.8f)
            .Seam("26,18 28,27", 1.8f)
            .Seam("34,19 35,27", 1.8f);
    }

    public static Figure StageEquipTicket() => Ticket("StageEquipTicket", "#4fae5f>#23745a", "#f0ffd8>#a8e48a", "#3f9f5a").Wand().Done();

    public static Figure HighEquipTicket() =>
        Ticket("HighEquipTicket", "#8a5ae0>#4f2f9f", "#f8ecff>#cda6fa", "#8a50d8")
            .Wand()
            .Fill("#ffffff>#ffe27a", On(Spark(-22, -10, 7)), Skin.Flat, 1.8f)
            .Done();

    public static Figure SpecialEquipTicket() =>
        Ticket("SpecialEquipTicket", "#d8690f>#9a3f1f", "#fffbd0>#ffb93a", "#d8741a")
            .Wand(0, 0, "#ffd0d8>#f0386a")
            .Fill("#ffffff>#fff0a0", On(Spark(-22, -10, 7).Plus(Spark(26, 11, 6))), Skin.Flat, 1.8f)
            .Done();

    public static Figure LastEquipTicket() =>
        Ticket("LastEquipTicket", "#ffc23a>#d8741a", "#ffffff>#ffeef4>#d8ecff", "#f0a032")
            .Halo("#ffe27a", 8, -8, 34, .8f)
            .Wand(0, 0)
            .Fill("#ffffff>#ff9fe0", On(Spark(-24, -10, 8)), Skin.Flat, 1.8f)
            .Fill("#ffffff>#8fe0ff", On(Spark(27, 11, 7)), Skin.Flat, 1.8f)
            .Done();

    public static Figure CombineEquipTicket()
    {
        var p = One("CombineEquipTicket");
        const string left = "-47,-27! -5,-27! 1,-17! -6,-8! 2,2! -6,12! 0,27! -47,27! -47,9! -38,0 -47,-9!",
            right = "8,-27! 47,-27! 47,-9! 38,0 47,9! 47,27! 13,27! 7,12! 15,2! 7,-8! 14,-17!";
        p.Fill("#8a5ae0>#4f2f9f", On(Blob(left)).Turn(-6, 0, 0).Move(0, 10), Skin.Cloth)
            .Fill("#8a5ae0>#4f2f9f", On(Blob(right)).Turn(6, 0, 0).Move(7, 6), Skin.Cloth)
            .Fill("#fff0ff>#dca8fa", On(Blob(left)).Turn(-6, 0, 0).Move(-4, 2), Skin.Cloth)
            .Fill("#fff0ff>#dca8fa", On(Blob(right)).Turn(6, 0, 0).Move(3, -2), Skin.Cloth);
        return p.Fill(Wood, Taper("-32,18 -14,8", 6), Skin.Soft, 2.2f)
            .Fill(StarGold, Star(22, -12, 15, 5, .52f, -80, true), Skin.Gloss, 2.4f)
            .Fill("#ffffff>#ffe27a", Spark(1, -34, 9), Skin.Flat, 2)
            .Done();
    }

    public static Figure CombineCharmTicket() =>
        Ticket("CombineCharmTicket", "#5f7fe0>#34429a", "#ffffff>#c8d8fa", "#6a84d8")
            .Fill(Silver, On(Shapes.Ring(0, 7, 15, 6)), Skin.Steel, 2.4f)
            .Fill("#ffffff>#5fb0ff>#3f6ae0", On(Blob("-8,-20! 8,-20! 14,-12! 0,1! -14,-12!")), Skin.Gloss, 2.4f)
            .Fill("#ffffff>#8fe0ff", On(Spark(26, -8, 7)), Skin.Flat, 1.8f)
            .Done();

    public static Figure EquipChoiceTicket() =>
        Ticket("EquipChoiceTicket", "#d86a4a>#8f3450", "#fff4e0>#ffc89a", "#e07a4a").Wand(-10, -3).Hand().Done();

    public static Figure SummonChoiceTicket() =>
        Ticket("SummonChoiceTicket", "#2f9fa0>#1f5f86", "#e8fff4>#9fe6d8", "#2f9f9f")
            .Fill("#fffdf0>#ffd8a0", On(Blob(Shell).Size(.46f, .46f, 0, 0).Move(-12, 0)), Skin.Soft, 2.4f)
            .On("#2fa8a0", On(Star(-16, -4, 5, 5, .55f)).Plus(On(Star(-8, 8, 6, 5, .55f))))
            .Hand()
            .Done();

    public static Figure LabItemChoiceTicket() =>
        Ticket("LabItemChoiceTicket", "#4f7ae0>#2f4fa8", "#e8f8ff>#a4d0fa", "#4a86e0")
            .Fill("#f4ffff>#c0e0f4", On(Blob("-17,-18! -7,-18! -7,-6 4,11 0,17 -24,17 -28,11 -17,-6")), Skin.Gloss, 2.4f)
            .On("#c8ff9a>#3fb87a", On(Box(-34, 3, 44, 20)))
            .Hand()
            .Done();

    public static Figure NameChangeTicket() =>
        Ticket("NameChangeTicket", "#c98a4a>#7a4a3c", "#fffaf0>#ffdcb0", "#d99a5a")
            .On("#5a6ad8", On(Curve("-28,10 -20,2 -16,11 -8,3 -4,11 6,6")), 0, 3.6f)
            .Fill("#ffffff>#8fb8f8", Form.Leaf(8, 8, 40, -46, 24, 5), Skin.Soft, 2.8f)
            .Seam("12,0 36,-38", 2.4f)
            .Fill("#5f4a7a>#3a2a52", Taper("3,16 10,5", 3, 5), Skin.Soft, 2)
            .Done();
}
