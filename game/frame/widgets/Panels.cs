/// <summary>
/// What lies open over a veil, on any canvas: how it opens and closes, and what Enter and a click beside it do. Closing closes all of it
/// at once. The back key goes another way, as it may leave the screen too.
/// </summary>
public sealed class Panels
{
    const double Closing = .1;

    /// <summary>Where a panel that stays alive belongs, and lies there.</summary>
    readonly record struct Open(Control Panel, Control? Origin, Area Area, Pin Pin);

    readonly List<Open> all = [];
    readonly Fill veil;
    readonly Engine.Button beside;
    readonly Control room;
    readonly Leaving leaving;
    readonly Action leave;
    Control? focus;
    bool closes = true, growing;

    /// <summary>The veil covers the ground, the panels stand in what is safe. `leave` is the way out: whoever shows them may have more to do then.</summary>
    public Panels(Control ground, Control safe, Action leave)
    {
        this.leave = () => { Sound.PlayUI(Sound.UI.UI_Click); leave(); };
        veil = ground.Add(new Fill { Name = "Veil", Size = Canvas.Design, Pin = Pin.All, Ink = Theme.Veil, Alpha = 0 });
        beside = ground.Add(new Unfocused { Name = "Beside", Size = Canvas.Design, Pin = Pin.All, Active = false, Tap = this.leave, Refuse = Refuse });
        room = safe.Add(new Control { Name = "Dialogs", Size = Canvas.Design, Pin = Pin.All });
        leaving = safe.Add(new Leaving());
    }

    public bool IsOpen => beside.Active;
    public Control? Front => all.Count > 0 ? all[^1].Panel : null;
    /// <summary>Whether a click beside it closes it.</summary>
    public bool Closes { get => closes; set { closes = value; Allow(); } }

    /// <summary>Why it stays open, if it says so.</summary>
    public void Refuse() { if (!closes && Front is Dialog { Stays: { IsEmpty: false } why }) Popup.Refuse(why); }

    void Allow() => beside.Enabled = closes && !growing;

    /// <summary>Made for the occasion, it ends with its closing; with an origin it goes back there.</summary>
    public void Show(Control panel, Control? origin = null)
    {
        bool fresh = panel.Parent == null;
        Put(panel, origin);
        if (fresh && panel.World != null) panel.Appear(1, 0); // not before its letters and pictures are there
    }

    void Put(Control panel, Control? origin)
    {
        var keys = room.World?.Keys;
        if (!IsOpen) focus = keys?.Last;
        all.Add(new(panel, origin, panel.Area, panel.Pin));
        if (panel.Parent is Control) (panel.Area, panel.Pin) = (panel.In(room), Pin.Left | Pin.Top);
        room.Add(panel);
        if (panel is Dialog dialog) dialog.Leave ??= leave;
        beside.Active = panel.Active = Closes = true;
        if (keys == null) return;
        keys.Focus = null; // or Enter would go on pressing what lies below
        if (focus != null && Entered is { } first) keys.Return(first, true); // who came by key sees where he is
        veil.FadeTo(1, Closing);
    }

    /// <summary>The same, and it grows. A second click can't close it meanwhile.</summary>
    public void Grow(Control panel, Control? origin = null, float from = .5f, double seconds = .1, Ease ease = Ease.Out, Action? then = null)
    {
        Put(panel, origin);
        if (panel.World == null) return;
        growing = true;
        Allow();
        panel.Appear(from, seconds, ease, () => { Grown(); then?.Invoke(); });
    }

    void Grown() { growing = false; Allow(); }

    public void Close()
    {
        if (!IsOpen) return;
        beside.Active = false;
        Grown();
        foreach (var (panel, origin, area, pin) in all)
        {
            if (origin == null) { leaving.Dismiss(panel); continue; }
            panel.Active = false;
            origin.Add(panel);
            (panel.Area, panel.Pin, panel.Scale) = (area, pin, System.Numerics.Vector2.One);
        }
        all.Clear();
        if (room.World == null) return;
        veil.FadeTo(0, Closing);
        if (focus != null) room.World.Keys.Return(focus, true); // whoever came by key goes on from there
    }

    /// <summary>What Enter presses: what has been answered, or asks nothing, goes by its cross.</summary>
    Engine.Button? Entered => Front is Dialog { Answer: { Awake: true } answer } ? answer : Front?.Find<Engine.Button>("Close");

    /// <summary>Enter answers what is open. No key reaches what lies below.</summary>
    public bool KeyDown(Key key, bool repeats)
    {
        if (!IsOpen) return false;
        if (key != Key.Enter || repeats)
        {
            room.World!.Keys.Seek(key, (Front as Dialog)?.Answer);
            return true;
        }
        (Entered ?? beside).Invoke();
        return true;
    }
}
