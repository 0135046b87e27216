/// <summary>A price in pieces of equipment: each with how many can be spared, and how many it takes. Its screen keeps it up to date.</summary>
public class PieceCost : Control
{
    const float Widest = 250, Apart = 16;

    readonly List<(ItemUI Piece, Text Count, Scene.Equipment.InfoData Cost)> rows = [];

    public PieceCost(Area area, Scene.Equipment.InfoData[] cost, bool centred = false)
    {
        Area = area;
        if (cost.Length == 0) return;
        float wide = MathF.Min(Widest, area.W / cost.Length);
        var room = centred ? Inside.Inner(wide * cost.Length - Apart, area.H) : Inside;
        foreach (var one in cost)
        {
            var cell = room.CutLeft(wide - Apart, Apart);
            var piece = Add(new ItemUI(cell.CutLeft(MathF.Min(room.H, wide * .5f), 12), Popup.GetEquipUI(one.type, one.index, -1)));
            rows.Add((piece, Add(new Text(cell, "", 38, loud: true)), one));
        }
        UpdatePanel();
    }

    public void UpdatePanel()
    {
        foreach (var (piece, text, cost) in rows)
        {
            piece.IsLock = Scene.Equipment.IsLock(cost.type, cost.index);
            text.Text = Say(cost);
        }
    }

    /// <summary>Spare and needed. What is locked can't pay, however many there are.</summary>
    public static string Say(Scene.Equipment.InfoData cost) =>
        Word.GetEnough(Math.Max(0, Scene.Equipment.GetCount(cost.type, cost.index)), cost.count, Scene.Equipment.CanPayEquip(cost));
}
