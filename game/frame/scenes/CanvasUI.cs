using System.Numerics;
using Single;
using Single.Manager;

/// <summary>Every screen: how it opens, closes, goes back, and counts its seconds.</summary>
public abstract partial class CanvasUI : CanvasController
{
    Routine? update;

    /// <summary>Only the top screen's is on.</summary>
    public bool CameraOn { get; set; } = true;
    public override bool Shown => CameraOn && base.Shown;

    public abstract Load.SceneName sceneName { get; }
    /// <summary>A popup of its own is open.</summary>
    public virtual bool OnPopup => false;
    public virtual void UpdateScene() { }
    public virtual void UpdateBGM() { }
    public virtual void UpdateMoneyArea() { }
    public virtual void CheckTutorial() { }
    public virtual void UpdateTutorial() { }
    public virtual void GoClosePopup() => ClosePopup();
    public virtual void ClosePopup() { }
    public virtual bool EndSceneCheck() => true;
    public virtual void EndScene() { }

    public virtual void GoCloseScene(Action? action)
    {
        if (OnPopup) GoClosePopup();
        else if (EndSceneCheck()) CloseScene(action);
    }

    void CloseScene(Action? action)
    {
        EndScene();
        Popup.FadeOut(.05f, true, () => Load.UnloadScene(sceneName, () => Popup.FadeIn(.05f, true, action)));
    }

    public virtual void RemoveScene()
    {
        StopTimeUpdate();
        ScreenManager.RemoveCanvas(sceneName);
        Load.RemoveScene(sceneName);
    }

    /// <summary>Opens a screen on top of this one.</summary>
    public static void AddScene(Load.SceneName scene) =>
        Popup.FadeOut(.05f, true, () => Load.AddScene(scene, () => Popup.FadeIn(.05f, true, null)));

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
