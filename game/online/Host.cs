namespace Single;

/// <summary>
/// Where somebody plays: on this computer, alone or with its own server, or at a server elsewhere. All that is of a place's players lies in a folder of its
/// own, so nothing that happens at one changes anything at another.
/// </summary>
public readonly record struct Host(string Server)
{
    /// <summary>This computer.</summary>
    public static Host Home => new("");
    public static Host Now { get; private set; } = Home;
    public static Host Last { get => Of(Storage.Preferences.Get("LastServer", "")); internal set => Storage.Preferences.Set("LastServer", value.Server); }
    /// <summary>He has asked for it, and nobody answers there. Nor was he ever there: it may be mistyped, so no place begins.</summary>
    public static Host? Missed { get; private set; }

    /// <summary>
    /// Before anything of its players is read. He goes on where he was last, unless he asks for another server or for this computer, or a server of its own
    /// runs here.
    /// </summary>
    public static void Go(Host? asked)
    {
        Missed = null;
        if (asked is { IsNew: true } far && !Service.Answers(far.Server)) (Missed, asked) = (far, null);
        Service.Asked = (asked ?? (Last == Home || Service.RunsHere() ? Home : Last)).Server;
        Now = Of(Service.Asked);
        Storage.Use(Storage.Folder, Now.Folder);
    }

    bool IsNew => Folder != "" && !Directory.Exists(Path.Combine(Storage.Folder, Folder));

    /// <summary>By whatever address somebody asks for it, home is one place.</summary>
    static Host Of(string server) => new Host(server) is { Folder: not "" } elsewhere ? elsewhere : Home;

    /// <summary>As people say it; empty at home. All names of this computer are one.</summary>
    public string Name => !Uri.TryCreate(Server, UriKind.Absolute, out var at) ? ""
        : (at.IsLoopback ? $"127.0.0.1:{at.Port}" : at.Authority) + at.AbsolutePath.TrimEnd('/');

    /// <summary>Empty at home, which is also the server that this computer, or this build, has anyway. No two others share one, and the keys in it.</summary>
    public string Folder
    {
        get
        {
            if (Name is "" or "127.0.0.1:7710") return "";
            string own = Path.Combine("at", Uri.EscapeDataString(Name));
            // whoever has played there before it was built in keeps his place
            return Name == new Host(Scene.Configure.ServerURL).Name && !Directory.Exists(Path.Combine(Storage.Folder, own)) ? "" : own;
        }
    }
}
