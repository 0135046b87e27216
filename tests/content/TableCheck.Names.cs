using Util.Static;

namespace Tests.Content;

/// <summary>Whatever the code can name has its row, once.</summary>
static partial class TableCheck
{
    static void Names()
    {
        All<Single.Logic.StatName>("DefaultPlayerStat", "스탯", "DefAtk", "DefHp", "DefAtkSpeed", "DefSpeed", "AttackRange");
        All<Single.Item.Name>("ItemInfo", "이름");
        All<Summon.Name>("SummonInfo", "이름");
        All<GameManager.Contents>("ContentsOpenInfo", "콘텐츠");
        All<Scene.Shop.ProductItem>("StoreProductInfo", "이름");
        All<Scene.Shop.ShopItem>("ShopItemInfo", "이름");
        // whoever has nothing left to upgrade starts the day with these two done
        All<Scene.Mission.Name>("MissionDayInfo", "임무", "EquipUpgrade", "AcceUpgrade", "DayClear");
        Ordered<Scene.Mage.Skin>("CostumeInfo");
        Ordered<BossPet.Skin>("BossPetSkinInfo");
    }

    /// <summary>A row for each of these members, or for every one.</summary>
    static void All<T>(string table, string column, params string[] needed) where T : struct, Enum
    {
        var missing = (needed.Length > 0 ? needed : Members.Of<T>().Select(member => $"{member}").Where(name => name != "None")).ToHashSet();
        var seen = new HashSet<string>();
        foreach (var row in CsvReader.Read(table))
        {
            if (!seen.Add(row[column])) Fault(row, column, $"'{row[column]}' comes twice");
            missing.Remove(row[column]);
        }
        faults.AddRange(missing.Select(name => $"{table}.csv: no row for {name}"));
    }

    /// <summary>What is owned of these is saved by position.</summary>
    static void Ordered<T>(string table) where T : struct, Enum
    {
        All<T>(table, "이름");
        foreach (var (row, member) in CsvReader.Read(table).Zip(Members.Of<T>()))
            if (row["이름"].ToString() != $"{member}") Fault(row, "이름", $"'{member}' stands here in every saved game");
    }
}
