/*
 * Describes what skills, summons and lab items do, by reading their values at a level from Logic
 * and putting them into a text. Active, passive and special skills use formats from the info table
 * through Described; summons and lab items use sentences. The values are handed over by position,
 * so their order here and the places in the texts must change together. Most values are coloured
 * by Hot or HotPercent before they go in.
 */
using Skill;
using static Tool;

namespace Single;

/// <summary>What spells, dragons and inventions do, with their values at a level.</summary>
public partial class Word
{
    static string Hot(float value) => Hot(NumberToString(value, -1));
    static string Hot(int value) => Hot(NumberToString(value));
    static string HotPercent(float value) => Hot(Percent(value));
    /// <summary>
    /// Takes the same kind of key as Titled, but reads the description table. A format may leave
    /// values unused, yet a place beyond the last value makes string.Format throw, so a new value
    /// belongs at the end.
    /// </summary>
    static string Described(string key, params object[] values) => string.Format(GetWordDis(ToEnum<Info>(key)), values);

    /// <summary>What grows by a source that counts on top of all others: the mage's whole attack, or his whole health.</summary>
    static string Raised(Logic.StatName source) =>
        GetStatName(source is Logic.StatName.WaterDef or Logic.StatName.NatureDef ? Logic.StatName.Hp : source == Logic.StatName.None ? source : Logic.StatName.Atk);

    /// <summary>
    /// The format gets seven values, places 0 to 6: the stat's name is at 5 and its amount at 6.
    /// The step in the key lets the wording change as the level rises.
    /// </summary>
    public static string GetActiveSkillDis(ActiveSkill.Name skill, int level)
    {
        var info = Logic.GetActiveSkillData(skill, level)!;
        return Described($"Active_{skill}_{ActiveSkill.GetSkillStep(level) + 1}",
            HotPercent(info.damageRate), Hot(info.skillTime), Hot(info.skillCount), HotPercent(info.subRate), Hot(info.subCount),
            Raised(Logic.GetActiveStatName(skill)), Hot(NumberToString(info.haveStat)));
    }

    /// <summary>
    /// One text serves all levels here; only the three values change.
    /// </summary>
    public static string GetPassiveSkillDis(PassiveSkill.Name skill, int level)
    {
        var info = Logic.GetPassiveSkillData(skill, level)!;
        return Described($"Passive_{skill}", HotPercent(info.skillRate), Hot(info.skillTime), Hot(info.skillCount));
    }

    /// <summary>
    /// Six values, so the stat's name is at place 4 and its amount at 5, one earlier than for
    /// active skills.
    /// </summary>
    public static string GetSpecialSkillDis(SpecialSkill.Name skill, int level)
    {
        var info = Logic.GetSpecialSkillData(skill, level)!;
        // how far he dashes is no share
        return Described($"Special_{skill}", skill == SpecialSkill.Name.Teleport ? Hot(info.SkillRate) : HotPercent(info.SkillRate), Hot(info.SkillTime), Hot(info.SkillCount), HotPercent(info.SubRate),
            Raised(Logic.GetSpecialStatName(skill)), Hot(NumberToString(info.HaveStat)));
    }

    /// <summary>What opens a level of it, and how far the player has come.</summary>
    public static string GetSpecialSkillOpenDis(SpecialSkill.Name skill, int level)
    {
        // The first level of these two is told in a fixed sentence without a count, and returns
        // before any skill data is read.
        switch (skill, level)
        {
            case (SpecialSkill.Name.BigBang, 0): return GetSentence(Sentence.AllEquipCraft);
            case (SpecialSkill.Name.Element, 0): return GetSentence(Sentence.OpenInteract);
        }
        int count = Logic.GetSpecialSkillData(skill, level)!.OpenCount;
        // For Archer the number stands for an item grade, so it is shown as the grade's name, or
        // as a dash below 0. Goal and progress both pass through here and so read alike.
        string Shown(int many) => skill != SpecialSkill.Name.Archer ? NumberToString(many) : many < 0 ? "–" : $"{(Item.Grade)many}";
        string goal = Shown(count), progress = $"({Shown(SpecialSkill.GetOpenCount(skill))} / {goal})";
        // The colour follows IsOpenSkill and not a comparison of the two shown numbers.
        var color = Resource.GetEnableColor(SpecialSkill.IsOpenSkill(skill, level));
        return GetSplitDis(ToEnum<Sentence>($"SpecialOpen_{skill}"), Hot(goal), GetColorString(progress, color));
    }

    public static string GetSummonSkillDis(Summon.Name summon, int level, bool isLimit)
    {
        var info = Logic.GetSummonSkillInfo(summon, level)!;
        // The addition is a factor on the rate: a rate of 200 with .5 more gives 200(+100)%.
        // Without an addition only 200% is shown.
        float rate = info.GetDamageRate(isLimit), more = Logic.GetSummonAddDamagePer(summon);
        string damage = NumberToString(rate, 0) + (more > 0 ? $"(+{NumberToString(more * rate, 0)})%" : "%");
        // the dragon of light names another value there, which is no share
        string sub = summon == Summon.Name.Light_DragonPet ? NumberToString(info.skillSubRate, -1) : Percent(info.skillSubRate);
        // The sentence is chosen by the summon's step at this level, so a level that reaches a new
        // step may change the wording as well as the values.
        return GetSplitDis(ToEnum<Sentence>(Summon.GetName(summon, Summon.GetStep(level))), Hot(damage), Hot(info.skillCount), Hot(info.skillTime), Hot(sub),
            Hot(info.skillSubCount), HotPercent(info.skillSubRate2));
    }

    /// <summary>What it gives as the leader once its limit is broken. Nothing for those that have none.</summary>
    public static string? GetSummonLeaderSkillDis(Summon.Name summon) => Logic.GetSummonInfo(summon) is { isLimitBreak: true } info
        ? GetSplitDis(ToEnum<Sentence>($"Break_{summon}"),
            HotPercent(info.breakSkillRate), HotPercent(info.breakSkillSubRate), Hot(info.breakSkillTime), Hot(info.breakSkillCount))
        : null;

    /// <summary>
    /// The caller chooses the colour of the values, in place of the usual yellow.
    /// </summary>
    public static string GetLabItemDis(int index, Ink color)
    {
        var info = Logic.LabItemInfoList[index];
        // A lab item that is no skill only raises a stat, so it is told as a stat line, and the
        // colour isn't used.
        if (!info.IsSkill) return GetStatLine(Scene.Growth.GetLabItemStat(index));
        return GetSplitDis(ToEnum<Sentence>($"Lab_Item{index + 1}"), GetColorString(Percent(info.SkillRate), color),
            GetColorString(NumberToString(info.SkillTime, -1), color), GetColorString(NumberToString(info.SkillCount), color));
    }
}
