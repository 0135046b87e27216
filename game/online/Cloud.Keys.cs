using Wire;

namespace Single;

/// <summary>
/// Who plays here: an id, and a key that only this device and the server know. Each server has a pair of its own, or whoever runs one could
/// sign in as his guests on another; the first server takes over the pair from playing alone.
/// </summary>
public partial class Cloud
{
    const string Player = "Player", Key = "Key", Nick = "NickName", First = "FirstServer", SignedOut = "SignedOut";

    /// <summary>What a pair is kept under.</summary>
    static string At(string name) =>
        Service.Address == "" || Storage.Secrets.Get(First, Service.Address) == Service.Address ? name : $"{name} {Service.Address}";

    /// <summary>Empty when nobody has played here yet.</summary>
    static string KnownPlayer => Storage.Secrets.Get(At(Player), "");

    /// <summary>The pair for this server. A player from before there were servers gets his key now. True when he is new here.</summary>
    static bool Identify(out string key)
    {
        if (Service.Address != "" && Storage.Secrets.Get(First, "") == "") Storage.Secrets.Set(First, Service.Address);
        Uid = KnownPlayer;
        bool isNew = Uid == "";
        if (isNew) Remember(Guid.NewGuid().ToString("N"), Secret.New());
        key = Storage.Secrets.Get(At(Key), "");
        if (key == "") Remember(Uid, key = Secret.New());
        return isNew;
    }

    static void Remember(string player, string key)
    {
        Storage.Secrets.Set(At(Player), Uid = player);
        Storage.Secrets.Set(At(Key), key);
    }

    /// <summary>A guest whom he had replaced here comes back, and stays when it is said twice.</summary>
    static void ForgetPlayer()
    {
        if (KnownPlayer != Uid) return;
        ClosePage(); // it proves who he was, and might remove whoever comes next
        Storage.Secrets.Remove(At(Player));
        Storage.Secrets.Remove(At(Key));
        ForgetName();
        LoginType = [];
        if (Storage.Secrets.Get(At(Guest), "").Split(' ') is not [var guest, var key, .. var others]) return;
        Storage.Secrets.Set(At(Player), guest);
        Storage.Secrets.Set(At(Key), key);
        Storage.Secrets.Set(At(Guest), string.Join(' ', others));
    }
}
