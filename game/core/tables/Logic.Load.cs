using System.Runtime.ExceptionServices;
using Util.Static;

namespace Single;

/// <summary>The rule book: all tables, the lookups over them, and the sheet of the player's stats.</summary>
public partial class Logic
{
    /// <summary>
    /// All tables stand. Before that nobody may log in: whoever reads saved lists cuts them to the size of their tables.
    /// </summary>
    public static bool Ready { get; private set; }

    /// <summary>Reads every table, those of the items too. A wrong one ends the start and says where it is wrong.</summary>
    public static void Load()
    {
        Ready = false;
        try
        {
            // the first time this is mostly the runtime's work at the code, which goes well side by side
            Parallel.Invoke(LoadPlayer, LoadSkills, LoadSummons, LoadStatLevels, LoadEquipment, LoadGrowth, LoadLab, LoadStages, LoadModes,
                LoadDraws, LoadCostumes, LoadMissions, LoadEvents, LoadShops, Item.Load);
        }
        catch (AggregateException faults) { ExceptionDispatchInfo.Throw(faults.InnerExceptions[0]); }
        Ready = true;
    }

    internal static List<Row> Read(string table) =>
        CsvReader.Read(table) is { Count: > 0 } rows ? rows : throw new TableException($"{table}.csv holds no rows");

    internal static List<T> Rows<T>(string table, Func<Row, T> read) => Read(table).ConvertAll(row => read(row));

    /// <summary>A row for each name; none may come twice.</summary>
    internal static Dictionary<K, T> Keyed<K, T>(string table, string column, Func<Row, T> read) where K : struct, Enum =>
        Keyed(table, column, static cell => cell.As<K>(), read);

    internal static Dictionary<K, T> Keyed<K, T>(string table, string column, Func<Cell, K> key, Func<Row, T> read) where K : notnull
    {
        var all = new Dictionary<K, T>();
        foreach (var row in Read(table))
            if (!all.TryAdd(key(row[column]), read(row)))
                throw new TableException(row, column, $"'{row[column]}' comes twice");
        return all;
    }

    /// <summary>Rows of one name are its levels, in file order; names may mix.</summary>
    static Dictionary<K, List<T>> Levels<K, T>(string table, Func<Cell, K> key, Func<Row, T> read) where K : notnull =>
        Levels(table, "이름", key, read);

    static Dictionary<K, List<T>> Levels<K, T>(string table, string column, Func<Cell, K> key, Func<Row, T> read) where K : notnull
    {
        var all = new Dictionary<K, List<T>>();
        foreach (var row in Read(table))
        {
            var name = key(row[column]);
            if (!all.TryGetValue(name, out var levels)) all[name] = levels = [];
            levels.Add(read(row));
        }
        return all;
    }

    /// <summary>Whoever asks for one of these names must find it.</summary>
    static Dictionary<K, T> Whole<K, T>(string table, K end, Dictionary<K, T> all) where K : struct, Enum
    {
        foreach (var name in Enum.GetValues<K>())
            if (Comparer<K>.Default.Compare(name, default) >= 0 && Comparer<K>.Default.Compare(name, end) < 0 && !all.ContainsKey(name))
                throw new TableException($"{table}.csv holds no row for '{name}'");
        return all;
    }

    /// <summary>Its rows are known by number: none may be missing.</summary>
    static List<T> Full<T>(string table, int count, List<T> rows) =>
        rows.Count >= count ? rows : throw new TableException($"{table}.csv ends after {rows.Count} rows, where {count} are needed");

    /// <summary>A list that one column counts and numbered columns hold.</summary>
    static T[] Numbered<T>(int count, Func<int, T> read)
    {
        var all = new List<T>();
        for (int k = 1; k <= count; k++) all.Add(read(k));
        return [.. all];
    }

    static StatInfo Stat(StatName stat, Cell cell) => new(stat, GetKind(stat) switch
    {
        Number.Kind.Int => (Number)(int)cell,
        Number.Kind.Double => (Number)(double)cell,
        _ => (Number)(float)cell,
    });

    /// <summary>Stage numbers are written from 1 and kept from 0.</summary>
    static int Stage(Row row) => (int)row["기준 스테이지"] - 1;
}
