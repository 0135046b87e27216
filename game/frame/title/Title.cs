namespace Scene;

/// <summary>The first picture of the game: how it all began, its name, and the way in.</summary>
public partial class Title : CanvasUI
{
    static Title? _instance;
    static Action? _nextAction;
    bool opened;

    public override Load.SceneName sceneName => Load.SceneName.Title;
    public override void UpdateScene() => UpdateCanvas();
    public override void UpdateBGM() => Sound.PlayBGM(Sound.BGM.BGM_Title);
    public override bool EndSceneCheck() => false;

    protected override void Enter()
    {
        if (App.Runs && !Cloud.CloudAwake) App.Globals.Add(new Cloud());
        _instance = this;
        ScreenManager.AddCanvas(sceneName, this);
        Item.CloseMoneyArea(); // whoever is sent back here from a fight
    }

    protected override void Leave()
    {
        ScreenManager.RemoveCanvas(sceneName);
        if (_instance == this) _instance = null;
    }

    protected override void Start()
    {
        base.Start();
        Configure.SetFrameRate(Configure.MaxFrameIndex);
        SetVolumes();
        titleRig.SetIdleAnimation("Idle", 1);
        titleRig.SetAnimation("Idle1", 1, Hear, ShowLogo);
        if (titleRig.AnimationName == "") ShowLogo(); // its picture is missing
        After(.1, Expect);
        After(.8, Furnish);
    }

    static void SetVolumes()
    {
        Sound.SetBGMVolume(Configure.BGMVolumeIndex);
        Sound.SetSfxVolume(Configure.SFXVolumeIndex);
        Sound.SetVoiceVolume(Configure.VoiceVolumeIndex);
    }

    void Hear(string name)
    {
        if (name == "Sound") { UpdateBGM(); Sound.PlaySfxUI(Sound.SFX.Buff_Sound10); }
        if (name == "Sound2") Sound.PlaySfxUI(Sound.SFX.Buff_Sound);
    }

    /// <summary>The night is over: out of the house, and the name drops into the sky.</summary>
    void ShowLogo()
    {
        Furnish();
        if (titleLogoRig!.Active) return;
        UpdateBGM(); // who clicked it away has not heard the clip's own beginning
        LeaveRoom();
        titleLogoRig.Active = true;
        titleLogoRig.SetIdleAnimation("Idle2", 1);
        titleLogoRig.SetAnimation("Idle", 1, endAction: Open);
        if (titleLogoRig.AnimationName == "") Open();
    }

    void Open()
    {
        if (opened) return;
        opened = true;
        TimeManager.TimeCheck(true, null);
    }

    /// <summary>Whoever clicks has seen enough: both clips end.</summary>
    void Skip()
    {
        ShowLogo();
        if (!opened) titleLogoRig!.SetLoopAnimation("Idle2", 1);
    }

    /// <summary>Shows the ways to sign in, to whoever has to choose one.</summary>
    public static void SetLoginActive(bool active)
    {
        if (_instance is not { } title) return;
        if (active) title.FillWays();
        title.ways.Active = active;
    }

    /// <summary>The player is in, and his state is there.</summary>
    public static void LoginComplete()
    {
        foreach (var sound in Loudness.All) sound.Mute = sound.Mute; // this device plays as he has chosen, perhaps on another one
        SetVolumes();
        SetLoginActive(false);
        Figure.Ahead("Loading");
        Backdrop.Ahead();
        if (!Data.IsStart) Game.StoryManager.Expect();
        Game.StageManager.ExpectHome();
        Game.StageManager.Expect(GameManager.GetChapterInfo(GameManager.GetChapterIndex(Data.StageIndex)));
        Ads.StartInitialize(() => _instance?.ShowStart());
    }

    /// <summary>Enter does what is there to be done.</summary>
    protected override bool KeyDown(Key key, bool repeats)
    {
        if (key is not (Key.Enter or Key.Space) || repeats) return false;
        if (startButton.Active) startButton.Invoke();
        else Skip();
        return true;
    }

    void Button_GoGame()
    {
        Sound.PlayUI(Sound.UI.UI_Click);
        Popup.FadeOut(.5f, () => Load.MoveScene(Data.IsStart ? Load.SceneName.Stage : Load.SceneName.Story));
    }

    /// <summary>A guest confirms that he knows what that means.</summary>
    public static void ActiveGuestPopup(Action action)
    {
        _nextAction = action;
        Popup.AppearPopup(new GuestPopup());
    }

    static void Button_GuestCheck()
    {
        Popup._ClosePopUp();
        var next = _nextAction;
        _nextAction = null;
        next?.Invoke();
    }

    /// <summary>The servers don't answer. One may try once more.</summary>
    public static void GoOffline(int failure) => _instance?.Ask(new Offline(failure));

    static void Quit() => App.World.End();

    void Retry()
    {
        Panels.Close();
        TimeManager.TimeCheck(true, null);
    }
}
