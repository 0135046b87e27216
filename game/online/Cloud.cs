namespace Single;

/// <summary>The player's account and what the backend keeps of it: the one door through which the game reaches its servers.</summary>
public partial class Cloud : Node, IFrame
{
    static Cloud? _instance;

    public static bool CloudAwake => _instance != null;
    /// <summary>The backend answers. Not while a call waits for its next try.</summary>
    public static bool CloudActive { get; set; }
    public static bool IsCloud => CloudStart && CloudActive;

    /// <summary>Closed for maintenance between these two.</summary>
    public static DateTime CloudCloseTime { get; private set; }
    public static DateTime CloudStartTime { get; private set; }

    /// <summary>The language that the player chose; it comes back with the next start. -1 before that.</summary>
    public static int CloudLanguage
    {
        get => Data.CloudLanguage;
        set => Data.CloudLanguage = Scene.Configure.LocalLanguage = value;
    }

    public Cloud() => Name = "Cloud";

    protected override void Enter()
    {
        (_instance, CloudStart, CloudActive) = (this, false, false);
        World!.Ending += SayLast;
    }

    protected override void Leave()
    {
        World!.Ending -= SayLast;
        Sit();
        _instance = null;
        (CloudCloseTime, CloudStartTime) = (default, default);
        (EntranceMode, Ways) = (false, []);
        Service.Forget();
    }

    /// <summary>Asks for a save within so many seconds; an earlier wish stands.</summary>
    public static void SetSaveTime(float seconds) => TimeManager.SetDelayTime(TimeManager.DelayType.AutoSave, seconds);
}
