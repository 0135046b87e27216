namespace Single.Manager;

/// <summary>Work in the background, each kind at most once: it is armed, falls due, and often arms itself again.</summary>
public partial class TimeManager
{
    static readonly SortedDictionary<DelayType, DateTime> delayDictionary = [];
    static readonly List<DelayType> due = [];

    /// <summary>An earlier time stands. With nothing to wait for it is done at once.</summary>
    public static void SetDelayTime(DelayType type, double seconds)
    {
        if (seconds <= 0) { EndDelayTime(type, null); return; }
        var time = ServerTime.AddSeconds(seconds);
        if (!delayDictionary.TryGetValue(type, out var before) || time < before) delayDictionary[type] = time;
    }

    public static void ResetDelayTime(DelayType type, double seconds) => delayDictionary[type] = ServerTime.AddSeconds(seconds);
    public static void RemoveDelayTime(DelayType type) => delayDictionary.Remove(type);

    /// <summary>Below 0 when it is about to happen; 0 when it isn't armed.</summary>
    public static double GetRemainDelayTime(DelayType type) => delayDictionary.TryGetValue(type, out var time) ? (time - ServerTime).TotalSeconds : 0;

    static void WakeDue()
    {
        if (delayDictionary.Count == 0) return;
        due.Clear();
        foreach (var (type, time) in delayDictionary) if (time <= ServerTime) due.Add(type);
        // they may arm and remove each other
        for (int i = due.Count - 1; i >= 0; i--) EndDelayTime(due[i], null);
    }

    /// <summary>Does the work now. Who asks the backend passes `end` on.</summary>
    public static void EndDelayTime(DelayType type, Action? end)
    {
        delayDictionary.Remove(type);
        switch (type)
        {
            case DelayType.LocalSave:
                Data.SaveLocalData();
                ResetDelayTime(type, 1);
                break;
            case DelayType.AutoSave: Cloud.AddWait(Cloud.WaitType.AutoSave, end); break;
            case DelayType.TimeCheck: Cloud.AddWait(Cloud.WaitType.TimeCheck, end); break;
            case DelayType.RefreshToken: Cloud.AddWait(Cloud.WaitType.RefreshToken, end); break;
            case DelayType.SetStageRank: RankManager.SetStageRank(false, end); break;
            case DelayType.MyStageRank: RankManager.GetMyStageRank(false, end); break;
            case DelayType.InitShop: Store.FailInitShop(); break;
            case DelayType.CheckPostBox: PostManager.CheckPostBox(); break;
        }
    }
}
