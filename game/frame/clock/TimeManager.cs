using System.Globalization;

namespace Single.Manager;

/// <summary>
/// The game clock: it keeps the server's time running between its answers, counts the time of play, and wakes what falls due. It stands
/// still while a call to the backend waits for its next try.
/// </summary>
public partial class TimeManager : Node, IFrame
{
    public const string DateTimeFormat = "yyyy-MM-dd HH:mm:ss";
    public const string TimeSpanDayFormat = @"dd\.hh\:mm\:ss", TimeSpanHourFormat = @"hh\:mm\:ss", TimeSpanMinuteFormat = @"mm\:ss";

    /// <summary>A longer gap was no slow computer but a sleeping one: the player was away.</summary>
    static readonly TimeSpan Away = TimeSpan.FromMinutes(5);
    /// <summary>Who wakes with an older token renews it.</summary>
    static readonly TimeSpan Fresh = TimeSpan.FromMinutes(3);
    const double LongFrame = 5;
    /// <summary>Beyond it nothing more could be added to a time.</summary>
    static readonly DateTime Latest = new(9000, 1, 1);

    static TimeManager? _instance;
    static Func<DateTime>? device;
    static DateTime serverTime;
    static Routine? check;
    static TimeSpan idle;

    public static TimeSpan playTime { get; private set; }
    public static TimeSpan onlinePlayTime { get; private set; }
    /// <summary>An absence that was paid counts as played.</summary>
    public static void AddPlayTime(TimeSpan time) => playTime += time;
    /// <summary>When the backend last gave the player his token, or renewed it.</summary>
    public static DateTime RefreshTokenTime { get; set; }

    /// <summary>Seconds.</summary>
    const double ShortVisit = 900;

    /// <summary>Whoever only looks in for a few minutes has gone by now.</summary>
    public static bool HasTime => _instance?.World is not { } world || world.Timeline.Now > ShortVisit;

    protected override void Enter() => _instance = this;

    protected override void Leave()
    {
        if (device != null) Clock.Source = device;
        (_instance, device, check) = (null, null, null);
        (playTime, onlinePlayTime) = (default, default);
        (idle, RefreshTokenTime) = (default, default);
        Array.Clear(delays);
    }

    /// <summary>In UTC. From the server's first answer on the whole game lives by it.</summary>
    public static DateTime ServerTime
    {
        get => Clock.Now;
        set
        {
            if (value > Latest) value = Latest;
            var back = serverTime - value;
            serverTime = value;
            if (device == null && _instance != null)
            {
                device = Clock.Source;
                Clock.Source = static () => serverTime;
            }
            if (back <= TimeSpan.Zero) return;
            BringForward(back);
            Data.ReturnToNow();
        }
    }

    /// <summary>What the device itself believes the time to be.</summary>
    public static DateTime DeviceTime => device?.Invoke() ?? Clock.Now;

    void IFrame.Frame(double seconds)
    {
        if (!Cloud.CloudActive) return;
        if (seconds > LongFrame) { SetDelayTime(DelayType.TimeCheck, 0); seconds = 0; }
        var time = TimeSpan.FromSeconds(seconds);
        serverTime += time;
        if (!Cloud.CloudStart) return;
        if (Plays)
        {
            playTime += time;
            onlinePlayTime += time;
            Event.AddTime(time);
        }
        else Idle(time);
        WakeDue();
    }

    /// <summary>A fight runs, or is about to.</summary>
    static bool Plays => Load.gameUI != null || Load.IsMoving;

    /// <summary>Whoever leaves the title open all night was away.</summary>
    static void Idle(TimeSpan time)
    {
        idle += time;
        if (idle.TotalSeconds < 1) return;
        if (Data.IsStart) AddOffline(idle);
        idle -= TimeSpan.FromSeconds(Math.Truncate(idle.TotalSeconds));
    }

    /// <summary>Asks the server. The first answer starts the clock.</summary>
    public static void TimeCheck(bool init, Action? next) => Cloud.GetServerTime(init, answer =>
    {
        var away = answer - ServerTime;
        ServerTime = answer;
        try
        {
            if (init) Scene.Title.TermsCheck();
            else if (Cloud.IsCloud && away.TotalSeconds > LongFrame)
            {
                if (answer - RefreshTokenTime >= Fresh) SetDelayTime(DelayType.RefreshToken, 0);
                if (away < Away) return;
                AddOffline(away);
                Load.UpdateLastScene();
            }
        }
        finally { next?.Invoke(); } // whoever waits for the answer must not wait for ever
    });

    /// <summary>At login: what came together since the player was last here.</summary>
    public static void ActiveTime()
    {
        Data.ReturnToNow();
        playTime = TimeSpan.FromSeconds(Data.PlayTime);
        onlinePlayTime = TimeSpan.FromSeconds(Data.OnlinePlayTime);
        if (Data.IsStart && DateTime.TryParse(Data.DataTime, CultureInfo.InvariantCulture, out var last))
            AddOffline(ServerTime - last);
        ContentsTimeCheck();
    }

    /// <summary>A clock that went back takes nothing away, and one that ran ahead gives no more than a long absence.</summary>
    static void AddOffline(TimeSpan away) =>
        Data.OfflineSeconds = (int)Math.Clamp(Data.OfflineSeconds + Math.Max(0, Math.Truncate(away.TotalSeconds)), 0, Game.StageManager.MaxOfflineSeconds);

    /// <summary>Each second: what begins anew with the day, and what the player's state remembers of time.</summary>
    public static void ContentsTimeCheck()
    {
        check?.Stop();
        check = null;
        if (!Cloud.CloudStart) return;
        check = Tool.DelayAction(1, ContentsTimeCheck); // first of all: whatever fails below, the next second comes
        if (!Cloud.IsLetIn && ServerTime >= Cloud.CloudCloseTime && ServerTime < Cloud.CloudStartTime)
        {
            Cloud.GoCheck();
            return;
        }
        if (Data.ResetContents())
        {
            if (Plays) Scene.Mission.AddCount(Scene.Mission.Name.PlayTime, 1);
            Data.PlayTime = (int)playTime.TotalSeconds;
            Data.OnlinePlayTime = (int)onlinePlayTime.TotalSeconds;
            Event.SaveTime();
        }
    }
}
