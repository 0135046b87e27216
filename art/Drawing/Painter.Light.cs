namespace Art;

sealed partial class Painter
{
    /// <summary>The soft shadow of everything in front, but not beneath it: a hat may fly off, an arm may swing away.</summary>
    void Cover(SKCanvas c, int index, SKRect box)
    {
        for (int i = index + 1; i < outlines.Length; i++)
        {
            var over = figure.Parts[i];
            if (over.Glows || !over.Casts || over.Layers.Count == 0)
                continue;
            var reach = outlines[i].Bounds;
            reach.Offset(2.5f, 6);
            reach.Inflate(12, 12);
            if (!reach.IntersectsWith(box))
                continue;
            c.Save();
            c.ClipPath(outlines[i], SKClipOperation.Difference, true);
            Shadow(c, outlines[i], .32f, figure.Parts[index].ShadowTint);
            c.Restore();
        }
    }

    static void Shadow(SKCanvas c, SKPath path, float alpha, string tint)
    {
        using var p = new SKPaint
        {
            IsAntialias = true,
            BlendMode = SKBlendMode.SrcATop,
            Color = SKColor.Parse(tint).WithAlpha((byte)(255 * alpha)),
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3.2f),
        };
        c.DrawPath(path.Move(2.5f, 6), p);
    }

    void Body(SKCanvas c, Part.Solid s, string tint)
    {
        var box = s.Path.Bounds;
        box.Inflate(1.5f, 1.5f);
        if (box.Width < 2 || box.Height < 2)
            return;
        if (!s.Joined)
            Shadow(c, s.Path, .28f, tint);
        if (s.Ink > 0)
        {
            // the line is heavier below and to the right, away from the lamp
            using var ink = new SKPaint
            {
                IsAntialias = true,
                Style = SKPaintStyle.Stroke,
                StrokeWidth = s.Ink * 1.7f * figure.InkScale,
                StrokeJoin = SKStrokeJoin.Round,
                Color = Tone.Ink(Tone.Core(s.Paint)),
                BlendMode = s.Joined ? SKBlendMode.DstOver : SKBlendMode.SrcOver,
            };
            var line = s.Path.Move(s.Ink * .16f, s.Ink * .26f);
            c.DrawPath(line, ink);
            ink.Style = SKPaintStyle.Fill;
            c.DrawPath(line, ink);
        }
        using var lit = Lit(s, box);
        using var image = SKImage.FromBitmap(lit);
        using var fill = new SKPaint
        {
            IsAntialias = true,
            Shader = image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear),
                SKMatrix.CreateScaleTranslation(1 / scale, 1 / scale, box.Left, box.Top)),
        };
        c.DrawPath(s.Path, fill);
    }

    SKBitmap Lit(Part.Solid s, SKRect box)
    {
        var day = Flat(s, box, Tone.Same);
        if (s.Skin == Skin.Flat)
            return day;
        using (day)
        using (var dusk = Flat(s, box, Tone.Shade))
        using (var glow = Flat(s, box, Tone.Light))
            return Relief.Lit(s.Path, box, scale, s.Skin, day, dusk, glow, SKColor.Parse(figure.RimColor));
    }

    SKBitmap Flat(Part.Solid s, SKRect box, Func<SKColor, SKColor> turn)
    {
        var bitmap = new SKBitmap(
            new SKImageInfo((int)MathF.Ceiling(box.Width * scale) + 1, (int)MathF.Ceiling(box.Height * scale) + 1, SKColorType.Rgba8888,
                SKAlphaType.Premul));
        using var c = new SKCanvas(bitmap);
        c.Scale(scale);
        c.Translate(-box.Left, -box.Top);
        using (var p = Tone.Paint(s.Paint, box, turn))
            c.DrawPaint(p);
        foreach (var m in s.Marks)
        {
            using var p = Tone.Paint(m.Paint, m.Path.Bounds, turn);
            if (m.Alpha < 1)
                p.Color = p.Color.WithAlpha((byte)(m.Alpha * 255));
            if (m.Line > 0)
            {
                p.Style = SKPaintStyle.Stroke;
                p.StrokeWidth = m.Line;
                p.StrokeCap = SKStrokeCap.Round;
                p.StrokeJoin = SKStrokeJoin.Round;
            }
            if (m.Blur > 0)
                p.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, m.Blur);
            c.DrawPath(m.Path, p);
        }
        return bitmap;
    }
}
