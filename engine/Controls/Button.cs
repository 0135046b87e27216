using System.Numerics;

namespace Engine;

public enum Mood { Rest, Hover, Pressed, Off }

/// <summary>The pieces and tints of a button in its moods, and how far its face goes down when pressed, in units. What is left out is as at rest.</summary>
public sealed record Looks(string Rest, string? Hover = null, string? Pressed = null, string? Off = null, float Down = 0)
{
    public string Piece(Mood mood) => mood switch { Mood.Hover => Hover, Mood.Pressed => Pressed, Mood.Off => Off, _ => null } ?? Rest;
}

/// <summary>Something to click. Its children are its face.</summary>
public class Button : Picture
{
    public const double RepeatAfter = .5, RepeatEach = .05;

    Looks? looks;
    bool enabled = true, over, down;
    Mood? shown, posed;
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

    public Mood Mood => posed ?? (!Enabled ? Mood.Off : down && over ? Mood.Pressed : over || Focused ? Mood.Hover : Mood.Rest);
    /// <summary>The keyboard is with it, and shows that.</summary>
    public bool Focused { get; private set; }
    public override bool TakesFocus => Enabled;

    /// <summary>Clicks it from code.</summary>
    public virtual void Invoke() { if (Enabled) Tap?.Invoke(); else Refuse?.Invoke(); }

    /// <summary>Its mood has changed: time to look like it.</summary>
    protected virtual void Dressed(Mood mood) { }

    void Dress()
    {
        var now = Mood;
        if (now == shown) return;
        shown = now;
        if (looks != null) Piece = looks.Piece(now);
        Dressed(now);
    }

    protected internal override void Hover(bool here) { over = here; if (!here) StopRepeating(); Dress(); }
    protected internal override void Focus(bool here) { Focused = here && World!.Keys.Shows; Dress(); }

    protected internal override bool Press(Touch touch)
    {
        down = Enabled;
        Dress();
        if (Repeats && Enabled) { repeating?.Stop(); repeating = Run(Repeat()); }
        return true;
    }

    protected internal override void Release(Touch touch, bool lost) { down = false; StopRepeating(); Dress(); }
    protected internal override bool Click(Touch touch) { Invoke(); return true; }

    protected internal override bool KeyDown(Key key, bool repeats)
    {
        if (key is not (Key.Enter or Key.Space) || repeats && !Repeats) return false;
        Invoke();
        return true;
    }

    void StopRepeating() { repeating?.Stop(); repeating = null; }

    IEnumerable<Wait> Repeat()
    {
        yield return RepeatAfter;
        while (true) { Tap?.Invoke(); yield return RepeatEach; }
    }

    protected override void Woken(bool awake) { if (!awake) { over = down = Focused = false; Dress(); } }

    /// <summary>The face goes down with the button.</summary>
    protected override void PaintChildren(in Brush brush, Vector2 size)
    {
        if (shown != Mood.Pressed || looks is not { Down: > 0 }) { base.PaintChildren(brush, size); return; }
        base.PaintChildren(brush with { Place = Matrix3x2.CreateTranslation(0, looks.Down) * brush.Place }, size);
    }
}
