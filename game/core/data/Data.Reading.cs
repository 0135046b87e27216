using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Single;

/// <summary>
/// How saved texts are read. What makes no sense counts as empty, and is kept in a file of its own before defaults take its place.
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
            Faults.Report($"Fail Deserialize{kind} : {text}");
            if (key != null) File.AppendAllText(Storage.PathOf("unreadable"), $"{Clock.Now:u} {key} {text}\n");
            return default;
        }
    }

    static JsonTypeInfo<T> Shape<T>() => (JsonTypeInfo<T>)SavedShapes.Default.GetTypeInfo(typeof(T))!;

    /// <summary>A list of at least this size: what was never saved is filled in.</summary>
    static List<int> Numbers(string key, int size, int missing = 0) => Numbers(key, size, _ => missing);
    static List<int> Numbers(string key, int size, Func<int, int> missing) => Fill(Saved<int>(key), size, missing);

    static List<List<int>> Lists(string key, int count, Func<int, int> size, Func<int, int> missing)
    {
        var lists = Saved<List<int>?>(key);
        while (lists.Count < count) lists.Add(null);
        return [.. lists.Select((list, i) => Fill(list ?? [], i < count ? size(i) : 0, missing))];
    }

    static List<T> Fill<T>(List<T> list, int size, Func<int, T> missing)
    {
        while (list.Count < size) list.Add(missing(list.Count));
        return list;
    }

    static List<E> Names<E>(List<int> numbers) where E : struct, Enum => numbers.ConvertAll(Unsafe.BitCast<int, E>);
    static List<bool> Flags(List<int> numbers) => numbers.ConvertAll(number => number > 0);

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
