/// <summary>Notifications. A desktop asks no permission for them; there is nobody yet who sends any.</summary>
public partial class PushManager
{
    /// <summary>Nobody is asked for what can't come.</summary>
    public static bool Exist => false;
    public static bool GetNotificationPermission() => true;
    public static void RequestPushPermission(bool isMove, Action<bool> next) => Tool.DelayAction(0, () => next(true));
    public static void RequestPushToken(Action<bool, string>? next) => Tool.DelayAction(0, () => next?.Invoke(true, ""));
}
