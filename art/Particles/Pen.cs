namespace Art.Particles;

/// <summary>Draws light: every shape once wide and soft, once narrow and bright. Heat 0 takes the element's wide colour, 1 its narrow one.</summary>
sealed class Pen(SKCanvas canvas)
{
    public SKCanvas Canvas => canvas;

    static SKColor Grey(float heat, float alpha)
    {
        byte v = (byte)(Math.Clamp(heat, 0, 1) * 255);
        return new(v, v, v, (byte)(Math.Clamp(alpha, 0, 1) * 255));
    }

    /// <summary>A glowing body: halo, body in the wide colour, a bright heart that keeps away from the edge by `rim`.</summary>
    public Pen Shape(SKPath path, float rim = 7, float halo = 8, float heart = 1, float edge = .05f)
    {
        if (halo > 0)
            Halo(path, halo, .5f);
        Flat(path, edge);
        canvas.Save();
        canvas.ClipPath(path, SKClipOperation.Intersect, true);
        using var bright = new SKPaint { IsAntialias = true, Color = Grey(heart, 1) };
        canvas.DrawPath(path, bright);
        using var dark = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = rim * 2,
            Color = Grey(edge, 1),
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, rim * .4f),
        };
        canvas.DrawPath(path, dark);
        canvas.Restore();
        return this;
    }

    /// <summary>A flash: the same outline three times, each smaller and brighter, with clear edges. They shrink towards `y`: what stands on its point would else have no edge at its foot.</summary>
    public Pen Flash(SKPath path, float middle = .74f, float heart = .48f, float halo = 7, float y = 0) =>
        Halo(path, halo, .55f).Flat(path, .06f).Flat(path.Size(middle, middle, 0, y), .5f, .95f, 1.2f).Flat(path.Size(heart, heart, 0, y), 1, 1, .8f);

    public Pen Halo(SKPath path, float width, float alpha = .5f)
    {
        using var p = new SKPaint
        {
            IsAntialias = true,
            Color = Grey(0, alpha),
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, width * .55f),
        };
        canvas.DrawPath(path, p);
        return this;
    }

    public Pen Flat(SKPath path, float heat, float alpha = 1, float blur = 0)
    {
        using var p = new SKPaint { IsAntialias = true, Color = Grey(heat, alpha) };
        if (blur > 0)
            p.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        canvas.DrawPath(path, p);
        return this;
    }

    public Pen Line(SKPath path, float width, float heat = 1, float alpha = 1, float halo = 0)
    {
        using var p = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };
        if (halo > 0)
        {
            p.StrokeWidth = width + halo;
            p.Color = Grey(0, alpha * .45f);
            p.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, halo * .5f);
            canvas.DrawPath(path, p);
        }
        p.MaskFilter = null;
        p.StrokeWidth = width;
        p.Color = Grey(heat, alpha);
        canvas.DrawPath(path, p);
        return this;
    }

    /// <summary>A ball of light without an edge.</summary>
    public Pen Soft(float r, float heart = 1, float alpha = 1, float core = .3f)
    {
        using var p = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateRadialGradient(new(0, 0), r,
                [Grey(heart, alpha), Grey(heart * .4f, alpha * .62f), Grey(0, alpha * .2f), Grey(0, 0)], [0, core, .62f, 1],
                SKShaderTileMode.Clamp),
        };
        canvas.DrawCircle(0, 0, r, p);
        return this;
    }

    public Pen Cut(SKPath path, float blur = 0)
    {
        using var p = new SKPaint
        {
            IsAntialias = true,
            BlendMode = SKBlendMode.DstOut,
            Color = SKColors.White,
        };
        if (blur > 0)
            p.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        canvas.DrawPath(path, p);
        return this;
    }

    /// <summary>The same again and again about the middle.</summary>
    public Pen Round(int times, Action<int> draw, float from = 0)
    {
        for (int i = 0; i < times; i++)
        {
            canvas.Save();
            canvas.RotateDegrees(from + i * 360f / times);
            draw(i);
            canvas.Restore();
        }
        return this;
    }

    /// <summary>A toy with colours of its own, drawn and lit by the kit, without ink.</summary>
    public Pen Toy(Figure f)
    {
        Stage.Draw(canvas, f, f.Cuts(3));
        return this;
    }
}
