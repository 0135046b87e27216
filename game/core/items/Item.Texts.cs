namespace Single;

public partial class Item
{
    public static Type GetItemType(Name item) => ItemDictionary[item].itemType;
    public static int GetItemPriority(Name item) => ItemDictionary[item].priority;
    public static bool IsRateInfo(Name item) => ItemDictionary[item].isRateInfo;

    /// <summary>The player level that opens a level box; other items have none.</summary>
    public static string GetItemLevelString(Name item) =>
        item is >= Name.LevelBox1 and <= Name.LevelBox40 or >= Name.LevelBox41 and <= Name.LevelBox50 ? $"Lv{ItemDictionary[item].NeedCount}" : "";

    /// <summary>Shown short with a letter for its size; the others in full.</summary>
    public static bool IsUnitCount(Name item) => item is not (Name.Dia or Name.OptionToken or Name.SummonToken or Name.Coin or Name.LuckyCoin
        or Name.BreakStone or Name.BlackCoin or Name.CharmToken);
    public static bool IsUnitCount(Icon icon) => icon is Icon.Exp or Icon.DungeonAtk or Icon.DungeonHp;

    public static string ToStringCount(Name item, double num) => ToStringCount(IsUnitCount(item), num, false);
    public static string ToStringCount(Icon icon, double num) => ToStringCount(IsUnitCount(icon), num, false);
    public static string GetStringCount(Name item, bool expend) => ToStringCount(IsUnitCount(item), GetItemCount(item), expend);

    static string ToStringCount(bool unit, double num, bool expend) =>
        unit ? Tool.UnitToString(num, expend) : Tool.NumberToString(num);
}
