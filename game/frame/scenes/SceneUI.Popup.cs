using Single;

namespace Scene;

/// <summary>A screen's own panels. They lie over a veil; a click on it closes them.</summary>
public abstract partial class SceneUI
{
    readonly Veil _popupBackGround;
    bool _isPopupClose = true;
    Action? _popupCloseAction;

    Veil MakePopup() => overArea.Add(new Veil { Name = "Popup", Tap = Button_TouchClosePopup });

    public override bool OnPopup => _popupBackGround.Active;
    bool IsPopupActive => _popupBackGround is { Active: true, Solid: true } && _isPopupClose;

    /// <summary>The panel belongs into the over area, above the veil.</summary>
    public void OpenPopup(Control popup)
    {
        _popupBackGround.Active = _popupBackGround.Solid = _popupBackGround.Enabled = _isPopupClose = true;
        if (popup.Parent == null) overArea.Add(popup);
        popup.Active = true;
        if (World != null) World.Keys.Focus = null;
    }

    /// <summary>The same, and it grows. A second click can't close it meanwhile.</summary>
    public void AppearPopup(Control popup, Action? next = null)
    {
        OpenPopup(popup);
        _popupBackGround.Enabled = false;
        popup.Scale = new(.5f);
        popup.ScaleTo(1, .1, then: () =>
        {
            _popupBackGround.Enabled = true;
            next?.Invoke();
        });
    }

    /// <summary>Screens hide their panels first, and then call this.</summary>
    public override void ClosePopup()
    {
        _popupBackGround.Active = false;
        var action = _popupCloseAction;
        _popupCloseAction = null;
        action?.Invoke();
    }

    public override void GoClosePopup() { if (_isPopupClose) ClosePopup(); }

    public void Button_TouchClosePopup() { if (IsPopupActive) Button_ClosePopup(); }
    public void Button_ClosePopup() { Sound.PlayUI(Sound.UI.UI_Cilck); GoClosePopup(); }

    /// <summary>Whether a click beside it, or the back key, may close it.</summary>
    public void PopupCloseEnable(bool allowed) => _isPopupClose = allowed;
    public void PopupTouchEnable(bool allowed) => _popupBackGround.Solid = allowed;
    public void AddPopupCloseAction(Action action) => _popupCloseAction += action;
    public void SetPopupCloseAction(Action? action) => _popupCloseAction = action;
}
