using System.Runtime.CompilerServices;
using Scene;

namespace Single;

public partial class Logic
{
    public static List<Growth.InteractInfo> InteractInfoList { get; private set; } = [];
    public static List<Growth.AcceInfo> AcceInfoList { get; private set; } = [];
    public static List<Growth.DarkInfo> DarkInfoList { get; private set; } = [];
    public static List<Growth.DestinyInfo> DestinyOptionList { get; private set; } = [];
    // by slot (of the pets: by pet), then by kind: the tiers that can be drawn
    public static List<Dictionary<Growth.AcceOption, StatInfo[]>> AcceOptionList { get; private set; } = [];
    public static List<Dictionary<Growth.DarkOption, StatInfo[]>> DarkOptionList { get; private set; } = [];
    public static List<Dictionary<Growth.PetOption, StatInfo[]>> PetOptionList { get; private set; } = [];
    // by kind: how often it comes, in a hundred
    public static double[] AcceOptionRates { get; private set; } = [];
    public static double[] DarkOptionRates { get; private set; } = [];
    public static double[] PetOptionRates { get; private set; } = [];

    static void LoadGrowth()
    {
        InteractInfoList = Rows("InteractInfo", row => new Growth.InteractInfo(
            addGold: row["골드 획득량"],
            addStone: row["강화석 획득량"],
            addExp: row["경험치 획득량"],
            interactAtk: row["교감 피해 증가(%)"],
            interactHp: row["교감 가호(%)"],
            multi: row["증폭"],
            equip:
            [
                new(Equipment.Equip.Weapon, Equipment.PieceL, row["필요 무기"]),
                new(Equipment.Equip.Armor, Equipment.PieceL, row["필요 방어구"]),
                new(Equipment.Equip.Hat, Equipment.PieceL, row["필요 모자"]),
                new(Equipment.Equip.Shoes, Equipment.PieceL, row["필요 신발"]),
            ]));
        AcceInfoList = Rows("AcceInfo", row => new Growth.AcceInfo(
            upgradeCost: row["강화 비용"],
            levelUpCost: row["승급 비용"],
            upgradeAddDamage: row["추가 대미지 증가"],
            addDamage: row["추가 대미지"],
            criDamage: row["치명타 피해(%)"]));
        DarkInfoList = Rows("DarkInfo", row => new Growth.DarkInfo(
            upgradeMaxCount: row["필요 경험치"],
            upgradeCost: row["강화 비용"],
            potentialDamage: row["다크스톤 피해 증가(%)"]));
        DestinyOptionList = Rows("DestinyInfo", row => new Growth.DestinyInfo(
            Stat: [.. Growth.destinyStatNameList.Zip(["운명 피해", "운명 가호", "체력", "행운"], (stat, column) => Stat(stat, row[column]))],
            Multiple: row["증폭"]));
        AcceOptionList = Options<Growth.AcceOption>("AcceOptionInfo", "슬롯", Growth.AcceOptionLevelList.Length);
        DarkOptionList = Options<Growth.DarkOption>("DarkOptionInfo", "슬롯", Growth.darkOptionLevelList.Length);
        AcceOptionRates = Rates("AcceOptionInfo");
        DarkOptionRates = Rates("DarkOptionInfo");
        PetOptionRates = Rates("BossPetOptionInfo");
    }

    /// <summary>These tables lie on their side: a row is a kind, a column a slot, and a cell lists the tiers.</summary>
    static List<Dictionary<K, StatInfo[]>> Options<K>(string table, string column, int slots) where K : struct, Enum
    {
        var rows = Read(table).Index().Select(row => (Kind: Unsafe.BitCast<int, K>(row.Index), Cells: row.Item)).ToArray();
        return [.. Enumerable.Range(1, slots).Select(slot => rows.ToDictionary(
            row => row.Kind, row => row.Cells[$"{column} {slot}"].List(tier => Stat(tier.Read(_ => StatOf(row.Kind)), tier))))];
    }

    static double[] Rates(string table) => [.. Rows(table, row => (double)row["등장 확률"])];

    public static int MaxAcceLevel => AcceInfoList.Count;
    public static int MaxDarkLevel => DarkInfoList.Count;
    public static int MaxInteractLevel => InteractInfoList.Count;
    public static int MaxDestinyCount => DestinyOptionList.Count - 1;
    public static int MaxAcceOptionCount => AcceOptionList.Count;
    public static int MaxDarkOptionCount => DarkOptionList.Count;

    public static Growth.AcceInfo GetAcceInfo(int level) => AcceInfoList[level];
    public static Growth.DarkInfo GetDarkInfo(int level) => DarkInfoList[level];
    public static Growth.InteractInfo GetInteractInfo(int level) => InteractInfoList[level];
    public static Growth.DestinyInfo GetDestinyInfo(int level) => DestinyOptionList[level];
    public static StatInfo GetDestinyStat(int index, int level) => DestinyOptionList[level].Stat[index];
    public static StatInfo[] GetAcceOption(int slot, Growth.AcceOption option) => AcceOptionList[slot][option];
    public static StatInfo[] GetDarkOption(int slot, Growth.DarkOption option) => DarkOptionList[slot][option];
    public static StatInfo[] GetBossPetOption(BossPet.Name pet, Growth.PetOption option) => PetOptionList[(int)pet][option];

    /// <summary>Each boss that falls leaves its pet.</summary>
    public static bool IsPetOpen(BossPet.Name pet) => (int)pet < Battle.GetStep(GameManager.Game.Boss, false, 0);
    /// <summary>The newest one.</summary>
    public static bool IsLastPet(BossPet.Name pet) => (int)pet + 1 == Battle.GetStep(GameManager.Game.Boss, false, 0);
}
