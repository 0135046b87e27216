/// <summary>How a toast looks; whoever shows it lets it unfold, climb and fold.</summary>
public class ToastPlate : Picture
{
    readonly White words;
    readonly float wide;

    public ToastPlate(Words says, float middle, float top)
    {
        wide = MathF.Max(420, Typeset.Measure(says.ToString(), 38, true) + 110);
        (Area, Piece) = (new(middle - wide / 2, top, wide, 62), "toast");
        words = Add(new White(Inside.In(36, 0).Moved(0, 1), says, 38, Side.Centre));
    }

    /// <summary>As wide as its words need, if there is so much room; else they shrink.</summary>
    public void Fit(float room)
    {
        Width = MathF.Min(wide, room);
        words.Width = Width - 2 * words.X;
    }
}

/// <summary>What somebody said; their own are blue.</summary>
public class Bubble : Plate
{
    public Bubble(Area area, Words words, bool own = false) : base(area, own ? "bubble-own" : "bubble", 30) =>
        Add(new Lines(Inside.In(30, 8), words, 32, middle: true));
}
