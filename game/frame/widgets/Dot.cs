/// <summary>Something can be done here now; with a number where one counts. It hops every four seconds, all dots together, as long as somebody is there.</summary>
public class Dot : Picture
{
    const double Beat = 4;
    readonly float middle, size;
    readonly White number;

    /// <summary>Its middle, in its parent's units.</summary>
    public Dot(float x, float y, float size = 38)
    {
        (middle, this.size, Piece) = (x, size, "dot");
        Area = new(x - size / 2, y - size / 2, size, size);
        number = Add(new White(new(0, 0, size, size), "", size * .72f, Side.Centre, rim: "#8a1438", thick: .12f) { Pin = Pin.All });
    }

    /// <summary>0: it says only that there is something.</summary>
    public int Count
    {
        set
        {
            number.Text = value > 0 ? $"{value}" : "";
            Width = value > 0 ? MathF.Max(size, Typeset.Measure(number.Text, number.Em, true) + size * .55f) : size;
            number.Width = Width;
            X = middle - Width / 2;
        }
    }

    protected override void Woken(bool awake) { if (awake) Run(Hop()); }

    IEnumerable<Wait> Hop()
    {
        while (true)
        {
            yield return Beat - Timeline.Now % Beat;
            if (!World!.IsLeftAlone) Move(Change.Shift, new(0, -12, 0, 0), .1, then: () => Move(Change.Shift, default, .16, Ease.In));
        }
    }
}
