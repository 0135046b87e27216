using Skill;
using static Single.Data;

/// <summary>Most missions ask how far the player is, not what he does from now on.</summary>
public partial class Tutorial
{
    /// <summary>Progress that was shown is never taken back.</summary>
    public static void UpdateClearCount()
    {
        if (Now is { } row && Reached(row.mission) is var reached && reached > ClearCount) ClearCount = reached;
    }

    static int Reached(Mission mission) => mission switch
    {
        Mission.NextStage => AutoStageIndex > 0 ? 1 : 0,
        Mission.AddSkill => SkillActiveDictionary.Values.Any(level => level >= 0) ? 1 : 0,
        Mission.AutoBattle => IsAutoSkill ? 1 : 0,
        Mission.PartySummon => Team,
        Mission.PartyAllSummon => Team > 3 ? 1 : 0,
        Mission.AcceFirstGrade or Mission.AcceGrade => AcceLevel,
        Mission.GetAcceOption => AcceOption.optionList.Sum(set => set.Count(option => option != Scene.Growth.AcceOption.None)),
        Mission.UseAbilityPoint => abilityDictionary.Values.Sum(),
        Mission.WeaponUpgrade => equipAddDictionary.Values.Sum(slot => slot.level),
        Mission.InteractLevelUp => InteractLevel + 1,
        Mission.GetElementSkill => SkillSpecialDictionary[SpecialSkill.Name.Element] + 1,
        Mission.SkillLevelUp =>
            Grown(SkillActiveDictionary.Values) + Grown(SkillPassiveDictionary.Values) + Grown(SkillSpecialDictionary.Values),
        Mission.EndGuide => 1,
        Mission.DayMissionClear => dayMissionDic.Values.Count(day => day.clearCount > 0),
        Mission.StartJar => JarIndex >= 0 ? 1 : 0,
        Mission.UpgradeSummon => SummonDictionary.Values.Any(dragon => dragon.level > 0) ? 1 : 0,
        _ => Scene.Battle.GetStep(Scene.Battle.ModeOf(mission)), // of a side mode, or 0
    };

    static int Team => PartyDictionary[Scene.Party.Game.Stage1].summonList.Count(dragon => dragon >= 0);
    static int Grown(IEnumerable<int> levels) => levels.Count(level => level > 0);
}
