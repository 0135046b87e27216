using System.Globalization;

namespace Single;

/// <summary>Languages by name and code, and texts with colour, size and values in them.</summary>
public partial class Word
{
    static readonly (string Name, string Code)[] languages =
    [
        ("한국어", "ko_KR"), ("English", "en_US"), ("Deutsch", "de_DE"), ("Español", "es_ES"),
        ("日本語", "ja_JP"), ("Français", "fr_FR"), ("繁體中文", "zh_TW"), ("简体中文", "zh_CN"),
    ];

    static (string Name, string Code) Of(Language lang) =>
        languages[lang is >= 0 and < Language.NumOf ? (int)lang : (int)Language.English];

    public static string GetLanguageName(Language lang) => Of(lang).Name;
    public static string GetLanguageCode(Language lang) => Of(lang).Code;
    /// <summary>The player's language as browsers write it.</summary>
    public static string PageLanguage => GetLanguageCode(language).Replace('_', '-');
    /// <summary>From the codes that letters of the backend carry.</summary>
    public static Language GetLanguage(string code) =>
        code switch { "default" => Language.Korean, "EN" => Language.English, _ => Language.None };

    /// <summary>The text of the current language, else the Korean one.</summary>
    public static string GetLanguageWord(IReadOnlyDictionary<Language, string> words) =>
        words.TryGetValue(language, out var word) || words.TryGetValue(Language.Korean, out word) ? word : "";

    public static string GetColorString(string word, Ink color) =>
        color == Ink.White ? word : $"<#{color.R:X2}{color.G:X2}{color.B:X2}>{word}</color>";
    public static string GetSizeString(string word, float size) =>
        size == 0 ? word : string.Create(CultureInfo.InvariantCulture, $"<size={size}>{word}</size>");
    public static string GetSplitDis(string format, params object[] values) => string.Format(format, values);
    public static string GetSplitDis(Sentence key, params object[] values) => string.Format(GetSentence(key), values);
    /// <summary>What it is, and how much or which.</summary>
    public static string GetPair(string what, object value) => GetSplitDis(Sentence.Pair, what, value);
}
