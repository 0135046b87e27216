/// <summary>The fight's own panels: one at a time, over a veil, while the fight goes on.</summary>
public abstract partial class GameManager
{
    public static void OpenPopup(Control panel, Control? origin, bool isTouchClose) =>
        _instance?._OpenPopup(panel, origin, isTouchClose);
    public static void AppearPopup(Control panel, Control? origin, Action? next, bool isTouchClose) =>
        _instance?._AppearPopup(panel, origin, next, isTouchClose);

    public static void CloseGamePopup() => _instance?.ClosePopup();

    /// <summary>It goes back to its origin when it is closed; without one it ends with that.</summary>
    protected void _OpenPopup(Control panel, Control? origin, bool isTouchClose)
    {
        ClosePopup();
        Panels.Show(panel, origin);
        Panels.Closes = isTouchClose;
    }

    /// <summary>The same, and it grows.</summary>
    protected void _AppearPopup(Control panel, Control? origin, Action? next, bool isTouchClose)
    {
        ClosePopup();
        Panels.Grow(panel, origin, seconds: .2, ease: Ease.Over, then: next);
        Panels.Closes = isTouchClose;
    }

    public override void ClosePopup() => Panels.Close();
}
