using Art.Interface;
using SkiaSharp;
using static Art.Form;
using static Art.Icons.Matter;
using static Art.Icons.Shapes;
using static Art.Interface.Plate;

namespace Art.Icons;

static partial class Frames
{
    /// <summary>A rim and a face, as every slot has them.</summary>
    static SKRect Base(SKCanvas c, string rim, string face, string? line = null, float wide = 5.4f)
    {
        Fill(c, R.Cut(right: -.8f, bottom: -1.6f), 21, InkOf(rim));
        var r = R.In(2.4f);
        Fill(c, r, 19, rim);
        Line(c, r, 19, 1.5f, "#ffffff", .9f, .2f);
        var f = r.In(wide);
        Fill(c, f.In(-1), 15, Tone.Shade(Tone.Core(rim)).ToString(), .8f);
        Fill(c, f, 14, face);
        Shine(c, f, 14, "#ffffff", .75f);
        Line(c, f, 14, 1.6f, line ?? "#ffffff", .95f, .3f);
        return f;
    }

    static void Frame(SKCanvas c, float k, string name)
    {
        const string gold = "#fff0a0>#f0a032", paper = "#fffdf6>#ffe9d0";
        switch (name)
        {
            case "Item":
                Base(c, "#f6dcc0>#d0a284", paper, "#f0b860");
                break;
            case "Package":
            {
                var f = Base(c, "#ffb0a0>#d84068", paper);
                c.Save();
                c.ClipRoundRect(Round(f, 14), SKClipOperation.Intersect, true);
                Toy(c, k, p =>
                    p.Fill(Rose, "14,-52! 30,-52! 52,-30! 52,-14!", Skin.Soft, 2).Fill(Rose, "-52,14! -52,30! -30,52! -14,52!", Skin.Soft, 2)
                );
                c.Restore();
                break;
            }
            case "Shop":
            {
                var f = Base(c, "#ff9f8e>#dc4470", "#fffdf6>#ffe0d4");
                Toy(c, k, p =>
                {
                    for (int i = 0; i < 6; i++)
                        p.Fill(i % 2 == 0 ? Rose : "#ffffff>#ffe6dc",
                            Blob($"{-45 + i * 15},-45! {-30 + i * 15},-45! {-30 + i * 15},-33 {-37.5f + i * 15:0.#},-26 {-45 + i * 15},-33"),
                            Skin.Soft, 2);
                });
                break;
            }
            case "Stat":
                Base(c, "#b8d8ff>#5f80d8", "#f4faff>#cfe2fb", "#8fb4f0");
                break;
            case "Inven":
            {
                Fill(c, R, 20, "#e2c4ae>#f6e4d2");
                Sunk(c, R, 20, "#9a6474", .55f, 5);
                Line(c, R.In(-.5f), 20, 1.6f, "#ffffff", 0, .95f);
                break;
            }
            case "DestinyRed":
            case "DestinyOrange":
            case "DestinyNormal":
            {
                var (rim, glass) = name switch
                {
                    "DestinyRed" => ("#ff9f98>#c8284f", "#fff0ec>#ff9fa4"),
                    "DestinyOrange" => ("#ffd27a>#e8802a", "#fffbe4>#ffcf86"),
                    _ => ("#d8d0ea>#8f84b4", "#fbf8ff>#d8d0ea"),
                };
                Toy(c, k, p =>
                    p.Fill(rim, Shapes.Round(Oval(0, -21, 26.5f, 26.5f), 4, 0, 0).Turn(45, 0, 0), Skin.Gloss)
                        .Fill(glass, Shapes.Round(Oval(0, -19, 19.5f, 19.5f), 4, 0, 0).Turn(45, 0, 0), Skin.Soft, 2)
                        .On("#ffffff", Oval(0, -4, 24, 22), 8, 0, .8f)
                );
                if (name != "DestinyNormal")
                    Toy(c, k, p =>
                    {
                        foreach (var t in new[] { 0, 90, 180, 270 })
                            p.Fill(gold, Oval(0, -42, 5, 5).Turn(t, 0, 0), Skin.Gloss, 2);
                    });
                break;
            }
            case "Tutorial":
            {
                var f = Base(c, "#c4baff>#8072e0", paper);
                using var p = new SKPaint
                {
                    IsAntialias = true,
                    Style = SKPaintStyle.Stroke,
                    StrokeWidth = 2.6f,
                    StrokeCap = SKStrokeCap.Round,
                    Color = SKColor.Parse("#a898f0"),
                };
                c.DrawPath(Dashes(Box(f.Left + 5, f.Top + 5, f.Width - 10, f.Height - 10, 10), 5, 5), p);
                break;
            }
            case "TutorialBonus":
            {
                var f = Base(c, gold, "#fffdf0>#ffe08a");
                Rays(c, f, 14, "#ffffff", .5f);
                Toy(c, k, p =>
                {
                    foreach (var (x, y) in new[] { (-37f, -37f), (37f, -37f), (-37f, 36f), (37f, 36f) })
                        p.Fill(StarGold, Star(x, y, 9.5f, 5, .55f, -90, true), Skin.Gloss, 2.2f);
                });
                break;
            }
            case "Bingo":
            {
                Base(c, "#b8acff>#5f50cf", "#e6dcff>#bfb0f4");
                Fill(c, new SKRect(-35, -36, 35, 34), 35, "#9f90e4>#c8bcf8");
                Sunk(c, new SKRect(-35, -36, 35, 34), 35, "#3f2f90", .6f, 5);
                break;
            }
            case "BingoActive":
            {
                var f = Base(c, gold, "#fff6c0>#ffc24a");
                Rays(c, f, 14, "#ffffff", .6f);
                Fill(c, new SKRect(-35, -36, 35, 34), 35, "#fffdf0>#ffe9a0");
                Line(c, new SKRect(-36, -37, 36, 35), 36, 3, "#f0902a", 1, 1);
                break;
            }
            case "LoginOff":
            case "LoginOn":
            {
                bool on = name == "LoginOn";
                var f = Base(c, on ? gold : "#d8cfe8>#a698c4", on ? "#ffffff>#fff0b8" : "#f8f4fa>#e4dcec");
                if (on)
                    Rays(c, f, 14, "#ffd25e", .3f);
                c.Save();
                c.ClipRoundRect(Round(f, 14), SKClipOperation.Intersect, true);
                Fill(c, new SKRect(f.Left, f.Top, f.Right, f.Top + 15), 0, on ? Theme.Scarf : "#c2b6d6>#a99bc2");
                c.Restore();
                Toy(c, k, p =>
                    p.Fill(Silver, Taper("-20,-51 -20,-36", 6.4f), Skin.Steel, 2.2f).Fill(Silver, Taper("20,-51 20,-36", 6.4f), Skin.Steel, 2.2f)
                );
                break;
            }
            case "PayBackActive":
            {
                var f = Base(c, "#a8f0c8>#2f9f78", "#f6fff4>#c4f4cc");
                Rays(c, f, 14, "#ffffff", .7f);
                Toy(c, k, p =>
                {
                    foreach (var (x, y) in new[] { (-36f, 37f), (36f, 37f) })
                        p.Fill(gold, Oval(x, y, 10, 10), Skin.Gloss, 2.4f).Fill(StarGold, Star(x, y, 5.6f, 5, .55f, -90, true), Skin.Flat, 1.2f);
                });
                break;
            }
            default:
            {
                int step = name[^1] - '0';
                var f = Base(c, step switch
                {
                    1 => "#b8dcff>#5580d8",
                    2 => "#e0b4ff>#8a46dc",
                    _ => gold,
                }, step switch
                {
                    1 => "#f4faff>#c8e0fb",
                    2 => "#fbf0ff>#dcbcf8",
                    _ => "#fffdf0>#ffdc86",
                });
                if (step > 1)
                    Rays(c, f, 14, "#ffffff", step == 2 ? .35f : .55f);
                // a curtain, drawn wider with each grade
                string cloth = step switch
                {
                    1 => "#7fb0f8>#3f5cc0",
                    2 => "#b880f4>#6a30b8",
                    _ => Red,
                };
                c.Save();
                c.ClipRoundRect(Round(f, 14), SKClipOperation.Intersect, true);
                float wide = 26 + step * 5, tall = 20 + step * 9;
                Toy(c, k, p =>
                {
                    foreach (int s in new[] { -1, 1 })
                        p.Fill(cloth, Blob($"""
                            -48,-48! {Num(-48 + wide)},-48! {Num(-48 + wide * .62f)},{Num(-48 + tall * .42f)}
                            {Num(-48 + wide * .24f)},{Num(-48 + tall * .8f)} -48,{Num(-44 + tall)}!
                            """)
                            .Size(s, 1, 0, 0), Skin.Cloth, 2)
                            .On(step == 1 ? "#d8ecff" : "#ffe27a", Curve($"""
                                {Num(-48 + wide)},-48 {Num(-48 + wide * .62f)},{Num(-48 + tall * .42f)}
                                {Num(-48 + wide * .24f)},{Num(-48 + tall * .8f)} -48,{Num(-44 + tall)}
                                """)
                                .Size(s, 1, 0, 0), 0, 4);
                });
                c.Restore();
                if (step > 1)
                    Toy(c, k, p =>
                    {
                        foreach (int s in new[] { -1, 1 })
                            p.Fill(gold, Oval(s * -42, -44 + tall, 5, 5), Skin.Gloss, 2);
                        if (step == 3)
                            p.Fill(StarGold, Star(0, -41, 12, 5, .55f, -90, true), Skin.Gloss, 2.4f);
                    });
                break;
            }
        }
    }
}
