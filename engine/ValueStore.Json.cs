using System.Buffers;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Engine;

public partial class ValueStore
{
    static readonly JsonWriterOptions plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };
    int usual = 4096;

    /// <summary>Puts all values on their way to the disk. The caller doesn't wait for it.</summary>
    public void Save() => file?.Write(Write());

    /// <summary>Waits until everything is on the disk. False: the last save failed, and the file is as it was before.</summary>
    public bool Settle() => file?.Settle() ?? true;

    /// <summary>All values as one object. A double always has its point, so that it comes back as one.</summary>
    public string ToJson() => Encoding.UTF8.GetString(Write().Span);

    ReadOnlyMemory<byte> Write()
    {
        var text = new ArrayBufferWriter<byte>(usual);
        using (var json = new Utf8JsonWriter(text, plain))
        {
            json.WriteStartObject();
            foreach (var (key, value) in values)
            {
                json.WritePropertyName(key);
                switch (value)
                {
                    case Value<int> whole: json.WriteNumberValue(whole.Now); break;
                    case Value<double> number: json.WriteDouble(number.Now); break;
                    case Value<string> words: json.WriteStringValue(words.Now); break;
                    case Value<bool> yes: json.WriteBooleanValue(yes.Now); break;
                    case Value<float> single: json.WriteDouble(single.Now); break;
                    case Text made: json.WriteStringValue(made.Buffer.WrittenSpan); break;
                }
            }
            json.WriteEndObject();
        }
        usual = Math.Max(usual, text.WrittenCount + 1024);
        return text.WrittenMemory;
    }

    void Read(ReadOnlySpan<byte> text)
    {
        values.Clear();
        var json = new Utf8JsonReader(text);
        json.Read();
        while (json.Read() && json.TokenType == JsonTokenType.PropertyName)
        {
            string key = json.GetString()!;
            json.Read();
            if (ReadValue(ref json) is { } value) values[key] = value;
            else Faults.Report($"{file}: '{key}' holds {json.TokenType}, which is no value");
            json.Skip();
        }
    }

    static Value? ReadValue(ref Utf8JsonReader json) => json.TokenType switch
    {
        JsonTokenType.Number => json.TryGetInt32(out int whole) ? new Value<int>(whole)
            : json.GetDouble() is var number && double.IsFinite(number) ? new Value<double>(number) : null,
        JsonTokenType.String => new Value<string>(json.GetString()!),
        JsonTokenType.True => new Value<bool>(true),
        JsonTokenType.False => new Value<bool>(false),
        _ => null,
    };
}
