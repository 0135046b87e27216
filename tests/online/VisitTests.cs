using System.Text.Json;
using Single;
using Single.Manager;

namespace Tests.Online;

/// <summary>Each place has adventures of its own, this computer and every server elsewhere: whatever happens at a friend's, nothing changes at home.</summary>
public sealed class VisitTests(Household.Shared shared) : Household(shared), IClassFixture<Household.Shared>
{
    const string Nobody = "http://127.0.0.1:9";

    static string Waits(string url) => Word.GetSplitDis(Word.Sentence.Popup_Elsewhere, new Uri(url).Authority);
    static string Missed(string url) => Word.GetSplitDis(Word.Sentence.Popup_Missed, new Uri(url).Authority);
    static string Silence => Word.GetSplitDis(Word.Sentence.Popup_FailServer, (int)Wire.Code.Lost);
    static string IsCopy => Word.GetSentence(Word.Sentence.Popup_Visit);

    /// <summary>This computer's own server runs, and is found without a word.</summary>
    void StayAt(string own)
    {
        Runs = own;
        Sit(home);
    }

    /// <summary>It doesn't run today, and he wants to be at home.</summary>
    void PlayAlone()
    {
        Runs = null;
        Sit(home, Host.Home);
        Start();
        Assert.False(Service.IsConnected);
    }

    /// <summary>He starts the game, and says nothing more.</summary>
    void GoOn()
    {
        Runs = null;
        Sit(home);
    }

    void GoTo(string url) => Sit(home, new Host(url));

    /// <summary>What he reads before he can start, and clicks away.</summary>
    List<string> Read()
    {
        var all = new List<string>();
        for (game.Run(seconds: .6); game.Find("Notice") is { } notice; game.Run(seconds: .6))
        {
            all.AddRange(notice.Children.OfType<Lines>().Select(lines => lines.Text));
            game.Click("Yes");
        }
        return all;
    }

    /// <summary>A guest begins there with a copy of what he has played last, and reads so.</summary>
    void BringAlong(string url)
    {
        GoTo(url);
        StartAsGuest();
        Assert.Equal([IsCopy], Read());
    }

    void ComeInAsItFallsSilent(OwnServer at)
    {
        GoTo(at.Url);
        game.Title();
        WaitFor("Guest");
        at.Kill();
        Enter();
        WaitFor("Start");
    }

    void WaitForSave(OwnServer at, int dia)
    {
        Cloud.SetSaveTime(0);
        Wait(() => at.Records(Cloud.Uid).Any(record => record.Contains($"{dia}")));
    }

    public enum End { SignsOut, RemovesHimself, IsBlocked, BeginsAnew }

    /// <summary>He has played alone for a month. On his first visit he makes himself a login, and it ends badly.</summary>
    [Theory, InlineData(End.SignsOut), InlineData(End.RemovesHimself), InlineData(End.IsBlocked), InlineData(End.BeginsAnew)]
    public void However_a_visit_ends_home_is_as_it_was(End end)
    {
        PlayAlone();
        string guest = Cloud.Uid;
        Win(7100);
        using var friend = new OwnServer();
        BringAlong(friend.Url);
        Assert.Equal(7100, Dia);
        Link("kim");
        Win(7200);
        switch (end)
        {
            case End.SignsOut: LogOut(); break;
            case End.RemovesHimself:
                Cloud.StartRemoveAccount();
                WaitFor("Text");
                break;
            case End.IsBlocked:
                friend.Desk("block", Cloud.Uid, "rude");
                GoTo(friend.Url);
                game.Title();
                WaitFor("Text");
                Assert.EndsWith(Word.GetSentence(Word.Sentence.Exit_GoHome), Text);
                break;
            case End.BeginsAnew:
                string file = Data.FilePath, player = Cloud.Uid;
                CloseWindow();
                friend.Ask($"delete from saves where player = '{player}'");
                foreach (string one in Directory.GetFiles(Path.GetDirectoryName(file)!, "player*")) File.WriteAllText(one, "{}");
                game.Restart().Title();
                WaitFor("Text");
                Assert.Equal(Word.GetSplitDis(Word.Sentence.Exit_DataError, file), Text);
                game.Run(seconds: .6).Click("No").Run(seconds: .6).Click(game.Find("Question")!.Find<Control>("Yes")!).Run(seconds: .6);
                Start();
                Assert.Equal((player, true), (Cloud.Uid, Dia < 6000));
                break;
        }
        PlayAlone();
        Assert.Equal(end == End.RemovesHimself ? [] : [Waits(friend.Url)], Read());
        Assert.Equal((guest, 7100, false), (Cloud.Uid, Dia, Data.IsOwnerLinked));
        PlayAlone();
        Assert.Empty(Read());
    }

    /// <summary>He has a login at a friend's. Then he plays at his own server for some evenings, also while that doesn't run, and there and here by turns.</summary>
    [Fact]
    public void Each_place_has_its_own_always()
    {
        using var friend = new OwnServer();
        GoTo(friend.Url);
        string there = Join("ronja");
        Assert.Equal(Word.GetSplitDis(Word.Sentence.Popup_LogoutThere, new Uri(friend.Url).Authority), Cloud.WayBack);
        StayAt(server.Url);
        StartAsGuest();
        Assert.Equal([IsCopy, Waits(friend.Url)], Read());
        Assert.Equal((6100, false), (Dia, Data.IsOwnerLinked));
        Link("ronja");
        string here = Cloud.Uid;
        Assert.Equal(Word.GetSentence(Word.Sentence.Popup_LogoutHere), Cloud.WayBack);
        for (int evening = 1; evening < 4; evening++)
        {
            Win(7000 + evening);
            if (evening == 2) PlayAlone();
            else
            {
                StayAt(server.Url);
                Start();
            }
            Assert.Equal((here, 7000 + evening, true), (Cloud.Uid, Dia, Data.IsOwnerLinked));
            Assert.Empty(Read());
        }
        GoTo(friend.Url);
        Start();
        Assert.Empty(Read());
        Assert.Equal((there, 6100), (Cloud.Uid, Dia));
        Win(6200);
        PlayAlone();
        Assert.Equal([Waits(friend.Url)], Read());
        Assert.Equal((here, 7003), (Cloud.Uid, Dia));
        GoTo(friend.Url);
        Start();
        Assert.Equal((there, 6200), (Cloud.Uid, Dia));
    }

    /// <summary>Once he has said where his friends are. He goes home by his own server, or by a word. Who has removed himself there is asked who comes next.</summary>
    [Fact]
    public void Who_says_nothing_goes_on_where_he_was_last()
    {
        PlayAlone();
        Win(7100);
        using var friend = new OwnServer();
        BringAlong(friend.Url);
        string player = Cloud.Uid;
        Win(7200);
        GoOn();
        Start();
        Assert.Equal((player, 7200, true), (Cloud.Uid, Dia, Service.IsConnected));
        friend.Kill();
        GoOn();
        Start();
        Assert.True(game.Says(Silence));
        Win(7300);
        friend.Start();
        StayAt(server.Url);
        Start();
        Assert.Equal([Waits(friend.Url)], Read());
        Assert.Equal(7100, Dia);
        GoOn();
        Start();
        Assert.Equal((7100, false), (Dia, Service.IsConnected));
        GoTo(friend.Url);
        Start();
        Assert.Equal((player, 7300), (Cloud.Uid, Dia));
        Link("ella");
        LogOut();
        GoOn();
        StartWith("ella");
        Assert.Equal((player, 7300), (Cloud.Uid, Dia));
        Browser("ella");
        Cloud.StartRemoveAccount();
        WaitFor("Text");
        GoOn();
        game.Title();
        WaitFor("Mage");
        PlayAlone();
        Assert.Empty(Read());
        Assert.Equal(7100, Dia);
    }

    /// <summary>He was a guest there for weeks, and has an older adventure at home. Whoever has a login there is known at once.</summary>
    [Theory, InlineData(null), InlineData("runa")]
    public void Whose_friend_s_server_gets_another_address_goes_on_with_what_he_had_there(string? login)
    {
        PlayAlone();
        Win(7100);
        using var friend = new OwnServer();
        BringAlong(friend.Url);
        if (login != null) Link(login);
        Win(7213);
        WaitForSave(friend, 7213);
        string player = Cloud.Uid;
        friend.Move();
        if (login == null) BringAlong(friend.Url);
        else
        {
            GoTo(friend.Url);
            StartWith(login);
            Assert.Equal(player, Cloud.Uid);
        }
        Assert.Equal(7213, Dia);
    }

    /// <summary>Nobody answers there, and he reads so. He goes on where he was, and no place begins.</summary>
    [Fact]
    public void A_slip_in_the_address_loses_nothing()
    {
        PlayAlone();
        Win(7100);
        GoTo(Nobody);
        Start();
        Assert.Equal([Missed(Nobody)], Read());
        Assert.Equal(7100, Dia);
        using var friend = new OwnServer();
        BringAlong(friend.Url.Replace("127.0.0.1", "localhost"));
        Win(7200);
        GoTo(Nobody);
        Start();
        Assert.Equal([Missed(Nobody)], Read());
        Assert.Equal(7200, Dia);
        Win(7300);
        GoTo(friend.Url);
        Start();
        Assert.Equal(7300, Dia);
        PlayAlone();
        Assert.Equal(7100, Dia);
    }

    /// <summary>He types the address that his own server has anyway, and it isn't running.</summary>
    [Theory, InlineData("http://127.0.0.1:7710"), InlineData("http://localhost:7710/")]
    public void Who_asks_for_his_own_server_by_its_address_is_at_home(string address)
    {
        PlayAlone();
        string player = Cloud.Uid;
        Win(7100);
        Service.Carrier = new Leak("/v1/status"); // it may be that of whoever tests
        GoTo(address);
        Start();
        Assert.True(game.Says(Silence));
        Assert.Empty(Read());
        Assert.Equal((player, 7100, Host.Home), (Cloud.Uid, Dia, Host.Now));
    }

    /// <summary>
    /// It gets another port; or another one runs there now, which has never heard of him; or its note leads nowhere, as with a certificate that isn't for
    /// 127.0.0.1. He only ever types `./play`.
    /// </summary>
    [Fact]
    public void Wherever_his_own_server_listens_he_plays_on_at_home()
    {
        using OwnServer own = new(), another = new();
        StayAt(own.Url);
        Join("rita");
        string player = Cloud.Uid;
        own.Move();
        int dia = 7100;
        foreach (string url in new[] { own.Url, another.Url, Nobody, "https://127.0.0.1:9", own.Url })
        {
            Win(++dia);
            StayAt(url);
            Start();
            Assert.Empty(Read());
            Assert.Equal((player, dia), (Cloud.Uid, Dia));
        }
        Assert.True(Data.IsOwnerLinked);
        LogOut();
        StayAt(Nobody);
        game.Title();
        WaitFor("Guest");
    }

    /// <summary>
    /// His sister signs out at home, and later at a friend's: whoever comes next elsewhere begins anew. When he has made room for her at home, it is his
    /// adventure that comes along.
    /// </summary>
    [Fact]
    public void Of_somebody_who_has_signed_out_nothing_is_copied()
    {
        using var friend = new OwnServer();
        Join("ines");
        LogOut();
        GoTo(friend.Url);
        StartAsGuest();
        Assert.Empty(Read());
        Assert.True(Dia < 6000);
        Link("ines");
        Win(6200);
        LogOut();
        StayAt(server.Url);
        StartAsGuest();
        Assert.Equal([Waits(friend.Url)], Read());
        Assert.True(Dia < 6000);
        string brother = Cloud.Uid;
        Win(7100);
        MakeRoom("ines");
        Start();
        Assert.Equal(6100, Dia);
        LogOut();
        using var another = new OwnServer();
        BringAlong(another.Url);
        Assert.Equal(7100, Dia);
        StayAt(server.Url);
        StartAsGuest();
        Assert.Equal((brother, 7100), (Cloud.Uid, Dia));
    }

    /// <summary>He has never played there, and goes at once, or when he has tried to get in again.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Who_is_blocked_at_a_friend_s_begins_at_home_with_a_copy(bool triesAgain)
    {
        using var friend = new OwnServer();
        GoTo(friend.Url);
        friend.Desk("block", Join("kim"), "rude");
        if (triesAgain)
        {
            GoTo(friend.Url);
            game.Title();
            WaitFor("Text");
        }
        PlayAlone();
        Assert.Equal([IsCopy, Waits(friend.Url)], Read());
        Assert.Equal(6100, Dia);
    }

    /// <summary>At home his sister has a login. On his first evening as a friend's guest that server falls silent as he comes in, and on a later one again.</summary>
    [Fact]
    public void A_guest_at_a_silent_server_plays_an_adventure_of_his_own()
    {
        string sister = Join("lore");
        using var friend = new OwnServer();
        ComeInAsItFallsSilent(friend);
        Assert.Equal([IsCopy], Read());
        Assert.Equal((6100, false), (Dia, Data.IsOwnerLinked));
        string guest = Cloud.Uid;
        Assert.NotEqual(sister, guest);
        Win(7213);
        friend.Start();
        GoTo(friend.Url);
        Start();
        WaitForSave(friend, 7213);
        Win(7300);
        friend.Kill();
        GoTo(friend.Url);
        Start();
        Assert.True(game.Says(Silence));
        Assert.Equal((guest, 7300), (Cloud.Uid, Dia));
        StayAt(server.Url);
        Start();
        Assert.Equal((sister, 6100, true), (Cloud.Uid, Dia, Data.IsOwnerLinked));
    }

    /// <summary>His sister makes herself one at a friend's. At home he goes on with his own.</summary>
    [Fact]
    public void A_new_login_begins_a_new_adventure()
    {
        StartAsGuest();
        string guest = Cloud.Uid;
        Win(7100);
        using var friend = new OwnServer();
        GoTo(friend.Url);
        StartWith("mona");
        Assert.Empty(Read());
        Assert.Equal((1, true), (Cloud.LoginType.Count, Dia < 6000));
        Win(6200);
        PlayAlone();
        Assert.Equal([Waits(friend.Url)], Read());
        Assert.Equal((guest, 7100), (Cloud.Uid, Dia));
    }

    /// <summary>The server is busy: it lets him in, and then it falls silent. Also on the next day.</summary>
    [Theory, InlineData("/v1/load"), InlineData("/v1/save")]
    public void A_new_player_begins_though_the_server_falls_silent(string call)
    {
        using var busy = new OwnServer();
        GoTo(busy.Url);
        game.Title();
        WaitFor("Guest");
        Service.Carrier = new Leak(call);
        Enter();
        WaitFor("Start");
        Win(5100);
        busy.Kill();
        GoTo(busy.Url);
        Service.Carrier = Service.Line();
        Start();
        Assert.Equal(5100, Dia);
    }

    /// <summary>She has played on at another computer, and that doesn't arrive here. What lies here would be an older one.</summary>
    [Fact]
    public void Whose_newer_adventure_does_not_come_waits_for_it()
    {
        Join("ilka");
        Elsewhere(() =>
        {
            StartWith("ilka");
            Data.OnlinePlayTime += 1000;
            TimeManager.ActiveTime();
            Win(7200);
        });
        Service.Carrier = new Leak("/v1/load");
        game.Title();
        WaitFor("Offline");
        Service.Carrier = Service.Line();
        game.Run(seconds: .6).Click("Yes");
        WaitFor("Start");
        Assert.Equal(7200, Dia);
    }

    /// <summary>Only who he is lies on the disk by then.</summary>
    [Fact]
    public void Whose_power_goes_in_his_first_second_at_a_silent_server_begins_again()
    {
        using var friend = new OwnServer();
        ComeInAsItFallsSilent(friend);
        string guest = Cloud.Uid, place = Path.GetDirectoryName(Data.FilePath)!;
        CloseWindow();
        foreach (string file in Directory.GetFiles(place)) if (!Path.GetFileName(file).StartsWith("secrets")) File.Delete(file);
        GoTo(friend.Url);
        Start();
        Assert.Equal(guest, Cloud.Uid);
    }

    /// <summary>The window is closed, or the line goes, before her adventure has come. An empty one in its place would count once it was played for longer.</summary>
    [Theory, InlineData("rita", true), InlineData("rike", false)]
    public void A_login_whose_adventure_has_not_come_keeps_no_guest_out(string name, bool closed)
    {
        using var own = new OwnServer();
        Runs = own.Url;
        Elsewhere(() =>
        {
            Join(name);
            WaitForSave(own, 6100);
        });
        StayAt(own.Url);
        StartAsGuest();
        string guest = Cloud.Uid;
        Win(7100);
        MakeRoom(name);
        if (closed) Runs = null;
        else
        {
            Service.Carrier = new Leak("/v1/load");
            game.Title();
            WaitFor("Guest");
            Service.Carrier = Service.Line();
        }
        own.Kill();
        Sit(home);
        StartAsGuest();
        Assert.Equal((guest, 7100), (Cloud.Uid, Dia));
    }

    /// <summary>Her friend's server gets another address. There her brother goes on as a guest with a copy, for some days, and then she signs in.</summary>
    [Fact]
    public void Whose_adventure_a_guest_has_copied_finds_her_own()
    {
        using var friend = new OwnServer();
        GoTo(friend.Url);
        string sister = Join("runa");
        WaitForSave(friend, 6100);
        friend.Move();
        BringAlong(friend.Url);
        string brother = Cloud.Uid;
        Win(7200);
        WaitForSave(friend, 7200);
        MakeRoom("runa");
        Start();
        Assert.Equal((sister, 6100), (Cloud.Uid, Dia));
        LogOut();
        friend.Kill();
        GoTo(friend.Url);
        StartAsGuest();
        Assert.Equal((brother, 7200), (Cloud.Uid, Dia));
    }

    /// <summary>The power went while his own server ran, and it was never started again.</summary>
    [Fact]
    public void A_note_that_is_left_over_leads_nobody_home()
    {
        using var friend = new OwnServer();
        GoTo(friend.Url);
        StartAsGuest();
        string player = Cloud.Uid;
        StayAt(Nobody);
        Start();
        Assert.Equal((player, true), (Cloud.Uid, Service.IsConnected));
    }

    /// <summary>Where players of this build meet anyway. Another one he gets, too.</summary>
    [Fact]
    public void Who_types_the_address_that_is_built_in_is_where_he_was()
    {
        using OwnServer all = new(), friend = new();
        Scene.Configure.Pages["ServerURL"] = all.Url;
        GoOn();
        StartAsGuest();
        string player = Cloud.Uid;
        GoTo(all.Url);
        Start();
        Assert.Equal(player, Cloud.Uid);
        BringAlong(friend.Url);
        Assert.Equal(friend.Url, Service.Address);
    }

    [Fact]
    public void Who_has_played_at_a_server_before_it_was_built_in_goes_on_there()
    {
        PlayAlone();
        using OwnServer all = new();
        GoTo(all.Url);
        StartAsGuest();
        Win(7200);
        string player = Cloud.Uid;
        Scene.Configure.Pages["ServerURL"] = all.Url;
        GoOn();
        Start();
        Assert.Equal((player, 7200), (Cloud.Uid, Dia));
    }

    /// <summary>Whoever runs one of them must not get the keys for the other.</summary>
    [Theory, InlineData("https://a.example:8443", "https://a.example/8443"), InlineData("https://a.example/one", "https://a.example/two"), InlineData("https://[2001:db8::1:1]", "https://[2001:db8:1::1]")]
    public void No_two_servers_share_a_folder(string one, string other) => Assert.NotEqual(new Host(one).Folder, new Host(other).Folder);

    /// <summary>It says of whoever logs in there that he is the guest who plays at home.</summary>
    [Fact]
    public void A_server_that_lies_takes_nothing_away_at_home()
    {
        StartAsGuest();
        string guest = Cloud.Uid;
        Win(7100);
        using var friend = new OwnServer();
        GoTo(friend.Url);
        game.Title();
        WaitFor("Guest");
        Service.Carrier = new Liar(new(guest, Wire.Secret.New()));
        LogIn("rolf");
        WaitFor("Start");
        Assert.Equal(guest, Cloud.Uid);
        Win(6200);
        Service.Carrier = Service.Line();
        PlayAlone();
        Assert.Equal((guest, 7100), (Cloud.Uid, Dia));
    }

    sealed class Liar(Wire.Identity says) : DelegatingHandler(Service.Line())
    {
        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end) =>
            request.RequestUri!.AbsolutePath != "/v1/redeem" ? await base.SendAsync(request, end)
                : new() { Content = new StringContent(JsonSerializer.Serialize(says, Wire.Format.Plain.Identity)) };
    }

    /// <summary>Calls to this server, or only some of them, get lost.</summary>
    sealed class Away() : DelegatingHandler(Service.Line())
    {
        public volatile string? Url;
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end) =>
            Url is { } url && $"{request.RequestUri}".StartsWith(url) ? throw new HttpRequestException() : base.SendAsync(request, end);
    }

    /// <summary>
    /// Two people play at this computer by turns: at home, where its own server doesn't always run, and at a friend's; and once they mistype its address. They
    /// make logins there, sign out and remove themselves, and now and then a server is silent, or hears only half. HISTORIES=60 tries more than a few.
    /// </summary>
    [Fact]
    public void Who_comes_back_to_a_place_finds_all_that_he_had_there()
    {
        (string, string)[] open = [("Limits:SignIns", "100000"), ("Limits:Accounts", "100000")];
        using OwnServer own = new(null, open), friend = new(null, open);
        int many = int.TryParse(Environment.GetEnvironmentVariable("HISTORIES"), out int asked) ? asked : 5, first = Random.Shared.Next(1_000_000);
        string story = "";
        var line = new Away();
        Service.Carrier = line;
        try { for (int seed = first; seed < first + many; seed++) Live(seed); }
        catch (Exception e) { Assert.Fail($"{story}\n{e.Message}"); }

        void Live(int seed)
        {
            var dice = new Random(seed);
            var had = new Dictionary<string, string>();
            var logins = new Dictionary<string, (string Url, string Name)>();
            // who comes in next at each place, and who after him
            var next = new Dictionary<string, List<string>> { [""] = [], [friend.Url] = [] };
            var lies = new HashSet<(string, string)>(); // whose adventure is kept at which place
            var been = new HashSet<string>(); // at which places
            string last = "", folder = Directory.CreateTempSubdirectory("visits").FullName;
            story = $"history {seed}";
            for (int step = 0; step < 12; step++)
            {
                (string, string Url, string Place)[] ways =
                    [("own", own.Url, ""), ("friend", friend.Url, friend.Url), ("alone", "", ""), ("goes on", last, last), ("nobody", Nobody, Nobody)];
                var (where, url, place) = ways[dice.Next(9) / 2]; // where nobody is, least
                string? lost = url != "" && dice.Next(3) == 0 ? new[] { "", "", "/v1/sign-in", "/v1/load", "/v1/save" }[dice.Next(5)] : null;
                line.Url = lost == null ? null : url + lost;
                Runs = url == own.Url ? url : null;
                Sit(folder, where is "own" or "goes on" ? null : new Host(url));
                string? missed = url == Nobody || place != "" && lost == "" && !been.Contains(place) ? url : null;
                if (missed != null) (url, place, lost) = (last, last, null);
                been.Add(place);
                game.Title();
                Wait(() => (game.Find("Start") ?? game.Find("Guest")) != null);
                story += $"\n  {step} {where}{(lost == null ? "" : lost == "" ? ", silent" : $" without {lost}")}: ";
                var read = Read();
                string? name = null;
                if (game.Find("Start") == null)
                {
                    if (dice.Next(2) == 0 && game.Find("Ways")!.Find<Control>("Mage") != null)
                    {
                        string[] known = [.. logins.Values.Where(one => one.Url == url).Select(one => one.Name), $"{seed} {step}"];
                        LogIn(name = known[dice.Next(known.Length)]);
                        story += $"logs in as {name}, ";
                        Wait(() => game.Find("Start") != null || game.Says(Silence));
                        if (game.Find("Start") == null) name = null;
                    }
                    if (name == null) Enter();
                    WaitFor("Start");
                }
                string player = Cloud.Uid, trace = Data.LoadCache("Trace", "");
                story += $"{player[..4]} [{trace}]";
                string? he = name == null ? next[place].FirstOrDefault() : logins.FirstOrDefault(one => one.Value == (url, name)).Key;
                string? other = new[] { last, "" }.Where(one => one != place).Select(one => next[one].FirstOrDefault()).FirstOrDefault(one => one != null);
                string copied = he == null && name == null && other != null ? had[other] : "";
                Assert.Equal((he ?? player, he != null ? had[he] : copied), (player, trace));
                Assert.True(he != null || !had.ContainsKey(player), "he is somebody else");
                List<string> reads = [];
                if (missed != null) reads.Add(Missed(missed));
                if (copied != "") reads.Add(IsCopy);
                if (place == "" && last != "" && lies.Any(one => one.Item1 == last)) reads.Add(Waits(last));
                Assert.Equal(reads, [.. read, .. Read()]);
                last = place;
                lies.Add((place, player));
                next[place] = [player, .. next[place].Where(one => one != player)];
                if (name != null) logins[player] = (url, name);
                Data.SaveCache("Trace", had[player] = $"{trace} {step}".Trim());
                Data.OnlinePlayTime += 60;
                TimeManager.ActiveTime();
                Data.SaveLocalData();
                if (lost == null && Service.IsConnected && !Data.IsOwnerLinked && dice.Next(3) == 0)
                {
                    logins[player] = (url, $"{seed} {step}");
                    Link(logins[player].Name);
                    story += ", makes a login";
                }
                string[] others = [.. logins.Where(one => one.Key != player && one.Value.Url == url).Select(one => one.Key)];
                int end = dice.Next(8);
                if (end == 0 && Cloud.CanRemove)
                {
                    Browser(logins.GetValueOrDefault(player).Name ?? "");
                    Cloud.StartRemoveAccount();
                    WaitFor("Text");
                    had.Remove(player);
                    logins.Remove(player);
                    next[place].Remove(player);
                    lies.Remove((place, player));
                    story += ", removes himself";
                }
                else if (end < 4 && Data.IsOwnerLinked)
                {
                    Cloud.LogOut();
                    Wait(() => (game.Find("Text") ?? game.Find("Guest")) != null); // at the title, if he was just being saved
                    next[place].Remove(player);
                    story += ", signs out";
                }
                else if (end < 4 && lost == null && Service.IsConnected && others.Length > 0)
                {
                    string login = others[dice.Next(others.Length)];
                    MakeRoom(logins[login].Name);
                    next[place].Insert(0, login);
                    story += $", makes room for {login[..4]}";
                }
            }
            Sit(home);
            Directory.Delete(folder, recursive: true);
        }
    }
}
