using System.Text.RegularExpressions;
using Single;
using Util.Static;

namespace Tests.Content;

/// <summary>Reads every text as the game does and says what players would stumble over, and where.</summary>
static partial class WordCheck
{
    static readonly Word.Language[] Languages = [.. Members.Of<Word.Language>()];

    static readonly List<string> faults = [];
    /// <summary>All texts that were read, by table and key.</summary>
    static readonly Dictionary<string, Row> texts = [];

    public static string Faults()
    {
        faults.Clear();
        texts.Clear();
        Keys<Word.Info>("WordInfo");
        Keys<Word.Info>("WordInfoDis");
        Keys<Word.Name>("WordName");
        Keys<Word.Sentence>("WordSentence");
        Keys<Word.Label>("WordLabel");
        foreach (var (place, row) in texts) Check(row, row["이름"], place.StartsWith("WordName"));
        Names();
        WayBack();
        Story();
        return string.Join('\n', faults);
    }

    static void Fault(Row row, string column, string what) => faults.Add($"{row.Table}.csv, line {row.Line}, column \"{column}\": {what}");

    /// <summary>A text for each key, and none that nobody asks for.</summary>
    static void Keys<T>(string table) where T : struct, Enum
    {
        var missing = Members.Of<T>().Select(key => $"{key}").ToHashSet();
        foreach (var row in CsvReader.Read(table))
        {
            if (!missing.Remove(row["이름"])) Fault(row, "이름", $"no text is called '{row["이름"]}', or it comes twice");
            texts[$"{table}.{row["이름"]}"] = row;
        }
        faults.AddRange(missing.Select(key => $"{table}.csv: '{key}' has no text"));
    }

    static void Check(Row row, string key, bool button)
    {
        string korean = row["Korean"], english = row["English"];
        foreach (var language in Languages)
        {
            string column = $"{language}", text = row[column];
            CheckText(row, column, key, language, text);
            if (language != Word.Language.English && text.Equals(english, StringComparison.OrdinalIgnoreCase) && !SameAsEnglish(language, key))
                Fault(row, column, $"still English: {text}");
            if (!Holes(text).Order().SequenceEqual(Holes(korean).Order())) Fault(row, column, "other placeholders than in Korean");
        }
        CheckValues(row, key, [.. Holes(korean)]);
        string german = row["German"];
        if (button && Buttons().IsMatch(key) && german.Length > Math.Max(english.Length * 1.3, english.Length + 5))
            Fault(row, "German", $"too long for the button: {german}");
    }

    static IEnumerable<string> Holes(string text) => Hole().Matches(text).Select(hole => hole.Value);

    /// <summary>What holds for any text: whole tags and placeholders, no stray blanks, room, the ways of its language.</summary>
    static void CheckText(Row row, string column, string key, Word.Language language, string text)
    {
        if (string.IsNullOrWhiteSpace(text)) { Fault(row, column, "empty"); return; }
        if (text != text.Trim() || StrayBlank().IsMatch(text)) Fault(row, column, "stray blanks");
        string plain = Hole().Replace(text, "");
        if (plain.AsSpan().ContainsAny('{', '}')) Fault(row, column, "a broken placeholder");

        var open = new Stack<string>();
        foreach (Match tag in Tag().Matches(plain))
            if (OpenTag().IsMatch(tag.Value)) open.Push(tag.Value[1] == '#' ? "</color>" : "</size>");
            else if (!open.TryPop(out string? close) || tag.Value != close) Fault(row, column, $"the tag {tag.Value} is unknown or closes nothing");
        if (open.Count > 0) Fault(row, column, $"{open.Peek()} is missing");

        CheckRoom(row, column, key, text);
        CheckLanguage(row, column, key, language, text, Tag().Replace(plain, ""));
    }

    /// <summary>Who speaks of a thing calls it by its name.</summary>
    static void Names()
    {
        foreach (string line in Named.Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            var (speaker, things) = line.Split(": ") is [var first, var rest] ? (texts.GetValueOrDefault(first), rest.Split(' ')) : default;
            foreach (var thing in things.Select(name => texts.GetValueOrDefault(name)))
                foreach (string language in Languages.Select(language => $"{language}"))
                    if (speaker != null && thing != null && !((string)speaker[language]).Contains(thing[language], StringComparison.OrdinalIgnoreCase))
                        Fault(speaker, language, $"does not call it '{thing[language]}'");
        }
    }

    /// <summary>Who is asked whether to leave finds one button that leaves, and one that doesn't.</summary>
    static void WayBack()
    {
        var stay = texts.GetValueOrDefault("WordName.Cancel");
        foreach (var (_, question) in texts.Where(text => text.Key.Contains(".Popup_Exit")))
            foreach (string language in Languages.Select(language => $"{language}"))
                if (stay != null && ((string)question[language]).Contains(stay[language], StringComparison.OrdinalIgnoreCase))
                    Fault(question, language, $"calls leaving '{stay[language]}', as the button that stays");
    }

    static void Story()
    {
        var rows = CsvReader.Read("WordStoryInfo");
        int section = 0;
        foreach (var row in rows)
        {
            if (row["섹션"] - section is not (0 or 1)) Fault(row, "섹션", "sections follow each other, from 0");
            section = row["섹션"];
            if ((string)row["캐릭터"] is not ("NewMage" or "HighMage" or "Monster")) Fault(row, "캐릭터", $"nobody in the story is called '{row["캐릭터"]}'");
            foreach (var language in Languages)
                foreach (string part in (string[])["Name", "Line"])
                {
                    string column = $"{part} ({language})", text = row[column];
                    CheckText(row, column, part, language, text);
                    if (Holes(text).Any() || language != Word.Language.English && text == row[$"{part} (English)"])
                        Fault(row, column, "a placeholder, or still English");
                }
        }
        if (section != 2) faults.Add("WordStoryInfo.csv: the prologue has three sections");
    }

    [GeneratedRegex(@"\{\d+(:[^{}]*)?\}")] private static partial Regex Hole();
    [GeneratedRegex(@"<[^>]*>?|>")] private static partial Regex Tag();
    [GeneratedRegex(@"^(<#[0-9A-F]{6}>|<size=\d+>)$")] private static partial Regex OpenTag();
    [GeneratedRegex("  | \n|\n ")] private static partial Regex StrayBlank();
}
