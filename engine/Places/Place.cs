using System.Collections.Concurrent;
using System.Numerics;
using System.Text.Json;

namespace Engine;

/// <summary>Where a fight happens: a ground, three sheets that stand behind it, small things strewn over it, and its light.</summary>
public sealed partial class Place
{
    static readonly ConcurrentDictionary<string, Lazy<Place>> all = new();

    readonly Sheet[] sheets;
    readonly Texture ground, things;
    readonly Texture? above;
    readonly float groundUnit, groundMiddle, thingUnit, every;
    readonly Thing[] cuts;
    readonly Strewn[] strewn;
    readonly Ink light, shade, soil;

    /// <summary>A sheet goes along with the camera by its drift: 0 stays with the field, 1 with the screen.</summary>
    readonly record struct Sheet(Texture Texture, float Unit, float Drift);
    /// <summary>A cut-out, where it stands in it, and how far it gives way to the wind.</summary>
    readonly record struct Thing(Vector4 On, Vector2 Foot, float Give);
    readonly record struct Strewn(int Thing, float X, float Z, float Size);

    public string Name { get; }
    /// <summary>Where the field ends and the sheets stand.</summary>
    public float Edge { get; }
    /// <summary>The empty sky.</summary>
    Ink Sky { get; }
    /// <summary>Its ground from afar.</summary>
    public Ink Soil => soil;
    /// <summary>Multiplies the background as a whole: it darkens for great moments.</summary>
    public Ink Tint { get; set; } = Ink.White;

    /// <summary>Read when it is first asked for. Worker threads may ask ahead.</summary>
    public static Place Of(string name) => all.GetOrAdd(name, static n => new(() => Load(n))).Value;

    /// <summary>It will be needed soon: a worker reads it, with its pictures.</summary>
    public static void Ahead(string name) => ThreadPool.UnsafeQueueUserWorkItem(static name =>
    {
        foreach (var picture in Of(name).Pictures) Assets.Soon.Enqueue(picture);
    }, name, preferLocal: false);

    IEnumerable<Texture> Pictures => [ground, .. sheets.Select(sheet => sheet.Texture), things];

    /// <summary>As long as somebody fights there, whatever covers it.</summary>
    internal void Keep() { foreach (var picture in Pictures) Assets.Keep(picture); }
    internal void Release() { foreach (var picture in Pictures) picture.Kept = false; }

    /// <summary>All that have been drawn.</summary>
    public static IEnumerable<string> Names =>
        Directory.Exists(Path.Combine(Assets.Art, "Place"))
            ? Directory.EnumerateFiles(Path.Combine(Assets.Art, "Place"), "*.json").Select(f => Path.GetFileNameWithoutExtension(f)).Order(StringComparer.Ordinal)
            : [];

    static Place Load(string name)
    {
        string file = Path.Combine(Assets.Art, "Place", name + ".json");
        try { return new(name, File.ReadAllBytes(file)); }
        catch (Exception e)
        {
            Faults.Report(File.Exists(file) ? $"The place {name} is damaged: {e.Message}" : $"There is no place {name}.");
        }
        return new(name, null);
    }

    /// <summary>Without a text there is nothing to see.</summary>
    Place(string name, byte[]? json)
    {
        Name = name;
        (ground, things) = (Picture("ground", Beyond.Sideways), Picture("things"));
        (sheets, cuts, strewn) = ([], [], []);
        if (json == null) { (groundUnit, thingUnit, every) = (1, 1, 1); return; }

        using var text = JsonDocument.Parse(json);
        var root = text.RootElement;
        if (File.Exists(Path.Combine(Assets.Art, "Place", name + "-above.webp"))) above = Picture("above");
        Edge = root.GetProperty("edge").GetSingle();
        (Sky, light) = (Colour("sky"), Colour("light"));
        (shade, soil) = (Colour("shade"), Colour("soil"));
        sheets = [.. root.GetProperty("sheets").EnumerateArray()
            .Select(s => new Sheet(Picture(s.GetProperty("name").GetString()!, Beyond.Sideways), s.GetProperty("unit").GetSingle(), s.GetProperty("drift").GetSingle()))];
        (groundUnit, groundMiddle) = (root.GetProperty("ground").GetProperty("unit").GetSingle(), root.GetProperty("ground").GetProperty("middle").GetSingle());
        every = root.GetProperty("every").GetSingle();
        thingUnit = root.GetProperty("things").GetProperty("unit").GetSingle();
        cuts = [.. root.GetProperty("things").GetProperty("cuts").EnumerateArray().Select(Numbers)
            .Select(c => new Thing(new(c[0], c[1], c[0] + c[2], c[1] + c[3]), new(c[4], c[5]), c.ElementAtOrDefault(6)))];
        strewn = [.. root.GetProperty("strewn").EnumerateArray().Select(Numbers).Select(s => new Strewn((int)s[0], s[1], s[2], s[3]))];

        Texture Picture(string part, Beyond beyond = Beyond.Edge) => Assets.Texture($"Place/{name}-{part}.webp", beyond);
        Ink Colour(string what) => root.GetProperty(what).GetString()!;
        static float[] Numbers(JsonElement from) => [.. from.EnumerateArray().Select(v => v.GetSingle())];
    }
}
