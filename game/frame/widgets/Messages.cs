/// <summary>How a toast looks; whoever shows it lets it unfold, climb and fold.</summary>
public class ToastPlate : Picture
{
    public ToastPlate(Words words, float middle, float top)
    {
        float wide = MathF.Max(420, Typeset.Measure(words.ToString(), 38, true) + 110);
        (Area, Piece) = (new(middle - wide / 2, top, wide, 62), "toast");
        Add(new White(Inside.In(36, 0).Moved(0, 1), words, 38, Side.Centre) { Pin = Pin.Wide });
    }
}

/// <summary>What somebody said; their own are blue.</summary>
public class Bubble : Plate
{
    public Bubble(Area area, Words words, bool own = false) : base(area, own ? "bubble-own" : "bubble", 30) =>
        Add(new Lines(Inside.In(30, 8), words, 32, middle: true));
}
