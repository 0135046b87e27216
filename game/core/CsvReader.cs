namespace Util.Static;

/// <summary>Reads the tables under "CSV/": a line of headers, then a row a line.</summary>
public static class CsvReader
{
    /// <summary>All rows in file order. A line whose first cell is empty is none.</summary>
    public static List<Row> Read(string table)
    {
        var lines = Lines(table);
        var rows = new List<Row>(lines.Count);
        var headers = Split(lines[0]);
        for (int i = 1; i < lines.Count; i++)
            if (Parse(table, headers, lines[i], i) is { } row) rows.Add(row);
        return rows;
    }

    /// <summary>One row, counted from 0 below the headers; null when the line is missing or empty.</summary>
    public static Row? ReadLine(string table, int index)
    {
        var lines = Lines(table);
        return index + 1 < lines.Count ? Parse(table, Split(lines[0]), lines[index + 1], index + 1) : null;
    }

    /// <summary>How many lines follow the headers, empty ones included.</summary>
    public static int ReadLineCount(string table) => Lines(table).Count - 1;

    /// <summary>A whole text cut at every comma, as it stands.</summary>
    public static string[] ReadArray(string? path) => Assets.Text(path ?? "").Split(',');

    static Row? Parse(string table, string[] headers, string line, int index)
    {
        var cells = Split(line);
        if (cells[0].Length == 0) return null;
        for (int i = 0; i < cells.Length; i++) cells[i] = Decode(cells[i]);
        return new(table, index + 1, headers, cells);
    }

    /// <summary>A line ends at CR LF, LF CR, or either alone.</summary>
    static List<string> Lines(string table)
    {
        var text = Assets.Text("CSV/" + table).AsSpan();
        var lines = new List<string>();
        for (int end; (end = text.IndexOfAny('\r', '\n')) >= 0;)
        {
            lines.Add(text[..end].ToString());
            bool pair = end + 1 < text.Length && text[end + 1] is '\r' or '\n' && text[end + 1] != text[end];
            text = text[(end + (pair ? 2 : 1))..];
        }
        lines.Add(text.ToString());
        return lines;
    }

    /// <summary>A comma parts two cells when an even number of quotes follows it.</summary>
    static string[] Split(string line)
    {
        int quotes = line.AsSpan().Count('"');
        if (quotes == 0) return line.Split(',');

        var cells = new List<string>();
        int start = 0;
        for (int i = 0; i < line.Length; i++)
        {
            if (line[i] == '"') quotes--;
            else if (line[i] == ',' && quotes % 2 == 0) { cells.Add(line[start..i]); start = i + 1; }
        }
        cells.Add(line[start..]);
        return [.. cells];
    }

    static string Decode(string cell) => cell.AsSpan().IndexOfAny('"', '\\', '<') < 0
        ? cell
        : cell.Trim('"').Replace("\\", "").Replace("<br>", "\n").Replace("<c>", ",");
}
