/// <summary>A place of the game behind a screen, seen as in a fight.</summary>
public class Landscape : Control
{
    readonly Engine.Place place;
    readonly Camera camera = new();

    public Landscape(string place, float x = 0, float z = 0, float rate = 1)
    {
        (Size, Pin, this.place) = (Canvas.Design, Pin.All, Engine.Place.Of(place));
        (camera.Focus, camera.Rate) = (new(x, 0, z), rate);
        camera.Settle();
    }

    protected override void Draw(in Brush brush, System.Numerics.Vector2 size)
    {
        camera.Aim(new(brush.Place.M31, brush.Place.M32, size.X * brush.Zoom, size.Y * brush.Zoom));
        var tint = place.Tint; // a fight may go on there
        place.Tint = Engine.Ink.White.Fade(brush.Alpha);
        place.Draw(brush.Batch, camera);
        place.Tint = tint;
    }
}
