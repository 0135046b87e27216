using static Single.Data;

namespace Single;

/// <summary>What the event board counts while nobody looks at it.</summary>
public partial class Event
{
    public const int BattleMissionCount = 3;

    /// <summary>How long the player has played for the lucky event. It rests once all of that is claimed.</summary>
    public static TimeSpan LuckyTime { get; set; }

    /// <summary>All of it is claimed: it begins again for a ticket.</summary>
    public static bool IsLuckyOver => EventLuckyIndex >= Logic.MaxEventLuckyIndex;

    public static void AddTime(TimeSpan time) { if (!IsLuckyOver) LuckyTime += time; }
    public static void SaveTime() => EventLuckyTime = (int)LuckyTime.TotalSeconds;

    /// <summary>0: the login board is open; 1: the one that day missions fill; 2: neither.</summary>
    public static int LoginClearStep =>
        eventLoginReceiveList.Contains(false) ? 0 : EventLogin2Step < Logic.eventLogin2Info.Count ? 1 : 2;

    /// <summary>The same for what purchases pay back.</summary>
    public static int PaybackClearStep =>
        EventPayBackIndex < Logic.MaxEventPayBackIndex ? 0 : EventPayBack2Index < Logic.MaxEventPayBack2Index ? 1 : 2;

    /// <summary>Towards the current tier of the pass. What comes after its goal is lost until it is claimed.</summary>
    public static void AddKillCount(int count)
    {
        if (EventSweepIndex >= Logic.MaxEventSweepIndex) return;
        if (EventSweepCount < Logic.eventSweepInfo[EventSweepIndex].killCount) EventSweepCount += count;
    }
}
