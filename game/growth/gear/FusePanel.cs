/// <summary>So many pieces become one other, as often as there are enough.</summary>
class FusePanel : Control
{
    readonly int step, spare;
    readonly ItemUI from, to;
    readonly Text count;
    readonly Action<ItemUI, int> showFrom, showTo;

    /// <summary>How often it is done.</summary>
    public int Times { get; private set; } = 1;

    public FusePanel(Area area, int spare, int step, Action<ItemUI, int> showFrom, Action<ItemUI, int> showTo)
    {
        (Area, this.spare, this.step) = (area, Math.Max(0, spare), step);
        (this.showFrom, this.showTo) = (showFrom, showTo);
        var room = Inside;
        int most = this.spare / step;
        if (most > 1) Add(new Amount(room.CutBottom(96, 34), 1, most, 1, many => { Times = (int)many; Show(); }) { Name = "Amount" });
        var well = Add(new Well(room, 40));
        var cells = well.Room.Columns(3, 20);
        float size = MathF.Min(250, cells[0].H);
        from = well.Add(new ItemUI(cells[0].Inner(size, size)));
        well.Add(new Picture { Piece = "Sign/+arrow", Alpha = .5f, Area = cells[1].Inner(110, 110).Moved(0, -30) });
        count = well.Add(new Text(cells[1].Inner(cells[1].W, 60).Moved(0, 70), "", 46, Side.Centre, loud: true));
        to = well.Add(new ItemUI(cells[2].Inner(size, size)));
        Show();
    }

    void Show()
    {
        int needed = Times * step;
        showFrom(from, needed);
        showTo(to, Times);
        count.Text = Word.GetEnough(spare, needed);
    }
}
