namespace Single.Manager;

/// <summary>Work in the background, each kind at most once: it is armed, falls due, and often arms itself again.</summary>
public partial class TimeManager
{
    /// <summary>When each falls due; the least date when it isn't armed.</summary>
    static readonly DateTime[] delays = new DateTime[(int)DelayType.CheckPostBox + 1];

    /// <summary>An earlier time stands. With nothing to wait for it is done at once.</summary>
    public static void SetDelayTime(DelayType type, double seconds)
    {
        if (seconds <= 0) { EndDelayTime(type); return; }
        var time = ServerTime.AddSeconds(seconds);
        if (!IsArmed(type) || time < delays[(int)type]) delays[(int)type] = time;
    }

    public static void ResetDelayTime(DelayType type, double seconds) => delays[(int)type] = ServerTime.AddSeconds(seconds);
    public static void RemoveDelayTime(DelayType type) => delays[(int)type] = default;
    static bool IsArmed(DelayType type) => delays[(int)type] != default;

    /// <summary>Below 0 when it is about to happen; 0 when it isn't armed.</summary>
    public static double GetRemainDelayTime(DelayType type) => IsArmed(type) ? (delays[(int)type] - ServerTime).TotalSeconds : 0;

    /// <summary>The clock went back: nothing waits longer for that, least of all the next save.</summary>
    static void BringForward(TimeSpan back)
    {
        foreach (ref var due in delays.AsSpan()) if (due != default) due -= back;
    }

    static void WakeDue()
    {
        for (var type = DelayType.CheckPostBox; type >= 0; type--)
            if (IsArmed(type) && delays[(int)type] <= ServerTime) EndDelayTime(type);
    }

    /// <summary>Does the work now.</summary>
    public static void EndDelayTime(DelayType type)
    {
        RemoveDelayTime(type);
        switch (type)
        {
            case DelayType.LocalSave:
                ResetDelayTime(type, 1); // first of all: whatever fails below, the next save comes
                Popup.UnsavedSystemPopUp();
                Data.SaveLocalData();
                break;
            case DelayType.AutoSave: Cloud.AddWait(Cloud.WaitType.AutoSave); break;
            case DelayType.TimeCheck: Cloud.AddWait(Cloud.WaitType.TimeCheck); break;
            case DelayType.RefreshToken: Cloud.AddWait(Cloud.WaitType.RefreshToken); break;
            case DelayType.SetStageRank: RankManager.SetStageRank(false, null); break;
            case DelayType.MyStageRank: RankManager.GetMyStageRank(false); break;
            case DelayType.CheckPostBox: PostManager.CheckPostBox(); break;
        }
    }
}
