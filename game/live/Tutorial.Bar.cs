using Util.Static;
using Party = Scene.Party.Game;

/// <summary>The guide's strip beside the fight: it shows the current mission, leads to where it is done, and pays for it.</summary>
public partial class Tutorial : Control, IFrame
{
    const double Refresh = 1;
    const float Gap = 12;

    static Tutorial? _instance;

    readonly MissionStrip strip, battle;
    readonly Finger finger;
    double updateTime;
    (int Row, bool Done) shown = (-1, false);

    public Tutorial()
    {
        (Name, Size) = ("Guide", new(MissionStrip.Wide, 2 * MissionStrip.Tall + Gap));
        strip = Add(new MissionStrip(0) { Name = "GuideStrip", Tap = Button_Tutorial });
        battle = Add(new MissionStrip(MissionStrip.Tall + Gap) { Name = "BattleStrip", Active = false, Tap = Button_EventBattle });
        finger = Add(new Finger());
    }

    static Popup.Frame Frame => Index <= FirstOpenIndex(Mission.EndGuide) ? Popup.Frame.Tutorial : Popup.Frame.TutorialBonus;

    /// <summary>What stays in reach while the guide points at something.</summary>
    public static Control? MainPanel => _instance;
    public static Control? Strip => _instance?.strip;
    /// <summary>Its reward waits.</summary>
    public static bool IsPointedAt => _instance?.finger.Target != null;
    public static void UpdateTutorial() => _instance?.UpdateUI();
    /// <summary>The guide is never hidden, as doors open with it: only what comes after its last mission, of the jar and the event.</summary>
    public static bool CanHide => Now == null && (Jar.IsRunning || Event.NextBattleMission >= 0);

    protected override void Enter() => _instance = this;
    protected override void Leave() { if (_instance == this) _instance = null; }
    protected override void Start() => UpdateUI();

    void IFrame.Frame(double seconds) { if (updateTime > 0 && (updateTime -= seconds) <= 0) UpdateUI(); }

    void UpdateUI()
    {
        PassOver();
        UpdateClearCount();
        if (shown != (shown = (Index, IsDone))) Load.UpdateLastScene(); // fingers point elsewhere now
        strip.Active = Now != null || Jar.IsRunning && !Data.IsHideMissions;
        int mission = Now == null && !Data.IsHideMissions ? Event.NextBattleMission : -1;
        battle.Active = mission >= 0;
        if (battle.Active)
        {
            battle.Y = strip.Active ? MissionStrip.Tall + Gap : 0;
            Event.ShowBattle(battle, mission);
        }
        updateTime = strip.Active || battle.Active ? Refresh : 0;
        if (Now is not { } row)
        {
            finger.PointAt(null);
            if (strip.Active) ShowJar();
            return;
        }
        // it counts what is done, and never back for what was passed over
        int end = FirstOpenIndex(Mission.EndGuide), count = Logic.TutorialMissionList.Count, done = Data.TutorialIndex - Data.guidePassedList.Count;
        string title = IsGuide ? Word.GetTutorialTitle(done, end) : Word.GetTutorialBonusTitle(Math.Max(0, done - end - 1), count - end - 2);
        strip.Show(title, Word.GetTutorialName(row.mission, row.missionCount),
            ClearCount, row.missionCount, Gift.Of(row.reward, row.rewardCount).Show(Frame));
        finger.PointAt(IsDone ? strip : null);
    }

    void Button_Tutorial()
    {
        if (Now is not { } row) { GoJar(); return; }
        UpdateClearCount();
        if (ClearCount < row.missionCount) { GoGuide(row.mission); return; }
        int done = Index; // what he is given may bring another one back
        Sound.PlayUI(Sound.UI.UI_Click);
        int team = FirstOpenIndex(Mission.PartySummon), full = FirstOpenIndex(Mission.PartyAllSummon);
        bool alone = Data.TutorialIndex <= team, ends = done == FirstOpenIndex(Mission.EndGuide);
        if (ends) PlayLog.LogTutorialComplete();
        else if (done == team || done == full) ShareTeam(done == team);
        var reward = Gift.Of(row.reward, row.rewardCount).Give(Frame);
        GoOn(done);
        PlayLog.LogEvent(PlayLog.Event.GuideStep, Data.TutorialIndex);
        // the presents of the first days come with the first team, or in its place
        Scene.SceneUI.Got(60, [reward], alone && Data.TutorialIndex > team ? Game.StageManager.OpenLoginAddReward : ends ? Cloud.StartReview : null);
        UpdateUI();
    }

    // ---- when the guide has nothing more to say, the jar speaks
    void ShowJar()
    {
        var mission = Jar.GetTutorialMission();
        int goal = Jar.GetTutorialMissionGoal(mission);
        strip.Show(Word.GetJarMissionTitle(Data.JarIndex), Word.GetMissionTitle(mission, goal),
            (int)Math.Clamp(Jar.GetTutorialMissionCount(mission), 0, goal), goal, Jar.ShowReward(mission, Frame));
    }

    void GoJar()
    {
        if (!Jar.IsRunning) return;
        var mission = Jar.GetTutorialMission();
        if (mission == Scene.Mission.Name.AllClear) Scene.SceneUI.Got(60, [Jar.GetEndReward()]);
        else if (!Jar.GetMissionReward(mission))
        {
            var screen = mission switch
            {
                Scene.Mission.Name.Bingo => Load.SceneName.Bingo, Scene.Mission.Name.UseDia => Load.SceneName.RandomShop, _ => Load.SceneName.Jar,
            };
            Doors.Go(screen);
            return;
        }
        UpdateUI();
    }

    void Button_EventBattle()
    {
        if (Event.NextBattleMission is var mission && mission < 0) return;
        if (Event.GetBattleReward(mission) is not [var got]) return;
        Sound.PlayUI(Sound.UI.UI_Click);
        Scene.SceneUI.Got(.5f, [got]);
        UpdateUI();
    }

    /// <summary>The first team goes along everywhere, and whoever joined it since, where the player hasn't chosen others; the modes that want a team of their own are left out.</summary>
    static void ShareTeam(bool first)
    {
        var party = Data.PartyDictionary;
        var team = party[Party.Stage1];
        Party[] all = [Party.Stage2, Party.Stage3, Party.Tower, Party.Gold, Party.Stone, Party.Coin, Party.Atk, Party.Hp];
        foreach (var game in all)
            if (first || party[game].summonList.All(dragon => dragon < 0 || team.summonList.Contains(dragon))) party[game] = new(team);
    }

    void GoGuide(Mission mission)
    {
        var screen = ScreenOf(mission);
        if (screen == Load.SceneName.None) strip.Punch(.03f, .2);
        else Doors.Go(screen, mission);
    }
}
