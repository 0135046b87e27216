using System.Buffers.Text;
using System.Security.Cryptography;
using System.Text;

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
        if (isNew) Remember(Guid.NewGuid().ToString("N"), NewSecret());
        key = Storage.Secrets.Get(At(Key), "");
        if (key == "") Remember(Uid, key = NewSecret());
        return isNew;
    }

    static void Remember(string player, string key)
    {
        Storage.Secrets.Set(At(Player), Uid = player);
        Storage.Secrets.Set(At(Key), key);
    }

    static void ForgetPlayer()
    {
        Storage.Secrets.Remove(At(Player));
        Storage.Secrets.Remove(At(Key));
        Storage.Secrets.Remove(Nick);
    }

    static string NewSecret() => Base64Url.EncodeToString(RandomNumberGenerator.GetBytes(32));
    static string Hash(string secret) => Base64Url.EncodeToString(SHA256.HashData(Encoding.UTF8.GetBytes(secret)));

    /// <summary>What somebody is called until he chooses.</summary>
    static string FirstName(string player) => $"M{Convert.ToUInt32(player[..8], 16) % 1_000_000_000:D9}";
}
