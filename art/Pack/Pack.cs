using System.Text.Json;
using System.Text.Json.Serialization;

namespace Art;

/// <summary>
/// A figure as the game loads it: a text with bones, skins and clips, and a picture for each skin. README.md describes them, Actor reads
/// them back.
/// </summary>
public static class Pack
{
    static readonly JsonSerializerOptions Short = new() { DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault };

    /// <summary>
    /// Writes NAME.json and the sheets; `file` is the name with its folder. `skins` are figures of one name. Returns what it wrote.
    /// </summary>
    public static string[] Write(IReadOnlyList<Figure> skins, string file, float scale)
    {
        var all = Together(skins);
        var looks = new Dictionary<string, float[]>[skins.Count];
        // a face that no movement shows stays at home
        bool Seen(Part p) => !p.Hidden || all.Motions.Values.Any(m => m.Tracks.ContainsKey((p.Name, "show")));
        Parallel.For(0, skins.Count, i =>
        {
            var cuts = skins[i].Cuts(scale).Where(k => k.Image != null && Seen(k.Part)).ToList();
            using var atlas = new Atlas(cuts.Select(k => k.Image!));
            Files.Write(Sheet(file, skins[i].Wears), atlas.Picture, 92);
            looks[i] = cuts.ToDictionary(k => k.Part.Name,
                k => new[] { atlas[k.Image!].X, atlas[k.Image!].Y, k.Image!.Width, k.Image.Height, Tidy(k.X), Tidy(k.Y) });
            foreach (var k in cuts)
                k.Image!.Dispose();
        });
        Files.Write(file + ".json", JsonSerializer.Serialize(new
        {
            scale,
            bones = all.Parts.Select((p, layer) => (p, layer))
                .Where(b => Seen(b.p))
                .OrderBy(b => Depth(all, b.p))
                .Select(b => new
                {
                    name = b.p.Name,
                    parent = b.p.Parent,
                    b.layer,
                    hidden = b.p.Hidden,
                    glows = b.p.Glows,
                    pivot = Point(b.p.Pivot),
                    tip = Point(b.p.Tip),
                }),
            skins = skins.Zip(looks).ToDictionary(s => s.First.Wears, s => s.Second),
            clips = all.Motions.ToDictionary(m => m.Key, m => Clip(all.Clip(m.Value))),
        }, Short));
        return [file + ".json", .. skins.Select(f => Sheet(file, f.Wears))];
    }

    /// <summary>Where the pictures of a skin are: NAME.webp, or NAME-SKIN.webp if there are several.</summary>
    public static string Sheet(string file, string skin) => skin == "Default" ? file + ".webp" : $"{file}-{skin}.webp";

    static object Clip(Clip c)
    {
        float frames = c.Seconds * Art.Clip.Rate;
        int Frame(float at) => (int)MathF.Round(at * frames);
        float Value(string what, float v) => MathF.Round(v, what is "wide" or "tall" or "fade" ? 3 : 1);
        return new
        {
            frames = Frame(1),
            loops = c.Loops,
            events = c.Events.Select(e => new { name = e.Name, frame = Frame(e.At) }),
            tracks = c.Tracks.ToDictionary(t => t.Key.Part + "." + t.Key.What,
                t => t.Value.Select((v, i) => i % 2 == 0 ? Frame(v) : Value(t.Key.What, v))),
        };
    }

    /// <summary>One skeleton for all skins: the parts of the first, and what others add, each behind its neighbour of there.</summary>
    public static Figure Together(IReadOnlyList<Figure> skins)
    {
        var all = new Figure(skins[0].Name);
        foreach (var (name, m) in skins[0].Motions)
            all.Motions[name] = m;
        foreach (var f in skins)
        {
            int at = 0;
            foreach (var p in f.Parts)
            {
                int i = all.Parts.FindIndex(q => q.Name == p.Name);
                if (i < 0)
                    all.Parts.Insert(at, p);
                else if (SKPoint.Distance(all.Parts[i].Pivot, p.Pivot) > .5f)
                    throw new InvalidDataException($"{f.Name} {f.Wears}: the pivot of '{p.Name}' is elsewhere than in other skins.");
                at = (i < 0 ? at : i) + 1;
            }
        }
        return all;
    }

    static int Depth(Figure f, Part p) => p.Parent == null ? 0 : 1 + Depth(f, f[p.Parent]);

    static float[]? Point(SKPoint? p) => p is { } q ? [Tidy(q.X), Tidy(q.Y)] : null;

    static float Tidy(float v) => MathF.Round(v, 2);
}
