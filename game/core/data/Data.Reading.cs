using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Single;

/// <summary>
/// How saved texts are read. Whatever they hold, the player gets in: what makes no sense to the tables is mended here, and kept in a file of its own.
/// </summary>
public partial class Data
{
    public static string SerializeObject<T>(T obj) => JsonSerializer.Serialize(obj, Shape<T>());
    public static List<T> DeserializeList<T>(string json) => Deserialize<List<T>>("Object", json) ?? [];
    public static Dictionary<K, V> DeserializeDictionary<K, V>(string json) where K : notnull =>
        Deserialize<Dictionary<K, V>>("Dictionary", json) ?? [];

    static List<T> Saved<T>(string key) => Deserialize<List<T>>("Object", LoadCache(key, ""), key) ?? [];
    static Dictionary<int, V> SavedMap<V>(string key) =>
        Deserialize<Dictionary<int, V>>("Dictionary", LoadCache(key, ""), key) ?? [];

    static T? Deserialize<T>(string kind, string text, string? key = null)
    {
        if (string.IsNullOrEmpty(text)) return default;
        try { return JsonSerializer.Deserialize(text, Shape<T>()); }
        catch (JsonException)
        {
            if (key != null) Keep(key);
            else Faults.Report($"Fail Deserialize{kind} : {text}");
            return default;
        }
    }

    /// <summary>Something of this text makes no sense to the tables: it is kept as it was before sense takes its place.</summary>
    static void Keep(string key)
    {
        string text = LoadCache(key, "");
        Faults.Report($"{key} is mended: {text}");
        if (IsBorrowed) return;
        try { File.AppendAllText(Storage.PathOf("unreadable"), $"{Clock.Now:u} {key} {text}\n"); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { }
    }

    static JsonTypeInfo<T> Shape<T>() => (JsonTypeInfo<T>)SavedShapes.Default.GetTypeInfo(typeof(T))!;

    /// <summary>
    /// A list of this size. What was never saved is `missing`, as a new player has it. An amount comes as near to what was saved as its
    /// table goes; so one odd value costs itself, and no more.
    /// </summary>
    static List<int> Amounts(string key, int size, Func<int, int> missing, Func<int, int> most) => Numbers(key, size, missing, most, false);

    /// <summary>The same for what was chosen out of so many: who chose what doesn't exist has chosen nothing.</summary>
    static List<int> Choices(string key, int size, Func<int, int> missing, Func<int, int> count) =>
        Numbers(key, size, missing, i => count(i) - 1, true);

    static List<int> Numbers(string key, int size, Func<int, int> missing, Func<int, int> most, bool chosen)
    {
        var list = Saved<int>(key);
        if (Fit(list, size, missing, most, chosen)) Keep(key);
        return list;
    }

    delegate int Of(int list, int place);

    static List<List<int>> Lists(string key, int count, Func<int, int> size, Of missing, Of most, bool chosen = false)
    {
        var lists = Saved<List<int>?>(key);
        bool odd = lists.Count > count;
        var all = Enumerable.Range(0, count).Select(i =>
        {
            var list = i < lists.Count ? lists[i] ?? [] : [];
            odd |= Fit(list, size(i), place => missing(i, place), place => most(i, place), chosen);
            return list;
        }).ToList();
        if (odd) Keep(key);
        return all;
    }

    /// <summary>True when something of it made no sense.</summary>
    static bool Fit(List<int> list, int size, Func<int, int> missing, Func<int, int> most, bool chosen)
    {
        bool odd = list.Count > size;
        if (odd) list.RemoveRange(size, list.Count - size);
        for (int i = 0; i < size; i++)
        {
            int otherwise = missing(i);
            if (i == list.Count) { list.Add(otherwise); continue; }
            int known = Fit(list[i], otherwise, most(i), chosen);
            odd |= known != list[i];
            list[i] = known;
        }
        return odd;
    }

    /// <summary>The least is 0, or -1 where a new player has that.</summary>
    static int Fit(int value, int otherwise, int most, bool chosen)
    {
        int least = Math.Min(otherwise, 0);
        return value >= least && value <= most ? value : chosen ? otherwise : Math.Clamp(value, least, Math.Max(least, most));
    }

    /// <summary>Far from where a sum turns round: whoever had the biggest number would have none after the next piece.</summary>
    static int Any(int place) => 1_000_000_000;

    static List<T> Fill<T>(List<T> list, int size, Func<int, T> missing)
    {
        if (list.Count > size) list.RemoveRange(size, list.Count - size);
        while (list.Count < size) list.Add(missing(list.Count));
        return list;
    }

    static List<E> Names<E>(List<int> numbers) where E : struct, Enum => numbers.ConvertAll(Unsafe.BitCast<int, E>);
    static List<bool> Flags(List<int> numbers) => numbers.ConvertAll(number => number > 0);
    static List<bool> Flags(string key, int size) => Flags(Amounts(key, size, _ => 0, _ => 1));

    static void Replace<T>(List<T> list, IEnumerable<T> all) { list.Clear(); list.AddRange(all); }
}

/// <summary>What can be read and written as text.</summary>
[JsonSourceGenerationOptions(Converters = [typeof(WholeNumber)])]
[JsonSerializable(typeof(List<int>))]
[JsonSerializable(typeof(List<List<int>>))]
[JsonSerializable(typeof(List<double>))]
[JsonSerializable(typeof(List<string>))]
[JsonSerializable(typeof(Dictionary<int, int>))]
[JsonSerializable(typeof(Dictionary<int, double>))]
[JsonSerializable(typeof(Dictionary<int, string>))]
sealed partial class SavedShapes : JsonSerializerContext;

/// <summary>12.0 and 1.2e1 are 12 as well, and what is too big becomes the biggest number.</summary>
sealed class WholeNumber : JsonConverter<int>
{
    public override int Read(ref Utf8JsonReader json, Type type, JsonSerializerOptions options) =>
        json.TokenType != JsonTokenType.Number ? throw new JsonException()
        : json.TryGetInt32(out int whole) ? whole : (int)json.GetDouble();

    public override void Write(Utf8JsonWriter json, int value, JsonSerializerOptions options) => json.WriteNumberValue(value);

    public override int ReadAsPropertyName(ref Utf8JsonReader json, Type type, JsonSerializerOptions options) =>
        int.TryParse(json.GetString(), CultureInfo.InvariantCulture, out int id) ? id : throw new JsonException();
    public override void WriteAsPropertyName(Utf8JsonWriter json, int value, JsonSerializerOptions options) =>
        json.WritePropertyName(value.ToString(CultureInfo.InvariantCulture));
}
