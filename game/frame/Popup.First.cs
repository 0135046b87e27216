namespace Single;

/// <summary>The one popup canvas above all screens. First shape: fades are at once, nothing is asked.</summary>
public partial class Popup
{
    public static bool TouchActive { get; private set; } = true;
    public static bool IsActive => false;
    public static void SetTouchActive(bool active) => TouchActive = active;
    /// <summary>A toast for so many seconds.</summary>
    public static void SystemPopUp(string text, float time) { }
    public static void CancelPopUp() { }
    public static void QuitPopUp() { }
    public static void FadeOut(float time, bool touchBlock, Action? next) => next?.Invoke();
    public static void FadeIn(float time, bool touchBlock, Action? next) => next?.Invoke();
}
