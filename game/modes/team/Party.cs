namespace Scene;

/// <summary>Who goes along, and with what. Every mode remembers its own team, and its fights begin here.</summary>
public partial class Party : SceneUI
{
    public enum Preset { None = -1, Acce, Dark, Destiny, NumOf }

    /// <summary>The mode that the screen prepares. The campaign has three teams, and is already being fought.</summary>
    public static Mode nextGame = Mode.Stage;

    /// <summary>Sets that were chosen here. The others may be changed meanwhile by a screen above this one.</summary>
    readonly Dictionary<(Game Team, Preset Kind), int> tempPreset = [];
    int tempStagePreset = Data.StagePresetIndex;
    /// <summary>The set whose worth is being read.</summary>
    Preset presetMenu = Preset.None;
    /// <summary>The campaign's mage has another team than a moment ago.</summary>
    bool isChange;

    public override Load.SceneName sceneName => Load.SceneName.Party;
    protected override Ground Ground => Ground.Blue;

    static bool IsStart => nextGame > Mode.Stage && nextGame != GameManager.GameType;
    Game gameMenu => GetPartyType(nextGame, tempStagePreset);
    PartyInfo Team => Data.PartyDictionary[gameMenu];
    Summon.Name DragonAt(int place) => place < Team.summonList.Count ? Team.summonList[place] : Summon.Name.None;
    /// <summary>The step that the fight would begin with.</summary>
    static int Step => Battle.GetStep(nextGame, true, Battle.GetAuto(nextGame));

    public Party()
    {
        if (Battle.IsBattleContents(nextGame) && !Battle.AutoEnable(nextGame, Battle.GetAuto(nextGame), false)) Battle.SetAuto(nextGame, 0);
        // the guide shows how a team is made. Later ones stand ready: nobody should be beaten, or use up the booth's only ticket, because he came alone
        if (IsStart && !Tutorial.IsGuide && Team is { summonList.Count: 0, activeSkill: Skill.ActiveSkill.Name.None }) FillBest(Team, GameManager.GetGameElement(nextGame));
    }

    protected override void Start()
    {
        base.Start();
        Watch();
        if (nextGame == Mode.Treasure && Data.GetLogCount(Data.DataLog.UseTreasureMap) <= 1) Popup.InfoPopUp(Popup.Info.Treasure);
    }

    void Button_BattleInfo()
    {
        Click();
        if (nextGame == Mode.Treasure) Popup.InfoPopUp(Popup.Info.Treasure); else Popup.InfoPopUp(Popup.Info.Element);
    }

    // ---- who goes along is chosen on their own screens
    void Button_SelectSummon(int index) => Doors.Go(Load.SceneName.SummonInfo, then: () =>
        (SummonInfo.gameMenu, SummonInfo.selectIndex) = (gameMenu, DragonAt(index)));

    void Button_SelectSkill() => Doors.Go(Load.SceneName.Skill, then: () =>
        (CharacterSkill.gameMenu, CharacterSkill.skillMenu, CharacterSkill.skillIndex) = (gameMenu, CharacterSkill.Menu.Active, (int)Team.activeSkill));

    void Button_SelectLabItem() => Doors.Go(Load.SceneName.Growth, then: () =>
        (Growth.gameMenu, Growth.MainMenu, Growth.LabItemMode) = (gameMenu, Growth.Menu.Lab, true));

    void Button_AutoSet()
    {
        Sound.PlayUI(Sound.UI.UI_ChangeSound);
        FillBest(Team, GameManager.GetGameElement(nextGame));
        isChange = true;
        Logic.UpdateLogic();
        UpdateScene();
    }

    void Button_SelectTeam(int preset)
    {
        Click();
        tempStagePreset = preset;
        UpdateScene();
    }

    // ---- sets
    static ref int Kept(PartyInfo party, Preset kind)
    {
        if (kind == Preset.Acce) return ref party.accePresetIndex;
        if (kind == Preset.Dark) return ref party.darkPresetIndex;
        return ref party.destinyPresetIndex;
    }

    int Chosen(Preset kind) => tempPreset.TryGetValue((gameMenu, kind), out int set) ? set : Kept(Team, kind);

    void Button_SelectPreset(Preset kind, int set)
    {
        Click();
        tempPreset[(gameMenu, kind)] = set;
        if (presetMenu != Preset.None) presetMenu = kind;
        UpdateScene();
    }

    void Button_PresetInfo(Preset kind)
    {
        Click();
        presetMenu = presetMenu == kind ? Preset.None : kind;
        UpdateScene();
    }

    void Button_ClosePresetInfo() => Button_PresetInfo(presetMenu);

    void KeepPresets()
    {
        foreach (var ((team, kind), set) in tempPreset) Kept(Data.PartyDictionary[team], kind) = set;
        tempPreset.Clear();
    }

    // ---- again by itself
    void Button_Auto() => ChangeAuto(Battle.GetAuto(nextGame) == 0 ? 1 : 0);
    void Button_FastAuto() => ChangeAuto((Battle.GetAuto(nextGame) + 1) % 3);

    void ChangeAuto(int auto)
    {
        Click();
        if (auto > 0 && !Battle.AutoEnable(nextGame, auto, true)) return;
        Battle.SetAuto(nextGame, auto);
        if (auto == 2) Popup.SystemPopUp(Word.GetAutoJumpDis(Battle.GetFastAddStep(nextGame) + 1), 3);
        UpdateScene();
    }

    // ---- the ways out
    /// <summary>Who was sent into a fight shall not get lost before it.</summary>
    public override void UpdateTutorial() { if (IsStart && Battle.WantedMode == nextGame) PointAt(safeArea.Front<Engine.Button>(IsThin(Team) ? "Best" : "Enter")); }

    void Button_GoBattleScene()
    {
        Click();
        if (nextGame != Mode.Treasure) { GoBattle(); return; }
        Popup.CostSliderPopup(Word.GetBattleName(nextGame), Item.Name.TreasureMap, 1, 5,
            (maps, label) => label.Text = $"{Word.GetWave(maps * 100)} <icon=Sign/clock> {Word.GetTime(maps * global::Game.TreasureManager.Lasts)}",
            maps => { global::Game.TreasureManager.TicketCount = maps; GoBattle(); });
    }

    void GoBattle()
    {
        KeepPresets();
        GameManager.NextContents = Battle.GetGameMenu(nextGame);
        Load.MoveGame(nextGame);
    }

    /// <summary>First out of the set that is being read.</summary>
    public override bool EndSceneCheck()
    {
        if (presetMenu == Preset.None) return true;
        Button_ClosePresetInfo();
        return false;
    }

    public override void EndScene()
    {
        KeepPresets();
        if (!IsStart && tempStagePreset != Data.StagePresetIndex) (Data.StagePresetIndex, isChange) = (tempStagePreset, true);
        if (!IsStart && isChange)
        {
            GameManager.UpdatePlayerSummon();
            GameManager.UpdatePlayerActiveSkill();
            GameManager.UpdatePlayerLabItem();
        }
        Logic.UpdateLogic();
        Cloud.SetSaveTime(180);
        base.EndScene();
    }
}
