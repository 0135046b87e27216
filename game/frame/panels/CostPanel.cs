/// <summary>A price behind its picture. What is owned is green when it is enough, else red.</summary>
public class CostPanel : Control
{
    readonly Picture image;
    readonly Text text;
    readonly Side side;

    public CostPanel(Area area, float em = 38, Side side = Side.Left)
    {
        (Area, this.side) = (area, side);
        float size = em * 1.6f;
        image = Add(new Picture { Area = new(0, (area.H - size) / 2, size, size) });
        text = Add(new Text(new(size + 10, 0, area.W - size - 10, area.H), "", em, loud: true));
    }

    public void SetIcon(Sprite? icon) => image.Sprite = icon;
    public void SetItemIcon(Item.Name item) => SetIcon(Resource.GetItemIcon(item));
    public void SetColor(Ink ink) => text.Ink = Theme.OnPaper(ink);

    public void SetText(string words)
    {
        text.Text = words;
        float spare = MathF.Max(0, Width - text.X - text.Set.Width) * side switch { Side.Left => 0, Side.Centre => .5f, _ => 1 };
        image.Shift = text.Shift = new(spare, 0);
    }

    /// <summary>Owned and needed.</summary>
    public void CheckItemCostText(Item.Name item, double cost) => Compare(item, cost, Item.ToStringCount(item, cost));

    /// <summary>Only what is needed, as long as it is there.</summary>
    public void SetItemCostText(Item.Name item, double cost)
    {
        if (Item.IsOrMore(item, cost)) Say(item, cost, true);
        else CheckItemCostText(item, cost);
    }

    /// <summary>The price of so many at once, and of one.</summary>
    public void SetItemMultiCostText(Item.Name item, int count, double cost)
    {
        string one = Item.ToStringCount(item, cost);
        if (Item.IsOrMore(item, count * cost)) SetText($"{Coloured(Item.ToStringCount(item, count * cost), true)} / {one}");
        else Compare(item, count * cost, one);
    }

    public void SetItemText(Item.Name item, double amount) => SetText(Item.ToStringCount(item, amount));

    void Compare(Item.Name item, double needed, string price) =>
        SetText($"{Coloured(Item.GetStringCount(item, false), Item.IsOrMore(item, needed))} / {price}");
    void Say(Item.Name item, double cost, bool enough) => SetText(Coloured(Item.ToStringCount(item, cost), enough));
    static string Coloured(string amount, bool enough) => Word.GetColorString(amount, Resource.GetEnableColor(enough));
}
