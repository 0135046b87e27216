using Art.Interface;
using SkiaSharp;
using static Art.Form;
using static Art.Icons.Shapes;
using static Art.Icons.Matter;

namespace Art.Icons;

/// <summary>Skills. Spells are light on a painted tile; passive skills are toys on a disc, special ones on a tile with a cut corner.</summary>
static class Skills
{
    public static readonly string[] Spells = ["Water", "Nature", "Fire", "Dark", "Light"], Passive = ["DoubleAttack", "Bounce", "NormalDamage", "Defense", "SummonChaosDamage", "SummonNormalDamage"], Special = ["Hammer", "Teleport", "Element", "Sweep", "Heal", "BigBang", "Archer"];

    static (string Ground, string Light, string Edge, string Deep) Tint(string e) => e switch
    {
        "Water" => ("#3a90f0>#2448b0>#161c66", "#8fe8ff", "#5fd0ff", "#0f1a5c"), "Nature" => ("#4fb85a>#17705a>#0c3a48", "#d8ff8a", "#a8f060", "#07303a"), "Fire" => ("#f0602f>#a01f4a>#4a0f44", "#ffc86a", "#ffb42a", "#4a0a34"),
        "Dark" => ("#8a4ae0>#431f92>#1c0c46", "#e8a8ff", "#d48aff", "#1a0840"), "Light" => ("#ffb42e>#d05a1f>#74203a", "#fff6b0", "#ffe23a", "#6a1c2a"), _ => ("#c8bcd8>#8f80ae>#5f5284", "#ffffff", "#b8a8d0", "#4f4274"),
    };

    // ---- light
    /// <summary>White in the middle, its colour at the rim; "#rim|#core" for what is not light itself.</summary>
    static void Glow(SKCanvas c, SKPath p, string edge, string deep, float wide = 2.6f)
    {
        var two = edge.Split('|'); edge = two[0];
        using (var soft = new SKPaint { IsAntialias = true, Color = Theme.Hex(edge, .8f), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5.5f) }) c.DrawPath(p, soft);
        using (var ink = new SKPaint { IsAntialias = true, Color = Theme.Hex(deep, .9f) }) { c.DrawPath(p.Move(.8f, 1.2f), ink); ink.Style = SKPaintStyle.Stroke; ink.StrokeWidth = 4; ink.StrokeJoin = SKStrokeJoin.Round; c.DrawPath(p.Move(.4f, .8f), ink); }
        using (var core = new SKPaint { IsAntialias = true, Color = SKColor.Parse(two.Length > 1 ? two[1] : "#ffffff") }) c.DrawPath(p, core);
        c.Save(); c.ClipPath(p, SKClipOperation.Intersect, true);
        using (var rim = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = wide * 2, Color = SKColor.Parse(edge), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, wide * .6f) }) c.DrawPath(p.Move(-wide * .35f, -wide * .5f), rim);
        c.Restore();
    }

    static SKPath Comet(float x, float y, float r) => Blob("24,20 8,30 -12,22 -44,-6! -20,-4 -38,-36! -6,-20 -6,-46! 18,-16 30,2").Size(r / 24, r / 24, 0, 0).Move(x, y);
    static SKPath Funnel(float x, float y, float s, int rings = 5)
    {
        SKPath? all = null; for (int i = 0; i < rings; i++) { float t = i / (rings - 1f), w = (30 - 25 * t) * s, h = (-32 + 64 * t) * s, dx = MathF.Sin(t * 5) * 5 * s; var ring = Taper($"{Num(x + dx - w)},{Num(y + h - 5 * s)} {Num(x + dx - w * .3f)},{Num(y + h + 4 * s)} {Num(x + dx + w * .6f)},{Num(y + h + 2 * s)} {Num(x + dx + w * .9f)},{Num(y + h - 6 * s)}", 2, 11 * s, 10 * s, 2); all = all == null ? ring : all.Plus(ring); }
        return all!;
    }
    static SKPath Whirl(float x, float y, float r, float turns, float wide, float turn = 0) => Taper(string.Join(' ', Enumerable.Range(0, 24).Select(i => { float t = i / 23f, a = (turn + 360 * turns * t) * MathF.PI / 180, q = r * (1 - .86f * t); return $"{Num(x + q * MathF.Cos(a))},{Num(y + q * .92f * MathF.Sin(a))}"; })), 2, wide, wide, wide * .8f, 3);
    static SKPath Icicle(float x, float y, float l, float w) => Blob($"{Num(x)},{Num(y - l / 2)}! {Num(x + w / 2)},{Num(y - l * .24f)}! {Num(x + w * .28f)},{Num(y + l * .2f)}! {Num(x)},{Num(y + l / 2)}! {Num(x - w * .28f)},{Num(y + l * .2f)}! {Num(x - w / 2)},{Num(y - l * .24f)}!").Turn(24, x, y);
    static SKPath Flake(float x, float y, float r) => Round(Taper($"0,0 0,{Num(-r)}", 7, 6).Plus(Taper($"0,{Num(-r * .58f)} {Num(-r * .30f)},{Num(-r * .86f)}", 5)).Plus(Taper($"0,{Num(-r * .58f)} {Num(r * .30f)},{Num(-r * .86f)}", 5)), 6, 0, 0).Move(x, y);
    static SKPath Gust(float y, float w, float s) => Taper($"{Num(-w)},{Num(y)} {Num(-w * .2f)},{Num(y + 3)} {Num(w * .55f)},{Num(y)} {Num(w * .95f)},{Num(y - 8 * s)} {Num(w * .72f)},{Num(y - 18 * s)} {Num(w * .40f)},{Num(y - 11 * s)}", 2, 9, 9, 8, 6, 3);

    static (SKPath Path, string? Edge)[] Outlines(string spell) => spell switch
    {
        "Fire_1" => [(Comet(6, 6, 27), "#ff8a2a"), (Oval(11, 11, 14, 14), "#ffd23a")],
        "Fire_2" => [.. new[] { -66, 66, -34, 34, 0 }.Select(t => (Flame(0, t == 0 ? -14 : -12, t == 0 ? 31 : Math.Abs(t) == 34 ? 24 : 18).Turn(t, 0, 30), (string?)(t == 0 ? "#ffd23a" : Math.Abs(t) == 34 ? "#ff9a2a" : "#ff6a4a")))],
        "Fire_3" => [(Taper("-42,44 -24,30 -10,12", 2, 5, 6), "#ffb02a"), .. Enumerable.Range(0, 10).Select(i => (Taper($"0,-12 0,{(i % 2 == 0 ? -36 : -26)}", 2, 5).Plus(Oval(0, i % 2 == 0 ? -38 : -28, 5, 5)).Turn(i * 36, 0, 0).Move(6, -4), (string?)(i % 2 == 0 ? "#ffc02a" : "#ff6a9a"))), (Star(6, -4, 11, 5, .5f), "#ffd23a"), (Star(-34, -30, 8, 5, .5f), "#ff6a9a")],
        "Fire_4" => [(Comet(28, -20, 13), "#ff6a4a"), (Comet(-18, -14, 16), "#ff8a2a"), (Comet(14, 22, 20), "#ff9a2a"), (Oval(18, 26, 9, 9), "#ffd23a")],
        "Fire_5" => [.. Enumerable.Range(0, 12).Select(i => (Form.Leaf(0, -22, 0, i % 2 == 0 ? -44 : -37, 14, 3).Turn(i * 30, 0, 0).Move(0, 2), (string?)(i % 2 == 0 ? "#ffb42a" : "#ff6a4a"))), (Oval(0, 2, 27, 27), "#ffc42a")],
        "Water_1" => [(Whirl(0, 0, 36, 1.7f, 13, 20), null), (Drop(34, -28, 9), null)],
        "Water_2" => [(Funnel(0, 2, 1.15f), null), (Drop(-32, 20, 9), null), (Drop(30, 26, 8), null)],
        "Water_3" => [(Icicle(-22, -18, 42, 17), null), (Icicle(24, -20, 38, 15), null), (Icicle(4, 4, 56, 22), "#8fe8ff"), (Icicle(-22, 30, 28, 12), null), (Icicle(30, 24, 32, 13), null)],
        "Water_4" => [(Funnel(-20, -8, .82f, 4), null), (Funnel(20, 6, .95f, 5), "#7ff0e8"), (Drop(-34, 32, 8), null), (Drop(38, -36, 7), null)],
        "Water_5" => [.. Enumerable.Range(0, 6).Select(i => (Icicle(0, -36, 22, 11).Turn(-24, 0, -36).Turn(i * 60 + 30, 0, 0), (string?)"#a0b8ff")), (Flake(0, 0, 41), null), (Hexagon(0, 0, 10), "#8fe8ff")],
        "Nature_1" => [(Whirl(0, 4, 36, 1.15f, 7, 200), "#8fe0b0"), (Shapes.Leaf(-16, -18, 18), null), (Shapes.Leaf(21, -4, 17).Turn(70, 21, -4), null), (Shapes.Leaf(-8, 25, 16).Turn(190, -8, 25), null)],
        "Nature_2" => [(Gust(-14, 41, 1.1f), "#8fe8b0"), (Gust(10, 43, 1), null), (Gust(32, 32, .9f), "#8fe8b0"), (Shapes.Leaf(-26, -32, 13), "#e8f04a"), (Shapes.Leaf(32, 33, 11).Turn(60, 32, 33), "#e8f04a")],
        "Nature_3" => [.. Enumerable.Range(0, 8).Select(i => (Form.Leaf(0, -8, 8, -44, 18, 7).Turn(i * 45, 0, 0), (string?)(i % 2 == 0 ? "#8fe060" : "#e8f04a"))), (Oval(0, 0, 11, 11), "#f8f03a")],
        "Nature_4" => [(Funnel(0, 0, 1.35f, 6), "#7fe8a8"), (Shapes.Leaf(-35, 4, 13).Turn(-40, -35, 4), "#e8f04a"), (Shapes.Leaf(34, 16, 13).Turn(80, 34, 16), "#e8f04a"), (Shapes.Leaf(-24, 35, 10).Turn(160, -24, 35), "#e8f04a")],
        "Nature_5" => [(Taper("-44,-42 -24,-22", 2, 6), "#c8f03a"), (Taper("-12,-48 4,-28", 2, 6), "#c8f03a"), (Taper("-46,-6 -32,6", 2, 5), "#c8f03a"), (Chip("-14,-10 8,-28 36,-18 42,8 26,30 -4,28 -20,10", 7), "#fff0c0|#d0a878"), (Chip("-10,-8 8,-23 24,-18 8,-4 -4,4", 3), "#fff6d8|#f0d0a0"), (Chip("-42,14 -26,4 -10,16 -14,36 -32,41 -44,28", 5), "#fff0c0|#d0a878"), (Chip("-38,17 -25,10 -18,17 -28,25", 2), "#fff6d8|#f0d0a0"), (Chip("20,34 34,30 44,38 36,48 22,48", 4), "#fff0c0|#d0a878")],
        "Light_1" => [(Bolt(0, 0, 45), null), (Spark(-28, 24, 9), null), (Spark(30, -24, 9), null)],
        "Light_2" => [(Bolt(0, 0, 44).Size(.8f, 1, 0, 0).Turn(40, 0, 0), "#ffb03a"), (Bolt(0, 0, 44).Size(.8f, 1, 0, 0).Flip(0).Turn(-40, 0, 0), null), (Spark(0, -36, 8), null), (Spark(0, 38, 8), null)],
        "Light_3" => [(Ring(0, 0, 36, 6), null), .. Enumerable.Range(0, 6).Select(i => (Bolt(0, -37, 13).Turn(i * 60 + 30, 0, 0), (string?)"#ffb03a")), (Bolt(0, 0, 25), null)],
        "Light_4" => [(Taper("-44,38 0,43 44,38", 2, 6, 2), "#ffb03a"), (Bolt(-30, 14, 20), "#ffb03a"), (Bolt(-6, 4, 30), null), (Bolt(25, -6, 40), null)],
        "Light_5" => [(Bolt(-26, 20, 25), "#ffb03a"), (Bolt(27, 18, 25), "#ffb03a"), (Bolt(2, 18, 34), null), (Puff(0, -20, 40, 21, 8, 3), "#c8a0e0|#fff4ff")],
        "Dark_1" => [(Comet(4, 4, 26).Turn(-10, 0, 0), null), (Oval(7, 7, 20, 20), "#e0a0ff")],
        "Dark_2" => [(Moon(-28, 8, 17, 198), "#b07af8"), (Moon(-10, 2, 29, 198), null), (Moon(12, -2, 42, 198), "#ffa8f0")],
        "Dark_3" => [(Star(-2, 2, 40, 9, .58f, -80, true), "#d8a8ff|#2c1278"), (Oval(35, -31, 7, 7), "#d8a8ff|#2c1278"), (Oval(-36, 32, 6, 6), "#d8a8ff|#2c1278"), (Spark(-6, -4, 17), "#ffb8f0"), (Spark(14, 14, 8), "#ffe08a"), (Spark(-16, 20, 6), "#ffe08a")],
        "Dark_4" => [(Blob("2,4! 28,-38! 44,-48! 43,-28! 14,16!"), null), (Taper("-12,-8 20,26", 8), "#ffa8f0"), (Taper("0,12 -14,27", 9), "#ffa8f0"), (Box(-24, 22, 10, 10, 1), null), (Box(-36, 28, 8, 8, 1), null), (Box(-26, 36, 7, 7, 1), "#ffa8f0"), (Box(-44, 39, 6, 6, 1), null), (Box(-40, 16, 5, 5, 1), "#ffa8f0")],
        "Dark_5" => [(Oval(14, -12, 27, 27), "#ffd88a|#fff2c8"), (Taper("-40,6 -8,-18 30,-42", 1, 13, 1), "#ffa8f0"), (Taper("-44,30 0,4 44,-26", 1, 17, 1), null), (Taper("-24,44 10,24 44,0", 1, 13, 1), "#ffa8f0")],
        _ => [(Star(0, 0, 30, 5, .55f, -90, true), null)],
    };

    static readonly SKRect Field = new(-50, -50, 50, 50);

    /// <summary>A tile of one element, its light growing from below, and the spell on it.</summary>
    static void Scene(SKCanvas c, SKRect r, float radius, string spell, float size)
    {
        var e = spell.Split('_')[0]; int step = spell.Contains('_') ? spell[^1] - '0' : 0; var (ground, light, edge, deep) = Tint(e);
        Plate.Fill(c, r, radius, ground); c.Save(); c.ClipRoundRect(Plate.Round(r, radius), SKClipOperation.Intersect, true);
        using (var p = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(0, 2), r.Width * .56f, [Theme.Hex(light, .62f), Theme.Hex(light, 0)], SKShaderTileMode.Clamp) }) c.DrawRect(r, p);
        if (step > 2) { using var ray = new SKPaint { IsAntialias = true, Color = Theme.Hex(light, step == 3 ? .14f : step == 4 ? .2f : .28f) }; for (int i = 0; i < 12; i++) c.DrawPath(Blob("-7,-80! 7,-80! 0,0!").Turn(i * 30 + 8, 0, 0), ray); }
        c.Save(); c.Scale(size); if (spell == "None") c.Restore();
        else { foreach (var (path, own) in Outlines(spell)) Glow(c, path, own ?? edge, deep); if (spell == "Dark_1") Eyes(c); c.Restore(); }
        c.Restore(); Plate.Line(c, r, radius, 2.2f, "#ffffff", .85f, .12f);
    }
    static void Eyes(SKCanvas c) { using var p = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#3a1470") }; c.DrawOval(2, 4, 3.2f, 5, p); c.DrawOval(14, 4, 3.2f, 5, p); c.DrawPath(Taper("4,14 8,17 12,14", 1, 2.4f, 1), p); }

    /// <summary>"Fire_3", as it lies in a slot.</summary>
    public static void Spell(SKCanvas c, string spell)
    {
        var (ground, _, _, deep) = Tint(spell.Split('_')[0]); Plate.Fill(c, Field.Cut(right: -.8f, bottom: -1.6f), 25, Plate.InkOf(ground)); Plate.Fill(c, Field.In(2.6f), 23, "#ffffff>#ffeccc"); Plate.Fill(c, Field.In(6), 20, deep); Scene(c, Field.In(7.2f), 19, spell, .88f);
        if (spell == "None") Empty(c, 1);
    }
    static void Empty(SKCanvas c, float s) { using var p = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 5 * s, StrokeCap = SKStrokeCap.Round, Color = SKColors.White.WithAlpha(210) }; c.DrawPath(Dashes(Star(0, 2, 27 * s, 5, .55f, -90, true), 7, 7), p); }

    /// <summary>The same in the big frame of the battle screen, which gains a ray with each step.</summary>
    public static void Framed(SKCanvas c, string spell, float k)
    {
        c.Scale(.97f); c.Translate(0, -1.5f); var (ground, _, edge, deep) = Tint(spell.Split('_')[0]); int step = spell.Contains('_') ? spell[^1] - '0' : 0; var f = new Figure("Frame") { RimColor = "#fff2d0", InkScale = 1.15f }; var p = f.Part("frame"); SKRect r;
        float[] rays = step switch { 0 => [], 1 => [0], 2 => [-13, 13], 3 => [-22, 0, 22], 4 => [-31, -11, 11, 31], _ => [-34, -18, 0, 18, 34] };
        r = new(-40, -33, 40, 47); p.Halo(edge, 0, 4, 54, step * .17f);
        foreach (var x in rays.OrderByDescending(MathF.Abs)) p.Fill("#fffbd0>#ffb52e", Form.Leaf(x, -30, x * 1.22f, -54 + MathF.Abs(x) * .18f, 15), Skin.Gloss, 2.6f);
        p.Fill("#fff3b0>#f0a032", Box(r.Left - 5, r.Top - 5, r.Width + 10, r.Height + 10, 26), Skin.Soft); Stage.Draw(c, f, f.Cuts(k));
        c.Save(); c.Translate(0, 7); r = new(-40, -40, 40, 40); Plate.Fill(c, r, 21, deep); Scene(c, r.In(1.4f), 20, spell, .78f); if (spell == "None") Empty(c, .95f); c.Restore();
        if (rays.Length == 0) return;
        var g = new Figure("Gems") { RimColor = "#fff2d0", InkScale = 1.15f }; var q = g.Part("gems"); foreach (var x in rays) q.Jewel(Theme.Element(spell.Split('_')[0]), x, -35 + MathF.Max(0, MathF.Abs(x) - 26) * .5f, 6.5f, 2); Stage.Draw(c, g, g.Cuts(k));
    }

    // ---- toys on a ground of colour
    public static void Toy(SKCanvas c, string name, float k)
    {
        bool round = Passive.Contains(name); var (ground, light) = Grounds[name];
        SKPath Shape(float by) => round ? Oval(0, 0, 50 - by, 50 - by) : Cornered(50 - by);
        void Fill(SKPath s, string paint) { using var p = Tone.Paint(paint, Field); c.DrawPath(s, p); }
        Fill(Shape(0).Move(.5f, 1), Plate.InkOf(ground)); Fill(Shape(2.6f), "#fff3b0>#f0a032"); Fill(Shape(6.4f), Plate.InkOf(ground)); Fill(Shape(7.8f), ground);
        c.Save(); c.ClipPath(Shape(7.8f), SKClipOperation.Intersect, true);
        using (var p = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(0, -4), 46, [Theme.Hex(light, .85f), Theme.Hex(light, 0)], SKShaderTileMode.Clamp) }) c.DrawRect(Field, p); c.Restore();
        using (var p = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 2, Shader = SKShader.CreateLinearGradient(new(0, -44), new(0, 44), [SKColors.White.WithAlpha(220), SKColors.White.WithAlpha(30)], SKShaderTileMode.Clamp) }) c.DrawPath(Shape(9), p);
        var f = Icon.Fit(Sign(name), round ? 62 : 70); Stage.Draw(c, f, f.Cuts(k));
    }
    static SKPath Cornered(float h) => Chip($"{Num(-h)},{Num(-h)} {Num(h * .42f)},{Num(-h)} {Num(h)},{Num(-h * .42f)} {Num(h)},{Num(h)} {Num(-h)},{Num(h)}", h * .34f);

    static readonly Dictionary<string, (string Ground, string Light)> Grounds = new()
    {
        ["DoubleAttack"] = ("#6a8af8>#34349c", "#b8d8ff"), ["Bounce"] = ("#4fc8d8>#1f5f9a", "#c0fff8"), ["NormalDamage"] = ("#ff9a6a>#b82f50", "#ffe0b0"), ["Defense"] = ("#8fd06a>#1f7a62", "#e8ffc0"), ["SummonChaosDamage"] = ("#c88af0>#5a2a9a", "#ffe8d0"), ["SummonNormalDamage"] = ("#ffd05a>#d0702a", "#fffbd0"),
        ["Hammer"] = ("#ff9f5a>#a83248", "#ffe8b0"), ["Teleport"] = ("#8f9cff>#3c34b0", "#e0e8ff"), ["Element"] = ("#5fd8c0>#1f6690", "#e0fff0"), ["Sweep"] = ("#b8dc5a>#2f8a5a", "#f8ffc8"), ["Heal"] = ("#ff9fbc>#b8286a", "#ffe8f0"), ["BigBang"] = ("#b07af0>#3f2898", "#ffe0f0"), ["Archer"] = ("#ffc84a>#c8602a", "#fff8d0"),
    };

    static Figure Sign(string name)
    {
        var p = One(name); const string white = "#ffffff>#dcd4f8";
        Part Shot(float x, float y, float r, string tail = "#ffe9a0") => p.Fill(tail, Taper($"{Num(x - r * 2.3f)},{Num(y + r * .5f)} {Num(x)},{Num(y)}", 1, r * 1.0f), Skin.Flat, 2).Fill(StarGold, Star(x, y, r, 5, .54f, -80, true), Skin.Gloss, 2.6f);
        return (name switch
        {
            "DoubleAttack" => Shot(20, -28, 15).Also(_ => Shot(32, 2, 19)).Also(_ => Shot(16, 32, 15)),
            "Bounce" => p.Fill("#ffe9a0", Taper("-44,-22 -30,30 -10,-8 6,30 24,-16", 2, 5, 5, 7, 9), Skin.Flat, 2.2f).Fill(white, Taper("-36,37 -24,37", 5), Skin.Flat, 2).Fill(white, Taper("0,37 12,37", 5), Skin.Flat, 2).Fill(StarGold, Star(28, -24, 20, 5, .54f, -80, true), Skin.Gloss, 2.8f),
            "NormalDamage" => Fist(p),
            "Defense" => p.Fill("#ff9f8e>#dc4470", "-14,-36! 14,-36! 30,-8 44,38! 22,34 0,42! -22,34 -44,38! -30,-8", Skin.Cloth).On("#ffe27a", Curve("-43,35 -22,30 0,38 22,30 43,35"), 0, 5).Seam("-8,-22 -20,10 -22,32", 3).Seam("8,-22 20,10 22,32", 3).Seam("0,-20 0,36", 2.6f).Fill("#ffffff>#ecdce8", Fluff("-20,-32 0,-22 20,-32", 14, 6), Skin.Soft, 2.6f).Fill(StarGold, Star(0, -22, 11, 5, .54f, -90, true), Skin.Gloss, 2.4f),
            "SummonChaosDamage" => Paw(p, "#fff6b0>#ffb83a", "#b890ff>#5a3cc0"),
            "SummonNormalDamage" => Paw(p, "#ffffff>#ffe6c8", null),
            "Hammer" => p.Fill(Wood, Taper("-34,42 8,-8", 10), Skin.Soft).Fill("#dce4ff>#7f8cd0", Box(-30, -22, 66, 38, 8).Turn(40, 3, -3).Move(8, -10), Skin.Soft).Fill(Gold, Box(-30, -24, 11, 42, 4).Turn(40, 3, -3).Move(8, -10), Skin.Steel, 2.6f).Fill(Gold, Box(25, -24, 11, 42, 4).Turn(40, 3, -3).Move(8, -10), Skin.Steel, 2.6f).Fill(StarGold, Star(11, -13, 10, 5, .54f, -60, true), Skin.Gloss, 2),
            "Teleport" => p.Fill("#c8e0ff", Taper("-48,-10 -14,-8", 1, 6), Skin.Flat, 1.8f).Fill("#c8e0ff", Taper("-50,8 -18,10", 1, 6), Skin.Flat, 1.8f).Fill("#c8e0ff", Taper("-44,26 -12,27", 1, 6), Skin.Flat, 1.8f).Fill(Leather, Blob("-12,-32! 16,-34! 15,-4 30,4 42,20 40,34! -14,34! -16,6"), Skin.Gloss).On("#5f343a", Blob("-20,27! 46,27! 46,44! -20,44!")).Fill("#fff2c8>#f0b04a", "-16,-38! 19,-40! 19,-24! 0,-19 -16,-23!", Skin.Soft, 2.6f).Wing("#ffffff>#c8d8ff", -6, -2, 36, -1, 14),
            "Element" => Carousel(p),
            "Sweep" => Broom(p),
            "Heal" => p.Fill("#ffd0dc>#f0487a", Heart(-4, 4, 40), Skin.Gloss).Glint(-24, -12, 5, 8, 30).Fill(white, Taper("-20,8 0,12 18,4", 2, 7, 8), Skin.Flat, 2).Fill(white, Puff(32, -4, 15, 12, 7, 2), Skin.Soft, 2.6f).Fill(white, Puff(44, -24, 9, 7, 6, 4), Skin.Soft, 2.4f),
            "BigBang" => p.Fill("#a8f0ff>#3f8cf5", Drop(16, 6, 36).Turn(14, 16, 6), Skin.Gloss).Glint(26, 14, 4, 8, -20).Fill("#ffc04a>#f0403e", Flame(-14, 2, 40), Skin.Gloss).On("#fff3a0>#ffc23d", Flame(-12, 16, 20)).Fill("#ffffff>#ffe27a", Spark(4, -36, 10), Skin.Flat, 2),
            _ => p.Fill("#ffffff>#c8b8a8", Taper("-14,-44 20,-30 30,0 20,30 -14,44", 5, 9, 8, 9, 5), Skin.Cloth).Fill("#fff8e0", Taper("-14,-43 -14,43", 2.6f), Skin.Flat, 1.6f).Fill(Wood, Taper("-40,0 34,0", 6), Skin.Soft, 2.4f).Fill(Paper, "54,0! 30,-14! 34,0! 30,14!", Skin.Cloth, 2.6f).Fill(Rose, "-50,-12! -34,-10! -26,0! -34,10! -50,12! -42,0!", Skin.Cloth, 2.6f).On(Print, Dashes("20,-20 27,0 20,20", 3, 3), 0, 2),
        }).Done();
    }
    /// <summary>A clenched hand with a cuff.</summary>
    public static Part Fist(Part p, float size = 1)
    {
        const string skin = "#fff0e0>#ffc49c"; var q = new Part("fist", null, 0, 0).Tint("#d8503f");
        q.Fill("#a89cff>#5a4acc", "-22,26! 20,28! 24,48! -27,46!", Skin.Cloth).Fill(Gold, Taper("-26,28 23,31", 10), Skin.Soft, 2.8f).Fill(skin, "-31,-8 -30,-22 30,-22 34,-6 30,14 18,26 -20,25 -31,10", Skin.Face);
        for (int i = 3; i >= 0; i--) q.Fill(skin, Box(-36 + i * 18, -38 + (i is 0 or 3 ? 4 : 0), 18.5f, 36, 8.5f), Skin.Face, 2.8f);
        q.Fill(skin, Taper("-33,12 -10,9 12,0", 17, 17, 15), Skin.Face, 2.8f); p.Stamp(q.Zoom(size, size, 0, 0)); return p;
    }

    static Part Paw(Part p, string paint, string? half)
    {
        (float X, float Y, float W, float H, float T)[] toes = [(-33, -2, 11, 14, -24), (-13, -24, 12, 15, -8), (13, -24, 12, 15, 8), (33, -2, 11, 14, 24)];
        foreach (var (x, y, w, h, t) in toes) p.Fill(half != null && x > 0 ? half : paint, Oval(x, y, w, h, t), Skin.Gloss);
        p.Fill(paint, "0,-2 23,11 28,32 8,40 -8,40 -28,32 -23,11", Skin.Gloss);
        if (half != null) return p.On(half, "0,-10! 40,-10! 40,50! 0,50!").Fill("#ffffff", Star(-12, 22, 8, 8, .6f), Skin.Flat, 1.8f).Fill("#ffffff", Moon(13, 22, 8), Skin.Flat, 1.8f);
        return p.Fill("#ffb04a>#f0403e", Flame(-13, 22, 9), Skin.Flat, 1.8f).Fill("#8fe8ff>#3f8cf5", Drop(0, 22, 9), Skin.Flat, 1.8f).Fill("#b8f07a>#2fa85a", Shapes.Leaf(13, 22, 8), Skin.Flat, 1.8f);
    }
    static Part Carousel(Part p)
    {
        p.Fill("#ffffff>#c8f0ff", Oval(0, 0, 42, 42).Minus(Oval(0, 0, 37, 37)), Skin.Flat, 2); string[] e = Theme.Elements;
        for (int i = 0; i < 5; i++) { float a = (i * 72 - 90) * MathF.PI / 180, x = MathF.Cos(a) * 33, y = MathF.Sin(a) * 33; p.Fill(Theme.Element(e[i]), Oval(x, y, 14, 14), Skin.Gloss, 2.8f).Glint(x - 5, y - 5, 2.4f, 3.6f); }
        return p.Fill(StarGold, Star(0, 0, 14, 5, .54f, -90, true), Skin.Gloss, 2.6f);
    }
    public static Part Broom(Part p) => p.Fill(Wood, Taper("42,-44 -6,8", 9), Skin.Soft).Fill("#ffe9a0>#e0983a", "-10,-8! 10,10! 6,34 -20,48! -24,38! -34,42! -34,32! -46,30! -34,4", Skin.Cloth).Seam("-6,4 -20,18 -24,38", 2.6f).Seam("2,8 -8,24 -14,42", 2.6f).Seam("-14,2 -28,14 -36,28", 2.6f).Fill(Rose, Taper("-13,-8 9,13", 9), Skin.Soft, 2.6f);

    public static IEnumerable<Icon> Pictures()
    {
        foreach (var s in Spells.SelectMany(e => Enumerable.Range(1, 5).Select(i => $"{e}_{i}")).Prepend("None")) { yield return Icon.Plain("Skill/Active/" + s, c => Spell(c, s)); yield return new("Skill/Active_Frame/" + s, Icon.Side, Icon.Side, (c, k) => Framed(c, s, k)); }
        foreach (var s in Passive) yield return new("Skill/Passive/" + s, Icon.Side, Icon.Side, (c, k) => Toy(c, s, k));
        foreach (var s in Special) yield return new("Skill/Special/" + s, Icon.Side, Icon.Side, (c, k) => Toy(c, s, k));
    }
}
