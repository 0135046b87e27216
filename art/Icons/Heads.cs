using Art.Cast;
using Art.Cast.Companions;
using SkiaSharp;

namespace Art.Icons;

/// <summary>Portraits, cut from the figures themselves: the head with all it wears; who has none is shown whole.</summary>
static class Heads
{
    public static bool Above(Figure f, Part p, string root)
    {
        for (var q = p; q != null; q = q.Parent == null ? null : f.Parts.FirstOrDefault(o => o.Name == q.Parent))
            if (q.Name == root)
                return true;
        return false;
    }

    /// <summary>The parts of the head, without those that only a movement shows.</summary>
    public static List<Part> Parts(Figure f)
    {
        var wish = Wishes.GetValueOrDefault(f.Name, "").Split(' ');
        var seen = f.Parts.Where(p => !p.Hidden).ToList();
        var head = seen.Where(p => (Above(f, p, "head") || wish.Contains("+" + p.Name)) && !wish.Contains("-" + p.Name)).ToList();
        return head.Count > 0 && wish[0] != "whole" ? head : seen;
    }

    /// <summary>Whose head alone doesn't tell who it is: parts that come along (+) or stay behind (-), or all of it.</summary>
    static readonly Dictionary<string, string> Wishes = new()
    {
        ["Nature_Sprout"] = "+body",
        ["Nature_Cactus"] = "+body",
        ["Nature_Fairy"] = "-seeds",
        ["Dark_Wizard"] = "-beardB -beardHand",
        ["Water_IceQueen"] = "-hairBack",
        ["Fire_Turtle"] = "whole",
        ["Nature_Treasure"] = "whole",
        ["Fire_Treasure"] = "whole",
        ["Water_Treasure"] = "whole",
        ["Water_Shark"] = "+fin",
    };

    public static void Draw(SKCanvas c, float k, Figure f, List<Part> parts, float room = 96, float inkScale = 1.1f, float tall = 0)
    {
        var b = Icon.Bounds(parts);
        b.Inflate(4, 4);
        float size = Math.Min(room / b.Width, (tall > 0 ? tall : room) / b.Height);
        var only = new Figure(f.Name, f.Wears) { RimColor = f.RimColor, InkScale = Math.Clamp(inkScale / size, .8f, 2.4f) };
        only.Parts.AddRange(parts);
        c.Save();
        c.Scale(size);
        c.Translate(-b.MidX, -b.MidY);
        foreach (var cut in only.Cuts(k * size))
            if (cut.Image != null)
                c.DrawImage(cut.Image, cut.Box, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        c.Restore();
    }

    public static Icon Of(string name, Func<Figure> make) => new(name, Icon.Side, Icon.Side, (c, k) =>
        {
            var f = make();
            Draw(c, k, f, Parts(f), f.Name == "Nature_Fairy" ? 84 : 96);
        });

    public static IEnumerable<Icon> Dragons()
    {
        foreach (var d in Companion.All)
        {
            yield return Of($"Summon/{d.Name}", () => d.At(Age.Teen));
            yield return Of($"Summon/{d.Name}1", () => d.At(Age.Star));
        }
    }

    public static IEnumerable<Icon> Entities() => Register.All.Where(e => e.Key.StartsWith("Entity/")).Select(e => Of(e.Key, () => e.Value[0]));

    public static IEnumerable<Icon> Pets() =>
        Register.All.Where(e => e.Key.StartsWith("BossPet/"))
            .Select(e => new Icon(e.Key, Icon.Side, Icon.Side, (c, k) =>
            {
                var f = e.Value[0];
                Draw(c, k, f, [.. f.Parts.Where(p => !p.Hidden)], e.Key == "BossPet/StarDog" ? 86 : 96, .78f);
            }));

    public static IEnumerable<Icon> Costumes() => Costume.All.Select(k => Of("Icon/" + k.Name, () => Mage.Make(k)));
}
