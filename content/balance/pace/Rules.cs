using Util.Static;

namespace Balance.Pace;

/// <summary>The tables as the player of the simulation needs them. Rows count from 0.</summary>
static class Rules
{
    static readonly Row[] Stages = [.. Enumerable.Range(1, 4).SelectMany(file => CsvReader.Read($"StageMonsterInfo_{file}"))];
    static readonly Row[] Levels = [.. CsvReader.Read("PlayerLevelInfo_1"), .. CsvReader.Read("PlayerLevelInfo_2")];

    public static readonly double[] MonsterHp = Grow(300, "HP"), MonsterAttack = Grow(10, "공격력");
    public static readonly double[] Gold = Column(Stages, "골드"), Stone = Column(Stages, "강화석");

    public static readonly double[] Experience = Column(Levels, "경험치");
    /// <summary>What somebody at that level has in total.</summary>
    public static readonly double[] LevelAttack = Total("추가 공격력"), LevelHp = Total("기초 HP"), Points = Total("스탯 포인트");

    public static readonly double[] BroochGold = [.. CsvReader.Read("AcceInfo").Select(row => 100.0 * row["강화 비용"] + (double)row["승급 비용"])];
    public static readonly double[] BroochDamage = Column("AcceInfo", "추가 대미지"), BroochCritical = Column("AcceInfo", "치명타 피해(%)");
    public static readonly double[] UpgradeStones = [.. Column("EquipLevelInfo", "비용").Select(cost => 10 * cost)];
    public static readonly double[] Weapon = Column("EquipInfo_Weapon", "무기 공격력"), Armor = Column("EquipInfo_Armor", "기본 HP");
    public static readonly double[] Hat = Column("EquipInfo_Hat", "공격속도 증가"), Combine = Column("EquipInfo_Weapon", "합성 갯수");
    public static readonly float Upgrade = CsvReader.Read("EquipInfo_Weapon")[0]["강화 계수"];

    public static double[] Column(string table, string column) => Column(CsvReader.Read(table), column);
    public static double[] Column(IEnumerable<Row> rows, string column) => [.. rows.Select(row => (double)row[column])];

    static double[] Grow(double value, string column) => [.. Stages.Select(row => value *= row[column])];

    /// <summary>Each of the two files adds up for itself.</summary>
    static double[] Total(string column)
    {
        double sum = 0;
        return [0, .. Levels.Select((row, level) => sum = (level == 500 ? 0 : sum) + (double)row[column])];
    }
}
