using System.Net.Sockets;
using Scene;

/// <summary>Where the server is. A running `./serve` leaves a note in the player's own folder, so the two meet without a setting.</summary>
public static partial class Service
{
    /// <summary>Empty for whoever plays alone.</summary>
    public static string Address { get; internal set; } = "";
    /// <summary>There is a server for this player, whether it answers now or not.</summary>
    public static bool IsThere => IsConnected || Address != "";
    /// <summary>The address that he has given, now or before. Empty: his server is found by itself.</summary>
    public static string Asked { get; set; } = "";
    /// <summary>No server is looked for.</summary>
    public static bool Alone { get; set; }

    /// <summary>The first address that there is.</summary>
    public static void Look()
    {
        IsConnected = false;
        Address = Alone ? "" : new[] { Asked, Configure.ServerURL, Note() }.Select(Usable).FirstOrDefault(address => address != "") ?? "";
    }

    /// <summary>A `./serve` of this computer. One whose power has gone has left its note.</summary>
    public static bool RunsHere()
    {
        if (!Uri.TryCreate(Usable(Note()), UriKind.Absolute, out var at)) return false;
        using var line = new TcpClient();
        try { return line.ConnectAsync(at.Host, at.Port).Wait(1000); }
        catch (AggregateException) { return false; }
    }

    static string? Note()
    {
        string note = Path.Combine(Storage.Folder, "server.address");
        try { return File.Exists(note) ? File.ReadAllText(note) : null; }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return null; }
    }

    static string Usable(string? address)
    {
        if (string.IsNullOrWhiteSpace(address)) return "";
        if (Plain(address) is { } known) return known;
        Faults.Report($"'{address.Trim()}' is no address of a server: it begins with https://, or with http:// on this machine");
        return "";
    }

    /// <summary>Null: it is no server's. Without encryption it is only this very machine's.</summary>
    public static string? Plain(string address) =>
        Uri.TryCreate(address.Trim(), UriKind.Absolute, out var uri) && (uri.Scheme == Uri.UriSchemeHttps || uri.Scheme == Uri.UriSchemeHttp && uri.IsLoopback)
            ? uri.GetComponents(UriComponents.SchemeAndServer | UriComponents.Path, UriFormat.UriEscaped).TrimEnd('/') : null;
}
