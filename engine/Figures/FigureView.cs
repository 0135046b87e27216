using System.Numerics;

namespace Engine;

/// <summary>A figure on a canvas. It stands in the middle of its lower edge and moves in real time.</summary>
public class FigureView(string figure, string? skin = null) : Control, IFrame
{
    public Actor Actor { get; } = new(Figure.Of(figure), skin);
    /// <summary>Canvas units for one unit of the figure. 0: as large as its rectangle allows.</summary>
    public float Zoom { get; set; }
    /// <summary>It looks to the left.</summary>
    public bool Mirrored { get; set; }
    /// <summary>It stands on a ground.</summary>
    public bool Stands { get; set; }
    /// <summary>A clip that goes round and round from the start.</summary>
    public string Clip { init => Actor.Set(value, true); }

    public void Frame(double seconds) => Actor.Step(seconds);

    protected override void Draw(in Brush brush, Vector2 size)
    {
        var box = Actor.Look.Box;
        float zoom = Zoom > 0 ? Zoom : MathF.Min(size.X / MathF.Max(box.W, 1), size.Y / MathF.Max(box.H, 1));
        var foot = Zoom > 0 ? new Vector2(size.X / 2, size.Y) : new(size.X / 2 - box.Middle.X * zoom * (Mirrored ? -1 : 1), size.Y - box.Bottom * zoom);
        var place = new Matrix3x2(Mirrored ? -zoom : zoom, 0, 0, zoom, foot.X, foot.Y) * brush.Place;
        if (Stands) DrawShadow(brush, place, box);
        Actor.Draw(brush.Batch, place, brush.Alpha);
    }

    static void DrawShadow(in Brush brush, in Matrix3x2 place, Area box)
    {
        var disc = Battlefield.disc;
        float wide = box.W * .84f, tall = box.W * .17f;
        var dusk = Battlefield.dusk.Fade(.38f * brush.Alpha);
        brush.Batch.Picture(disc, new(0, 0, disc.Width, disc.Height), place, box.MidX - wide / 2, -tall / 2, wide, tall, dusk);
    }
}
