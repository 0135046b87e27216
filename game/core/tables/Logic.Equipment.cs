using Util.Static;
using Scene;
using static Scene.Equipment;

namespace Single;

public partial class Logic
{
    /// <summary>Stones for one upgrade step at each level.</summary>
    public static List<double> EquipExpInfoList { get; private set; } = [];
    public static Dictionary<Equip, Equipment.Info[]> equipDictionary { get; private set; } = [];
    public static Dictionary<Equip, TranscendInfo[]> equipTranscendDictionary { get; private set; } = [];
    public static Dictionary<Charm.Type, Charm.Info[]> charmDictionary { get; private set; } = [];
    public static Dictionary<Collection.Name, Collection.Info[]> collectionDictionary { get; private set; } = [];

    static void LoadEquipment()
    {
        EquipExpInfoList = Rows("EquipLevelInfo", row => (double)row["비용"]);
        equipDictionary = new()
        {
            [Equip.Weapon] = Equips("EquipInfo_Weapon", StatName.DefWeaponAtk, "무기 공격력", grows: true),
            [Equip.Armor] = Equips("EquipInfo_Armor", StatName.DefArmorHp, "기본 HP", grows: true),
            [Equip.Hat] = Equips("EquipInfo_Hat", StatName.PerAtkSpeed, "공격속도 증가", grows: false),
            [Equip.Shoes] = Equips("EquipInfo_Shoes", StatName.PerSpeed, "이동속도 증가", grows: false),
        };
        equipTranscendDictionary = new()
        {
            [Equip.Weapon] = Transcends(Equip.Weapon, StatName.TranscendDamage, "초월 피해"),
            [Equip.Armor] = Transcends(Equip.Armor, StatName.TranscendDef, "초월 가호"),
        };
        charmDictionary = new()
        {
            [Charm.Type.Ring] = Charms("CharmInfo_Ring", StatName.CharmDamage, "장신구 피해", StatName.Wisdom, "지능"),
            [Charm.Type.Necklace] = Charms("CharmInfo_Necklace", StatName.CharmDef, "장신구 가호", StatName.Health, "건강"),
        };
        var (rings, necklaces) = (charmDictionary[Charm.Type.Ring].Length, charmDictionary[Charm.Type.Necklace].Length);
        if (rings != necklaces) throw new TableException($"CharmInfo_Ring.csv holds {rings} rows and CharmInfo_Necklace.csv {necklaces}: there is one of each");
        collectionDictionary = Whole("CollectionInfo", Collection.Name.J + 1, Levels("CollectionInfo", "컬렉션 종류", name => name.As<Collection.Name>(), row => new Collection.Info(
            statName: row["스탯"].As<Collection.StatName>(),
            stat: Stat(Collection.ConvertStatName(row["스탯"].As<Collection.StatName>()), row["스탯 값"]),
            equip: Numbered(row["장비 종류"], k => new InfoData(row[$"장비{k} 부위"].As<Equip>(), row[$"장비{k} 번호"], row[$"장비{k} 갯수"])))))
            .ToDictionary(levels => levels.Key, levels => levels.Value.ToArray());
    }

    static Equipment.Info[] Equips(string table, StatName stat, string column, bool grows) => [.. Full(table, Equipment.PieceW + 1, Rows(table, row =>
    {
        int copies = row["합성 갯수"];
        var main = Stat(stat, row[column]);
        var more = Numbered(row["옵션 종류"], k => Stat(row[$"{k}옵션"].As<StatName>(), row[$"{k}옵션 값"]));
        return grows ? new MainInfo(copies, main, more, row["강화 계수"]) : new Equipment.Info(copies, main, more);
    }))];

    static TranscendInfo[] Transcends(Equip equip, StatName stat, string column) => [.. Rows("EquipTranscendInfo", row => new TranscendInfo(
        transcendInfo: Stat(stat, row[column]),
        transcendCost: Numbered(row["필요 장비 종류"], k => row[$"장비{k}"].Read(text =>
        {
            var parts = Tool.ConvertToArray(text);
            return new InfoData(equip, Tool.IntParse(parts[0]), Tool.IntParse(parts[1]));
        }))))];

    static Charm.Info[] Charms(string table, StatName main, string mainColumn, StatName more, string moreColumn) => [.. Rows(table, row => new Charm.Info(
        grade: row["등급"].As<Item.Grade>(),
        combineCount: row["합성 갯수"],
        defaultInfo: Stat(main, row[mainColumn]),
        addInfo: Stat(more, row[moreColumn])))];

    public static int MaxEquipLevel => EquipExpInfoList.Count;
    public static double GetEquipCost(int level) => EquipExpInfoList[Math.Max(0, level)];
}
