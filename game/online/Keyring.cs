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

    /// <summary>Somebody has said goodbye: whoever comes next is asked who he is.</summary>
    public static bool IsSignedOut { get => Storage.Secrets.Get("SignedOut", false); set => Storage.Secrets.Set("SignedOut", value); }

    /// <summary>Guests who have made room for a login, the last one first.</summary>
    static IEnumerable<Identity> Guests { get => Pairs("Guest"); set => Write("Guest", string.Join(' ', value.Select(one => $"{one.Player} {one.Key}"))); }

    /// <summary>Whoever plays here has a login, or nobody would have made room for him.</summary>
    public static bool HasGuest => Guests.Any();

    /// <summary>Those whom the server has yet to remove.</summary>
    public static IEnumerable<Identity> Gone { get => Pairs("Gone"); set => Write("Gone", string.Join(' ', value.Select(one => $"{one.Player}:{one.Key}"))); }

    /// <summary>He is in, and comes in at the next start. Only a guest can have been here before him, and waits: a login leaves with its player.</summary>
    public static void Take(Identity next) => Storage.Secrets.AtOnce(() =>
    {
        var before = Holder is { } last ? Guests.Prepend(last) : Guests;
        Guests = [.. before.Where(one => one.Player != next.Player)];
        Hold(next);
        IsSignedOut = false;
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
        if (!IsHeldBy(next?.Player ?? "")) Name = NewName = "";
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
