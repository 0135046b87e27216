using System.Globalization;
using Single;

namespace Desktop;

/// <summary>What was asked for on the command line.</summary>
sealed class Options
{
    public string? Show, Shot;
    public Word.Language? Language;
    public bool Help, Practice, List, Bench, Long, Smoke, Rehearse;
    public (int Width, int Height)? Size;
    /// <summary>Where he wants to play. Null: he hasn't said.</summary>
    public Host? Place;
    /// <summary>The moments of the pictures, from early to late; else there is one, a second after all has begun.</summary>
    public double[]? At;
    /// <summary>So many frames in a row, as a player sees them.</summary>
    public int Live;
    /// <summary>What is clicked before a picture is taken, by name, and numbers: seconds to wait.</summary>
    public string[] Clicks = [];

    public Options(string[] words)
    {
        for (int i = 0; i < words.Length; i++)
        {
            string word = words[i];
            string? next = i + 1 < words.Length && !words[i + 1].StartsWith("--", StringComparison.Ordinal) ? words[i + 1] : null;
            string Value(string what) { i++; return next ?? throw new Trouble($"{word} needs {what}."); }
            switch (word)
            {
                case "--show": Show = next; List = next == null; if (next != null) i++; break;
                case "--shot": Shot = Value("a file"); break;
                case "--language": Language = ReadLanguage(Value("a language, such as Korean")); break;
                case "--server": Place = new(ReadServer(Value("an address, such as mage.example.com"))); break;
                case "--home": Place = Host.Home; break;
                case "--practice": Practice = true; break;
                case "--size": Size = ReadSize(Value("a size, such as 1920x1080")); break;
                case "--at": At = [.. Value("seconds, such as 2.5 or 1,1.5,2").Split(',').Select(ReadSeconds).Order()]; break;
                case "--live": Live = int.TryParse(Value("a number of frames"), out int frames) && frames is > 0 and <= 600 ? frames : throw new Trouble("--live takes 1 to 600 frames."); break;
                case "--click": Clicks = Value("names, such as Start,Growth").Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries); break;
                case "--bench": (Bench, Long) = (true, next == "long"); if (Long) i++; break;
                case "--smoke": Smoke = true; break;
                case "--rehearse": Rehearse = true; break;
                case "--help": Help = true; break;
                default: throw new Trouble($"'{word}' is unknown. --help tells what there is.");
            }
        }
    }

    /// <summary>As people write it, too: on this machine a server needs no certificate, and listens at 7710 unless he says otherwise.</summary>
    static string ReadServer(string text)
    {
        // this scheme has no usual port, so it tells whether he has named one
        bool near = Uri.TryCreate("mage://" + text, UriKind.Absolute, out var at) && at.IsLoopback;
        string address = near ? $"http://{at!.Host}:{(at.Port < 0 ? 7710 : at.Port)}{at.AbsolutePath}" : text.Contains("://") ? text : "https://" + text;
        return Service.Plain(address) ?? throw new Trouble($"'{text}' is no server's address. One is written as mage.example.com; http:// leads only to this machine.");
    }

    static Word.Language ReadLanguage(string text) =>
        Enum.TryParse(text.Replace("Chinese", "Chinese_").Replace("__", "_"), true, out Word.Language language) && language is > Word.Language.None and < Word.Language.NumOf ? language
            : throw new Trouble($"'{text}' is none of {string.Join(", ", Enum.GetNames<Word.Language>()[..(int)Word.Language.NumOf])}.");

    static (int, int) ReadSize(string text)
    {
        var parts = text.Split('x');
        if (parts.Length == 2 && int.TryParse(parts[0], out int w) && int.TryParse(parts[1], out int h) && w is > 0 and <= 8192 && h is > 0 and <= 8192) return (w, h);
        throw new Trouble($"'{text}' is no size. One is written as 1920x1080, up to 8192 each way.");
    }

    static double ReadSeconds(string text) =>
        double.TryParse(text, CultureInfo.InvariantCulture, out double seconds) && seconds is >= 0 and <= 3600 ? seconds
            : throw new Trouble($"'{text}' is no number of seconds between 0 and 3600.");
}
