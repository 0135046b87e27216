namespace Single.Manager;

/// <summary>From one base scene to another, through the loading picture.</summary>
public partial class Load
{
    static bool moving;

    /// <summary>Between two base scenes: nothing else may open or close.</summary>
    public static bool IsMoving => moving;

    /// <summary>Puts up a scene as the only one: nothing stays open above it, and nothing barred.</summary>
    public static void Show(SceneName scene)
    {
        if (scene != SceneName.Loading) Popup.EndFade(); // who waits for the dark has his turn now, and not after this
        Popup._ClosePopUp();
        Popup.SetTouchActive(true);
        Abandon();
        App.Scenes.Clear();
        moving = scene == SceneName.Loading;
        App.Scenes.Add(Scenes.Make(scene));
    }

    public static void MoveScene(SceneName scene)
    {
        Abandon();
        moving = true;
        global::Scene.Loading.MoveSceneName = scene;
        App.Globals.After(0, () => { if (moving) Show(SceneName.Loading); }); // whoever asked for the move still stands
    }

    /// <summary>Every screen's countdowns end with it, not only the battle's.</summary>
    static void Abandon()
    {
        foreach (var open in sceneList) open.sceneCanvas?.StopTimeUpdate();
        gameUI?.StopTimeUpdate();
        ScreenManager.ClearCanvas();
        ClearSceneDictionary();
    }

    public static void MoveGame(GameManager.Game game) => GameManager.MoveScene(GetSceneName(game));

    public static SceneName GetSceneName(GameManager.Game game) => global::Scene.Battle.Of(game).Scene;
}
