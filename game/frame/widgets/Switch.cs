/// <summary>On or off: a knob that slides, a tick or a cross, no words.</summary>
public class Switch : Toggle
{
    readonly Picture knob, sign;

    public Switch(float x, float y, bool on = false, Action<bool>? changed = null)
    {
        Area = new(x, y, 132, 68);
        sign = Add(new Picture { Area = new(0, 16, 34, 34) });
        knob = Add(new Picture { Piece = "switch-knob", Area = new(0, 3, 58, 58) });
        Set(on);
        Changed = changed;
    }

    protected override void Turned()
    {
        Piece = On ? "switch-on" : "switch-off";
        (sign.Piece, sign.X, sign.Alpha) = On ? ("Sign/check", 21, 1) : ("Sign/close", 77, .7f);
        float to = On ? 70 : 4;
        if (World == null) knob.X = to; else knob.MoveTo(new(to, knob.Y), .12);
    }

    protected override void Dressed(Mood mood)
    {
        if (knob != null) knob.Tint = mood == Mood.Off ? "#d9d2e6" : mood == Mood.Hover ? "#fff6d8" : Ink.White;
    }
}

/// <summary>A box with a tick.</summary>
public class Check : Toggle
{
    readonly Picture tick;

    public Check(float x, float y, bool on = false)
    {
        Area = new(x, y, 60, 60);
        tick = Add(new Picture { Piece = "Sign/+check", Area = new(3, 0, 56, 56) });
        Set(on);
    }

    protected override void Turned() { tick.Active = On; Piece = On || Mood == Mood.Hover ? "field-focus" : "field"; }
    protected override void Dressed(Mood mood) { if (tick != null) Turned(); }
}
