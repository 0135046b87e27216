using Art.Interface;
using static Art.Icons.Matter;
using static Art.Icons.Shapes;
using static Art.Interface.Plate;

namespace Art.Icons;

static partial class Frames
{
    /// <summary>A rim and a face, as every slot has them.</summary>
    static SKRect Base(SKCanvas c, string rim, string face)
    {
        Fill(c, R.Cut(right: -.8f, bottom: -1.6f), 21, InkOf(rim));
        var r = R.In(2.4f);
        Fill(c, r, 19, rim);
        Line(c, r, 19, 1.5f, "#ffffff", .9f, .2f);
        var f = r.In(5.4f);
        Fill(c, f.In(-1), 15, Tone.Shade(Tone.Core(rim)).ToString(), .8f);
        Fill(c, f, 14, face);
        Shine(c, f);
        Line(c, f, 14, 1.6f, "#ffffff", .95f, .3f);
        return f;
    }

    const string Bright = "#fff0a0>#f0a032", Pale = "#fffdf6>#ffe9d0";

    /// <summary>What a screen lays below its things, by name.</summary>
    static readonly Dictionary<string, Action<SKCanvas, float>> Plates = new()
    {
        ["DestinyRed"] = (c, k) => Clover(c, k, "#ff9f98>#c8284f", "#fff0ec>#ff9fa4", nails: true),
        ["DestinyOrange"] = (c, k) => Clover(c, k, "#ffd27a>#e8802a", "#fffbe4>#ffcf86", nails: true),
        ["DestinyNormal"] = (c, k) => Clover(c, k, "#d8d0ea>#8f84b4", "#fbf8ff>#d8d0ea", nails: false),
        ["Tutorial"] = (c, _) =>
        {
            var f = Base(c, "#c4baff>#8072e0", Pale);
            using var p = new SKPaint
            {
                IsAntialias = true,
                Style = SKPaintStyle.Stroke,
                StrokeWidth = 2.6f,
                StrokeCap = SKStrokeCap.Round,
                Color = SKColor.Parse("#a898f0"),
            };
            c.DrawPath(Dashes(Box(f.Left + 5, f.Top + 5, f.Width - 10, f.Height - 10, 10), 5, 5), p);
        },
        ["TutorialBonus"] = (c, k) =>
        {
            Rays(c, Base(c, Bright, "#fffdf0>#ffe08a"), .5f);
            Toy(c, k, p =>
            {
                foreach (var (x, y) in new[] { (-37f, -37f), (37f, -37f), (-37f, 36f), (37f, 36f) })
                    p.Fill(StarGold, Star(x, y, 9.5f, 5, .55f, -90, true), Skin.Gloss, 2.2f);
            });
        },
        ["Costume1"] = (c, k) => Curtain(c, k, 1, Base(c, "#b8dcff>#5580d8", "#f4faff>#c8e0fb"), "#7fb0f8>#3f5cc0", "#d8ecff"),
        ["Costume2"] = (c, k) =>
        {
            var f = Base(c, "#e0b4ff>#8a46dc", "#fbf0ff>#dcbcf8");
            Rays(c, f, .35f);
            Curtain(c, k, 2, f, "#b880f4>#6a30b8", "#ffe27a");
        },
        ["Costume3"] = (c, k) =>
        {
            var f = Base(c, Bright, "#fffdf0>#ffdc86");
            Rays(c, f, .55f);
            Curtain(c, k, 3, f, Red, "#ffe27a");
        },
    };

    /// <summary>Four round leaves of glass; the rare ones are nailed on.</summary>
    static void Clover(SKCanvas c, float k, string rim, string glass, bool nails)
    {
        Toy(c, k, p =>
            p.Fill(rim, Shapes.Round(Oval(0, -21, 26.5f, 26.5f), 4, 0).Turn(45, 0, 0), Skin.Gloss)
                .Fill(glass, Shapes.Round(Oval(0, -19, 19.5f, 19.5f), 4, 0).Turn(45, 0, 0), Skin.Soft, 2)
                .On("#ffffff", Oval(0, -4, 24, 22), 8, 0, .8f)
        );
        if (nails)
            Toy(c, k, p =>
            {
                foreach (var t in new[] { 0, 90, 180, 270 })
                    p.Fill(Bright, Oval(0, -42, 5, 5).Turn(t, 0, 0), Skin.Gloss, 2);
            });
    }

    /// <summary>Drawn wider with each grade.</summary>
    static void Curtain(SKCanvas c, float k, int grade, SKRect f, string cloth, string hem)
    {
        float wide = 26 + grade * 5, tall = 20 + grade * 9;
        string edge = $"""
            {Num(-48 + wide * .62f)},{Num(-48 + tall * .42f)}
            {Num(-48 + wide * .24f)},{Num(-48 + tall * .8f)} -48,{Num(-44 + tall)}
            """;
        Inside(c, f, () => Toy(c, k, p =>
        {
            foreach (int s in new[] { -1, 1 })
                p.Fill(cloth, Blob($"-48,-48! {Num(-48 + wide)},-48! {edge}!").Size(s, 1, 0, 0), Skin.Cloth, 2)
                    .On(hem, Curve($"{Num(-48 + wide)},-48 {edge}").Size(s, 1, 0, 0), 0, 4);
        }));
        if (grade > 1)
            Toy(c, k, p =>
            {
                foreach (int s in new[] { -1, 1 })
                    p.Fill(Bright, Oval(s * -42, -44 + tall, 5, 5), Skin.Gloss, 2);
                if (grade == 3)
                    p.Fill(StarGold, Star(0, -41, 12, 5, .55f, -90, true), Skin.Gloss, 2.4f);
            });
    }
}
