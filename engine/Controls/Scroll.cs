using System.Numerics;

namespace Engine;

/// <summary>
/// Shows a part of something longer. Wheel, drag with a swing, arrows, and a thumb move it. What scrolls is added to <see cref="Inner"/>.
/// </summary>
public class Scroll : Control, IFrame
{
    /// <summary>Units for a notch of the wheel.</summary>
    const float Notch = 190;
    /// <summary>What is left of a swing after a second.</summary>
    const float Slide = .06f;

    readonly Control view;
    float offset, goal, speed, last, began;
    Vector2 start;
    bool dragged;
    Control? thumb;

    public Scroll()
    {
        Solid = true;
        view = Add(new Control { Name = "View", Clips = true, Pin = Pin.All });
        Inner = view.Add(new Page(this) { Name = "Inner" });
        thumb = Add(new Picture { Piece = "thumb", Size = new(14), Solid = true });
    }

    /// <summary>Draws only those of its children that can be seen; what goes over an end becomes faint there, as a list doesn't stop as if cut.</summary>
    sealed class Page(Scroll scroll) : Control
    {
        const float Reach = 60, Soft = 70;

        protected override void PaintChildren(in Brush brush, Vector2 size)
        {
            float from = scroll.offset, to = from + scroll.Room;
            foreach (var child in Children)
            {
                if (child is not Control c) continue;
                var (first, length) = scroll.Across ? (c.X, c.Width) : (c.Y, c.Height);
                if (first >= to + Reach || first + length <= from - Reach) continue;
                int corners = brush.Batch.Corners;
                c.Paint(brush, size - Size);
                if (length > (to - from) * .6f) continue; // a page, not one of many rows
                if (first < from - 1) Soften(brush, corners, from, 1);
                if (first + length > to + 1) Soften(brush, corners, to, -1);
            }
        }

        void Soften(in Brush brush, int corners, float end, float way)
        {
            var edge = Vector2.Transform(new(end), brush.Place);
            float soft = way / (Soft * brush.Zoom);
            foreach (ref var corner in brush.Batch.Since(corners))
            {
                float seen = Math.Clamp((scroll.Across ? corner.X - edge.X : corner.Y - edge.Y) * soft, 0, 1);
                corner.Colour = corner.Colour.Fade(seen);
                if (corner.Formula == (byte)Formula.Letter) corner.Second = corner.Second.Fade(seen);
            }
        }
    }

    public Control Inner { get; }
    /// <summary>Sideways instead of down.</summary>
    public bool Across { get; init; }
    /// <summary>Shadows and glows may go out over its edge by so much.</summary>
    public Vector2 Bleed { get; set; } = new(24, 8);
    /// <summary>How long all of it is; found from what lies in it while it isn't set.</summary>
    public float? Length { get; set; }
    /// <summary>Shows where one is, 14 units beyond the right or lower edge, when there is more than fits. Null: none.</summary>
    public Control? Thumb { get => thumb; set { thumb?.Destroy(); thumb = value == null ? null : Add(value); } }

    float Room => Across ? Span.X : Span.Y;
    float All => Length ?? Longest();
    /// <summary>How far it can go.</summary>
    public float Most => MathF.Max(0, All - Room);

    public float Offset { get => offset; set { offset = goal = Math.Clamp(value, 0, Most); speed = 0; Lay(); } }
    /// <summary>0 at the beginning, 1 at the end.</summary>
    public float Position { get => Most > 0 ? offset / Most : 0; set => Offset = value * Most; }

    /// <summary>Brings a part of it into sight, softly.</summary>
    public void Show(float from, float to) => goal = Math.Clamp(from < goal ? from : to > goal + Room ? to - Room : goal, 0, Most);

    public void Reveal(Control inside)
    {
        var area = inside.In(Inner);
        if (Across) Show(area.X, area.Right); else Show(area.Y, area.Bottom);
    }

    /// <summary>A little on, as an arrow key asks for.</summary>
    internal bool Nudge(Vector2 way)
    {
        float before = goal;
        goal = Math.Clamp(goal + (Across ? way.X : way.Y) * Notch, 0, Most);
        return goal != before;
    }

    float Longest()
    {
        float length = 0;
        foreach (var child in Inner.Children)
            if (child is Control { Active: true } c) length = MathF.Max(length, Across ? c.X + c.Width : c.Y + c.Height);
        return length;
    }

    protected override void Enter() => Lay();

    void IFrame.Frame(double seconds)
    {
        float t = (float)seconds;
        if (dragged) speed = float.Lerp(speed, (offset - last) / MathF.Max(t, .001f), .4f);
        else if (MathF.Abs(speed) > 20)
        {
            goal = offset = Math.Clamp(offset + speed * t, 0, Most);
            speed *= MathF.Pow(Slide, t);
        }
        else offset += (Math.Clamp(goal, 0, Most) - offset) * (1 - MathF.Exp(-16 * t));
        if (MathF.Abs(goal - offset) < .3f) offset = goal = Math.Clamp(goal, 0, Most);
        last = offset;
        Lay();
    }

    /// <summary>Everything in its place for this offset.</summary>
    protected virtual void Lay()
    {
        if (offset > Most) offset = goal = Most;
        view.Area = new Area(0, 0, Width, Height).In(-Bleed.X, -Bleed.Y);
        Inner.Size = Size;
        Inner.At = Bleed - (Across ? new Vector2(offset, 0) : new Vector2(0, offset));
        if (thumb == null) return;
        thumb.Active = Most > 1;
        if (!thumb.Active) return;
        float room = Room, size = MathF.Max(60, room * room / All), at = Position * (room - size);
        thumb.Area = Across ? new(at, Height + 14, size, thumb.Height) : new(Width + 14, at, thumb.Width, size);
    }

    protected internal override bool Wheel(Touch touch, Vector2 notches)
    {
        if (Most <= 0) return false;
        speed = 0;
        goal = Math.Clamp(goal - (Across && notches.X != 0 ? -notches.X : notches.Y) * Notch, 0, Most);
        return true;
    }

    protected internal override bool DragStart(Touch touch)
    {
        var way = Vector2.Abs(touch.At - touch.Start);
        if (Most <= 0 || (Across ? way.X < way.Y : way.Y < way.X)) return false;
        (dragged, start) = (true, touch.Start);
        (began, speed) = (offset, 0);
        return true;
    }

    protected internal override void Drag(Touch touch)
    {
        float way = Across ? start.X - touch.At.X : start.Y - touch.At.Y;
        // who took the thumb moves it, not what lies below
        if (thumb is { Active: true } && Along(start) > (Across ? Height : Width)) way *= -All / Room;
        offset = goal = Math.Clamp(began + way, 0, Most);
        Lay();
    }

    float Along(Vector2 at) => Across ? at.Y : at.X;

    protected internal override void DragEnd(Touch touch) => dragged = false;

    protected internal override bool KeyDown(Key key, bool repeats)
    {
        float way = key switch { Key.PageDown => Room * .9f, Key.PageUp => Room * -.9f, Key.Home => -All, Key.End => All, _ => 0 };
        if (way == 0 || Most <= 0) return false;
        goal = Math.Clamp(goal + way, 0, Most);
        return true;
    }
}
