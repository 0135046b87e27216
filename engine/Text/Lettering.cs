namespace Engine;

/// <summary>
/// The faces that texts are set in, and their order: the same sign has another shape in Japanese, simplified and traditional Chinese,
/// so the language of the game decides who is asked first.
/// </summary>
public static class Lettering
{
    static readonly Dictionary<int, (Face, int)>[] found = [[], []];
    static Cut[][] order = [];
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

    /// <summary>A face and what it is for; opened when a sign is first looked for in it.</summary>
    sealed record Cut(string File, Script Script, float Size = 1, float Sink = 0)
    {
        Face? face;

        public Face Face => face ??= new Face(File, Size, Sink) is { Good: true } own ? own : standIns[(int)Script] ??= StandIn(Script);
    }

    static readonly Face?[] standIns = new Face?[(int)Script.Emoji + 1];

    /// <summary>The system's own face, where the game's is missing.</summary>
    static Face StandIn(Script script)
    {
        if (Directory.Exists(Assets.Fonts)) Faults.Report($"There are no letters for {script}."); // who never fetched any hears nothing of it
        var (size, sink) = script == Script.Latin ? (1, 0) : (.9f, .04f);
        return SystemFonts.Find(script, found =>
        {
            var face = new Face(found.File, size, sink, found.Country);
            return face.Good && found.Signs.EnumerateRunes().All(sign => face.Glyph(sign.Value) > 0) ? face : null;
        }) ?? new Face("");
    }

    /// <summary>For running text, and loud ones for headings, numbers and buttons.</summary>
    static readonly Cut[][] all = [Cuts("700Bold", loud: false), Cuts("800ExtraBold", loud: true)];

    static Cut[] Cuts(string bold, bool loud) =>
    [
        new($"baloo-2/{bold}/Baloo2_{bold}.ttf", Script.Latin),
        new($"noto-sans-arabic/{bold}/NotoSansArabic_{bold}.ttf", Script.Arabic, .9f, .04f), // these two for what players write
        new($"noto-sans-thai/{bold}/NotoSansThai_{bold}.ttf", Script.Thai, .9f, .04f),
        loud ? new("jua/400Regular/Jua_400Regular.ttf", Script.Korean) : new("noto-sans-kr/700Bold/NotoSansKR_700Bold.ttf", Script.Korean, .88f, .03f),
        new("noto-sans-kr/800ExtraBold/NotoSansKR_800ExtraBold.ttf", Script.Korean, .9f, .03f),
        new($"m-plus-rounded-1c/{bold}/MPLUSRounded1c_{bold}.ttf", Script.Japanese, .9f, .04f),
        new($"noto-sans-sc/{bold}/NotoSansSC_{bold}.ttf", Script.Simplified, .9f, .04f),
        new($"noto-sans-tc/{bold}/NotoSansTC_{bold}.ttf", Script.Traditional, .9f, .04f),
        new("noto-emoji/700Bold/NotoEmoji_700Bold.ttf", Script.Emoji, .9f, .04f), // and this
    ];

    /// <summary>All of them for every language, which only moves its own behind the Latin one.</summary>
    static Cut[] Order(bool loud)
    {
        if (order.Length > 0) return order[loud ? 1 : 0];
        var own = language switch
        {
            "Japanese" => Script.Japanese, "Chinese_Simplified" => Script.Simplified, "Chinese_Traditional" => Script.Traditional, _ => Script.Korean,
        };
        order = [.. all.Select(cuts => cuts.OrderBy(cut => cut.Script == Script.Latin ? 0 : cut.Script == own ? 1 : 2).ToArray())];
        return order[loud ? 1 : 0];
    }

    /// <summary>Who draws a letter, and its number there.</summary>
    public static (Face Face, int Glyph) Find(int code, bool loud)
    {
        var known = found[loud ? 1 : 0];
        if (known.TryGetValue(code, out var pair)) return pair;
        var cuts = Order(loud);
        int drawn = Alike(code);
        foreach (var cut in cuts)
            if (cut.Face.Glyph(drawn) is > 0 and var glyph) return known[code] = (cut.Face, glyph);
        return known[code] = (cuts[0].Face, 0);
    }

    /// <summary>What parts French and Arabic numbers has no picture in any face, but looks much like something that has.</summary>
    static int Alike(int code) => code switch { '\u202F' => '\u00A0', '\u066B' or '\u2E41' => ',', '\u066C' => '’', _ => code };
}
