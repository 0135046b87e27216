/*
 * Loads monsters, chapters and stages, and works out what the player's bonuses make of gold,
 * stones and experience. The order in LoadStages matters: Chapters checks each monster's name
 * against monsterSpawnInfoList, and the list of stages is cut at the end of the last chapter.
 * Stages count from 0 across all chapters, so a stage number is an index into stageInfoList.
 */
using Util.Static;
using Game;

namespace Single;

public partial class Logic
{
    public static StageManager.ChapterInfo[] chapterInfoList { get; private set; } = [];
    public static GameManager.StageInfo[] stageInfoList { get; private set; } = [];
    public static Dictionary<string, Entity.DefStat> monsterSpawnInfoList { get; private set; } = [];
    public static Dictionary<string, Entity.ElementType> friendSpawnInfoList { get; private set; } = [];
    /// <summary>Gems for whoever has reached a stage.</summary>
    public static List<(int stage, int dia)> rankRewardInfo { get; private set; } = [];
    /// <summary>The stage or the upgrade level that opens a content.</summary>
    public static Dictionary<GameManager.Contents, (GameManager.OpenType type, int count)> contentsOpenInfo { get; private set; } = [];

    static void LoadStages()
    {
        rankRewardInfo = Rows("StageRankReward", row => (Stage(row), (int)row["다이아"]));
        // Has to be filled before Chapters runs, or Known would reject the monsters. Each field of
        // DefStat is set from the row, so the defaults written in that class don't reach a monster
        // loaded here.
        monsterSpawnInfoList = Keyed("MonsterSpawnInfo", "이름", name => (string)name, row => new Entity.DefStat
        {
            elementType = row["속성"].As<Entity.ElementType>(),
            defMaxHpRate = row["HP계수"],
            defAtkRate = row["공격계수"],
            defAts = row["공격속도"],
            defCriticalRate = row["치명타 확률"],
            defCriticalDamage = row["치명타 데미지"],
            defAccuracy = row["명중"],
            defEvasion = row["회피"],
            defGuardRate = row["가드"],
            defResistance = row["저항"],
            defSkillAccel = row["스킬 가속"],
            defAttackRange = row["사거리"],
            defMoveSpeed = row["이동속도"],
        });
        friendSpawnInfoList = Keyed("FriendSpawnInfo", "이름", name => (string)name, row => row["속성"].As<Entity.ElementType>());
        // The bound is counted up to Charm instead of a NumOf member, so a content placed after
        // Charm in the enum needs this expression changed too.
        contentsOpenInfo = Whole("ContentsOpenInfo", GameManager.Contents.Charm + 1, Keyed<GameManager.Contents, (GameManager.OpenType, int)>(
            "ContentsOpenInfo", "콘텐츠", row => (row["해금방식"].As<GameManager.OpenType>(), row["카운트"])));
        chapterInfoList = Chapters();
        // maxStage is an index, hence the + 1: if the last chapter ends at stage 99, 100 stages
        // are kept. Without any chapter, [^1] throws.
        stageInfoList = [.. StageStrengths().Take(chapterInfoList[^1].maxStage + 1)]; // beyond that nobody lives
    }

    /// <summary>Chapters follow each other without a gap.</summary>
    static StageManager.ChapterInfo[] Chapters()
    {
        // Runs along through the rows, so their order in the table decides the numbers. With 10
        // and 20 stages in the first two rows, the chapters cover 0 to 9 and 10 to 29.
        int next = 0;
        return [.. Rows("StageChapterInfo", row =>
        {
            int first = next, count = row["총 스테이지"];
            next += count;
            return new StageManager.ChapterInfo(
                elementType: row["속성"].As<Entity.ElementType>(),
                bgIndex: row["배경"],
                stageCount: count,
                minStage: first,
                maxStage: next - 1,
                normalMonsters: row["등장 몬스터"].List(Known),
                eliteMonster: Known(row["등장 정예"]),
                subBossMonsters: row["등장 보스"].List(Known),
                bossMonster: Known(row["등장 최종보스"]));
        })];
    }

    /// <summary>
    /// Gives the name back unchanged if such a monster is loaded and throws otherwise, so a
    /// misspelt name shows up while loading and not when the monster should appear.
    /// </summary>
    static string Known(Cell monster) => monster.Read(static name =>
        monsterSpawnInfoList.ContainsKey(name) ? name : throw new ArgumentException($"MonsterSpawnInfo.csv knows no '{name}'"));

    /// <summary>Each row multiplies the strength of the stage before it, through all four files.</summary>
    static GameManager.StageInfo[] StageStrengths()
    {
        // Both values live outside the row function and so carry on from one file to the next; the
        // files must be read in the order 1 to 4. The first row multiplies too: with HP cells of
        // 1.5 and 2, the first two stages have 450 and 900.
        double hp = 300, atk = 10;
        return [.. Enumerable.Range(1, 4).SelectMany(file => Rows($"StageMonsterInfo_{file}", row => new GameManager.StageInfo(
            monsterHp: hp *= (float)row["HP"],
            monsterAtk: atk *= (float)row["공격력"],
            exp: row["경험치"],
            gold: row["골드"],
            stone: row["강화석"],
            equipTicket: row["소환권"])))];
    }

    /// <summary>
    /// The bonus is taken from playerMainStat at the moment of the call, so pass the plain amount,
    /// not one already raised.
    /// </summary>
    public static double GetLastGold(double gold) => Raised(gold, playerMainStat.addGoldRate);
    public static double GetLastStone(double stone) => Raised(stone, playerMainStat.addStoneRate);
    public static double GetLastExp(double exp) => Raised(exp, playerMainStat.addExpRate);

    /// <summary>
    /// The percentage comes on top of the amount, and fractions are dropped: 101 with 50 percent is
    /// 151.5 and gives 151.
    /// </summary>
    static double Raised(double amount, float percent) => Math.Floor((1 + percent * 0.01f) * amount);
}
