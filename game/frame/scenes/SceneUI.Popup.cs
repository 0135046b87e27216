using Single;

namespace Scene;

/// <summary>A screen's own panels. They lie over a veil; a click beside them closes them.</summary>
public abstract partial class SceneUI
{
    readonly Panels panels;
    Action? _popupCloseAction;

    public override bool OnPopup => panels.IsOpen;

    /// <summary>A panel that lives in the screen comes back to its place; one that was made for the occasion ends with its closing.</summary>
    public void OpenPopup(Control popup) => panels.Show(popup, popup.Parent as Control);
    /// <summary>The same, and it grows.</summary>
    public void AppearPopup(Control popup, Action? next = null) => panels.Grow(popup, popup.Parent as Control, then: next);

    public override void ClosePopup()
    {
        panels.Close();
        var action = _popupCloseAction;
        _popupCloseAction = null;
        action?.Invoke();
    }

    public override void GoClosePopup() { if (panels.Closes) ClosePopup(); }
    public void Button_ClosePopup() { Sound.PlayUI(Sound.UI.UI_Cilck); GoClosePopup(); }

    /// <summary>Whether a click beside it, or the back key, may close it.</summary>
    public void PopupCloseEnable(bool allowed) => panels.Closes = allowed;
    public void AddPopupCloseAction(Action action) => _popupCloseAction += action;
    public void SetPopupCloseAction(Action? action) => _popupCloseAction = action;

    protected override bool KeyOver(Key key, bool repeats) => panels.KeyDown(key, repeats);
}
