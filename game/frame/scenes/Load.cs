namespace Single.Manager;

/// <summary>
/// The stack of open scenes: a battle at the bottom, menu screens above it. Only the top one is seen; the battle goes on below.
/// </summary>
public partial class Load : Node
{
    /// <summary>One open scene. It has no screen yet while that is still coming.</summary>
    public sealed record SceneInfo(SceneName sceneName, CanvasUI? sceneCanvas = null)
    {
        public void ActiveScene()
        {
            if (sceneCanvas == null) return;
            sceneCanvas.CameraOn = true;
            sceneCanvas.UpdateScene();
            sceneCanvas.UpdateBGM();
        }

        public void UnActiveScene() { if (sceneCanvas != null) sceneCanvas.CameraOn = false; }
    }

    static readonly List<SceneInfo> sceneList = [];
    static GameManager? battle;

    /// <summary>The running battle; one that has ended counts as absent.</summary>
    public static GameManager? gameUI { get => battle is { Destroyed: false } ? battle : null; set => battle = value; }
    public static int Count => sceneList.Count;
    /// <summary>The one at the bottom.</summary>
    public static CanvasUI? Base => sceneList.Count > 0 ? sceneList[0].sceneCanvas : null;
    static SceneInfo? Top => sceneList.Count > 0 ? sceneList[^1] : null;

    internal static void Forget()
    {
        sceneList.Clear();
        battle = null;
        moving = false;
    }

    static int Find(SceneName scene) => sceneList.FindIndex(s => s.sceneName == scene);

    public static void AddSceneList(SceneInfo info)
    {
        int at = Find(info.sceneName);
        if (at < 0) sceneList.Add(info); else sceneList[at] = info;
    }

    public static void RemoveSceneDictionary(SceneName scene)
    {
        if (Find(scene) is >= 0 and var at) sceneList.RemoveAt(at);
    }

    public static void ClearSceneDictionary() => sceneList.Clear();

    /// <summary>
    /// Opens a screen on top. Whoever asks waits in the dark, so there is always an answer: at once when the screen is open already,
    /// and also when it fails.
    /// </summary>
    public static void AddScene(SceneName scene, Action? action)
    {
        if (Find(scene) >= 0) { action?.Invoke(); return; }
        sceneList.Add(new(scene));
        App.Globals.After(0, () =>
        {
            try { if (Find(scene) >= 0) App.Scenes.Add(Scenes.Make(scene)); } // else it was closed again meanwhile
            catch { RemoveSceneDictionary(scene); throw; }
            finally { action?.Invoke(); }
        });
    }

    /// <summary>Closes a screen; the one below is back in the same frame.</summary>
    public static void UnloadScene(SceneName scene, Action? action)
    {
        if (Drop(scene)) Top?.ActiveScene();
        if (action != null) App.Globals.After(0, action);
    }

    public static void RemoveScene(SceneName scene) => Drop(scene);

    static bool Drop(SceneName scene)
    {
        int at = Find(scene);
        if (at < 0) return false;
        var screen = sceneList[at].sceneCanvas;
        sceneList.RemoveAt(at);
        screen?.Destroy();
        return true;
    }

    public static void UnloadAllScene()
    {
        if (sceneList.Count < 2) return;
        while (sceneList.Count > 1)
        {
            var top = Top!;
            top.sceneCanvas?.RemoveScene();
            RemoveSceneDictionary(top.sceneName);
        }
        sceneList[0].ActiveScene();
    }

    /// <summary>The open screen comes anew. What was chosen on it and isn't kept yet is forgotten, as it may not be there any more.</summary>
    public static void Reopen()
    {
        if (Top is not { } top || sceneList.Count < 2) return;
        UnloadAllScene();
        if (!GameManager.IsLeaving) CanvasUI.AddScene(top.sceneName);
    }

    /// <summary>The game ends with screens open: each of them ends as if it were closed, the uppermost first.</summary>
    internal static void EndScenes()
    {
        for (int i = sceneList.Count - 1; i > 0; i--)
            try { sceneList[i].sceneCanvas?.EndScene(); }
            catch (Exception e) when (Faults.Outlived(e)) { }
    }

    public static void AddSceneComplete()
    {
        for (int i = 0; i < sceneList.Count - 1; i++) sceneList[i].UnActiveScene();
    }

    public static void UnActiveLastScene() => Top?.UnActiveScene();
    public static void ActiveLastScene() => Top?.ActiveScene();
    public static void UpdateLastScene() => Top?.sceneCanvas?.UpdateScene();
}
