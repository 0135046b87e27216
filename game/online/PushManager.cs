/// <summary>Something that can tell the player about his game while it is closed.</summary>
public interface IReminder
{
    void Set(DateTime at, string title, string text);
    void Drop();
}

/// <summary>Notifications. A desktop asks no permission for them.</summary>
public partial class PushManager
{
    /// <summary>A system that can show one plugs in here.</summary>
    public static IReminder? Reminder { get; set; }

    public static bool Exist => Reminder != null;
    public static bool GetNotificationPermission() => true;
    public static void RequestPushPermission(Action<bool> next) => Tool.DelayAction(0, () => next(true));
    public static void RequestPushToken(Action<bool, string>? next) => Tool.DelayAction(0, () => next?.Invoke(true, ""));

    /// <summary>For the moment in which an absence brings no more, by this device's own clock. Who hasn't begun yet misses nothing.</summary>
    public static void SetLocalNotification()
    {
        if (Scene.Configure.AppPush == 1 && Data.IsStart)
            Reminder?.Set(TimeManager.DeviceTime.AddSeconds(Game.StageManager.MaxOfflineSeconds - Data.OfflineSeconds),
                Word.GetWordInfo(Word.Info.Push_Offline), Word.GetWordDis(Word.Info.Push_Offline));
    }

    public static void RemoveLocalNotification() => Reminder?.Drop();
}
