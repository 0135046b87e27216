using static Art.Interface.Plate;

namespace Art.Interface;

static partial class Pieces
{
    /// <summary>What things lie on.</summary>
    static void Surfaces()
    {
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
        Add("card", 120, 120, 40, (c, r) =>
        {
            Fill(c, r.Cut(top: 5, bottom: -5), 26, "#d8b297", .75f);
            Fill(c, r, 26, Theme.Card);
            Line(c, r, 26, 2.6f, "#e6c6a8", .55f, 1);
            Line(c, r.In(2.6f), 24, 2.4f, "#ffffff", 1, .4f);
        }, 10);
        Add("card-hover", 120, 120, 40, (c, r) =>
        {
            Fill(c, r.Cut(top: 5, bottom: -5), 26, "#d8b297", .75f);
            Fill(c, r, 26, "#ffffff>#fff7e2");
            Line(c, r, 26, 3, "#e9b98c", .9f, 1);
            Line(c, r.In(3), 23, 2.4f, "#ffffff", 1, .4f);
        }, 10);
        Add("card-chosen", 120, 120, 40, (c, r) =>
        {
            Fill(c, r.In(-5).Cut(bottom: -3), 31, "#a34a1a");
            Fill(c, r.In(-3), 29, Theme.Hem);
            Fill(c, r.In(4), 22, "#ffffff>#fff1cf");
        }, 16);
        Add("card-ready", 120, 120, 40, (c, r) =>
        {
            Fill(c, r.Cut(top: 5, bottom: -5), 26, "#dc9a3a", .8f);
            Fill(c, r, 26, "#fffce8>#ffe7a6");
            Line(c, r, 26, 3.4f, "#f2ac3c", .8f, 1);
            Line(c, r.In(3.4f), 23, 3, "#ffffff", 1, .4f);
        }, 10);
        Add("card-done", 120, 120, 40, (c, r) =>
        {
            Fill(c, r, 26, "#f6e6d4>#f1ddc9");
            Line(c, r, 26, 2.4f, "#ddc0a6", .9f, .6f);
        }, 10);
        Add("mat", 120, 120, 40, Mat, 14);
        Add("well", 100, 100, 34, (c, r) =>
        {
            Fill(c, r, 24, Theme.Well);
            Sunk(c, r, 24, "#a8747c", .42f, 7);
            Line(c, r.In(-1), 25, 2.4f, "#ffffff", 0, .9f);
        }, 8);

        Add("glass", 100, 100, 36, (c, r) =>
        {
            Shadow(c, r, 28, 5, 8, .28f);
            Fill(c, r.In(-2.5f), 30, "#1d1145", .55f);
            Fill(c, r, 28, "#42318f>#2b1e66", .84f);
            Line(c, r, 28, 2.6f, "#c3b6ff", .62f, .08f);
        });

        Add("glass-soft", 100, 100, 36, (c, r) =>
        {
            Fill(c, r, 26, "#241655", .46f);
            Line(c, r, 26, 2, "#c3b6ff", .28f, .04f);
        });
        Add("night", 100, 100, 36, (c, r) =>
        {
            Fill(c, r, 28, "#2a1d66", .42f);
            Line(c, r, 28, 2.4f, "#b9adff", .34f, .12f);
        });
    }

    /// <summary>Lies over a picture on paper and gives it round corners.</summary>
    static void Mat(SKCanvas c, SKRect r)
    {
        using var paper = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#fdf6ea") };
        using var hole = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        hole.AddRect(r.In(-3));
        hole.AddRoundRect(Round(r.In(1), 27));
        using var path = hole.Detach();
        c.DrawPath(path, paper);
        Line(c, r.In(-2), 30, 5, "#3b2a86", 1, 1);
        Line(c, r.In(3), 25, 3, "#ffffff", .8f, .2f);
    }
}
