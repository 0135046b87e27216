using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Single;
using Single.Manager;

namespace Tests.Online;

/// <summary>
/// One player, three computers, and all that can go wrong between them and the server: calls and answers get lost, games are killed, an old
/// copy of a folder comes back, a folder is copied to another machine. The game is the real one, without its pictures.
/// </summary>
public abstract class HistoryTests(OwnServer server) : IDisposable
{
    const string Trace = "Trace";

    readonly OwnPlayer owner = new();
    readonly string home = Directory.CreateTempSubdirectory("histories").FullName;
    readonly Func<CanvasUI> title = Scenes.All[Load.SceneName.Title];

    /// <summary>Only the way in.</summary>
    sealed class Door : CanvasUI
    {
        public override Load.SceneName sceneName => Load.SceneName.Title;
        protected override void Start()
        {
            if (!Cloud.CloudAwake) App.Globals.Add(new Cloud());
            TimeManager.TimeCheck(true, Cloud.Initialize);
        }
    }

    /// <summary>Loses calls on their way, and answers on theirs. Whatever the server has heard of is written down.</summary>
    sealed class BadLine(Random dice) : DelegatingHandler(Service.Line())
    {
        public int Badness { get; set; }
        public HashSet<string> Heard { get; } = [];

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end)
        {
            if (IsBad()) throw new HttpRequestException("lost on its way");
            string said = await request.Content!.ReadAsStringAsync(end);
            var response = await base.SendAsync(request, end);
            if (request.RequestUri!.AbsolutePath == "/v1/save" && (response.IsSuccessStatusCode || (int)response.StatusCode == 409))
                Note(JsonDocument.Parse(said).RootElement.GetProperty("record").GetString()!);
            if (IsBad()) throw new HttpRequestException("its answer got lost");
            return response;
        }

        bool IsBad() { lock (dice) return dice.Next(100) < Badness; }

        public void Note(string record)
        {
            lock (Heard) Heard.UnionWith(TraceOf(record));
        }
    }

    static string[] TraceOf(string record) =>
        JsonDocument.Parse(record).RootElement.TryGetProperty(Trace, out var trace) ? trace.GetString()!.Split(' ', StringSplitOptions.RemoveEmptyEntries) : [];
    static long PlayedOf(string record) => JsonDocument.Parse(record).RootElement.TryGetProperty("OnlinePlayTime", out var played) ? played.GetInt64() : 0;

    static void Copy(string from, string to)
    {
        if (Directory.Exists(to)) Directory.Delete(to, true);
        Directory.CreateDirectory(to);
        foreach (string file in Directory.GetFiles(from)) File.Copy(file, Path.Combine(to, Path.GetFileName(file)));
    }

    /// <summary>The game runs until this is so, or until it can't be.</summary>
    static bool Run(World world, Func<bool> so, double atMost = 1)
    {
        var end = DateTime.UtcNow.AddSeconds(atMost);
        while (!so() && DateTime.UtcNow < end && !world.Ended)
        {
            world.Advance(.3);
            Thread.Yield();
        }
        return so();
    }

    /// <summary>A fourth computer signs in while the game still runs here.</summary>
    string PlayElsewhere(string player, string key, string one, int seconds)
    {
        var other = new Friend(server, player, key).SignIn();
        var there = other.Ask<Wire.Load, Wire.Stored>(new());
        var state = JsonNode.Parse(there.Text ?? "{}")!.AsObject();
        state[Trace] = $"{state[Trace]} {one}";
        state["OnlinePlayTime"] = (state["OnlinePlayTime"]?.GetValue<long>() ?? 0) + seconds;
        string record = state.ToJsonString();
        try { other.Ask<Wire.Save, Wire.Saved>(new(there.Version, record)); }
        catch (Refused refused) when (refused.Why.Code == Wire.Code.AnotherSaveIsAhead) { } // the last one from here was on its way: both are kept
        return record;
    }

    /// <summary>Returns what got lost.</summary>
    string? Live(int seed)
    {
        var dice = new Random(seed);
        var line = new BadLine(new(seed));
        Service.Carrier = line;
        var story = new List<string>();
        string Folder(int computer) => Path.Combine(home, $"{seed}-{computer}");
        string player = Guid.NewGuid().ToString("N"), key = Guid.NewGuid().ToString("N") + player;
        for (int i = 0; i < 3; i++)
        {
            Storage.Use(Folder(i));
            Storage.Secrets.Set("Player", player);
            Storage.Secrets.Set("Key", key);
            Storage.Secrets.Settle();
        }

        for (int turn = 0; turn < 8; turn++)
        {
            int computer = dice.Next(3);
            Storage.Use(Folder(computer));
            line.Badness = dice.Next(3) == 0 ? 30 : 0;
            if (dice.Next(8) == 0)
            {
                int from = dice.Next(3);
                if (from != computer) { Storage.Secrets.Settle(); Copy(Folder(from), Folder(computer)); story.Add($"{from} copied to {computer}"); }
                Storage.Use(Folder(computer));
            }
            if (dice.Next(8) == 0) { Copy(Folder(computer), Folder(computer) + "-old"); story.Add($"{computer} kept"); }
            if (dice.Next(8) == 0 && Directory.Exists(Folder(computer) + "-old")) { Copy(Folder(computer) + "-old", Folder(computer)); story.Add($"{computer} brought back"); }

            var world = new World();
            App.Start(world);
            bool inside = Run(world, () => Cloud.CloudStart);
            story.Add($"{computer} {(inside ? Service.IsConnected ? "in" : "alone" : "outside")} with {Data.LoadCache(Trace, "")}, after {Data.GetAfter(player)}, bad {line.Badness}");
            for (int plays = dice.Next(3); inside && plays > 0; plays--)
            {
                string one = $"{turn}{(char)('a' + plays)}";
                Data.SaveCache(Trace, $"{Data.LoadCache(Trace, "")} {one}");
                Data.OnlinePlayTime += dice.Next(1, 500);
                TimeManager.ActiveTime(); // the clock counts on from there
                Data.SaveLocalData();
                Data.Settle();
                bool saved = false;
                if (dice.Next(2) == 0) { Cloud.SaveData(false, () => saved = true); Run(world, () => saved || !Cloud.CloudStart); }
                inside = Cloud.CloudStart;
                if (inside && dice.Next(6) == 0)
                {
                    string record = PlayElsewhere(player, key, one + "!", dice.Next(1, 500));
                    line.Note(record);
                    story.Add($"  elsewhere {one}! with {string.Join(" ", TraceOf(record))}");
                }
                story.Add($"  played {one}{(saved ? ", saved" : "")}, after {Data.GetAfter(player)}");
            }
            if (dice.Next(2) == 0) { world.End(); Service.Settle(); story.Add("  closed"); }
            else { Cloud.CloudStart = false; story.Add("  killed"); }
            App.End();
        }

        // in the end everybody meets once more on a good line, and whoever has played longest goes on
        line.Badness = 0;
        var end = DateTime.UtcNow.AddSeconds(60);
        var before = server.Records(player);
        long longest = before.Count > 0 ? PlayedOf(before[0]) : 0;
        var file = new ValueStore();
        for (int computer = 0; computer < 3; computer++)
        {
            file.Open(Path.Combine(Folder(computer), "player.store"));
            longest = Math.Max(longest, file.Get("OnlinePlayTime", 0));
            file.Close();
        }
        for (int computer = 0; computer < 3; computer++)
        {
            Storage.Use(Folder(computer));
            // on a busy machine the server may be silent for longer than the title waits: then one meets nobody
            for (bool met = false; !met && DateTime.UtcNow < end;)
            {
                var last = new World();
                App.Start(last);
                met = Run(last, () => Cloud.CloudStart, 10) && Service.IsConnected;
                last.End();
                App.End();
            }
        }
        var records = server.Records(player);
        var lost = line.Heard.Except(records.SelectMany(TraceOf)).ToArray();
        string? wrong = records.Count == 0 ? "the server has nothing" : lost.Length > 0 ? "lost " + string.Join(" ", lost)
            : PlayedOf(records[0]) < longest ? $"{longest} s gave way to {PlayedOf(records[0])} s" : null;
        return wrong == null ? null : $"history {seed}: {wrong}\n  {string.Join("\n  ", story)}";
    }

    /// <summary>HISTORIES=20000 tries more than a part of a minute does.</summary>
    [Fact]
    public void No_play_that_has_reached_the_server_is_ever_lost()
    {
        int many = int.TryParse(Environment.GetEnvironmentVariable("HISTORIES"), out int asked) ? asked : int.MaxValue;
        var end = DateTime.UtcNow.AddSeconds(many == int.MaxValue ? 20 : 1e6);
        Service.Asked = server.Url;
        Scenes.All[Load.SceneName.Title] = () => new Door();
        var lost = new List<string>();
        int lived = 0;
        int first = Random.Shared.Next();
        for (; lived < many && DateTime.UtcNow < end && lost.Count < 3; lived++)
            if (Live(first + lived) is { } wrong) lost.Add(wrong);
        TestContext.Current.TestOutputHelper?.WriteLine($"{lived} histories");
        Assert.True(lost.Count == 0, string.Join("\n\n", lost));
    }

    /// <summary>A server that talks nonsense, by a fault of its own or on purpose.</summary>
    sealed class Nonsense(Random dice) : DelegatingHandler(Service.Line())
    {
        static readonly string[] odd = ["null", "-1", "99999999999999999999", "\"\"", "\"<size=900%>\"", "[]", "{}", "\"9999-12-31T23:59:59Z\"", "true", "1e999"];

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end)
        {
            var response = await base.SendAsync(request, end);
            string said = await response.Content.ReadAsStringAsync(end);
            lock (dice)
            {
                if (dice.Next(3) == 0) said = said[..dice.Next(said.Length + 1)];
                else if (dice.Next(3) > 0) said = Regex.Replace(said, @"(?<=:)(""[^""]*""|[\d.]+|true|false|\[\])", value => dice.Next(4) == 0 ? odd[dice.Next(odd.Length)] : value.Value);
                if (dice.Next(6) == 0) response.StatusCode = (System.Net.HttpStatusCode)dice.Next(200, 600);
            }
            response.Content = new StringContent(said);
            return response;
        }
    }

    [Fact]
    public void Whatever_a_server_answers_the_game_goes_on()
    {
        const int starts = 100;
        Service.Asked = server.Url;
        Scenes.All[Load.SceneName.Title] = () => new Door();
        Storage.Use(Path.Combine(home, "nonsense"));
        Data.InitLocalData();
        for (int start = 0; start <= starts; start++)
        {
            Service.Carrier = start < starts ? new Nonsense(new(start)) : Service.Line();
            var world = new World();
            App.Start(world);
            Run(world, () => Cloud.CloudStart);
            if (Cloud.CloudStart)
            {
                TimeManager.EndDelayTime(TimeManager.DelayType.TimeCheck);
                TimeManager.EndDelayTime(TimeManager.DelayType.RefreshToken);
                Cloud.SaveData(true, () => { });
                for (int i = 0; i < 100; i++) { world.Advance(.05); Thread.Yield(); }
            }
            if (start == starts) Assert.True(Cloud.CloudStart);
            world.End();
            Service.Settle();
            App.End();
        }
    }

    public void Dispose()
    {
        Scenes.All[Load.SceneName.Title] = title;
        Service.Asked = null;
        Service.Carrier = Service.Line();
        Storage.Use(owner.Folder);
        owner.Dispose();
        Directory.Delete(home, recursive: true);
    }
}

public sealed class FileHistoryTests(InFile there) : HistoryTests(there.Server), IClassFixture<InFile>;
public sealed class PostgresHistoryTests(InPostgres there) : HistoryTests(there.Server), IClassFixture<InPostgres>;
