using static Art.Interface.Plate;

namespace Art.Interface;

static partial class Pieces
{
    /// <summary>What is pressed: normal, hover, pressed, and off for all.</summary>
    static void Buttons()
    {
        foreach (var (name, face, lip) in new[] { ("yes", Theme.Yes, Theme.YesLip), ("no", Theme.No, Theme.NoLip),
            ("plain", Theme.Plain, Theme.PlainLip), ("warn", Theme.Warn, Theme.WarnLip) })
        {
            Add("button-" + name, 160, 104, 48, 44, (c, r) =>
            {
                Toy(c, r, 38, face, lip);
                Glint(c, r, 38);
            });
            Add($"button-{name}-hover", 160, 104, 48, 44, (c, r) =>
            {
                Fill(c, r.In(-10), 47, "#fff3a0", .9f, 4);
                Toy(c, r, 38, Lift(face), lip);
                Glint(c, r, 38);
            }, 22);
            Add($"button-{name}-pressed", 160, 104, 48, 44, (c, r) => Toy(c, r, 38, Sink(face), lip, 11, 7, .18f));
            Add("round-" + name, 112, 112, 56, (c, r) =>
            {
                Toy(c, r, 56, face, lip);
                Glint(c, r, 50);
            });
            Add($"round-{name}-hover", 112, 112, 56, (c, r) =>
            {
                Fill(c, r.In(-10), 66, "#fff3a0", .9f, 4);
                Toy(c, r, 56, Lift(face), lip);
                Glint(c, r, 50);
            }, 22);
            Add($"round-{name}-pressed", 112, 112, 56, (c, r) => Toy(c, r, 56, Sink(face), lip, 11, 7, .18f));
        }
        Add("button-off", 160, 104, 48, 44, (c, r) => Toy(c, r, 38, Theme.Off, Theme.OffLip, 6, 0, .3f));
        Add("round-off", 112, 112, 56, (c, r) => Toy(c, r, 56, Theme.Off, Theme.OffLip, 6, 0, .3f));
    }

    /// <summary>Tabs at the left of a sheet, the chosen one is the scarf that lies over its edge; and those upon a sheet.</summary>
    static void Tabs()
    {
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

        Add("tab-off", 160, 108, 48, 44, (c, r) =>
        {
            Fill(c, r, 30, "#3a2c84", .8f);
            Line(c, r, 30, 2.4f, "#8f82dc", .4f, .1f);
        });
        Add("tab-on", 190, 112, 70, 48, (c, r) =>
        {
            var s = Blob($"""
                {Num(r.Left + 26)},{Num(r.Top)}! {Num(r.Right - 34)},{Num(r.Top)}! {Num(r.Right)},{Num(r.MidY)}!
                {Num(r.Right - 34)},{Num(r.Bottom)}! {Num(r.Left + 26)},{Num(r.Bottom)}! {Num(r.Left)},{Num(r.Bottom - 26)}
                {Num(r.Left)},{Num(r.Top + 26)}
                """);
            Scarf(c, s, r);
        });
        Add("segment", 160, 92, 46, 44, (c, r) =>
        {
            Fill(c, r, 46, "#dcc5d6>#ead7de");
            Sunk(c, r, 46, "#7a4f86", .45f, 7);
            Line(c, r.In(-1), 46, 2.4f, "#ffffff", 0, .9f);
        }, 8);
        Add("segment-on", 140, 76, 40, 36, (c, r) =>
        {
            Shadow(c, r, 38, 4, 4, .35f);
            Fill(c, r.In(-3), 40, "#7a2350");
            Fill(c, r, 38, Theme.Scarf);
            Line(c, r, 38, 3, "#fff0e4", .85f, .15f);
        }, 12);
    }
}
