using System.Net;
using System.Net.Sockets;
using Dapper;
using Wire;

namespace Server;

/// <summary>Who asks. All that a call does, it does for the player of its token.</summary>
public sealed record Caller(string Id, string Name, long Role, string? Token, string Land, string Channel, string? Blocked, long? Until)
{
    const string Columns = "id, name, role, token, land, channel, blocked, until";

    /// <summary>He looks after the server, or tries it out.</summary>
    public bool IsAdmin => Role > 0;
    /// <summary>Testers are among themselves, masters among the players.</summary>
    public bool IsTester => Role == (long)Wire.Role.Tester;
    public string BoardOf(string kind) => IsTester ? kind + ".testers" : $"{kind}.{Land}.{Channel}";

    /// <summary>A token begins with its player's id, so that he is found without looking through all.</summary>
    public static string TokenFor(string player) => player + "." + Secret.New();

    public static string? TokenOf(HttpRequest request) =>
        request.Headers.Authorization.ToString() is { Length: > 7 and < 200 } text && text.StartsWith("Bearer ") ? text[7..] : null;

    public static Task<Caller> Of(HttpRequest request, Database database) =>
        TokenOf(request) is { } token ? Of(token, database) : throw new Refusal(Code.UnknownToken);

    static async Task<Caller> Of(string token, Database database)
    {
        var id = token.Split('.')[0];
        var player = await database.Read(db => Find(db, id));
        if (player?.Token == null) throw new Refusal(player == null ? Code.NoAccount : Code.UnknownToken);
        if (!Secret.Same(player.Token, Secret.Hash(token))) throw new Refusal(Code.SignedInElsewhere);
        return player.Welcome();
    }

    public static Task<Caller?> Find(System.Data.Common.DbConnection db, string id) =>
        db.QuerySingleOrDefaultAsync<Caller>($"select {Columns} from players where id = @id and removed is null", new { id });

    /// <summary>Unless he is blocked.</summary>
    public Caller Welcome() => Blocked == null || Until <= Database.Now ? this
        : throw new Refusal(new Trouble(Code.Blocked) { Reason = Blocked, Until = Until is { } end ? Database.Time(end) : null });

    /// <summary>Whom the limits count as one. Of IPv6 that is a household: each has more addresses than all limits together.</summary>
    public static string AddressOf(HttpContext http, int bytes = 8)
    {
        var address = http.Connection.RemoteIpAddress ?? IPAddress.None;
        // a socket that hears both kinds tells of 1.2.3.4 as ::ffff:1.2.3.4
        if (address.IsIPv4MappedToIPv6) address = address.MapToIPv4();
        if (IPAddress.IsLoopback(address)) address = IPAddress.Loopback;
        return address.AddressFamily == AddressFamily.InterNetworkV6 ? Convert.ToHexString(address.GetAddressBytes(), 0, bytes) : address.ToString();
    }
}
