using Art.Interface;
using SkiaSharp;
using static Art.Form;
using static Art.Icons.Shapes;
using static Art.Icons.Matter;
using static Art.Interface.Plate;

namespace Art.Icons;

/// <summary>What lies below a picture: plates for items, grades, elements, days, ranks. A picture on top takes the inner 80 of 100 units.</summary>
static class Frames
{
    public static readonly string[] Names = ["Item", "Package", "Shop", "Stat", "Inven", "DestinyRed", "DestinyOrange", "DestinyNormal", "Tutorial", "TutorialBonus", "Bingo", "BingoActive", "LoginOff", "LoginOn", "PayBackActive", "Costume1", "Costume2", "Costume3"], Ranks = ["Admin", "Rank1", "Rank2", "UnRank"];
    public static readonly string[] Letters_ = ["None", "J", "I", "H", "G", "F", "E", "D", "C", "B", "A", "S", "L", "U", "W"];
    static readonly SKRect R = new(-49, -49, 49, 48);

    /// <summary>One of the stretchable pieces in its natural size, made to fit.</summary>
    static void Piece(SKCanvas c, string name, float size = 98) { var p = Pieces.All[name]; c.Save(); c.Scale(size / (p.Wide + 9)); c.Translate(-p.Wide / 2, -p.Tall / 2); p.Draw(c, new SKRect(0, 0, p.Wide, p.Tall)); c.Restore(); }
    static void Toy(SKCanvas c, float k, Action<Part> draw) { var f = new Figure("Toy") { RimColor = "#fff2d0", InkScale = 1.1f }; draw(f.Part("toy")); Stage.Draw(c, f, f.Cuts(k)); }
    static void Rays(SKCanvas c, SKRect r, float radius, string colour, float alpha)
    {
        c.Save(); c.ClipRoundRect(Round(r, radius), SKClipOperation.Intersect, true); using var p = new SKPaint { IsAntialias = true, Color = Theme.Hex(colour, alpha) };
        for (int i = 0; i < 9; i++) c.DrawPath(Blob("-9,-90! 9,-90! 0,0!").Turn(i * 40, 0, 0), p); c.Restore();
    }
    static void Shine(SKCanvas c, SKRect r, float radius, string colour, float alpha) { c.Save(); c.ClipRoundRect(Round(r, radius), SKClipOperation.Intersect, true); using var p = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(0, -6), 52, [Theme.Hex(colour, alpha), Theme.Hex(colour, 0)], SKShaderTileMode.Clamp) }; c.DrawRect(r, p); c.Restore(); }

    /// <summary>A rim and a face, as every slot has them.</summary>
    static SKRect Base(SKCanvas c, string rim, string face, string? line = null, float wide = 5.4f)
    {
        Fill(c, R.Cut(right: -.8f, bottom: -1.6f), 21, InkOf(rim)); var r = R.In(2.4f); Fill(c, r, 19, rim); Line(c, r, 19, 1.5f, "#ffffff", .9f, .2f); var f = r.In(wide); Fill(c, f.In(-1), 15, Tone.Shade(Tone.Core(rim)).ToString(), .8f); Fill(c, f, 14, face); Shine(c, f, 14, "#ffffff", .75f); Line(c, f, 14, 1.6f, line ?? "#ffffff", .95f, .3f); return f;
    }

    static void Frame(SKCanvas c, float k, string name)
    {
        const string gold = "#fff0a0>#f0a032", paper = "#fffdf6>#ffe9d0";
        switch (name)
        {
            case "Item": Base(c, "#f6dcc0>#d0a284", paper, "#f0b860"); break;
            case "Package": { var f = Base(c, "#ffb0a0>#d84068", paper); c.Save(); c.ClipRoundRect(Round(f, 14), SKClipOperation.Intersect, true); Toy(c, k, p => p.Fill(Rose, "14,-52! 30,-52! 52,-30! 52,-14!", Skin.Soft, 2).Fill(Rose, "-52,14! -52,30! -30,52! -14,52!", Skin.Soft, 2)); c.Restore(); break; }
            case "Shop": { var f = Base(c, "#ff9f8e>#dc4470", "#fffdf6>#ffe0d4"); Toy(c, k, p => { for (int i = 0; i < 6; i++) p.Fill(i % 2 == 0 ? Rose : "#ffffff>#ffe6dc", Blob($"{-45 + i * 15},-45! {-30 + i * 15},-45! {-30 + i * 15},-33 {-37.5f + i * 15:0.#},-26 {-45 + i * 15},-33"), Skin.Soft, 2); }); break; }
            case "Stat": Base(c, "#b8d8ff>#5f80d8", "#f4faff>#cfe2fb", "#8fb4f0"); break;
            case "Inven": { Fill(c, R, 20, "#e2c4ae>#f6e4d2"); Sunk(c, R, 20, "#9a6474", .55f, 5); Line(c, R.In(-.5f), 20, 1.6f, "#ffffff", 0, .95f); break; }
            case "DestinyRed": case "DestinyOrange": case "DestinyNormal":
                {
                    var (rim, glass) = name switch { "DestinyRed" => ("#ff9f98>#c8284f", "#fff0ec>#ff9fa4"), "DestinyOrange" => ("#ffd27a>#e8802a", "#fffbe4>#ffcf86"), _ => ("#d8d0ea>#8f84b4", "#fbf8ff>#d8d0ea") };
                    Toy(c, k, p => p.Fill(rim, Shapes.Round(Oval(0, -21, 26.5f, 26.5f), 4, 0, 0).Turn(45, 0, 0), Skin.Gloss).Fill(glass, Shapes.Round(Oval(0, -19, 19.5f, 19.5f), 4, 0, 0).Turn(45, 0, 0), Skin.Soft, 2).On("#ffffff", Oval(0, -4, 24, 22), 8, 0, .8f));
                    if (name != "DestinyNormal") Toy(c, k, p => { foreach (var t in new[] { 0, 90, 180, 270 }) p.Fill(gold, Oval(0, -42, 5, 5).Turn(t, 0, 0), Skin.Gloss, 2); }); break;
                }
            case "Tutorial": { var f = Base(c, "#c4baff>#8072e0", paper); using var p = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 2.6f, StrokeCap = SKStrokeCap.Round, Color = SKColor.Parse("#a898f0") }; c.DrawPath(Dashes(Box(f.Left + 5, f.Top + 5, f.Width - 10, f.Height - 10, 10), 5, 5), p); break; }
            case "TutorialBonus": { var f = Base(c, gold, "#fffdf0>#ffe08a"); Rays(c, f, 14, "#ffffff", .5f); Toy(c, k, p => { foreach (var (x, y) in new[] { (-37f, -37f), (37f, -37f), (-37f, 36f), (37f, 36f) }) p.Fill(StarGold, Star(x, y, 9.5f, 5, .55f, -90, true), Skin.Gloss, 2.2f); }); break; }
            case "Bingo": { Base(c, "#b8acff>#5f50cf", "#e6dcff>#bfb0f4"); Fill(c, new SKRect(-35, -36, 35, 34), 35, "#9f90e4>#c8bcf8"); Sunk(c, new SKRect(-35, -36, 35, 34), 35, "#3f2f90", .6f, 5); break; }
            case "BingoActive": { var f = Base(c, gold, "#fff6c0>#ffc24a"); Rays(c, f, 14, "#ffffff", .6f); Fill(c, new SKRect(-35, -36, 35, 34), 35, "#fffdf0>#ffe9a0"); Line(c, new SKRect(-36, -37, 36, 35), 36, 3, "#f0902a", 1, 1); break; }
            case "LoginOff": case "LoginOn":
                {
                    bool on = name == "LoginOn"; var f = Base(c, on ? gold : "#d8cfe8>#a698c4", on ? "#ffffff>#fff0b8" : "#f8f4fa>#e4dcec"); if (on) Rays(c, f, 14, "#ffd25e", .3f);
                    c.Save(); c.ClipRoundRect(Round(f, 14), SKClipOperation.Intersect, true); Fill(c, new SKRect(f.Left, f.Top, f.Right, f.Top + 15), 0, on ? Theme.Scarf : "#c2b6d6>#a99bc2"); c.Restore();
                    Toy(c, k, p => p.Fill(Silver, Taper("-20,-51 -20,-36", 6.4f), Skin.Steel, 2.2f).Fill(Silver, Taper("20,-51 20,-36", 6.4f), Skin.Steel, 2.2f)); break;
                }
            case "PayBackActive": { var f = Base(c, "#a8f0c8>#2f9f78", "#f6fff4>#c4f4cc"); Rays(c, f, 14, "#ffffff", .7f); Toy(c, k, p => { foreach (var (x, y) in new[] { (-36f, 37f), (36f, 37f) }) p.Fill(gold, Oval(x, y, 10, 10), Skin.Gloss, 2.4f).Fill(StarGold, Star(x, y, 5.6f, 5, .55f, -90, true), Skin.Flat, 1.2f); }); break; }
            default:
                {
                    int step = name[^1] - '0'; var f = Base(c, step switch { 1 => "#b8dcff>#5580d8", 2 => "#e0b4ff>#8a46dc", _ => gold }, step switch { 1 => "#f4faff>#c8e0fb", 2 => "#fbf0ff>#dcbcf8", _ => "#fffdf0>#ffdc86" }); if (step > 1) Rays(c, f, 14, "#ffffff", step == 2 ? .35f : .55f);
                    // a curtain, drawn wider with each grade
                    string cloth = step switch { 1 => "#7fb0f8>#3f5cc0", 2 => "#b880f4>#6a30b8", _ => Red };
                    c.Save(); c.ClipRoundRect(Round(f, 14), SKClipOperation.Intersect, true);
                    float wide = 26 + step * 5, tall = 20 + step * 9;
                    Toy(c, k, p => { foreach (int s in new[] { -1, 1 }) p.Fill(cloth, Blob($"-48,-48! {Num(-48 + wide)},-48! {Num(-48 + wide * .62f)},{Num(-48 + tall * .42f)} {Num(-48 + wide * .24f)},{Num(-48 + tall * .8f)} -48,{Num(-44 + tall)}!").Size(s, 1, 0, 0), Skin.Cloth, 2).On(step == 1 ? "#d8ecff" : "#ffe27a", Curve($"{Num(-48 + wide)},-48 {Num(-48 + wide * .62f)},{Num(-48 + tall * .42f)} {Num(-48 + wide * .24f)},{Num(-48 + tall * .8f)} -48,{Num(-44 + tall)}").Size(s, 1, 0, 0), 0, 4); }); c.Restore();
                    if (step > 1) Toy(c, k, p => { foreach (int s in new[] { -1, 1 }) p.Fill(gold, Oval(s * -42, -44 + tall, 5, 5), Skin.Gloss, 2); if (step == 3) p.Fill(StarGold, Star(0, -41, 12, 5, .55f, -90, true), Skin.Gloss, 2.4f); }); break;
                }
        }
    }

    /// <summary>A plate in an element's colour; the other one glows, for those who profit from it now.</summary>
    static void Element(SKCanvas c, float k, string e, bool buff)
    {
        var paint = Theme.Element(e);
        if (buff)
        {
            using (var p = new SKPaint { IsAntialias = true, Color = Theme.Hex(paint.Split('>')[0], .95f), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4) }) c.DrawRoundRect(Round(R.In(2), 22), p);
            c.Save(); c.Scale(.90f);
        }
        if (e == "None") Base(c, paint, "#fbf9ff>#ddd6ea"); else Piece(c, "board-" + e);
        if (!buff) return;
        Rays(c, R.In(9), 13, "#ffffff", .5f); Line(c, R.In(1), 20, 3, "#ffffff", 1, .8f); c.Restore();
        Toy(c, k, p => p.Fill("#ffffff>#b8ff8a", Blob("0,-14! 12,1! 5.5,1! 5.5,11! -5.5,11! -5.5,1! -12,1!").Move(38, -36), Skin.Gloss, 2.8f));
    }

    static void Rank(SKCanvas c, float k, string name)
    {
        var (rim, face) = name switch { "Admin" => ("#b8ffd0>#1f9f78", "#f4fff8>#b8f0d0"), "Rank1" => ("#fff0a0>#f0902a", "#fffdf0>#ffdc86"), "Rank2" => ("#ffffff>#9aa8dc", "#fafcff>#ccd8f4"), _ => ("#d8c8e8>#9a88bc", "#fbf6ff>#e0d4ec") };
        c.Save(); if (name != "UnRank") { c.Translate(0, 4); c.Scale(.92f); } var f = Base(c, rim, face); if (name == "Rank1") Rays(c, f, 14, "#ffffff", .6f); c.Restore();
        if (name == "Rank1") Toy(c, k, p => p.Fill(Gold, "-22,-28! -28,-50! -12,-40 0,-53! 12,-40 28,-50! 22,-28!", Skin.Gloss).Fill(Red, Oval(0, -35, 4.4f, 4.4f), Skin.Gloss, 2).Fill(Blue, Oval(-12, -34, 3, 3).Plus(Oval(12, -34, 3, 3)), Skin.Gloss, 1.8f));
        if (name == "Rank2") Toy(c, k, p => { foreach (int s in new[] { -1, 1 }) for (int i = 0; i < 3; i++) p.Fill(Silver, Form.Leaf(s * (8 + i * 11), -41 + i * 2.4f, s * (20 + i * 11), -51 + i * 5, 9), Skin.Soft, 2); p.Fill("#ffffff>#a8c0f8", Star(0, -41, 12, 5, .55f, -90, true), Skin.Gloss, 2.4f); });
        if (name == "Admin") Toy(c, k, p => p.Fill("#b8ffd0>#1f9f78", "-14,-52! 14,-52! 14,-38 0,-26! -14,-38", Skin.Gloss, 2.8f).On("#ffffff", Curve("-6,-42 -1,-36 7,-47"), 0, 4));
    }

    static Figure Text(string letter)
    {
        string paint = letter == "None" ? "#ffffff>#c8bcd8" : letter switch { "J" or "I" or "H" => "#ffffff>#a8b4dc", "G" or "F" or "E" => "#e8ffb0>#3fb864", "D" or "C" or "B" => "#c8f4ff>#3f90f4", "A" or "S" or "L" => "#f8d0ff>#9a4af0", "U" => "#fff8b0>#ff9a1e", _ => "#ff9fd0>#ffd86a>#7fe8c8>#7aa0ff" };
        var path = letter == "None" ? Taper("-20,0 20,0", 17) : Lettering.Outline(letter, 100); var b = path.TightBounds; path = path.Move(-b.MidX, -b.MidY); float k = MathF.Min(78 / b.Height, 84 / b.Width); if (letter != "None") path = path.Size(k, k, 0, 0);
        var p = One("Grade" + letter).Fill("#ffffff", path, Skin.Flat, 8).Fill(paint, path, Skin.Gloss, 3.4f); if (letter is "U" or "W") p.Fill("#ffffff>#ffe27a", Spark(34, -34, 13), Skin.Flat, 2.2f); return p.Done();
    }

    static void Sign(SKCanvas c, float k, string e) { var f = e == "None" ? One("None").Fill("#fff3b0>#f0a032", Oval(0, 0, 45, 45), Skin.Steel).Fill(Theme.Element(e), Oval(0, 0, 36, 36), Skin.Gloss, 2.6f).Fill("#ffffff>#fff3e0", Ring(0, 0, 21, 8), Skin.Soft, 2.2f).Done() : Marks.Element(e); Stage.Draw(c, f, f.Cuts(k)); }

    public static IEnumerable<Icon> Pictures()
    {
        Icon Of(string name, Action<SKCanvas, float> draw) => new(name, Icon.Side, Icon.Side, draw);
        foreach (var n in Names) yield return Of("Frame/" + n, (c, k) => Frame(c, k, n));
        foreach (var n in Ranks) yield return Of("Frame/Rank/" + n, (c, k) => Rank(c, k, n));
        foreach (var g in Theme.Grades.Prepend("None")) yield return Of("Equipment/Grade/Frame/" + g, (c, _) => Piece(c, "slot-" + (g == "None" ? "none" : g)));
        foreach (var l in Letters_) yield return Icon.Of("Equipment/Grade/Text/" + l, () => Text(l));
        foreach (var e in Theme.Elements.Prepend("None")) { yield return Of("Element/" + e, (c, k) => Sign(c, k, e)); yield return Of($"Frame/Element/{e}_Board", (c, k) => Element(c, k, e, false)); yield return Of($"Frame/Element/{e}_Buff", (c, k) => Element(c, k, e, true)); }
    }
}
