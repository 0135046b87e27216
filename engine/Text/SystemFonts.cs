namespace Engine;

/// <summary>Which signs a face is there for.</summary>
public enum Script { Latin, Korean, Japanese, Simplified, Traditional, Arabic, Thai, Emoji }

/// <summary>
/// The faces that the system itself writes with: they stand in where the game's own are missing. Names differ from system to system, so
/// files whose names promise most are tried first, and the first that really has a script's signs is taken.
/// </summary>
static class SystemFonts
{
    /// <summary>Signs that only a face for this script has, and what the names of good ones hold. Large collections serve several scripts.</summary>
    static readonly Dictionary<Script, (string Signs, string[] Names)> scripts = new()
    {
        [Script.Latin] = ("aé9ß", ["rounded bold", "segoeuib", "notosans-bold", "ubuntu-b", "dejavusans-bold", "liberationsans-bold", "arialbd", "arial bold"]),
        [Script.Korean] = ("가힣", ["malgunbd", "applesdgothicneo", "notosanscjk-bold", "notosanskr", "nanumgothicbold", "nanum"]),
        [Script.Japanese] = ("あ売", ["yugothb", "meiryob", "丸ゴ", "角ゴシック w7", "notosanscjk-bold", "notosansjp", "ipagp", "takao"]),
        [Script.Simplified] = ("们领", ["msyhbd", "pingfang", "stheiti medium", "notosanscjk-bold", "notosanssc", "wqy"]),
        [Script.Traditional] = ("們領", ["msjhbd", "pingfang", "stheiti medium", "notosanscjk-bold", "notosanstc", "wqy"]),
        [Script.Arabic] = ("ب\uFE92", ["notosansarabic-bold", "segoeuib", "arialbd", "geezapro", "dejavusans-bold"]),
        [Script.Thai] = ("กู", ["notosansthai-bold", "leelauib", "tahomabd", "thonburi", "loma-bold", "garuda-bold"]),
        [Script.Emoji] = ("😀🐉", ["notoemoji", "seguiemj", "seguisym", "symbola", "dejavusans-bold"]),
    };

    /// <summary>In a collection the faces for several countries stand one after the other, and say so in their names.</summary>
    static readonly Dictionary<Script, string> countries = new()
    {
        [Script.Korean] = "KR", [Script.Japanese] = "JP", [Script.Simplified] = "SC", [Script.Traditional] = "TC",
    };

    static string[]? files;

    /// <summary>The first one that opens and has these signs, as `open` finds; null when the system has none.</summary>
    public static T? Find<T>(Script script, Func<(string File, string Country, string Signs), T?> open) where T : class
    {
        var (signs, names) = scripts[script];
        string country = countries.GetValueOrDefault(script, "");
        return Files().OrderBy(Rank).Select(file => open((file, country, signs))).FirstOrDefault(face => face != null);

        int Rank(string file)
        {
            string name = Path.GetFileNameWithoutExtension(file).ToLowerInvariant();
            int at = Array.FindIndex(names, name.Contains);
            return at >= 0 ? at : names.Length + (name.Contains("italic") || name.Contains("oblique") || name.Contains("mono") ? 2 : name.Contains("bold") ? 0 : 1);
        }
    }

    static string[] Files() => files ??=
    [
        .. from folder in Folders()
           where Directory.Exists(folder)
           from file in Directory.EnumerateFiles(folder, "*", new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true })
           where Path.GetExtension(file).ToLowerInvariant() is ".ttf" or ".otf" or ".ttc" or ".otc"
           select file,
    ];

    static IEnumerable<string> Folders()
    {
        string home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        if (OperatingSystem.IsWindows())
            return [Environment.GetFolderPath(Environment.SpecialFolder.Fonts), Path.Combine(home, "AppData/Local/Microsoft/Windows/Fonts")];
        if (OperatingSystem.IsMacOS()) return ["/System/Library/Fonts", "/Library/Fonts", Path.Combine(home, "Library/Fonts")];
        return ["/usr/share/fonts", "/usr/local/share/fonts", "/run/host/fonts", Path.Combine(home, ".local/share/fonts"), Path.Combine(home, ".fonts")];
    }
}
