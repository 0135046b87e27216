/// <summary>A canvas with its layers: the whole of it, the part that nothing covers, and what lies over both.</summary>
public abstract class CanvasController : Canvas
{
    public Control baseArea { get; } = Whole("BaseArea");
    public Control safeArea { get; } = Whole("SafeArea");
    public Control overArea { get; }
    public Control canvasArea { get; } = Whole("Rect");

    protected CanvasController()
    {
        overArea = new Upper(this) { Name = "OverArea" };
        Add(canvasArea);
        canvasArea.Add(baseArea); canvasArea.Add(safeArea); canvasArea.Add(overArea);
    }

    static Control Whole(string name) => new() { Name = name, Size = Design, Pin = Pin.All };

    /// <summary>Whatever a screen opens lies over the currency bar too.</summary>
    sealed class Upper(CanvasController below) : Canvas
    {
        protected override bool KeyDown(Key key, bool repeats) => below.panels?.KeyDown(key, repeats) ?? false;
        public override float Depth => MathF.Max(below.Depth + .5f, 950);
        public override bool Shown => base.Shown && below.Shown;
    }

    Panels? panels;

    /// <summary>What lies open on it, over a veil.</summary>
    protected Panels Panels => panels ??= MakePanels();
    protected virtual Panels MakePanels() => new(overArea, overArea, LeavePanel);
    /// <summary>The way out of what is open: its cross, or a click beside it.</summary>
    protected virtual void LeavePanel() => panels?.Close();
    public bool OnPopup => panels is { IsOpen: true };
    public Dialog? Dialog => panels?.Front as Dialog;

    /// <summary>In its middle hangs a ribbon, and whatever is said there would read like the ribbon's own text.</summary>
    public virtual bool HasRibbon => false;

    /// <summary>Heard of every button that has nothing else to say.</summary>
    protected static void Click() => Single.Sound.PlayUI(Single.Sound.UI.UI_Click);

    protected override void Start() => UpdateCanvas();

    /// <summary>Fits it to the window: what must stay in reach becomes smaller rather than lie behind a notch.</summary>
    public void UpdateCanvas()
    {
        var safe = Single.Manager.ScreenManager.Safe;
        float share = MathF.Min(safe.W, safe.H);
        safeArea.Scale = new(share);
        // scaled about this point it lies in the middle of what is safe
        if (share < 1) safeArea.Pivot = (safe.At + (safe.Size - new Vector2(share)) / 2) / (1 - share);
    }
}
