using System.Globalization;

namespace Engine;

/// <summary>
/// Marks inside a text: "&lt;#RRGGBB&gt;…&lt;/color&gt;", "&lt;size=40&gt;…&lt;/size&gt;" (or "size=80%"), nested either way, "&lt;icon=Item/Dia&gt;",
/// "&lt;br&gt;". Anything else between angles is text. Two opening angles are one: so players' words can't hold marks.
/// </summary>
public static class Tags
{
    /// <summary>What a player wrote, safe to stand among marks.</summary>
    public static string Escape(string text) => text.Replace("<", "<<");

    internal enum Mark { None, Angle, Colour, ColourEnd, Size, Share, SizeEnd, Icon, Feed }

    /// <summary>The mark at the start of this text, its length, and what it says.</summary>
    internal static Mark Read(ReadOnlySpan<char> text, out int length, out ReadOnlySpan<char> value)
    {
        value = default; length = 1;
        if (text.Length > 1 && text[1] == '<') { length = 2; return Mark.Angle; }
        int end = text.IndexOf('>');
        if (end < 0) return Mark.None;
        var inside = text[1..end];
        var mark = Kind(inside, ref value);
        if (mark != Mark.None) length = end + 1;
        return mark;
    }

    static Mark Kind(ReadOnlySpan<char> inside, ref ReadOnlySpan<char> value)
    {
        switch (inside)
        {
            case "/color": return Mark.ColourEnd;
            case "/size": return Mark.SizeEnd;
            case "br": return Mark.Feed;
        }
        if (inside.Length is 7 or 9 && inside[0] == '#' && !inside[1..].ContainsAnyExcept("0123456789abcdefABCDEF"))
        {
            value = inside;
            return Mark.Colour;
        }
        if (inside.StartsWith("icon=")) { value = inside[5..]; return Mark.Icon; }
        if (!inside.StartsWith("size=")) return Mark.None;
        value = inside[5..].TrimEnd('%');
        if (!float.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out _)) return Mark.None;
        return inside[^1] == '%' ? Mark.Share : Mark.Size;
    }
}
