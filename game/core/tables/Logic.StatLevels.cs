/*
 * Turns tables of counters into lists of levels, each with the count it needs, the total value it
 * gives and a factor. LoadStatLevels only names the columns, and StatLevels does the reading. A
 * row whose count cell is empty becomes null there, and OfType drops it, so an empty cell in the
 * middle would move all later levels down by one index.
 */
namespace Single;

public partial class Logic
{
    /// <summary>Where a counter must stand for the level, what the player then has in total, and the factor that the popup shows.</summary>
    public sealed record StatLevel(long count, double value, int special);

    public static List<StatLevel> awakeLevelAtkList { get; private set; } = [];
    public static List<StatLevel> stageLevelHpList { get; private set; } = [];
    public static List<StatLevel> bingoLevelInfoList { get; private set; } = [];
    public static List<StatLevel> collectionLevelAtkList { get; private set; } = [];
    public static List<StatLevel> diaLevelAtkList { get; private set; } = [];
    public static List<StatLevel> summonLevelAtkList { get; private set; } = [];
    public static List<StatLevel> summonLevelHpList { get; private set; } = [];
    public static List<StatLevel> costumeLevelAtkList { get; private set; } = [];
    public static List<StatLevel> costumeLevelHpList { get; private set; } = [];

    static void LoadStatLevels()
    {
        awakeLevelAtkList = StatLevels("SkillAwakeInfo", "횟수", "피해 증가량(%)");
        stageLevelHpList = StatLevels("StageHpInfo", "스테이지", "스테이지 가호");
        bingoLevelInfoList = StatLevels("BingoDamageInfo", "티켓 사용량", "빙고 피해");
        collectionLevelAtkList = StatLevels("CollectionDamageInfo", "컬렉션 갯수", "컬렉션 피해(%)");
        diaLevelAtkList = StatLevels("DiaDamageInfo", "다이아 사용량", "보석 피해");
        // One file holds two independent lists side by side. Each has its own columns for count,
        // value and factor, so the default factor column, 증폭, is replaced in both calls.
        summonLevelAtkList = StatLevels("SummonStatInfo", "혼돈 돌파 횟수", "돌파 피해(%)", "혼돈 증폭");
        summonLevelHpList = StatLevels("SummonStatInfo", "일반 돌파 횟수", "돌파 가호(%)", "일반 증폭");
        // Both costume lists use the same count and factor columns, so their levels are reached
        // together and only the value differs.
        costumeLevelAtkList = StatLevels("CostumeLevelInfo", "돌파 횟수", "코스튬 피해");
        costumeLevelHpList = StatLevels("CostumeLevelInfo", "돌파 횟수", "코스튬 가호");
    }

    /// <summary>Two lists of different length may share a file: the shorter one ends in empty cells.</summary>
    static List<StatLevel> StatLevels(string table, string count, string value, string special = "증폭") =>
        [.. Rows(table, row => row[count].IsEmpty ? null : new StatLevel(row[count], row[value], row[special])).OfType<StatLevel>()];
}
