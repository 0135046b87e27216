using System.Diagnostics;
using System.Text.Json;
using Single;
using Single.Manager;

namespace Tests.Online;

/// <summary>One of a player's computers: the real game, without its pictures.</summary>
public sealed class Machine
{
    const string Trace = "Trace";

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

    /// <summary>And only the way out.</summary>
    sealed class Wall : CanvasUI { public override Load.SceneName sceneName => Load.SceneName.Exit; }

    /// <summary>A thread may begin a call only after its game has ended.</summary>
    sealed class Silence : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end) => throw new HttpRequestException("its game has ended");
    }

    readonly string player;
    readonly HttpMessageHandler line;
    World? world;

    public Machine(string folder, string server, HttpMessageHandler line, string player, string key)
    {
        (this.player, this.line) = (player, line);
        Open();
        Scenes.All[Load.SceneName.Exit] = () => new Wall();
        Storage.Use(folder);
        Storage.Secrets.Set("Player", player);
        Storage.Secrets.Set("Key", key);
        Scene.Configure.Pages["ServerURL"] = server;
    }

    /// <summary>The game begins with that.</summary>
    public static void Open() => Scenes.All[Load.SceneName.Title] = () => new Door();

    public bool Runs => world != null;
    public bool IsIn => Cloud.CloudStart;
    public bool IsConnected => IsIn && Service.IsConnected;
    /// <summary>All that has gone into this adventure.</summary>
    public string Has => Data.LoadCache(Trace, "");
    public int After => Data.GetAfter(player);

    public void Start()
    {
        Service.Carrier = line;
        App.Start(world = new());
    }

    public void Frame(double seconds) => world!.Advance(seconds);

    public void Play(string one, int seconds)
    {
        Data.SaveCache(Trace, $"{Has} {one}");
        Data.OnlinePlayTime += seconds;
        TimeManager.ActiveTime(); // the clock counts on from there
        Data.SaveLocalData();
    }

    public void Close()
    {
        world!.End();
        Service.Settle();
        End();
    }

    public void Kill()
    {
        Data.Settle();
        Cloud.CloudStart = false;
        End();
    }

    void End()
    {
        App.End();
        world = null;
        Service.Carrier = new Silence();
    }

    /// <summary>What stands in its folder is all that there is.</summary>
    public void Rest() { Service.Settle(); Storage.Secrets.Settle(); Storage.Preferences.Settle(); }
    /// <summary>Somebody has put other files there.</summary>
    public void Wake() => Storage.Use(Storage.Folder);
}

/// <summary>
/// One player, three computers, and all that can go wrong between them and the server: calls and answers get lost, games are killed, left
/// running or put to sleep, an old copy of a folder comes back, a folder is copied to another machine.
/// </summary>
public sealed class HistoryTests
{
    /// <summary>A game that nobody touches saves as often, and a bad line may cost it some tries.</summary>
    const double SavesEach = 120, Tries = 30;

    /// <summary>
    /// Loses calls on their way, and answers on theirs. Whatever the server has heard of is written down. Of two servers on one database any
    /// one answers.
    /// </summary>
    sealed class BadLine(Random dice, OwnServer? second) : DelegatingHandler(Service.Line())
    {
        int busy;
        readonly Stopwatch rests = Stopwatch.StartNew();
        public int Badness { get; set; }
        public HashSet<string> Heard { get; } = [];

        /// <summary>Somebody waits for an answer, or has it and will ask the next thing.</summary>
        public bool IsBusy()
        {
            lock (dice)
            {
                if (busy == 0 && rests.ElapsedMilliseconds > 3) return false;
                Monitor.Wait(dice, 1);
                return true;
            }
        }

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end)
        {
            bool call = request.Content != null;
            if (call) lock (dice) busy++;
            try
            {
                if (IsBad()) throw new HttpRequestException("lost on its way");
                if (second != null && Roll(2) == 0) request.RequestUri = new(new Uri(second.Url), request.RequestUri!.PathAndQuery);
                string said = call ? await request.Content!.ReadAsStringAsync(end) : "";
                var response = await base.SendAsync(request, end);
                if (request.RequestUri!.AbsolutePath == "/v1/save" && (response.IsSuccessStatusCode || (int)response.StatusCode == 409))
                    lock (Heard) Heard.UnionWith(TraceOf(JsonDocument.Parse(said).RootElement.GetProperty("record").GetString()!));
                if (IsBad()) throw new HttpRequestException("its answer got lost");
                return response;
            }
            finally
            {
                if (call) lock (dice) { busy--; rests.Restart(); Monitor.Pulse(dice); }
            }
        }

        int Roll(int sides) { lock (dice) return dice.Next(sides); }
        bool IsBad() => Roll(100) < Badness;
    }

    static string[] TraceOf(string record) =>
        JsonDocument.Parse(record).RootElement.TryGetProperty("Trace", out var trace) ? Parts(trace.GetString()!) : [];
    static string[] Parts(string trace) => trace.Split(' ', StringSplitOptions.RemoveEmptyEntries);
    static long PlayedOf(string record) => JsonDocument.Parse(record).RootElement.TryGetProperty("OnlinePlayTime", out var played) ? played.GetInt64() : 0;

    static void Copy(string from, string to)
    {
        if (Directory.Exists(to)) Directory.Delete(to, true);
        Directory.CreateDirectory(to);
        foreach (string file in Directory.GetFiles(from)) File.Copy(file, Path.Combine(to, Path.GetFileName(file)));
    }

    sealed class History(string home, OwnServer server, OwnServer? second, int seed)
    {
        readonly Random dice = new(seed);
        readonly BadLine line = new(new(seed), second);
        readonly dynamic[] machines = new dynamic[3];
        readonly HashSet<int> awake = [];
        /// <summary>How long each has been awake, and has had the server since.</summary>
        readonly double[] clock = new double[3], there = new double[3];
        readonly List<(int Machine, double At, string One)> played = [];
        readonly List<string> story = [];
        string? wrong;

        string Folder(int machine) => Path.Combine(home, $"{seed}-{machine}");

        /// <summary>All that run live on, whoever sits before them.</summary>
        void Pass(double seconds)
        {
            for (; seconds > 0; seconds -= 4)
            {
                Frame(Math.Min(4, seconds));
                while (line.IsBusy()) Frame(.01);
            }
            // what a busy machine has only delayed isn't late
            for (var patience = Stopwatch.StartNew(); Unheard() is { } one; Frame(.01))
                if (patience.Elapsed.TotalSeconds > 30) { wrong ??= $"the server hasn't heard of {one}"; break; }
                else Thread.Sleep(1);
        }

        void Frame(double seconds)
        {
            foreach (int one in awake)
            {
                machines[one].Frame(seconds);
                clock[one] += seconds;
                there[one] = machines[one].IsConnected ? there[one] + seconds : 0;
            }
        }

        string? Unheard()
        {
            lock (line.Heard)
                return played.Find(one => there[one.Machine] > Tries && one.At < clock[one.Machine] - SavesEach - Tries && !line.Heard.Contains(one.One)).One;
        }

        /// <summary>Answers take as long as they take, whatever the game's pace.</summary>
        void Until(Func<bool> so, double atMost = 1)
        {
            for (var patience = Stopwatch.StartNew(); !so() && patience.Elapsed.TotalSeconds < atMost; Thread.Sleep(1)) Pass(.3);
        }

        void Play(string turn)
        {
            int seconds = dice.Next(1, 90);
            foreach (int one in awake)
                if (machines[one].IsIn)
                {
                    played.Add((one, clock[one], turn + one));
                    machines[one].Play(turn + one, seconds);
                }
            Pass(seconds);
            story.Add($"  {seconds} s: {string.Join("; ", awake.Select(one => $"{one}{(machines[one].IsConnected ? "" : machines[one].IsIn ? " alone" : " outside")} has {machines[one].Has}, after {machines[one].After}"))}");
        }

        /// <summary>Returns what went wrong.</summary>
        public string? Live()
        {
            string player = Guid.NewGuid().ToString("N"), key = Guid.NewGuid().ToString("N") + player;
            for (int i = 0; i < 3; i++) machines[i] = Apart.Make<Machine>(i, Folder(i), server.Url, line, player, key);
            for (int turn = 0; turn < 8; turn++)
            {
                int at = dice.Next(3);
                line.Badness = dice.Next(3) == 0 ? 30 : 0;
                story.Add($"{at}, bad {line.Badness}");
                Sit(at);
                for (int plays = dice.Next(5); plays > 0; plays--) Play($"{turn}{(char)('a' + plays)}");
                Leave(at);
            }
            End(player);
            return wrong == null ? null : $"history {seed}: {wrong}\n  {string.Join("\n  ", story)}";
        }

        void Sit(int at)
        {
            awake.Add(at);
            if (machines[at].Runs)
            {
                Pass(1);
                if (machines[at].IsIn) return;
                machines[at].Close(); // it was sent away meanwhile
            }
            else Shuffle(at);
            machines[at].Start();
            Until(() => machines[at].IsIn);
        }

        /// <summary>What people do with folders.</summary>
        void Shuffle(int at)
        {
            int from = dice.Next(3);
            string old = Folder(at) + "-old";
            if (dice.Next(8) == 0 && from != at) Bring(Folder(from), $"  {from} copied to {at}");
            if (dice.Next(8) == 0) { machines[at].Rest(); Copy(Folder(at), old); story.Add("  kept"); }
            if (dice.Next(8) == 0 && Directory.Exists(old)) Bring(old, "  brought back");

            void Bring(string folder, string what)
            {
                foreach (var one in machines) one.Rest();
                Copy(folder, Folder(at));
                machines[at].Wake();
                played.RemoveAll(one => one.Machine == at); // with the files
                story.Add(what);
            }
        }

        void Leave(int at)
        {
            switch (dice.Next(4))
            {
                case 0: machines[at].Close(); awake.Remove(at); story.Add("  closed"); break;
                case 1: machines[at].Kill(); awake.Remove(at); story.Add("  killed"); break;
                case 2: awake.Remove(at); story.Add("  sleeps"); break;
                default: story.Add("  runs on"); break;
            }
        }

        /// <summary>Everybody meets once more on a good line, and whoever has played longest goes on.</summary>
        void End(string player)
        {
            line.Badness = 0;
            for (int i = 0; i < 3; i++) if (machines[i].Runs) machines[i].Close();
            while (line.IsBusy()) { }
            awake.Clear();
            var before = server.Records(player);
            long longest = before.Count > 0 ? PlayedOf(before[0]) : 0;
            var file = new ValueStore();
            for (int i = 0; i < 3; i++)
            {
                file.Open(Path.Combine(Folder(i), "player.store"));
                longest = Math.Max(longest, file.Get("OnlinePlayTime", 0));
                file.Close();
            }
            for (int i = 0; i < 3; i++)
            {
                awake.Add(i);
                // on a busy machine the server may be silent for longer than the title waits: then one meets nobody
                for (int tries = 0; tries < 5 && !machines[i].IsConnected; tries++)
                {
                    if (machines[i].Runs) machines[i].Close();
                    machines[i].Start();
                    Until(() => machines[i].IsIn, 20);
                }
                if (!machines[i].IsConnected) wrong ??= $"{i} doesn't get in any more";
                machines[i].Close();
                awake.Remove(i);
            }
            var records = server.Records(player);
            var lost = line.Heard.Except(records.SelectMany(TraceOf)).ToArray();
            wrong ??= records.Count == 0 ? "the server has nothing" : lost.Length > 0 ? "lost " + string.Join(" ", lost)
                : PlayedOf(records[0]) < longest ? $"{longest} s gave way to {PlayedOf(records[0])} s" : null;
        }
    }

    /// <summary>HISTORIES=20000 tries more than a few.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nothing_that_was_played_two_minutes_before_the_last_contact_is_ever_lost(bool postgres)
    {
        Assert.SkipWhen(postgres && !OwnPostgres.Exists, "PostgreSQL isn't installed");
        int many = int.TryParse(Environment.GetEnvironmentVariable("HISTORIES"), out int asked) ? asked : 25;
        (string, string)[] settings = [.. OwnHome.Generous, ("HandOver", ".15")]; // sleepers would cost days
        using var cluster = postgres ? new OwnPostgres() : null;
        using var server = new OwnServer(cluster?.Setting, settings);
        using var second = postgres ? new OwnServer(cluster!.Setting, settings) : null;
        string home = Directory.CreateTempSubdirectory("histories").FullName;
        var lost = new List<string>();
        int lived = 0, first = Random.Shared.Next();
        for (; lived < many && lost.Count < 3; lived++)
            if (new History(home, server, second, first + lived).Live() is { } wrong) lost.Add(wrong);
        TestContext.Current.TestOutputHelper?.WriteLine($"{lived} histories");
        Directory.Delete(home, recursive: true);
        Assert.True(lost.Count == 0, string.Join("\n\n", lost));
    }
}
