using System.Collections.Concurrent;
using System.Data.Common;
using System.Text;
using System.Text.Json;
using System.Threading.Channels;
using Dapper;
using Npgsql;
using Wire;

namespace Server;

/// <summary>Something for those who listen: for one player, for a room, or for all.</summary>
public sealed record Post(string Event, string Data, string? Room = null, string? Player = null, string? Except = null, string? Once = null);

/// <summary>The open streams of events. Several servers on one PostgreSQL pass everything on to each other.</summary>
public sealed class Streams(Database database, IHostApplicationLifetime life, IConfiguration settings) : BackgroundService
{
    const string Wire = "mage", Count = "count";
    const long CountEach = 5000;
    // a notice of PostgreSQL's holds 8,000 bytes: signs that need none aren't written as six
    static readonly JsonSerializerOptions plain = new() { Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping };
    static readonly TimeSpan signOfLife = TimeSpan.FromSeconds(20);
    static readonly byte[] alive = ":\n\n"u8.ToArray();

    /// <summary>Who is slow loses old lines instead of holding memory.</summary>
    sealed record Listener(string Player, string? Token, string Room)
    {
        public System.Threading.Channels.Channel<byte[]> Waiting { get; } = System.Threading.Channels.Channel.CreateBounded<byte[]>(new BoundedChannelOptions(64) { FullMode = BoundedChannelFullMode.DropOldest, SingleReader = true });
    }

    /// <summary>By token: a game has one line, and a thousand of them would be somebody's who wants to stop the server.</summary>
    readonly ConcurrentDictionary<string, Listener> listeners = [];
    readonly System.Threading.Channels.Channel<Post> posts = System.Threading.Channels.Channel.CreateUnbounded<Post>(new() { SingleReader = true });

    /// <summary>The last lines of the chat, by their own words: more than come while a game tries again.</summary>
    readonly ConcurrentQueue<string> said = [];
    public bool HasSaid(string once) => said.Contains(once);

    /// <summary>Seconds that a new computer waits for the last save of the one before.</summary>
    readonly double patience = settings.GetValue("HandOver", 3.0);

    readonly string me = Secret.New();
    /// <summary>What the other servers have told lately.</summary>
    readonly ConcurrentDictionary<string, (long At, Dictionary<string, int> Rooms)> others = [];

    public int In(string room) => listeners.Values.Count(one => one.Room == room) + others.Values.Sum(one => one.Rooms.GetValueOrDefault(room));

    public void Map(IEndpointRouteBuilder app) => app.MapGet("/v1/events", async http =>
    {
        try { await Listen(http); }
        catch (Refusal refusal) { await Calls.Refuse(http, refusal); }
        catch (OperationCanceledException) { }
    });

    /// <summary>Until the game hangs up, or the server ends. `quiet`: without what is said in the chat.</summary>
    async Task Listen(HttpContext http)
    {
        var caller = await InTurn(() => Caller.Of(http.Request, database));
        using var broken = CancellationTokenSource.CreateLinkedTokenSource(http.RequestAborted, life.ApplicationStopping);
        var end = broken.Token;
        var listener = new Listener(caller.Id, caller.Token, http.Request.Query.ContainsKey("quiet") ? "" : Chat.RoomOf(caller));
        string line = Secret.New();
        http.Response.ContentType = "text/event-stream";
        http.Response.Headers.CacheControl = "no-store";
        http.Response.Headers["X-Accel-Buffering"] = "no"; // a proxy would gather the lines until there are some thousand letters
        listeners.AddOrUpdate(caller.Token!, listener, (_, last) => { last.Waiting.Writer.TryComplete(); return listener; });
        try
        {
            await Mark("update players set line = @line where id = @Id and token = @Token");
            await http.Response.Body.WriteAsync(alive, end);
            using var clock = new PeriodicTimer(signOfLife);
            var tick = clock.WaitForNextTickAsync(end).AsTask();
            var news = listener.Waiting.Reader.WaitToReadAsync(end).AsTask();
            while (true)
            {
                await Task.WhenAny(tick, news);
                if (tick.IsCompleted)
                {
                    if (!await tick) return;
                    await http.Response.Body.WriteAsync(alive, end);
                    tick = clock.WaitForNextTickAsync(end).AsTask();
                }
                if (news.IsCompleted)
                {
                    if (!await news) return;
                    while (listener.Waiting.Reader.TryRead(out var data)) await http.Response.Body.WriteAsync(data, end);
                    news = listener.Waiting.Reader.WaitToReadAsync(end).AsTask();
                }
            }
        }
        finally
        {
            listeners.TryRemove(new(caller.Token!, listener));
            try { await Mark("update players set line = null where id = @Id and line = @line"); }
            catch (DbException) { } // it stays as a dead server's does, and is waited for once
        }

        Task Mark(string how) => InTurn(() => database.Write(db => db.ExecuteAsync(how, new { line, caller.Id, caller.Token }), lasting: false));
    }

    readonly SemaphoreSlim turns = new(8);

    /// <summary>A few at a time: after a restart all games come back in the same second, and nobody's save may wait behind thousands of them.</summary>
    async Task<T> InTurn<T>(Func<Task<T>> work)
    {
        await turns.WaitAsync();
        try { return await work(); }
        finally { turns.Release(); }
    }

    /// <summary>
    /// A game of his that runs elsewhere saves before its token ends, so that the next one goes on from its last second. It may sleep, or its
    /// server may have died: then he waits for a moment, and nobody else does.
    /// </summary>
    public async Task HandOver(string player, string key, CancellationToken gone)
    {
        double end = Environment.TickCount64 + patience * 1000;
        string? asked = null;
        long? before = null;
        while (await Running() is ({ } line, var version) && version == (before ??= version) && Environment.TickCount64 < end)
        {
            if (line != asked) await Send(new("save", "{}", Player: player)); // once more if its line has broken meanwhile, and is back
            asked = line;
            await Task.Delay(50);
        }
        // whoever has closed his game again by now takes nothing from the one that he began after it; nor does a server that ends
        if (gone.IsCancellationRequested || life.ApplicationStopping.IsCancellationRequested) throw new Refusal(Code.Lost);

        // its line and the version of its last save; nothing when nobody is there, or the key is a stranger's
        Task<(string?, long)> Running() => database.Read(db => db.QuerySingleOrDefaultAsync<(string?, long)>("""
            select p.line, coalesce(s.version, 0) from players p join keys k on k.player = p.id and k.hash = @key left join saves s on s.player = p.id
            where p.id = @player and p.token is not null
            """, new { player, key }));
    }

    /// <summary>To whoever listens to this server.</summary>
    public void Here(Post post) => posts.Writer.TryWrite(post);

    /// <summary>
    /// One after the other, and with a breath after each part of a crowd: whoever asks something doesn't wait behind all of it. A busy machine
    /// makes long breaths, so there are none while the next one waits, or the talk falls further and further behind.
    /// </summary>
    async Task Deliver(CancellationToken end)
    {
        await foreach (var post in posts.Reader.ReadAllAsync(end))
        {
            if (post.Once is { } once)
            {
                if (HasSaid(once)) continue; // two servers have taken it, or a slow one twice
                said.Enqueue(once);
                if (said.Count > 1000) said.TryDequeue(out _);
            }
            var data = Encoding.UTF8.GetBytes($"event: {post.Event}\ndata: {post.Data}\n\n");
            int told = 0, part = Math.Max(250, listeners.Count / 20);
            foreach (var (_, one) in listeners)
            {
                if (post.Room != null && post.Room != one.Room || post.Player != null && post.Player != one.Player) continue;
                if (post.Except != null && post.Except == one.Token) continue;
                one.Waiting.Writer.TryWrite(data);
                if (post.Event == "leave") one.Waiting.Writer.TryComplete();
                if (++told % part == 0 && !posts.Reader.TryPeek(out _)) await Task.Delay(5, end);
            }
        }
    }

    public Task Send(Post post)
    {
        if (database.Postgres == null) { Here(post); return Task.CompletedTask; }
        return database.Read(db => db.ExecuteAsync("select pg_notify(@Wire, @text)", new { Wire, text = JsonSerializer.Serialize(post, plain) }));
    }

    Task TellCount() => Send(new(Count, JsonSerializer.Serialize(listeners.Values.CountBy(one => one.Room).ToDictionary()), Except: me));

    void Hear(Post post)
    {
        if (post.Event != Count) { Here(post); return; }
        long now = Environment.TickCount64;
        if (post.Except is { } server && server != me) others[server] = (now, JsonSerializer.Deserialize<Dictionary<string, int>>(post.Data)!);
        foreach (var (one, known) in others) if (now - known.At > 3 * CountEach) others.TryRemove(one, out _); // it has ended
    }

    public Task Leave(string player, Code code, string? except = null) =>
        Send(new("leave", JsonSerializer.Serialize(new(code), Format.Plain.Leave), Player: player, Except: except));

    protected override async Task ExecuteAsync(CancellationToken end)
    {
        try { await Task.WhenAll(Deliver(end), Hear(end)); }
        catch (OperationCanceledException) { }
    }

    async Task Hear(CancellationToken end)
    {
        while (database.Postgres != null && !end.IsCancellationRequested)
            try
            {
                await using var line = await database.Postgres.OpenConnectionAsync(end);
                line.Notification += (_, news) => { if (JsonSerializer.Deserialize<Post>(news.Payload) is { } post) Hear(post); };
                await line.ExecuteAsync("listen " + Wire);
                for (long told = -CountEach; ; await line.WaitAsync(TimeSpan.FromMilliseconds(CountEach), end))
                    if (Environment.TickCount64 - told >= CountEach)
                    {
                        told = Environment.TickCount64;
                        await TellCount();
                    }
            }
            catch (NpgsqlException) { await Task.Delay(1000, end); }
    }
}
