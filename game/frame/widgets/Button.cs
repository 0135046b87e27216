/// <summary>What a button means: the one deed of a card, any other, beside the matter, leaves or loses something.</summary>
public enum Deed { Yes, No, Plain, Warn }

/// <summary>A vinyl toy to press, with letters, a picture before them, and a small line above. Off, a click says why.</summary>
public class Button : Engine.Button
{
    const float Lip = 11;
    static readonly Looks[] looks = LooksOf("button");
    static readonly Ink[] rims = ["#8a3c10", "#1f3f8f", "#3f2f95", "#7a1c48"];
    static readonly Ink offRim = "#7a6a92";

    Deed deed;
    Dot? dot;
    readonly Caption label;
    readonly White? above;

    public Button(Area area, Deed deed, Words words, string icon = "", float em = 0, Words above = default)
    {
        (Area, this.deed) = (area, deed);
        float fit = MathF.Min(1, area.H / 88);
        if (em == 0) em = Math.Clamp(area.H * .42f, 30, 50);
        var face = new Area(24 * fit, 0, area.W - 48 * fit, area.H - Lip * fit);
        if (!above.IsEmpty)
        {
            em = MathF.Min(em, face.H * .38f);
            this.above = Add(new White(face with { Y = face.H * .1f, H = face.H * .34f }, above, MathF.Max(26, face.H * .24f), Side.Centre));
            face = face with { Y = face.H * .44f, H = face.H * .46f };
        }
        label = Add(new Caption(face, icon == "" ? words : words.After(icon), words.IsEmpty ? em * 1.14f : em, rim: rims[(int)deed]) { Pin = Pin.All });
        Looks = looks[(int)deed];
    }

    /// <summary>One for each deed.</summary>
    internal static Looks[] LooksOf(string shape) =>
        [.. new[] { "yes", "no", "plain", "warn" }.Select(k => new Looks($"{shape}-{k}", $"{shape}-{k}-hover", $"{shape}-{k}-pressed", shape + "-off", 7))];

    public string Text { get => label.Text; set => label.Text = value; }
    /// <summary>The small line above, if it has one.</summary>
    public string Above { set { if (above != null) above.Text = value; } }

    /// <summary>Its meaning may change, and with it its colour.</summary>
    public Deed Deed
    {
        get => deed;
        set { if (deed != value) { deed = value; Looks = looks[(int)value]; } }
    }

    /// <summary>Something can be done here now.</summary>
    public bool IsDot
    {
        get => dot?.Active == true;
        set { if (value || dot != null) (dot ??= Add(new Dot(Width - 12, 8))).Active = value; }
    }

    protected override void Dressed(Mood mood)
    {
        if (label == null) return;
        label.Rim = mood == Mood.Off ? offRim : rims[(int)deed];
        if (above != null) above.Rim = label.Rim;
    }
}

/// <summary>A round one that holds a sign.</summary>
public class Round : Engine.Button
{
    static readonly Looks[] looks = Button.LooksOf("round");

    public Round(Area area, Deed deed, string sign)
    {
        Area = area.Square;
        float size = Width * (sign.StartsWith("Sign/") ? .52f : .78f);
        Add(new Picture { Piece = sign, Area = new Area(0, -Width * .045f, Width, Height).Inner(size, size) });
        Corner = Width / 2;
        Deed = deed;
    }

    /// <summary>A switch lights up by another colour.</summary>
    public Deed Deed { set => Looks = looks[(int)value]; }
}
