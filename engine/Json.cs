using System.Globalization;
using System.Text.Json;

namespace Engine;

public static class Json
{
    /// <summary>Always with a point or an exponent, so that whoever reads it sees a double: 5.0. What is no number becomes 0.</summary>
    public static void WriteDouble(this Utf8JsonWriter json, double value)
    {
        Span<byte> text = stackalloc byte[40];
        value = double.IsNaN(value) ? 0 : Math.Clamp(value, double.MinValue, double.MaxValue);
        value.TryFormat(text, out int length, default, CultureInfo.InvariantCulture);
        if (text[..length].IndexOfAny(".E"u8) < 0)
        {
            ".0"u8.CopyTo(text[length..]);
            length += 2;
        }
        json.WriteRawValue(text[..length], skipInputValidation: true);
    }
}
