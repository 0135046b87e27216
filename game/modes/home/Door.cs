/// <summary>A door of the home screen: picture and name on dark glass. While it is locked it is a shadow with a lock.</summary>
public class Door : Engine.Button
{
    static readonly Looks glass = new("glass-soft");

    readonly Picture icon, shut;
    readonly White name;
    readonly RedDot? news;

    /// <summary>More: so much wider than high, for long names.</summary>
    public Door(string picture, Words words, float size, RedDot.Type? dot = null, float more = 0)
    {
        (Size, Looks) = (new(size + more, size), glass);
        var face = Inside.Moved(0, -size * .1f);
        icon = Add(new Picture { Piece = picture, Area = face.Inner(size * .78f, size * .78f) });
        shut = Add(new Picture { Piece = "Sign/lock", Area = face.Inner(size * .34f, size * .34f), Active = false });
        name = Add(new White(new(1, size * .86f - 24, Width - 2, 48), words, 30, Side.Centre, thick: .2f));
        if (dot is { } type) news = Add(new RedDot(type, Width - size * .1f, size * .08f));
    }

    /// <summary>The names of its neighbours.</summary>
    public Peers Names { set => name.Peers = value; }

    public bool Locked
    {
        get => shut.Active;
        set
        {
            shut.Active = value;
            if (news != null) news.Active = !value;
            (icon.Tint, icon.Alpha, name.Ink) = value ? (Theme.Dark, .8f, Theme.Faint) : (Ink.White, 1, Theme.White);
        }
    }
}
