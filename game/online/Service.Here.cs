using System.Text;
using Wire;

/// <summary>
/// This computer in the place of a server: it tells the time, lets everybody in as a guest, and keeps one record of a player in a file
/// beside his state. What only company can answer stays silent.
/// </summary>
public static partial class Service
{
    /// <summary>Closed between these two, in UTC.</summary>
    public static (DateTime From, DateTime To) Closed { get; set; }
    /// <summary>Older builds are sent to the store.</summary>
    public static int LeastBuild { get; set; }
    /// <summary>How testers get in while it is closed, as <see cref="Wire.Entrance"/> reads it. Empty: not at all.</summary>
    public static string Entrance { get; set; } = "";

    static (string Player, StoreFile File)? open;
    /// <summary>By how much the server's time is ahead of this computer's. It goes on when the server is silent.</summary>
    static TimeSpan ahead;

    public static DateTime Time() => Single.Manager.TimeManager.DeviceTime + ahead;
    public static void Learn(DateTime time) => ahead = time - Single.Manager.TimeManager.DeviceTime;

    static void Here<T>(ICall<T> call, Action<T> answer, Action<Trouble> fail)
    {
        object? result;
        try { result = Answer(call); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException || Faults.Outlived(e)) { result = null; }
        if (result is T known) answer(known);
        else fail(new(Code.Lost));
    }

    static object? Answer(object call) => call switch
    {
        Status => new ServerState(Time(), Closed.From, Closed.To, LeastBuild, false, false, Entrance, [], true),
        // who practises alone tests what he likes; as soon as there is a server, it says who may
        SignIn who => new Welcome("", who.Name, Desk.Practice && Address == "" ? Role.Master : Role.Player, Word.language == Word.Language.Korean ? "Korea" : "Global", "01", [], false, []),
        Save state => new Saved(Write(state.Record)),
        Wire.Load { Player: null } => new Stored(0, Text(Cloud.Uid)),
        // a key, and never a part of a path
        Wire.Load other => new Stored(0, Guid.TryParseExact(other.Player, "N", out var id) ? Text($"{id:N}") : null),
        Name => new Free(true),
        SignOut or Push => new Done(),
        _ => null,
    };

    /// <summary>One file stays open, so that whoever plays never waits for the disk.</summary>
    static StoreFile Copy(string player)
    {
        if (open is { } last && last.Player == player) return last.File;
        open?.File.Settle();
        var file = new StoreFile(Storage.PathOf("cloud-" + player));
        open = (player, file);
        return file;
    }

    static long Write(string record)
    {
        Copy(Cloud.Uid).Write(Encoding.UTF8.GetBytes(record));
        return 0;
    }

    static string? Text(string player)
    {
        string? text = null;
        open?.File.Settle();
        var state = Copy(player).Read(bytes => text = Encoding.UTF8.GetString(bytes));
        return state != StoreFile.State.Locked ? text : throw new IOException("The copy can't be read just now");
    }

    /// <summary>What was kept of him here while no server did.</summary>
    public static string? CopyOf(string player) => Text(player);

    public static void Clear(string player) => Copy(player).Delete();

    public static bool SetAside(string player) => Copy(player).SetAside();
}
