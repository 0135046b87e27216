using System.Numerics;

namespace Engine;

/// <summary>Nine parts over a rectangle: corners keep their size, edges stretch one way, the middle both.</summary>
partial record Sprite
{
    /// <summary>Its size in units, without what reaches over.</summary>
    public Vector2 Size => new((Width - 2 * Reach) / Scale, (Height - 2 * Reach) / Scale);

    /// <summary>`only` is the part of the rectangle that is seen. Smaller than its borders, it shrinks as a whole.</summary>
    public void Draw(in Brush brush, Area on, Ink tint, Ink second = default, Area? only = null)
    {
        tint = tint.Fade(brush.Alpha);
        if (tint.A == 0 || on.W <= 0 || on.H <= 0) return;
        if (Whole || Left + Right + Top + Bottom == 0) { DrawWhole(brush, on, tint, second, only); return; }

        float fit = MathF.Min(1, MathF.Min(on.W * Scale / (Left + Right - 2 * Reach), on.H * Scale / (Top + Bottom - 2 * Reach))) / Scale;
        var all = on.In(-Reach * fit);
        Span<float> x = [all.X, all.X + Left * fit, all.Right - Right * fit, all.Right], y = [all.Y, all.Y + Top * fit, all.Bottom - Bottom * fit, all.Bottom];
        var (u, v) = (Middle(X + Left, X + Width - Right, (x[2] - x[1]) / fit), Middle(Y + Top, Y + Height - Bottom, (y[2] - y[1]) / fit));
        Span<float> uFrom = [X, u.From, X + Width - Right], uTo = [X + Left, u.To, X + Width];
        Span<float> vFrom = [Y, v.From, Y + Height - Bottom], vTo = [Y + Top, v.To, Y + Height];
        var seen = only is { } part ? Reached(part, on, all) : all;
        for (int row = 0; row < 3; row++)
            for (int column = 0; column < 3; column++)
                Part(brush, seen, new(x[column], y[row], x[column + 1], y[row + 1]), new(uFrom[column], vFrom[row], uTo[column], vTo[row]), tint, second);
    }

    /// <summary>Where there is less room than it has, only a part of the middle is used: squeezed, it would turn soft.</summary>
    static (float From, float To) Middle(float from, float to, float room)
    {
        float spare = MathF.Max(0, to - from - room) / 2;
        return (from + spare, to - spare);
    }

    void DrawWhole(in Brush brush, Area on, Ink tint, Ink second, Area? only)
    {
        var size = Size;
        float fit = MathF.Min(on.W / size.X, on.H / size.Y);
        on = on.Inner(size.X * fit, size.Y * fit);
        var all = on.In(-Reach / Scale * fit);
        Part(brush, only is { } part ? Reached(part, on, all) : all, new(all.X, all.Y, all.Right, all.Bottom), new(X, Y, X + Width, Y + Height), tint, second);
    }

    /// <summary>Where the seen part ends with the rectangle, what reaches over it is seen too.</summary>
    static Area Reached(Area part, Area on, Area all)
    {
        float left = part.X <= on.X ? all.X : part.X, top = part.Y <= on.Y ? all.Y : part.Y;
        float right = part.Right >= on.Right ? all.Right : part.Right, bottom = part.Bottom >= on.Bottom ? all.Bottom : part.Bottom;
        return new(left, top, right - left, bottom - top);
    }

    void Part(in Brush brush, Area seen, Vector4 to, Vector4 from, Ink tint, Ink second)
    {
        float left = MathF.Max(to.X, seen.X), right = MathF.Min(to.Z, seen.Right), top = MathF.Max(to.Y, seen.Y), bottom = MathF.Min(to.W, seen.Bottom);
        if (right - left < .01f || bottom - top < .01f) return;
        float across = (from.Z - from.X) / (to.Z - to.X), down = (from.W - from.Y) / (to.W - to.Y);
        var cut = new Vector4(from.X + (left - to.X) * across, from.Y + (top - to.Y) * down, from.X + (right - to.X) * across, from.Y + (bottom - to.Y) * down);
        brush.Batch.Picture(Texture, cut, brush.Place, left, top, right - left, bottom - top, tint, second);
    }
}
