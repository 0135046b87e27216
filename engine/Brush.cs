using System.Numerics;

namespace Engine;

/// <summary>What a control draws with: the batch, from its units to pixels, how much of it is seen, and pixels for one unit of the canvas.</summary>
public readonly record struct Brush(Batch Batch, Matrix3x2 Place, float Alpha, float Fit = 1)
{
    /// <summary>Pixels for one unit.</summary>
    public float Zoom => MathF.Sqrt(MathF.Abs(Place.GetDeterminant()));

    /// <summary>Narrows the clip to this rectangle; returns the one before. Turned rectangles clip by their outline.</summary>
    public Vector4 Clip(Vector2 size)
    {
        Vector2 a = Vector2.Transform(default, Place), b = Vector2.Transform(size, Place);
        var inner = new Vector4(MathF.Min(a.X, b.X), MathF.Min(a.Y, b.Y), MathF.Max(a.X, b.X), MathF.Max(a.Y, b.Y));
        var before = Batch.Clip(inner);
        Batch.Clip(new(MathF.Max(before.X, inner.X), MathF.Max(before.Y, inner.Y), MathF.Min(before.Z, inner.Z), MathF.Min(before.W, inner.W)));
        return before;
    }
}
