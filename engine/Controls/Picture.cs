using System.Numerics;

namespace Engine;

/// <summary>From which side a picture is filled.</summary>
public enum Flow { Right, Left, Up, Down }

/// <summary>A sprite over its rectangle.</summary>
public class Picture : Control
{
    public Sprite? Sprite { get; set; }
    /// <summary>The sprite by its name.</summary>
    public string Piece { get => Sprite?.Name ?? ""; set => Sprite = value == "" ? null : Assets.Sprite(value); }
    public Ink Tint { get; set; } = Ink.White;
    /// <summary>R flash to white, G burns away, B grey, A how far it adds light.</summary>
    public Ink Effect { get; set; }
    /// <summary>How much of it is seen, 0 to 1.</summary>
    public float Fill { get; set; } = 1;
    public Flow Flow { get; set; }

    protected override void Draw(in Brush brush, Vector2 size)
    {
        if (Sprite == null || Fill <= 0) return;
        var all = new Area(0, 0, size.X, size.Y);
        Sprite.Draw(brush, all, Tint, Effect, Fill < 1 ? Filled(all) : null);
    }

    protected internal override Vector4 Read(Change what) =>
        what switch { Change.Fill => new(Fill), Change.Colour => Tint.Vector, _ => base.Read(what) };

    protected internal override void Write(Change what, Vector4 to)
    {
        if (what == Change.Fill) Fill = to.X;
        else if (what == Change.Colour) Tint = Ink.Of(to);
        else base.Write(what, to);
    }

    Area Filled(Area all) => Flow switch
    {
        Flow.Right => all.CutLeft(all.W * Fill, 0),
        Flow.Left => all.CutRight(all.W * Fill, 0),
        Flow.Down => all.CutTop(all.H * Fill, 0),
        _ => all.CutBottom(all.H * Fill, 0),
    };
}
