/// <summary>A door of the home screen: picture and name on dark glass. While it is locked it is a shadow with a lock.</summary>
public class Door : Engine.Button
{
    static readonly Looks glass = new("glass-soft");

    readonly Picture icon, shut;
    readonly White name;
    readonly RedDot? news;

    /// <summary>Its name may reach out over its sides by so much in all.</summary>
    public Door(string picture, Words words, float size, RedDot.Type? dot = null, float more = 8)
    {
        (Size, Looks) = (new(size), glass);
        var face = Inside.Moved(0, -size * .1f);
        icon = Add(new Picture { Piece = picture, Area = face.Inner(size * .78f, size * .78f) });
        shut = Add(new Picture { Piece = "Sign/lock", Area = face.Inner(size * .34f, size * .34f), Active = false });
        name = Add(new White(new(-more / 2, size * .86f - 24, size + more, 48), words, 30, Side.Centre, thick: .2f));
        if (dot is { } type) news = Add(new RedDot(type, size * .9f, size * .08f));
    }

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

    protected override void Dressed(Mood mood) { if (icon != null) Springs.Spring(this, mood); }
}
