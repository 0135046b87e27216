using static Art.Interface.Plate;

namespace Art.Interface;

static partial class Pieces
{
    /// <summary>Bars, sliders and switches.</summary>
    static void Bars()
    {
        Add("bar", 120, 44, 24, 21, (c, r) =>
        {
            Fill(c, r.In(-3).Cut(bottom: -1), 25, "#2a1550");
            Fill(c, r, 22, "#3b2c74>#54449a");
            Sunk(c, r, 22, "#140a33", .7f, 6);
            Line(c, r, 22, 2, "#b9adff", 0, .5f);
        }, 8);
        Add("bar-paper", 120, 44, 24, 21, (c, r) =>
        {
            Fill(c, r, 22, "#dfc6c0>#ecd8cc");
            Sunk(c, r, 22, "#8a5a76", .5f, 6);
            Line(c, r.In(-1), 23, 2, "#ffffff", 0, .9f);
        }, 8);
        foreach (var (name, paint) in new[] { ("green", "#d6ff86>#52cf60>#27a46c"), ("gold", "#fff3a0>#ffc23e>#ee8d24"),
            ("sky", "#c0f4ff>#58b4fa>#3a78e0"), ("coral", "#ffc7a8>#ff6f6a>#d83a68"), ("violet", "#f0c8ff>#b06af0>#7a3fd0") })
            Add("fill-" + name, 80, 34, 17, 16, (c, r) =>
            {
                Fill(c, r, 17, paint);
                Line(c, r, 17, 2, "#ffffff", .55f, .12f);
                Fill(c, new(r.Left + 9, r.Top + 5, r.Right - 9, r.Top + 12), 4, "#ffffff", .6f);
            }, 2);

        Add("knob", 64, 64, 32, (c, r) =>
        {
            Toy(c, r, 32, "#ffffff>#ffe6c4", "#c98a4a", 6, 0, 0);
            Fill(c, new(r.MidX - 11, r.MidY - 14, r.MidX + 11, r.MidY + 8), 11, Theme.Scarf);
        });

        Add("switch-on", 132, 68, 34, 33, (c, r) =>
        {
            Fill(c, r.In(-3), 37, "#17644a");
            Fill(c, r, 34, "#3fc07a>#7fe08a");
            Sunk(c, r, 34, "#0d5a40", .5f, 6);
        }, 8);
        Add("switch-off", 132, 68, 34, 33, (c, r) =>
        {
            Fill(c, r.In(-3), 37, "#7a6a92");
            Fill(c, r, 34, "#b8aac8>#d3c8dc");
            Sunk(c, r, 34, "#54426e", .5f, 6);
        }, 8);
        Add("switch-knob", 58, 58, 29, (c, r) => Toy(c, r, 29, "#ffffff>#ffeeda", "#c9a58a", 5, 0, 0));
    }
}
