namespace Art.Particles;

/// <summary>Shapes that many particles share. They stand round the origin.</summary>
static class Shapes
{
    public static (float X, float Y) Polar(float degrees, float r)
    {
        var (s, c) = MathF.SinCos(degrees * MathF.PI / 180);
        return (c * r, s * r);
    }

    /// <summary>A leaf from one distance to another in one direction.</summary>
    public static SKPath Spoke(float degrees, float from, float to, float width, float bow = 0)
    {
        var (a, b) = Polar(degrees, from);
        var (c, d) = Polar(degrees, to);
        return Leaf(a, b, c, d, width, bow);
    }

    public static SKPath All(int n, Func<int, SKPath> part) => Enumerable.Range(0, n).Select(part).Aggregate(Form.Plus);

    public static SKPath Band(float r, float width) => Oval(0, 0, r, r).Minus(Oval(0, 0, r - width, r - width));

    public static SKPath Straight(float x, float y, float u, float v)
    {
        using var b = new SKPathBuilder();
        b.MoveTo(x, y);
        b.LineTo(u, v);
        return b.Detach();
    }
}
