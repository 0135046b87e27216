namespace Art;

public static partial class Face
{
    /// <summary>A line mouth through three points; `open` &gt; 0 drops the jaw, with a tongue; `fang` adds a small tooth.</summary>
    public static Part Mouth(this Part p, float x, float y, float w, float open = 0, bool fang = false, float bend = 0.30f) =>
        p.Free(c =>
        {
            using var line = Line(Math.Clamp(w * .13f, 1.8f, 3.2f));
            using var tooth = Solid(SKColors.White);
            if (open > 0)
            {
                Jaw(c, line, fang ? tooth : null, x, y, w, open);
                return;
            }
            c.DrawPath(Curve($"{Num(x - w / 2)},{Num(y)} {Num(x)},{Num(y + w * bend)} {Num(x + w / 2)},{Num(y)}"), line);
            if (!fang)
                return;
            var t = Blob($"""
                {Num(x + w * .12f)},{Num(y + w * bend * .8f)}! {Num(x + w * .38f)},{Num(y + w * bend * .4f)}!
                {Num(x + w * .28f)},{Num(y + w * bend + w * .2f)}!
                """);
            c.DrawPath(t, tooth);
            line.StrokeWidth *= .6f;
            c.DrawPath(t, line);
        });

    /// <summary>An open mouth with its tongue, and with two teeth if there is white for them.</summary>
    static void Jaw(SKCanvas c, SKPaint line, SKPaint? teeth, float x, float y, float w, float open)
    {
        var hole = Blob($"""
            {Num(x - w * .54f)},{Num(y - w * .07f)}! {Num(x - w * .2f)},{Num(y + w * .03f)}
            {Num(x + w * .2f)},{Num(y + w * .03f)} {Num(x + w * .54f)},{Num(y - w * .07f)}!
            {Num(x + w * .38f)},{Num(y + open * .62f)} {Num(x)},{Num(y + open)}
            {Num(x - w * .38f)},{Num(y + open * .62f)}
            """);
        using var dark = Solid(SKColor.Parse("#7c1f3d"));
        c.DrawPath(hole, dark);
        c.Save();
        c.ClipPath(hole, SKClipOperation.Intersect, true);
        using var tongue = Solid(SKColor.Parse("#ff7d8a"));
        c.DrawOval(x, y + open * .95f, w * .30f, open * .45f, tongue);
        if (teeth != null)
            foreach (float s in new[] { -w, w })
                c.DrawPath(Blob($"{Num(x + s * .36f)},{Num(y - 3)}! {Num(x + s * .14f)},{Num(y - 2)}! {Num(x + s * .25f)},{Num(y + open * .42f)}!"), teeth);
        c.Restore();
        c.DrawPath(hole, line);
    }

    /// <summary>Warm cheeks.</summary>
    public static Part Blush(this Part p, float x, float y, float r, string color = "#ff6f7d", float alpha = 0.45f) =>
        p.Free(c =>
        {
            using var b = Solid(SKColor.Parse(color).WithAlpha((byte)(alpha * 255)));
            b.BlendMode = SKBlendMode.SrcATop;
            b.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, r * .35f);
            c.DrawOval(x, y, r, r * .6f, b);
        });
}
