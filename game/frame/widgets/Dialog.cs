/// <summary>
/// What interrupts. It knows its title, its body, its deed, its way out, and whether the deed loses something: then the deed is coral and
/// stands at the left, and Enter takes the way out. It stands in the middle of its window.
/// </summary>
public class Dialog : Plate
{
    public const float Foot = 120, Most = 1230;

    Area room;

    /// <summary>At most 2100 by 1230. `closes`: there is a cross on its corner.</summary>
    public Dialog(Words title, float wide, float tall, bool closes = true) : base(Centred(wide, tall), "window")
    {
        Pin = Pin.Middle;
        room = new(72, 112, wide - 144, tall - 112 - 64);
        Add(new Ribbon(title, wide / 2, -36, wide - 220));
        if (closes) Add(new Round(new(wide - 76, -28, 100, 100), Deed.Warn, "Sign/close") { Name = "Close", IsWayOut = true, Tap = () => Leave?.Invoke() });
    }

    static Area Centred(float wide, float tall) => new((Canvas.Design.X - wide) / 2, (Canvas.Design.Y - tall) / 2 + 20, wide, tall);

    /// <summary>What is left for its body; cut from it what stands above or below.</summary>
    public new ref Area Room => ref room;
    /// <summary>Its deed loses something for good.</summary>
    public bool Danger { get; init; }
    /// <summary>The way out; closing it when it says nothing else.</summary>
    public new Action? Leave { get; set; }
    /// <summary>Said to whoever wants out while it may not be closed.</summary>
    public Words Stays { get; init; }
    /// <summary>What Enter presses: the deed, or the way out when the deed loses something.</summary>
    public Engine.Button? Answer { get; set; }

    /// <summary>The deed at its foot. With words for it, the way out stands beside.</summary>
    public Button Deeds(Words deed, Action act, Words stay = default, string icon = "")
    {
        var foot = room.CutBottom(Foot, 30);
        var two = stay.IsEmpty ? [foot.Inner(MathF.Min(foot.W, 640), Foot)] : foot.Inner(MathF.Min(foot.W, 1160), Foot).Columns(2, 40);
        var yes = Add(new Button(two[Danger ? 0 : ^1], Danger ? Deed.Warn : Deed.Yes, deed, icon) { Name = "Yes", Tap = act });
        var no = stay.IsEmpty ? null : Add(new Button(two[Danger ? 1 : 0], Deed.No, stay) { Name = "No", Tap = () => Leave?.Invoke() });
        Answer = Danger ? no : yes;
        return yes;
    }

    /// <summary>Its body, in all the room that is left.</summary>
    public Lines Say(Words words, float em = 44) => Add(new Lines(room, words, em, Side.Centre, loud: true, middle: true));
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
