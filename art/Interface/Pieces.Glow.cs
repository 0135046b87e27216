namespace Art.Interface;

static partial class Pieces
{
    /// <summary>Light behind what was won or chosen; the game gives it its colour.</summary>
    static void Glows()
    {
        Add("glow", 200, 200, 0, (c, r) => Shine(c, r, 1, .31f), 0);
        Add("rays", 360, 360, 0, Rays, 0);
        Add("twinkle", 64, 64, 0, (c, r) =>
        {
            Shine(c, SKRect.Inflate(r, -14, -14), .45f, .12f);
            using var star = Star(r.MidX, r.MidY, 31, 4, .22f);
            using var p = new SKPaint { IsAntialias = true, Color = SKColors.White };
            c.DrawPath(star, p);
        }, 0);
    }

    static void Shine(SKCanvas c, SKRect r, float middle, float half)
    {
        SKColor[] fading = [White(middle), White(half), White(0)];
        using var p = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateRadialGradient(new(r.MidX, r.MidY), r.Width / 2, fading, [0, .5f, 1], SKShaderTileMode.Clamp),
        };
        c.DrawOval(r, p);
    }

    static void Rays(SKCanvas c, SKRect r)
    {
        const int count = 14;
        float far = r.Width / 2;
        using var p = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateRadialGradient(new(r.MidX, r.MidY), far, [White(1), White(0)], SKShaderTileMode.Clamp),
        };
        for (int i = 0; i < count; i++)
        {
            float turn = i * MathF.Tau / count + .12f, wide = i % 2 == 0 ? .13f : .08f;
            SKPoint At(float a) => new(r.MidX + far * MathF.Cos(a), r.MidY + far * MathF.Sin(a));
            using var ray = new SKPathBuilder();
            ray.AddPoly([new(r.MidX, r.MidY), At(turn - wide), At(turn + wide)], true);
            using var path = ray.Detach();
            c.DrawPath(path, p);
        }
    }

    static SKColor White(float alpha) => SKColors.White.WithAlpha((byte)(255 * alpha));
}
