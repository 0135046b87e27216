namespace Single;

public partial class Logic
{
    public static string GetStatString(Number value) => value.Is switch
    {
        Number.Kind.Int => Tool.NumberToString((int)value),
        Number.Kind.Float => Tool.NumberToString((float)value, -1),
        Number.Kind.Double => Tool.UnitToString((double)value, false),
        _ => "0",
    };

    public static string GetStatString(StatInfo stat) => GetStatString(stat.value);

    /// <summary>Name and value, as on an item's label.</summary>
    public static string GetStatDisString(StatInfo stat) => $"{Word.GetStatName(stat.stat)} +{GetStatString(stat)}";

    public static string GetAddStatDisString(StatInfo[] stats) =>
        stats.Length == 0 ? "-" : string.Join("\n", stats.Select(GetStatDisString));
}
