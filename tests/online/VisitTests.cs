using System.Text.Json;
using Single;
using Single.Manager;

namespace Tests.Online;

/// <summary>Each server has adventures of its own: whatever happens at a friend's, nothing changes at home.</summary>
public sealed class VisitTests(Household.Shared shared) : Household(shared), IClassFixture<Household.Shared>
{
    string Note => Path.Combine(Storage.Folder, "server.address");

    /// <summary>This computer's own server runs, and is found without a word.</summary>
    void StayAt(OwnServer own)
    {
        Service.Asked = null;
        File.WriteAllText(Note, own.Url);
        Sit(home);
    }

    /// <summary>It doesn't run today.</summary>
    void PlayAlone()
    {
        Service.Asked = null;
        File.Delete(Note);
        StartAlone();
    }

    /// <summary>A guest begins there with a copy of his adventure, and reads so.</summary>
    void BringAlong(OwnServer friend)
    {
        Visit(friend);
        StartWithCopy();
    }

    void StartWithCopy()
    {
        StartAsGuest();
        WaitFor("Notice");
        Assert.Contains(Word.GetSentence(Word.Sentence.Popup_Visit), game.Find("Notice")!.Children.OfType<Lines>().Select(lines => lines.Text));
        game.Run(seconds: .5).Click("Yes");
    }

    /// <summary>A guest has played until 7100, and then made room for his sister, who has a login. Returns who he is.</summary>
    string MakeWay(string login)
    {
        Join(login);
        LogOut();
        Sit(home);
        StartAsGuest();
        string guest = Cloud.Uid;
        Win(7100);
        MakeRoom(login);
        Start();
        return guest;
    }

    /// <summary>On another computer.</summary>
    void Elsewhere(Action play)
    {
        string other = Directory.CreateTempSubdirectory("other").FullName;
        Sit(other);
        try { play(); }
        finally
        {
            Sit(home);
            Directory.Delete(other, recursive: true);
        }
    }

    void WaitForSave(OwnServer at, int dia)
    {
        Cloud.SetSaveTime(0);
        Wait(() => at.Records(Cloud.Uid).Any(record => record.Contains($"{dia}")));
    }

    /// <summary>Asked there who he is, he would make room for himself, and whoever plays as a guest after him would have his adventure.</summary>
    [Fact]
    public void Who_signs_out_on_one_server_is_still_known_on_another()
    {
        string heike = Join("heike");
        using var friend = new OwnServer();
        Visit(friend);
        Join("heike");
        LogOut();
        Visit(server);
        Start();
        Assert.Equal(heike, Cloud.Uid);
    }

    /// <summary>Also when his own server is away as he comes home, or was it on the evening before.</summary>
    [Theory, InlineData(false, false), InlineData(true, false), InlineData(false, true)]
    public void Who_gets_a_login_on_a_visit_is_the_same_guest_at_home(bool aloneBefore, bool aloneAfter)
    {
        using OwnServer own = new(), friend = new();
        Visit(own);
        StartAsGuest();
        string guest = Cloud.Uid;
        Win(7100);
        WaitForSave(own, 7100);
        if (aloneBefore)
        {
            own.Kill();
            StartAlone();
            Win(7200);
            own.Start();
        }
        BringAlong(friend);
        Link("kim");
        LogOut();
        if (aloneAfter) own.Kill();
        Visit(own);
        Start();
        Assert.Equal((guest, aloneBefore ? 7200 : 7100, false), (Cloud.Uid, Dia, Data.IsOwnerLinked));
    }

    /// <summary>On another server his sister makes herself an account.</summary>
    [Fact]
    public void A_new_account_there_takes_no_guest_s_adventure()
    {
        StartAsGuest();
        string guest = Cloud.Uid;
        Win(7100);
        using var friend = new OwnServer();
        Visit(friend);
        StartWith("mona");
        Assert.True(Cloud.LoginType.Count == 1 && Dia < 7000);
        Visit(server);
        Start();
        Assert.Equal((guest, 7100), (Cloud.Uid, Dia));
    }

    /// <summary>An older game had one file for all servers. The guest had taken his adventure along to the other one, and it is newest there.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Who_had_one_file_for_all_servers_has_it_everywhere(bool atHomeFirst)
    {
        using OwnServer own = new(), friend = new();
        Visit(own);
        StartAsGuest();
        string guest = Cloud.Uid, file = Data.FilePath;
        Win(7100);
        WaitForSave(own, 7100);
        BringAlong(friend);
        string visitor = Cloud.Uid, visit = Data.FilePath;
        Win(7200);
        WaitForSave(friend, 7200);
        CloseWindow();
        StoreFile.Move(visit, file);
        foreach (var (at, who) in new[] { (own, guest), (friend, visitor), (own, guest) }.Skip(atHomeFirst ? 0 : 1))
        {
            Service.Asked = at.Url;
            game.Restart();
            Start();
            Assert.Equal((who, 7200), (Cloud.Uid, Dia));
            CloseWindow();
        }
        game.Restart();
    }

    /// <summary>A guest has played one adventure on two servers by turns, until it got a login on the first. What he plays on the other one takes nothing from that.</summary>
    [Fact]
    public void A_login_s_adventure_is_not_replaced_by_a_guest_s_from_another_server()
    {
        StartAsGuest();
        Win(7100);
        using var friend = new OwnServer();
        BringAlong(friend);
        Win(7200);
        Visit(server);
        Start();
        Link("kira");
        Win(7300);
        Visit(friend);
        Start();
        Data.OnlinePlayTime += 3000;
        Win(5);
        Visit(server);
        Start();
        Assert.Equal((7300, true), (Dia, Data.IsOwnerLinked));
    }

    /// <summary>His next server is his first one still, and his adventure goes on there.</summary>
    [Fact]
    public void Who_only_looks_at_a_server_s_title_keeps_his_adventure()
    {
        using var friend = new OwnServer();
        Visit(friend);
        game.Title();
        WaitFor("Guest");
        Service.Asked = null;
        Sit(home);
        game.Login();
        string alone = Cloud.Uid;
        Visit(server);
        Start();
        Assert.Equal((alone, true), (Cloud.Uid, Service.IsConnected));
    }

    /// <summary>A slip in the address must not begin an adventure that nobody finds again.</summary>
    [Fact]
    public void Where_nobody_has_ever_answered_is_no_server()
    {
        StartAsGuest();
        string guest = Cloud.Uid;
        Win(7100);
        Service.Asked = "http://127.0.0.1:9";
        Sit(home);
        game.Title();
        WaitFor("Guest");
        Assert.True(game.Says(Word.GetSplitDis(Word.Sentence.Popup_FailServer, (int)Wire.Code.Lost)));
        Enter();
        WaitFor("Start");
        Assert.Equal((guest, 7100), (Cloud.Uid, Dia));
        Win(7200);
        Visit(server);
        Start();
        Assert.Equal((guest, 7200), (Cloud.Uid, Dia));
    }

    /// <summary>He may type any of them, and a day later none; also when a friend's was his first.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void All_names_of_this_computer_lead_to_one_server(bool second)
    {
        using var friend = new OwnServer();
        if (second)
        {
            Visit(friend);
            StartAsGuest();
            Win(5100);
        }
        StayAt(server);
        Service.Asked = server.Url.Replace("127.0.0.1", "localhost");
        Sit(home);
        if (second) StartWithCopy(); else StartAsGuest();
        string player = Cloud.Uid;
        Win(5200);
        StayAt(server);
        Start();
        Assert.Equal((player, 5200), (Cloud.Uid, Dia));
        PlayAlone();
        Assert.Equal((player, 5200), (Cloud.Uid, Dia));
    }

    /// <summary>He had been a friend's guest before he had a server of his own.</summary>
    [Fact]
    public void Whose_own_server_is_not_running_plays_on()
    {
        using var friend = new OwnServer();
        Visit(friend);
        StartAsGuest();
        Win(5100);
        StayAt(server);
        StartWithCopy();
        Assert.Equal(5100, Dia);
        Link("rita");
        string player = Cloud.Uid;
        Win(6100);
        PlayAlone();
        Assert.Equal(6100, Dia);
        Win(6200);
        StayAt(server);
        Start();
        Assert.Equal((player, 6200, true), (Cloud.Uid, Dia, Data.IsOwnerLinked));
    }

    /// <summary>Once he has tried a server of his own, where he had nothing. Only when he comes back to that one he is at home there.</summary>
    [Fact]
    public void Whose_login_is_at_a_friend_s_finds_his_adventure_alone()
    {
        using var friend = new OwnServer();
        Visit(friend);
        string player = Join("ronja");
        StayAt(server);
        StartAsGuest();
        Assert.True(Dia < 5000);
        Win(5100);
        PlayAlone();
        Assert.Equal((player, 6100), (Cloud.Uid, Dia));
        StayAt(server);
        Start();
        PlayAlone();
        Assert.Equal(5100, Dia);
    }

    /// <summary>This computer's own server runs beside it, and is not asked.</summary>
    [Fact]
    public void Whose_friend_s_server_is_silent_plays_on_with_what_he_has_there()
    {
        using var friend = new OwnServer();
        StayAt(server);
        StartAsGuest();
        Win(7100);
        BringAlong(friend);
        string visitor = Cloud.Uid;
        Win(7200);
        friend.Kill();
        Visit(friend);
        Start();
        Assert.True(game.Says(Word.GetSplitDis(Word.Sentence.Popup_FailServer, (int)Wire.Code.Lost)));
        Assert.Equal((visitor, 7200), (Cloud.Uid, Dia));
    }

    /// <summary>She has signed out at the friend's, and his server is silent. At home her brother has a login.</summary>
    [Fact]
    public void Who_is_a_guest_at_a_silent_server_is_nobody_of_home()
    {
        using var friend = new OwnServer();
        string brother = Join("rene");
        Visit(friend);
        StartWith("renate");
        LogOut();
        friend.Kill();
        Visit(friend);
        StartAsGuest();
        Assert.True(Cloud.Uid != brother && Dia < 6000);
    }

    /// <summary>He plays alone, and was a friend's guest once. The first who comes in at the new server of this computer is his sister, with an account of hers.</summary>
    [Fact]
    public void A_sister_s_account_leaves_a_guest_his_adventure_at_home()
    {
        using var friend = new OwnServer();
        Visit(friend);
        StartAsGuest();
        PlayAlone();
        Win(5200);
        StayAt(server);
        StartWith("sina");
        Assert.True(Dia < 5000);
        PlayAlone();
        Assert.Equal(5200, Dia);
        Win(5300);
        StayAt(server);
        Start();
        LogOut();
        Sit(home);
        StartWithCopy();
        Assert.Equal(5300, Dia);
        Win(5400);
        PlayAlone();
        Assert.Equal(5400, Dia);
    }

    /// <summary>It has another port from now on, and counts as another one. He goes on with what he has, and a login is known there as well.</summary>
    [Theory, InlineData(null), InlineData("runa")]
    public void Whose_own_server_moves_goes_on_there_and_alone(string? login)
    {
        using var own = new OwnServer();
        StayAt(own);
        StartAsGuest();
        if (login != null) Link(login);
        string player = Cloud.Uid;
        PlayAlone();
        Win(7100);
        own.Move();
        StayAt(own);
        if (login == null) StartWithCopy();
        else
        {
            StartWith(login);
            Assert.Equal(player, Cloud.Uid);
        }
        Assert.Equal(7100, Dia);
        Win(7200);
        PlayAlone();
        Assert.Equal(7200, Dia);
    }

    /// <summary>
    /// The window is closed before the friend's server has heard of his adventure; or the power goes, and his copy isn't even on the disk. Else he makes room
    /// for his sister at home then.
    /// </summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Whose_first_visit_breaks_off_loses_nothing_here_or_there(bool unwritten)
    {
        using OwnServer own = new(), friend = new();
        Visit(own);
        Join("susi");
        LogOut();
        Sit(home);
        StartAsGuest();
        string guest = Cloud.Uid;
        Win(7100);
        Visit(friend);
        game.Title();
        WaitFor("Guest");
        var leak = new Leak("/v1/save");
        Service.Carrier = leak;
        Enter();
        Wait(() => leak.Lost > 0);
        string visit = Data.FilePath;
        Visit(own);
        Service.Carrier = Service.Line();
        if (unwritten) File.Delete(visit);
        else
        {
            Start();
            Win(7200);
            MakeRoom("susi");
        }
        Visit(friend);
        Start();
        Assert.Equal(7100, Dia);
        Visit(own);
        Start();
        if (!unwritten)
        {
            LogOut();
            own.Kill();
            Sit(home);
            StartAsGuest();
        }
        Assert.Equal((guest, unwritten ? 7100 : 7200), (Cloud.Uid, Dia));
    }

    /// <summary>What he had on the visit can't be used. At home somebody logs in whose adventure lies on the server only.</summary>
    [Fact]
    public void Who_begins_anew_on_a_visit_begins_nothing_anew_at_home()
    {
        string rosa = Join("rosa");
        WaitForSave(server, 6100);
        using var friend = new OwnServer();
        Service.Asked = friend.Url;
        Elsewhere(() =>
        {
            Service.Carrier = new Leak("/v1/save");
            StartAsGuest();
            game.Run(seconds: 3);
            CloseWindow();
            Service.Carrier = Service.Line();
            foreach (string file in Directory.GetFiles(Storage.Folder, "player*").Concat(Directory.GetFiles(Storage.Folder, "cloud*"))) File.WriteAllText(file, "{}");
            game.Restart().Title();
            WaitFor("Text");
            game.Run(seconds: .6).Click("No").Run(seconds: .6).Click(game.Find("Question")!.Find<Control>("Yes")!).Run(seconds: .6);
            Service.Asked = server.Url;
            Sit(Storage.Folder);
            StartWith("rosa");
            Assert.Equal((rosa, 6100), (Cloud.Uid, Dia));
        });
    }

    /// <summary>What he has played alone is closed then, and opens only with his login at the friend's.</summary>
    [Fact]
    public void Who_signs_out_reads_what_brings_him_back()
    {
        using var friend = new OwnServer();
        Visit(friend);
        Join("lena");
        Assert.Equal(Word.GetSplitDis(Word.Sentence.Popup_LogoutThere, new Uri(friend.Url).Authority), Cloud.WayBack);
        StayAt(server);
        Join("lena");
        PlayAlone();
        Assert.Equal(Word.GetSplitDis(Word.Sentence.Popup_LogoutThere, new Uri(friend.Url).Authority), Cloud.WayBack);
        StayAt(server);
        Start();
        Assert.Equal(Word.GetSentence(Word.Sentence.Popup_LogoutHere), Cloud.WayBack);
    }

    /// <summary>His sister has signed out at home, and nobody has played there since.</summary>
    [Fact]
    public void Who_has_made_room_at_home_brings_his_own_adventure_along()
    {
        using var friend = new OwnServer();
        MakeWay("rena");
        LogOut();
        BringAlong(friend);
        Assert.Equal(7100, Dia);
    }

    /// <summary>The window is closed, or the line goes, before her adventure has come. An empty one in its place would count once it was played for longer.</summary>
    [Theory, InlineData("rita", true), InlineData("rike", false)]
    public void A_login_whose_adventure_has_not_come_keeps_no_guest_out(string name, bool closed)
    {
        using var own = new OwnServer();
        Service.Asked = own.Url;
        Elsewhere(() =>
        {
            Join(name);
            WaitForSave(own, 6100);
        });
        StayAt(own);
        StartAsGuest();
        string guest = Cloud.Uid;
        Win(7100);
        MakeRoom(name);
        if (closed) File.Delete(Note);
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

    /// <summary>Nothing is left of what he had on the visit: that is said there, and what is damaged at home is left to whoever plays there.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void What_is_damaged_is_told_where_it_belongs(bool atHome)
    {
        StartAsGuest();
        Win(7100);
        string file = Data.FilePath;
        using var friend = new OwnServer();
        if (!atHome)
        {
            BringAlong(friend);
            Win(7200);
            file = Data.FilePath;
        }
        string player = Cloud.Uid;
        CloseWindow();
        (atHome ? server : friend).Ask($"delete from saves where player = '{player}'");
        foreach (string one in Directory.GetFiles(home, Path.GetFileName(file) + "*").Append(Storage.PathOf("cloud-" + player))) File.WriteAllText(one, "{}");
        game.Restart();
        if (atHome)
        {
            Visit(friend);
            StartAsGuest();
            Visit(server);
        }
        game.Title();
        WaitFor("Text");
        Assert.Equal(Word.GetSplitDis(Word.Sentence.Exit_DataError, file), Text);
    }

    /// <summary>As from the own network and from everywhere else.</summary>
    [Fact]
    public void A_server_with_two_addresses_loses_nothing_that_it_has_not_heard()
    {
        string near = $"http://127.0.0.1:{OwnServer.FreePort()}", far = $"http://127.0.0.1:{OwnServer.FreePort()}";
        using var both = new OwnServer(null, ("Urls", $"{near};{far}"));
        void Through(string address) { Service.Asked = address; Sit(home); }
        Through(near);
        Join("romy");
        WaitForSave(both, 6100);
        Through(far);
        StartWith("romy");
        both.Kill();
        Through(near);
        Start();
        Win(6300);
        LogOut();
        both.Start();
        Through(near);
        StartAsGuest();
        Through(far);
        Start();
        LogOut();
        Through(far);
        StartAsGuest();
        Through(near);
        Start();
        MakeRoom("romy");
        Start();
        Assert.Equal(6300, Dia);
    }

    /// <summary>It says of whoever logs in there that he is the guest who waits at home.</summary>
    [Fact]
    public void A_server_that_lies_takes_nothing_away_at_home()
    {
        using var friend = new OwnServer();
        string guest = MakeWay("rosi");
        Visit(friend);
        game.Title();
        WaitFor("Guest");
        Service.Carrier = new Liar(new(guest, Wire.Secret.New()));
        LogIn("rolf");
        WaitFor("Start");
        Assert.Equal(guest, Cloud.Uid);
        Service.Carrier = Service.Line();
        Visit(server);
        Start();
        LogOut();
        server.Kill();
        try
        {
            Sit(home);
            StartAsGuest();
            Assert.Equal((guest, 7100), (Cloud.Uid, Dia));
        }
        finally { server.Start(); }
    }

    sealed class Liar(Wire.Identity says) : DelegatingHandler(Service.Line())
    {
        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end) =>
            request.RequestUri!.AbsolutePath != "/v1/redeem" ? await base.SendAsync(request, end)
                : new() { Content = new StringContent(JsonSerializer.Serialize(says, Wire.Format.Plain.Identity)) };
    }

    /// <summary>It has left its note in the player's folder, too, and took the place of the first one's. With the other one he hasn't played yet.</summary>
    [Fact]
    public void A_second_server_on_this_computer_has_adventures_of_its_own()
    {
        using OwnServer own = new(), second = new();
        StayAt(own);
        StartAsGuest();
        string player = Cloud.Uid;
        Win(7100);
        File.WriteAllText(Note, second.Url);
        BringAlong(second);
        Assert.NotEqual(player, Cloud.Uid);
        Win(7200);
        Visit(own);
        Start();
        Assert.Equal((player, 7100), (Cloud.Uid, Dia));
    }

    /// <summary>It listens with a certificate now that isn't one for 127.0.0.1.</summary>
    [Fact]
    public void A_note_that_leads_nowhere_asks_nobody_who_he_is()
    {
        StayAt(server);
        StartAsGuest();
        string player = Cloud.Uid;
        Win(7100);
        File.WriteAllText(Note, "https://127.0.0.1:9");
        Sit(home);
        Start();
        Assert.Equal((player, 7100), (Cloud.Uid, Dia));
    }

    /// <summary>He has played alone, once beside such a note. Then he finds his first server, and one day he plays alone again.</summary>
    [Fact]
    public void A_note_that_leads_nowhere_is_no_home()
    {
        PlayAlone();
        Win(7100);
        File.WriteAllText(Note, "http://127.0.0.1:9");
        Sit(home);
        Start();
        Visit(server);
        Start();
        PlayAlone();
        Assert.Equal(7100, Dia);
    }

    /// <summary>Else whoever comes next would be in without a question.</summary>
    [Fact]
    public void Who_has_signed_out_at_home_is_asked_beside_such_a_note_too()
    {
        Join("nele");
        LogOut();
        File.WriteAllText(Note, "http://127.0.0.1:9");
        Service.Asked = null;
        Sit(home);
        game.Title();
        WaitFor("Guest");
    }

    /// <summary>He has asked for it by its address. When it comes back at another port while he plays, he is still the one whom it knows.</summary>
    [Fact]
    public void Who_signs_out_while_his_own_server_moves_is_forgotten()
    {
        using var own = new OwnServer();
        StayAt(own);
        Visit(own);
        Join("fleur");
        own.Move();
        File.WriteAllText(Note, own.Url);
        Wait(() => !Service.IsConnected);
        TimeManager.EndDelayTime(TimeManager.DelayType.TimeCheck);
        game.Run(seconds: 5);
        LogOut();
        StayAt(own);
        StartAsGuest();
        Assert.True(Dia < 6000);
    }

    /// <summary>It has stopped, and taken its note along.</summary>
    [Fact]
    public void Who_asks_for_his_own_server_by_any_name_is_in_though_it_is_silent()
    {
        using var own = new OwnServer();
        StayAt(own);
        StartAsGuest();
        string player = Cloud.Uid;
        Win(7100);
        own.Kill();
        File.Delete(Note);
        Service.Asked = own.Url.Replace("127.0.0.1", "localhost");
        Sit(home);
        Start();
        Assert.Equal((player, 7100), (Cloud.Uid, Dia));
    }

    /// <summary>A friend's was the first. An older game had one file for both, and what he has played last was heard by none.</summary>
    [Fact]
    public void Who_had_one_file_for_a_friend_s_server_and_his_own_finds_all_of_it()
    {
        using var friend = new OwnServer();
        Visit(friend);
        StartAsGuest();
        string file = Data.FilePath;
        Win(7100);
        StayAt(server);
        StartWithCopy();
        string player = Cloud.Uid, second = Data.FilePath;
        Win(7200);
        WaitForSave(server, 7200);
        PlayAlone();
        Win(7300);
        CloseWindow();
        StoreFile.Move(second, file);
        Storage.Secrets.Remove("Home");
        game.Restart();
        StayAt(server);
        Start();
        Assert.Equal((player, 7300), (Cloud.Uid, Dia));
        PlayAlone();
        Assert.Equal(7300, Dia);
    }

    /// <summary>She has signed out at the friend's, and nobody else plays there.</summary>
    [Fact]
    public void Where_nobody_is_left_is_no_home()
    {
        using var friend = new OwnServer();
        Visit(friend);
        Join("ines");
        LogOut();
        StayAt(server);
        StartAsGuest();
        Win(5100);
        PlayAlone();
        Assert.Equal(5100, Dia);
    }

    /// <summary>An older game had left a file of his where all waited.</summary>
    [Fact]
    public void Who_begins_anew_gets_no_older_adventure_back()
    {
        using var friend = new OwnServer();
        StartAsGuest();
        Visit(friend);
        StartWith("hanna");
        Win(6100);
        string player = Cloud.Uid, file = Data.FilePath;
        CloseWindow();
        File.Copy(file, Storage.PathOf("player-" + player));
        friend.Ask($"update saves set record = '[]' where player = '{player}'");
        foreach (string one in Directory.GetFiles(home, Path.GetFileName(file) + "*")) File.WriteAllText(one, "{}");
        game.Restart().Title();
        WaitFor("Text");
        game.Run(seconds: .6).Click("No").Run(seconds: .6).Click(game.Find("Question")!.Find<Control>("Yes")!).Run(seconds: .6);
        Start();
        Assert.True(Dia < 6000);
    }

    /// <summary>Calls to this server get lost.</summary>
    sealed class Away() : DelegatingHandler(Service.Line())
    {
        public volatile string? Url;
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end) =>
            Url is { } url && $"{request.RequestUri}".StartsWith(url) ? throw new HttpRequestException() : base.SendAsync(request, end);
    }

    /// <summary>
    /// Two people play at this computer by turns: at its own server, which doesn't always run, at a friend's, and alone. They make logins there, sign out and
    /// remove themselves, and now and then a server is silent. HISTORIES=60 tries more than a few.
    /// </summary>
    [Fact]
    public void Who_comes_back_to_a_server_finds_all_that_he_had_there()
    {
        (string, string)[] open = [("Limits:SignIns", "10000"), ("Limits:Accounts", "10000")];
        using OwnServer own = new(null, open), friend = new(null, open);
        int many = int.TryParse(Environment.GetEnvironmentVariable("HISTORIES"), out int asked) ? asked : 5, first = Random.Shared.Next(1_000_000);
        string story = "";
        var line = new Away();
        Service.Carrier = line;
        try { for (int seed = first; seed < first + many; seed++) Live(seed); }
        catch (Exception e) { Assert.Fail($"{story}\n{e.Message}"); }
        finally { Service.Carrier = Service.Line(); }

        void Live(int seed)
        {
            var dice = new Random(seed);
            var had = new Dictionary<string, string>();
            var logins = new Dictionary<string, (string Url, string Name)>();
            string folder = Directory.CreateTempSubdirectory("visits").FullName, note = Path.Combine(folder, "server.address");
            story = $"history {seed}";
            for (int step = 0; step < 12; step++)
            {
                string url = new[] { own.Url, friend.Url, "" }[dice.Next(3)];
                bool silent = url != "" && dice.Next(4) == 0;
                (line.Url, Service.Asked) = (silent ? url : null, url == friend.Url ? url : null);
                if (url == own.Url) File.WriteAllText(note, url);
                else File.Delete(note);
                Sit(folder);
                game.Title();
                Wait(() => !Popup.IsBlocked && (game.Find("Start") ?? game.Find("Offline") ?? game.Find("Guest")) is { IsFree: true });
                story += $"\n  {step} {(silent ? "silent " : "")}{(url == own.Url ? "own" : url == "" ? "alone" : "friend")}: ";
                if (game.Find("Offline") != null) continue;
                string? name = null;
                if (game.Find("Start") == null)
                {
                    if (dice.Next(2) == 0 && game.Find("Ways")!.Find<Control>("Mage") != null)
                    {
                        string[] known = [.. logins.Values.Where(one => one.Url == url).Select(one => one.Name), $"{seed} {step}"];
                        LogIn(name = known[dice.Next(known.Length)]);
                        story += $"logs in as {name}, ";
                    }
                    else Enter();
                    Wait(() => (game.Find("Start") ?? game.Find("Offline")) != null);
                    if (game.Find("Offline") != null) continue;
                }
                string player = Cloud.Uid, trace = Data.LoadCache("Trace", "");
                story += $"{player[..4]} [{trace}]";
                if (had.TryGetValue(player, out string? last)) Assert.Equal(last, trace);
                else Assert.True(trace == "" || name == null && had.Any(one => one.Value == trace && !logins.ContainsKey(one.Key)), "that is not his");
                if (name != null) logins[player] = (url, name);
                Data.SaveCache("Trace", had[player] = $"{trace} {step}".Trim());
                Data.OnlinePlayTime += 60;
                TimeManager.ActiveTime();
                Data.SaveLocalData();
                if (Service.IsConnected && !Data.IsOwnerLinked && dice.Next(3) == 0)
                {
                    logins[player] = (url, $"{seed} {step}");
                    Link(logins[player].Name);
                    story += ", makes a login";
                }
                string[] others = [.. logins.Where(one => one.Key != player && one.Value.Url == url).Select(one => one.Value.Name)];
                int end = dice.Next(8);
                if (end == 0 && Cloud.CanRemove)
                {
                    Browser(logins.GetValueOrDefault(player).Name ?? "");
                    Cloud.StartRemoveAccount();
                    had.Remove(player);
                    logins.Remove(player);
                    WaitFor("Text");
                    story += ", removes himself";
                }
                else if (end < 4 && Data.IsOwnerLinked)
                {
                    LogOut();
                    story += ", signs out";
                }
                else if (end < 4 && Service.IsConnected && others.Length > 0)
                {
                    MakeRoom(others[dice.Next(others.Length)]);
                    story += ", makes room for a login";
                }
            }
            Sit(home);
            Directory.Delete(folder, recursive: true);
        }
    }
}
