using Art.Interface;
using static Art.Icons.Matter;
using static Art.Icons.Shapes;

namespace Art.Icons;

static partial class Skills
{
    // ---- toys on a ground of colour
    public static void Toy(SKCanvas c, string name, float k)
    {
        bool round = Passive.Contains(name);
        var (ground, light) = Grounds[name];
        SKPath Shape(float by) => round ? Oval(0, 0, 50 - by, 50 - by) : Cornered(50 - by);
        void Fill(SKPath s, string paint)
        {
            using var p = Tone.Paint(paint, Field);
            c.DrawPath(s, p);
        }
        Fill(Shape(0).Move(.5f, 1), Plate.InkOf(ground));
        Fill(Shape(2.6f), "#fff3b0>#f0a032");
        Fill(Shape(6.4f), Plate.InkOf(ground));
        Fill(Shape(7.8f), ground);
        c.Save();
        c.ClipPath(Shape(7.8f), SKClipOperation.Intersect, true);
        using (var p = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateRadialGradient(new(0, -4), 46, [Theme.Hex(light, .85f), Theme.Hex(light, 0)], SKShaderTileMode.Clamp),
        })
            c.DrawRect(Field, p);
        c.Restore();
        using (var p = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = 2,
            Shader = SKShader.CreateLinearGradient(new(0, -44), new(0, 44), [SKColors.White.WithAlpha(220), SKColors.White.WithAlpha(30)],
                SKShaderTileMode.Clamp),
        })
            c.DrawPath(Shape(9), p);
        Icon.Fit(Sign(name), round ? 62 : 70).Show(c, k);
    }

    static SKPath Cornered(float h) =>
        Chip($"{Num(-h)},{Num(-h)} {Num(h * .42f)},{Num(-h)} {Num(h)},{Num(-h * .42f)} {Num(h)},{Num(h)} {Num(-h)},{Num(h)}", h * .34f);

    static readonly Dictionary<string, (string Ground, string Light)> Grounds = new()
    {
        ["DoubleAttack"] = ("#6a8af8>#34349c", "#b8d8ff"),
        ["Bounce"] = ("#4fc8d8>#1f5f9a", "#c0fff8"),
        ["NormalDamage"] = ("#ff9a6a>#b82f50", "#ffe0b0"),
        ["Defense"] = ("#8fd06a>#1f7a62", "#e8ffc0"),
        ["SummonChaosDamage"] = ("#c88af0>#5a2a9a", "#ffe8d0"),
        ["SummonNormalDamage"] = ("#ffd05a>#d0702a", "#fffbd0"),
        ["Hammer"] = ("#ff9f5a>#a83248", "#ffe8b0"),
        ["Teleport"] = ("#8f9cff>#3c34b0", "#e0e8ff"),
        ["Element"] = ("#5fd8c0>#1f6690", "#e0fff0"),
        ["Sweep"] = ("#b8dc5a>#2f8a5a", "#f8ffc8"),
        ["Heal"] = ("#ff9fbc>#b8286a", "#ffe8f0"),
        ["BigBang"] = ("#b07af0>#3f2898", "#ffe0f0"),
        ["Archer"] = ("#ffc84a>#c8602a", "#fff8d0"),
    };

    static Figure Sign(string name)
    {
        var p = One(name);
        const string white = "#ffffff>#dcd4f8";
        Part Shot(float x, float y, float r) =>
            p.Fill("#ffe9a0", Taper($"{Num(x - r * 2.3f)},{Num(y + r * .5f)} {Num(x)},{Num(y)}", 1, r * 1.0f), Skin.Flat, 2)
                .Fill(StarGold, Star(x, y, r, 5, .54f, -80, true), Skin.Gloss, 2.6f);
        return (
            name switch
            {
                "DoubleAttack" => Shot(20, -28, 15).Also(_ => Shot(32, 2, 19)).Also(_ => Shot(16, 32, 15)),
                "Bounce" => p.Fill("#ffe9a0", Taper("-44,-22 -30,30 -10,-8 6,30 24,-16", 2, 5, 5, 7, 9), Skin.Flat, 2.2f)
                    .Fill(white, Taper("-36,37 -24,37", 5), Skin.Flat, 2)
                    .Fill(white, Taper("0,37 12,37", 5), Skin.Flat, 2)
                    .Fill(StarGold, Star(28, -24, 20, 5, .54f, -80, true), Skin.Gloss, 2.8f),
                "NormalDamage" => Fist(p),
                "Defense" => p.Fill("#ff9f8e>#dc4470", "-14,-36! 14,-36! 30,-8 44,38! 22,34 0,42! -22,34 -44,38! -30,-8", Skin.Cloth)
                    .On("#ffe27a", Curve("-43,35 -22,30 0,38 22,30 43,35"), 0, 5)
                    .Seam("-8,-22 -20,10 -22,32", 3)
                    .Seam("8,-22 20,10 22,32", 3)
                    .Seam("0,-20 0,36", 2.6f)
                    .Fill("#ffffff>#ecdce8", Fluff("-20,-32 0,-22 20,-32", 14, 6), Skin.Soft, 2.6f)
                    .Fill(StarGold, Star(0, -22, 11, 5, .54f, -90, true), Skin.Gloss, 2.4f),
                "SummonChaosDamage" => Paw(p, "#fff6b0>#ffb83a", "#b890ff>#5a3cc0"),
                "SummonNormalDamage" => Paw(p, "#ffffff>#ffe6c8", null),
                "Hammer" => p.Fill(Wood, Taper("-34,42 8,-8", 10), Skin.Soft)
                    .Fill("#dce4ff>#7f8cd0", Box(-30, -22, 66, 38, 8).Turn(40, 3, -3).Move(8, -10), Skin.Soft)
                    .Fill(Gold, Box(-30, -24, 11, 42, 4).Turn(40, 3, -3).Move(8, -10), Skin.Steel, 2.6f)
                    .Fill(Gold, Box(25, -24, 11, 42, 4).Turn(40, 3, -3).Move(8, -10), Skin.Steel, 2.6f)
                    .Fill(StarGold, Star(11, -13, 10, 5, .54f, -60, true), Skin.Gloss, 2),
                "Teleport" => p.Fill("#c8e0ff", Taper("-48,-10 -14,-8", 1, 6), Skin.Flat, 1.8f)
                    .Fill("#c8e0ff", Taper("-50,8 -18,10", 1, 6), Skin.Flat, 1.8f)
                    .Fill("#c8e0ff", Taper("-44,26 -12,27", 1, 6), Skin.Flat, 1.8f)
                    .Fill(Leather, Blob("-12,-32! 16,-34! 15,-4 30,4 42,20 40,34! -14,34! -16,6"), Skin.Gloss)
                    .On("#5f343a", Blob("-20,27! 46,27! 46,44! -20,44!"))
                    .Fill("#fff2c8>#f0b04a", "-16,-38! 19,-40! 19,-24! 0,-19 -16,-23!", Skin.Soft, 2.6f)
                    .Wing("#ffffff>#c8d8ff", -6, -2, 36, -1, 14),
                "Element" => Carousel(p),
                "Sweep" => Broom(p),
                "Heal" => p.Fill("#ffd0dc>#f0487a", Heart(-4, 4, 40), Skin.Gloss)
                    .Glint(-24, -12, 5, 8, 30)
                    .Fill(white, Taper("-20,8 0,12 18,4", 2, 7, 8), Skin.Flat, 2)
                    .Fill(white, Puff(32, -4, 15, 12, 7, 2), Skin.Soft, 2.6f)
                    .Fill(white, Puff(44, -24, 9, 7, 6, 4), Skin.Soft, 2.4f),
                "BigBang" => p.Fill("#a8f0ff>#3f8cf5", Drop(16, 6, 36).Turn(14, 16, 6), Skin.Gloss)
                    .Glint(26, 14, 4, 8, -20)
                    .Fill("#ffc04a>#f0403e", Flame(-14, 2, 40), Skin.Gloss)
                    .On("#fff3a0>#ffc23d", Flame(-12, 16, 20))
                    .Fill("#ffffff>#ffe27a", Spark(4, -36, 10), Skin.Flat, 2),
                "Archer" => p.Fill("#ffffff>#c8b8a8", Taper("-14,-44 20,-30 30,0 20,30 -14,44", 5, 9, 8, 9, 5), Skin.Cloth)
                    .Fill("#fff8e0", Taper("-14,-43 -14,43", 2.6f), Skin.Flat, 1.6f)
                    .Fill(Wood, Taper("-40,0 34,0", 6), Skin.Soft, 2.4f)
                    .Fill(Paper, "54,0! 30,-14! 34,0! 30,14!", Skin.Cloth, 2.6f)
                    .Fill(Rose, "-50,-12! -34,-10! -26,0! -34,10! -50,12! -42,0!", Skin.Cloth, 2.6f)
                    .On(Print, Dashes("20,-20 27,0 20,20", 3, 3), 0, 2),
                _ => throw new ArgumentException($"There is no skill {name}."),
            }
        ).Done();
    }

    /// <summary>A clenched hand with a cuff.</summary>
    public static Part Fist(Part p, float size = 1)
    {
        const string skin = "#fff0e0>#ffc49c";
        var q = new Part("fist", null, 0, 0).Tint("#d8503f");
        q.Fill("#a89cff>#5a4acc", "-22,26! 20,28! 24,48! -27,46!", Skin.Cloth)
            .Fill(Gold, Taper("-26,28 23,31", 10), Skin.Soft, 2.8f)
            .Fill(skin, "-31,-8 -30,-22 30,-22 34,-6 30,14 18,26 -20,25 -31,10", Skin.Face);
        for (int i = 3; i >= 0; i--)
            q.Fill(skin, Box(-36 + i * 18, -38 + (i is 0 or 3 ? 4 : 0), 18.5f, 36, 8.5f), Skin.Face, 2.8f);
        q.Fill(skin, Taper("-33,12 -10,9 12,0", 17, 17, 15), Skin.Face, 2.8f);
        p.Stamp(q.Zoom(size, size, 0, 0));
        return p;
    }

    static Part Paw(Part p, string paint, string? half)
    {
        (float X, float Y, float W, float H, float T)[] toes =
        [(-33, -2, 11, 14, -24), (-13, -24, 12, 15, -8), (13, -24, 12, 15, 8), (33, -2, 11, 14, 24)];
        foreach (var (x, y, w, h, t) in toes)
            p.Fill(half != null && x > 0 ? half : paint, Oval(x, y, w, h, t), Skin.Gloss);
        p.Fill(paint, "0,-2 23,11 28,32 8,40 -8,40 -28,32 -23,11", Skin.Gloss);
        if (half != null)
            return p.On(half, "0,-10! 40,-10! 40,50! 0,50!")
                .Fill("#ffffff", Star(-12, 22, 8, 8, .6f), Skin.Flat, 1.8f)
                .Fill("#ffffff", Moon(13, 22, 8), Skin.Flat, 1.8f);
        return p.Fill("#ffb04a>#f0403e", Flame(-13, 22, 9), Skin.Flat, 1.8f)
            .Fill("#8fe8ff>#3f8cf5", Drop(0, 22, 9), Skin.Flat, 1.8f)
            .Fill("#b8f07a>#2fa85a", Shapes.Leaf(13, 22, 8), Skin.Flat, 1.8f);
    }

    static Part Carousel(Part p)
    {
        p.Fill("#ffffff>#c8f0ff", Oval(0, 0, 42, 42).Minus(Oval(0, 0, 37, 37)), Skin.Flat, 2);
        string[] e = Theme.Elements;
        for (int i = 0; i < 5; i++)
        {
            float a = (i * 72 - 90) * MathF.PI / 180, x = MathF.Cos(a) * 33, y = MathF.Sin(a) * 33;
            p.Fill(Theme.Element(e[i]), Oval(x, y, 14, 14), Skin.Gloss, 2.8f).Glint(x - 5, y - 5, 2.4f, 3.6f);
        }
        return p.Fill(StarGold, Star(0, 0, 14, 5, .54f, -90, true), Skin.Gloss, 2.6f);
    }

    public static Part Broom(Part p) =>
        p.Fill(Wood, Taper("42,-44 -6,8", 9), Skin.Soft)
            .Fill("#ffe9a0>#e0983a", "-10,-8! 10,10! 6,34 -20,48! -24,38! -34,42! -34,32! -46,30! -34,4", Skin.Cloth)
            .Seam("-6,4 -20,18 -24,38", 2.6f)
            .Seam("2,8 -8,24 -14,42", 2.6f)
            .Seam("-14,2 -28,14 -36,28", 2.6f)
            .Fill(Rose, Taper("-13,-8 9,13", 9), Skin.Soft, 2.6f);
}
