using System.Numerics;

namespace Engine;

/// <summary>The sides of its parent that a control keeps its distance to when the parent is larger than it was designed. Opposite sides: it grows.</summary>
[Flags]
public enum Pin { Middle = 0, Left = 1, Top = 2, Right = 4, Bottom = 8, Wide = Left | Right, Tall = Top | Bottom, All = Wide | Tall }

/// <summary>
/// A rectangle on a canvas, in canvas units, measured from its parent's upper left corner, y down, as in the designs.
/// Where it really lies follows from its numbers, its pins and its parent: nothing is stored, so nothing goes stale.
/// </summary>
public partial class Control : Node
{
    public float X { get; set; }
    public float Y { get; set; }
    /// <summary>The size as designed; children are placed in it.</summary>
    public float Width { get; set; }
    public float Height { get; set; }
    public Pin Pin { get; set; } = Pin.Left | Pin.Top;

    public Vector2 At { get => new(X, Y); set => (X, Y) = (value.X, value.Y); }
    public Vector2 Size { get => new(Width, Height); set => (Width, Height) = (value.X, value.Y); }
    /// <summary>Place and size in one, as the designs write them.</summary>
    public Area Area { get => new(X, Y, Width, Height); set => (X, Y, Width, Height) = (value.X, value.Y, value.W, value.H); }

    /// <summary>Its own rectangle as its children see it: they are measured from its corner.</summary>
    public Area Inside => new(0, 0, Width, Height);

    /// <summary>Moved, scaled and turned as it is drawn and touched, about the pivot (a share of its size); its place in the layout stays.</summary>
    public Vector2 Shift { get; set; }
    public Vector2 Pivot { get; set; } = new(.5f, .5f);
    public Vector2 Scale { get; set; } = Vector2.One;
    /// <summary>Degrees, clockwise.</summary>
    public float Turn { get; set; }
    public float Alpha { get; set; } = 1;
    /// <summary>Keeps its place and is not drawn; its children are.</summary>
    public bool Unseen { get; set; }
    /// <summary>Children are drawn and touched inside its rectangle only.</summary>
    public bool Clips { get; set; }

    /// <summary>In a strip it takes its part of what is left there. What lies in it follows by its pins.</summary>
    public bool Grows { get; set; }
    internal Vector2 Grown { get; set; }

    /// <summary>The size that it has now.</summary>
    public virtual Vector2 Span => Parent is Control parent ? Laid(parent.Span - parent.Size).Size : Size;

    /// <summary>Its rectangle in its parent, whose size exceeds the design by so much.</summary>
    Area Laid(Vector2 surplus)
    {
        var (x, w) = Along(X, Width, surplus.X, Keeps(Pin.Left), Keeps(Pin.Right));
        var (y, h) = Along(Y, Height, surplus.Y, Keeps(Pin.Top), Keeps(Pin.Bottom));
        return new(x, y, w + Grown.X, h + Grown.Y);
    }

    // asked for every control in every frame, and HasFlag would box each time
    bool Keeps(Pin edge) => (Pin & edge) != 0;

    static (float At, float Size) Along(float at, float size, float surplus, bool first, bool last) =>
        first ? (at, last ? size + surplus : size) : (at + (last ? surplus : surplus / 2), size);

    /// <summary>Neither scaled nor turned, as most are.</summary>
    bool IsPlain => Scale == Vector2.One && Turn == 0;

    /// <summary>From its own units to those of its parent.</summary>
    public Matrix3x2 Place(in Area laid)
    {
        if (IsPlain) return Matrix3x2.CreateTranslation(laid.X + Shift.X, laid.Y + Shift.Y);
        var pivot = laid.Size * Pivot;
        return Matrix3x2.CreateTranslation(-pivot) * Matrix3x2.CreateScale(Scale) * Matrix3x2.CreateRotation(Turn * MathF.PI / 180)
            * Matrix3x2.CreateTranslation(laid.At + pivot + Shift);
    }

    /// <summary>Draws itself, without its children, from (0, 0) to its size.</summary>
    protected virtual void Draw(in Brush brush, Vector2 size) { }
    /// <summary>Over its children.</summary>
    protected virtual void DrawOver(in Brush brush, Vector2 size) { }

    internal virtual void Paint(in Brush above, Vector2 surplus)
    {
        if (!Active || Alpha <= 0) return;
        var laid = Laid(surplus);
        var brush = new Brush(above.Batch, Place(laid) * above.Place, above.Alpha * Alpha, above.Fit);
        if (!Unseen) Draw(brush, laid.Size);
        PaintChildren(brush, laid.Size);
        if (!Unseen) DrawOver(brush, laid.Size);
    }

    protected virtual void PaintChildren(in Brush brush, Vector2 size)
    {
        var children = Children;
        if (children.Count == 0) return;
        var before = Clips ? brush.Clip(size) : default;
        for (int i = 0; i < children.Count; i++) if (children[i] is Control child) child.Paint(brush, size - Size);
        if (Clips) brush.Batch.Clip(before);
    }
}
