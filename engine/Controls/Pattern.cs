using System.Numerics;

namespace Engine;

/// <summary>A picture that repeats over its whole rectangle, and may drift.</summary>
public class Pattern : Control
{
    public required string File { get => texture!.File; init => texture = Assets.Texture(value, Beyond.Everywhere); }
    readonly Texture? texture;
    public Ink Tint { get; set; } = Ink.White;
    /// <summary>Units a second.</summary>
    public Vector2 Drift { get; set; }
    /// <summary>Where it begins.</summary>
    public Vector2 Offset { get; set; }

    protected override void Draw(in Brush brush, Vector2 size)
    {
        double now = Timeline.Now;
        float x = (float)((Drift.X * now + Offset.X) % texture!.Width), y = (float)((Drift.Y * now + Offset.Y) % texture.Height);
        brush.Batch.Picture(texture, new(-x, -y, size.X - x, size.Y - y), brush.Place, 0, 0, size.X, size.Y, Tint.Fade(brush.Alpha));
    }
}
