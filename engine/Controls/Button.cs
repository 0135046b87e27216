using System.Numerics;

namespace Engine;

/// <summary>Something to click. Its children are its face.</summary>
public class Button : Picture
{
    public const double RepeatAfter = .5, RepeatEach = .05;
    const double HoverTime = .08;

    Looks? looks;
    bool enabled = true, over, down, repeated;
    Mood? shown, posed;
    double since = -1;
    Routine? repeating;

    public Button() { Solid = true; }

    /// <summary>What a click does. Add with +=, or set it to take the place of all before.</summary>
    public Action? Tap { get; set; }
    /// <summary>What a click does while it is off: it says why.</summary>
    public Action? Refuse { get; set; }
    /// <summary>Held down it clicks again and again.</summary>
    public bool Repeats { get; set; }
    public bool Enabled { get => enabled; set { enabled = value; Dress(); } }
    public Looks? Looks { get => looks; set { looks = value; shown = null; Dress(); } }
    /// <summary>Shows a mood whatever happens: for pictures of it.</summary>
    public void Pose(Mood mood) { posed = mood; Dress(); }

    public Mood Mood => posed ?? (!Enabled ? Mood.Off : down && over ? Mood.Pressed : over ? Mood.Hover : Mood.Rest);
    /// <summary>The keyboard is with it, and shows that.</summary>
    public bool Focused { get; private set; }
    /// <summary>Also one that is off, when it can say why.</summary>
    public override bool TakesFocus => Enabled || Refuse != null;

    /// <summary>Clicks it from code.</summary>
    public virtual void Invoke() { if (Enabled) Tap?.Invoke(); else Refuse?.Invoke(); }

    /// <summary>It gives way when pressed, like rubber.</summary>
    protected virtual bool Gives => true;
    /// <summary>Its mood has changed: time to look like it.</summary>
    protected virtual void Dressed(Mood mood) { }

    void Dress()
    {
        var now = Mood;
        if (now == shown) return;
        bool hovers = now == Mood.Hover && shown == Mood.Rest || now == Mood.Rest && shown == Mood.Hover;
        since = hovers && World != null ? World.Timeline.Now : -1;
        if (Gives && World != null) Spring(now);
        shown = now;
        looks?.Dress(this, now);
        Dressed(now);
    }

    /// <summary>Wide ones move their edges no farther than small ones.</summary>
    void Spring(Mood now)
    {
        float share = MathF.Min(1, 110 / Width);
        if (now == Mood.Pressed) ScaleTo(1 - .06f * share, .05);
        else if (shown == Mood.Pressed) Punch(.2f * share, .1);
    }

    protected internal override void Hover(bool here) { over = here; if (!here) StopRepeating(); Dress(); }
    protected internal override void Focus(bool here) => Focused = here && World!.Keys.Shows;

    protected internal override bool Press(Touch touch)
    {
        (down, repeated) = (Enabled, false);
        Dress();
        if (Repeats && Enabled) { repeating?.Stop(); repeating = Run(Repeat()); }
        return true;
    }

    protected internal override void Release(Touch touch, bool lost) { down = false; StopRepeating(); Dress(); }
    protected internal override bool Click(Touch touch) { if (!repeated) Invoke(); return true; }

    protected internal override bool KeyDown(Key key, bool repeats)
    {
        if (key is not (Key.Enter or Key.Space) || repeats && !(Repeats && Enabled)) return false;
        Invoke();
        return true;
    }

    void StopRepeating() { repeating?.Stop(); repeating = null; }

    IEnumerable<Wait> Repeat()
    {
        yield return Wait.Until(static () => true); // the frame of the press tells of the time before it
        yield return RepeatAfter;
        while (Enabled && IsHeld()) { repeated = true; Tap?.Invoke(); yield return RepeatEach; }

        // something may have come to lie over it in this very frame
        bool IsHeld() { World!.Pointer.Look(); return over; }
    }

    protected override void Woken(bool awake) { if (!awake) { over = down = Focused = false; Dress(); } }

    /// <summary>The glow comes and goes softly.</summary>
    protected override void Draw(in Brush brush, Vector2 size)
    {
        float way = since < 0 ? 1 : (float)((World!.Timeline.Now - since) / HoverTime);
        if (way >= 1 || looks?.Hover is not { } glow) { base.Draw(brush, size); return; }
        var all = new Area(0, 0, size.X, size.Y);
        Assets.Sprite(looks.Rest).Draw(brush, all, Tint);
        Assets.Sprite(glow).Draw(brush with { Alpha = brush.Alpha * (shown == Mood.Hover ? way : 1 - way) }, all, Tint);
    }

    protected override void PaintChildren(in Brush brush, Vector2 size)
    {
        PaintFace(brush, size);
        if (Focused) Ring.Draw(brush, size, Corner); // also of one that is unseen, as a chosen tab
    }

    /// <summary>The face goes down with the button.</summary>
    void PaintFace(in Brush brush, Vector2 size)
    {
        if (shown != Mood.Pressed || looks is not { Down: > 0 }) { base.PaintChildren(brush, size); return; }
        base.PaintChildren(brush with { Place = Matrix3x2.CreateTranslation(0, looks.Down * MathF.Min(1, size.Y / 88)) * brush.Place }, size);
    }
}
