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
            if (!IsTutorialEnd && Logic.TutorialMissionList[Data.TutorialIndex] is var now && CanBeDone(now, Data.TutorialClearCount)
                && (now.mission != Mission.EnemyKill || Data.TutorialClearCount >= now.missionCount)) return -1;
            int at = Data.guidePassedList.FindIndex(IsReached); // a reward that waits comes first
            if (at < 0) at = Data.guidePassedList.FindIndex(CanComeBack);
            return at < 0 ? -1 : Data.guidePassedList[at];
        }
    }

    static bool IsReached(int passed) => CountOf(passed) >= Logic.TutorialMissionList[passed].missionCount;
    static bool CanComeBack(int passed) => CanBeDone(Logic.TutorialMissionList[passed], CountOf(passed));

    /// <summary>The row of the current mission.</summary>
    public new static int Index => Passed is >= 0 and var row ? row : Data.TutorialIndex;
    public static Info? Now => Index is var row && row < Logic.TutorialMissionList.Count ? Logic.TutorialMissionList[row] : null;

    /// <summary>How far the current mission is.</summary>
    public static int ClearCount
    {
        get => Passed is >= 0 and var row ? CountOf(row) : Data.TutorialClearCount;
        set { if (Passed is >= 0 and var row) Data.guidePassedCounts[row] = value; else Data.TutorialClearCount = value; }
    }

    /// <summary>How far one is that was passed over.</summary>
    static int CountOf(int passed) => Math.Max(Reached(Logic.TutorialMissionList[passed].mission), Data.guidePassedCounts.GetValueOrDefault(passed));

    /// <summary>This row is done with.</summary>
    public static void GoOn(int row)
    {
        if (row == Data.TutorialIndex)
        {
            Data.TutorialIndex++;
            Data.TutorialClearCount = 0;
        }
        else
        {
            Data.guidePassedList.Remove(row);
            Data.guidePassedCounts.Remove(row);
        }
        PassOver();
    }

    public static void PassOver()
    {
        // what came back stays until it is done, whatever else can be done by then
        if (Passed is >= 0 and var back && Data.guidePassedList.Remove(back)) Data.guidePassedList.Insert(0, back);
        for (; !IsTutorialEnd && !CanBeDone(Logic.TutorialMissionList[Data.TutorialIndex], Data.TutorialClearCount); Data.TutorialIndex++)
        {
            Data.guidePassedList.Add(Data.TutorialIndex);
            if (Data.TutorialClearCount > 0) Data.guidePassedCounts[Data.TutorialIndex] = Data.TutorialClearCount;
            Data.TutorialClearCount = 0;
        }
    }

    /// <summary>
    /// Skills can't go by themselves before there is one. And nobody waits for the next level, for gold, stones, gems or dice, or before a
    /// challenge that he has yet to grow for: the guide asks for what he has. All of it at once, or it would be gone half way.
    /// </summary>
    /// <param name="done">How far it is already.</param>
    static bool CanBeDone(Info row, int done) => Math.Max(done, Reached(row.mission)) >= row.missionCount || row.mission switch
    {
        Mission.WeaponDraw => Scene.RandomShop.CanDraw(Scene.RandomShop.Menu.Equip, row.missionCount - done),
        Mission.DrawSummon => Scene.RandomShop.CanDraw(Scene.RandomShop.Menu.Summon, row.missionCount - done),
        Mission.AutoBattle => Data.SkillActiveDictionary.Values.Any(level => level >= 0),
        Mission.UseAbilityPoint => Logic.GetStatPoint(Data.PlayerLevel) >= row.missionCount,
        Mission.AcceGrade => Scene.Growth.CanReach(row.missionCount),
        Mission.GetAcceOption => Scene.Growth.CanFill(row.missionCount - Reached(row.mission)),
        Mission.WeaponUpgrade => Scene.Equipment.CanReach(row.missionCount),
        var mission => Scene.Battle.ModeOf(mission) is not (>= 0 and var mode) || Scene.Battle.IsDue(mode),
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
