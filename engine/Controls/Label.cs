using System.Numerics;

namespace Engine;

/// <summary>A text in its rectangle. It is set anew only when it, its look or its room has changed.</summary>
public class Label : Control
{
    readonly Typeset set = new();
    char[] letters = [];
    int length, version = -1, seen = -1;
    string? text = "";
    Func<string>? says;
    Style style;
    bool stale = true;

    public string Text
    {
        get { Ask(); return text ??= new(letters, 0, length); }
        set { says = null; Write(value); text = value; }
    }

    /// <summary>Where the text comes from when it has to follow the language.</summary>
    public Func<string>? Says
    {
        get => says;
        set { says = value; version = -1; stale = true; }
    }

    /// <summary>A new text without a string: for numbers that run.</summary>
    public void Write(ReadOnlySpan<char> to)
    {
        if (to.SequenceEqual(letters.AsSpan(0, length))) return;
        if (letters.Length < to.Length) letters = new char[Math.Max(to.Length, letters.Length * 2)];
        to.CopyTo(letters);
        length = to.Length;
        text = null;
        stale = true;
    }

    /// <summary>The size of its letters.</summary>
    public float Em { get; set; } = 38;
    public Ink Ink { get; set; } = "#4a2b66";
    /// <summary>The lower colour of a gradient.</summary>
    public Ink? Below { get; set; }
    /// <summary>The rim around the letters; none while it is clear.</summary>
    public Ink Rim { get; set; }
    /// <summary>Its width as a share of the letters' size, on both sides together.</summary>
    public float RimSize { get; set; } = .17f;
    /// <summary>The heavier letters of headings, buttons and numbers.</summary>
    public bool Loud { get; set; }
    public Wrap Wrap { get; set; }
    /// <summary>On this side its letters stand still when it swells.</summary>
    public Side Side
    {
        get;
        set => (field, Pivot) = (value, new(value switch { Side.Left => 0, Side.Right => 1, _ => .5f }, .5f));
    }
    /// <summary>Running text stands in the middle of its height, not at the top.</summary>
    public bool Middle { get; set; }

    /// <summary>Those with whom it shares its size.</summary>
    public Peers? Peers { get; set { field = value; value?.Add(this); } }

    /// <summary>The size at which it would fit by itself.</summary>
    internal float Fit()
    {
        Ask();
        set.Set(letters.AsSpan(0, length), Look(Em, Span));
        stale = true;
        return set.Em;
    }

    Style Look(float em, Vector2 room) => new(em, room, Loud || Rim.A > 0, Wrap, Side, Middle);

    /// <summary>It was given no width: it becomes as wide as its text.</summary>
    bool fits;

    internal void Hug()
    {
        if (Width == 0) fits = true;
        if (!fits) return;
        Ask();
        Width = Typeset.Measure(letters.AsSpan(0, length), Em, Loud || Rim.A > 0) + .01f;
        if (Height == 0) Height = Em * Typeset.Step;
    }

    /// <summary>The text on its lines: how large it came out, how wide, whether it fits.</summary>
    public Typeset Set { get { Settle(Span); return set; } }

    /// <summary>Where its letters lie, in its own units: from the top of the capitals to just below the last line.</summary>
    public Area Written
    {
        get
        {
            var (set, room) = (Set, Span);
            float rest = set.Height * (set.Lines - 1) / set.Lines, half = set.Em * .34f;
            float x = Side switch { Side.Left => 0, Side.Centre => (room.X - set.Width) / 2, _ => room.X - set.Width };
            float y = Wrap == Wrap.Text && !Middle ? set.Em * .62f : (room.Y - rest) / 2;
            return new(x, y - half, set.Width, rest + 2 * half);
        }
    }

    void Ask()
    {
        if (says == null || version == Lettering.Version) return;
        Write(says());
        version = Lettering.Version;
    }

    void Settle(Vector2 room)
    {
        Ask();
        var now = Look(Peers?.Em ?? Em, room);
        if (!stale && now == style && seen == Lettering.Version) return;
        (stale, style, seen) = (false, now, Lettering.Version);
        set.Set(letters.AsSpan(0, length), now);
    }

    protected override void Draw(in Brush brush, Vector2 size)
    {
        Settle(size);
        set.Draw(brush, Ink, Below ?? Ink, Rim, RimSize);
    }
}
