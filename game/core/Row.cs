using System.Globalization;

namespace Util.Static;

/// <summary>A row of a table. Its cells turn into what the reader's field is: <c>count = row["갯수"]</c>.</summary>
public sealed class Row(string table, int line, string[] headers, string[] cells)
{
    public string Table => table;
    /// <summary>As an editor counts: the headers stand in line 1.</summary>
    public int Line => line;
    public int Count { get; } = Math.Min(headers.Length, cells.Length);

    /// <summary>Headers bind letter by letter; of two equal ones the later counts.</summary>
    public Cell this[string column] => Array.LastIndexOf(headers, column, Count - 1) is >= 0 and var at
        ? new(this, column, cells[at])
        : throw new TableException(this, column, "there is no such cell");
}

/// <summary>A cell that still knows its place, so that whoever can't read it can say where it stands.</summary>
public readonly struct Cell(Row row, string column, string text)
{
    readonly Row row = row;
    readonly string column = column;

    public bool IsEmpty => text.Length == 0;

    public static implicit operator string(Cell cell) => cell.ToString();
    public static implicit operator string[](Cell cell) => Tool.ConvertToArray(cell.ToString());
    public static implicit operator int(Cell cell) => cell.Read(Tool.IntParse);
    public static implicit operator long(Cell cell) => cell.Read(static text => long.Parse(text, CultureInfo.InvariantCulture));
    public static implicit operator float(Cell cell) => cell.Read(Single);
    public static implicit operator double(Cell cell) => cell.Read(Double);
    public static implicit operator bool(Cell cell) => cell.Read(Tool.Parse);

    static float Single(string text) =>
        Tool.FloatParse(text) is var number && float.IsFinite(number) ? number : throw TooBig(text);
    static double Double(string text) =>
        Tool.DoubleParse(text) is var number && double.IsFinite(number) ? number : throw TooBig(text);
    static OverflowException TooBig(string text) => new($"'{text}' is no number to reckon with");

    public int Within(int least, int most)
    {
        int number = this;
        return number >= least && number <= most ? number : throw new TableException(row, column, $"{number} lies outside {least} to {most}");
    }

    /// <summary>A member of an enumeration, by its exact name.</summary>
    public T As<T>() where T : struct, Enum =>
        Tool.TryToEnum<T>(text, out var member) ? member : throw new TableException(row, column, $"'{text}' is no {typeof(T)}".Replace('+', '.'));

    /// <summary>Values with commas between them.</summary>
    public T[] List<T>(Func<Cell, T> read)
    {
        var (row, column) = (this.row, this.column);
        return Array.ConvertAll(Tool.ConvertToArray(text), part => read(new(row, column, part)));
    }

    public T Read<T>(Func<string, T> parse)
    {
        try { return parse(text); }
        catch (Exception e) when (e is FormatException or OverflowException or ArgumentException or IndexOutOfRangeException)
        {
            throw new TableException(row, column, e.Message, e);
        }
    }

    public override string ToString() => text;
}

/// <summary>A table is wrong, and this is the place.</summary>
public sealed class TableException(string message, Exception? cause = null) : Exception(message, cause)
{
    public TableException(Row row, string column, string what, Exception? cause = null)
        : this($"{row.Table}.csv, line {row.Line}, column \"{column}\": {what}", cause) { }
}
