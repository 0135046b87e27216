namespace Engine;

/// <summary>A piece of a texture: what screens show. The same name always gives the same object.</summary>
public sealed partial record Sprite(string Name, Texture Texture, float X, float Y, float Width, float Height)
{
    /// <summary>Pixels for one unit of the canvas.</summary>
    public float Scale { get; init; } = 1;
    /// <summary>The borders in pixels that keep their size when it is stretched.</summary>
    public float Left { get; init; }
    public float Top { get; init; }
    public float Right { get; init; }
    public float Bottom { get; init; }
    /// <summary>How far ink and shadow go out over the rectangle that it fills, in pixels.</summary>
    public float Reach { get; init; }
    /// <summary>It is scaled as a whole, never stretched.</summary>
    public bool Whole { get; init; }
}
