using System.Numerics;

namespace Engine;

/// <summary>
/// A screen of controls, designed for 2960 x 1440 units. It is never smaller than that: the surplus of a window of another shape
/// goes to one side, and beyond 2.5 : 1 or below 4 : 3 there are bars.
/// </summary>
public class Canvas : Control, ILayer
{
    public static readonly Vector2 Design = new(2960, 1440);
    const float Narrowest = 4 / 3f, Widest = 2.5f;

    public Canvas() { Size = Design; }

    /// <summary>Higher ones are drawn later and touched first.</summary>
    public virtual float Depth { get; set; }
    public virtual bool Shown => Awake && Alpha > 0;

    /// <summary>The part of the window without bars, in pixels.</summary>
    public static Area View(Vector2 screen)
    {
        float aspect = Math.Clamp(screen.X / screen.Y, Narrowest, Widest);
        float w = MathF.Min(screen.X, screen.Y * aspect), h = MathF.Min(screen.Y, screen.X / aspect);
        return new((screen.X - w) / 2, (screen.Y - h) / 2, w, h);
    }

    /// <summary>Pixels for one unit.</summary>
    public static float Fit(Area view) => MathF.Min(view.W / Design.X, view.H / Design.Y);

    public override Vector2 Span { get { var view = View(World?.Screen ?? Design); return view.Size / Fit(view); } }

    /// <summary>From canvas units to pixels.</summary>
    public override Matrix3x2 Pixels { get { var view = View(World?.Screen ?? Design); return Matrix3x2.CreateScale(Fit(view)) * Matrix3x2.CreateTranslation(view.X, view.Y); } }

    /// <summary>A click that no control took. Only a solid canvas hears those on its empty places.</summary>
    public Action<Touch>? Clicked { get; set; }
    protected internal override bool Click(Touch touch) { Clicked?.Invoke(touch); return true; }

    /// <summary>What lies at a pixel. The canvas itself answers for its empty places, unless it lets the pointer through.</summary>
    internal Control? Meet(Vector2 pixel)
    {
        if (!View(World!.Screen).Has(pixel)) return null;
        return MeetChildren(From(pixel), Span) ?? (Solid ? this : null);
    }

    // upon another canvas it keeps its own depth: that one neither draws nor touches it
    internal sealed override void Paint(in Brush above, Vector2 surplus) { }
    internal sealed override Control? Meet(Vector2 point, Vector2 surplus) => null;

    public void Draw(Batch batch)
    {
        var view = View(batch.Screen);
        var before = batch.Clip(new(view.X, view.Y, view.Right, view.Bottom));
        PaintChildren(new Brush(batch, Pixels, Alpha, Fit(view)), Span);
        batch.Clip(before);
    }
}
