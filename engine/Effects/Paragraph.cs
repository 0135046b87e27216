namespace Engine.Effects;

/// <summary>A head of words, from the fifth on in pairs, and indented lines below it.</summary>
sealed record Paragraph(string[] Head, List<string[]> Lines)
{
    public string Name => Head[0];

    /// <summary>The value behind a word of the head.</summary>
    public string? this[string key]
    {
        get
        {
            int i = Array.IndexOf(Head, key, 1);
            return i < 0 || i + 1 == Head.Length ? null : Head[i + 1];
        }
    }

    public static List<Paragraph> Read(string text)
    {
        var all = new List<Paragraph>();
        foreach (var line in text.Split('\n'))
        {
            int note = line.IndexOf("//", StringComparison.Ordinal);
            var words = (note < 0 ? line : line[..note]).Split((char[])[' ', '\t', '\r'], StringSplitOptions.RemoveEmptyEntries);
            if (words.Length == 0) continue;
            if (char.IsWhiteSpace(line[0])) all[^1].Lines.Add(words); else all.Add(new(words, []));
        }
        return all;
    }
}
