/*
 * Keeps five text tables in memory and finds a text by the name of an enum member. SetLanguage
 * fills them from the column named like the language, and the getters below read them for the rest
 * of the class. If a text is asked for before a language was set, the tables are loaded with the
 * current one, at first Korean.
 */
using Util.Static;

namespace Single;

/// <summary>Every text that a player reads, by key, in the language that was chosen.</summary>
public partial class Word
{
    /// <summary>
    /// The column that holds the keys in all five tables.
    /// </summary>
    const string Key = "이름";

    static readonly Dictionary<string, string> WordInfoList = [], WordInfoDisList = [], WordNameList = [], WordSentenceList = [], WordLabelList = [];

    public static Language language { get; private set; } = Language.Korean;

    /// <summary>Changes the language of all texts and letters; labels that hold a key follow at once. It isn't stored.</summary>
    public static void SetLanguage(Language lang)
    {
        if (lang == Language.None) return;
        language = lang;
        SetWord(lang);
        Lettering.Language = lang.ToString();
    }

    /// <summary>
    /// Reloads the texts only; SetLanguage also keeps the language property and the lettering in
    /// line with them. Lists are emptied first, as otherwise the old keys would count as duplicates
    /// and throw.
    /// </summary>
    public static void SetWord(Language lang)
    {
        string column = lang.ToString();
        foreach (var (table, list) in new[] { ("WordInfo", WordInfoList), ("WordInfoDis", WordInfoDisList), ("WordName", WordNameList),
            ("WordSentence", WordSentenceList), ("WordLabel", WordLabelList) })
        {
            list.Clear();
            foreach (var row in CsvReader.Read(table))
                if (!list.TryAdd(row[Key], row[column])) throw new TableException(row, Key, $"'{row[Key]}' comes twice");
        }
    }

    public static string GetWordInfo(Info key) => Get(WordInfoList, key);
    public static string GetWordDis(Info key) => Get(WordInfoDisList, key);
    public static string GetName(Name key) => Get(WordNameList, key);
    public static string GetSentence(Sentence key) => Get(WordSentenceList, key);
    public static string GetLabel(Label key) => Get(WordLabelList, key);

    static string Get<T>(Dictionary<string, string> list, T key) where T : struct, Enum
    {
        // An empty list means that nothing was loaded yet. Going through SetLanguage sets the
        // lettering too.
        if (list.Count == 0) SetLanguage(language);
        return list.TryGetValue(key.ToString(), out var text) ? text : throw new NullReferenceException($"There is no text for {typeof(T).Name}.{key}");
    }
}
