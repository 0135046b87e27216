using Single;
using Single.Manager;

namespace Scene;

/// <summary>Every menu screen that opens on top of the battle.</summary>
public abstract partial class SceneUI : CanvasUI
{
    readonly Control popupBackGround;
    Action? popupCloseAction;
    bool isPopupClose = true, popupTouch = true;

    protected SceneUI()
    {
        popupBackGround = overArea.Add(new Control { Name = "Popup", Size = Design, Pin = Pin.All, Active = false });
    }

    protected override void Enter()
    {
        Depth = Load.Count;
        Load.AddSceneList(new(sceneName, this));
        ScreenManager.AddCanvas(sceneName, this);
    }

    protected override void Start()
    {
        base.Start();
        UpdateBGM();
        Load.AddSceneComplete();
        CheckTutorial();
    }

    public virtual Sound.BGM SceneBGM => Sound.BGM.BGM_Scene7;
    public override void UpdateBGM() => Sound.PlayBGM(SceneBGM);
    public override bool OnPopup => popupBackGround.Active;
    public override void UpdateScene() { UpdateMoneyArea(); CheckTutorial(); }

    /// <summary>Shows a panel over the screen; a touch beside it closes it.</summary>
    public void OpenPopup(Control popup)
    {
        popupBackGround.Active = isPopupClose = popupTouch = true;
        popup.Active = true;
    }

    public override void ClosePopup()
    {
        popupBackGround.Active = false;
        var action = popupCloseAction;
        popupCloseAction = null;
        action?.Invoke();
    }

    public override void GoClosePopup() { if (isPopupClose) ClosePopup(); }
    public void PopupCloseEnable(bool allowed) => isPopupClose = allowed;
    public void PopupTouchEnable(bool allowed) => popupTouch = allowed;
    public void AddPopupCloseAction(Action action) => popupCloseAction += action;
    public void SetPopupCloseAction(Action? action) => popupCloseAction = action;
    public void SetTouchBlock(bool block) => Popup.SetTouchActive(!block);

    public override void EndScene()
    {
        StopTimeUpdate();
        ScreenManager.RemoveCanvas(sceneName);
    }
}
