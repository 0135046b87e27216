/*
 * Loads the summons and their levels and answers questions about element, level and copies.
 * LoadSummons fills summonInfoList first, because sorting the names looks up each element in it.
 * Levels are indexes into the lists of summonSkillInfoList, from 0. For the summon None the
 * lookups of info, element and level give null or ElementType.None instead of failing.
 */
using Skill;

namespace Single;

public partial class Logic
{
    public static Dictionary<Summon.Name, Summon.Info> summonInfoList { get; private set; } = [];
    /// <summary>By element, as the screens show them.</summary>
    public static List<Summon.Name> summonNameList { get; private set; } = [];
    public static Dictionary<Summon.Name, List<Summon.SkillInfo>> summonSkillInfoList { get; private set; } = [];

    static void LoadSummons()
    {
        summonInfoList = [];
        // TryAdd keeps the first row of a summon and ignores later ones with the same name. The
        // cells of those later rows are still read, so they must be readable too.
        foreach (var row in Read("SummonInfo"))
            summonInfoList.TryAdd(row["이름"].As<Summon.Name>(), new(
                element: row["속성"].As<Entity.ElementType>(),
                isLimitBreak: row["한계돌파"],
                isLimitBreakAtk: row["돌파 피해"],
                isLimitBreakPoint: row["돌파 포인트"],
                isLeaderSkill: row["리더 여부"],
                needBreakStone: row["필요 돌파석"],
                breakSkillRate: row["돌파 계수"],
                breakSkillSubRate: row["돌파 서브 계수"],
                breakSkillTime: row["돌파 스킬시간"],
                breakSkillCount: row["돌파 카운트"]));
        // The result isn't needed, since summonInfoList already holds this dictionary.
        Whole("SummonInfo", Summon.Name.NumOf, summonInfoList);
        // Sorts by the numeric value of the element enum, so reordering that enum reorders the
        // list. OrderBy is stable: summons of one element stay in the order in which the
        // dictionary yields them.
        summonNameList = [.. summonInfoList.Keys.OrderBy(GetSummonElement)];
        summonSkillInfoList = Whole("SummonLevelInfo", Summon.Name.NumOf, Levels("SummonLevelInfo", name => name.As<Summon.Name>(), row => new Summon.SkillInfo(
            coolTime: row["쿨타임"],
            damageRate: row["스킬 계수"],
            skillTime: row["스킬 지속시간"],
            skillCount: row["스킬 카운트"],
            skillSubRate: row["서브 계수"],
            skillSubRate2: row["서브 계수2"],
            skillSubCount: row["서브 카운트"],
            upgradeCount: row["필요 갯수"])));
    }

    /// <summary>
    /// Only None gives null; another name that the table lacks throws.
    /// </summary>
    public static Summon.Info? GetSummonInfo(Summon.Name summon) => summon == Summon.Name.None ? null : summonInfoList[summon];
    public static Entity.ElementType GetSummonElement(Summon.Name summon) =>
        GetSummonInfo(summon)?.element ?? Entity.ElementType.None;
    /// <summary>Dragons of light and darkness are rare and reckoned apart.</summary>
    public static bool IsChaosSummon(Summon.Name summon) =>
        GetSummonElement(summon) is Entity.ElementType.Light or Entity.ElementType.Dark;
    /// <summary>
    /// Builds a new list on each call, so the caller may change it without touching the tables.
    /// </summary>
    public static List<Summon.Name> GetElementSummonList(Entity.ElementType element) =>
        [.. summonInfoList.Keys.Where(summon => summonInfoList[summon].element == element)];

    /// <summary>
    /// The level may go up to GetMaxSummonLevel; one above it throws.
    /// </summary>
    public static Summon.SkillInfo? GetSummonSkillInfo(Summon.Name summon, int level) =>
        summon == Summon.Name.None || level < 0 ? null : summonSkillInfoList[summon][level];
    /// <summary>
    /// The highest valid level, unlike the GetMax methods for skills, which give the number of
    /// levels: 6 rows give 5 here.
    /// </summary>
    public static int GetMaxSummonLevel(Summon.Name summon) => summonSkillInfoList[summon].Count - 1;
    /// <summary>Copies from nothing to the last level.</summary>
    public static int GetMaxSummonCount(Summon.Name summon) => summonSkillInfoList[summon].Sum(level => level.upgradeCount);

    /// <summary>By how much the mage's passive skill raises the damage of such a dragon.</summary>
    public static float GetSummonAddDamagePer(Summon.Name summon)
    {
        // Light and Dark summons use one passive skill and all others another, so only one of the
        // two counts for a given summon.
        var skill = IsChaosSummon(summon) ? PassiveSkill.Name.SummonChaosDamage : PassiveSkill.Name.SummonNormalDamage;
        // The result is a fraction to add, not a percentage: a skillRate of 25 gives 0.25. A
        // negative level makes GetPassiveSkillData return null, and the bonus is then 0.
        return GetPassiveSkillData(skill, Data.SkillPassiveDictionary[skill]) is { } level ? level.skillRate * 0.01f : 0;
    }
}
