using Single.Manager;

namespace Single;

/// <summary>How the backend is asked: again after one second, again after five, and then no more.</summary>
public partial class Cloud
{
    static readonly float[] patience = [1, 5];
    static readonly Dictionary<WaitType, Action?> waiting = [];
    static bool working;

    /// <summary>With `wait` nobody can click until there is an answer. `lost` takes the number of the last failure.</summary>
    static void Ask<T>(bool wait, Func<T> what, Action<T> answer, Action<int> lost)
    {
        int tries = 0;
        if (wait) Popup.SetWait(true);
        Try();

        void Try() => Service.Call(what, result =>
        {
            CloudActive = true;
            if (wait) Popup.SetWait(false);
            answer(result);
        }, failure =>
        {
            CloudActive = false;
            if (tries < patience.Length) { Tool.DelayAction(patience[tries++], Try); return; }
            if (wait) Popup.SetWait(false);
            lost(failure);
        });
    }

    public static void GetServerTime(bool init, Action<DateTime> answer) => Ask(init, Service.Time, answer, Lost);

    /// <summary>Puts work into the queue. What is there already is done once, and all who wait for it hear of it.</summary>
    public static void AddWait(WaitType type, Action? end) => waiting[type] = waiting.GetValueOrDefault(type) + end;

    /// <summary>One thing at a time.</summary>
    void IFrame.Frame(double seconds)
    {
        if (working || !CloudActive || waiting.Count == 0) return;
        var (type, end) = waiting.First();
        waiting.Remove(type);
        working = true;
        try { Work(type, Done); }
        catch (Exception e) when (Faults.Outlived(e)) { Done(); }

        void Done()
        {
            working = false;
            end?.Invoke();
        }
    }

    static void Work(WaitType type, Action done)
    {
        switch (type)
        {
            case WaitType.AutoSave: Save(false, () => Again(TimeManager.DelayType.AutoSave, 1200)); break;
            case WaitType.TimeCheck: TimeManager.TimeCheck(false, () => Again(TimeManager.DelayType.TimeCheck, 60)); break;
            default:
                TimeManager.RefreshTokenTime = TimeManager.ServerTime;
                Again(TimeManager.DelayType.RefreshToken, 36000);
                break;
        }

        void Again(TimeManager.DelayType timer, double seconds)
        {
            TimeManager.ResetDelayTime(timer, seconds);
            done();
        }
    }

    /// <summary>The player's whole state as one record. While it can't be read, the record stays as it is.</summary>
    static void Save(bool wait, Action next)
    {
        if (Data.ToJson() is not { } record) { next(); return; }
        string player = Uid;
        Ask(wait, () => Service.Save(player, record), _ => next(), Lost);
    }
}
