using Wire;

namespace Single;

/// <summary>
/// At whose server he plays: at home, or on a visit. Each has names and files of its own among what this computer keeps, so nothing that happens on a visit
/// changes anything at home.
/// </summary>
static class Host
{
    const string First = "FirstServer", Alone = "Home";

    /// <summary>Where he is who plays alone: at this computer's own server, which may just not run, or else at the first one. Empty before there was any.</summary>
    static string Home => Storage.Secrets.Get(Alone, Storage.Secrets.Get(First, ""));

    /// <summary>The server that he plays at, or would if it answered.</summary>
    public static string Address => Service.Address != "" ? Service.Address : Home;

    /// <summary>It is this computer's own.</summary>
    public static bool IsOwn => Service.RunsHere || Service.NameOf(Address) == Service.NameOf(Storage.Secrets.Get(Alone, ""));
    public static bool IsVisit => MarkOf(Address) != MarkOf(Home);

    /// <summary>A server has heard of somebody here.</summary>
    public static bool IsTold => Storage.Secrets.Get(First, "") != "";

    /// <summary>Before a server hears a key.</summary>
    public static void Tell() { if (Service.IsConnected && !IsTold) Storage.Secrets.Set(First, Service.Address); }

    /// <summary>If this is the computer's own server, and has let him in, it is home from now on.</summary>
    public static void MoveIn() { if (Service.IsConnected && Service.RunsHere) Storage.Secrets.Set(Alone, Service.Address); }

    /// <summary>What stands behind the names of all that is of this server. Nothing for the first one, which goes on with what is from playing alone.</summary>
    static string MarkOf(string server)
    {
        string known = Service.NameOf(server);
        if (Service.NameOf(Storage.Secrets.Get(First, server)) == known) return "";
        return Storage.Secrets.Get($"Player {server}", "nobody") != "nobody" ? server : known; // an older game called it as it was typed
    }

    static string NameAt(string server, string name) => MarkOf(server) is { Length: > 0 } mark ? $"{name} {mark}" : name;
    static string FileAt(string server, string name) => Storage.PathOf(MarkOf(server) is { Length: > 0 } mark ? $"{name}-{Secret.Hash(mark)[..12]}" : name);

    /// <summary>What a secret is called here.</summary>
    public static string NameOf(string secret) => NameAt(Address, secret);

    /// <summary>The adventure of whoever plays here.</summary>
    public static string File => FileAt(Address, "player");
    /// <summary>Where his waits while somebody else plays here.</summary>
    public static string FileOf(string player) => FileAt(Address, $"player-{player}");

    /// <summary>Who comes in next at home.</summary>
    public static string AtHome => Storage.Secrets.Get(NameAt(Home, "Player"), "");
    /// <summary>His adventure.</summary>
    public static string HomeFile => FileAt(Home, $"player-{AtHome}") is var waits && System.IO.File.Exists(waits) ? waits : FileAt(Home, "player");
}
