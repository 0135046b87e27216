using System.Text.RegularExpressions;
using Dapper;
using Wire;

namespace Server;

/// <summary>Coming, going and being called something.</summary>
public sealed partial class Accounts(Database database, Limits limits, Choices choices, Streams streams, Logins logins)
{
    public void Map(IEndpointRouteBuilder app)
    {
        app.Open<Status, ServerState>(State);
        app.Open<SignIn, Welcome>(SignIn);
        app.Answer<Renew, Welcome>(Renew);
        app.Answer<SignOut, Done>(SignOut);
        app.Answer<Remove, Done>(Remove);
        app.Answer<Name, Free>(Rename);
        app.Answer<Push, Done>(Push);
    }

    async Task<ServerState> State(Status _, HttpContext http)
    {
        bool known = false;
        if (Caller.TokenOf(http.Request) != null)
            try { known = await Caller.Of(http.Request, database) != null; }
            catch (Refusal) { }
        return new(DateTime.UtcNow, choices.ClosedFrom, choices.ClosedTo, choices.LeastBuild, choices.Chat, choices.ShortClips, choices.Entrance, logins.Ways, known, choices.NewestBuild);
    }

    async Task<Welcome> SignIn(SignIn call, HttpContext http)
    {
        Refusal.Unless(IsId().IsMatch(call.Player) && call.Key.Length is >= 43 and <= 100 && call.Language.Length <= 30 && call.Name.Length <= 20);
        var address = Caller.AddressOf(http);
        Limits.Take(limits.SignIns, address);
        var (token, hash) = (Caller.TokenFor(call.Player), Secret.Hash(call.Key));
        await streams.HandOver(call.Player, hash, http.RequestAborted);
        var caller = await database.Write(async db =>
        {
            // a removed player stays removed, whoever brings his id
            var removed = await db.QuerySingleOrDefaultAsync<long?>("select coalesce(removed, 0) from players where id = @Player", call);
            if (removed == null)
            {
                Limits.Take(limits.Accounts, address);
                await Make(db, call.Player, call.Name, call.Language);
                // somebody else's key is none
                if (await db.ExecuteAsync("insert into keys values (@hash, @Player) on conflict do nothing", new { hash, call.Player }) == 0) throw new Refusal(Code.NoAccount);
            }
            else if (removed > 0 || await db.ExecuteScalarAsync<long>("select count(*) from keys where hash = @hash and player = @Player", new { hash, call.Player }) == 0)
                throw new Refusal(Code.NoAccount);
            (await Caller.Find(db, call.Player))!.Welcome();
            await db.ExecuteAsync("update players set token = @hash, line = null, language = @Language, seen = @now where id = @Player",
                new { hash = Secret.Hash(token), call.Language, now = Database.Now, call.Player });
            return (await Caller.Find(db, call.Player))!;
        });
        await streams.Leave(caller.Id, Code.SignedInElsewhere, except: caller.Token);
        return await Greet(caller, token);
    }

    /// <summary>A new player, under his name if it is free.</summary>
    public async Task Make(System.Data.Common.DbConnection db, string player, string name, string language)
    {
        string land = language == "Korean" ? "Korea" : "Global";
        if (!Name.Fits(name)) name = Name.First(player);
        while (await OwnerOf(db, name) != null) name = Name.First(Guid.NewGuid().ToString("N"));
        // he comes after each letter that went to all, whatever the clocks say
        long now = Database.Now, made = Math.Max(now, 1 + await db.ExecuteScalarAsync<long>("select coalesce(max(made), 0) from mails where player is null"));
        await db.ExecuteAsync("insert into players (id, name, land, channel, language, made, seen) values (@player, @name, @land, @channel, @language, @made, @now)",
            new { player, name, land, channel = choices.ChannelOf(land), language, made, now });
    }

    static Task<string?> OwnerOf(System.Data.Common.DbConnection db, string name) =>
        db.QuerySingleOrDefaultAsync<string?>("select id from players where lower(name) = lower(@name)", new { name });

    async Task<Welcome> Renew(Renew call, Caller caller)
    {
        Refusal.Unless(call.Language.Length <= 30);
        await database.Write(db => db.ExecuteAsync("update players set language = @Language, seen = @now where id = @Id", new { call.Language, now = Database.Now, caller.Id }));
        return await Greet(caller, null);
    }

    /// <summary>Without a new token the old one goes on.</summary>
    async Task<Welcome> Greet(Caller caller, string? token) => new(token ?? "", caller.Name, (Role)caller.Role, caller.Land, caller.Channel,
        await database.Read(db => logins.Of(db, caller.Id)), caller.IsAdmin || choices.StoreTest, await Chat.Blocks(database, caller.Id), choices.Treasure);

    async Task<Done> SignOut(SignOut call, Caller caller)
    {
        await database.Write(async db =>
        {
            await db.ExecuteAsync("update players set token = null where id = @Id", caller); // his row first, as everywhere: else two calls may wait for each other
            await db.ExecuteAsync("delete from keys where hash = @hash and player = @Id", new { hash = Secret.Hash(call.Key), caller.Id });
        });
        return new();
    }

    /// <summary>Everything at once. What isn't there counts as removed; only the id stays, so that nobody gets it again.</summary>
    async Task<Done> Remove(Remove call, Caller caller)
    {
        await database.Write(async db =>
        {
            if ((await logins.Of(db, caller.Id)).Length > 0 &&
                (call.Code == null || call.Verifier == null || await logins.PlayerOf(db, call.Code, call.Verifier) != caller.Id))
                throw new Refusal(Code.NotAllowed);
            // first of all: a save that is under way ends before it, and goes with the others, or finds him gone
            await db.ExecuteAsync("update players set name = id, token = null, removed = @now where id = @Id", new { now = Database.Now, caller.Id });
            foreach (var table in new[] { "keys", "logins", "saves", "kept", "scores", "mails", "gifts", "blocks" })
                await db.ExecuteAsync($"delete from {table} where player = @Id", caller);
            await db.ExecuteAsync("delete from blocks where other = @Id", caller); // his name stands there, and may soon be another's
        });
        await streams.Leave(caller.Id, Code.NoAccount);
        return new();
    }

    async Task<Free> Rename(Name call, Caller caller)
    {
        if (!Name.Fits(call.Text)) throw new Refusal(Code.Senseless);
        return new(await database.Write(async db =>
        {
            var owner = await OwnerOf(db, call.Text);
            bool free = owner == null || owner == caller.Id;
            if (!call.OnlyLook && !free) throw new Refusal(Code.Taken);
            if (!call.OnlyLook) await db.ExecuteAsync("update players set name = @Text where id = @Id", new { call.Text, caller.Id });
            return free;
        }));
    }

    async Task<Done> Push(Push call, Caller caller)
    {
        await database.Write(db => db.ExecuteAsync("update players set push = @push, night = @night where id = @Id",
            new { push = call.Agree ? 1L : 0, night = call.AtNight ? 1L : 0, caller.Id }));
        return new();
    }

    [GeneratedRegex(@"\A[0-9a-f]{32}\z")] private static partial Regex IsId();
}
