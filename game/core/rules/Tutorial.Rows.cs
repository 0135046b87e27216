/// <summary>
/// What the guide asks for now. A mission that can't be done yet is passed over, and the doors behind it open all the same; as soon as it
/// can be done it comes first.
/// </summary>
public partial class Tutorial
{
    static int Passed
    {
        get
        {
            foreach (int row in Data.guidePassedList) if (CanBeDone(Logic.TutorialMissionList[row].mission)) return row;
            return -1;
        }
    }

    /// <summary>The row of the current mission.</summary>
    public new static int Index => Passed is >= 0 and var row ? row : Data.TutorialIndex;
    public static Info? Now => Index is var row && row < Logic.TutorialMissionList.Count ? Logic.TutorialMissionList[row] : null;

    public static int ClearCount
    {
        get => Passed >= 0 ? Data.GuidePassedCount : Data.TutorialClearCount;
        set { if (Passed >= 0) Data.GuidePassedCount = value; else Data.TutorialClearCount = value; }
    }

    static void GoOn()
    {
        int passed = Passed;
        ClearCount = 0;
        if (passed < 0) Data.TutorialIndex++; else Data.guidePassedList.Remove(passed);
    }

    /// <summary>True when there was something to pass over.</summary>
    static bool PassOver()
    {
        int from = Data.TutorialIndex;
        for (; !IsTutorialEnd && !CanBeDone(Logic.TutorialMissionList[Data.TutorialIndex].mission); Data.TutorialIndex++)
        {
            Data.guidePassedList.Add(Data.TutorialIndex);
            Data.TutorialClearCount = 0;
        }
        return Data.TutorialIndex > from;
    }

    /// <summary>Skills can't go by themselves before there is one.</summary>
    static bool CanBeDone(Mission mission) => mission != Mission.AutoBattle || Data.SkillActiveDictionary.Values.Any(level => level >= 0);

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
