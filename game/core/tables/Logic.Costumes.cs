using Scene;
using Util.Static;

namespace Single;

public partial class Logic
{
    public static Dictionary<Mage.Skin, Mage.CostumeInfo> costumeInfo { get; private set; } = [];
    public static Dictionary<BossPet.Skin, BossPet.SkinInfo> bossPetSkinInfo { get; private set; } = [];
    /// <summary>The upgrade steps of all costumes and pet skins: the price, and the stat of either kind.</summary>
    public static List<(int cost, Dictionary<Mage.SkinStat, StatInfo> stats)> costumeStatList { get; private set; } = [];

    static void LoadCostumes()
    {
        costumeInfo = Keyed<Mage.Skin, Mage.CostumeInfo>("CostumeInfo", "이름", row => new(
            Menu: row["메뉴"],
            Grade: row["등급"],
            SkinStat: row["돌파 스탯"].As<Mage.SkinStat>(),
            Route: row["획득 경로"].As<Mage.SkinRoute>(),
            ID: row["ID"],
            BuyAble: row["상점 구매 가능"],
            AttackString: row["기본 공격"],
            AttackSfx: row["사운드"].Read(Enum.Parse<Sound.SFX>),
            MoveString: row["이동"],
            TeleportString: row["텔레포트"],
            HaveStat: OwnedStats(row, row["스탯 종류"])));
        costumeStatList = Rows("CostumeStatInfo", row => ((int)row["소모 돌파석"], new Dictionary<Mage.SkinStat, StatInfo>
        {
            [Mage.SkinStat.Wisdom] = Stat(StatName.Wisdom, row["지능"]),
            [Mage.SkinStat.Health] = Stat(StatName.Health, row["체력"]),
        }));
        bossPetSkinInfo = Whole("BossPetSkinInfo", BossPet.Skin.NumOf, Keyed<BossPet.Skin, BossPet.SkinInfo>("BossPetSkinInfo", "이름", row => new(
            SkinMenu: row["메뉴"],
            Grade: row["등급"],
            SkinStat: row["돌파 스탯"].As<Mage.SkinStat>(),
            BuyAble: row["상점 구매 가능"],
            HaveStat: OwnedStats(row, row["스탯 갯수"]),
            BuyCost: row["가격"],
            Route: row["획득 경로"].As<Mage.SkinRoute>(),
            DropRange: row["흡수 범위"])));
    }

    static StatInfo[] OwnedStats(Row row, int count) =>
        Numbered(count, k => Stat(row[$"보유 스탯{k}"].As<StatName>(), row[$"보유 스탯 값{k}"]));

    public static int MaxCostumeUpgrade => costumeStatList.Count;
    public static Mage.CostumeInfo GetCostumeInfo(Mage.Skin skin) => costumeInfo[skin];
}
