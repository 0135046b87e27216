using Wire;

namespace Single;

/// <summary>
/// What is kept here of its players beside their adventures: who comes in at the next start, and which guests wait for their turn. Each place has a ring of
/// its own, or whoever runs a server could sign in as his guests on another.
/// </summary>
static class Keyring
{
    static string Read(string name) => Storage.Secrets.Get(name, "");
    static void Write(string name, string value) => Storage.Secrets.Set(name, value);
    static void Write(string name, IEnumerable<Identity> all) => Write(name, string.Join(' ', all.Select(one => $"{one.Player} {one.Key}")));
    static IEnumerable<Identity> Pairs(string name) =>
        Read(name).Split([' ', ':'], StringSplitOptions.RemoveEmptyEntries).Chunk(2).Where(two => two.Length == 2).Select(two => new Identity(two[0], two[1]));

    /// <summary>An id and a key that nobody has had yet.</summary>
    public static Identity New() => new(Guid.NewGuid().ToString("N"), Secret.New());

    /// <summary>Who comes in at the next start.</summary>
    public static Identity? Holder
    {
        get
        {
            if (Read("Player") is not { Length: > 0 } player) return null;
            if (Read("Key") == "") Write("Key", Secret.New()); // he is from before there were servers
            return new(player, Read("Key"));
        }
    }
    public static bool IsHeldBy(string player) => Read("Player") == player;

    /// <summary>He has a login, as the server has said last: his adventure may lie there, and nowhere else.</summary>
    public static bool HasLogin { get => Storage.Secrets.Get("Login", false); set => Storage.Secrets.Set("Login", value); }

    /// <summary>Somebody has said goodbye, or may not play any more: whoever comes next is asked who he is.</summary>
    public static bool IsSignedOut { get => Storage.Secrets.Get("SignedOut", false); set => Storage.Secrets.Set("SignedOut", value); }

    /// <summary>Guests who have made room for a login, the last one first.</summary>
    static IEnumerable<Identity> Guests { get => Pairs("Guest"); set => Write("Guest", value); }

    /// <summary>Those whom the server has yet to remove.</summary>
    public static IEnumerable<Identity> Gone { get => Pairs("Gone"); set => Write("Gone", value); }

    /// <summary>Who comes in next at another place, as its folder tells. Empty when nobody does.</summary>
    public static string NextAt(string folder)
    {
        var keys = new ValueStore();
        keys.Copy(Storage.PathOf("secrets", folder));
        return keys.Get("Player", "");
    }

    /// <summary>He is in, and comes in at the next start. A guest who was here before him waits; a login leaves with its player.</summary>
    public static void Take(Identity next, bool hasLogin) => Storage.Secrets.AtOnce(() =>
    {
        var before = Holder is { } last && !HasLogin ? Guests.Prepend(last) : Guests;
        Guests = [.. before.Where(one => one.Player != next.Player)];
        Hold(next);
        HasLogin |= hasLogin;
        IsSignedOut = false;
    });

    /// <summary>Whoever comes next is asked who he is. Only his login brings him back who has one.</summary>
    public static void SignOut() => Storage.Secrets.AtOnce(() =>
    {
        IsSignedOut = true;
        if (HasLogin && Holder is { } last) Drop(last);
    });

    /// <summary>His key opens nothing any more. The guest comes back who had made room for him. `isGone`: the server has yet to remove him.</summary>
    public static void Drop(Identity last, bool isGone = false) => Storage.Secrets.AtOnce(() =>
    {
        if (isGone) Gone = [.. Gone, last];
        if (!IsHeldBy(last.Player)) return; // he was never kept here, or has signed out already
        Hold(Guests.FirstOrDefault());
        Guests = [.. Guests.Skip(1)];
    });

    static void Hold(Identity? next)
    {
        if (!IsHeldBy(next?.Player ?? "")) (Name, NewName, HasLogin) = ("", "", false);
        Write("Player", next?.Player ?? "");
        Write("Key", next?.Key ?? "");
    }

    /// <summary>What he is called.</summary>
    public static string Name
    {
        get => Read("NickName") is { Length: > 0 } name ? name : Read("Player") is { Length: > 0 } player ? Wire.Name.First(player) : "";
        set => Write("NickName", value);
    }
    /// <summary>The name that he chose without the server, and that it hasn't heard yet.</summary>
    public static string NewName { get => Read("NewName"); set => Write("NewName", value); }
    /// <summary>Whose adventure here can't be used, and who wants a new one. Nobody else does who comes in before him.</summary>
    public static string BeginsAnew { get => Read("BeginsAnew"); set => Write("BeginsAnew", value); }
}
