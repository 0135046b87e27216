using System.Buffers;
using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>
/// Named values that live in one file: whole numbers, doubles, singles, texts, yes or no, each of the kind that it was set as.
/// While it is closed, reads give their default and writes are dropped.
/// </summary>
/// <param name="prompt">Written after each change; otherwise only <see cref="Save"/> writes.</param>
public sealed partial class ValueStore(bool prompt = false)
{
    readonly Dictionary<string, Value> values = [];
    StoreFile? file;

    public bool IsOpen { get; private set; }
    /// <summary>Its values live in memory only, and end with it.</summary>
    public bool Passes => IsOpen && file == null;
    /// <summary>The last save is not on the disk.</summary>
    public bool Fails => file?.Fails == true;

    /// <summary>Takes over what the file holds. Changes that were not saved before are gone. What is locked stays closed.</summary>
    public StoreFile.State Open(string path)
    {
        Close();
        file = new(path);
        var state = file.Read(Read);
        if (state is not (StoreFile.State.Sound or StoreFile.State.Older)) values.Clear();
        IsOpen = state != StoreFile.State.Locked;
        if (!IsOpen) file = null; // nothing is written over what may be good
        return state;
    }

    /// <summary>Starts with nothing, whatever the file holds. It stays as it is until the next save; without a path there is none.</summary>
    public void OpenEmpty(string? path)
    {
        Close();
        file = path == null ? null : new(path);
        IsOpen = true;
    }

    /// <summary>Goes on with what another file holds. That one stays as it is, also where it is damaged.</summary>
    public StoreFile.State Copy(string path) => new StoreFile(path).Read(Read, mends: false);

    public void Close()
    {
        Settle();
        file = null;
        IsOpen = false;
        values.Clear();
    }

    public T Get<T>(string key, T otherwise) where T : IConvertible
    {
        if (!values.TryGetValue(key, out var value)) return otherwise;
        return value is Value<T> known ? known.Now : Convert(value, otherwise);
    }

    public void Set<T>(string key, T value) where T : IConvertible
    {
        if (value is not (int or double or float or string or bool)) throw new ArgumentException($"No file can hold '{key}', a {typeof(T).Name}");
        if (!IsOpen) return;
        if (values.GetValueOrDefault(key) is Value<T> known) known.Now = value;
        else values[key] = new Value<T>(value);
        if (prompt) Save();
    }

    /// <summary>All these changes land on the disk together, or none of them does.</summary>
    public void AtOnce(Action changes)
    {
        bool saves = prompt;
        prompt = false;
        try { changes(); }
        finally { prompt = saves; }
        if (prompt) Save();
    }

    /// <summary>A text that is made anew many times: its place is kept, so that nothing is left over.</summary>
    public void Put(string key, ReadOnlySpan<byte> text)
    {
        if (!IsOpen) return;
        if (values.GetValueOrDefault(key) is not Text known) values[key] = known = new();
        known.Buffer.ResetWrittenCount();
        known.Buffer.Write(text);
    }

    public void Remove(string key)
    {
        if (values.Remove(key) && prompt) Save();
    }

    /// <summary>Forgets everything, the file and its older generation too.</summary>
    public void Clear()
    {
        values.Clear();
        file?.Delete();
    }

    /// <summary>Whoever rewrites a number may change its kind: 5.0 comes back as 5. What fits no way counts as missing.</summary>
    static T Convert<T>(Value value, T otherwise) where T : IConvertible
    {
        try { return (T)System.Convert.ChangeType(value.Any, typeof(T), CultureInfo.InvariantCulture); }
        catch (Exception e) when (e is FormatException or InvalidCastException or OverflowException)
        {
            Faults.Report($"'{value.Any}' is no {typeof(T).Name}: {otherwise} is taken");
            return otherwise;
        }
    }

    abstract class Value { public abstract object Any { get; } }
    sealed class Value<T>(T now) : Value where T : IConvertible
    {
        public T Now = now;
        public override object Any => Now;
    }
    sealed class Text : Value
    {
        public readonly ArrayBufferWriter<byte> Buffer = new();
        public override object Any => Encoding.UTF8.GetString(Buffer.WrittenSpan);
    }
}
