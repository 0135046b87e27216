using Single;

/// <summary>The fight's own panels: one at a time, over a veil, while the fight goes on.</summary>
public abstract partial class GameManager
{
    const double Growing = .2;

    Veil? popupCanvas;
    Leaving? popupsLeaving;
    Control? popupPanel;
    /// <summary>Where the panel belongs, and lies there.</summary>
    (Control? Origin, Area Area, Pin Pin) popupOrigin;

    public override bool OnPopup => popupCanvas is { Active: true };

    public static void OpenPopup(Control panel, Control? origin, bool isTouchClose) =>
        _instance?._OpenPopup(panel, origin, isTouchClose);
    public static void AppearPopup(Control panel, Control? origin, Action? next, bool isTouchClose) =>
        _instance?._AppearPopup(panel, origin, next, isTouchClose);

    public static void CloseGamePopup() => _instance?.ClosePopup();

    /// <summary>It goes back to its origin when it is closed; without one it ends with that.</summary>
    protected void _OpenPopup(Control panel, Control? origin, bool isTouchClose)
    {
        if (popupPanel != null) ClosePopup();
        popupCanvas ??= overArea.Add(new Veil { Name = "Popup", Tap = Button_ClosePopup });
        (popupPanel, popupOrigin) = (panel, (origin, panel.Area, panel.Pin));
        if (panel.Parent is Control) (panel.Area, panel.Pin) = (panel.In(popupCanvas), Pin.Left | Pin.Top);
        popupCanvas.Add(panel);
        popupCanvas.Active = panel.Active = true;
        popupCanvas.Enabled = isTouchClose;
        if (World != null) World.Keys.Focus = null;
    }

    /// <summary>The same, and it grows. A second click can't close it meanwhile.</summary>
    protected void _AppearPopup(Control panel, Control? origin, Action? next, bool isTouchClose)
    {
        _OpenPopup(panel, origin, false);
        panel.Scale = new(.5f);
        panel.ScaleTo(1, Growing, Ease.Over, () =>
        {
            popupCanvas!.Enabled = isTouchClose;
            next?.Invoke();
        });
    }

    public override void ClosePopup()
    {
        if (popupCanvas != null) popupCanvas.Active = false;
        var (panel, (origin, area, pin)) = (popupPanel, popupOrigin);
        popupPanel = null;
        if (panel == null) return;
        if (origin == null) { (popupsLeaving ??= overArea.Add(new Leaving())).Dismiss(panel); return; }
        panel.Active = false;
        origin.Add(panel);
        (panel.Area, panel.Pin) = (area, pin);
    }

    protected void Button_ClosePopup() { Sound.PlayUI(Sound.UI.UI_Cilck); ClosePopup(); }
}
