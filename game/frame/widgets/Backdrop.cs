/// <summary>The grounds of the menus: growth, dragons, missions, shops, boards.</summary>
public enum Ground { Violet, Blue, Teal, Rose, Amber }

/// <summary>Behind a menu: an evening colour, a lamp in the upper left, and the mage's doodles, which drift across it.</summary>
public class Backdrop : Control
{
    /// <summary>The pattern repeats after 600 units, its way in 30 seconds.</summary>
    const float Drift = 600 / 30f;

    static readonly (Ink Top, Ink Middle, Ink Bottom)[] grounds =
    [
        ("#6a5ad2", "#4536a2", "#2d2178"), ("#5a74d8", "#4340a8", "#2b2178"), ("#3fa0a8", "#2f6aa0", "#23327a"),
        ("#c65f9f", "#7a3a9a", "#3a2074"), ("#e0925a", "#a0487a", "#3f2470"),
    ];

    /// <summary>Each one drifts another way.</summary>
    static readonly Vector2[] ways = [new(1, 1), new(-1, 0), new(0, 1), new(1, -1), new(-1, 1), new(1, 0), new(0, -1), new(-1, -1)];
    static int made;
    const string Doodles = "Place/Menu-pattern.webp";

    public Ground Ground { get; }

    /// <summary>It will be seen soon.</summary>
    public static void Ahead() => Assets.Soon.Enqueue(Assets.Texture(Doodles, Beyond.Everywhere));

    public Backdrop(Ground ground = Ground.Violet, Ink? lamp = null)
    {
        (Size, Pin, Ground) = (Canvas.Design, Pin.All, ground);
        (Solid, Clips) = (true, true);
        var (top, middle, bottom) = grounds[(int)ground];
        float half = Height / 2;
        // the halves meet where the window is cut in two, whatever its shape: both begin with the same colour
        Add(new Fill { Size = new(Width, half), Pin = Pin.Wide | Pin.Top, Ink = top, Below = middle });
        Add(new Fill { Area = new(0, half, Width, half), Pin = Pin.All, Ink = middle, Below = bottom });
        Add(new Pattern { File = Doodles, Size = Size, Pin = Pin.All, Drift = ways[made++ % ways.Length] * Drift, Offset = new(-140, -60), Tint = Ink.White.Fade(.75f) });
        Add(new Glow(Width * .26f, Height * .1f, Width * .6f, lamp ?? "#b6a8ff", .47f));
        Add(new Fill { Area = new(0, Height - 260, Width, 260), Pin = Pin.Wide | Pin.Bottom, Ink = new(0x1c, 0x12, 0x50, 0), Below = new(0x1c, 0x12, 0x50, 110) });
    }
}

/// <summary>The head of a menu screen: the way back, its name, and help.</summary>
public class Head : Control
{
    /// <summary>What it leaves of a window of this size.</summary>
    public static Area Below(Vector2 window) => new(40, 176, window.X - 80, window.Y - 216);

    /// <summary>Up to here it is taken.</summary>
    public float End { get; }

    public Head(Words title, Action back, Action? help = null)
    {
        (Name, Size, IsWayOut) = ("Head", new(2960, 150), true);
        Add(new Round(new(32, 24, 104, 104), Deed.Warn, "Sign/back") { Name = "Back", Tap = back });
        var name = Add(new White(new(160, 26, 1600, 100), title, 66));
        End = 160 + name.Set.Width;
        if (help == null) return;
        Add(new Round(new(End + 29, 45, 66, 66), Deed.Plain, "Sign/help") { Name = "Help", Tap = help });
        End += 95;
    }
}
