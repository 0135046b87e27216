namespace Game;

/// <summary>The home screen: what lies around the fight, and what it answers.</summary>
public partial class StageManager
{
    /// <summary>With so many cleared stages nobody needs to read what its button does.</summary>
    const int KnowsAuto = 400;

    /// <summary>Nobody clicks into the dark.</summary>
    protected override void StartAction()
    {
        if (Data.ThrownOption != null) { AddScene(Load.SceneName.Growth); return; }
        if (NextContents == Scene.Battle.Menu.None) { Popup.FadeIn(1, OfferPresents); return; }
        Scene.Battle.battleMenu = NextContents;
        NextContents = Scene.Battle.Menu.None;
        AddScene(Load.SceneName.Contents);
    }

    public override void UpdateScene()
    {
        base.UpdateScene();
        zoomButton.Text = $"{Data.StageZoomIndex + 1}";
        foreach (var (menu, door) in mainMenu) Open(door, OpenCheck(menu));
        foreach (var (menu, door) in subMenu) Open(door, OpenCheck(menu));
        Open(etcMenuButton, !Tutorial.IsGuide);
        Open(menuEventButton, !Tutorial.IsGuide && OpenCheck(Load.SceneName.Event));
        etcConfigureButton.Active = Tutorial.IsGuide && OpenCheck(EtcMenu.Configure);
        Open(menuContentsButton, OpenCheck(Load.SceneName.Contents));
        Controller.GameController.UpdatePlayer(); // it shows what the guide may point at
        CheckTutorial();
    }

    /// <summary>Doors that have just opened, behind the reward for it.</summary>
    readonly List<Control> opened = [];

    void Open(Control door, bool open)
    {
        if (open && !door.Active)
        {
            if (opened.Count == 0) Run(ShowOpened());
            opened.Add(door);
        }
        door.Active = open;
    }

    /// <summary>Nothing lies over the fight, or is about to.</summary>
    bool IsHome => Shown && !OnPopup && !Popup.IsActive && !Popup.IsBlocked;

    /// <summary>They hop as soon as they are seen: nobody has to find out by himself what is new.</summary>
    IEnumerable<Wait> ShowOpened()
    {
        yield return Wait.Until(() => IsHome);
        Sound.PlayUI(Sound.UI.UI_NewInformation);
        foreach (var door in opened) door.Punch(.3f, .6);
        opened.Clear();
    }

    protected override string Title => GetStageNameTitle(Data.StageIndex);

    protected override void UpdateUI()
    {
        base.UpdateUI();
        if (gameUI is { } bar)
        {
            bar.SetElement(chapterData.elementType);
            bar.AutoTextActive = Data.BestStageIndex + 1 < KnowsAuto || Cloud.IsAdmin; // testers have leapt here, and never read it
        }
        UpdateEtcPanel();
        UpdateRewards();
    }

    void Button_OpenMainMenu(MainMenu menu) => Doors.Go(SceneOf(menu));
    void Button_OpenSubMenu(SubMenu menu) => Doors.Go(SceneOf(menu));

    void Button_GoEvent() => Doors.Go(Load.SceneName.Event);
    void Button_GoBattle() => Doors.Go(Load.SceneName.Contents);

    void Button_SetCameraZoom()
    {
        Click();
        Data.StageZoomIndex = (Data.StageZoomIndex + 1) % 3;
        UpdateScene();
    }
}
