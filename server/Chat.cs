using System.Text;
using System.Text.Json;
using Dapper;
using Wire;

namespace Server;

/// <summary>Lines fly by: nothing that is said here is stored.</summary>
public sealed class Chat(Database database, Streams streams, Limits limits, Choices choices)
{
    const int Longest = 200, LongestCard = 1024, MostBlocked = 200;
    static readonly string[] rooms = ["Korean", "English"];

    /// <summary>One room for Korean, one for everybody else, one for testers. It stays the same in whatever language somebody plays.</summary>
    public static string RoomOf(Caller caller) => caller.IsTester ? "Testers" : caller.Land == "Korea" ? rooms[0] : rooms[1];

    public void Map(IEndpointRouteBuilder app)
    {
        app.Answer<Say, Done>(Say);
        app.Answer<Block, BlockList>(Block);
        app.Answer<Channels, ChannelList>((_, caller) =>
            Task.FromResult(new ChannelList([.. (caller.IsAdmin ? [.. rooms, "Testers"] : rooms).Select(room => new Channel(room, streams.In(room)))])));
    }

    async Task<Done> Say(Say call, Caller caller)
    {
        if (!choices.Chat) throw new Refusal(Code.NotAllowed);
        Refusal.Unless(IsLine(call.Text) && Encoding.UTF8.GetByteCount(call.Card) <= LongestCard && !call.Card.Any(char.IsControl) && call.Once is not { Length: > 40 });
        string once = caller.Id + (call.Once ?? Secret.New()); // older games send none
        if (streams.HasSaid(once)) return new(); // only the answer was lost
        Limits.Take(limits.Lines, caller.Id);
        Limits.Take(limits.Rooms, RoomOf(caller));
        var own = await database.Read(db => Scores.Own(db, caller.BoardOf("stage"), caller.Id));
        var line = new Line(caller.Id, caller.Name, (Role)caller.Role, own?.Place ?? -1, call.Text.Trim(), call.Card, DateTime.UtcNow, own?.Value ?? -1, $"{caller.Land} {caller.Channel}");
        await streams.Send(new("line", JsonSerializer.Serialize(line, Format.Plain.Line), RoomOf(caller), Once: once));
        return new();
    }

    /// <summary>One line that can be read: no control signs, none that turn the direction of what follows.</summary>
    static bool IsLine(string text) => text.Trim().Length is >= 1 and <= Longest &&
        !text.EnumerateRunes().Any(sign => Rune.IsControl(sign) || sign.Value is 0x2028 or 0x2029 or (>= 0x200E and <= 0x200F) or (>= 0x202A and <= 0x202E) or (>= 0x2066 and <= 0x2069));

    async Task<BlockList> Block(Block call, Caller caller)
    {
        Refusal.Unless(call.Player.Length is > 0 and <= 40 && call.Name.Length <= 20);
        await database.Write(async db =>
        {
            await db.ExecuteAsync("delete from blocks where player = @Id and other = @Player", new { caller.Id, call.Player });
            if (!call.On) return;
            if (await db.ExecuteScalarAsync<long>("select count(*) from blocks where player = @Id", caller) >= MostBlocked) throw new Refusal(Code.TooMuch);
            await db.ExecuteAsync("insert into blocks values (@Id, @Player, @Name)", new { caller.Id, call.Player, call.Name });
        });
        return new(await Blocks(database, caller.Id));
    }

    public static Task<Blocked[]> Blocks(Database database, string player) =>
        database.Read(async db => (await db.QueryAsync<Blocked>("select other as player, name from blocks where player = @player order by name", new { player })).ToArray());
}
