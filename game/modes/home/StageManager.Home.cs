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
        foreach (var (menu, door) in mainMenu) door.Active = OpenCheck(menu);
        foreach (var (menu, door) in subMenu) door.Active = OpenCheck(menu);
        foreach (var (menu, door) in etcMenu) door.Locked = !OpenCheck(menu);
        etcMenuButton.Active = !Tutorial.IsGuide;
        menuEventButton.Active = !Tutorial.IsGuide && OpenCheck(Load.SceneName.Event);
        etcConfigureButton.Active = Tutorial.IsGuide && OpenCheck(EtcMenu.Configure);
        menuContentsButton.Active = OpenCheck(Load.SceneName.Contents);
        Controller.GameController.UpdatePlayer(); // it shows what the guide may point at
        CheckTutorial();
    }

    protected override void UpdateUI()
    {
        base.UpdateUI();
        if (gameUI is { } bar)
        {
            bar.SetStage(GetStageNameTitle(Data.StageIndex));
            bar.SetElement(chapterData.elementType);
            bar.AutoTextActive = Data.BestStageIndex + 1 < KnowsAuto;
        }
        UpdateEtcPanel();
        UpdateRewards();
    }

    void Button_OpenMainMenu(MainMenu menu) { if (OpenCheckPopup(menu)) Doors.Go(SceneOf(menu)); }
    void Button_OpenSubMenu(SubMenu menu) { if (OpenCheckPopup(menu)) Doors.Go(SceneOf(menu)); }

    void Button_GoEvent() => Doors.Go(Load.SceneName.Event);
    void Button_GoBattle() => Doors.Go(Load.SceneName.Contents);

    void Button_SetCameraZoom()
    {
        Click();
        Data.StageZoomIndex = (Data.StageZoomIndex + 1) % 3;
        UpdateScene();
    }
}
