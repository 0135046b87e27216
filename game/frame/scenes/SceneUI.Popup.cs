namespace Scene;

/// <summary>A screen's own Panels. They lie over a veil; a click beside them closes them.</summary>
public abstract partial class SceneUI
{
    Action? _popupCloseAction;

    /// <summary>A panel that lives in the screen comes back to its place; one that was made for the occasion ends with its closing.</summary>
    public void OpenPopup(Control popup) => Panels.Show(popup, popup.Parent as Control);
    /// <summary>The same, and it grows; then comes what follows.</summary>
    public void AppearPopup(Control popup, Action? next = null) => Panels.Grow(popup, popup.Parent as Control, then: next);

    public override void ClosePopup()
    {
        Panels.Close();
        var action = _popupCloseAction;
        _popupCloseAction = null;
        action?.Invoke();
    }

    protected override void LeavePanel() => GoClosePopup();
    public override void GoClosePopup() { if (Panels.Closes) ClosePopup(); else Panels.Refuse(); }
    public void Button_ClosePopup() { Sound.PlayUI(Sound.UI.UI_Click); GoClosePopup(); }

    /// <summary>Whether a click beside it, or the back key, may close it.</summary>
    public void PopupCloseEnable(bool allowed) => Panels.Closes = allowed;
    public void AddPopupCloseAction(Action action) => _popupCloseAction += action;
    public void SetPopupCloseAction(Action? action) => _popupCloseAction = action;
}
