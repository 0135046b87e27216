using Controller;

/// <summary>A framed view of a land of the game, with whoever stands there.</summary>
public class Vista : Control
{
    /// <summary>So far from the edge of a sheet of its own its corners lie on paper.</summary>
    public const float Mat = 24;

    /// <summary>What is added here stands in the land, behind the frame.</summary>
    public Control Scene { get; }

    public Vista(Area area, string place, float x = 0, float z = 14, float rate = .5f)
    {
        Area = area;
        Scene = Add(new Control { Size = area.Size, Clips = true, Pin = Pin.All });
        float wide = MathF.Max(area.W, area.H * 1.25f); // places end where the sky of a wide window ends
        Scene.Add(new Landscape(place, x, z, rate) { Area = new((area.W - wide) / 2, 0, wide, area.H) });
        Add(new Picture { Piece = "mat", Size = area.Size, Pin = Pin.All });
    }

    /// <summary>Its feet are in the middle, so far above the lower edge.</summary>
    public SkeletonControllerUI Stand(string figure, string? skin, float above, float zoom, float aside = 0)
    {
        var body = Scene.Add(new SkeletonControllerUI(figure, skin) { Zoom = zoom, Pin = Pin.Bottom, Stands = true });
        body.At = new(Width / 2 + aside, Height - above);
        body.SetLoopAnimation("Idle", 1);
        return body;
    }
}
