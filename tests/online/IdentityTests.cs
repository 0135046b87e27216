using System.Diagnostics;
using System.Text.RegularExpressions;
using Single;

namespace Tests.Online;

/// <summary>
/// Three people share two computers: they come as guests, make accounts, link them, go to another's adventure, sign out, are removed, leave pages open, and
/// close the window whenever they like. Calls and answers get lost, and the server dies. Whatever was played still lies somewhere, and only whoever
/// played it finds it again.
/// </summary>
public sealed class IdentityTests
{
    /// <summary>HISTORIES=100 tries more than one.</summary>
    [Fact]
    public void Whoever_comes_and_goes_finds_his_own_adventure_and_nobody_else_s()
    {
        int many = int.TryParse(Environment.GetEnvironmentVariable("HISTORIES"), out int asked) ? asked : 1, first = Random.Shared.Next();
        var wrong = new List<string>();
        for (int lived = 0; lived < many && wrong.Count < 3; lived++)
        {
            using var one = new History(first + lived);
            if (one.Live() is { } what) wrong.Add(what);
        }
        Assert.True(wrong.Count == 0, string.Join("\n\n", wrong));
    }

    /// <summary>Loses so many of the next calls on their way, and so many answers on theirs; the others take their time.</summary>
    sealed class BadLine() : DelegatingHandler(Service.Line())
    {
        int calls, answers, slow;
        public void Lose(int calls, int answers, int slow = 0) => (this.calls, this.answers, this.slow) = (calls, answers, slow);
        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end)
        {
            bool call = request.Content != null;
            if (call && Interlocked.Decrement(ref calls) >= 0) throw new HttpRequestException("lost on its way");
            var answer = await base.SendAsync(request, end);
            if (call) await Task.Delay(slow, end);
            return call && Interlocked.Decrement(ref answers) >= 0 ? throw new HttpRequestException("its answer got lost") : answer;
        }
    }

    sealed class History : IDisposable
    {
        const int Steps = 30;
        static readonly string[] people = ["anna", "bert", "carl"];

        readonly int seed;
        readonly Random dice;
        readonly OwnServer server = new(null, [.. new[] { "SignIns", "Accounts", "Passwords", "PasswordsOfAll", "Calls" }.Select(one => ("Limits:" + one, "100000"))]);
        readonly Play game = Play.Fresh();
        readonly BadLine line = new();
        readonly string first = Storage.Folder, second = Directory.CreateTempSubdirectory("second").FullName;
        readonly List<string> story = [];
        /// <summary>What each player has played, and who waits on each computer.</summary>
        readonly Dictionary<string, HashSet<string>> played = [], waiting = [];
        /// <summary>Also those of whom the server hears later.</summary>
        readonly HashSet<string> removed = [];
        Dictionary<string, string> logins = [];
        string home;
        /// <summary>Who has ever asked for a login in his own game.</summary>
        readonly HashSet<string> links = [];
        /// <summary>A page that was left open.</summary>
        string? open;

        public History(int seed)
        {
            (this.seed, dice, home) = (seed, new(seed), first);
            (Service.Asked, Service.Calm, Service.Carrier) = (server.Url, 20, line);
        }

        public void Dispose()
        {
            game.Dispose();
            server.Dispose();
            Directory.Delete(second, recursive: true);
        }

        /// <summary>Returns what went wrong.</summary>
        public string? Live()
        {
            try
            {
                Arrive();
                for (int step = 0; step < Steps; step++)
                {
                    if (dice.Next(3) == 0) line.Lose(dice.Next(4), dice.Next(4), dice.Next(3) * 300);
                    Assert.True(Soon(() => IsIn || MayChoose, 20), "nobody can do anything");
                    string who = people[dice.Next(people.Length)], what = IsIn ? Stay(who) : Come(who);
                    line.Lose(0, 0);
                    Check(what);
                }
                return null;
            }
            catch (Exception e) { return $"history {seed}: {e.Message}\n  {string.Join("\n  ", story)}"; }
        }

        /// <summary>Closes the window here, and sits down before this computer.</summary>
        void Sit(string folder)
        {
            game.World.End();
            Service.Settle();
            App.End();
            Storage.Use(home = folder);
            game.Restart();
        }

        bool Soon(Func<bool> so, double seconds = 6)
        {
            for (var clock = Stopwatch.StartNew(); !so(); Thread.Sleep(1))
            {
                if (clock.Elapsed.TotalSeconds > seconds) return false;
                game.Run(game.Frame);
            }
            return true;
        }

        bool IsIn => Cloud.CloudStart && game.Find("Start") != null && !Popup.IsBlocked;
        bool MayChoose => !Cloud.CloudStart && game.Find("Guest") is { IsFree: true } && !Popup.IsBlocked;

        /// <summary>In, or before the ways to sign in. A line that loses everything is mended for that.</summary>
        void Arrive()
        {
            game.Title();
            if (Soon(() => IsIn || MayChoose)) return;
            line.Lose(0, 0);
            Sit(home);
            game.Title();
            Assert.True(Soon(() => IsIn || MayChoose, 20), "nobody gets in any more");
        }

        void Browser(string name) => App.World.Input.Browse = page =>
        {
            if (dice.Next(4) == 0) open = page;
            else Task.Run(() => LoginPage.Finish(page, name));
        };

        string Come(string who)
        {
            game.Run(seconds: .6);
            var way = game.Find("Ways")?.Find<Control>("Mage");
            bool guest = way == null || dice.Next(3) == 0;
            Browser(who);
            if (!guest) game.Click(way!);
            else if (game.Click("Guest").Run(seconds: .3).Find("Understand") != null) game.Click("Understand").Click("Yes");
            bool stays = dice.Next(4) > 0;
            if (!Soon(() => IsIn, stays ? 4 : dice.NextDouble() / 2)) { Sit(home); Arrive(); }
            return $"{(guest ? "a guest" : who)} comes{(stays ? "" : ", and may close the window")}";
        }

        string Stay(string who)
        {
            switch (dice.Next(11))
            {
                case < 4:
                    Win();
                    Cloud.SetSaveTime(0);
                    Soon(() => false, .1);
                    return "plays";
                case 4 or 5 when Cloud.CanLink && !Data.IsOwnerLinked:
                    links.Add(Cloud.Uid);
                    Browser(who);
                    Cloud.StartSocialLink(Cloud.Login.Mage, () => { });
                    Soon(() => Cloud.LoginType.Count > 0 || game.Find("Question") != null, 3);
                    if (game.Find("Question") == null) return $"links {who}";
                    game.Run(seconds: .3);
                    if (dice.Next(3) == 0) { Decline(); return $"doesn't go to {who}"; }
                    game.Click(game.Find("Question")!.Find<Control>("Yes")!);
                    Soon(() => !IsIn, 3);
                    Arrive();
                    return $"goes to {who}";
                case 6 when Data.IsOwnerLinked:
                    Cloud.LogOut();
                    return Leave("signs out");
                case 7 when Cloud.CanRemove && dice.Next(2) == 0:
                    Browser(logins.FirstOrDefault(one => one.Value == Cloud.Uid).Key ?? who);
                    string player = Cloud.Uid;
                    Cloud.StartRemoveAccount();
                    if (Soon(() => game.Find("Text") != null, 3) && game.Find<Label>("Text")!.Text == Word.GetSentence(Word.Sentence.Exit_RemoveAccount)) removed.Add(player);
                    return Leave("is removed, or not");
                case 8 when dice.Next(2) == 0:
                    server.Kill();
                    Sit(home);
                    game.Title();
                    if (Soon(() => IsIn, 10)) Win();
                    server.Start();
                    return Leave("plays while the server is away");
                case 9 when open is { } page:
                    open = null;
                    Task.Run(() => LoginPage.Finish(page, who));
                    Soon(() => false, .5);
                    if (game.Find("Question") != null) Decline();
                    return $"{who} finishes a page that was left open";
                default:
                    home = dice.Next(2) == 0 ? home : home == first ? second : first;
                    return Leave(home == first ? "sits at the first computer" : "sits at the second computer");
            }
        }

        void Decline()
        {
            game.Press(Key.Escape);
            Soon(() => game.Find("Question") == null);
        }

        string Leave(string what)
        {
            Soon(() => game.Find("Text") != null, .3);
            Sit(home);
            Arrive();
            return what;
        }

        void Win()
        {
            string one = $"{story.Count}";
            Data.SaveCache("Trace", $"{Data.LoadCache("Trace", "")} {one}".Trim());
            (played.TryGetValue(Cloud.Uid, out var own) ? own : played[Cloud.Uid] = []).Add(one);
            Data.OnlinePlayTime += 20;
            Single.Manager.TimeManager.ActiveTime();
            Data.SaveLocalData();
        }

        static string[] Words(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries);

        void Check(string what)
        {
            Service.Settle();
            Data.Settle();
            var now = server.Ask("select subject || ' ' || player from logins where player is not null").Select(Words).ToDictionary(one => one[0], one => one[1]);
            removed.UnionWith(server.Ask("select id from players where removed is not null"));
            string trace = Data.LoadCache("Trace", "");
            story.Add($"{story.Count} {what}: {(Cloud.CloudStart ? $"{Cloud.Uid[..4]} [{trace}]" : "nobody")}, {string.Join(" ", now.Select(one => $"{one.Key}={one.Value[..4]}"))}");

            foreach (var (name, player) in logins)
                Assert.True(removed.Contains(player) || now.GetValueOrDefault(name) == player, $"{name} no longer leads to {player[..4]}");
            foreach (var (name, player) in now.Except(logins))
                Assert.True(links.Contains(player) || !played.ContainsKey(player), $"{name} has got the adventure of {player[..4]}, who hasn't asked for it");
            logins = now;
            if (Cloud.CloudStart) Assert.False(played.Any(one => one.Key != Cloud.Uid && one.Value.Overlaps(Words(trace))), "that is somebody else's");

            string holder = Storage.Secrets.Get("Player", "");
            string[] guests = Storage.Secrets.Get("Guest", "").Split(' ', StringSplitOptions.RemoveEmptyEntries);
            Assert.True(guests.Length == 0 || now.ContainsValue(holder) || removed.Contains(holder), "a guest waits for somebody who never signs out");
            waiting[home] = [holder, .. guests];

            var texts = server.Ask("select record from saves union all select record from kept")
                .Concat(new[] { first, second }.SelectMany(folder => new[] { "player*", "cloud-*" }.SelectMany(kind => Directory.GetFiles(folder, kind))).Select(File.ReadAllText));
            var there = texts.SelectMany(text => Regex.Matches(text, "\"Trace\":\"([^\"]*)\"").SelectMany(one => Words(one.Groups[1].Value))).ToHashSet();
            foreach (var (player, own) in played.Where(one => !removed.Contains(one.Key)))
            {
                Assert.True(own.IsSubsetOf(there), $"{player[..4]} has lost {string.Join(" ", own.Except(there))}");
                Assert.True(now.ContainsValue(player) || waiting.Values.Any(one => one.Contains(player)), $"nobody finds {player[..4]} any more");
            }
        }
    }
}
