/// <summary>A canvas with its layers: the whole of it, the part that nothing covers, and what lies over both.</summary>
public abstract class CanvasController : Canvas
{
    public Control baseArea { get; } = Whole("BaseArea");
    public Control safeArea { get; } = Whole("SafeArea");
    public Control overArea { get; } = Whole("OverArea");
    public Control canvasArea { get; } = Whole("Rect");

    protected CanvasController()
    {
        Add(canvasArea);
        canvasArea.Add(baseArea); canvasArea.Add(safeArea); canvasArea.Add(overArea);
    }

    static Control Whole(string name) => new() { Name = name, Size = Design, Pin = Pin.All };

    protected override void Start() => UpdateCanvas();

    /// <summary>Fits it to the window.</summary>
    public virtual void UpdateCanvas()
    {
        var safe = Single.Manager.ScreenManager.Safe;
        safeArea.Area = new(safe.X * Design.X, safe.Y * Design.Y, safe.W * Design.X, safe.H * Design.Y);
    }
}
