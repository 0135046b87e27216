using Single;
using Single.Manager;
using Util.Static;
using Party = Scene.Party.Game;

/// <summary>The guide's strip beside the fight: it shows the current mission, leads to where it is done, and pays for it.</summary>
public partial class Tutorial : Control, IFrame
{
    const double Refresh = 1;

    static Tutorial? _instance;

    readonly MissionStrip strip;
    readonly Finger finger;
    double updateTime;

    public Tutorial()
    {
        (Name, Size) = ("Guide", new(MissionStrip.Wide, MissionStrip.Tall));
        strip = Add(new MissionStrip(0, 0) { Name = "Mission", Tap = Button_Tutorial });
        finger = Add(new Finger());
    }

    static Popup.Frame Frame => IsGuide ? Popup.Frame.Tutorial : Popup.Frame.TutorialBonus;

    /// <summary>What stays in reach while the guide points at something.</summary>
    public static Control? MainPanel => _instance;
    public static void UpdateTutorial() => _instance?.UpdateUI();

    protected override void Enter() => _instance = this;
    protected override void Leave() { if (_instance == this) _instance = null; }
    protected override void Start() => UpdateUI();

    void IFrame.Frame(double seconds) { if (updateTime > 0 && (updateTime -= seconds) <= 0) UpdateUI(); }

    void UpdateUI()
    {
        if (PassOver()) Load.UpdateLastScene();
        UpdateClearCount();
        strip.Active = Now != null && !Data.IsHideMissions;
        updateTime = Now != null ? Refresh : 0;
        if (Now is not { } row) { finger.PointAt(null); return; }
        int end = FirstOpenIndex(Mission.EndGuide), count = Logic.TutorialMissionList.Count;
        string title = IsGuide ? Word.GetTutorialTitle(Data.TutorialIndex, end)
            : Word.GetTutorialBonusTitle(Data.TutorialIndex - end - 1, count - end - 2);
        strip.Show(title, Word.GetTutorialName(row.mission, row.missionCount),
            Data.TutorialClearCount, row.missionCount, Gift.Of(row.reward, row.rewardCount).Show(Frame));
        finger.PointAt(IsGuide && strip.IsDone ? strip : null);
    }

    void Button_Tutorial()
    {
        if (Now is not { } row) return;
        UpdateClearCount();
        if (Data.TutorialClearCount < row.missionCount) { GoGuide(row.mission); return; }
        Sound.PlayUI(Sound.UI.UI_Cilck);
        int team = FirstOpenIndex(Mission.PartySummon);
        bool alone = Data.TutorialIndex <= team;
        if (Data.TutorialIndex == FirstOpenIndex(Mission.EndGuide)) PlayLog.LogTutorialComplete();
        else if (Data.TutorialIndex == team) ShareTeam();
        var reward = Gift.Of(row.reward, row.rewardCount).Give(Frame);
        Data.TutorialIndex++;
        Data.TutorialClearCount = 0;
        PassOver();
        Cloud.SetSaveTime(60);
        PlayLog.LogEvent(PlayLog.Event.GuideStep, Data.TutorialIndex);
        GameManager.UpdatePlayerName();
        // the presents of the first days come with the first team, or in its place
        Popup.GetItemPopUp(alone && Data.TutorialIndex > team ? Game.StageManager.OpenLoginAddReward : null, reward);
        UpdateUI();
        Load.UpdateLastScene();
    }

    /// <summary>The first team goes along everywhere; the modes that want one of their own are left out.</summary>
    static void ShareTeam()
    {
        var party = Data.PartyDictionary;
        Party[] all = [Party.Stage2, Party.Stage3, Party.Tower, Party.Gold, Party.Stone, Party.Coin, Party.Atk, Party.Hp];
        foreach (var game in all) party[game] = new(party[Party.Stage1]);
        Data.SetReservationData(Data.DataSet.Party, 0);
    }

    /// <summary>A mission for a screen that isn't built yet can't be done. True when there was one.</summary>
    static bool PassOver()
    {
        int from = Data.TutorialIndex;
        while (Now is { } row && ScreenOf(row.mission) is var screen and not Load.SceneName.None && !Game.StageManager.Built(screen))
            (Data.TutorialIndex, Data.TutorialClearCount) = (Data.TutorialIndex + 1, 0);
        return Data.TutorialIndex > from;
    }

    /// <summary>Where it can be done; None: here, beside the fight.</summary>
    public static Load.SceneName ScreenOf(Mission mission) => mission switch
    {
        Mission.WeaponDraw or Mission.DrawSummon => Load.SceneName.RandomShop,
        Mission.SetEquip or Mission.WeaponUpgrade => Load.SceneName.Equipment,
        Mission.AddSkill or Mission.GetElementSkill or Mission.SkillLevelUp => Load.SceneName.Skill,
        Mission.PartySummon or Mission.PartyAllSummon or Mission.UpgradeSummon => Load.SceneName.SummonInfo,
        Mission.AcceFirstGrade or Mission.AcceGrade or Mission.GetAcceOption or Mission.InteractLevelUp => Load.SceneName.Growth,
        Mission.UseAbilityPoint => Load.SceneName.Mage,
        >= Mission.ClearTower and <= Mission.ClearStone or >= Mission.ClearAtkDungeon and <= Mission.ClearCoin => Load.SceneName.Contents,
        Mission.DayMissionClear => Load.SceneName.Mission,
        Mission.StartJar => Load.SceneName.Jar,
        _ => Load.SceneName.None,
    };

    void GoGuide(Mission mission)
    {
        var screen = ScreenOf(mission);
        if (screen == Load.SceneName.None) { strip.Punch(.03f, .2); return; }
        if (!Game.StageManager.OpenCheckPopup(screen)) return;
        Sound.PlayUI(Sound.UI.UI_Cilck);
        CanvasUI.AddScene(screen);
    }
}
