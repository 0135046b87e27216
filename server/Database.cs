using System.Data.Common;
using System.Reflection;
using Dapper;
using Microsoft.Data.Sqlite;
using Npgsql;

namespace Server;

/// <summary>A file beside the server, or PostgreSQL when the setting names a host. Both hear the same SQL.</summary>
public sealed class Database : IAsyncDisposable
{
    readonly Func<DbConnection> make;
    // a file has one writer at a time: whoever waits here doesn't spin on its lock
    readonly SemaphoreSlim? writer;
    readonly string? path;
    public NpgsqlDataSource? Postgres { get; }

    public Database(string? setting, string folder)
    {
        // what players have and what proves who they are is nobody's who else uses this machine
        if (OperatingSystem.IsWindows()) Directory.CreateDirectory(folder);
        else Directory.CreateDirectory(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        if (setting?.Contains("Host=", StringComparison.OrdinalIgnoreCase) == true)
        {
            // a PostgreSQL lets in 100 at first, and several servers share them; what the operator has set counts more
            Postgres = NpgsqlDataSource.Create("Maximum Pool Size=40;Max Auto Prepare=50;" + setting);
            make = Postgres.CreateConnection;
            return;
        }
        path = Path.Combine(folder, string.IsNullOrEmpty(setting) ? "server.db" : setting);
        string place = new SqliteConnectionStringBuilder { DataSource = path }.ToString();
        make = () => new SqliteConnection(place);
        writer = new(1);
    }

    public static long Now => DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();
    /// <summary>Whoever means "for ever" types any number of days: the calendar has an end.</summary>
    public static DateTime Time(long at) => DateTimeOffset.FromUnixTimeMilliseconds(Math.Min(at, DateTimeOffset.MaxValue.ToUnixTimeMilliseconds())).UtcDateTime;

    async Task<DbConnection> Open(bool lasting = true)
    {
        var connection = make();
        await connection.OpenAsync();
        if (writer != null) await connection.ExecuteAsync($"pragma synchronous={(lasting ? "full" : "normal")}; pragma busy_timeout=10000;");
        return connection;
    }

    public async Task<T> Read<T>(Func<DbConnection, Task<T>> work)
    {
        await using var connection = await Open();
        return await work(connection);
    }

    /// <summary>In one transaction: an exception takes all of it back. What need not outlast a power cut doesn't wait for the disk.</summary>
    public async Task<T> Write<T>(Func<DbConnection, Task<T>> work, bool lasting = true)
    {
        if (writer != null) await writer.WaitAsync();
        try
        {
            await using var connection = await Open(lasting);
            await using var all = await connection.BeginTransactionAsync();
            var result = await work(connection);
            await all.CommitAsync();
            return result;
        }
        finally { writer?.Release(); }
    }

    public Task Write(Func<DbConnection, Task> work) => Write(async db => { await work(db); return true; });

    const long ReportEach = 60_000;
    long reported = -ReportEach;

    /// <summary>Tells whoever looks after the server why it can't go on: once a minute, however many ask.</summary>
    public void Report(Exception e)
    {
        long now = Environment.TickCount64, last = reported;
        if (now - last >= ReportEach && Interlocked.CompareExchange(ref reported, now, last) == last)
            Console.Error.WriteLine("The database doesn't answer: " + e.GetBaseException().Message);
    }

    /// <summary>Nobody else who uses this machine reads it, wherever it lies. One that isn't there yet begins like that.</summary>
    public static void Hide(string file)
    {
        const UnixFileMode mine = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        if (OperatingSystem.IsWindows()) return;
        if (!File.Exists(file)) File.Open(file, new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write, UnixCreateMode = mine }).Dispose();
        File.SetUnixFileMode(file, mine);
    }

    /// <summary>Brings the tables up to date, one numbered file after the other, each once.</summary>
    public async Task Prepare()
    {
        if (path != null)
        {
            Hide(path);
            // after a power cut its newest part still lies beside it
            foreach (var part in Directory.GetFiles(Path.GetDirectoryName(path)!, Path.GetFileName(path) + "-*")) Hide(part);
            await Read(db => db.ExecuteAsync("pragma journal_mode=wal"));
        }
        var steps = Assembly.GetExecutingAssembly();
        await Write(async db =>
        {
            // several servers may start at once
            if (Postgres != null) await db.ExecuteAsync("select pg_advisory_xact_lock(1)");
            await db.ExecuteAsync("create table if not exists steps (number bigint primary key)");
            for (long number = await db.ExecuteScalarAsync<long>("select coalesce(max(number), 0) from steps") + 1;
                steps.GetManifestResourceStream(number + ".sql") is { } file; number++)
            {
                using var text = new StreamReader(file);
                await db.ExecuteAsync(text.ReadToEnd());
                await db.ExecuteAsync("insert into steps values (@number)", new { number });
            }
        });
    }

    public async ValueTask DisposeAsync()
    {
        if (Postgres != null) await Postgres.DisposeAsync();
        else SqliteConnection.ClearAllPools();
    }
}
