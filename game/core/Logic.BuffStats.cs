using static Single.Data;

namespace Single;

/// <summary>
/// Counters that grow by playing open levels by themselves; the player claims them, and each grants a stat. A level's row is one
/// below it: row 0 says when level 1 opens and what it gives in total.
/// </summary>
public partial class Logic
{
    static List<StatLevel> LevelsOf(BuffStat type) => type switch
    {
        BuffStat.Awake => awakeLevelAtkList,
        BuffStat.Stage => stageLevelHpList,
        BuffStat.Bingo => bingoLevelInfoList,
        BuffStat.Collection => collectionLevelAtkList,
        BuffStat.Dia => diaLevelAtkList,
        BuffStat.SummonAtk => summonLevelAtkList,
        BuffStat.SummonHp => summonLevelHpList,
        BuffStat.CostumeAtk => costumeLevelAtkList,
        BuffStat.CostumeHp => costumeLevelHpList,
        _ => [],
    };

    public static StatName GetBuffStatName(BuffStat type) => type switch
    {
        BuffStat.Awake => StatName.AwakeDamage,
        BuffStat.Stage => StatName.StageDef,
        BuffStat.Bingo => StatName.BingoDamage,
        BuffStat.Collection => StatName.CollectionDamage,
        BuffStat.Dia => StatName.DiaDamage,
        BuffStat.SummonAtk => StatName.SummonDamage,
        BuffStat.SummonHp => StatName.SummonDef,
        BuffStat.CostumeAtk => StatName.CostumeDamage,
        BuffStat.CostumeHp => StatName.CostumeDef,
        _ => StatName.None,
    };

    public static long GetBuffStatCount(BuffStat type) => type switch
    {
        BuffStat.Awake => TotalSkillCount,
        BuffStat.Stage => BestStageIndex + 1,
        BuffStat.Bingo => GetLogCount(DataLog.UseBingoToken),
        BuffStat.Collection => TotalCollectionCount,
        BuffStat.Dia => GetLogCount(DataLog.UseDia),
        BuffStat.SummonAtk => TotalSummonAtkLevel,
        BuffStat.SummonHp => TotalSummonHPLevel,
        BuffStat.CostumeAtk => TotalAtkCostumeLevel,
        BuffStat.CostumeHp => TotalHpCostumeLevel,
        _ => 0,
    };

    public static int GetStatMaxLevel(BuffStat type) => LevelsOf(type).Count;
    public static bool IsStatMaxLevel(BuffStat type) => StatLevelDictionary[type] >= GetStatMaxLevel(type);
    public static long GetStatLevelCount(BuffStat type, int level) => level < 0 ? 0 : LevelsOf(type)[level].count;
    public static int GetStatSpecial(BuffStat type, int level) =>
        level >= 0 && level < GetStatMaxLevel(type) ? LevelsOf(type)[level].special : 0;

    /// <summary>Null past the last level.</summary>
    public static StatInfo? GetStatLevelInfo(BuffStat type, int level) => level >= GetStatMaxLevel(type) ? null
        : new(GetBuffStatName(type), level < 0 ? 0.0 : LevelsOf(type)[level].value);

    /// <summary>Since the claimed level.</summary>
    public static long GetStatExp(BuffStat type) =>
        GetBuffStatCount(type) - GetStatLevelCount(type, StatLevelDictionary[type] - 1);

    /// <summary>From the claimed level to the next; -1 when there is none.</summary>
    public static long GetStatMaxExp(BuffStat type) => IsStatMaxLevel(type) ? -1
        : GetStatLevelCount(type, StatLevelDictionary[type]) - GetStatLevelCount(type, StatLevelDictionary[type] - 1);

    /// <summary>The level that may be claimed now.</summary>
    public static int GetStatNextLevel(BuffStat type)
    {
        int level = StatLevelDictionary[type];
        long count = GetBuffStatCount(type);
        while (level < GetStatMaxLevel(type) && count >= GetStatLevelCount(type, level)) level++;
        return level;
    }
}
