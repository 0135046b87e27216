namespace Single;

/// <summary>
/// Whose adventure the file holds, and from which record of which player it goes on. All of it travels in the record, so another computer
/// that loads it knows as much.
/// </summary>
public partial class Data
{
    /// <summary>The player whose file it is. Empty in a file that is older than servers.</summary>
    public static string Owner { get => Get(""); set => Set(value); }
    /// <summary>He can come back from any computer, so his file is nobody else's. A guest's goes on under the next guest.</summary>
    public static bool IsOwnerLinked { get => Get(false); set => Set(value); }
    /// <summary>The player began anew: the server's longer record must not bring the old adventure back.</summary>
    public static bool IsNewBeginning { get => Get(false); set => Set(value); }

    /// <summary>The version of the server's record that this state follows from; 0 when there is none.</summary>
    public static int GetAfter(string player) => LoadCache("After " + player, 0);
    /// <summary>The seconds that were played since then. Null: the player began anew, or an older build has saved this, which didn't count them.</summary>
    public static long? GetSince(string player) =>
        LoadCache("Played " + player, GetAfter(player) > 0 ? -1 : 0) is >= 0 and var played && !IsNewBeginning ? OnlinePlayTime - played : null;

    /// <summary>`played`: how long that record was.</summary>
    public static void SetAfter(string player, long version, int played)
    {
        SaveCache("After " + player, (int)version);
        SaveCache("Played " + player, played);
    }

    /// <summary>How long the last states were that a server was sent. It may have heard each of them, and only its answer was lost.</summary>
    public static string[] Sent => LoadCache("Sent", "").Split(' ');
    public static void AddSent(int played)
    {
        SaveCache("Sent", string.Join(' ', Sent.TakeLast(9).Append($"{played}")));
        store.Save();
    }

    /// <summary>The server has this state under a new version, perhaps after the last second of the run.</summary>
    public static void Follow(string player, long version, int played)
    {
        SetAfter(player, version, played);
        IsNewBeginning = false;
        store.Save();
    }

    /// <summary>The number of the last gift that this state holds. It is written together with what the gift held.</summary>
    public static int GetTaken(string player) => LoadCache("Taken " + player, 0);
    public static void SetTaken(string player, long number) => SaveCache("Taken " + player, (int)number);

    /// <summary>The file as it lies there, before anybody has read it.</summary>
    public static string? Record => store.IsOpen ? store.ToJson() : null;

    /// <summary>Opens the file of this player. Another one's waits under his name until he comes back. Null: another program holds one of the two.</summary>
    public static StoreFile.State? Open(string player, bool isNew)
    {
        try
        {
            if (InitLocalData())
            {
                if (!IsSound(LocalState) || IsHis(player, isNew)) return LocalState;
                string owner = Owner;
                store.Close();
                StoreFile.Move(FilePath, Storage.PathOf("player-" + owner), newestLast: true);
            }
            StoreFile.Move(Storage.PathOf("player-" + player), FilePath);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return null; }
        InitLocalData();
        return LocalState;
    }

    static bool IsSound(StoreFile.State state) => state is StoreFile.State.Sound or StoreFile.State.Older;

    /// <summary>Only a guest's adventure goes on with somebody else: with whoever is new here.</summary>
    static bool IsHis(string player, bool isNew) => !Guid.TryParseExact(Owner, "N", out _) || Owner == player || isNew && !IsOwnerLinked;

    /// <summary>Somebody's adventure is kept in the folder of that place.</summary>
    public static bool LiesAt(string folder) =>
        new DirectoryInfo(Path.Combine(Storage.Folder, folder)) is { Exists: true } place && place.GetFiles("player*.store").Length > 0;

    /// <summary>Begins with a copy of what somebody has at another place. False when there is nothing of him, or only a newer build can read it.</summary>
    public static bool Copy(string he, string folder, string player)
    {
        string waits = Storage.PathOf("player-" + he, folder);
        if (!IsSound(store.Copy(File.Exists(waits) ? waits : Storage.PathOf("player", folder))) || !IsHis(he, false) || DataVersion > AppVersion)
        {
            store.OpenEmpty(FilePath);
            return false;
        }
        (Owner, IsOwnerLinked) = (player, false);
        store.Save();
        return true;
    }
}
