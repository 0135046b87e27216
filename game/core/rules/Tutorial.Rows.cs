/// <summary>
/// What the guide asks for now. A mission that can't be done yet is passed over, and the doors behind it open all the same. Once it can be
/// done it comes back, while the current one only counts who falls.
/// </summary>
public partial class Tutorial
{
    static int Passed
    {
        get
        {
            if (!IsTutorialEnd && Logic.TutorialMissionList[Data.TutorialIndex] is var now && CanBeDone(now)
                && (now.mission != Mission.EnemyKill || Data.TutorialClearCount >= now.missionCount)) return -1;
            foreach (int row in Data.guidePassedList) if (CanBeDone(Logic.TutorialMissionList[row], whole: true)) return row;
            return -1;
        }
    }

    /// <summary>The row of the current mission.</summary>
    public new static int Index => Passed is >= 0 and var row ? row : Data.TutorialIndex;
    public static Info? Now => Index is var row && row < Logic.TutorialMissionList.Count ? Logic.TutorialMissionList[row] : null;

    /// <summary>How far the current mission is. What was passed over keeps no count of its own, unless it counts what is done from then on.</summary>
    public static int ClearCount
    {
        get => Passed is not (>= 0 and var row) ? Data.TutorialClearCount : Math.Max(Reached(Logic.TutorialMissionList[row].mission), Data.GuidePassedCount);
        set { if (Passed >= 0) Data.GuidePassedCount = value; else Data.TutorialClearCount = value; }
    }

    /// <summary>The current mission is done with.</summary>
    public static void GoOn()
    {
        int passed = Passed;
        ClearCount = 0;
        if (passed < 0) Data.TutorialIndex++; else Data.guidePassedList.Remove(passed);
        PassOver();
    }

    public static void PassOver()
    {
        for (; !IsTutorialEnd && !CanBeDone(Logic.TutorialMissionList[Data.TutorialIndex]); Data.TutorialIndex++)
        {
            Data.guidePassedList.Add(Data.TutorialIndex);
            Data.TutorialClearCount = 0;
        }
    }

    /// <summary>
    /// Skills can't go by themselves before there is one. And nobody waits for the next level, for gold or stones, or before a challenge that
    /// he has yet to grow for: the guide asks for what he has.
    /// </summary>
    /// <param name="whole">All of it at once: what comes back isn't gone again half way.</param>
    static bool CanBeDone(Info row, bool whole = false) => Reached(row.mission) >= row.missionCount || row.mission switch
    {
        Mission.AutoBattle => Data.SkillActiveDictionary.Values.Any(level => level >= 0),
        Mission.UseAbilityPoint => Logic.GetStatPoint(Data.PlayerLevel) >= row.missionCount,
        Mission.AcceGrade => whole ? Scene.Growth.CanReach(row.missionCount) : Scene.Growth.IsAcceReady,
        Mission.GetAcceOption => Scene.Growth.AcceOptionLevelList.Count(level => Data.AcceLevel >= level) >= row.missionCount,
        Mission.WeaponUpgrade => whole ? Scene.Equipment.CanReach(row.missionCount) : Scene.Equipment.IsForgeReady,
        var mission => Scene.Battle.ModeOf(mission) is not (>= 0 and var mode) || !Scene.Battle.IsTooHard(mode),
    };

    /// <summary>Where it can be done; None: here, beside the fight.</summary>
    public static SceneName ScreenOf(Mission mission) => mission switch
    {
        Mission.WeaponDraw or Mission.DrawSummon => SceneName.RandomShop,
        Mission.SetEquip or Mission.WeaponUpgrade => SceneName.Equipment,
        Mission.AddSkill or Mission.GetElementSkill or Mission.SkillLevelUp => SceneName.Skill,
        Mission.PartySummon or Mission.PartyAllSummon or Mission.UpgradeSummon => SceneName.SummonInfo,
        Mission.AcceFirstGrade or Mission.AcceGrade or Mission.GetAcceOption or Mission.InteractLevelUp => SceneName.Growth,
        Mission.UseAbilityPoint => SceneName.Mage,
        >= Mission.ClearTower and <= Mission.ClearStone or >= Mission.ClearAtkDungeon and <= Mission.ClearCoin => SceneName.Contents,
        Mission.DayMissionClear => SceneName.Mission,
        Mission.StartJar => SceneName.Jar,
        _ => SceneName.None,
    };
}
