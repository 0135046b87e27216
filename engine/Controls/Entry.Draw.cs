using System.Numerics;

namespace Engine;

/// <summary>How a written line looks, and where in it the pointer is.</summary>
partial class Entry : IFrame
{
    static readonly Ink ink = "#4a2b66", pale = "#b79ab8", mark = "#4a8ff0";

    readonly Typeset set = new(), hint = new();
    float shift, shown;
    string laid = "\0", hinted = "";
    double pressed = -1;

    public float Em { get; set; } = 36;
    /// <summary>Stands there while it is empty.</summary>
    public string Hint { get; set; } = "";

    float Room => Span.X;

    /// <summary>Text and composition as one, and the caret in it; kept in sight.</summary>
    void Lay()
    {
        string all = composing == "" ? text : text.Insert(Last, composing);
        var style = new Style(Em, new(0, Span.Y), Plain: true);
        if (all != laid || shown != Em + Span.Y)
        {
            set.Set(all, style);
            (laid, shown) = (all, Em + Span.Y);
        }
        if (hinted != Hint) hint.Set(hinted = Hint, style with { Plain = false, Room = Span });
        float at = set.Reach(Point);
        shift = Math.Clamp(shift, at - Room + 8, MathF.Max(0, at));
        shift = Math.Clamp(shift, 0, MathF.Max(0, set.Width + 8 - Room));
    }

    int Point => composing == "" ? caret : Last + composed;

    void IFrame.Frame(double seconds)
    {
        blink += seconds;
        if (!Writing) return;
        Lay();
        var pixels = Pixels;
        Vector2 a = Vector2.Transform(new(set.Reach(Point) - shift, 0), pixels), b = Vector2.Transform(new(set.Reach(Point) - shift + 4, Span.Y), pixels);
        World!.Input.Writing = new(a.X, a.Y, b.X - a.X, b.Y - a.Y);
    }

    protected override void Draw(in Brush brush, Vector2 size)
    {
        Lay();
        var before = brush.Clip(size);
        if (laid == "" && Hint != "") hint.Draw(brush, pale, pale, default, 0);
        var inner = brush with { Place = Matrix3x2.CreateTranslation(-shift, 0) * brush.Place };
        float tall = Em * 1.28f, top = (size.Y - tall) / 2;
        if (Writing && First != Last) Bar(inner, First, Last, top, tall, mark.Fade(.3f));
        if (composing != "") Bar(inner, Last, Last + composing.Length, top + tall - 4, 4, mark);
        set.Draw(inner, ink, ink, default, 0);
        if (Writing && blink % 1 < .55) inner.Batch.Fill(inner.Place, set.Reach(Point), top, 4, tall, mark.Fade(brush.Alpha));
        brush.Batch.Clip(before);
    }

    void Bar(in Brush brush, int from, int to, float top, float tall, Ink ink)
    {
        float left = set.Reach(from);
        brush.Batch.Fill(brush.Place, left, top, set.Reach(to) - left, tall, ink.Fade(brush.Alpha));
    }

    int Where(Touch touch) { Lay(); return set.Near(touch.At.X + shift); }

    protected internal override bool Press(Touch touch)
    {
        int at = Math.Min(Where(touch), text.Length);
        bool again = Timeline.Now - pressed < .35;
        pressed = Timeline.Now;
        if (again) Select(at == 0 ? 0 : Next(at, -1, true), Next(at, 1, true));
        else Select(World!.Input.Held.HasFlag(Held.Shift) ? anchor : at, at);
        return true;
    }

    protected internal override bool DragStart(Touch touch) => true;
    protected internal override void Drag(Touch touch) => Select(anchor, Math.Min(Where(touch), text.Length));
}
