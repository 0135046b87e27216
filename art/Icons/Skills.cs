using Art.Interface;
using static Art.Icons.Matter;
using static Art.Icons.Shapes;

namespace Art.Icons;

/// <summary>Skills. Spells are light on a painted tile; passive skills are toys on a disc, special ones on a tile with a cut corner.</summary>
static partial class Skills
{
    public static readonly string[] Spells = ["Water", "Nature", "Fire", "Dark", "Light"],
        Passive = ["DoubleAttack", "Bounce", "NormalDamage", "Defense", "SummonChaosDamage", "SummonNormalDamage"],
        Special = ["Hammer", "Teleport", "Element", "Sweep", "Heal", "BigBang", "Archer"];

    static (string Ground, string Light, string Edge, string Deep) Tint(string e) =>
        e switch
        {
            "Water" => ("#3a90f0>#2448b0>#161c66", "#8fe8ff", "#5fd0ff", "#0f1a5c"),
            "Nature" => ("#4fb85a>#17705a>#0c3a48", "#d8ff8a", "#a8f060", "#07303a"),
            "Fire" => ("#f0602f>#a01f4a>#4a0f44", "#ffc86a", "#ffb42a", "#4a0a34"),
            "Dark" => ("#8a4ae0>#431f92>#1c0c46", "#e8a8ff", "#d48aff", "#1a0840"),
            "Light" => ("#ffb42e>#d05a1f>#74203a", "#fff6b0", "#ffe23a", "#6a1c2a"),
            _ => ("#c8bcd8>#8f80ae>#5f5284", "#ffffff", "#b8a8d0", "#4f4274"),
        };

    // ---- light
    /// <summary>White in the middle, its colour at the rim; "#rim|#core" for what is not light itself.</summary>
    static void Glow(SKCanvas c, SKPath p, string edge, string deep)
    {
        const float wide = 2.6f;
        var two = edge.Split('|');
        edge = two[0];
        using (var soft = new SKPaint
        {
            IsAntialias = true,
            Color = Theme.Hex(edge, .8f),
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5.5f),
        })
            c.DrawPath(p, soft);
        using (var ink = new SKPaint { IsAntialias = true, Color = Theme.Hex(deep, .9f) })
        {
            c.DrawPath(p.Move(.8f, 1.2f), ink);
            ink.Style = SKPaintStyle.Stroke;
            ink.StrokeWidth = 4;
            ink.StrokeJoin = SKStrokeJoin.Round;
            c.DrawPath(p.Move(.4f, .8f), ink);
        }
        using (var core = new SKPaint { IsAntialias = true, Color = SKColor.Parse(two.Length > 1 ? two[1] : "#ffffff") })
            c.DrawPath(p, core);
        c.Save();
        c.ClipPath(p, SKClipOperation.Intersect, true);
        using (var rim = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = wide * 2,
            Color = SKColor.Parse(edge),
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, wide * .6f),
        })
            c.DrawPath(p.Move(-wide * .35f, -wide * .5f), rim);
        c.Restore();
    }

    static readonly SKRect Field = new(-50, -50, 50, 50);

    /// <summary>A tile of one element, its light growing from below, and the spell on it.</summary>
    static void Scene(SKCanvas c, SKRect r, float radius, string spell, float size)
    {
        var e = spell.Split('_')[0];
        int step = spell.Contains('_') ? spell[^1] - '0' : 0;
        var (ground, light, edge, deep) = Tint(e);
        Plate.Fill(c, r, radius, ground);
        c.Save();
        c.ClipRoundRect(Plate.Round(r, radius), SKClipOperation.Intersect, true);
        using (var p = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateRadialGradient(new(0, 2), r.Width * .56f, [Theme.Hex(light, .62f), Theme.Hex(light, 0)],
                SKShaderTileMode.Clamp),
        })
            c.DrawRect(r, p);
        if (step > 2)
        {
            using var ray = new SKPaint
            {
                IsAntialias = true,
                Color = Theme.Hex(light, step == 3 ? .14f : step == 4 ? .2f : .28f),
            };
            for (int i = 0; i < 12; i++)
                c.DrawPath(Blob("-7,-80! 7,-80! 0,0!").Turn(i * 30 + 8, 0, 0), ray);
        }
        c.Save();
        c.Scale(size);
        if (spell == "None")
            c.Restore();
        else
        {
            foreach (var (path, own) in Outlines(spell))
                Glow(c, path, own ?? edge, deep);
            if (spell == "Dark_1")
                Eyes(c);
            c.Restore();
        }
        c.Restore();
        Plate.Line(c, r, radius, 2.2f, "#ffffff", .85f, .12f);
    }

    static void Eyes(SKCanvas c)
    {
        using var p = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#3a1470") };
        c.DrawOval(2, 4, 3.2f, 5, p);
        c.DrawOval(14, 4, 3.2f, 5, p);
        c.DrawPath(Taper("4,14 8,17 12,14", 1, 2.4f, 1), p);
    }

    /// <summary>"Fire_3", as it lies in a slot.</summary>
    public static void Spell(SKCanvas c, string spell)
    {
        var (ground, _, _, deep) = Tint(spell.Split('_')[0]);
        Plate.Fill(c, Field.Cut(right: -.8f, bottom: -1.6f), 25, Plate.InkOf(ground));
        Plate.Fill(c, Field.In(2.6f), 23, "#ffffff>#ffeccc");
        Plate.Fill(c, Field.In(6), 20, deep);
        Scene(c, Field.In(7.2f), 19, spell, .88f);
        if (spell == "None")
            Empty(c, 1);
    }

    static void Empty(SKCanvas c, float s)
    {
        using var p = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = 5 * s,
            StrokeCap = SKStrokeCap.Round,
            Color = SKColors.White.WithAlpha(210),
        };
        c.DrawPath(Dashes(Star(0, 2, 27 * s, 5, .55f, -90, true), 7, 7), p);
    }

    public static IEnumerable<Icon> Pictures()
    {
        foreach (var s in Spells.SelectMany(e => Enumerable.Range(1, 5).Select(i => $"{e}_{i}")).Prepend("None"))
            yield return Icon.Plain("Skill/Active/" + s, c => Spell(c, s));
        foreach (var s in Passive)
            yield return new("Skill/Passive/" + s, Icon.Side, Icon.Side, (c, k) => Toy(c, s, k));
        foreach (var s in Special)
            yield return new("Skill/Special/" + s, Icon.Side, Icon.Side, (c, k) => Toy(c, s, k));
    }
}
