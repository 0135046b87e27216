using static Single.Logic;

namespace Scene;

public partial class Growth
{
    /// <summary>Sets of options to choose from, and tools on the bench.</summary>
    public const int OptionPresetCount = 3, LabToolMaxCount = 5;

    /// <summary>The accessory level that opens each option slot.</summary>
    public static readonly int[] AcceOptionLevelList =
        [1, 5, 10, 20, 30, 40, 50, 60, 70, 80, 90, 100, 125, 150, 175, 200, 240, 280, 320, 360, 400, 450, 500, 600];
    public static readonly int[] darkOptionLevelList = [1, 3, 5, 10, 15, 20, 25, 30, 35, 40, 50, 60, 70, 80, 90, 100, 110];
    // dice for a throw: by slot, of the pets by pet
    public static readonly int[] AcceOptionCostList = [1, 1, 2, 2, 3, 3, 4, 4, 5, 5, 6, 6, 7, 7, 8, 8, 9, 9, 10, 10, 11, 11, 12, 12];
    public static readonly int[] darkOptionCostList = [2, 2, 3, 3, 4, 4, 5, 5, 6, 6, 7, 7, 8, 8, 9, 9, 10];
    public static readonly int[] petOptionCostList = [2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16];
    public static readonly StatName[] destinyStatNameList = [StatName.DestinyDamage, StatName.DestinyDef, StatName.Health, StatName.Luck];

    /// <summary>Their signs.</summary>
    public static readonly Single.Item.Icon[] destinyIconList =
        [Single.Item.Icon.DestinyFlower, Single.Item.Icon.DestinyStar, Single.Item.Icon.DestinyHeart, Single.Item.Icon.DestinyClover];

    /// <summary>What an option raises.</summary>
    public static StatName ConvertStatName<T>(T option) where T : struct, Enum => StatOf(option);
}

public partial class Collection
{
    public static Single.Logic.StatName ConvertStatName(StatName stat) => StatOf(stat);
    public static StatInfo GetStatInfo(StatName stat, string value) => Single.Logic.GetStatInfo(ConvertStatName(stat), value);
}
