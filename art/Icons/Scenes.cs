using Art.Interface;

namespace Art.Icons;

/// <summary>Two backgrounds for whole screens, quiet enough to lie below cards. They are drawn on the canvas of 2960 x 1440.</summary>
static class Scenes
{
    const float Wide = 740, Tall = 360, Unit = .25f;

    static void Draw(SKCanvas c, Action<SKCanvas> more, string sky, string lamp)
    {
        c.Save();
        c.Scale(Unit);
        c.Translate(-1480, -720);
        Backdrop(c, new(0, 0, 2960, 1440), sky, lamp);
        more(c);
        c.Restore();
    }

    /// <summary>The ground of a screen: an evening colour with doodles, a lamp upper left, darker below.</summary>
    static void Backdrop(SKCanvas c, SKRect r, string sky, string lamp)
    {
        using (var p = Tone.Paint(sky, r))
            c.DrawRect(r, p);
        using (var pattern = Places.Menu.Pattern())
        using (var p = new SKPaint { Color = SKColors.White.WithAlpha(190) })
        {
            var smooth = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
            p.Shader = pattern.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, smooth, SKMatrix.CreateTranslation(-140, -60));
            c.DrawRect(r, p);
        }
        Glow(c, r.Width * .26f, r.Height * .1f, r.Width * .6f, lamp, .47f);
        var dusk = SKColor.Parse("#1c1250");
        using (var p = new SKPaint())
        {
            p.Shader = SKShader.CreateLinearGradient(new(0, r.Bottom - 260), new(0, r.Bottom), [dusk.WithAlpha(0), dusk.WithAlpha(110)],
                SKShaderTileMode.Clamp);
            c.DrawRect(r, p);
        }
    }

    static void Glow(SKCanvas c, float x, float y, float r, string colour, float alpha)
    {
        SKColor[] fading = [Theme.Hex(colour, alpha), Theme.Hex(colour, alpha * .31f), Theme.Hex(colour, 0)];
        using var p = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateRadialGradient(new(x, y), r, fading, [0, .5f, 1], SKShaderTileMode.Clamp),
        };
        c.DrawCircle(x, y, r, p);
    }

    static void Soft(SKCanvas c, SKPath p, string paint, float alpha, float blur = 0)
    {
        using var k = Tone.Paint(paint, p.Bounds);
        k.Color = k.Color.WithAlpha((byte)(255 * alpha));
        if (blur > 0)
            k.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        c.DrawPath(p, k);
    }

    /// <summary>Parcels piled up in the corners, and the light of the shop window.</summary>
    static void Package(SKCanvas c)
    {
        for (int i = 0; i < 9; i++)
            Soft(c, Blob("-70,-1700! 70,-1700! 0,0!").Turn(i * 22 - 88, 0, 0).Move(1480, 1500), "#ffe8f4", .07f);
        (float X, float Y, float S, string Paper)[] boxes =
        [
            (110, 1180, 3.4f, "#9a4fb8>#5f2f94"),
            (430, 1310, 2.3f, "#c8589f>#7f3088"),
            (60, 900, 1.9f, "#c8589f>#7f3088"),
            (2850, 1190, 3.6f, "#9a4fb8>#5f2f94"),
            (2510, 1320, 2.2f, "#c8589f>#7f3088"),
            (2880, 880, 2.0f, "#c8589f>#7f3088"),
        ];
        foreach (var (x, y, s, paper) in boxes)
        {
            SKPath At(SKPath p) => p.Size(s, s, 0, 0).Move(x, y);
            Soft(c, At(Blob("-42,-20! 42,-20! 39,60! -39,60!")), paper, .9f);
            Soft(c, At(Box(-8, -20, 16, 90)), "#ffb0c8>#d8609a", .55f);
            Soft(c, At(Box(-48, -36, 96, 20, 6)), paper, 1);
            Soft(c, At(Box(-9, -36, 18, 20)), "#ffb0c8>#d8609a", .65f);
            Soft(c, At(Blob("0,-36! -12,-58 -36,-60 -34,-43 -16,-36").Plus(Blob("0,-36! 12,-58 36,-60 34,-43 16,-36"))), "#ffb0c8>#d8609a", .65f);
        }
        Glow(c, 1480, 160, 1100, "#ffd8ec", .34f);
    }

    /// <summary>An evening with lanterns, and paper in the air.</summary>
    static void Happy(SKCanvas c)
    {
        var r = new Random(5);
        string[] lamps = ["#ffd87a>#f08a3a", "#ff9fae>#d8487a", "#a8f0d8>#3fa8a0", "#d8b0ff>#8a58d8"];
        for (int i = 0; i < 90; i++)
        {
            float x = r.Next(2960), y = r.Next(1440);
            Soft(c, (i % 3 == 0 ? Star(x, y, 13, 5, .55f) : Box(x, y, 22, 10, 3)).Turn(r.Next(360), x, y), lamps[i % 4], .38f);
        }
        for (int g = 0; g < 2; g++)
        {
            float drop = g == 0 ? 150 : 70;
            var line = Curve(
                $"-60,{40 - g * 60} 420,{40 + drop} 980,{30 - g * 50} 1480,{60 + drop} 1980,{30 - g * 50} 2540,{40 + drop} 3020,{40 - g * 60}");
            using (var p = new SKPaint
            {
                IsAntialias = true,
                Style = SKPaintStyle.Stroke,
                StrokeWidth = 7,
                Color = Theme.Hex("#2a1a5c", .7f),
            })
                c.DrawPath(line, p);
            if (g == 1)
                continue;
            using var m = new SKPathMeasure(line);
            for (int i = 0; i < 13; i++)
            {
                m.GetPosition(m.Length * (i + .5f) / 13, out var q);
                float s = i % 2 == 0 ? 1.15f : .85f;
                Glow(c, q.X, q.Y + 70 * s, 190 * s, lamps[i % 4].Split('>')[0], .5f);
                Soft(c, Oval(q.X, q.Y + 70 * s, 54 * s, 48 * s), lamps[i % 4], .95f);
                for (int k = -1; k < 2; k++)
                    Soft(c, Taper($"""
                        {Num(q.X + k * 20 * s)},{Num(q.Y + 24 * s)} {Num(q.X + k * 36 * s)},{Num(q.Y + 70 * s)}
                        {Num(q.X + k * 20 * s)},{Num(q.Y + 116 * s)}
                        """, 3, 6 * s, 3), "#ffffff", .35f);
                Soft(c, Box(q.X - 24 * s, q.Y + 14 * s, 48 * s, 14 * s, 5).Plus(Box(q.X - 24 * s, q.Y + 112 * s, 48 * s, 14 * s, 5)), "#3a2468", .9f);
            }
        }
        Soft(c, Blob("-40,1480! -40,1240 420,1170 980,1290 1560,1210 2140,1300 2620,1180 3000,1240 3000,1480!"), "#2f7f9a>#1f4a80", .55f);
        Soft(c, Blob("-40,1480! -40,1340 560,1300 1200,1390 1900,1310 2500,1380 3000,1320 3000,1480!"), "#256a8a>#1a3a70", .7f);
    }

    public static IEnumerable<Icon> Pictures() =>
        [
            Icon.Plain("BG/Package", c => Draw(c, Package, "#d86aa8>#8a3f9f>#43246f", "#ffd0e8"), Wide, Tall),
            Icon.Plain("BG/Happy2", c => Draw(c, Happy, "#4a58b8>#5f6ac8>#3fa0b0", "#ffe0b0"), Wide, Tall),
        ];
}
