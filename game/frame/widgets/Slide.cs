using System.Numerics;

/// <summary>A value on a bar with a knob.</summary>
public class Slide : Slider, IFrame
{
    readonly Bar bar;
    readonly Picture knob;

    public Slide(Area area, Action<float>? changed = null)
    {
        Area = area with { Y = area.MidY - 40, H = 80 };
        bar = Add(new Bar(new(0, 24, area.W, 32), "coral", paper: true));
        knob = Add(new Picture { Piece = "knob", Area = new(0, 6, 64, 64) });
        Changed = changed;
        Lay();
    }

    public string Colour { set => bar.Colour = value; }

    void IFrame.Frame(double seconds) => Lay();

    /// <summary>The knob hangs over at both ends.</summary>
    protected override bool Covers(Vector2 at, Vector2 size) => base.Covers(at, size) || knob.Area.Has(at);

    void Lay()
    {
        if (bar.Share != Share) bar.Share = Share;
        knob.X = Width * Share - 32;
        knob.Tint = !Enabled ? "#d9d2e6" : World?.Pointer.Over == this ? "#fff6d8" : Ink.White;
    }
}

/// <summary>How many: a slider between − and +, which repeat while held. `tells`: below its end stands how far it goes.</summary>
public class Amount : Control, IChoice
{
    public Slide Slide { get; }
    int IChoice.On { get => (int)Slide.Value; set => Slide.Value = value; }

    public Amount(Area area, float least, float most, float value, Action<float> changed, Deed deed = Deed.No, bool tells = false)
    {
        Area = area;
        var room = Inside;
        var less = Add(new Round(room.CutLeft(area.H, 40), deed, "Sign/minus") { Name = "Less", Repeats = true, Tap = () => Go(-1) });
        var more = Add(new Round(room.CutRight(area.H, 40), deed, "Sign/plus") { Name = "More", Repeats = true, Tap = () => Go(1) });
        Slide = Add(new Slide(room) { Least = least, Most = most, Step = 1 });
        if (tells) Slide.Add(new Text(new(Slide.Width - 100, Slide.Height - 8, 200, 44), Tool.NumberToString(most), 34, Side.Centre, Theme.Soft));
        Slide.Set(value);
        Slide.Changed = value => { Look(); changed(value); };
        Look();

        void Go(int steps) { Sound.PlayUI(Sound.UI.UI_Click); Slide!.Nudge(steps); }

        void Look()
        {
            less.Off(Word.Sentence.Popup_NoFurther, Slide.Value <= least);
            more.Off(Word.Sentence.Popup_NoFurther, Slide.Value >= most);
        }
    }
}
