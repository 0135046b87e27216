using Engine;

namespace Desktop;

/// <summary>Where a thing of the gallery stands by itself: a control in the middle of a calm canvas, anything else as it is.</summary>
static class Stage
{
    public static World Open(Exhibit exhibit)
    {
        var world = new World();
        Put(world, exhibit);
        return world;
    }

    public static Node Put(World world, Exhibit exhibit) => world.Root.Add(Dress(exhibit.Make()));

    static Node Dress(Node shown)
    {
        if (shown is not Control control || shown is ILayer) return shown;
        control.At = (Canvas.Design - control.Size) / 2;
        control.Pin = Pin.Middle;
        // the whole of it is seen, however large it is
        control.Scale *= MathF.Min(1, MathF.Min(Canvas.Design.X / control.Width, Canvas.Design.Y / control.Height));
        return new Canvas { Children = [new Fill { Size = Canvas.Design, Pin = Pin.All, Ink = "#6a5ad2", Below = "#2d2178" }, control] };
    }
}
