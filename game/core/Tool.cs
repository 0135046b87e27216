using System.Globalization;
using System.Runtime.CompilerServices;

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
        TryToEnum<T>(value, out var member) ? member : throw new ArgumentException($"'{value}' is no {typeof(T)}".Replace('+', '.'));

    public static bool TryToEnum<T>(string value, out T output) where T : struct, Enum
    {
        bool found = Members<T>.ByName.TryGetValue(value, out int number);
        output = Unsafe.BitCast<int, T>(number);
        return found;
    }

    static class Members<T> where T : struct, Enum
    {
        public static readonly Dictionary<string, int> ByName = NumbersByName(typeof(T));
    }

    // one map type for all enumerations: code for each of them would cost the start a fifth of a second
    static Dictionary<string, int> NumbersByName(Type type)
    {
        var names = Enum.GetNames(type);
        var numbers = (int[])Enum.GetValuesAsUnderlyingType(type);
        var all = new Dictionary<string, int>(names.Length);
        for (int i = 0; i < names.Length; i++) all[names[i]] = numbers[i];
        return all;
    }
}
