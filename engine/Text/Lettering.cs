namespace Engine;

/// <summary>
/// The faces that texts are set in, and their order: the same sign has another shape in Japanese, simplified and traditional Chinese,
/// so the language of the game decides who is asked first.
/// </summary>
public static class Lettering
{
    static readonly Dictionary<string, Face> faces = [];
    static readonly Dictionary<int, (Face, int)>[] found = [[], []];
    static Face[][] order = [];
    static string language = "English";

    /// <summary>Colours of marks that need a rim to be read, and what takes their place on paper, where letters have none.</summary>
    public static Dictionary<Ink, Ink> OnPaper { get; } = [];

    /// <summary>Counts the changes of language: texts that follow it look here.</summary>
    public static int Version { get; private set; }

    /// <summary>As the tables of words name it: "Korean", "Chinese_Simplified".</summary>
    public static string Language
    {
        get => language;
        set
        {
            if (language == value) return;
            language = value;
            order = [];
            foreach (var known in found) known.Clear();
            Version++;
        }
    }

    /// <summary>Loud for headings, numbers and buttons; else for running text.</summary>
    static Face[] Order(bool loud)
    {
        if (order.Length == 0) order = [Order("7"), Order("8")];
        return order[loud ? 1 : 0];
    }

    static Face[] Order(string weight)
    {
        bool loud = weight == "8";
        string bold = loud ? "800ExtraBold" : "700Bold", name = loud ? "ExtraBold" : "Bold";
        Face latin = Get($"baloo-2/{bold}/Baloo2_{bold}.ttf"),
            korean = loud ? Get("jua/400Regular/Jua_400Regular.ttf") : Get("noto-sans-kr/700Bold/NotoSansKR_700Bold.ttf", .88f, .03f),
            rest = Get("noto-sans-kr/800ExtraBold/NotoSansKR_800ExtraBold.ttf", .9f, .03f),
            japanese = Get($"m-plus-rounded-1c/{bold}/MPLUSRounded1c_{bold}.ttf", .9f, .04f),
            simplified = Get($"noto-sans-sc/{bold}/NotoSansSC_{bold}.ttf", .9f, .04f),
            traditional = Get($"noto-sans-tc/{bold}/NotoSansTC_{bold}.ttf", .9f, .04f);
        return language switch
        {
            "Japanese" => [latin, japanese, traditional, rest],
            "Chinese_Simplified" => [latin, simplified, japanese, rest],
            "Chinese_Traditional" => [latin, traditional, japanese, rest],
            _ => [latin, korean, rest, japanese, simplified],
        };
    }

    static Face Get(string file, float size = 1, float sink = 0) =>
        faces.TryGetValue(file, out var face) ? face : faces[file] = new(file, size, sink);

    /// <summary>All letters that were asked for can be seen. When there are many new ones, workers draw them, and they come a frame or two later.</summary>
    public static bool Rests => Glyphs.Rests;

    /// <summary>Who draws a letter, and its number there.</summary>
    public static (Face Face, int Glyph) Find(int code, bool loud)
    {
        var known = found[loud ? 1 : 0];
        if (known.TryGetValue(code, out var pair)) return pair;
        var faces = Order(loud);
        int drawn = Alike(code);
        foreach (var face in faces)
            if (face.Glyph(drawn) is > 0 and var glyph) return known[code] = (face, glyph);
        return known[code] = (faces[0], 0);
    }

    /// <summary>What parts French and Arabic numbers has no picture in any face, but looks much like something that has.</summary>
    static int Alike(int code) => code switch { '\u202F' => '\u00A0', '\u066B' or '\u2E41' => ',', '\u066C' => '’', _ => code };
}
