/// <summary>Every screen: how it opens, closes, goes back, and counts its seconds.</summary>
public abstract partial class CanvasUI : CanvasController
{
    const float Blink = .05f;

    Routine? update;

    /// <summary>Only the top screen's is on.</summary>
    public bool CameraOn { get; set; } = true;
    public override bool Shown => CameraOn && base.Shown;

    public abstract Load.SceneName sceneName { get; }
    /// <summary>It is on top again, or something that it shows has changed.</summary>
    public virtual void UpdateScene() { }
    public virtual void UpdateBGM() { }
    /// <summary>Chooses what the currency bar shows.</summary>
    public virtual void UpdateMoneyArea() { }

    public virtual void GoClosePopup() => ClosePopup();
    public virtual void ClosePopup() { }
    /// <summary>False: it stays, or has only left a part of itself.</summary>
    public virtual bool EndSceneCheck() => true;
    public virtual void EndScene() { }

    /// <summary>The way back: first out of a popup, then out of the screen.</summary>
    public virtual void GoCloseScene(Action? action)
    {
        if (OnPopup) GoClosePopup();
        else if (EndSceneCheck()) CloseScene(action);
    }

    public void CloseScene(Action? action)
    {
        EndScene();
        Popup.FadeOut(Blink, () => Load.UnloadScene(sceneName, () => Popup.FadeIn(Blink, action)));
    }

    public void RemoveScene()
    {
        StopTimeUpdate();
        ScreenManager.RemoveCanvas(sceneName);
        Load.RemoveScene(sceneName);
    }

    /// <summary>Opens a screen on top of this one.</summary>
    public static void AddScene(Load.SceneName scene) =>
        Popup.FadeOut(Blink, () => Load.AddScene(scene, () => Popup.FadeIn(Blink)));

    public static void GoShop(Scene.Shop.Menu menu)
    {
        if (!Game.StageManager.OpenCheckPopup(Game.StageManager.SubMenu.Shop)) return;
        Scene.Shop.ShopMenu = menu;
        AddScene(Load.SceneName.Shop);
    }

    public void Button_ElementInfoPopUp() => Popup.InfoPopUp(Popup.Info.Element);
    public void Button_LimitBreakInfoPopUp() => Popup.InfoPopUp(Popup.Info.LimitBreak);

    /// <summary>Once, in a second. Whoever counts down asks again at its end.</summary>
    public void SetTimeUpdate(Action action)
    {
        StopTimeUpdate();
        update = After(1, action);
    }

    public void StopTimeUpdate() { update?.Stop(); update = null; }

    /// <summary>Pixels of the window in units of the canvas, from its upper left corner.</summary>
    public static Vector2 ConvertScreenPosition(Vector2 position)
    {
        var view = View(App.World.Screen);
        return (position - view.At) / Fit(view);
    }
}
