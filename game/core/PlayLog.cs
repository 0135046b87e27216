namespace Util.Static;

/// <summary>Tells the analytics service of a few moments in a player's life.</summary>
public static class PlayLog
{
    public const string EventKey = "game_event_log";

    public enum Event { PurchaseStep, GuideStep, PurchaseAndLogin, StageClear }

    /// <summary>The service: event, its parameter if it has one, and the value. Without one nothing is sent.</summary>
    public static Action<string, string?, int>? Send { get; set; }

    public static void LogEvent(Event title, int count) => Send?.Invoke(EventKey, title.ToString(), count);
    public static void LogLevelUp(int level) => Send?.Invoke("level_up", "level", level);
    public static void LogTutorialComplete() => Send?.Invoke("tutorial_complete", null, 0);
}
