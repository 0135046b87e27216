using System.Numerics;

namespace Engine;

/// <summary>A panel that can be dragged about. Let go of, it returns into its parent.</summary>
public class Movable : Picture
{
    Vector2 from;

    public Movable() { Solid = true; }

    protected internal override bool DragStart(Touch touch) { from = At; return true; }
    protected internal override void Drag(Touch touch) => At = from + (touch.At - touch.Start) * Scale;
    protected internal override void DragEnd(Touch touch) => MoveTo(Home, .1);

    /// <summary>The nearest place where all of it is seen.</summary>
    public Vector2 Home => Vector2.Max(default, Vector2.Min(At, ((Control)Parent!).Span - Size));
}
