namespace Single;

/// <summary>The one canvas above all screens: questions, rewards, messages, and the dark between two scenes. Without it nothing is shown.</summary>
public partial class Popup : CanvasController, IFrame
{
    static Popup? _instance;

    /// <summary>False while the game blocks all input, the back key too.</summary>
    public static bool touchActive { get; private set; } = true;

    public Popup()
    {
        (Name, Depth) = ("Popup", 1000);
        _ = Panels; // below the messages and the dark
        MakeMessages();
        MakeCovers();
    }

    protected override void Enter()
    {
        _instance = this;
        World!.Input.PointerDown += CloseItemInfo;
        World.Input.PointerUp += CloseLevelUp;
    }

    protected override void Leave()
    {
        World!.Input.PointerDown -= CloseItemInfo;
        World.Input.PointerUp -= CloseLevelUp;
        if (_instance == this) _instance = null;
        (touchActive, _guestWarningTime) = (true, DateTime.MinValue);
    }

    void IFrame.Frame(double seconds)
    {
        float time = (float)seconds;
        UpdateReward(time);
        UpdateWait(time);
        UpdateFade(time);
        UpdateMessages(time);
        UpdateItemInfo();
    }

    internal static void Refit() => _instance?.UpdateCanvas();
    static void PlayClick() => Sound.PlayUI(Sound.UI.UI_Click);
}
