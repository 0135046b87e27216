using System.Diagnostics.CodeAnalysis;
using Kind = Tutorial.Mission;

namespace Game;

/// <summary>The guide points at what the current mission needs.</summary>
public partial class StageManager
{
    /// <summary>Cleared stages up to which a finger points at the button that goes on by itself, whatever the guide says.</summary>
    const int LearnsAuto = 49;
    /// <summary>Cleared stages from which it also points at leaps over five stages: the first two places are worth a look at each.</summary>
    const int LearnsLeaps = 30;
    /// <summary>So many times as strong as when he was thrown back, the player is shown the way on: it doesn't switch itself on.</summary>
    const double Grown = 1.02;
    /// <summary>So many times as strong he is shown the leaps: whoever looks in for a few minutes needn't spend them at every stage.</summary>
    const double Outgrown = 1.4;

    /// <summary>How strong the mage was when he last fell, or the player chose to stay or go on. Who comes back has had a night to grow.</summary>
    internal static double RestsSince { get; set; }

    /// <summary>However he grows, by levels, gear or gold: what he deals times what he bears.</summary>
    static double Strength => (Character.PlayerCharacter.GetTotalAtk(Logic.playerMainStat) + Logic.playerMainStat.addDamage)
        * Character.PlayerCharacter.GetTotalHp(Logic.playerMainStat);

    /// <summary>Whoever knows the way on is only shown it when he has forgotten it: else he would stand at his last stage for ever.</summary>
    static bool IsGrown => Data.BestStageIndex + 1 >= KnowsAuto
        ? Data.AutoStageIndex == 0 && Data.StageIndex == Data.BestStageIndex && Strength >= RestsSince * Outgrown
        : Data.StageIndex == Data.BestStageIndex && Strength >= RestsSince * Grown
            || Data.AutoStageIndex == 1 && RedDot.IsTime(RedDot.Type.Stage_Leaps) && Strength >= RestsSince * Outgrown;

    Finger missionArrow, autoArrow;

    [MemberNotNull(nameof(missionArrow), nameof(autoArrow))]
    void MakeArrows()
    {
        missionArrow = overArea.Add(new Finger());
        autoArrow = overArea.Add(new Finger { Yields = () => missionArrow.Target != null || Tutorial.IsPointedAt });
        tutorialArrowList.AddRange([missionArrow, autoArrow]);
    }

    public override void CheckTutorial()
    {
        if (startGuide != null) { CloseTutorialArrow(); return; } // one finger at a time
        bool learns = Data.IsStart && Data.TutorialIndex >= Tutorial.FirstOpenIndex(Kind.NextStage) && (Data.BestStageIndex + 1 <= LearnsAuto || IsGrown);
        bool walks = Data.AutoStageIndex == 1 && Data.BestStageIndex + 1 < LearnsLeaps;
        bool returns = offlineTrans.Active && Data.BestStageIndex + 1 < KnowsAuto;
        autoArrow.PointAt(returns ? OfflineWay : learns && !offlineTrans.Active && !walks ? gameUI?.NextWay(Data.AutoStageIndex) : null);
        missionArrow.PointAt(null);
        if (returns || Tutorial.Now == null) return; // nothing is worth more than what a night has brought
        Tutorial.UpdateClearCount();
        UpdateTutorial();
        if (Data.AutoStageIndex > 0 && missionArrow.Target != null) autoArrow.PointAt(null); // leaps can wait: one finger at a time
    }

    public override void UpdateTutorial()
    {
        if (Tutorial.Now is { } row && Tutorial.ClearCount < row.missionCount && autoArrow.Target != OfflineWay) missionArrow.PointAt(WhereIs(row.mission));
    }

    /// <summary>What is not there, or not seen, is not pointed at.</summary>
    Control? WhereIs(Kind mission) => mission switch
    {
        Kind.WeaponDraw or Kind.DrawSummon => DoorOf(MainMenu.RandomShop),
        Kind.SetEquip or Kind.WeaponUpgrade => DoorOf(MainMenu.Equip),
        Kind.AddSkill or Kind.GetElementSkill or Kind.SkillLevelUp => DoorOf(MainMenu.Skill),
        Kind.AutoBattle => Controller.GameController.AutoButtonTrans,
        Kind.PartySummon or Kind.PartyAllSummon or Kind.UpgradeSummon => DoorOf(MainMenu.Summon),
        Kind.AcceFirstGrade or Kind.AcceGrade or Kind.GetAcceOption or Kind.InteractLevelUp => DoorOf(MainMenu.Growth),
        Kind.UseAbilityPoint => DoorOf(MainMenu.Mage),
        >= Kind.ClearTower and <= Kind.ClearStone or >= Kind.ClearAtkDungeon and <= Kind.ClearCoin => Scene.Battle.WantedMode == Mode.None ? null : menuContentsButton,
        Kind.DayMissionClear => !Scene.Mission.IsDayReady ? null : subMenu[(int)SubMenu.Mission].Door,
        Kind.StartJar => isEtcOpen ? etcMenu[(int)EtcMenu.Jar].Door : etcMenuButton,
        _ => null,
    };

    Control DoorOf(MainMenu menu) => mainMenu[(int)menu].Door;
}
