using System.CommandLine;
using System.Data.Common;
using Dapper;
using Microsoft.Data.Sqlite;

namespace Server.Desk;

/// <summary>Commands about the server as a whole.</summary>
public static class Upkeep
{
    /// <summary>Every running server hears of it within two seconds.</summary>
    public static Task Tell(DbConnection db, string kind, string text) =>
        db.ExecuteAsync("insert into notices select coalesce(max(number), 0) + 1, @kind, @text, @now from notices", new { kind, text, now = Database.Now });

    public static IEnumerable<Command> All(Database database)
    {
        var name = new Argument<string?>("name") { Arity = ArgumentArity.ZeroOrOne };
        var value = new Argument<string?>("value") { Arity = ArgumentArity.ZeroOrOne };
        yield return Commands.Make(database, "set", "changes a setting; without words it lists them", [name, value], async given =>
        {
            var (setting, to) = (given.GetValue(name), given.GetValue(value));
            if (setting != null && !Choices.All.ContainsKey(setting)) throw new Complaint($"There is no setting {setting}.");
            if (setting == null || to == null)
            {
                var now = (await database.Read(db => db.QueryAsync<(string, string)>("select name, value from settings"))).ToDictionary();
                return string.Join('\n', Choices.All.Where(one => setting is null || setting == one.Key)
                    .Select(one => $"{one.Key,-15} {Choices.Shown(one.Key, now.GetValueOrDefault(one.Key, one.Value.First)),-22} {one.Value.Help}"));
            }
            var choice = Choices.All[setting];
            if (!choice.Fits(to)) throw new Complaint($"{setting}: {choice.Help}");
            if ((setting == "ClosedTo" || setting == "NextBuild" && to == "on") && await database.Read(Choices.IsPauseOver))
                throw new Complaint("The last pause is over, and this would hold from it on: at once and for everybody. First set ClosedFrom: to nothing, or to the next one.");
            if (setting == "ClosedFrom" && await database.Read(db => Choices.LosesBuild(db, to)))
                throw new Complaint("The update that came with the pause would count no more. First raise NewestBuild, unless it is 0, then set NextBuild off, then raise LeastBuild; if there was none, only set NextBuild off.");
            await database.Write(db => db.ExecuteAsync("insert into settings values (@setting, @kept) on conflict (name) do update set value = excluded.value", new { setting, kept = Choices.Kept(setting, to) }));
            return $"{setting} is {(to == "" ? "nothing" : to)}.";
        });

        var text = new Argument<string>("text");
        yield return Commands.Make(database, "notice", "says something to all who play now", [text], async given =>
        {
            await database.Write(db => Tell(db, "notice", given.GetValue(text)!));
            return "Said.";
        });

        var file = new Argument<string>("file");
        yield return Commands.Make(database, "backup", "copies the database into a file, while the server runs", [file], async given =>
        {
            if (database.Postgres != null) throw new Complaint("PostgreSQL has pg_dump for that. Give it --exclude-table-data=pagekeys: with those, whoever finds the copy could sign in as others.");
            if (await database.Read(db => db.ExecuteScalarAsync<long>("select count(*) from players")) == 0)
                throw new Complaint("There is nobody to copy. Does the server run as another user? Each has a folder of his own.");
            string to = Path.GetFullPath(given.GetValue(file)!, Environment.GetEnvironmentVariable("MAGE_From") ?? Environment.CurrentDirectory);
            await database.Read(async db =>
            {
                if (File.Exists(to))
                {
                    await using var last = await Open(to);
                    if (!await IsBackup(last)) throw new Complaint($"{to} is there, and no backup.");
                    to = last.DataSource; // a link goes on leading there
                }
                string part = $"{to}.{Environment.ProcessId}.part"; // somebody else may be copying, too
                foreach (string old in Directory.GetFiles(Path.GetDirectoryName(to)!, Path.GetFileName(to) + ".*.part*"))
                    if (File.GetLastWriteTimeUtc(old) < DateTime.UtcNow.AddHours(-1)) File.Delete(old); // broken off
                try
                {
                    Database.Hide(part);
                    // what was deleted still lies in the file, also of players who have removed themselves: vacuum leaves it out
                    await db.ExecuteAsync("vacuum into @part", new { part });
                    // a server without page keys makes a new one, and a game without a token signs in again by itself: an older one would tell it that somebody plays elsewhere
                    await using (var copy = await Open(part)) await copy.ExecuteAsync("pragma secure_delete=on; delete from pagekeys; update players set token = null, line = null");
                    File.Move(part, to, overwrite: true);
                }
                finally { File.Delete(part); }
                return true;
            });
            return "Copied.";
        });
    }

    /// <summary>
    /// Only a backup holds no page keys: a server has some from its first start on. An empty file may become one, but not the log beside a database,
    /// which is empty at first, nor a device, which has no length.
    /// </summary>
    static async Task<bool> IsBackup(SqliteConnection there)
    {
        string file = there.DataSource;
        try
        {
            if (new FileInfo(file).Length > 0) return await there.ExecuteScalarAsync<long>("select count(*) from pagekeys") == 0;
            if (file.EndsWith("-wal", StringComparison.Ordinal)) return false;
            using var empty = File.OpenWrite(file);
            empty.SetLength(0);
            return true;
        }
        catch (Exception e) when (e is SqliteException or IOException or NotSupportedException) { return false; }
    }

    static async Task<SqliteConnection> Open(string file)
    {
        var there = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false }.ToString());
        await there.OpenAsync();
        return there;
    }
}
