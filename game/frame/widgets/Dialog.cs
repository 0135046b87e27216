/// <summary>What interrupts: its title on a ribbon, the way out on its corner.</summary>
public class Dialog : Plate
{
    public Dialog(Area area, Words title, Action? close = null) : base(area, "window")
    {
        Add(new Ribbon(title, area.W / 2, -36, area.W - 220));
        if (close != null)
            Add(new Round(new(area.W - 76, -28, 100, 100), Deed.Warn, "Sign/close") { Name = "Close", Tap = close, Pin = Pin.Top | Pin.Right });
    }

    public new Area Room => new(72, 112, Width - 144, Height - 112 - 64);
}

/// <summary>A scarf with letters; it is as wide as they need.</summary>
public class Ribbon : Picture
{
    public Ribbon(Words words, float middle, float top, float most, float em = 54)
    {
        Piece = "ribbon";
        float wide = MathF.Min(most, MathF.Max(480, Typeset.Measure(words.ToString(), em, true) + 300));
        Area = new(middle - wide / 2, top, wide, 118);
        Pin = Pin.Top;
        Add(new White(new(65, 0, wide - 130, 92), words, em, Side.Centre, rim: "#6a1c4a") { Pin = Pin.Wide });
    }
}
