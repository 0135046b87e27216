using System.Numerics;

namespace Engine;

/// <summary>Plain colour, or two: above and below. A veil, a line, a ground.</summary>
public class Fill : Control
{
    public Ink Ink { get; set; } = Ink.Black;
    public Ink? Below { get; set; }

    protected override void Draw(in Brush brush, Vector2 size) =>
        brush.Batch.Fill(brush.Place, 0, 0, size.X, size.Y, Ink.Fade(brush.Alpha), Below?.Fade(brush.Alpha));
}
