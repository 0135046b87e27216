using Controller;

/// <summary>A framed view of a land of the game, with whoever stands there.</summary>
public class Vista : Control
{
    readonly Control scene;

    public Vista(Area area, string place, float x = 0, float z = 14, float rate = .5f)
    {
        Area = area;
        scene = Add(new Control { Size = area.Size, Clips = true, Pin = Pin.All });
        scene.Add(new Landscape(place, x, z, rate) { Size = area.Size });
        Add(new Picture { Piece = "mat", Size = area.Size, Pin = Pin.All });
    }

    /// <summary>Its feet are in the middle, so far above the lower edge.</summary>
    public SkeletonControllerUI Stand(string figure, string? skin, float above, float zoom, float aside = 0)
    {
        var body = scene.Add(new SkeletonControllerUI(figure, skin) { Zoom = zoom, Pin = Pin.Bottom, Stands = true });
        body.At = new(Width / 2 + aside, Height - above);
        body.SetLoopAnimation("Idle", 1);
        return body;
    }
}
