namespace Art.Places;

public sealed partial class Strip
{
    /// <summary>A figure with its foot at x, y. Fog lets it sink into the haze; a negative size turns it round.</summary>
    public Strip Put(Figure f, float x, float y = 0, float size = 1, float fog = 0)
    {
        if (!cuts.TryGetValue(f, out var k))
            cuts[f] = k = f.Cuts(1.3f);
        if (y > -16)
            standing.Add((f, x, size));
        var b = Art.Sheet.Bounds(k);
        float s = Math.Abs(size), far = Math.Max(b.Width, b.Height) * s * 1.5f;
        using var paint = new SKPaint
        {
            ColorFilter = fog > 0 ? SKColorFilter.CreateBlendMode(haze.WithAlpha((byte)(255 * fog)), SKBlendMode.SrcATop) : null,
        };
        Round(new SKRect(x - far, y - far, x + far, y + far), c =>
        {
            c.SaveLayer(paint);
            c.Translate(x, y);
            c.Scale(size, s);
            Stage.Draw(c, f, k);
            c.Restore();
        });
        return this;
    }

    /// <summary>Everything below a line, with a thin light along its top.</summary>
    public Strip Land(string paint, Func<float, float> top, string? rim = null, float line = 5, float rimAlpha = .5f, float reach = 0)
    {
        using var b = new SKPathBuilder();
        b.MoveTo(-40, Box.Bottom + 40);
        float high = 0;
        for (int x = -40; x <= Wide + 40; x += 4)
        {
            float y = top(x);
            high = Math.Min(high, y);
            b.LineTo(x, y);
        }
        b.LineTo(Wide + 40, Box.Bottom + 40);
        b.Close();
        var path = b.Detach();
        using var p = Tone.Paint(paint, new SKRect(0, high, Wide, reach == 0 ? Box.Bottom : high + reach));
        canvas.DrawPath(path, p);
        if (rim == null)
            return this;
        using var edge = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = line * 2,
            Color = SKColor.Parse(rim).WithAlpha((byte)(255 * rimAlpha)),
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, line * .4f),
        };
        canvas.Save();
        canvas.ClipPath(path, SKClipOperation.Intersect, true);
        canvas.DrawPath(path, edge);
        canvas.Restore();
        return this;
    }

    /// <summary>Haze from `from` (none) to `to` (full) upon all that is painted so far.</summary>
    public Strip Mist(string color, float from, float to, float alpha, SKBlendMode mode = SKBlendMode.SrcATop)
    {
        var k = SKColor.Parse(color);
        using var p = new SKPaint
        {
            BlendMode = mode,
            Shader = SKShader.CreateLinearGradient(new(0, from), new(0, to), [k.WithAlpha(0), k.WithAlpha((byte)(255 * alpha))],
                SKShaderTileMode.Clamp),
        };
        canvas.DrawRect(Box, p);
        return this;
    }

    /// <summary>On the ground: the shade of all that stands on the foot of another strip, laid down to the right.</summary>
    public Strip Cast(Strip border, string color, float alpha)
    {
        var k = SKColor.Parse(color);
        float y = Box.Top + 29; // where the field ends
        // one colour for all, and only where a thing is solid: light casts no shade
        using var solid = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, k.Red / 255f, 0, 0, 0, 0, k.Green / 255f, 0, 0, 0, 0, k.Blue / 255f, 0, 0,
            0, 8, -7]);
        using var whole = new SKPaint { Color = SKColors.White.WithAlpha((byte)(255 * alpha)) };
        using var flat = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(3, 3, SKImageFilter.CreateColorFilter(solid)) };
        using var fade = new SKPaint
        {
            BlendMode = SKBlendMode.DstIn,
            Shader = SKShader.CreateLinearGradient(new(0, y + 50), new(0, y + 200), [SKColors.White, SKColors.Transparent], SKShaderTileMode.Clamp),
        };
        canvas.SaveLayer(whole);
        canvas.SaveLayer(flat);
        foreach (var (f, x, size) in border.standing)
            for (int dx = -Wide; dx <= Wide; dx += Wide)
            {
                if (x + dx < -500 || x + dx > Wide + 500)
                    continue;
                float s = MathF.Abs(size);
                var lie = new SKMatrix(size, -.42f * s, x + dx, 0, -.42f * s, y, 0, 0, 1);
                canvas.Save();
                canvas.Concat(in lie);
                Stage.Draw(canvas, f, border.cuts[f]);
                canvas.Restore();
            }
        canvas.Restore();
        canvas.DrawRect(Box, fade);
        canvas.Restore();
        return this;
    }

    /// <summary>Lets the foot of the strip go over into the ground that lies before it.</summary>
    public Strip Sink(SKImage ground, float row)
    {
        const float reach = 13;
        using var onto = new SKPaint { BlendMode = SKBlendMode.SrcATop };
        var foot = new SKRect(0, -reach, Wide, 0);
        using var fade = new SKPaint
        {
            BlendMode = SKBlendMode.DstIn,
            Shader = SKShader.CreateLinearGradient(new(0, -reach), new(0, -1), [SKColors.Transparent, SKColors.White], SKShaderTileMode.Clamp),
        };
        canvas.SaveLayer(foot, onto);
        canvas.DrawImage(ground, 0, -row, SKSamplingOptions.Default);
        canvas.DrawRect(foot, fade);
        canvas.Restore();
        return this;
    }
}
