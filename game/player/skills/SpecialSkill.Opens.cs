using static Single.Data;

namespace Skill;

/// <summary>Each special skill grows with something else that the player does.</summary>
public partial class SpecialSkill
{
    /// <summary>How far the player has come with it.</summary>
    public static int GetOpenCount(Name skill) => skill switch
    {
        Name.Hammer => SkillPassiveDictionary.Values.Where(level => level >= 0).Sum(),
        Name.Teleport => PlayerLevel + 1,
        Name.Element => InteractLevel,
        Name.Sweep => Single.Logic.TotalCollectionCount,
        Name.Heal => StatLevelDictionary[Single.Logic.BuffStat.Stage],
        Name.BigBang => Scene.Equipment.IsTranscendOpen ? equipAddDictionary.Values.Sum(slot => slot.transcend + 1) : -1,
        Name.Archer => PoorerCharm(),
        _ => 0,
    };

    /// <summary>The best ring or the best necklace, whichever is worse. Without any ring the necklace counts alone, but not the other way round.</summary>
    static int PoorerCharm()
    {
        int least = -1;
        foreach (var charms in charmDictionary.Values)
        {
            int best = charms.countList.FindLastIndex(count => count >= 0);
            least = least < 0 ? best : Math.Min(least, best);
        }
        return least;
    }

    public static bool IsOpenSkill(Name skill, int level) =>
        level < Single.Logic.GetMaxSpecialLevel(skill) && GetOpenCount(skill) >= Single.Logic.GetSpecialSkillData(skill, level)!.OpenCount;
}
