using System.Globalization;

/// <summary>Large numbers as players read them, "12.34A", without making a text of each.</summary>
static class NumberText
{
    /// <summary>The same as `Tool.UnitToString`. Returns how many letters it took.</summary>
    public static int Unit(double amount, Span<char> into)
    {
        amount = Math.Round(amount);
        int unit = amount < 1000 ? 0 : (int)Math.Floor(Math.Log10(amount)) / 3;
        // a rounded mantissa of 1000 belongs to the next unit only in the other notation too: both write it as it comes
        amount.TryFormat(into, out int length, default, CultureInfo.CurrentCulture);
        if (unit == 0) return length;
        (amount / Math.Pow(10, 3 * unit)).TryFormat(into, out length, "G4", CultureInfo.CurrentCulture);
        char letter = (char)('A' + (unit - 1) % 26);
        for (int i = 0; i <= (unit - 1) / 26 && length < into.Length; i++) into[length++] = letter;
        return length;
    }
}
