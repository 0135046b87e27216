using System.Diagnostics.CodeAnalysis;
using Single;
using Kind = Tutorial.Mission;

namespace Game;

/// <summary>The guide points at what the current mission needs.</summary>
public partial class StageManager
{
    /// <summary>Up to here the way on by itself is pointed out, whatever the guide says.</summary>
    const int LearnsAuto = 49;

    Finger missionArrow, autoArrow;

    [MemberNotNull(nameof(missionArrow), nameof(autoArrow))]
    void MakeArrows()
    {
        missionArrow = overArea.Add(new Finger());
        autoArrow = overArea.Add(new Finger());
        tutorialArrowList.AddRange([missionArrow, autoArrow]);
    }

    public override void CheckTutorial()
    {
        bool learns = Data.IsStart && Data.TutorialIndex >= Tutorial.FirstOpenIndex(Kind.NextStage) && Data.BestStageIndex + 1 <= LearnsAuto;
        autoArrow.PointAt(learns && Data.AutoStageIndex == 0 && !offlineTrans.Active ? gameUI?.AutoButton : null);
        missionArrow.PointAt(null);
        if (Tutorial.Now == null) return;
        Tutorial.UpdateClearCount();
        UpdateTutorial();
    }

    public override void UpdateTutorial()
    {
        if (Tutorial.Now is { } row && Tutorial.ClearCount < row.missionCount) missionArrow.PointAt(WhereIs(row.mission));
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
        >= Kind.ClearTower and <= Kind.ClearStone or >= Kind.ClearAtkDungeon and <= Kind.ClearCoin => Scene.Battle.IsTooHard(mission) ? null : menuContentsButton,
        Kind.DayMissionClear => subMenu[(int)SubMenu.Mission].Door,
        Kind.StartJar => isEtcOpen ? etcMenu[(int)EtcMenu.Jar].Door : etcMenuButton,
        _ => null,
    };

    Control DoorOf(MainMenu menu) => mainMenu[(int)menu].Door;
}
