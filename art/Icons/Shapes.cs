namespace Art.Icons;

/// <summary>Shapes that many icons share. An icon stands in a square of 100 around (0, 0).</summary>
static class Shapes
{
    /// <summary>Most icons are one part.</summary>
    public static Part One(string name) => new(name, null, 0, 0);

    public static Figure Done(this Part p, float ink = 1.15f) => new(p.Name) { RimColor = "#fff2d0", InkScale = ink, Parts = { p } };

    /// <summary>Draws a finished icon as it is.</summary>
    public static void Show(this Figure f, SKCanvas c, float scale) => Stage.Draw(c, f, f.Cuts(Math.Max(1, scale)));

    public static SKPath Hexagon(float x, float y, float r) =>
        Chip(string.Join(' ', Enumerable.Range(0, 6)
            .Select(i => $"{Num(x + r * MathF.Cos((i * 60 - 90) * MathF.PI / 180))},{Num(y + r * MathF.Sin((i * 60 - 90) * MathF.PI / 180))}")),
            r * .2f);

    public static SKPath Moon(float x, float y, float r, float turn = -30) =>
        Oval(x, y, r, r).Minus(Oval(x + r * .48f, y - r * .16f, r * .80f, r * .80f)).Turn(turn, x, y);

    public static SKPath Heart(float x, float y, float r) =>
        Blob("0,40! -36,8 -36,-20 -16,-32 0,-18! 16,-32 36,-20 36,8").Size(r / 40, r / 40, 0, 0).Move(x, y);

    public static SKPath Flame(float x, float y, float r) =>
        Blob("4,-46! 10,-26 30,-10 30,16 14,38 -10,40 -30,22 -28,-4 -16,-20! -10,-8 -2,-18").Size(r / 44, r / 44, 0, 0).Move(x, y);

    public static SKPath Drop(float x, float y, float r) =>
        Blob("0,-44! 20,-14 30,12 18,36 -18,36 -30,12 -20,-14").Size(r / 42, r / 42, 0, 0).Move(x, y);

    public static SKPath Leaf(float x, float y, float r) => Blob("34,-36! 34,2 12,32 -22,30! -34,4 -16,-28").Size(r / 40, r / 40, 0, 0).Move(x, y);

    public static SKPath Bolt(float x, float y, float r) => Blob("10,-44! -24,8! -4,8! -12,44! 26,-10! 6,-10!").Size(r / 42, r / 42, 0, 0).Move(x, y);

    public static SKPath Ring(float x, float y, float r, float wide) => Oval(x, y, r, r).Minus(Oval(x, y, r - wide, r - wide));

    /// <summary>Dashes along a line: stitches, twine, rows of print. Draw them with a line width.</summary>
    public static SKPath Dashes(string points, float on = 4, float off = 3) => Dashes(Curve(points), on, off);

    public static SKPath Dashes(SKPath line, float on = 4, float off = 3)
    {
        using var m = new SKPathMeasure(line);
        using var b = new SKPathBuilder();
        for (float at = off / 2; at < m.Length; at += on + off)
        {
            m.GetPosition(at, out var p);
            m.GetPosition(Math.Min(at + on, m.Length), out var q);
            b.MoveTo(p);
            b.LineTo(q);
        }
        return b.Detach();
    }

    /// <summary>Hands the part on to whoever draws more on it.</summary>
    public static Part Also(this Part p, Action<Part> more)
    {
        more(p);
        return p;
    }

    /// <summary>The same shape several times round a point.</summary>
    public static SKPath Round(SKPath p, int times, float y)
    {
        var all = p;
        for (int i = 1; i < times; i++)
            all = all.Plus(p.Turn(i * 360f / times, 0, y));
        return all;
    }

    public static SKPath Spark(float x, float y, float r) => Star(x, y, r, 4, .36f);

    /// <summary>A small white light on something glossy.</summary>
    public static Part Glint(this Part p, float x, float y, float w = 3, float h = 5, float turn = 25) =>
        p.On("#ffffff", Oval(x, y, w, h, turn), .2f, 0, .95f);

    /// <summary>A cut stone, point up and down, with a lit side.</summary>
    public static Part Jewel(this Part p, string paint, float x, float y, float r, float ink = 2.4f) =>
        p.Fill(paint, Blob($"{Num(x)},{Num(y - r)}! {Num(x + r * .78f)},{Num(y)}! {Num(x)},{Num(y + r)}! {Num(x - r * .78f)},{Num(y)}!"),
            Skin.Gloss, ink)
            .On("#ffffff", Blob($"{Num(x)},{Num(y - r)}! {Num(x - r * .78f)},{Num(y)}! {Num(x)},{Num(y)}!"), .3f, 0, .6f);

    /// <summary>Three feathers from a root, the longest on top; `side` 1 points to the right.</summary>
    public static Part Wing(this Part p, string paint, float x, float y, float size, int side = 1, float turn = 0)
    {
        foreach (var (dx, dy, w) in new[] { (.52f, .34f, .30f), (.80f, .02f, .34f), (.92f, -.42f, .40f) })
            p.Fill(paint, Form.Leaf(x, y, x + side * dx * size, y + dy * size, w * size, side * -.06f * size).Turn(turn, x, y), Skin.Soft, 2.4f);
        return p;
    }
}
