using static Art.Interface.Plate;

namespace Art.Interface;

static partial class Pieces
{
    /// <summary>Places for items, one a grade.</summary>
    static void Slots()
    {
        foreach (var g in Theme.Grades.Append("none"))
            Add("slot-" + g, 176, 176, 54, (c, r) => Slot(c, r, g));
        foreach (var e in Theme.Elements)
            Add("board-" + e, 176, 176, 54, (c, r) => Board(c, r, e));
        Add("slot-pick", 176, 176, 60, (c, r) =>
        {
            Line(c, r.In(-13), 42, 5, "#8a3a12", 1, 1);
            Line(c, r.In(-12), 41, 9, "#ffffff", 1, 1);
            Line(c, r.In(-10), 39, 6, "#ffb52e", 1, 1);
        }, 20);
        Add("slot-veil", 176, 176, 54, (c, r) => Fill(c, r, 30, "#2a1a52", .62f), 4);
    }

    static void Ring(SKCanvas c, SKRect r, float radius)
    {
        Line(c, r.In(-17), radius + 17, 15, "#24124a", .85f, .85f);
        Line(c, r.In(-14.5f), radius + 14.5f, 10, "#ffffff", 1, 1);
        Line(c, r.In(-11), radius + 11, 5, "#3aa8ff", 1, 1);
    }

    /// <summary>What speaks: tooltips, toasts, fields, bubbles, dots, ribbons.</summary>
    static void Messages()
    {
        Add("tooltip", 140, 120, 46, (c, r) =>
        {
            Shadow(c, r, 30, 10, 12, .4f);
            Fill(c, r.In(-4).Cut(bottom: -1), 34, "#1f1248");
            Fill(c, r, 30, "#57469f>#3a2b7c");
            Line(c, r, 30, 3, "#d8ceff", .9f, .15f);
            Line(c, r.In(8), 23, 2, "#ffdf8a", .55f, .25f);
        }, 30);
        Add("tail", 48, 26, 0, (c, r) => Tail(c, r, "#3a2b7c", false), 10);
        Add("tail-up", 48, 26, 0, (c, r) => Tail(c, r, "#57469f", true), 10);
        Add("toast", 160, 62, 44, 30, (c, r) =>
        {
            Shadow(c, r, 31, 6, 8, .35f);
            Fill(c, r.In(-3), 34, "#1f1248", .9f);
            Fill(c, r, 31, "#5a48b0>#3f3090", .96f);
            Line(c, r, 31, 3, "#cfc4ff", .8f, .1f);
        }, 26);
        // the counter of a booth; its bulbs are lights
        Add("marquee", 180, 140, 48, (c, r) =>
        {
            Fill(c, r.In(-8), 36, "#5a1c48");
            Fill(c, r, 30, "#ffeb9e>#f3a83a");
            Fill(c, r.In(13), 20, "#2a1550");
        }, 12);
        // where the keyboard is: seen on paper, on colour and over the fight
        Add("ring", 120, 104, 46, (c, r) => Ring(c, r, 26), 22);
        Add("round-ring", 112, 112, 56, (c, r) => Ring(c, r, 56), 22);
        Add("field", 140, 96, 40, (c, r) =>
        {
            Fill(c, r, 30, "#fffdf8>#fff7ea");
            Sunk(c, r, 30, "#b08a96", .4f, 6);
            Line(c, r, 30, 3, "#c9a8bc", 1, .7f);
        }, 10);
        Add("field-focus", 140, 96, 40, (c, r) =>
        {
            Line(c, r.In(-7), 37, 8, "#8fdcff", .75f, .75f);
            Fill(c, r, 30, "#ffffff");
            Line(c, r, 30, 4, "#4a8ff0", 1, 1);
        }, 12);
        Add("field-wrong", 140, 96, 40, (c, r) =>
        {
            Line(c, r.In(-7), 37, 8, "#ffb3b8", .8f, .8f);
            Fill(c, r, 30, "#fff6f4");
            Line(c, r, 30, 4, "#e0455e", 1, 1);
        }, 12);
        Add("bubble", 120, 84, 36, (c, r) =>
        {
            Fill(c, r.Cut(top: 4, bottom: -4), 28, "#d8b297", .7f);
            Fill(c, r, 28, Theme.Card);
            Line(c, r, 28, 2.4f, "#e3c3a8", .5f, 1);
        }, 10);
        Add("bubble-own", 120, 84, 36, (c, r) =>
        {
            Fill(c, r.Cut(top: 4, bottom: -4), 28, "#6fa3c8", .6f);
            Fill(c, r, 28, "#e6f9ff>#bfe6fc");
            Line(c, r, 28, 2.4f, "#8cc4ea", .6f, 1);
        }, 10);
        foreach (var (place, paint) in new[] { (1, "#fff0a0>#f0a032"), (2, "#f4f7ff>#a8b4dc"), (3, "#ffc89a>#b8683f") })
            Add($"medal-{place}", 160, 160, 80, (c, r) =>
            {
                using var ink = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#5a2a52") };
                c.DrawPath(Star(r.MidX, r.MidY, 80, 8, .8f, -90, true), ink);
                using var face = Tone.Paint(paint, r);
                c.DrawPath(Star(r.MidX, r.MidY - 1, 72, 8, .8f, -90, true), face);
            }, 4);
        Add("dot", 64, 44, 22, 21, (c, r) =>
        {
            Fill(c, r.In(-4).Cut(bottom: -1), 26, "#ffffff");
            Fill(c, r, 22, "#ff7d6e>#e5264f");
            Fill(c, new(r.Left + 9, r.Top + 6, r.Left + 21, r.Top + 14), 5, "#ffffff", .75f);
        }, 8);
        Add("tag", 90, 44, 24, 21, (c, r) =>
        {
            Fill(c, r.In(-3), 17, "#2a1550");
            Fill(c, r, 14, "#57469f>#3a2b7c");
            Line(c, r, 14, 2, "#cfc4ff", .7f, .1f);
        }, 8);
        Add("tag-warm", 90, 44, 24, 21, (c, r) =>
        {
            Fill(c, r.In(-3), 17, "#7a2350");
            Fill(c, r, 14, Theme.Scarf);
            Line(c, r, 14, 2, "#fff0e4", .8f, .1f);
        }, 8);
        Add("ribbon", 420, 118, 130, 56, Ribbon, 30);
        Add("thumb", 22, 80, 9, (c, r) => Fill(c, r, 9, "#b59ad0>#9a7cc0"), 2);
    }

    /// <summary>From a tooltip to its thing. It begins inside of the plate, whose ink it covers.</summary>
    static void Tail(SKCanvas c, SKRect r, string paint, bool up)
    {
        float edge = up ? r.Bottom : r.Top, way = up ? -1 : 1;
        using var outline = new SKPathBuilder();
        outline.AddPoly([new(r.Left, edge - 3 * way), new(r.Right, edge - 3 * way), new(r.MidX, edge + 26 * way)], true);
        using var path = outline.Detach();
        using var ink = new SKPaint
        {
            IsAntialias = true,
            Color = SKColor.Parse("#1f1248"),
            Style = SKPaintStyle.Stroke,
            StrokeWidth = 7,
            StrokeJoin = SKStrokeJoin.Round,
        };
        c.Save();
        c.ClipRect(up ? new(r.Left - 10, r.Top - 10, r.Right + 10, edge - 1) : new(r.Left - 10, edge + 1, r.Right + 10, r.Bottom + 10));
        c.DrawPath(path, ink);
        c.Restore();
        using var fill = new SKPaint { IsAntialias = true, Color = SKColor.Parse(paint) };
        c.DrawPath(path, fill);
    }
}
