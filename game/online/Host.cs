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

    /// <summary>
    /// Before anything of its players is read. He goes on where he was last, unless he asks for another server or for this computer, or a server of its own
    /// runs here.
    /// </summary>
    public static void Go(Host? asked)
    {
        Service.Asked = (asked ?? (Last == Home || Service.RunsHere() ? Home : Last)).Server;
        Now = Of(Service.Asked);
        Storage.Use(Storage.Folder, Now.Folder);
    }

    /// <summary>He has never been there: a place begins only when somebody answers.</summary>
    public static bool IsNew => Now.Folder != "" && !Now.HasOwn && Now != Last;

    /// <summary>Nobody answers at a new place. It may be mistyped: he reads so, and goes on where he was last.</summary>
    public static bool TurnsBack()
    {
        if (!IsNew) return false;
        Popup.AlertPopUp(Word.GetSplitDis(Word.Sentence.Popup_Missed, Now.Name));
        Go(null);
        return true;
    }

    /// <summary>By whatever address somebody asks for it, home is one place.</summary>
    static Host Of(string server) => new Host(server) is { Folder: not "" } elsewhere ? elsewhere : Home;

    /// <summary>As people say it; empty at home. All names of this computer are one.</summary>
    public string Name => !Uri.TryCreate(Server, UriKind.Absolute, out var at) ? ""
        : (at.IsLoopback ? $"127.0.0.1:{at.Port}" : at.Authority) + at.AbsolutePath.TrimEnd('/');

    /// <summary>Empty at home, which is also the server that this computer, or this build, has anyway. No two others share one, and the keys in it.</summary>
    public string Folder => Name is "" or "127.0.0.1:7710" || Name == new Host(Scene.Configure.ServerURL).Name && !HasOwn ? "" : Own;
    string Own => Path.Combine("at", Uri.EscapeDataString(Name));
    /// <summary>He has played there; before it was built in, perhaps, and then he keeps his place.</summary>
    bool HasOwn => Directory.Exists(Path.Combine(Storage.Folder, Own));
}
