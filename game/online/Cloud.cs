namespace Single;

/// <summary>The player's account and what the backend keeps of it: the one door through which the game reaches its servers.</summary>
public partial class Cloud : Node, IFrame
{
    static Cloud? _instance;

    public static bool CloudAwake => _instance != null;
    /// <summary>A player is logged in.</summary>
    public static bool CloudStart { get; set; }
    /// <summary>The backend answers. Not while a call waits for its next try.</summary>
    public static bool CloudActive { get; set; }
    public static bool IsCloud => CloudStart && CloudActive;

    /// <summary>Closed for maintenance between these two.</summary>
    public static DateTime CloudCloseTime { get; private set; }
    public static DateTime CloudStartTime { get; private set; }

    public static string Uid { get; internal set; } = "";
    public static string NickName { get => Storage.Secrets.Get(Nick, ""); set => Storage.Secrets.Set(Nick, value); }
    /// <summary>The accounts that the player is linked to; a guest has none.</summary>
    public static IReadOnlyList<Login> LoginType { get; private set; } = [];
    public static string GetLoginName(IReadOnlyList<Login> kinds) => kinds.Count == 0 ? "None" : string.Join(", ", kinds.Select(Word.GetLoginName));

    /// <summary>0 a player, 1 a tester, 2 a master; each sign-in tells it anew.</summary>
    public static int AdminIndex { get; set; }
    public static bool IsAdmin => AdminIndex > 0;
    /// <summary>Testers are among themselves, masters among the players.</summary>
    public static bool IsTester => AdminIndex == (int)Wire.Role.Tester;
    public static bool IsKorea => Data.AccountServer < 0 ? Word.language == Word.Language.Korean : Data.AccountServer == (int)Server.Korea;
    /// <summary>Reviewers see a build before it is published.</summary>
    public static bool StoreTest { get; private set; }
    /// <summary>The operator's tuning of the treasure march; null: the game's own.</summary>
    public static Wire.Treasure? TreasureData { get; private set; }

    static string land = "", channel = "", called = "";
    static IReadOnlyList<Wire.Blocked> blocked = [];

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
        PushManager.RemoveLocalNotification();
    }

    protected override void Leave()
    {
        World!.Ending -= SayLast;
        ClosePage();
        HangUp();
        (_instance, CloudStart, CloudActive) = (null, false, false);
        (Uid, LoginType) = ("", []);
        (CloudCloseTime, CloudStartTime, working) = (default, default, false);
        (AdminIndex, StoreTest, TreasureData) = (0, false, null);
        (EntranceMode, Ways, unlinked) = (false, [], null);
        (signing, removes, signsOut, HasLine) = (null, false, false, false);
        waiting.Clear();
        Service.Forget();
    }

    /// <summary>Asks for a save within so many seconds; an earlier wish stands.</summary>
    public static void SetSaveTime(float seconds) => TimeManager.SetDelayTime(TimeManager.DelayType.AutoSave, seconds);
}
