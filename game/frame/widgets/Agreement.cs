/// <summary>Something to agree to: a box with a tick, and what it says. A click anywhere on it counts.</summary>
public class Agreement : Toggle
{
    readonly Picture box, tick;
    readonly Caption words;

    public Agreement(Area area, Words words, Action<bool>? changed = null)
    {
        (Area, Piece) = (area, "well");
        box = Add(new Picture { Area = new(26, area.H / 2 - 30, 60, 60) });
        tick = Add(new Picture { Piece = "Sign/+check", Area = new(29, area.H / 2 - 30, 56, 56) });
        this.words = Add(new Caption(new(112, 6, area.W - 140, area.H - 12), words, 42, Side.Left));
        Set(false);
        Changed = changed;
    }

    protected override void Turned() { if (tick != null) Dressed(Mood); }

    protected override void Dressed(Mood mood)
    {
        if (words == null) return;
        tick.Active = On;
        box.Piece = On || mood == Mood.Hover ? "field-focus" : "field";
        words.Ink = mood == Mood.Off ? Theme.Soft : Theme.Ink;
    }
}
