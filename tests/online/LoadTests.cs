using System.Collections.Concurrent;
using System.Diagnostics;
using System.Net.Http.Headers;
using System.Net.Http.Json;
using System.Text.Json.Serialization.Metadata;
using Wire;

namespace Tests.Online;

/// <summary>What a server costs on which thousands play. It wants a quiet machine: ./test -explicit only -class Tests.Online.LoadTests</summary>
public sealed class LoadTests
{
    const int Players = 10_000, Listeners = 5_000, Seconds = 60;

    /// <summary>So many of each in a second, as that many players ask.</summary>
    static readonly (string Name, double Each)[] mix = [("status", 170), ("save", 100), ("score", 35), ("board", 10), ("say", 5)];

    readonly HttpClient http = new(Service.Line());
    readonly ConcurrentBag<(string Name, double Milliseconds)> took = [];
    readonly ConcurrentDictionary<string, int> wrong = [];
    OwnServer server = null!;
    long heard;

    static JsonTypeInfo<T> Info<T>() => (JsonTypeInfo<T>)Format.Plain.GetTypeInfo(typeof(T))!;

    async Task<TAnswer> Ask<TCall, TAnswer>(Friend who, TCall call) where TCall : ICall<TAnswer>
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, server.Url + Format.PathOf(typeof(TCall))) { Content = JsonContent.Create(call, Info<TCall>()) };
        if (who.Token != "") request.Headers.Authorization = new AuthenticationHeaderValue("Bearer", who.Token);
        using var response = await http.SendAsync(request);
        response.EnsureSuccessStatusCode();
        return (await response.Content.ReadFromJsonAsync(Info<TAnswer>()))!;
    }

    async Task Listen(Friend who, CancellationToken end, string quiet = "")
    {
        using var request = new HttpRequestMessage(HttpMethod.Get, server.Url + "/v1/events" + quiet);
        request.Headers.Authorization = new AuthenticationHeaderValue("Bearer", who.Token);
        try
        {
            using var response = await http.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, end);
            using var lines = new StreamReader(await response.Content.ReadAsStreamAsync(end));
            while (await lines.ReadLineAsync(end) is { } line) if (line.StartsWith("data:")) Interlocked.Increment(ref heard);
        }
        catch (OperationCanceledException) { }
    }

    /// <summary>`limit`: the milliseconds for 99 of 100 calls. On a slower disk PostgreSQL took 65, where the file stayed below its 50.</summary>
    [Theory(Explicit = true)]
    [InlineData(false, 50)]
    [InlineData(true, 100)]
    public async Task Ten_thousand_play_at_once(bool postgres, int limit)
    {
        using var cluster = postgres ? new OwnPostgres() : null;
        using var own = server = new(cluster?.Setting, ("Limits:Accounts", "100000000"), ("Limits:SignIns", "100000000"), ("Limits:Lines", "100000"), ("Limits:Rooms", "100000"));
        var output = TestContext.Current.TestOutputHelper!;
        var all = new Friend[Players];
        await Parallel.ForAsync(0, Players, new ParallelOptions { MaxDegreeOfParallelism = 32 }, async (i, _) =>
        {
            var one = all[i] = new(server);
            one.Token = (await Ask<SignIn, Welcome>(one, new(one.Id, one.Key, "", 1, "English"))).Token;
        });
        using var end = new CancellationTokenSource();
        var listening = all.Select((one, i) => Listen(one, end.Token, i < Listeners ? "" : "?quiet")).ToArray();
        while ((await Ask<Channels, ChannelList>(all[0], new())).List.Sum(room => room.Listeners) < Listeners) await Task.Delay(200);

        var versions = new long[Players];
        string state = string.Concat(Enumerable.Repeat("0,-1,", 900));
        async Task Do(string name, int who, double due, Stopwatch clock)
        {
            var one = all[who];
            try
            {
                switch (name)
                {
                    case "status": await Ask<Status, ServerState>(one, new()); break;
                    case "save": versions[who] = (await Ask<Save, Saved>(one, new(versions[who], $$"""{"OnlinePlayTime":{{(int)due}},"State":"{{state}}"}"""))).Version; break;
                    case "score": await Ask<Score, Done>(one, new("stage", 1 + (long)due, "")); break;
                    case "board": await Ask<Board, Ranking>(one, new("stage", 50)); break;
                    default: await Ask<Say, Done>(one, new("Good evening, everybody", "")); break;
                }
                took.Add((name, (clock.Elapsed.TotalSeconds - due) * 1000));
            }
            catch (HttpRequestException e) { wrong.AddOrUpdate($"{name}: {e.StatusCode}", 1, (_, n) => n + 1); }
        }

        // each comes when it is due, however slow the answers are
        var asks = new List<Task>();
        var (before, clock) = (server.Cost, Stopwatch.StartNew());
        var next = mix.Select(_ => 0.0).ToArray();
        while (clock.Elapsed.TotalSeconds < Seconds)
        {
            for (int kind = 0; kind < mix.Length; kind++)
                for (; next[kind] <= clock.Elapsed.TotalSeconds; next[kind] += 1 / mix[kind].Each)
                {
                    var (name, who, at) = (mix[kind].Name, asks.Count % Players, next[kind]);
                    asks.Add(Task.Run(() => Do(name, who, at, clock)));
                }
            await Task.Delay(1);
        }
        await Task.WhenAll(asks);
        var after = server.Cost;
        double cores = (after.Processor - before.Processor).TotalSeconds / clock.Elapsed.TotalSeconds;
        foreach (var kind in took.GroupBy(one => one.Name))
            output.WriteLine($"{kind.Key}: {kind.Count()}, {Of(kind, .5):0.0} ms, p99 {Of(kind, .99):0.0} ms");
        double slow = Of(took, .99);
        output.WriteLine($"all: p99 {slow:0.0} ms, {cores:0.00} cores, {after.Memory >> 20} MB, {heard} lines heard; {string.Join(", ", wrong)}");
        await end.CancelAsync();
        await Task.WhenAll(listening);
        Assert.Empty(wrong);
        Assert.True(slow < limit && cores < 1 && after.Memory >> 20 < 350, "too slow, or too much");

        static double Of(IEnumerable<(string, double Time)> times, double share)
        {
            var sorted = times.Select(one => one.Time).Order().ToArray();
            return sorted[(int)(sorted.Length * share)];
        }
    }
}
