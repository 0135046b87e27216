using Art.Cast;
using Art.Cast.Companions;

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
        var wish = (Wishes.GetValueOrDefault(f.Wears) ?? Wishes.GetValueOrDefault(f.Name, "")).Split(' ');
        bool Asked(Part p, char sign) => wish.Any(w => w.StartsWith(sign) && Above(f, p, w[1..]));
        var seen = f.Parts.Where(p => !p.Hidden && !Asked(p, '-')).ToList();
        var head = seen.Where(p => Above(f, p, "head") || wish.Contains("+" + p.Name)).ToList();
        if (head.Count == 0 || wish[0] == "whole") head = seen;
        foreach (var w in wish.Where(w => w.Contains('*')))
            if (w.Split('*') is [var name, var size]) Resize(f, head, name, float.Parse(size));
        return head;
    }

    /// <summary>Another size for a part, about its pivot, with all that hangs on it. The figure itself stays as it is.</summary>
    static void Resize(Figure f, List<Part> parts, string name, float size)
    {
        if (f.Parts.FirstOrDefault(p => p.Name == name)?.Pivot is not { } at) return;
        for (int i = 0; i < parts.Count; i++)
            if (Above(f, parts[i], name)) parts[i] = parts[i].As(parts[i].Name, parts[i].Parent, n => n).Zoom(size, size, at.X, at.Y);
    }

    /// <summary>
    /// What makes a portrait readable at 64 pixels: parts that come along (+) or stay behind (-), all of it (whole), or smaller
    /// ears, horns and hats (ear*.7), so that the face is large.
    /// </summary>
    static readonly Dictionary<string, string> Wishes = new()
    {
        ["Archer"] = "plume*.6",
        ["CosEpisode2"] = "hat*.82 crown*.82 lockNear*.8 lockFar*.8",
        ["Costume2"] = "hat*.84 lockFar*.7 lockNear*.7",
        ["Costume4"] = "hat*.84 crown*.84 lockNear*.84 lockFar*.84",
        ["Costume7"] = "halo*.86 tress*.72",
        ["Costume8"] = "plume*.5 tress*.8 hairBack*.9",
        ["Dark_Goat"] = "hornFar*.76 hornNear*.76",
        ["Dark_Jelly"] = "-plate -buttonA -buttonB -buttonC -buttonD -buttonE -buttonF",
        ["Dark_Rabbit"] = "earFar*.6 earNear*.6",
        ["Dark_Scamp"] = "whole -feet wingFar*.62 wingNear*.62",
        ["Dark_Wizard"] = "-beardB -bubble hat*.84",
        ["Fire_Eye"] = "-tower -rail -wingFar -wingNear -tearA -tearB",
        ["Fire_Lava"] = "-ring -feet -armFar -armNear palm*.7",
        ["Fire_MegaFire"] = "crown*.8",
        ["Fire_Rhino"] = "-lantern steamFar*.7 steamNear*.7",
        ["Fire_Treasure"] = "whole",
        ["Fire_Turtle"] = "whole",
        ["Light_Devil2"] = "-legFar -legNear -tail -armFar -armNear -sling",
        ["Light_JellyFish"] = "-armFar -armNear -beadsA -beadsB -beadsC -beadsD",
        ["Light_Magic"] = "earFar*.78 earNear*.78",
        ["Light_TreasureDolphin"] = "-tail -ball",
        ["Nature_Cactus"] = "+body hat*.74",
        ["Nature_Fairy"] = "-seeds hair*.72",
        ["Nature_Goblin"] = "earFar*.74 earNear*.74 hat*.86",
        ["Nature_NatureDragon"] = "-beard",
        ["Nature_PineCone"] = "-armFar -armNear -legFar -legNear",
        ["Nature_Sprout"] = "+body",
        ["Nature_Treasure"] = "whole",
        ["Water_Axolotl"] = "earFar*.7 earNear*.7",
        ["Water_IceQueen"] = "-hairBack",
        ["Water_MegaWater"] = "beard*.8 crown*.84",
        ["Water_PirateCatfish"] = "-tail -legFar -legNear -armFar -armNear",
        ["Water_PirateOctopus"] = "whole -armA -armB -armC -armD -balls cannon*.72 legA*.7 legB*.7 legC*.7 legD*.7",
        ["Water_Reindeer"] = "antlers*.76",
        ["Water_Shark"] = "+fin",
        ["Water_Treasure"] = "whole",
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
            Draw(c, k, f, Parts(f), 96);
        });

    public static IEnumerable<Icon> Dragons()
    {
        foreach (var d in Companion.All)
        {
            yield return Of($"Summon/{d.Name}", () => d.At(Age.Teen));
            yield return new Icon($"Summon/{d.Name}1", Icon.Side, Icon.Side, (c, k) =>
            {
                var f = d.At(Age.Star);
                Aura(c, SKColor.Parse(d.Glow));
                Draw(c, k, f, Parts(f), 92);
            });
        }
    }

    /// <summary>The light behind the head of a star form.</summary>
    static void Aura(SKCanvas c, SKColor glow)
    {
        using var light = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateRadialGradient(default, 50, [SKColors.White, SKColors.White.WithAlpha(220), glow.WithAlpha(150), glow.WithAlpha(0)],
                [0, .6f, .82f, 1], SKShaderTileMode.Clamp),
        };
        c.DrawCircle(0, 0, 50, light);
        using var star = new SKPaint { IsAntialias = true, Color = SKColors.White };
        foreach (var (x, y, r) in new[] { (-40f, -38f, 11f), (41f, -34f, 8f), (-42f, 36f, 7f), (39f, 39f, 11f) })
            using (var path = Form.Star(x, y, r, 4, .3f))
                c.DrawPath(path, star);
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
