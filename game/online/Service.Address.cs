using Scene;

/// <summary>Where the server is. A running `./serve` leaves a note in the player's own folder, so the two meet without a setting.</summary>
public static partial class Service
{
    /// <summary>Empty for whoever plays alone.</summary>
    public static string Address { get; internal set; } = "";
    /// <summary>There is a server for this player, whether it answers now or not.</summary>
    public static bool IsThere => IsConnected || Address != "";
    /// <summary>It is a `./serve` of this computer.</summary>
    public static bool RunsHere => Address != "" && NameOf(Address) == NameOf(own);
    static string own = "";
    /// <summary>What the command line asks for.</summary>
    public static string? Asked { get; set; }
    /// <summary>No server is looked for.</summary>
    public static bool Alone { get; set; }

    /// <summary>The first address that there is.</summary>
    public static void Look()
    {
        IsConnected = false;
        own = Usable(Note());
        Address = Alone ? "" : new[] { Asked, Configure.ServerURL }.Select(Usable).FirstOrDefault(address => address != "") ?? own;
    }

    /// <summary>The same for all names of this computer.</summary>
    public static string NameOf(string server) => server.Replace("//localhost", "//127.0.0.1").Replace("//[::1]", "//127.0.0.1");

    static string? Note()
    {
        string note = Path.Combine(Storage.Folder, "server.address");
        try { return File.Exists(note) ? File.ReadAllText(note) : null; }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return null; }
    }

    /// <summary>Without encryption only to this very machine.</summary>
    static string Usable(string? address)
    {
        if (string.IsNullOrWhiteSpace(address)) return "";
        if (Uri.TryCreate(address.Trim(), UriKind.Absolute, out var uri) && (uri.Scheme == Uri.UriSchemeHttps || uri.Scheme == Uri.UriSchemeHttp && uri.IsLoopback))
            return uri.GetComponents(UriComponents.SchemeAndServer | UriComponents.Path, UriFormat.UriEscaped).TrimEnd('/');
        Faults.Report($"'{address.Trim()}' is no address of a server: it begins with https://, or with http:// on this machine");
        return "";
    }
}
