using System.Net.Sockets;
using Scene;

/// <summary>Where the server is. A running `./serve` leaves a note in the player's own folder, so the two meet without a setting.</summary>
public static partial class Service
{
    /// <summary>Empty for whoever plays alone.</summary>
    public static string Address { get; internal set; } = "";
    /// <summary>There is a server for this player, whether it answers now or not.</summary>
    public static bool IsThere => IsConnected || Address != "";
    /// <summary>Where he wants to play: by the command line, or as last time.</summary>
    public static string? Asked { get; set; }
    /// <summary>No server is looked for.</summary>
    public static bool Alone { get; set; }

    /// <summary>The first address that there is.</summary>
    public static void Look()
    {
        IsConnected = false;
        Address = Alone ? "" : new[] { Asked, Configure.ServerURL, Note() }.Select(Usable).FirstOrDefault(address => address != "") ?? "";
    }

    /// <summary>
    /// To where he plays, before anything of its players is read. He goes on where he was last, unless he asks for another server or for this
    /// computer, or a server of its own runs here.
    /// </summary>
    public static void Go(bool home = false)
    {
        if (Asked == null && !home && !Alone && Last != "" && !RunsHere()) Asked = Last;
        string place = PlaceOf(Asked);
        try { if (place != "") Inherit(place); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Faults.Report($"What is of {Asked} can't be moved: {e.Message}");
            place = ""; // he plays with it where it lies, and it comes along another time
        }
        Storage.Use(Storage.Folder, place);
    }

    /// <summary>An older game kept what was of its first server in the folder itself. All of it comes along, or nothing yet.</summary>
    static void Inherit(string place)
    {
        string folder = Path.GetDirectoryName(Storage.PathAt(place, "secrets"))!, half = folder + " half"; // no server is called so
        if (Directory.Exists(folder)) return;
        if (Storage.IsLocked) throw new UnauthorizedAccessException("nobody can tell which server was the first");
        if (PlaceOf(Storage.Secrets.Get("FirstServer", "")) != place) return;
        if (Directory.Exists(half)) Directory.Delete(half, recursive: true);
        Directory.CreateDirectory(half);
        foreach (string kind in new[] { "player*", "cloud-*", "secrets*" })
            foreach (string file in Directory.GetFiles(Storage.Folder, kind))
            {
                string copy = Path.Combine(half, Path.GetFileName(file));
                File.Copy(file, copy);
                using var disk = File.OpenWrite(copy);
                disk.Flush(flushToDisk: true); // or a power cut leaves the folder, and empty files in it
            }
        Directory.Move(half, folder);
    }

    /// <summary>The server elsewhere at which he plays, as people say it. Empty on this computer.</summary>
    public static string Elsewhere => Storage.Place == "" ? "" : new Uri(Asked!).Authority;
    /// <summary>The one at which somebody has played last.</summary>
    public static string Last { get => Storage.Preferences.Get("LastServer", ""); set => Storage.Preferences.Set("LastServer", value); }

    /// <summary>What the folder for a server is called. Empty for the one that this computer, or this build, has anyway.</summary>
    public static string PlaceOf(string? server)
    {
        string name = Plain(server);
        return name == "http://127.0.0.1:7710" || name == Plain(Configure.ServerURL) ? ""
            : Uri.EscapeDataString(name.Split("//", 2)[^1]); // no two servers share a folder, and the keys in it

        static string Plain(string? server) => Usable(server).Replace("//localhost", "//127.0.0.1").Replace("//[::1]", "//127.0.0.1");
    }

    /// <summary>Whose power has gone has left its note here.</summary>
    static bool RunsHere()
    {
        if (Usable(Note()) is not { Length: > 0 } note) return false;
        var at = new Uri(note);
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

    /// <summary>Without encryption only to this very machine.</summary>
    public static string Usable(string? address) => Usable(address, Faults.Report);

    /// <summary>Why another one won't do is told.</summary>
    public static string Usable(string? address, Action<string> tell)
    {
        if (string.IsNullOrWhiteSpace(address)) return "";
        if (Uri.TryCreate(address.Trim(), UriKind.Absolute, out var uri) && (uri.Scheme == Uri.UriSchemeHttps || uri.Scheme == Uri.UriSchemeHttp && uri.IsLoopback))
            return uri.GetComponents(UriComponents.SchemeAndServer | UriComponents.Path, UriFormat.UriEscaped).TrimEnd('/');
        tell($"'{address.Trim()}' is no address of a server: it begins with https://, or with http:// on this machine");
        return "";
    }
}
