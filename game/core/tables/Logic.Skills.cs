/*
 * Loads the levels of active, passive and special skills and answers questions about them. Each
 * table becomes a dictionary from skill to a list of levels, where the index is the level, from 0.
 * The Get...Data methods turn the skill None and a negative level into null, so callers have to
 * handle null before they use a level. Costs reads the equipment that active and passive skills
 * ask for; special skills have an OpenCount instead.
 */
using Scene;
using Skill;
using Util.Static;

namespace Single;

public partial class Logic
{
    public static Dictionary<ActiveSkill.Name, List<ActiveSkill.Info>> skillActiveInfoList { get; private set; } = [];
    public static Dictionary<PassiveSkill.Name, List<PassiveSkill.Info>> skillPassiveInfoList { get; private set; } = [];
    public static Dictionary<SpecialSkill.Name, List<SpecialSkill.Info>> skillSpecialInfoList { get; private set; } = [];

    static void LoadSkills()
    {
        // Names in this table carry a suffix, so they go through Kind, which cuts it off and lets
        // the rows of one spell fall under one key. The other two tables hold the bare enum name.
        skillActiveInfoList = Whole("SkillActiveInfo", ActiveSkill.Name.NumOf, Levels("SkillActiveInfo", name => name.Read(Kind), row => new ActiveSkill.Info(
            coolCount: row["쿨카운트"],
            damageRate: row["스킬 계수"],
            skillTime: row["스킬 지속시간"],
            skillCount: row["스킬 카운트"],
            subRate: row["추가 계수"],
            subCount: row["추가 카운트"],
            haveStat: row["보유효과"],
            equip: Costs(row))));
        skillPassiveInfoList = Whole("SkillPassiveInfo", PassiveSkill.Name.NumOf, Levels("SkillPassiveInfo", name => name.As<PassiveSkill.Name>(), row => new PassiveSkill.Info(
            skillRate: row["스킬 계수"],
            skillTime: row["스킬 시간"],
            skillCount: row["스킬 카운트"],
            equip: Costs(row))));
        skillSpecialInfoList = Whole("SkillSpecialInfo", SpecialSkill.Name.NumOf, Levels("SkillSpecialInfo", name => name.As<SpecialSkill.Name>(), row =>
        {
            // One column, 쿨타임, serves both ways of cooling, and this flag decides which field gets
            // it. A cell of 12 becomes CoolCount 12 and CoolTime 0 when the flag is set, and
            // CoolCount 0 and CoolTime 12 when it isn't.
            bool counts = row["쿨 카운트 모드"];
            return new SpecialSkill.Info(
                IsCount: counts,
                CoolCount: counts ? row["쿨타임"] : 0,
                CoolTime: counts ? 0f : row["쿨타임"],
                SkillRate: row["스킬 계수"],
                SkillTime: row["스킬 시간"],
                SkillCount: row["스킬 카운트"],
                SubRate: row["서브 계수"],
                HaveStat: row["보유효과"],
                OpenCount: row["해금 카운트"]);
        }));
    }

    /// <summary>"Fire_3": what follows the kind only tells people the level.</summary>
    static ActiveSkill.Name Kind(string name) => Tool.ToEnum<ActiveSkill.Name>(name.Split('_')[0]);

    /// <summary>Cells such as "Weapon,3,1": slot, item, copies.</summary>
    static Equipment.InfoData[] Costs(Row row) => Numbered(row["필요 장비 종류"], k => row[$"장비{k}"].Read(text =>
    {
        // The cell needs three parts, since a shorter one fails at the index; parts after the
        // third are ignored.
        var parts = Tool.ConvertToArray(text);
        return new Equipment.InfoData(Tool.ToEnum<Equipment.Equip>(parts[0]), Tool.IntParse(parts[1]), Tool.IntParse(parts[2]));
    }));

    /// <summary>Null when it isn't learned, or has no such level.</summary>
    public static ActiveSkill.Info? GetActiveSkillData(ActiveSkill.Name skill, int level) =>
        skill == ActiveSkill.Name.None || level < 0 || level >= GetMaxActiveLevel(skill) ? null : skillActiveInfoList[skill][level];
    /// <summary>
    /// Null covers only None and negative levels. The level must be below GetMaxPassiveLevel,
    /// because the list throws on a higher one, whereas GetActiveSkillData gives null there.
    /// </summary>
    public static PassiveSkill.Info? GetPassiveSkillData(PassiveSkill.Name skill, int level) =>
        skill == PassiveSkill.Name.None || level < 0 ? null : skillPassiveInfoList[skill][level];
    /// <summary>
    /// As with passive skills, a level of GetMaxSpecialLevel or more throws instead of giving null.
    /// </summary>
    public static SpecialSkill.Info? GetSpecialSkillData(SpecialSkill.Name skill, int level) =>
        skill == SpecialSkill.Name.None || level < 0 ? null : skillSpecialInfoList[skill][level];

    /// <summary>
    /// The number of levels, not the highest one: a skill with 5 rows gives 5, and its levels run
    /// from 0 to 4. GetActiveSkillData tests for None before it calls this, so None isn't looked up
    /// there.
    /// </summary>
    public static int GetMaxActiveLevel(ActiveSkill.Name skill) => skillActiveInfoList[skill].Count;
    public static int GetMaxPassiveLevel(PassiveSkill.Name skill) => skillPassiveInfoList[skill].Count;
    public static int GetMaxSpecialLevel(SpecialSkill.Name skill) => skillSpecialInfoList[skill].Count;

    /// <summary>
    /// Water and Nature lead to a defence stat, the other three elements to a damage stat. Any
    /// other skill gives StatName.None, which the caller must expect.
    /// </summary>
    public static StatName GetActiveStatName(ActiveSkill.Name skill) => skill switch
    {
        ActiveSkill.Name.Water => StatName.WaterDef,
        ActiveSkill.Name.Nature => StatName.NatureDef,
        ActiveSkill.Name.Fire => StatName.FireDamage,
        ActiveSkill.Name.Dark => StatName.DarkDamage,
        ActiveSkill.Name.Light => StatName.LightDamage,
        _ => StatName.None,
    };

    public static StatName GetSpecialStatName(SpecialSkill.Name skill) =>
        skill == SpecialSkill.Name.Archer ? StatName.AdventDamage : StatName.None;
}
