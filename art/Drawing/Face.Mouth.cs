using SkiaSharp;
using static Art.Form;

namespace Art;

public static partial class Face
{
    /// <summary>A line mouth through three points; `open` &gt; 0 drops the jaw, with a tongue; `fang` adds a small tooth.</summary>
    public static Part Mouth(this Part p, float x, float y, float w, float open = 0, bool fang = false, float bend = 0.30f) =>
        p.Free(c =>
        {
            var ink = SKColor.Parse(InkColor);
            using var line = new SKPaint
            {
                IsAntialias = true,
                Style = SKPaintStyle.Stroke,
                StrokeCap = SKStrokeCap.Round,
                StrokeJoin = SKStrokeJoin.Round,
                Color = ink,
                StrokeWidth = Math.Clamp(w * .13f, 1.8f, 3.2f),
            };
            if (open > 0)
            {
                var hole = Blob($"""
                    {Num(x - w * .54f)},{Num(y - w * .07f)}! {Num(x - w * .2f)},{Num(y + w * .03f)}
                    {Num(x + w * .2f)},{Num(y + w * .03f)} {Num(x + w * .54f)},{Num(y - w * .07f)}!
                    {Num(x + w * .38f)},{Num(y + open * .62f)} {Num(x)},{Num(y + open)}
                    {Num(x - w * .38f)},{Num(y + open * .62f)}
                    """);
                using var dark = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#7c1f3d") };
                c.DrawPath(hole, dark);
                c.Save();
                c.ClipPath(hole, SKClipOperation.Intersect, true);
                using var tongue = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#ff7d8a") };
                c.DrawOval(x, y + open * .95f, w * .30f, open * .45f, tongue);
                using var tooth = new SKPaint { IsAntialias = true, Color = SKColors.White };
                if (fang)
                {
                    c.DrawPath(
                        Blob($"{Num(x - w * .36f)},{Num(y - 3)}! {Num(x - w * .14f)},{Num(y - 2)}! {Num(x - w * .25f)},{Num(y + open * .42f)}!"),
                        tooth);
                    c.DrawPath(
                        Blob($"{Num(x + w * .36f)},{Num(y - 3)}! {Num(x + w * .14f)},{Num(y - 2)}! {Num(x + w * .25f)},{Num(y + open * .42f)}!"),
                        tooth);
                }
                c.Restore();
                c.DrawPath(hole, line);
            }
            else
            {
                c.DrawPath(Curve($"{Num(x - w / 2)},{Num(y)} {Num(x)},{Num(y + w * bend)} {Num(x + w / 2)},{Num(y)}"), line);
                if (fang)
                {
                    using var tooth = new SKPaint { IsAntialias = true, Color = SKColors.White };
                    var t = Blob($"""
                        {Num(x + w * .12f)},{Num(y + w * bend * .8f)}! {Num(x + w * .38f)},{Num(y + w * bend * .4f)}!
                        {Num(x + w * .28f)},{Num(y + w * bend + w * .2f)}!
                        """);
                    c.DrawPath(t, tooth);
                    line.StrokeWidth *= .6f;
                    c.DrawPath(t, line);
                }
            }
        });

    /// <summary>Warm cheeks.</summary>
    public static Part Blush(this Part p, float x, float y, float r, string color = "#ff6f7d", float alpha = 0.45f) =>
        p.Free(c =>
        {
            using var b = new SKPaint
            {
                IsAntialias = true,
                BlendMode = SKBlendMode.SrcATop,
                Color = SKColor.Parse(color).WithAlpha((byte)(alpha * 255)),
                MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, r * .35f),
            };
            c.DrawOval(x, y, r, r * .6f, b);
        });
}
