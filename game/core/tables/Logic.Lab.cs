using Scene;

namespace Single;

public partial class Logic
{
    /// <summary>By grade: the stat, the crystals from taking it apart, the record that it asks for.</summary>
    public static List<(StatInfo stat, int crystal, int record)> LabToolInfoList { get; private set; } = [];
    public static List<Growth.LabLevelInfo> LabLevelInfoList { get; private set; } = [];
    public static List<Growth.LabItemInfo> LabItemInfoList { get; private set; } = [];
    public static Growth.LabItemLevelInfo LabItemLevelInfo { get; private set; } = new([], [], [], []);

    static void LoadLab()
    {
        LabToolInfoList = Rows("LabToolInfo", row => (Stat(StatName.LabDef, row["연구소 가호"]), (int)row["분해 결정"], (int)row["최고 기록"]));
        LabLevelInfoList = Rows("LabLevelInfo", row =>
        {
            var equip = row["재료 부위"].As<Equipment.Equip>();
            return new Growth.LabLevelInfo(
                TotalLevel: row["등급 총합"],
                Stat: Stat(StatName.LabDamage, row["연구소 피해"]),
                EquipCost: [new(equip, Equipment.PieceU, row["재료 갯수"]), new(equip, Equipment.BetterU, row["재료 갯수"])]);
        });
        LabItemInfoList = Rows("LabItemInfo", row => new Growth.LabItemInfo(
            Grade: row["등급"],
            SkillIndex: row["스킬 번호"],
            SkillRate: row["스킬 계수"],
            SkillTime: row["스킬 시간"],
            SkillCount: row["스킬 카운트"]));

        var levels = Read("LabItemLevelInfo");
        // a side ends where its material is negative
        var damage = levels.Where(row => row["피해 재료"] >= 0);
        var hp = levels.Where(row => row["가호 재료"] >= 0);
        LabItemLevelInfo = new(
            DamageCost: [.. damage.Select(row => (int)row["피해 재료"])],
            Damage: [.. damage.Select(row => Stat(StatName.InventionDamage, row["피해 계수"]))],
            HpCost: [.. hp.Select(row => (int)row["가호 재료"])],
            Hp: [.. hp.Select(row => Stat(StatName.InventionDef, row["가호 계수"]))]);
    }

    public static int MaxLabLevel => LabLevelInfoList.Count;
    public static int MaxLabItemCount => LabItemInfoList.Count;
}
