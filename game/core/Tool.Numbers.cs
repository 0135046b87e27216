public static partial class Tool
{
    /// <summary>In single precision, widened: old saves and records rest on this exact factor.</summary>
    public const double Percent = .01f;

    // texts for the player follow the culture of the device
    public static string NumberToString(long num) => $"{num:#,##0}";

    /// <summary>Halves go to the even neighbour.</summary>
    public static string NumberToString(double num) => $"{Whole(num):#,##0}";

    /// <summary>With a negative number of decimals: as many as it needs, at most two.</summary>
    public static string NumberToString(float num, int decimals) => num.ToString(decimals < 0 ? "#,##0.##" : "N" + decimals);

    /// <summary>Short for big numbers: 1.235B. The long form keeps three decimals.</summary>
    public static string UnitToString(double num, bool expend)
    {
        var (value, unit) = InUnits(num);
        if (unit == 0) return $"{value:#,##0}";
        return (expend ? $"{value:0.###}" : $"{value:G4}") + GetEndString(unit);
    }

    /// <summary>The short form for what changes with every blow: no text is made of it. Returns how many letters it took.</summary>
    public static int UnitToString(double num, Span<char> into)
    {
        var (value, unit) = InUnits(num);
        value.TryFormat(into, out int length, unit == 0 ? "#,##0" : "G4");
        if (unit == 0) return length;
        var (letter, times) = EndOf(unit);
        into.Slice(length, times).Fill(letter);
        return length + times;
    }

    /// <summary>1234567 is 1.234567 of the second unit; below a thousand there is none.</summary>
    static (double Value, int Unit) InUnits(double num)
    {
        double whole = Math.Min(Whole(num), double.MaxValue);
        int unit = Math.Max(0, (int)Math.Log10(whole) / 3);
        return (whole / Math.Pow(10, 3 * unit), unit);
    }

    /// <summary>In full up to a million, then with a small letter: 1.5b.</summary>
    public static string UnitToString(long num)
    {
        int digits = (int)Math.Log10(num);
        if (digits < 6) return NumberToString(num);
        int unit = digits / 3;
        return $"{num / Math.Pow(10, 3 * unit):0.###}{(char)('a' - 1 + unit)}";
    }

    /// <summary>A for thousands, B for millions … Z, then AA, BB …</summary>
    public static string GetEndString(int unit)
    {
        var (letter, times) = EndOf(unit);
        return new(letter, times);
    }

    static (char Letter, int Times) EndOf(int unit) => (GetEndChar((unit - 1) % 26), (unit - 1) / 26 + 1);

    public static char GetEndChar(int index) => (char)('A' + index);

    public static string ToStringTime(TimeSpan time) => $"{(long)time.TotalHours:D2}:{time.Minutes:D2}:{time.Seconds:D2}";

    // the sum turns -0 into 0, which would print its sign
    static double Whole(double num) => Math.Round(num) + 0.0;
}
