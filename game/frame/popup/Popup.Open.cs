namespace Single;

/// <summary>What is open lies over the one veil of this canvas.</summary>
public partial class Popup
{
    Action? closeAction;

    protected override Panels MakePanels() => new(baseArea, safeArea, CancelPopUp);

    /// <summary>Something is open.</summary>
    public static bool IsActive => _instance?.Panels.IsOpen == true;

    /// <summary>Shows what was made for the occasion; it ends with its closing.</summary>
    public static void OpenPopup(Control popup) => _instance?.Panels.Show(popup);
    /// <summary>The same, and it grows.</summary>
    public static void AppearPopup(Control popup) => _instance?.Panels.Grow(popup, from: .3f, seconds: .2, ease: Ease.Over);

    public static void _ClosePopUp()
    {
        if (_instance is not { } canvas) return;
        canvas.StopReward();
        canvas.closeAction = null;
        canvas.Panels.Close();
    }

    public static void SetCloseListener(Action? action) { if (_instance is { } canvas) canvas.closeAction = action; }
    /// <summary>Whether a click beside it closes it.</summary>
    public static void SetCloseEnable(bool enable) { if (_instance is { } canvas) canvas.Panels.Closes = enable; }

    /// <summary>Closes it as its own "no" does, also what wants an answer; and then does what whoever opened it asked for.</summary>
    public static void CancelPopUp()
    {
        if (!IsActive) return;
        var next = _instance!.closeAction;
        _ClosePopUp();
        next?.Invoke();
    }

    /// <summary>For a button that agrees: first all is closed, as its action may open the next question.</summary>
    static Action Confirm(Action? action) => () =>
    {
        PlayClick();
        _ClosePopUp();
        action?.Invoke();
    };

    /// <summary>While nothing may be clicked, no key is heard either.</summary>
    protected override bool KeyDown(Key key, bool repeats) => IsBlocked || Panels.KeyDown(key, repeats);
}
