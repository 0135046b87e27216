namespace Art.Interface;

/// <summary>
/// How a flat thing of the interface is built: shadow, ink, thickness, face, light from the upper left. Everything here may stretch.
/// </summary>
static class Plate
{
    public static SKRoundRect Round(SKRect r, float radius) => new(r, Math.Min(radius, r.Width / 2), Math.Min(radius, r.Height / 2));

    public static SKRect In(this SKRect r, float by) => new(r.Left + by, r.Top + by, r.Right - by, r.Bottom - by);

    public static SKRect Cut(this SKRect r, float top = 0, float right = 0, float bottom = 0) =>
        new(r.Left, r.Top + top, r.Right - right, r.Bottom - bottom);

    public static void Fill(SKCanvas c, SKRect r, float radius, string paint, float alpha = 1, float blur = 0)
    {
        using var p = Tone.Paint(paint, r);
        if (alpha < 1)
            p.Color = p.Color.WithAlpha((byte)(255 * alpha));
        if (blur > 0)
            p.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        c.DrawRoundRect(Round(r, radius), p);
    }

    /// <summary>A line just inside the edge, `top` and `bottom` strong.</summary>
    public static void Line(SKCanvas c, SKRect r, float radius, float wide, string colour, float top, float bottom)
    {
        var k = SKColor.Parse(colour);
        r = r.In(wide / 2);
        using var p = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = wide,
            Shader = SKShader.CreateLinearGradient(new(r.Left, r.Top), new(r.Left, r.Bottom),
                [k.WithAlpha((byte)(255 * top)), k.WithAlpha((byte)(255 * bottom))], SKShaderTileMode.Clamp),
        };
        c.DrawRoundRect(Round(r, radius - wide / 2), p);
    }

    /// <summary>Darkness that falls in from the upper edge of something sunken.</summary>
    public static void Sunk(SKCanvas c, SKRect r, float radius, string colour, float alpha, float deep = 8)
    {
        c.Save();
        c.ClipRoundRect(Round(r, radius), SKClipOperation.Intersect, true);
        using var p = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = deep * 2,
            Color = Theme.Hex(colour, alpha),
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, deep * .6f),
        };
        c.DrawRoundRect(Round(new SKRect(r.Left - deep * .5f, r.Top - deep * .1f, r.Right + deep * .5f, r.Bottom + deep * 1.4f), radius), p);
        c.Restore();
    }

    public static void Shadow(SKCanvas c, SKRect r, float radius, float down, float blur, float alpha = .34f) =>
        Fill(c, new SKRect(r.Left + 2, r.Top + down, r.Right - 2, r.Bottom + down), radius, "#2a1550", alpha, blur);

    public static string InkOf(string paint) => Tone.Ink(Tone.Core(paint)).ToString();

    /// <summary>A vinyl toy to press: a lip below, a glossy face. `down` is how far it is pressed.</summary>
    public static void Toy(SKCanvas c, SKRect r, float radius, string face, string lip, float depth = 11, float down = 0, float gloss = .5f)
    {
        Shadow(c, r, radius, down > 0 ? 4 : 8, 6);
        var ink = InkOf(lip);
        Fill(c, new SKRect(r.Left - 4, r.Top - 4 + down * .9f, r.Right + 4.5f, r.Bottom + 5.5f), radius + 4, ink);
        Fill(c, r.Cut(top: down), radius, lip);
        Line(c, r.Cut(top: down), radius, 3, "#ffffff", 0, .34f);
        var f = r.Cut(top: down, bottom: depth - down);
        Fill(c, f, radius, face);
        Line(c, f, radius, 3.4f, "#ffffff", .85f, .16f);
        if (gloss > 0)
        {
            var g = new SKRect(f.Left + 9, f.Top + 7, f.Right - 9, f.Top + 7 + f.Height * .40f);
            using var p = new SKPaint
            {
                IsAntialias = true,
                Shader = SKShader.CreateLinearGradient(new(0, g.Top), new(0, g.Bottom),
                    [SKColors.White.WithAlpha((byte)(255 * gloss)), SKColors.White.WithAlpha((byte)(40 * gloss))], SKShaderTileMode.Clamp),
            };
            c.DrawRoundRect(Round(g, Math.Min(radius - 7, g.Height * .62f)), p);
        }
    }
}
