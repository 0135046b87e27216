using System.CommandLine;
using System.Data.Common;
using Dapper;
using Wire;

namespace Server.Desk;

/// <summary>Commands about one player, who is called by his name or his id.</summary>
public static class Players
{
    static readonly Argument<string> who = new("player") { Description = "name or id" };

    public static async Task<string> IdOf(DbConnection db, string player) =>
        await db.QuerySingleOrDefaultAsync<string>("select id from players where removed is null and (id = @player or lower(name) = lower(@player))", new { player })
        ?? throw new Complaint($"Nobody here is called {player}.");

    static Task<string> Change(Database database, ParseResult given, Func<DbConnection, string, Task<string>> work) =>
        database.Write(async db => await work(db, await IdOf(db, given.GetValue(who)!)));

    public static IEnumerable<Command> All(Database database)
    {
        var role = new Argument<Role>("role");
        yield return Commands.Make(database, "role", "makes somebody a tester, a master or a player again", [who, role], given => Change(database, given, async (db, id) =>
        {
            if (!Enum.IsDefined(given.GetValue(role))) throw new Complaint("There is no such role."); // any number passes for one
            // the old token ends, so that the game asks again who it is
            await db.ExecuteAsync("update players set role = @role, token = null where id = @id", new { role = (long)given.GetValue(role), id });
            return "Done. It holds from the next sign-in on.";
        }));

        var reason = new Argument<string>("reason");
        var days = new Option<int?>("--days") { Description = "for so many; else for good" };
        yield return Commands.Make(database, "block", "keeps somebody out", [who, reason], given => Change(database, given, async (db, id) =>
        {
            long? until = given.GetValue(days) is { } many ? Database.Now + many * 86_400_000L : null;
            await db.ExecuteAsync("update players set blocked = @why, until = @until where id = @id", new { why = given.GetValue(reason), until, id });
            await Upkeep.Tell(db, "leave", id);
            return "Blocked.";
        }), days);
        yield return Commands.Make(database, "unblock", "lets him in again", [who], given => Change(database, given, async (db, id) =>
        {
            await db.ExecuteAsync("update players set blocked = null, until = null where id = @id", new { id });
            return "He may come in again.";
        }));

        yield return Commands.Make(database, "unrank", "takes him out of the rankings", [who], given => Change(database, given, async (db, id) =>
        {
            await db.ExecuteAsync("update players set unranked = 1 where id = @id", new { id });
            return $"{await db.ExecuteAsync("delete from scores where player = @id", new { id })} removed, and no new ones are taken.";
        }));
        yield return Commands.Make(database, "rank", "lets him into them again", [who], given => Change(database, given, async (db, id) =>
        {
            await db.ExecuteAsync("update players set unranked = 0 where id = @id", new { id });
            return "His next score counts again.";
        }));

        yield return Commands.Make(database, "password", "gives a new password to a login of the own page", [new Argument<string>("name")], async given =>
        {
            var (name, password) = (given.GetValue<string>("name")!, Secret.New()[..12]);
            int known = await database.Write(db => db.ExecuteAsync("update logins set password = @hash where kind = @OwnPage and subject = @subject",
                new { hash = Logins.PasswordOf(name, password), Logins.OwnPage, subject = name.Trim().ToLowerInvariant() }));
            return known == 1 ? $"The new password: {password}" : throw new Complaint($"There is no login called {name}.");
        });

        yield return Commands.Make(database, "saves", "lists what is kept of a player", [who], given => Change(database, given, async (db, id) =>
            string.Join('\n', (await db.QueryAsync<(long At, string Why, long Version, long Played)>(
                "select at, why, version, played from kept where player = @id union all select at, 'now', version, played from saves where player = @id order by at desc", new { id }))
                // a forged record may claim more than there is
                .Select(one => $"{one.At}  {Database.Time(one.At):yyyy-MM-dd HH:mm:ss}  {one.Why,-8} version {one.Version}, played {TimeSpan.FromSeconds(Math.Clamp(one.Played, 0, int.MaxValue))}"))));

        var at = new Argument<long>("at") { Description = "the number at the start of its line in `saves`" };
        yield return Commands.Make(database, "restore", "puts a kept record back; his game takes it at its next save", [who, at], given => Change(database, given, async (db, id) =>
        {
            var old = await db.QuerySingleOrDefaultAsync<(long Played, string Record)?>("select played, record from kept where player = @id and at = @at", new { id, at = given.GetValue(at) })
                ?? throw new Complaint("That isn't kept.");
            var (version, played, record) = await db.QuerySingleOrDefaultAsync<(long, long, string?)>("select version, played, record from saves where player = @id", new { id });
            if (record != null) await Saves.Keep(db, id, "restored", version, played, record);
            await db.ExecuteAsync("""
                insert into saves (player, version, token, at, played, must, record) values (@id, @next, '', @now, @Played, 1, @Record)
                on conflict (player) do update set version = excluded.version, token = '', at = excluded.at, played = excluded.played, must = 1, record = excluded.record
                """, new { id, next = version + 1, now = Database.Now, old.Played, old.Record });
            return "It goes on from there.";
        }));
    }
}
