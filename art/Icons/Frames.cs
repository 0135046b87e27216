using Art.Interface;
using static Art.Icons.Matter;
using static Art.Icons.Shapes;
using static Art.Interface.Plate;

namespace Art.Icons;

/// <summary>What lies below a picture: plates for items, grades, elements, days, ranks. A picture on top takes the inner 80 of 100 units.</summary>
static partial class Frames
{
    static readonly string[] Ranks = ["Admin", "Rank1", "Rank2", "UnRank"],
        Letters = ["None", "J", "I", "H", "G", "F", "E", "D", "C", "B", "A", "S", "L", "U", "W"];

    static readonly SKRect R = new(-49, -49, 49, 48);

    /// <summary>A plate in an element's colour: the piece that stretches in its natural size, made to fit.</summary>
    static void Board(SKCanvas c, string element)
    {
        if (element == "None")
        {
            Base(c, Theme.Element("None"), "#fbf9ff>#ddd6ea");
            return;
        }
        var p = Pieces.All["board-" + element];
        c.Save();
        c.Scale(98 / (p.Wide + 9));
        c.Translate(-p.Wide / 2, -p.Tall / 2);
        p.Draw(c, new SKRect(0, 0, p.Wide, p.Tall));
        c.Restore();
    }

    static void Toy(SKCanvas c, float k, Action<Part> draw)
    {
        var p = One("toy");
        draw(p);
        p.Done(1.1f).Show(c, k);
    }

    /// <summary>Draws no further than a face with round corners.</summary>
    static void Inside(SKCanvas c, SKRect face, Action draw, float radius = 14)
    {
        c.Save();
        c.ClipRoundRect(Round(face, radius), SKClipOperation.Intersect, true);
        draw();
        c.Restore();
    }

    static void Rays(SKCanvas c, SKRect face, float alpha, float radius = 14) => Inside(c, face, () =>
    {
        using var p = new SKPaint { IsAntialias = true, Color = Theme.Hex("#ffffff", alpha) };
        for (int i = 0; i < 9; i++)
            c.DrawPath(Blob("-9,-90! 9,-90! 0,0!").Turn(i * 40, 0, 0), p);
    }, radius);

    static void Shine(SKCanvas c, SKRect face) => Inside(c, face, () =>
    {
        using var p = new SKPaint { IsAntialias = true };
        p.Shader = SKShader.CreateRadialGradient(new(0, -6), 52, [Theme.Hex("#ffffff", .75f), Theme.Hex("#ffffff", 0)], SKShaderTileMode.Clamp);
        c.DrawRect(face, p);
    });

    public static IEnumerable<Icon> Pictures()
    {
        Icon Of(string name, Action<SKCanvas, float> draw) => new(name, Icon.Side, Icon.Side, draw);
        foreach (var (name, draw) in Plates)
            yield return Of("Frame/" + name, draw);
        foreach (var n in Ranks)
            yield return Of("Frame/Rank/" + n, (c, k) => Rank(c, k, n));
        foreach (var l in Letters)
            yield return Of("Equipment/Grade/Text/" + l, (c, _) => Letter(c, l));
        yield return Of("Frame/Element/None_Board", (c, _) => Board(c, "None"));
        foreach (var e in Theme.Elements.Prepend("None"))
        {
            yield return Of("Element/" + e, (c, k) => Marks.Element(e).Show(c, k));
            yield return Of($"Frame/Element/{e}_Buff", (c, k) => Buff(c, k, e));
        }
    }
}
