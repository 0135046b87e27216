namespace Single;

public partial class Logic
{
    /// <summary>`needExp` leads out of the level; the rest is what the player has in total one level higher.</summary>
    public sealed record LevelInfo(double needExp, StatInfo levelAddAtk, StatInfo levelDefHp, int statPoint);

    public static Dictionary<StatName, StatInfo> defaultPlayerStat { get; private set; } = [];
    public static List<LevelInfo> levelInfoList { get; private set; } = [];
    /// <summary>What a point of each ability grants.</summary>
    public static Dictionary<StatName, StatInfo> abilityDictionary { get; } = new()
    {
        [StatName.Wisdom] = new(StatName.PerWeaponAtk, 1f),
        [StatName.Agility] = new(StatName.PerAtkSpeed, 1f),
        [StatName.Health] = new(StatName.PerArmorHp, 1f),
        [StatName.Luck] = new(StatName.CriticalRate, 1f),
    };

    static void LoadPlayer()
    {
        defaultPlayerStat = Keyed<StatName, StatInfo>("DefaultPlayerStat", "스탯", row => Stat(row["스탯"].As<StatName>(), row["값"]));
        levelInfoList = [.. PlayerLevels("PlayerLevelInfo_1"), .. PlayerLevels("PlayerLevelInfo_2")];
    }

    /// <summary>Attack, hit points and ability points add up within one file.</summary>
    static List<LevelInfo> PlayerLevels(string table)
    {
        double atk = 0, hp = 0;
        int points = 0;
        return Rows(table, row => new LevelInfo(
            needExp: row["경험치"],
            levelAddAtk: new(StatName.DefAtk, atk += row["추가 공격력"]),
            levelDefHp: new(StatName.DefHp, hp += row["기초 HP"]),
            statPoint: points += row["스탯 포인트"]));
    }
}
