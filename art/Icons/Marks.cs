using Art.Interface;
using static Art.Icons.Shapes;

namespace Art.Icons;

/// <summary>Elements and the small signs on buttons.</summary>
static class Marks
{
    /// <summary>A round gem with a white sign; the signs differ in outline, for eyes that don't tell the colours apart.</summary>
    public static Figure Element(string e)
    {
        var p = One(e).Fill("#fff3b0>#f0a032", Oval(0, 0, 45, 45), Skin.Steel).Fill(Theme.Element(e), Oval(0, 0, 36, 36), Skin.Gloss, 2.6f);
        const string white = "#ffffff>#fff3e0";
        return (
            e switch
            {
                "Light" => p.Fill(white, Form.Star(0, 0, 27, 8, .56f, -90), Skin.Soft, 2.2f),
                "Fire" => p.Fill(white, Flame(0, -2, 25), Skin.Soft, 2.2f),
                "Water" => p.Fill(white, Drop(0, -2, 25), Skin.Soft, 2.2f),
                "Nature" => p.Fill(white, Leaf(0, 0, 24), Skin.Soft, 2.2f).Seam("-18,16 0,0 14,-14", 3.4f, .5f),
                "Dark" => p.Fill(white, Moon(-2, 1, 24), Skin.Soft, 2.2f),
                _ => p.Fill(white, Ring(0, 0, 21, 8), Skin.Soft, 2.2f),
            }
        ).Done();
    }

    public static readonly string[] Signs =
    ["close", "back", "next", "prev", "plus", "minus", "check", "help", "lock", "fast", "auto", "refresh", "map", "sound", "mute", "clip",
        "clock", "zoom", "up", "more", "pen", "eye", "shield", "heart", "star"];

    /// <summary>Those that stand on paper, in ink.</summary>
    public static readonly string[] Inked = ["next", "check", "lock", "refresh", "clock", "arrow"];

    /// <summary>Signs: white, with the ink of a button.</summary>
    public static Figure Sign(string name, string paint = "#ffffff>#f6efff")
    {
        var p = One("Sign-" + name);
        Part F(SKPath s) => p.Fill(paint, s, Skin.Flat, 4.2f);
        SKPath T(string s, params float[] w) => Taper(s, w);
        return (
            name switch
            {
                "close" => F(T("-25,-25 25,25", 17).Plus(T("25,-25 -25,25", 17))),
                "back" => F(T("12,-30 -20,0 12,30", 17)),
                "next" => F(Blob("-18,-32! 26,0! -18,32!")),
                "prev" => F(Blob("18,-32! -26,0! 18,32!")),
                "plus" => F(T("-28,0 28,0", 17).Plus(T("0,-28 0,28", 17))),
                "minus" => F(T("-28,0 28,0", 17)),
                "check" => F(T("-30,2 -8,24 32,-22", 15, 18, 15)),
                "help" => F(T("-17,-16 -2,-32 16,-20 2,-2 0,10", 14).Plus(Oval(0, 30, 8.5f, 8.5f))),
                "lock" => F(Ring(0, -12, 22, 9).Plus(Box(-29, -8, 58, 42, 10))).On("#7a5a9a", Oval(0, 10, 6, 6)).On("#7a5a9a", Box(-3, 10, 6, 13, 2)),
                "fast" => F(Blob("-36,-28! 0,0! -36,28!").Plus(Blob("0,-28! 36,0! 0,28!"))),
                "auto" => F(Turning(0).Plus(Turning(180))),
                "refresh" => F(Turning(20, 270)),
                "map" => F(Blob("0,42! -26,4 -26,-22 0,-40 26,-22 26,4").Minus(Oval(0, -13, 11, 11))),
                "sound" => F(Blob("-38,-14! -20,-14! 2,-34! 2,34! -20,14! -38,14!").Plus(T("16,-15 23,0 16,15", 8)).Plus(T("28,-26 39,0 28,26", 8))),
                "mute" => F(Blob("-38,-14! -20,-14! 2,-34! 2,34! -20,14! -38,14!").Plus(T("16,-12 38,12", 9)).Plus(T("38,-12 16,12", 9))),
                "clip" => F(Box(-38, -28, 76, 56, 12).Minus(Blob("-11,-15! 17,0! -11,15!"))),
                "clock" => F(Ring(0, 0, 38, 10).Plus(T("0,-20 0,2 14,11", 9))),
                "zoom" => F(Ring(-8, -8, 29, 10).Plus(T("14,14 34,34", 16))),
                "up" => F(Blob("0,-36! 32,0! 13,0! 13,34! -13,34! -13,0! -32,0!")),
                "arrow" => F(Blob("38,0! 4,-30! 4,-12! -34,-12! -34,12! 4,12! 4,30!")),
                "more" => F(Box(-34, -34, 28, 28, 8).Plus(Box(6, -34, 28, 28, 8)).Plus(Box(-34, 6, 28, 28, 8)).Plus(Box(6, 6, 28, 28, 8))),
                "pen" => F(Blob("-34,34! -28,12! 14,-30! 30,-14! -12,28!")),
                "eye" => F(Blob("-42,0! -20,-22 20,-22 42,0! 20,22 -20,22").Minus(Ring(0, 0, 15, 7))),
                "shield" => F(Blob("-32,-32! 0,-42! 32,-32! 32,2 0,42! -32,2")),
                "heart" => F(Heart(0, 0, 38)),
                "star" => F(Form.Star(0, 0, 38, 5, .55f, -90, true)),
                _ => throw new ArgumentException($"There is no sign {name}."),
            }
        ).Done();
    }

    static SKPath Turning(float turn, float sweep = 128)
    {
        string pts = string.Join(' ', Enumerable.Range(0, 9)
            .Select(i =>
            {
                float a = (200 + sweep * i / 8) * MathF.PI / 180;
                return $"{Num(MathF.Cos(a) * 27)},{Num(MathF.Sin(a) * 27)}";
            }));
        float e = (200 + sweep) * MathF.PI / 180;
        var tip = Blob("-16,-14! 17,-2! -12,18!").Turn(200 + sweep + 96, 0, 0).Move(MathF.Cos(e) * 27, MathF.Sin(e) * 27);
        return Taper(pts, 11).Plus(tip).Turn(turn, 0, 0);
    }

    public static Figure Star(bool full) =>
        One(full ? "StarFull" : "StarEmpty")
            .Fill(full ? "#fff8b0>#ffa01e" : "#a58fb8>#8a729f", Form.Star(0, 3, 46, 5, .58f, -90, true), full ? Skin.Gloss : Skin.Flat, full ? 5 : 3)
            .Done();

    public static Figure StarBreak() =>
        One("StarBreak").Halo("#ffb0f0", 0, 0, 50, .5f).Fill("#ffd0f4>#d84fd0", Form.Star(0, 3, 46, 5, .58f, -90, true), Skin.Gloss, 5).Done();

    public static Figure Crown() =>
        One("Leader")
            .Fill("#fff0a0>#ffa92e", "-40,-24! -20,-4 0,-36! 20,-4 40,-24! 32,28! -32,28!", Skin.Gloss, 4)
            .Fill("#ff9fb0>#d02f5a", Oval(0, 12, 7, 8), Skin.Gloss, 2.4f)
            .Done();
}
