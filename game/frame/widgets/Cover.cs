/// <summary>A scene that fills its parent, whatever its shape: it is scaled as a whole, and what is too much goes over the edges.</summary>
public class Cover : Control, IFrame
{
    public Cover(float wide = 2960, float tall = 1700)
    {
        Size = new(wide, tall);
        At = (Canvas.Design - Size) / 2;
        Pin = Pin.Middle;
    }

    protected override void Enter() => Fit();
    void IFrame.Frame(double seconds) => Fit();

    void Fit()
    {
        var room = ((Control)Parent!).Span / Size;
        Scale = new(MathF.Max(room.X, room.Y));
    }
}

/// <summary>A picture that has a file of its own.</summary>
public class Painting(string file) : Control
{
    readonly Texture texture = Assets.Texture(file);

    protected override void Draw(in Brush brush, Vector2 size)
    {
        if (texture.Width <= 1) return;
        brush.Batch.Picture(texture, new(0, 0, texture.Width, texture.Height), brush.Place, 0, 0, size.X, size.Y, Ink.White.Fade(brush.Alpha));
    }
}
