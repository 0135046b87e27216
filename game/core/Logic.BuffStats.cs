using static Single.Data;

namespace Single;

/// <summary>
/// Counters that grow by playing open levels by themselves; the player claims them, and each grants a stat. A level's row is one
/// below it: row 0 says when level 1 opens and what it gives in total.
/// </summary>
public partial class Logic
{
    /// <summary>What a counter is called as a stat, how often it has counted, and its levels.</summary>
    sealed record Trained(StatName Stat, Func<long> Count, Func<List<StatLevel>> Levels)
    {
        public static readonly Dictionary<BuffStat, Trained> All = new()
        {
            [BuffStat.Awake] = new(StatName.AwakeDamage, () => TotalSkillCount, () => awakeLevelAtkList),
            [BuffStat.Stage] = new(StatName.StageDef, () => BestStageIndex + 1, () => stageLevelHpList),
            [BuffStat.Bingo] = new(StatName.BingoDamage, () => GetLogCount(DataLog.UseBingoToken), () => bingoLevelInfoList),
            [BuffStat.Collection] = new(StatName.CollectionDamage, () => TotalCollectionCount, () => collectionLevelAtkList),
            [BuffStat.Dia] = new(StatName.DiaDamage, () => GetLogCount(DataLog.UseDia), () => diaLevelAtkList),
            [BuffStat.SummonAtk] = new(StatName.SummonDamage, () => TotalSummonAtkLevel, () => summonLevelAtkList),
            [BuffStat.SummonHp] = new(StatName.SummonDef, () => TotalSummonHPLevel, () => summonLevelHpList),
            [BuffStat.CostumeAtk] = new(StatName.CostumeDamage, () => TotalAtkCostumeLevel, () => costumeLevelAtkList),
            [BuffStat.CostumeHp] = new(StatName.CostumeDef, () => TotalHpCostumeLevel, () => costumeLevelHpList),
        };
    }

    static List<StatLevel> LevelsOf(BuffStat type) => Trained.All.GetValueOrDefault(type)?.Levels() ?? [];
    public static StatName GetBuffStatName(BuffStat type) => Trained.All.GetValueOrDefault(type)?.Stat ?? StatName.None;
    public static long GetBuffStatCount(BuffStat type) => Trained.All.GetValueOrDefault(type)?.Count() ?? 0;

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
