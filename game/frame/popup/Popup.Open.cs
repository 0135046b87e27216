namespace Single;

/// <summary>
/// What is open lies over one shared veil. Closing closes all of it at once, and then does what whoever opened it asked for;
/// that may open the next one.
/// </summary>
public partial class Popup
{
    const double Appearing = .2, Closing = .1;

    Fill veil = null!;
    /// <summary>Behind what is open: a click beside it closes it, unless it wants an answer.</summary>
    Engine.Button closeButton = null!;
    Control dialogs = null!;
    Leaving leaving = null!;
    readonly List<Control> popupList = [];
    Action? closeAction;

    /// <summary>It fills the canvas and is no goal for the keyboard.</summary>
    sealed class Beside : Engine.Button { public override bool TakesFocus => false; }

    void MakeDialogs()
    {
        veil = baseArea.Add(new Fill { Name = "Veil", Size = Design, Pin = Pin.All, Ink = Theme.Veil, Alpha = 0 });
        closeButton = baseArea.Add(new Beside { Name = "Close", Size = Design, Pin = Pin.All, Active = false, Tap = Button_ClosePopUp });
        dialogs = safeArea.Add(new Control { Name = "Dialogs", Size = Design, Pin = Pin.All });
        leaving = safeArea.Add(new Leaving());
    }

    /// <summary>Something is open.</summary>
    public static bool IsActive => _instance?.closeButton.Active == true;

    /// <summary>Shows what was made for the occasion; it ends with its closing.</summary>
    public static void OpenPopup(Control popup)
    {
        if (_instance is not { } canvas) return;
        canvas.popupList.Add(popup);
        canvas.dialogs.Add(popup);
        canvas.closeButton.Active = popup.Active = true;
        canvas.veil.FadeTo(1, Closing);
        canvas.World!.Keys.Focus = null; // or Enter would go on pressing what lies below
    }

    /// <summary>The same, and it grows.</summary>
    public static void AppearPopup(Control popup)
    {
        OpenPopup(popup);
        if (popup.World == null) return;
        popup.Scale = new(.3f);
        popup.ScaleTo(1, Appearing, Ease.Over);
    }

    public static void _ClosePopUp()
    {
        if (_instance is not { } canvas) return;
        canvas.StopReward();
        (canvas.closeButton.Enabled, canvas.closeButton.Active, canvas.closeAction) = (true, false, null);
        foreach (var popup in canvas.popupList) canvas.leaving.Dismiss(popup);
        canvas.popupList.Clear();
        canvas.veil.FadeTo(0, Closing);
    }

    public static void SetCloseListener(Action? action) { if (_instance is { } canvas) canvas.closeAction = action; }
    public static void SetCloseListener(ButtonInfo? button) => SetCloseListener(button?.buttonAction);
    /// <summary>Whether a click beside it closes it.</summary>
    public static void SetCloseEnable(bool enable) { if (_instance is { } canvas) canvas.closeButton.Enabled = enable; }

    /// <summary>Closes it as its own "no" does, also what wants an answer.</summary>
    public static void CancelPopUp()
    {
        if (!IsActive) return;
        var next = _instance!.closeAction;
        _ClosePopUp();
        next?.Invoke();
    }

    static void Button_ClosePopUp() { PlayClick(); CancelPopUp(); }
    static void Button_CancelPopUp() { PlayClick(); CancelPopUp(); }

    /// <summary>For a button that agrees: first all is closed, as its action may open the next question.</summary>
    static Action Confirm(Action? action) => () =>
    {
        PlayClick();
        _ClosePopUp();
        action?.Invoke();
    };

    /// <summary>Enter takes the answer at the right; what would lose something stands at the left. No key reaches what lies below.</summary>
    protected override bool KeyDown(Key key, bool repeats)
    {
        if (!IsActive) return false;
        if (key != Key.Enter || repeats) return true;
        var answers = popupList.Count == 0 ? [] : popupList[^1].Children.OfType<Engine.Button>().Where(b => b.Name is "Yes" or "No");
        (answers.MaxBy(b => b.X) ?? closeButton).Invoke();
        return true;
    }
}
