/// <summary>Dark letters on paper: one line, which shrinks rather than leave its room.</summary>
public class Text : Label
{
    public Text(Area area, Words words, float em = 38, Side side = Side.Left, Ink? ink = null, bool loud = false)
    {
        (Area, Em, Side) = (area, em, side);
        (Ink, Loud) = (ink ?? Theme.Ink, loud);
        words.On(this);
    }
}

/// <summary>White letters with a rim, on colour or over the battle.</summary>
public class White : Label
{
    public White(Area area, Words words, float em = 38, Side side = Side.Left, Ink? ink = null, Ink? rim = null, float thick = .17f)
    {
        (Area, Em, Side) = (area, em, side);
        (Ink, Rim, RimSize) = (ink ?? Theme.White, rim ?? Theme.Rim, thick);
        words.On(this);
    }
}

/// <summary>Running text from the top of its room; long translations shrink until they fit.</summary>
public class Lines : Label
{
    public Lines(Area area, Words words, float em = 36, Side side = Side.Left, Ink? ink = null, bool loud = false, bool middle = false, Ink? rim = null)
    {
        (Area, Em, Side) = (area, em, side);
        (Ink, Loud, Middle) = (ink ?? Theme.Ink, loud, middle);
        Wrap = Wrap.Text;
        if (rim is { } dark) (Rim, RimSize) = (dark, .12f);
        words.On(this);
    }
}

/// <summary>What a thing is called: one line as long as it stays large, else two even ones. No rim: it stands on paper.</summary>
public class Caption : Label
{
    public Caption(Area area, Words words, float em = 38, Side side = Side.Centre, Ink? ink = null, Ink? rim = null)
    {
        (Area, Em, Side) = (area, em, side);
        (Ink, Loud, Wrap) = (ink ?? (rim == null ? Theme.Ink : Theme.White), true, Wrap.Halves);
        Rim = rim ?? default;
        words.On(this);
    }
}
