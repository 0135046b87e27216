using System.Globalization;

namespace Balance;

/// <summary>A rule table of the game: its columns as they stand in the file, and the cells of each row.</summary>
public record Table(string Name, string Columns, IEnumerable<object[]> Rows)
{
    public Table(string name, string columns, int rows, Func<int, object[]> row)
        : this(name, columns, Enumerable.Range(0, rows).Select(row)) { }

    public string Text => string.Concat(Rows.Select(row => string.Join(',', row.Select(Cell)) + "\n").Prepend(Columns + "\n"));

    static string Cell(object value) => value switch
    {
        double number => Number(number),
        string text when text.Contains(',') => $"\"{text}\"",
        _ => string.Create(CultureInfo.InvariantCulture, $"{value}"),
    };

    /// <summary>Four digits are all that a player can read, and the file stays short.</summary>
    public static string Number(double value)
    {
        if (value == 0) return "0";
        int places = 3 - (int)Math.Floor(Math.Log10(Math.Abs(value)));
        decimal unit = 1;
        for (int i = 0; i < Math.Abs(places); i++) unit *= 10;
        decimal number = places < 0 ? Math.Round((decimal)value / unit) * unit : Math.Round((decimal)value, places, MidpointRounding.AwayFromZero);
        return number.ToString("0.######", CultureInfo.InvariantCulture);
    }
}
