namespace Single.Manager;

/// <summary>The shape of the window, as all screens need it, and the screens that follow it.</summary>
public partial class ScreenManager : Node, IFrame
{
    static readonly Dictionary<Load.SceneName, CanvasController> canvasDictionary = [];
    Vector2 seen;
    double wait;

    /// <summary>The part of the usable canvas that no notch covers, as fractions. The whole of it on a desktop; tests narrow it.</summary>
    public static Area Safe { get; set; } = new(0, 0, 1, 1);

    internal static void Forget() { canvasDictionary.Clear(); Safe = new(0, 0, 1, 1); }

    public static void AddCanvas(Load.SceneName scene, CanvasController canvas) => canvasDictionary.TryAdd(scene, canvas);
    public static void RemoveCanvas(Load.SceneName scene) => canvasDictionary.Remove(scene);
    public static bool IsOpen(Load.SceneName scene) => canvasDictionary.ContainsKey(scene);
    public static void ClearCanvas() => canvasDictionary.Clear();
    public static Vector2 GetCanvasSize() => Canvas.View(App.World.Screen).Size;

    /// <summary>Looks once a second whether the window has another shape.</summary>
    public void Frame(double seconds)
    {
        if ((wait += seconds) < 1) return;
        wait = 0;
        if (seen == World!.Screen) return;
        seen = World.Screen;
        UpdateCanvas();
    }

    public static void UpdateCanvas()
    {
        Popup.Refit();
        foreach (var canvas in canvasDictionary.Values.ToArray()) canvas.UpdateCanvas();
    }
}
