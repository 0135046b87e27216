using Skill;

namespace Single.Manager;

/// <summary>Who has learned what. The fight reports what happens, and each report goes to the skills that it concerns.</summary>
public static partial class SkillManager
{
    static readonly Dictionary<Entity, Dictionary<PassiveSkill.Name, PassiveSkill>> PassiveSkillDic = [];
    static readonly Dictionary<Entity, Dictionary<SpecialSkill.Name, SpecialSkill>> SpecialSkillDic = [];
    static readonly Dictionary<Entity, LabItemSkill> LabItemSkillDic = [];
    static readonly Dictionary<PassiveSkill.Name, PassiveSkill> noPassive = [];
    static readonly Dictionary<SpecialSkill.Name, SpecialSkill> noSpecial = [];

    static Dictionary<PassiveSkill.Name, PassiveSkill>.ValueCollection Passives(Entity? of) =>
        (of != null && PassiveSkillDic.TryGetValue(of, out var all) ? all : noPassive).Values;
    static Dictionary<SpecialSkill.Name, SpecialSkill>.ValueCollection Specials(Entity? of) =>
        (of != null && SpecialSkillDic.TryGetValue(of, out var all) ? all : noSpecial).Values;
    static LabItemSkill? Item(Entity of) => LabItemSkillDic.GetValueOrDefault(of);

    /// <summary>At the end of a fight.</summary>
    public static void Clear()
    {
        PassiveSkillDic.Clear();
        SpecialSkillDic.Clear();
        LabItemSkillDic.Clear();
    }

    public static void SetPassiveSkill(CharacterEntity entity, Dictionary<PassiveSkill.Name, PassiveSkill> passive) =>
        PassiveSkillDic[entity] = passive;
    public static void SetSpecialSkill(CharacterEntity entity, Dictionary<SpecialSkill.Name, SpecialSkill> skill) =>
        SpecialSkillDic[entity] = skill;

    public static void SetLabItemSkill(CharacterEntity entity, LabItemSkill? skill)
    {
        if (skill == null) ResetLabItemSkill(entity);
        else LabItemSkillDic[entity] = skill;
    }

    public static void ResetPassiveSkill(CharacterEntity entity)
    {
        foreach (var skill in Passives(entity)) skill.RemoveCheck();
        if (PassiveSkillDic.TryGetValue(entity, out var all)) all.Clear();
    }

    public static void ResetSpecialSkill(CharacterEntity entity)
    {
        foreach (var skill in Specials(entity)) skill.RemoveCheck();
        if (SpecialSkillDic.TryGetValue(entity, out var all)) all.Clear();
    }

    public static void ResetLabItemSkill(CharacterEntity entity)
    {
        Item(entity)?.RemoveCheck();
        LabItemSkillDic.Remove(entity);
    }

    public static void RestartSpecialSkill(CharacterEntity entity)
    {
        foreach (var skill in Specials(entity)) skill.RestartCheck();
    }

    public static void RestartLabItemSkill(CharacterEntity entity) => Item(entity)?.RestartCheck();
}
