using static Art.Interface.Plate;

namespace Art.Interface;

static partial class Pieces
{
    static void Scarf(SKCanvas c, SKPath s, SKRect r)
    {
        using (var p = new SKPaint
        {
            IsAntialias = true,
            Color = Theme.Hex("#2a1550", .4f),
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 6),
        })
            c.DrawPath(s.Move(0, 7), p);
        using (var p = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.StrokeAndFill,
            StrokeWidth = 9,
            StrokeJoin = SKStrokeJoin.Round,
            Color = SKColor.Parse("#6a1c4a"),
        })
            c.DrawPath(s.Move(.5f, 1), p);
        using (var p = Tone.Paint(Theme.Scarf, r))
            c.DrawPath(s, p);
        c.Save();
        c.ClipPath(s, SKClipOperation.Intersect, true);
        using (var p = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = 7,
            Shader = SKShader.CreateLinearGradient(new(0, r.Top), new(0, r.Bottom),
                [SKColor.Parse("#fff0e4").WithAlpha(220), SKColor.Parse("#fff0e4").WithAlpha(50)], SKShaderTileMode.Clamp),
        })
            c.DrawPath(s, p);
        c.Restore();
    }

    static void Slot(SKCanvas c, SKRect r, string g)
    {
        var (rim, face) = Theme.Grade(g);

        Shadow(c, r, 30, 6, 5, .26f);
        Fill(c, r.In(-4).Cut(bottom: -1.5f), 34, g == "W" ? "#5a2a6a" : InkOf(rim));
        Fill(c, r, 30, rim);
        Line(c, r, 30, 2.6f, "#ffffff", .85f, .2f);

        var f = r.In(g is "U" or "W" ? 11 : 9);
        Fill(c, f.In(-1.6f), 23, g == "W" ? "#8a4a9a" : Tone.Shade(Tone.Shade(Tone.Core(rim))).ToString(), .8f);
        Fill(c, f, 21, face);
        // light from above the item; it lies in the middle, so it is weak enough to stretch
        using (var p = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateRadialGradient(new(f.MidX, f.Top + f.Height * .36f), f.Width * .6f,
                [SKColors.White.WithAlpha(190), SKColors.White.WithAlpha(0)], SKShaderTileMode.Clamp),
        })
            c.DrawRoundRect(Round(f, 21), p);
        Line(c, f, 21, 2.6f, "#ffffff", .9f, .25f);
        if (g is "S" or "U" or "W")
            foreach (var (x, y) in new[] { (r.Left + 15, r.Bottom - 15), (r.Right - 15, r.Bottom - 15), (r.Right - 15, r.Top + 15) })
            {
                using var dark = new SKPaint { IsAntialias = true, Color = SKColor.Parse(g == "S" ? "#4f2389" : "#8a3a12") };
                using var gold = Tone.Paint(g == "S" ? "#f6dcff>#c58af5" : "#fffbd0>#ffb52e", new SKRect(x - 10, y - 10, x + 10, y + 10));
                c.DrawPath(Star(x, y, 15, 4, .5f), dark);
                c.DrawPath(Star(x, y, 10.5f, 4, .5f), gold);
            }
    }

    static void Board(SKCanvas c, SKRect r, string e)
    {
        var paint = Theme.Element(e);
        var core = Tone.Core(paint);

        Shadow(c, r, 30, 6, 5, .26f);
        Fill(c, r.In(-4).Cut(bottom: -1.5f), 34, InkOf(paint));
        Fill(c, r, 30, paint);
        Line(c, r, 30, 2.6f, "#ffffff", .9f, .2f);

        var f = r.In(9);
        var pale = Tone.Shift(core, l => .95f, k => k * .28f, 95, 0).ToString();
        var mid = Tone.Shift(core, l => .84f, k => k * .62f, 95, 0).ToString();
        Fill(c, f.In(-1.6f), 23, Tone.Shade(core).ToString(), .9f);
        Fill(c, f, 21, $"{pale}>{mid}");
        Line(c, f, 21, 2.6f, "#ffffff", .9f, .25f);
    }

    /// <summary>The big frame: robe, gold hem, cream lining, and a clasp in each corner.</summary>
    static void Window(SKCanvas c, SKRect r)
    {
        Shadow(c, r, 56, 16, 16, .42f);
        Fill(c, r.In(-5).Cut(bottom: -2), 61, "#26164f");
        Fill(c, r, 56, Theme.Robe);
        Line(c, r, 56, 3.6f, "#d9d1ff", .95f, .2f);

        Fill(c, r.In(13), 44, "#6a3312");
        Fill(c, r.In(15), 42, Theme.Hem);
        Fill(c, r.In(21), 37, "#8a4a1e");
        Fill(c, r.In(23), 35, Theme.Paper);
        Sunk(c, r.In(23), 35, "#b98a7f", .42f, 9);

        foreach (var (x, y, turn) in new[] { (r.Left, r.Top, 0), (r.Right, r.Top, 90), (r.Right, r.Bottom, 180), (r.Left, r.Bottom, 270) })
        {
            var f = new Figure("Clasp") { RimColor = "#fff2d0" };
            SKPath At(SKPath p) => p.Turn(turn, 0, 0).Move(x, y);
            float gx = x + (turn is 0 or 270 ? 19 : -19), gy = y + (turn is 0 or 90 ? 19 : -19);
            f.Part("clasp")
                .Fill("#fff3a8>#f2a234", At(Blob("-8,14! -7,2 2,-7 14,-8! 54,-8! 66,2! 48,16 34,17! 24,24 17,34! 16,48 2,66! -8,54!")),
                    Skin.Soft, 3.4f)
                .Fill("#a8f4ff>#2f8af0",
                    Blob($"{Num(gx)},{Num(gy - 13)}! {Num(gx + 11)},{Num(gy)} {Num(gx)},{Num(gy + 13)}! {Num(gx - 11)},{Num(gy)}"), Skin.Gloss,
                    2.6f);
            Stage.Draw(c, f, f.Cuts(2));
        }
    }

    static void Ribbon(SKCanvas c, SKRect r)
    {
        foreach (var flip in new[] { false, true })
        {
            var tail = Blob("60,34! -14,36! 8,72! -14,108! 62,106!").Move(r.Left, r.Top);
            var fold = Blob("34,92! 62,92! 62,112!").Move(r.Left, r.Top);
            if (flip)
            {
                tail = tail.Flip(r.MidX);
                fold = fold.Flip(r.MidX);
            }
            foreach (var (p, paint) in new[] { (tail, "#c9406e>#8f2c68"), (fold, "#5c1a4c") })
            {
                using var ink = new SKPaint
                {
                    IsAntialias = true,
                    Style = SKPaintStyle.StrokeAndFill,
                    StrokeWidth = 9,
                    StrokeJoin = SKStrokeJoin.Round,
                    Color = SKColor.Parse("#47143c"),
                };
                c.DrawPath(p.Move(0, 1), ink);
                using var fill = Tone.Paint(paint, p.Bounds);
                c.DrawPath(p, fill);
            }
        }
        var b = new SKRect(r.Left + 34, r.Top, r.Right - 34, r.Bottom - 24);

        Shadow(c, b, 18, 7, 6, .4f);
        Fill(c, b.In(-4.5f).Cut(bottom: -1.5f), 22, "#5e1a48");
        Fill(c, b, 18, Theme.Scarf);
        Line(c, b, 18, 3, "#fff0e4", .9f, .2f);

        Line(c, b.In(9), 11, 2.6f, "#ffe0a8", .85f, .6f);
        Fill(c, new(b.Left + 8, b.Top + 7, b.Right - 8, b.Top + 38), 12, "#ffffff", .16f);
    }
}
