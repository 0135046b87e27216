using System.Numerics;

namespace Engine;

/// <summary>A place in the battle space: x right, y up, z away from the viewer. It may hang on another one and goes with it.</summary>
public sealed class Transform
{
    Transform? parent;

    /// <summary>From the parent, in its units; the place itself without one.</summary>
    public Vector3 Local { get => Follows?.Invoke() ?? field; set; }
    /// <summary>What carries it, if it doesn't lie still there: it is asked when somebody wants to know.</summary>
    public Func<Vector3>? Follows { get; init; }
    /// <summary>Where it was a step ago: what is drawn lies between the two.</summary>
    public Vector3 Before;
    public float Size = 1;
    /// <summary>Half a turn about the upright: it looks to the left, and so does all that hangs on it.</summary>
    public bool Flipped;
    /// <summary>Where a shot or a beam points to.</summary>
    public Vector3 Forward = Vector3.UnitX;

    /// <summary>With the sizes of all that it hangs on.</summary>
    public float WorldSize => parent == null ? Size : Size * parent.WorldSize;
    /// <summary>Whether it looks to the left after all turns of those that it hangs on.</summary>
    public bool LooksLeft => Flipped != (parent?.LooksLeft ?? false);

    public Vector3 Position
    {
        get => parent == null ? Local : parent.World(Local);
        set => Local = parent == null ? value : parent.From(value);
    }

    /// <summary>Hangs it on another place, or frees it. It stays where it is in the world when asked to; else its local place stays.</summary>
    public void Hang(Transform? on, bool stays = false)
    {
        var at = Position;
        parent = on;
        if (stays) Position = at;
    }

    /// <summary>It has arrived here without a way: nothing is drawn in between.</summary>
    public void Settle() => Before = Position;

    Vector3 World(Vector3 local)
    {
        local *= Size;
        if (Flipped) local = new(-local.X, local.Y, -local.Z);
        return parent == null ? Local + local : parent.World(Local + local);
    }

    Vector3 From(Vector3 world)
    {
        var local = (parent == null ? world : parent.From(world)) - Local;
        if (Flipped) local = new(-local.X, local.Y, -local.Z);
        return local / Size;
    }
}
