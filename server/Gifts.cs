using System.Data.Common;
using System.Text.Json;
using Dapper;
using Wire;

namespace Server;

/// <summary>
/// Mails and coupons. Nothing is ever handed out: it is written down with a number, once for each player and reason, and the game takes
/// what lies above its own number. So an answer may get lost, and a save may be an old one.
/// </summary>
public sealed class Gifts(Database database, Limits limits)
{
    public void Map(IEndpointRouteBuilder app)
    {
        app.Answer<Mails, Inbox>(Show);
        app.Answer<Claim, Wire.Gifts>(Claim);
        app.Answer<Coupon, Wire.Gifts>(Coupon);
    }

    /// <summary>His own, and those for all who were there when they were sent; without what he has.</summary>
    const string Waiting = """
        select m.id, m.titles, m.items, m.until from mails m join players p on p.id = @player
        where (m.player = p.id or m.player is null and m.made >= p.made) and m.until > @now
            and not exists (select 1 from gifts g where g.player = p.id and g.reason = 'mail:' || m.id)
        order by m.made desc limit 100
        """;

    async Task<Inbox> Show(Mails _, Caller caller) => new([.. (await database.Read(db =>
        db.QueryAsync<(string Id, string Titles, string Items, long Until)>(Waiting, new { player = caller.Id, now = Database.Now })))
        .Select(one => new Mail(one.Id, JsonSerializer.Deserialize(one.Titles, Format.Plain.DictionaryStringString)!, Items(one.Items), Database.Time(one.Until)))]);

    async Task<Wire.Gifts> Claim(Claim call, Caller caller)
    {
        Refusal.Unless(call.Mails.Length <= 100 && call.Taken is >= 0 and < int.MaxValue);
        return await database.Write(async db =>
        {
            if (call.Mails.Length > 0)
                foreach (var (id, _, items, _) in await db.QueryAsync<(string Id, string, string Items, long)>(Waiting, new { player = caller.Id, now = Database.Now }))
                    if (call.Mails.Contains(id)) await Write(db, caller.Id, "mail:" + id, items, call.Taken);
            return await After(db, caller.Id, call.Taken);
        });
    }

    async Task<Wire.Gifts> Coupon(Coupon call, Caller caller)
    {
        Limits.Take(limits.Coupons, caller.Id);
        Refusal.Unless(call.Code.Length is > 0 and <= 40 && call.Taken is >= 0 and < int.MaxValue);
        string code = call.Code.Trim().ToUpperInvariant();
        return await database.Write(async db =>
        {
            var items = await db.QuerySingleOrDefaultAsync<string?>("select items from coupons where code = @code and until > @now", new { code, now = Database.Now });
            if (items == null) throw new Refusal(Code.NotThere);
            // the answer to a first use may have got lost: what it gave is still there to fetch
            if (await Write(db, caller.Id, "coupon:" + code, items, call.Taken))
            {
                if (await db.ExecuteAsync("update coupons set uses = uses - 1 where code = @code and uses > 0", new { code }) == 0) throw new Refusal(Code.Taken);
                return await After(db, caller.Id, call.Taken);
            }
            var rest = await After(db, caller.Id, call.Taken);
            return rest.List.Length > 0 ? rest : throw new Refusal(Code.Taken);
        });
    }

    /// <summary>
    /// With the next number, unless this reason has given before. A server that begins anew, or from a backup, knows fewer gifts than the
    /// player has: the next one still lies above his number.
    /// </summary>
    static async Task<bool> Write(DbConnection db, string player, string reason, string items, long taken)
    {
        // the row is held first, so that two calls at once take turns
        long number = 1 + Math.Max(taken, await db.ExecuteScalarAsync<long>("update players set gifts = gifts + 0 where id = @player returning gifts", new { player }));
        if (await db.ExecuteAsync("insert into gifts values (@player, @number, @reason, @items, @now) on conflict do nothing", new { player, number, reason, items, now = Database.Now }) == 0)
            return false;
        await db.ExecuteAsync("update players set gifts = @number where id = @player", new { player, number });
        return true;
    }

    static async Task<Wire.Gifts> After(DbConnection db, string player, long taken) => new([.. (await db.QueryAsync<(long Number, string Reason, string Items)>(
        "select number, reason, items from gifts where player = @player and number > @taken order by number", new { player, taken }))
        .Select(one => new Gift(one.Number, one.Reason, Items(one.Items)))]);

    static Dictionary<string, int> Items(string text) => JsonSerializer.Deserialize(text, Format.Plain.DictionaryStringInt32)!;
}
