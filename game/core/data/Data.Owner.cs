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

    /// <summary>Opens the file of this player. Another one's waits under his name until he comes back.</summary>
    public static StoreFile.State Open(string player, bool isNew)
    {
        if (InitLocalData())
        {
            if (!IsSound(LocalState) || IsHis(player, isNew)) return LocalState;
            string owner = Owner;
            store.Close();
            StoreFile.Move(FilePath, Storage.PathOf("player-" + owner));
        }
        StoreFile.Move(Storage.PathOf("player-" + player), FilePath);
        InitLocalData();
        return LocalState;
    }

    static bool IsSound(StoreFile.State state) => state is StoreFile.State.Sound or StoreFile.State.Older;

    /// <summary>
    /// Only a guest's adventure goes on with somebody else: with whoever is new here. An older game had one file for all servers, and guests took it along.
    /// </summary>
    static bool IsHis(string player, bool isNew) => !Guid.TryParseExact(Owner, "N", out _) || Owner == player
        || !IsOwnerLinked && (isNew || GetAfter(player) > 0 && !File.Exists(Storage.PathOf("player-" + player)));

    /// <summary>Somebody's adventure is kept there.</summary>
    public static bool LiesAt(string place) =>
        Path.GetDirectoryName(Storage.PathAt(place, "player")) is { } folder && Directory.Exists(folder) && Directory.GetFiles(folder, "player*.store").Length > 0;

    /// <summary>Begins with a copy of what whoever comes in next at another place has there. False when nobody does.</summary>
    public static bool Copy(string place, string player)
    {
        var keys = new ValueStore();
        keys.Copy(Storage.PathAt(place, "secrets"));
        if (keys.Get("Player", "") is not { Length: > 0 } he) return false;
        string waits = Storage.PathAt(place, "player-" + he);
        if (!IsSound(store.Copy(File.Exists(waits) ? waits : Storage.PathAt(place, "player"))) || !IsHis(he, false))
        {
            store.OpenEmpty(FilePath);
            return false;
        }
        RemoveCache("After " + he); // this may be his server under another address: should he sign in here, he finds his own
        (Owner, IsOwnerLinked) = (player, false);
        store.Save();
        return true;
    }
}
