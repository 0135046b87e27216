/// <summary>A value by its name, now and after the deed: "Attack  312A → 328A".</summary>
public class Gain : Control
{
    readonly Caption name;
    readonly Text now;
    readonly Text next;
    readonly Picture arrow;
    readonly float em;

    public Gain(Area area, Words name = default, string now = "", string? next = null, float em = 38)
    {
        (Area, this.em) = (area, em);
        this.name = Add(new Caption(Inside, name, em, Side.Left, Theme.Soft));
        this.now = Add(new Text(Inside, "", em + 2, Side.Right, loud: true));
        this.next = Add(new Text(Inside, "", em + 2, Side.Right, Theme.Good, loud: true));
        arrow = Add(new Picture { Piece = "Sign/+arrow", Alpha = .5f });
        Set(now, next);
    }

    public Label NameLabel => name;
    public Label Value => now;
    public Label Next => next;

    /// <summary>The name takes what the values leave.</summary>
    public void Set(string value, string? after = null)
    {
        (now.Text, next.Text, arrow.Active) = (value, after ?? "", after != null);
        float right = Width;
        if (after != null)
        {
            float wide = next.Set.Width;
            arrow.Area = new Area(right - wide - 30, Height / 2, 0, 0).Inner(em * .8f, em * .8f);
            right -= wide + 60;
        }
        now.Width = right;
        name.Width = MathF.Max(0, right - now.Set.Width - 20);
    }
}
