using System.Numerics;

namespace Engine;

/// <summary>The pointer as a control meets it: in its own units, and in pixels of the window.</summary>
public readonly record struct Touch(Vector2 At, Vector2 Pixel, Vector2 Start);

public partial class Control
{
    /// <summary>The pointer meets it, so that it covers what lies behind, also when it does nothing itself.</summary>
    public bool Solid { get; set; }
    /// <summary>The keyboard can come to it.</summary>
    public virtual bool TakesFocus => false;
    /// <summary>The keyboard comes to it after all that lies beside it.</summary>
    public bool IsWayOut { get; init; }
    /// <summary>What takes turns with it at the same place: a quick second click is meant for that, too.</summary>
    public Control? Partner { get; set; }

    /// <summary>The radius of its corners for the pointer: half its width for a disc.</summary>
    public float Corner { get; set; }

    /// <summary>Whether a point in its own units lies on it.</summary>
    protected virtual bool Covers(Vector2 at, Vector2 size)
    {
        if (at.X < 0 || at.Y < 0 || at.X >= size.X || at.Y >= size.Y) return false;
        if (Corner == 0) return true;
        var beyond = Vector2.Max(Vector2.Abs(at - size / 2) - size / 2 + new Vector2(Corner), default);
        return beyond.LengthSquared() <= Corner * Corner;
    }

    // What happens to it. A yes takes the matter; otherwise the control above is asked, and last the canvas.
    protected internal virtual void Hover(bool over) { }
    /// <summary>The pointer has rested on it for a while: time for a hint.</summary>
    protected internal virtual bool Rest(Touch touch) => false;
    protected internal virtual bool Press(Touch touch) => false;
    /// <summary>The end of a press that it took, wherever the pointer is by now. Lost: a drag took it away.</summary>
    protected internal virtual void Release(Touch touch, bool lost) { }
    protected internal virtual bool Click(Touch touch) => false;
    protected internal virtual bool DragStart(Touch touch) => false;
    protected internal virtual void Drag(Touch touch) { }
    protected internal virtual void DragEnd(Touch touch) { }
    protected internal virtual bool Wheel(Touch touch, Vector2 notches) => false;
    protected internal virtual void Focus(bool here) { }
    protected internal virtual bool KeyDown(Key key, bool repeats) => false;

    /// <summary>The foremost solid control at a point, which is given in the parent's units.</summary>
    internal virtual Control? Meet(Vector2 point, Vector2 surplus)
    {
        if (!Active || !Solid && Children.Count == 0) return null;
        var laid = Laid(surplus);
        var at = point - laid.At - Shift;
        if (!IsPlain)
        {
            if (!Matrix3x2.Invert(Place(laid), out var back)) return null;
            at = Vector2.Transform(point, back);
        }
        if (Clips && !Covers(at, laid.Size)) return null;
        return MeetChildren(at, laid.Size) ?? (Solid && Covers(at, laid.Size) ? this : null);
    }

    private protected Control? MeetChildren(Vector2 at, Vector2 size)
    {
        var children = Children;
        for (int i = children.Count - 1; i >= 0; i--)
            if (children[i] is Control child && child.Meet(at, size - Size) is { } met) return met;
        return null;
    }

    /// <summary>From its own units to pixels of the window.</summary>
    public virtual Matrix3x2 Pixels => Parent is Control parent ? Place(Laid(parent.Span - parent.Size)) * parent.Pixels : Matrix3x2.Identity;

    /// <summary>Where it lies in the window, in pixels, or a part of it.</summary>
    public Area Box(Area? part = null)
    {
        var of = part ?? new(0, 0, Span.X, Span.Y);
        Vector2 a = Vector2.Transform(of.At, Pixels), b = Vector2.Transform(of.At + of.Size, Pixels);
        return new(MathF.Min(a.X, b.X), MathF.Min(a.Y, b.Y), MathF.Abs(b.X - a.X), MathF.Abs(b.Y - a.Y));
    }

    /// <summary>Its middle in the window, where a click would hit it.</summary>
    public Vector2 Heart => Vector2.Transform(Span / 2, Pixels);

    /// <summary>Whether that click would come to it: nothing lies over it.</summary>
    public bool IsFree
    {
        get
        {
            Node? met = World?.Pointer.Meet(Heart);
            while (met != null && met != this) met = met.Parent;
            return met != null;
        }
    }

    /// <summary>A pixel of the window in its own units.</summary>
    public Vector2 From(Vector2 pixel) => Matrix3x2.Invert(Pixels, out var back) ? Vector2.Transform(pixel, back) : default;

    /// <summary>Where it lies in the units of another control.</summary>
    public Area In(Control other)
    {
        Vector2 a = other.From(Vector2.Transform(default, Pixels)), b = other.From(Vector2.Transform(Span, Pixels));
        return new(a.X, a.Y, b.X - a.X, b.Y - a.Y);
    }

    internal Touch Touch(Vector2 pixel, Vector2 start) => new(From(pixel), pixel, From(start));
}
