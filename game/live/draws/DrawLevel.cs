namespace Scene;

/// <summary>How far the next level of the gear draw is: the higher, the better the odds.</summary>
sealed class DrawLevel : Control
{
    readonly Label level, value;
    readonly Bar bar;

    public DrawLevel(Area area, bool paper)
    {
        Area = area;
        var room = Inside;
        if (paper)
        {
            var line = room.CutTop(52, 10);
            value = Add(new Text(line.CutRight(line.W / 2), "", 38, Side.Right, Theme.Soft));
            level = Add(new Text(line, "", 50, loud: true));
            bar = Add(new Bar(room.CutTop(44, 0), "gold", paper: true));
        }
        else
        {
            level = Add(new White(room.CutLeft(190, 30), "", 46));
            bar = Add(new Bar(room.Inner(room.W, 46), "gold"));
            value = bar.Label;
        }
        Show();
    }

    public void Show()
    {
        bool most = RandomShop.IsMaxLevel;
        level.Text = $"Lv.{Data.RandomLevel + 1}";
        value.Text = most ? "MAX" : $"{Tool.NumberToString(Data.RandomExp)} / {Tool.NumberToString(RandomShop.NextLevelExp)}";
        bar.ShareTo(most ? 1 : (float)Data.RandomExp / RandomShop.NextLevelExp);
    }
}
