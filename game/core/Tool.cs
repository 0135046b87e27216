using System.Globalization;

/// <summary>What every room needs now and then: parsing, number texts, chance, delayed actions.</summary>
public static partial class Tool
{
    // data is written the same way in every country
    public static int IntParse(string text) => int.Parse(text, NumberStyles.Integer, CultureInfo.InvariantCulture);
    public static float FloatParse(string text) => float.Parse(text, NumberStyles.Float, CultureInfo.InvariantCulture);
    public static double DoubleParse(string text) => double.Parse(text, NumberStyles.Float, CultureInfo.InvariantCulture);
    public static bool Parse(string text) => bool.Parse(text);

    public static string[] ConvertToArray(string text) => text.Split(',');

    /// <summary>Only exact names: the runtime's own parser would take "1" and "A,B" too.</summary>
    public static T ToEnum<T>(string value) where T : struct, Enum =>
        Members<T>.ByName.TryGetValue(value, out var member) ? member : throw new ArgumentException($"'{value}' is no {typeof(T)}".Replace('+', '.'));

    public static bool TryToEnum<T>(string value, out T output) where T : struct, Enum => Members<T>.ByName.TryGetValue(value, out output);

    static class Members<T> where T : struct, Enum
    {
        public static readonly Dictionary<string, T> ByName = Enum.GetNames<T>().ToDictionary(name => name, Enum.Parse<T>);
    }
}
