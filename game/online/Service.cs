using System.Text;

/// <summary>
/// Stands in for the game's servers until there are some: it tells the time, lets everybody in as a guest, and keeps one record of a
/// player in a file beside his state. Answers come in a later frame, as they will from afar.
/// </summary>
public static class Service
{
    /// <summary>Seconds until it answers.</summary>
    public static float Delay { get; set; }
    /// <summary>So many of the next calls fail.</summary>
    public static int Failures { get; set; }
    /// <summary>Closed between these two, in UTC.</summary>
    public static (DateTime From, DateTime To) Closed { get; set; }
    /// <summary>Older builds are sent to the store.</summary>
    public static int LeastBuild { get; set; }
    /// <summary>How testers get in while it is closed, as <see cref="Scene.Entrance"/> reads it. Empty: not at all.</summary>
    public static string Entrance { get; set; } = "";

    static (string Player, StoreFile File)? open;

    /// <summary>One file stays open, so that whoever plays never waits for the disk.</summary>
    static StoreFile Record(string player)
    {
        if (open is { } last && last.Player == player) return last.File;
        Settle();
        var file = new StoreFile(Storage.PathOf("cloud-" + player));
        open = (player, file);
        return file;
    }

    /// <summary>Waits until all is on the disk.</summary>
    public static void Settle() => open?.File.Settle();

    /// <summary>Works at it, and tells the answer or the number of the failure.</summary>
    public static void Call<T>(Func<T> work, Action<T> answer, Action<int> fail) => Tool.DelayAction(Delay, () =>
    {
        T result;
        try { result = Failures-- > 0 ? throw new IOException("It doesn't answer") : work(); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException || Faults.Outlived(e))
        {
            fail(503);
            return;
        }
        finally { Failures = Math.Max(0, Failures); }
        answer(result);
    });

    public static DateTime Time() => Single.Manager.TimeManager.DeviceTime;

    /// <summary>What was saved last; null for a new player.</summary>
    public static string? Load(string player)
    {
        string? text = null;
        Settle();
        var state = Record(player).Read(bytes => text = Encoding.UTF8.GetString(bytes));
        return state != StoreFile.State.Locked ? text : throw new IOException("The copy can't be read just now");
    }

    /// <summary>Nobody is called so.</summary>
    public static bool IsFree(string name) => name != Single.Cloud.NickName;

    public static bool SetAside(string player) => Record(player).SetAside();

    public static bool Save(string player, string record)
    {
        Record(player).Write(Encoding.UTF8.GetBytes(record));
        return true;
    }

    public static bool Remove(string player)
    {
        Record(player).Delete();
        return true;
    }

    public static void Forget()
    {
        Settle();
        (open, Delay, Failures, Closed, LeastBuild, Entrance) = (null, 0, 0, default, 0, "");
    }
}
