using System.Data.Common;
using System.Text.Json;
using Dapper;
using Wire;

namespace Server;

/// <summary>One record a player, and those that it has replaced. The text stays as it came.</summary>
public sealed class Saves(Database database)
{
    const int MostKept = 20;
    /// <summary>Seconds. What runs on between the last save and the way out is nobody's adventure.</summary>
    const long Moment = 10;
    /// <summary>Kept of a state that others have gone on from.</summary>
    const string Older = "older";
    const long Day = 24 * 60 * 60 * 1000;

    sealed record Last(long Version, string Token, long At, long Played, long Must, string Record);

    public void Map(IEndpointRouteBuilder app)
    {
        app.Answer<Save, Saved>(Take);
        app.Answer<Load, Stored>(Give);
    }

    async Task<Saved> Take(Save call, Caller caller)
    {
        long played = Played(call.Record), now = Database.Now;
        // a refusal must not take back what was kept aside
        var (version, ahead) = await database.Write<(long, Trouble?)>(async db =>
        {
            // whoever changes something of a player holds his row first, on both databases
            if (await db.ExecuteAsync("update players set seen = @now where id = @Id and removed is null", new { now, caller.Id }) == 0)
                throw new Refusal(Code.NoAccount); // he was removed while this was on its way, and nothing of him may come back
            var last = await db.QuerySingleOrDefaultAsync<Last>("select version, token, at, played, must, record from saves where player = @Id", caller);
            if (last != null && call.After != last.Version && (last.Must > 0 || last.Token != caller.Token || last.Played > played))
            {
                // whoever begins anew, or gets back what the operator has chosen, knows that there are two; older builds can't tell
                bool must = last.Must > 0, known = must || call.Since == null;
                bool parted = !known && call.Since > Moment && last.Played - (played - call.Since) > Moment;
                string? older = parted || known ? null : Older;
                await Keep(db, caller.Id, older ?? "parted", last.Version, last.Played, last.Record);
                await Keep(db, caller.Id, older ?? "refused", call.After, played, call.Record);
                return (0L, new(Code.AnotherSaveIsAhead) { Version = last.Version, Played = last.Played, Must = must, Parted = parted });
            }
            if (last != null && now / Day > last.At / Day) await Keep(db, caller.Id, "day", last.Version, last.Played, last.Record);
            long version = Math.Max(call.After, last?.Version ?? 0) + 1;
            await db.ExecuteAsync("""
                insert into saves (player, version, token, at, played, record) values (@Id, @version, @Token, @now, @played, @Record)
                on conflict (player) do update set version = excluded.version, token = excluded.token, at = excluded.at,
                    played = excluded.played, must = 0, record = excluded.record
                """, new { caller.Id, version, caller.Token, now, played, call.Record });
            return (version, null);
        });
        return ahead == null ? new(version) : throw new Refusal(ahead);
    }

    async Task<Stored> Give(Load call, Caller caller)
    {
        if (call.Player is { } other && other != caller.Id && !caller.IsAdmin) throw new Refusal(Code.NotAllowed);
        var (version, text) = await database.Read(db => db.QuerySingleOrDefaultAsync<(long, string?)>(
            "select version, record from saves where player = @player", new { player = call.Player ?? caller.Id }));
        return new(version, text);
    }

    /// <summary>Aside, unless it lies there already. Older states make room first, and then whatever has lain there longest.</summary>
    public static async Task Keep(DbConnection db, string player, string why, long version, long played, string record)
    {
        await db.ExecuteAsync("delete from kept where player = @player and record = @record and why = @Older", new { player, record, Older });
        if (await db.ExecuteScalarAsync<long>("select count(*) from kept where player = @player and record = @record", new { player, record }) > 0) return;
        long at = Math.Max(Database.Now, 1 + await db.ExecuteScalarAsync<long>("select coalesce(max(at), 0) from kept where player = @player", new { player }));
        await db.ExecuteAsync("insert into kept values (@player, @at, @why, @version, @played, @record)", new { player, at, why, version, played, record });
        await db.ExecuteAsync("""
            delete from kept where player = @player and at not in (select at from kept where player = @player order by why = @Older, at desc limit @MostKept)
            """, new { player, Older, MostKept });
    }

    /// <summary>How long it was really played. A record is one flat object, or it makes no sense.</summary>
    static long Played(string record)
    {
        try
        {
            using var json = JsonDocument.Parse(record);
            long played = 0;
            foreach (var one in json.RootElement.EnumerateObject())
            {
                Refusal.Unless(one.Value.ValueKind is JsonValueKind.Number or JsonValueKind.String or JsonValueKind.True or JsonValueKind.False);
                if (one.Name == "OnlinePlayTime" && !one.Value.TryGetInt64(out played)) throw new Refusal(Code.Senseless);
            }
            return played;
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException) { throw new Refusal(Code.Senseless); }
    }
}
