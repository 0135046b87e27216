using SkiaSharp;
using static Art.Form;
using static Art.Interface.Plate;

namespace Art.Interface;

/// <summary>All frames and controls. What stretches holds only plain colour in its middle.</summary>
static class Pieces
{
    public static IReadOnlyDictionary<string, Piece> All => all;
    static readonly Dictionary<string, Piece> all = [];

    static void Add(string name, float wide, float tall, float border, Action<SKCanvas, SKRect> draw, float reach = 18) => Add(name, wide, tall,
        border, border, draw, reach);
    static void Add(string name, float wide, float tall, float side, float ends, Action<SKCanvas, SKRect> draw,
        float reach = 18) => all[name] = new(name, wide, tall, side, ends, side, ends, draw, reach);

    static Pieces()
    {
        // ---- what things lie on
        Add("window", 320, 320, 110, Window, 40);
        Add("sheet", 200, 200, 56, (c, r) =>
        {
            Shadow(c, r, 40, 10, 10, .3f);
            Fill(c, r.In(-4.5f).Cut(bottom: -1.5f), 44, "#2f1f66");
            Fill(c, r, 40, Theme.Robe);
            Line(c, r, 40, 3, "#d6ceff", .9f, .25f);

            Fill(c, r.In(9), 32, "#3b2a86");
            Fill(c, r.In(11), 30, Theme.Paper);
            Sunk(c, r.In(11), 30, "#b98a8f", .34f, 7);
        }, 26);
        Add("card", 120, 120, 40, (c, r) => { Fill(c, r.Cut(top: 5, bottom: -5), 26, "#d8b297", .75f); Fill(c, r, 26, Theme.Card); Line(c, r, 26,
            2.6f, "#e6c6a8", .55f, 1); Line(c, r.In(2.6f), 24, 2.4f, "#ffffff", 1, .4f); }, 10);
        Add("card-chosen", 120, 120, 40, (c, r) => { Fill(c, r.In(-5).Cut(bottom: -3), 31, "#a34a1a"); Fill(c, r.In(-3), 29, Theme.Hem); Fill(c,
            r.In(4), 22, "#ffffff>#fff1cf"); }, 16);
        Add("card-ready", 120, 120, 40, (c, r) => { Fill(c, r.Cut(top: 5, bottom: -5), 26, "#dc9a3a", .8f); Fill(c, r, 26, "#fffce8>#ffe7a6"); Line(c,
            r, 26, 3.4f, "#f2ac3c", .8f, 1); Line(c, r.In(3.4f), 23, 3, "#ffffff", 1, .4f); }, 10);
        Add("card-done", 120, 120, 40, (c, r) => { Fill(c, r, 26, "#f6e6d4>#f1ddc9"); Line(c, r, 26, 2.4f, "#ddc0a6", .9f, .6f); }, 10);
        Add("well", 100, 100, 34, (c, r) => { Fill(c, r, 24, Theme.Well); Sunk(c, r, 24, "#a8747c", .42f, 7); Line(c, r.In(-1), 25, 2.4f, "#ffffff", 0, .9f); }, 8);

        Add("glass", 100, 100, 36, (c, r) =>
        {
            Shadow(c, r, 28, 5, 8, .28f);
            Fill(c, r.In(-2.5f), 30, "#1d1145", .55f);
            Fill(c, r, 28, "#42318f>#2b1e66", .84f);
            Line(c, r, 28, 2.6f, "#c3b6ff", .62f, .08f);
        });

        Add("glass-soft", 100, 100, 36, (c, r) => { Fill(c, r, 26, "#241655", .46f); Line(c, r, 26, 2, "#c3b6ff", .28f, .04f); });
        Add("night", 100, 100, 36, (c, r) => { Fill(c, r, 28, "#2a1d66", .42f); Line(c, r, 28, 2.4f, "#b9adff", .34f, .12f); });
        // ---- what is pressed: normal, hover, pressed, and off for all
        foreach (var (name, face, lip) in new[] { ("yes", Theme.Yes, Theme.YesLip), ("no", Theme.No, Theme.NoLip), ("plain", Theme.Plain, Theme.PlainLip), ("warn", Theme.Warn, Theme.WarnLip) })
            
        {
            Add("button-" + name, 160, 104, 48, 44, (c, r) => { Toy(c, r, 38, face, lip); Glint(c, r, 38); });
            Add($"button-{name}-hover", 160, 104, 48, 44, (c, r) => { Fill(c, r.In(-10), 47, "#fff3a0", .9f, 4); Toy(c, r, 38, Lift(face), lip); Glint(c, r, 38); }, 22);
            Add($"button-{name}-pressed", 160, 104, 48, 44, (c, r) => Toy(c, r, 38, Sink(face), lip, 11, 7, .18f));
            Add("round-" + name, 112, 112, 56, (c, r) => { Toy(c, r, 56, face, lip); Glint(c, r, 50); });
        }
        Add("button-off", 160, 104, 48, 44, (c, r) => Toy(c, r, 38, Theme.Off, Theme.OffLip, 6, 0, .3f));
        Add("round-off", 112, 112, 56, (c, r) => Toy(c, r, 56, Theme.Off, Theme.OffLip, 6, 0, .3f));
        // ---- tabs: at the left of a sheet, the chosen one is the scarf that lies over its edge

        Add("tab", 160, 108, 48, 44, (c, r) =>
        {
            Fill(c, r.In(-3).Cut(bottom: -1), 33, "#241655", .7f);
            Fill(c, r, 30, "#6c5ddb>#5042b8");
            Line(c, r, 30, 2.6f, "#c9beff", .7f, .1f);
        });

        Add("tab-hover", 160, 108, 48, 44, (c, r) =>
        {
            Fill(c, r.In(-3).Cut(bottom: -1), 33, "#241655", .7f);
            Fill(c, r, 30, "#8173ee>#6152cc");
            Line(c, r, 30, 3, "#e5dfff", .9f, .2f);
        });

        Add("tab-off", 160, 108, 48, 44, (c, r) => { Fill(c, r, 30, "#3a2c84", .8f); Line(c, r, 30, 2.4f, "#8f82dc", .4f, .1f); });
        Add("tab-on", 190, 112, 70, 48, (c, r) =>
        {
            var s = Blob($"{Num(r.Left + 26)},{Num(r.Top)}! {Num(r.Right - 34)},{Num(r.Top)}! {Num(r.Right)},{Num(r.MidY)}! {Num(r.Right - 34)},{Num(r.Bottom)}! {Num(r.Left + 26)},{Num(r.Bottom)}! {Num(r.Left)},{Num(r.Bottom - 26)} {Num(r.Left)},{Num(r.Top + 26)}");
            Scarf(c, s, r);
        });
        Add("segment", 160, 92, 46, 44, (c, r) => { Fill(c, r, 46, "#dcc5d6>#ead7de"); Sunk(c, r, 46, "#7a4f86", .45f, 7); Line(c, r.In(-1), 46, 2.4f,
            "#ffffff", 0, .9f); }, 8);
        Add("segment-on", 140, 76, 40, 36, (c, r) => { Shadow(c, r, 38, 4, 4, .35f); Fill(c, r.In(-3), 40, "#7a2350"); Fill(c, r, 38,
            Theme.Scarf); Line(c, r, 38, 3, "#fff0e4", .85f, .15f); }, 12);
        // ---- bars
        Add("bar", 120, 44, 24, 21, (c, r) => { Fill(c, r.In(-3).Cut(bottom: -1), 25, "#2a1550"); Fill(c, r, 22, "#3b2c74>#54449a"); Sunk(c, r, 22,
            "#140a33", .7f, 6); Line(c, r, 22, 2, "#b9adff", 0, .5f); }, 8);
        Add("bar-paper", 120, 44, 24, 21, (c, r) => { Fill(c, r, 22, "#dfc6c0>#ecd8cc"); Sunk(c, r, 22, "#8a5a76", .5f, 6); Line(c, r.In(-1), 23, 2,
            "#ffffff", 0, .9f); }, 8);
        foreach (var (name, paint) in new[] { ("green", "#d6ff86>#52cf60>#27a46c"), ("gold", "#fff3a0>#ffc23e>#ee8d24"), ("sky", "#c0f4ff>#58b4fa>#3a78e0"), ("coral", "#ffc7a8>#ff6f6a>#d83a68"), ("violet", "#f0c8ff>#b06af0>#7a3fd0") })
            
            Add("fill-" + name, 80, 34, 17, 16, (c, r) => { Fill(c, r, 17, paint); Line(c, r, 17, 2, "#ffffff", .55f, .12f); Fill(c,
                new(r.Left + 9, r.Top + 5, r.Right - 9, r.Top + 12), 4, "#ffffff", .6f); }, 2);

        Add("knob", 64, 64, 32, (c, r) =>
        {
            Toy(c, r, 32, "#ffffff>#ffe6c4", "#c98a4a", 6, 0, 0);
            Fill(c, new(r.MidX - 11, r.MidY - 14, r.MidX + 11, r.MidY + 8), 11, Theme.Scarf);
        });

        Add("switch-on", 132, 68, 34, 33, (c, r) => { Fill(c, r.In(-3), 37, "#17644a"); Fill(c, r, 34, "#3fc07a>#7fe08a"); Sunk(c, r, 34, "#0d5a40", .5f, 6); }, 8);
        Add("switch-off", 132, 68, 34, 33, (c, r) => { Fill(c, r.In(-3), 37, "#7a6a92"); Fill(c, r, 34, "#b8aac8>#d3c8dc"); Sunk(c, r, 34, "#54426e", .5f, 6); }, 8);
        Add("switch-knob", 58, 58, 29, (c, r) => Toy(c, r, 29, "#ffffff>#ffeeda", "#c9a58a", 5, 0, 0));
        // ---- places for items, one a grade
        foreach (var g in Theme.Grades.Append("none")) Add("slot-" + g, 176, 176, 54, (c, r) => Slot(c, r, g));
        foreach (var e in Theme.Elements) Add("board-" + e, 176, 176, 54, (c, r) => Board(c, r, e));
        Add("slot-pick", 176, 176, 60, (c, r) => { Line(c, r.In(-13), 42, 5, "#8a3a12", 1, 1); Line(c, r.In(-12), 41, 9, "#ffffff", 1, 1); Line(c,
            r.In(-10), 39, 6, "#ffb52e", 1, 1); }, 20);
        Add("slot-veil", 176, 176, 54, (c, r) => Fill(c, r, 30, "#2a1a52", .62f), 4);
        // ---- light behind what was won or chosen; the game gives it its colour
        Add("glow", 200, 200, 0, (c, r) => Shine(c, r, 1, .31f), 0);
        Add("rays", 360, 360, 0, Rays, 0);
        // ---- messages
        Add("tooltip", 140, 120, 46, (c, r) => { Shadow(c, r, 30, 10, 12, .4f); Fill(c, r.In(-4).Cut(bottom: -1), 34, "#1f1248"); Fill(c, r, 30,
            "#57469f>#3a2b7c"); Line(c, r, 30, 3, "#d8ceff", .9f, .15f); Line(c, r.In(8), 23, 2, "#ffdf8a", .55f, .25f); }, 30);
        Add("tail", 48, 26, 0, (c, r) => Tail(c, r, "#3a2b7c", false), 10);
        Add("tail-up", 48, 26, 0, (c, r) => Tail(c, r, "#57469f", true), 10);
        Add("toast", 160, 62, 44, 30, (c, r) => { Shadow(c, r, 31, 6, 8, .35f); Fill(c, r.In(-3), 34, "#1f1248", .9f); Fill(c, r, 31,
            "#5a48b0>#3f3090", .96f); Line(c, r, 31, 3, "#cfc4ff", .8f, .1f); }, 26);
        Add("field", 140, 96, 40, (c, r) => { Fill(c, r, 30, "#fffdf8>#fff7ea"); Sunk(c, r, 30, "#b08a96", .4f, 6); Line(c, r, 30, 3, "#c9a8bc", 1, .7f); }, 10);
        Add("field-focus", 140, 96, 40, (c, r) => { Line(c, r.In(-7), 37, 8, "#8fdcff", .75f, .75f); Fill(c, r, 30, "#ffffff"); Line(c, r, 30, 4,
            "#4a8ff0", 1, 1); }, 12);
        Add("field-wrong", 140, 96, 40, (c, r) => { Line(c, r.In(-7), 37, 8, "#ffb3b8", .8f, .8f); Fill(c, r, 30, "#fff6f4"); Line(c, r, 30, 4, "#e0455e", 1, 1); }, 12);
        Add("bubble", 120, 84, 36, (c, r) => { Fill(c, r.Cut(top: 4, bottom: -4), 28, "#d8b297", .7f); Fill(c, r, 28, Theme.Card); Line(c, r, 28,
            2.4f, "#e3c3a8", .5f, 1); }, 10);
        Add("bubble-own", 120, 84, 36, (c, r) => { Fill(c, r.Cut(top: 4, bottom: -4), 28, "#6fa3c8", .6f); Fill(c, r, 28, "#e6f9ff>#bfe6fc"); Line(c,
            r, 28, 2.4f, "#8cc4ea", .6f, 1); }, 10);
        Add("dot", 64, 44, 22, 21, (c, r) => { Fill(c, r.In(-4).Cut(bottom: -1), 26, "#ffffff"); Fill(c, r, 22, "#ff7d6e>#e5264f"); Fill(c,
            new(r.Left + 9, r.Top + 6, r.Left + 21, r.Top + 14), 5, "#ffffff", .75f); }, 8);
        Add("tag", 90, 44, 24, 21, (c, r) => { Fill(c, r.In(-3), 17, "#2a1550"); Fill(c, r, 14, "#57469f>#3a2b7c"); Line(c, r, 14, 2, "#cfc4ff", .7f, .1f); }, 8);
        Add("tag-warm", 90, 44, 24, 21, (c, r) => { Fill(c, r.In(-3), 17, "#7a2350"); Fill(c, r, 14, Theme.Scarf); Line(c, r, 14, 2, "#fff0e4", .8f, .1f); }, 8);
        Add("ribbon", 420, 118, 130, 56, Ribbon, 30);
        Add("thumb", 22, 80, 9, (c, r) => Fill(c, r, 9, "#b59ad0>#9a7cc0"), 2);
    }

    static string Turn(string paint, Func<SKColor, SKColor> f) => string.Join('>', paint.Split('>').Select(t => f(SKColor.Parse(t)).ToString()));
    static string Lift(string paint) => Turn(paint, k => Tone.Shift(k, l => l + (1 - l) * .25f, q => q, 95, 0));
    static string Sink(string paint) => Turn(paint, k => Tone.Shift(k, l => l * .93f, q => q * 1.05f, 30, 6));

    /// <summary>The small light in the upper left corner of everything glossy.</summary>
    static void Glint(SKCanvas c, SKRect r, float radius)
    {
        using var p = new SKPaint { IsAntialias = true, Color = SKColors.White.WithAlpha(235), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, .7f) };
        c.DrawPath(Oval(r.Left + radius * .50f, r.Top + radius * .42f, 8.5f, 4.6f, -34), p);
        c.DrawCircle(r.Left + radius * .28f, r.Top + radius * .70f, 2.6f, p);
    }

    static void Scarf(SKCanvas c, SKPath s, SKRect r)
    {
        using (var p = new SKPaint { IsAntialias = true, Color = Theme.Hex("#2a1550", .4f),
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 6) }) c.DrawPath(s.Move(0, 7), p);
        using (var p = new SKPaint { IsAntialias = true, Style = SKPaintStyle.StrokeAndFill, StrokeWidth = 9, StrokeJoin = SKStrokeJoin.Round,
            Color = SKColor.Parse("#6a1c4a") }) c.DrawPath(s.Move(.5f, 1), p);
        using (var p = Tone.Paint(Theme.Scarf, r)) c.DrawPath(s, p);
        c.Save(); c.ClipPath(s, SKClipOperation.Intersect, true);
        using (var p = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 7,
            Shader = SKShader.CreateLinearGradient(new(0, r.Top), new(0, r.Bottom),
            [SKColor.Parse("#fff0e4").WithAlpha(220), SKColor.Parse("#fff0e4").WithAlpha(50)], SKShaderTileMode.Clamp) }) c.DrawPath(s, p);
        c.Restore();
    }

    static void Slot(SKCanvas c, SKRect r, string g)
    {
        var (rim, face, _) = Theme.Grade(g);

        Shadow(c, r, 30, 6, 5, .26f);
        Fill(c, r.In(-4).Cut(bottom: -1.5f), 34, g == "W" ? "#5a2a6a" : InkOf(rim));
        Fill(c, r, 30, rim);
        Line(c, r, 30, 2.6f, "#ffffff", .85f, .2f);

        var f = r.In(g is "U" or "W" ? 11 : 9);
        Fill(c, f.In(-1.6f), 23, g == "W" ? "#8a4a9a" : Tone.Shade(Tone.Shade(Tone.Core(rim))).ToString(), .8f);
        Fill(c, f, 21, face);
        // light from above the item; it lies in the middle, so it is weak enough to stretch
        using (var p = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(f.MidX, f.Top + f.Height * .36f), f.Width * .6f,
            [SKColors.White.WithAlpha(190), SKColors.White.WithAlpha(0)], SKShaderTileMode.Clamp) }) c.DrawRoundRect(Round(f, 21), p);
        Line(c, f, 21, 2.6f, "#ffffff", .9f, .25f);
        if (g is "S" or "U" or "W")
            foreach (var (x, y) in new[] { (r.Left + 15, r.Bottom - 15), (r.Right - 15, r.Bottom - 15), (r.Right - 15, r.Top + 15) })
            {
                using var dark = new SKPaint { IsAntialias = true, Color = SKColor.Parse(g == "S" ? "#4f2389" : "#8a3a12") };
                using var gold = Tone.Paint(g == "S" ? "#f6dcff>#c58af5" : "#fffbd0>#ffb52e", new SKRect(x - 10, y - 10, x + 10, y + 10));
                c.DrawPath(Star(x, y, 15, 4, .5f), dark); c.DrawPath(Star(x, y, 10.5f, 4, .5f), gold);
            }
    }

    static void Board(SKCanvas c, SKRect r, string e)
    {
        var paint = Theme.Element(e); var core = Tone.Core(paint);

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
            f.Part("clasp").Fill("#fff3a8>#f2a234", At(Blob("-8,14! -7,2 2,-7 14,-8! 54,-8! 66,2! 48,16 34,17! 24,24 17,34! 16,48 2,66! -8,54!")), Skin.Soft, 3.4f)
                .Fill("#a8f4ff>#2f8af0", Blob($"{Num(gx)},{Num(gy - 13)}! {Num(gx + 11)},{Num(gy)} {Num(gx)},{Num(gy + 13)}! {Num(gx - 11)},{Num(gy)}"), Skin.Gloss, 2.6f);
            Stage.Draw(c, f, f.Cuts(2));
        }
    }

    static void Shine(SKCanvas c, SKRect r, float middle, float half)
    {
        using var p = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(r.MidX, r.MidY), r.Width / 2,
            [SKColors.White.WithAlpha((byte)(255 * middle)), SKColors.White.WithAlpha((byte)(255 * half)), SKColors.White.WithAlpha(0)], [0, .5f, 1], SKShaderTileMode.Clamp) };
        c.DrawOval(r, p);
    }

    static void Rays(SKCanvas c, SKRect r)
    {
        const int count = 14;
        float far = r.Width / 2;
        using var p = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(r.MidX, r.MidY), far,
            [SKColors.White, SKColors.White.WithAlpha(0)], SKShaderTileMode.Clamp) };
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

    /// <summary>From a tooltip to its thing. It begins inside of the plate, whose ink it covers.</summary>
    static void Tail(SKCanvas c, SKRect r, string paint, bool up)
    {
        float edge = up ? r.Bottom : r.Top, way = up ? -1 : 1;
        using var outline = new SKPathBuilder();
        outline.AddPoly([new(r.Left, edge - 3 * way), new(r.Right, edge - 3 * way), new(r.MidX, edge + 26 * way)], true);
        using var path = outline.Detach();
        using var ink = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#1f1248"), Style = SKPaintStyle.Stroke, StrokeWidth = 7, StrokeJoin = SKStrokeJoin.Round };
        c.Save();
        c.ClipRect(up ? new(r.Left - 10, r.Top - 10, r.Right + 10, edge - 1) : new(r.Left - 10, edge + 1, r.Right + 10, r.Bottom + 10));
        c.DrawPath(path, ink);
        c.Restore();
        using var fill = new SKPaint { IsAntialias = true, Color = SKColor.Parse(paint) };
        c.DrawPath(path, fill);
    }

    static void Ribbon(SKCanvas c, SKRect r)
    {
        foreach (var flip in new[] { false, true })
        {
            var tail = Blob("60,34! -14,36! 8,72! -14,108! 62,106!").Move(r.Left, r.Top);
            var fold = Blob("34,92! 62,92! 62,112!").Move(r.Left, r.Top);
            if (flip) { tail = tail.Flip(r.MidX); fold = fold.Flip(r.MidX); }
            foreach (var (p, paint) in new[] { (tail, "#c9406e>#8f2c68"), (fold, "#5c1a4c") })
            {
                using var ink = new SKPaint { IsAntialias = true, Style = SKPaintStyle.StrokeAndFill, StrokeWidth = 9,
                    StrokeJoin = SKStrokeJoin.Round, Color = SKColor.Parse("#47143c") };
                c.DrawPath(p.Move(0, 1), ink);
                using var fill = Tone.Paint(paint, p.Bounds); c.DrawPath(p, fill);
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
