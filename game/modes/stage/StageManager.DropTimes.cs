using Clock = Engine.Clock;

namespace Game;

/// <summary>When the next rich monster comes. The timers run on through all scenes, and are never saved.</summary>
public partial class StageManager
{
    public enum DropTime { Elite, Gold, Equip, Charm, NumOf }

    static readonly TimeSpan Backlog = TimeSpan.FromMinutes(10);
    static readonly Dictionary<DropTime, DateTime> dropTimeDic = [];

    static TimeSpan GetMaxDropTime(DropTime time) => TimeSpan.FromMinutes(time switch
    {
        DropTime.Elite => 1,
        DropTime.Equip => 5,
        DropTime.Gold => 30,
        DropTime.Charm => 60,
        _ => 0,
    });

    static void InitDropTime()
    {
        for (var time = DropTime.Elite; time < DropTime.NumOf; time++) dropTimeDic.TryAdd(time, Clock.Now);
    }

    static bool CheckDropTime(DropTime time)
    {
        // a clock that went back must not keep them away until it is there again
        if (dropTimeDic[time] > Clock.Now) dropTimeDic[time] = Clock.Now;
        return Clock.Now - dropTimeDic[time] >= GetMaxDropTime(time);
    }

    /// <summary>One period for each reward: what was missed comes after, but not for ever.</summary>
    static void SetDropTime(DropTime time)
    {
        var period = GetMaxDropTime(time);
        var (next, oldest) = (dropTimeDic[time] + period, Clock.Now - period - Backlog);
        dropTimeDic[time] = next < oldest ? oldest : next;
    }

    /// <summary>With the rest of a game's state, before another begins.</summary>
    public static void ForgetDropTimes() => dropTimeDic.Clear();
}
