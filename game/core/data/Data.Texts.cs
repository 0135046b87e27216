using System.Buffers;
using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Single;

/// <summary>
/// How collections are written: as lists of numbers by position, or as maps by number. Nothing is allocated, as fights write often.
/// </summary>
public partial class Data
{
    /// <summary>Only what is complete goes into the store: a set that fails in the middle leaves its last text there.</summary>
    static readonly ArrayBufferWriter<byte> draft = new(4096);
    static readonly Utf8JsonWriter json = new(draft);

    static void Write<K, T, E>(string key, Dictionary<K, T> map, Func<T, E> part) where K : struct where E : struct
    {
        if (!Begin()) return;
        foreach (var one in map.Values) Put(part(one));
        End(key);
    }

    static void Write<T, E>(string key, List<T> list, Func<T, E> part) where E : struct
    {
        if (!Begin()) return;
        foreach (var one in list) Put(part(one));
        End(key);
    }

    static void Write<E>(string key, List<E> list) where E : struct => Write(key, list, static one => one);

    static void WriteLists<K, T, E>(string key, Dictionary<K, T> map, Func<T, List<E>> part) where K : struct where E : struct
    {
        if (!Begin()) return;
        foreach (var one in map.Values) Put(part(one));
        End(key);
    }

    static void WriteLists<E>(string key, List<List<E>> lists) where E : struct
    {
        if (!Begin()) return;
        foreach (var one in lists) Put(one);
        End(key);
    }

    static void WriteMap<K, T, E>(string key, Dictionary<K, T> map, Func<T, E> part) where K : struct where E : struct
    {
        if (!Begin(map: true)) return;
        Span<byte> name = stackalloc byte[12];
        foreach (var (id, one) in map)
        {
            Unsafe.BitCast<K, int>(id).TryFormat(name, out int length, default, CultureInfo.InvariantCulture);
            json.WritePropertyName(name[..length]);
            Put(part(one));
        }
        End(key, map: true);
    }

    static bool Begin(bool map = false)
    {
        if (!store.IsOpen) return false;
        draft.ResetWrittenCount();
        json.Reset();
        if (map) json.WriteStartObject();
        else json.WriteStartArray();
        return true;
    }

    static void End(string key, bool map = false)
    {
        if (map) json.WriteEndObject();
        else json.WriteEndArray();
        json.Flush();
        store.Put(key, draft.WrittenSpan);
    }

    static void Put<E>(List<E> list) where E : struct
    {
        json.WriteStartArray();
        foreach (var one in list) Put(one);
        json.WriteEndArray();
    }

    /// <summary>Yes and no are 1 and 0, names are their numbers.</summary>
    static void Put<E>(E value) where E : struct
    {
        if (value is double number) json.WriteDouble(number);
        else if (value is bool yes) json.WriteNumberValue(yes ? 1 : 0);
        else if (value is DateTime date) Put(date);
        else json.WriteNumberValue(Unsafe.BitCast<E, int>(value));
    }

    static void Put(DateTime date)
    {
        Span<byte> text = stackalloc byte[20];
        date.TryFormat(text, out int length, TimeManager.DateTimeFormat, CultureInfo.InvariantCulture);
        json.WriteStringValue(date == DateTime.MinValue ? default : text[..length]);
    }
}
