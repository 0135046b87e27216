using Engine;

namespace Desktop;

/// <summary>Where a thing of the gallery stands: a control in the middle of a calm canvas, anything else as it is.</summary>
static class Stage
{
    public static World Open(Exhibit exhibit)
    {
        var world = new World();
        world.Root.Add(Dress(exhibit.Make()));
        return world;
    }

    static Node Dress(Node shown)
    {
        if (shown is not Control control || shown is ILayer) return shown;
        control.At = (Canvas.Design - control.Size) / 2;
        control.Pin = Pin.Middle;
        return new Canvas { Children = [control] };
    }
}
