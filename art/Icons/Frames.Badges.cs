using Art.Interface;
using static Art.Icons.Matter;
using static Art.Icons.Shapes;
using static Art.Interface.Plate;

namespace Art.Icons;

static partial class Frames
{
    /// <summary>The plate of an element glows for those who profit from it now.</summary>
    static void Buff(SKCanvas c, float k, string element)
    {
        Fill(c, R.In(2), 22, Theme.Element(element).Split('>')[0], .95f, 4);
        c.Save();
        c.Scale(.90f);
        Board(c, element);
        Rays(c, R.In(9), .5f, radius: 13);
        Line(c, R.In(1), 20, 3, "#ffffff", 1, .8f);
        c.Restore();
        Toy(c, k, p => p.Fill("#ffffff>#b8ff8a", Blob("0,-14! 12,1! 5.5,1! 5.5,11! -5.5,11! -5.5,1! -12,1!").Move(38, -36), Skin.Gloss, 2.8f));
    }

    static void Rank(SKCanvas c, float k, string name)
    {
        var (rim, face) = name switch
        {
            "Admin" => ("#b8ffd0>#1f9f78", "#f4fff8>#b8f0d0"),
            "Rank1" => ("#fff0a0>#f0902a", "#fffdf0>#ffdc86"),
            "Rank2" => ("#ffffff>#9aa8dc", "#fafcff>#ccd8f4"),
            _ => ("#d8c8e8>#9a88bc", "#fbf6ff>#e0d4ec"),
        };
        c.Save();
        if (name != "UnRank")
        {
            c.Translate(0, 4);
            c.Scale(.92f);
        }
        var f = Base(c, rim, face);
        if (name == "Rank1")
            Rays(c, f, .6f);
        c.Restore();
        if (name == "Rank1")
            Toy(c, k, p =>
                p.Fill(Gold, "-22,-28! -28,-50! -12,-40 0,-53! 12,-40 28,-50! 22,-28!", Skin.Gloss)
                    .Fill(Red, Oval(0, -35, 4.4f, 4.4f), Skin.Gloss, 2)
                    .Fill(Blue, Oval(-12, -34, 3, 3).Plus(Oval(12, -34, 3, 3)), Skin.Gloss, 1.8f)
            );
        if (name == "Rank2")
            Toy(c, k, p =>
            {
                foreach (int s in new[] { -1, 1 })
                    for (int i = 0; i < 3; i++)
                        p.Fill(Silver, Form.Leaf(s * (8 + i * 11), -41 + i * 2.4f, s * (20 + i * 11), -51 + i * 5, 9), Skin.Soft, 2);
                p.Fill("#ffffff>#a8c0f8", Star(0, -41, 12, 5, .55f, -90, true), Skin.Gloss, 2.4f);
            });
        if (name == "Admin")
            Toy(c, k, p =>
                p.Fill("#b8ffd0>#1f9f78", "-14,-52! 14,-52! 14,-38 0,-26! -14,-38", Skin.Gloss, 2.8f)
                    .On("#ffffff", Curve("-6,-42 -1,-36 7,-47"), 0, 4)
            );
    }

    /// <summary>A grade as it stands in the corner of a slot: its letter on a small plate.</summary>
    static void Letter(SKCanvas c, string letter)
    {
        const float high = 1.56f; // a corner of a slot of 176 units, as large as an icon
        var rim = letter switch { "None" => Theme.Grade("").Rim, "W" => "#ff7fb0>#a86af0", _ => Theme.Grade(Theme.Frame(letter)).Rim };
        var paint = letter == "W" ? rim : string.Join('>', rim.Split('>').Select(t => Tone.Shift(SKColor.Parse(t), l => l * .86f, q => q * 1.1f, 300, 6).ToString()));
        c.Save();
        c.Scale(high);
        var r = new SKRect(-27, -25, 27, 25);
        Fill(c, r.In(-3.5f), 19, "#2a1550");
        Fill(c, r, 16, paint);
        Line(c, r, 16, 2.4f, "#ffffff", .8f, .2f);
        var path = letter == "None" ? Taper("-9,0 9,0", 6) : Lettering.Outline(letter, 38);
        var b = path.TightBounds;
        path = path.Move(-b.MidX, -b.MidY);
        using var ink = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 6, StrokeJoin = SKStrokeJoin.Round, Color = SKColor.Parse(Theme.Rim) };
        using var white = new SKPaint { IsAntialias = true, Color = SKColors.White };
        c.DrawPath(path.Move(0, 2), ink);
        c.DrawPath(path, ink);
        c.DrawPath(path, white);
        c.Restore();
    }
}
