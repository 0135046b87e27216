using System.Globalization;

namespace Single;

/// <summary>Languages by their own names, and texts with colour, size and values in them.</summary>
public partial class Word
{
    static readonly string[] languages = ["한국어", "English", "Deutsch", "Español", "日本語", "Français", "繁體中文", "简体中文"];

    public static string GetLanguageName(Language lang) => languages[lang is >= 0 and < Language.NumOf ? (int)lang : (int)Language.English];

    public static string GetColorString(string word, Ink color) =>
        color == Ink.White ? word : $"<#{color.R:X2}{color.G:X2}{color.B:X2}>{word}</color>";
    public static string GetSizeString(string word, float size) =>
        size == 0 ? word : string.Create(CultureInfo.InvariantCulture, $"<size={size}>{word}</size>");
    public static string GetSplitDis(Sentence key, params object[] values) => string.Format(GetSentence(key), values);
}
