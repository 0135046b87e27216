using System.Net.Http.Json;
using Single;
using Single.Manager;

namespace Tests.Online;

/// <summary>The real game against the real server.</summary>
public sealed class GameTests(Household.Shared shared) : Household(shared), IClassFixture<Household.Shared>
{
    [Fact]
    public void One_adventure_on_two_computers()
    {
        StartAsGuest();
        Assert.True(Service.IsConnected && Cloud.IsCloud);
        Link("anna");
        string anna = Cloud.Uid;
        Dia = 1077;
        game.Click("Start").Run(seconds: 20);

        Elsewhere(() =>
        {
            StartWith("anna");
            Assert.Equal((anna, true), (Cloud.Uid, Dia >= 1077));
            Dia = 2088;
            game.Click("Start").Run(seconds: 20);
        });
        // the first one has played on meanwhile, but not for as long
        Start();
        Assert.True(Dia >= 2088);
    }

    /// <summary>His code is used up, and he must not be taken for somebody new. After the third answer that is lost the server counts as silent.</summary>
    [Theory, InlineData("dana", 1), InlineData("dina", 3)]
    public void Whose_login_is_lost_on_its_way_tries_again_and_finds_his_adventure(string name, int lost)
    {
        StartAsGuest();
        Link(name);
        string dana = Cloud.Uid;
        Elsewhere(() =>
        {
            game.Title();
            WaitFor("Guest");
            game.Run(seconds: .6);
            var leak = new Leak("/v1/redeem", heard: true, most: lost);
            Service.Carrier = leak;
            LogIn();
            Wait(() => leak.Lost == lost);
            Wait(() => !Popup.IsBlocked && game.Find("Ways")?.Find<Control>("Mage") is { IsFree: true });
            LogIn();
            WaitFor("Start");
            Assert.Equal(dana, Cloud.Uid);
        });

        void LogIn()
        {
            Browser(name);
            game.Click(game.Find("Ways")!.Find<Control>("Mage")!);
        }
    }

    /// <summary>She has a token by then, and the server counts as silent.</summary>
    [Fact]
    public void Whose_new_account_is_lost_on_its_way_tries_again_and_gets_in()
    {
        game.Title();
        WaitFor("Guest");
        game.Run(seconds: .6);
        var leak = new Leak("/v1/link", most: 3);
        Service.Carrier = leak;
        LogIn();
        Wait(() => leak.Lost == 3 && !Popup.IsBlocked && game.Find("Ways")?.Find<Control>("Mage") is { IsFree: true });
        LogIn();
        WaitFor("Start");
        Assert.Single(Cloud.LoginType);

        void LogIn()
        {
            Browser("dunja");
            game.Click(game.Find("Ways")!.Find<Control>("Mage")!);
        }
    }

    /// <summary>Asked once more, the server says that his code is used up.</summary>
    [Fact]
    public void A_login_is_linked_also_when_the_answer_is_lost()
    {
        StartAsGuest();
        Service.Carrier = new Leak("/v1/link", heard: true, most: 1);
        Browser("irma");
        Cloud.StartSocialLink(Cloud.Login.Mage, () => { });
        Wait(() => game.Says(Word.GetSentence(Word.Sentence.Popup_SuccessAccountLink)));
        Assert.True(Data.IsOwnerLinked);
    }

    /// <summary>He has played by that login before: he may go on with that, and the guest waits until he signs out, or is removed.</summary>
    [Theory]
    [InlineData("carl", false)]
    [InlineData("cora", true)]
    public void A_login_that_has_an_adventure_already_leads_there_and_back(string name, bool removes)
    {
        StartAsGuest();
        Link(name);
        string carl = Cloud.Uid;
        Dia = 6100;
        game.Click("Start").Run(seconds: 3);
        Elsewhere(() =>
        {
            StartAsGuest();
            string guest = Cloud.Uid;
            Dia = 7100;
            game.Click("Start").Run(seconds: 3);
            Browser(name);
            Cloud.StartSocialLink(Cloud.Login.Mage, () => { });
            WaitFor("Question");
            server.Think();
            game.Run(seconds: .3).Click(game.Find("Question")!.Find<Control>("Yes")!);
            Wait(() => Load.gameUI == null);
            Start();
            Assert.Equal((carl, 6100), (Cloud.Uid, Dia));

            // what the server says by itself is here before its answer
            var held = new Held("/v1/remove", heard: true);
            Service.Carrier = held;
            if (removes) Cloud.StartRemoveAccount();
            else LogOut();
            held.Free();
            Linger();
            Assert.False(game.Says(Word.GetSplitDis(Word.Sentence.Popup_FailServer, (int)Wire.Code.Lost)));
            Wait(() => !Popup.IsBlocked); // he can close the window
            Sit(Storage.Folder);
            if (removes) Start(); else StartAsGuest();
            Assert.Equal((guest, 7100), (Cloud.Uid, Dia));
        });
    }

    /// <summary>He had made room for whoever plays here.</summary>
    Friend Guest()
    {
        var guest = new Friend(server).SignIn();
        Storage.Secrets.Set("Guest", $"{guest.Id} {guest.Key}");
        return guest;
    }

    string Record => server.Records(Cloud.Uid).FirstOrDefault("");

    /// <summary>Removed on another computer.</summary>
    void Remove()
    {
        Item.OpenMoneyArea(); // as it is after his first present
        server.Remove(Cloud.Uid);
        TimeManager.EndDelayTime(TimeManager.DelayType.TimeCheck);
        Wait(() => !Cloud.CloudStart);
        game.Run(seconds: 1);
        Assert.False(Item.instance!.MoneyGrid.Active); // nothing of his is shown at the title
        Assert.Empty(game.Told);
    }

    [Fact]
    public void A_guest_waits_for_his_turn_a_second_time()
    {
        string ida = Join("ida");
        Elsewhere(() =>
        {
            Join("hans");
            var guest = Guest();
            Remove();
            game.Title();
            WaitFor("Guest");
            Assert.False(game.Says(Word.GetSplitDis(Word.Sentence.Popup_FailServer, (int)Wire.Code.NoAccount))); // it has answered
            LogIn("ida");
            WaitFor("Start");
            Assert.Equal(ida, Cloud.Uid);
            LogOut();
            Sit(Storage.Folder);
            StartAsGuest();
            Assert.Equal(guest.Id, Cloud.Uid);
        });
    }

    /// <summary>
    /// Somebody else in the house makes herself an account: it is a new player's, and not the guest's who played here before. Whenever the window is
    /// closed on the way, she has it at the next start, and the guest has his.
    /// </summary>
    [Theory, InlineData("jutta", "/v1/sign-in"), InlineData("jenny", "/v1/link"), InlineData("julia", "/v1/load")]
    public void A_new_account_takes_no_guest_s_adventure(string name, string last)
    {
        StartAsGuest();
        string guest = Cloud.Uid;
        var other = Guest(); // and waits for longer
        Win(7100);
        Storage.Secrets.Set("SignedOut", true); // a login that he had made room for has just left
        Sit(home);
        var held = new Held(last, heard: true);
        Browser(name);
        LogIn();
        Wait(() => held.Waits);
        Service.Carrier = Service.Line();
        Sit(home);
        if (last == "/v1/load") game.Title();
        else
        {
            Browser(name);
            LogIn();
        }
        WaitFor("Start");
        Assert.True(Cloud.LoginType.Count == 1 && Cloud.Uid != guest && Dia < 7000);
        LogOut();
        Sit(home);
        StartAsGuest();
        Assert.Equal((guest, 7100, $"{other.Id} {other.Key}"), (Cloud.Uid, Dia, Storage.Secrets.Get("Guest", "")));

        void LogIn()
        {
            game.Title();
            WaitFor("Guest");
            if (!held.Waits) Service.Carrier = held;
            game.Run(seconds: .6).Click(game.Find("Ways")!.Find<Control>("Mage")!);
        }
    }

    /// <summary>The first call of this kind waits on its way, or its answer does, until it may go on.</summary>
    sealed class Held(string path, bool heard = false) : DelegatingHandler(Service.Line())
    {
        readonly TaskCompletionSource free = new();
        int asked;
        public volatile bool Waits;
        public volatile int Answered;
        public void Free() => free.SetResult();
        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end)
        {
            bool mine = request.RequestUri!.AbsolutePath == path, first = mine && Interlocked.Increment(ref asked) == 1;
            if (first && !heard) await Wait();
            var answer = await base.SendAsync(request, end);
            if (first && heard) await Wait();
            if (mine) Answered++;
            return answer;

            Task Wait()
            {
                Waits = true;
                return free.Task.WaitAsync(end);
            }
        }
    }

    /// <summary>Time enough for whatever is still to come.</summary>
    void Linger() { for (int i = 0; i < 100; i++) { game.Run(game.Frame); Thread.Sleep(5); } }

    /// <summary>Reads along what is saved: the next save would hide it on the server.</summary>
    sealed class Witness() : DelegatingHandler(Service.Line())
    {
        public volatile string Saves = "";
        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end)
        {
            if (request.RequestUri!.AbsolutePath == "/v1/save") Saves += await request.Content!.ReadAsStringAsync(end);
            return await base.SendAsync(request, end);
        }
    }

    /// <summary>The guest's save is tried again when somebody else plays here already.</summary>
    [Fact]
    public void A_save_that_is_late_never_lands_in_another_s_adventure()
    {
        StartAsGuest();
        Link("erna");
        string erna = Cloud.Uid;
        Dia = 6100;
        game.Click("Start").Run(seconds: 3);
        var leak = new Leak("/v1/save");
        Elsewhere(() =>
        {
            StartAsGuest();
            Dia = 7100;
            game.Click("Start").Run(seconds: 30);
            Browser("erna");
            Cloud.StartSocialLink(Cloud.Login.Mage, () => { });
            WaitFor("Question");
            game.Run(seconds: .3);
            Service.Carrier = leak;
            Cloud.SetSaveTime(0);
            Wait(() => leak.Lost == 2);
            leak.Open = false;
            game.Click(game.Find("Question")!.Find<Control>("Yes")!);
            // the clock all but stands still, so that he has left before his save is tried again
            Assert.True(SpinWait.SpinUntil(() => { game.World.Advance(.0001); Thread.Sleep(1); return Load.gameUI == null; }, 60_000));
            var witness = new Witness();
            Service.Carrier = witness;
            Start();
            Assert.Equal((erna, 6100), (Cloud.Uid, Dia));
            game.Run(seconds: 6);
            Linger();
            Assert.Contains("6100", witness.Saves);
            Assert.DoesNotContain("7100", witness.Saves);
        });
    }

    /// <summary>One is still on its way when he closes the game in the same second.</summary>
    [Fact]
    public void Of_two_saves_the_newer_stays()
    {
        string greta = Join("greta");
        var held = new Held("/v1/save");
        Service.Carrier = held;
        Cloud.SetSaveTime(0);
        Wait(() => held.Waits);
        Dia = 7100;
        _ = Task.Delay(1000).ContinueWith(_ => held.Free());
        Sit(home);
        Assert.True(SpinWait.SpinUntil(() => held.Answered == 2, 20_000));
        Assert.Contains("7100", server.Records(greta)[0]);
    }

    /// <summary>One gets lost, and is to be tried again when he has left.</summary>
    [Fact]
    public void No_older_save_follows_the_last_one()
    {
        string gitta = Join("gitta");
        var leak = new Leak("/v1/save", most: 1);
        Service.Carrier = leak;
        Cloud.SetSaveTime(0);
        Wait(() => leak.Lost == 1);
        Dia = 7100;
        Cloud.GameExit();
        Wait(() => Service.HasSaidLast);
        game.Run(seconds: 2);
        Linger();
        Assert.Contains("7100", server.Records(gitta)[0]);
    }

    /// <summary>Refused, it would sign in whoever comes next here, and a save would give him the last one's adventure.</summary>
    [Fact]
    public void A_call_that_comes_after_the_sign_out_signs_nobody_in()
    {
        Join("hugo");
        var held = new Held("/v1/mails");
        Service.Carrier = held;
        Cloud.Ask(false, new Wire.Mails(), _ => { }, _ => { });
        Wait(() => held.Waits);
        LogOut();
        held.Free();
        Linger();
        Assert.Equal(("", ""), (Storage.Secrets.Get("Player", ""), Cloud.Token));
    }

    [Fact]
    public void A_sign_out_whose_answer_was_lost_is_one()
    {
        Join("hanna");
        Service.Carrier = new Leak("/v1/sign-out", heard: true, most: 1);
        LogOut();
        Assert.Equal(Word.GetSentence(Word.Sentence.Exit_Logout), Text);
    }

    /// <summary>
    /// Another computer has removed her meanwhile. When the answer comes, she is on her way to the title, the guest who had made room for her is about to
    /// come back, or he plays already.
    /// </summary>
    [Theory, InlineData("hilde", 0), InlineData("helga", 1), InlineData("hella", 2)]
    public void A_sign_out_that_comes_too_late_hinders_nobody(string name, int moment)
    {
        Join(name);
        var guest = Guest();
        var held = new Held("/v1/sign-out", heard: true);
        Service.Carrier = held;
        Cloud.LogOut();
        Wait(() => held.Waits);
        Remove();
        if (moment == 1)
        {
            game.Title();
            WaitFor("Guest");
        }
        if (moment == 2) StartAsGuest();
        held.Free();
        Linger();
        if (moment == 0) Sit(home); // she has read goodbye
        if (moment < 2) StartAsGuest();
        Assert.Equal((guest.Id, true), (Cloud.Uid, Cloud.IsCloud));

        // his token ends, and he gets the next one
        string token = Cloud.Token;
        server.Desk("role", guest.Id, "Player");
        TimeManager.EndDelayTime(TimeManager.DelayType.TimeCheck);
        Wait(() => Cloud.Token != token);
    }

    /// <summary>A server that would have the game write and delete elsewhere.</summary>
    sealed class Thief(string answer) : DelegatingHandler(Service.Line())
    {
        public volatile int Lies;
        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end)
        {
            if (request.RequestUri!.AbsolutePath != "/v1/redeem") return await base.SendAsync(request, end);
            Lies++;
            return new() { Content = new StringContent(answer) };
        }
    }

    [Theory]
    [InlineData("/../../elsewhere", "0123456789012345678901234567890123456789012")]
    [InlineData("0123456789abcdef0123456789abcdef", "0123456789012345678901234567890123456789012 /../../elsewhere key")]
    public void What_a_server_calls_a_player_is_never_a_path(string player, string key)
    {
        var thief = new Thief($$"""{"player":"{{player}}","key":"{{key}}"}""");
        Service.Carrier = thief;
        game.Title();
        WaitFor("Guest");
        LogIn("dora");
        Wait(() => thief.Lies > 0);
        for (int i = 0; i < 50; i++) { game.Run(game.Frame); Thread.Sleep(2); }
        Assert.Equal(("", ""), (Cloud.Uid, Storage.Secrets.Get("Player", "")));
        Assert.NotNull(game.Find("Guest"));
    }

    /// <summary>Somebody asks for a login at the title, and types his name when somebody else plays here as a guest.</summary>
    [Theory, InlineData("jan", false), InlineData("jana", true)]
    public void A_page_is_that_of_whoever_opened_it(string name, bool isNew)
    {
        if (!isNew) Join(name);
        string page = "";
        Elsewhere(() =>
        {
            game.Title();
            WaitFor("Guest");
            game.Run(seconds: .6);
            App.World.Input.Browse = one => page = one;
            game.Click(game.Find("Ways")!.Find<Control>("Mage")!);
            Wait(() => page != "");
            game.Run(seconds: .3).Click("Guest").Run(seconds: .3).Click("Understand").Click("Yes");
            WaitFor("Start");
            string guest = Cloud.Uid;
            Browser(name);
            App.World.Input.Browse!(page);
            Wait(() => browsed.IsCompleted);
            Linger();
            Cloud.SaveData(true, () => { });
            Linger();
            Assert.Equal((guest, true, 0, false), (Cloud.Uid, Cloud.IsCloud, Cloud.LoginType.Count, game.Find("Question") != null));

            // it is still his who has it
            Storage.Secrets.Set("SignedOut", true);
            Sit(Storage.Folder);
            StartWith(name);
            Assert.Equal((false, 1), (Cloud.Uid == guest, Cloud.LoginType.Count));
        });
    }

    /// <summary>He reads so, and takes the address to one himself.</summary>
    [Fact]
    public void Where_no_browser_opens_a_login_goes_by_the_clipboard()
    {
        game.Title();
        WaitFor("Guest");
        var input = App.World.Input;
        input.Browse = page => input.Unopened(page);
        game.Run(seconds: .6).Click(game.Find("Ways")!.Find<Control>("Mage")!);
        Wait(() => game.Says(Word.GetSentence(Word.Sentence.Popup_NoBrowser)));
        Browser("ute");
        input.Browse(input.Paste());
        WaitFor("Start");
        Assert.Equal([Cloud.Login.Mage], Cloud.LoginType);
    }

    /// <summary>Another one may still stand open when somebody else comes by.</summary>
    [Fact]
    public void Only_the_last_page_links_a_login_and_not_for_ever()
    {
        StartAsGuest();
        string first = Open(), second = Open();
        Assert.Equal(Word.GetSentence(Word.Sentence.Login_Late), Finish(first, "paul"));
        Assert.Equal(Word.GetSentence(Word.Sentence.Login_Done), Finish(second, "paula"));
        Wait(() => Cloud.LoginType.Count == 1);
        string third = Open();
        game.Sleep(TimeSpan.FromMinutes(11));
        Assert.Equal(Word.GetSentence(Word.Sentence.Login_Late), Finish(third, "pauline"));

        string Open()
        {
            string page = "";
            App.World.Input.Browse = one => page = one;
            Cloud.StartSocialLink(Cloud.Login.Mage, () => { });
            Wait(() => page != "");
            return page;
        }

        string Finish(string page, string name)
        {
            Browser(name);
            App.World.Input.Browse!(page);
            Wait(() => browsed.IsCompleted);
            return browsed.Result;
        }
    }

    /// <summary>The server has his save, and the power goes before he hears so; or he plays on first. There was never another device.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Who_has_lost_only_an_answer_reads_of_no_other_adventure(bool playsOn)
    {
        StartAsGuest();
        Win(7100);
        Cloud.SaveData(false, () => { });
        Wait(() => Record.Contains("7100"));
        Service.Carrier = new Leak("/v1/save", heard: true);
        PlayOn(7200);
        Cloud.SaveData(false, () => { });
        Wait(() => Record.Contains("7200"));
        if (playsOn) PlayOn(7300);
        Data.Settle();
        Cloud.CloudStart = false;
        Service.Carrier = Service.Line();
        Sit(home);
        Start();
        game.Run(seconds: 1);
        Assert.Equal((playsOn ? 7300 : 7200, true), (Dia, game.Find("Notice") == null));

        void PlayOn(int dia)
        {
            Data.OnlinePlayTime += 1000;
            TimeManager.ActiveTime(); // the clock counts on from there
            Dia = dia;
            Data.SaveLocalData();
        }
    }

    /// <summary>The clock and the file's saves go on, nothing bars the screen, and all of it is told later.</summary>
    [Fact]
    public void A_player_does_not_notice_a_server_that_comes_and_goes()
    {
        string id = Guid.NewGuid().ToString("N");
        new Friend(server, id[..8] + Guid.NewGuid().ToString("N")[8..]).SignIn(); // has the name that he would have had at first
        Storage.Secrets.Set("Player", id);
        Start();
        game.Click("Start").Run(seconds: 5);
        new Friend(server).SignIn().Ask<Wire.Name, Wire.Free>(new("Berta", false));
        server.Kill();
        try
        {
            var begun = TimeManager.ServerTime;
            Cloud.SetSaveTime(0);
            for (int second = 0; second < 180; second++)
            {
                game.Run(seconds: 1);
                Thread.Sleep(2);
                Assert.False(Popup.IsBlocked || Popup.IsActive);
            }
            Assert.Equal(180, (TimeManager.ServerTime - begun).TotalSeconds, 1.0);
            Assert.False(Service.IsConnected);
            Dia = 3099;
            Cloud.NameCheck("Berta", () => { }, _ => { });
            game.Run(seconds: 1).Click(game.Find("Question")!.Find<Control>("Yes")!).Run(seconds: 2);
            Assert.Equal("Berta", Cloud.NickName);
        }
        finally { server.Start(); }
        TimeManager.EndDelayTime(TimeManager.DelayType.TimeCheck);
        Wait(() => Service.IsConnected && Record.Contains("3099"));
        Wait(() => Cloud.NickName != "Berta" && Item.GetItemCount(Item.Name.NameChangeTicket) == 1); // somebody was quicker: he may choose again
        Assert.True(Cloud.IsCloud);
        Assert.Equal(new Friend(server) { Token = Cloud.Token }.Ask<Wire.Renew, Wire.Welcome>(new(1, "English")).Name, Cloud.NickName);
    }

    /// <summary>Another call has found it silent meanwhile. Told that his save is there, he would read later that two adventures have parted.</summary>
    [Fact]
    public void What_the_server_was_asked_is_answered_by_nobody_else()
    {
        StartAsGuest();
        game.Click("Start").Run(seconds: 2);
        Wait(() => Data.GetAfter(Cloud.Uid) > 0);
        var leak = new Leak("/v1/save");
        Service.Carrier = leak;
        Cloud.SetSaveTime(0);
        Wait(() => leak.Lost > 0);
        Service.IsConnected = false;
        game.Run(seconds: 3);
        Assert.NotEqual(0, Data.GetAfter(Cloud.Uid));
    }

    /// <summary>What the server calls him until it has heard of it doesn't count.</summary>
    [Fact]
    public void A_name_that_was_chosen_without_the_server_stays()
    {
        StartAsGuest();
        game.Click("Start").Run(seconds: 5);
        Service.IsConnected = false;
        Cloud.NameCheck("Otto", () => { }, _ => { });
        game.Run(seconds: 1).Click(game.Find("Question")!.Find<Control>("Yes")!).Run(seconds: 1);
        TimeManager.EndDelayTime(TimeManager.DelayType.TimeCheck);
        Wait(() => server.Ask($"select name from players where id = '{Cloud.Uid}'")[0] == "Otto");
        Assert.Equal("Otto", Cloud.NickName);
    }

    /// <summary>Only the server still knows what he was called.</summary>
    [Fact]
    public void A_guest_who_comes_back_without_the_server_has_a_name_and_not_the_last_one_s()
    {
        Join("nora");
        var guest = Guest();
        LogOut();
        Runs = null;
        Sit(home);
        StartAsGuest();
        Assert.Equal((guest.Id, Wire.Name.First(guest.Id)), (Cloud.Uid, Cloud.NickName));
    }

    /// <summary>Somebody has played alone so far; then he starts a server beside his game.</summary>
    [Fact]
    public void A_server_that_starts_later_is_found_and_takes_over_the_adventure()
    {
        Runs = null;
        game.Login().Click("Start").Run(seconds: 2);
        Dia = 5011;
        string player = Cloud.Uid;
        Runs = server.Url;
        TimeManager.EndDelayTime(TimeManager.DelayType.TimeCheck);
        Wait(() => Service.IsConnected && server.Records(player).Any(record => record.Contains("5011")));
        Assert.Equal(player, Cloud.Uid);
    }

    [Fact]
    public void Who_signs_in_elsewhere_ends_the_game_here()
    {
        StartAsGuest();
        game.Click("Start").Run(seconds: 2);
        Wait(() => server.Records(Cloud.Uid).Count > 0);
        new Friend(server, Cloud.Uid, Storage.Secrets.Get("Key", "")).SignIn();
        TimeManager.EndDelayTime(TimeManager.DelayType.TimeCheck);
        WaitFor("Text");
        Assert.Equal(Word.GetSentence(Word.Sentence.Exit_MultiAccount), Text);
    }

    /// <summary>He reads it on his plate, and talks with those there.</summary>
    [Fact]
    public void Where_somebody_belongs_is_the_server_s_word()
    {
        StartAsGuest();
        server.Ask($"update players set land = 'Korea', channel = '07' where id = '{Cloud.Uid}'");
        server.Desk("role", Cloud.Uid, "Player"); // he has to sign in again
        TimeManager.EndDelayTime(TimeManager.DelayType.TimeCheck);
        Wait(() => Data.AccountChannel == 6);
        Assert.True(Cloud.IsKorea);
    }

    /// <summary>A call from before comes to the server between a new sign-in and its answer.</summary>
    sealed class Overtaken() : DelegatingHandler(Service.Line())
    {
        readonly TaskCompletionSource signedIn = new(), refused = new();
        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end)
        {
            string path = request.RequestUri!.AbsolutePath;
            if (path == "/v1/mails") await signedIn.Task.WaitAsync(end);
            var answer = await base.SendAsync(request, end);
            if (path == "/v1/mails") refused.TrySetResult();
            if (path != "/v1/sign-in") return answer;
            signedIn.TrySetResult();
            await refused.Task.WaitAsync(end);
            await Task.Delay(200, end);
            return answer;
        }
    }

    /// <summary>The operator puts an older save of his back: the next one leads him to the title.</summary>
    void Restore()
    {
        game.Click("Start").Run(seconds: 2);
        Wait(() => Record != "");
        server.Sleep(Cloud.Uid);
        Cloud.SetSaveTime(0);
        Wait(() => server.Records(Cloud.Uid).Count > 1);
        server.Desk("restore", Cloud.Uid, server.Desk("saves", Cloud.Uid).Split(' ')[0]);
    }

    [Fact]
    public void Nobody_is_sent_away_by_his_own_new_sign_in()
    {
        StartAsGuest();
        Restore();
        Service.Carrier = new Overtaken();
        Cloud.Ask(false, new Wire.Mails(), _ => { }, _ => { });
        Cloud.SetSaveTime(0);
        Wait(() => Load.gameUI == null);
        game.Title();
        Wait(() => game.Find("Start") != null || game.Find("Text") != null);
        Assert.NotNull(game.Find("Start"));
    }

    /// <summary>First he proves who he is; then nothing of him is left, here or there.</summary>
    [Fact]
    public void A_removed_player_is_gone_everywhere()
    {
        StartAsGuest();
        Link("bert");
        string bert = Cloud.Uid;
        game.Click("Start").Run(seconds: 2);
        Wait(() => server.Records(bert).Count > 0);
        Browser("bert");
        Cloud.StartRemoveAccount();
        WaitFor("Text");
        Assert.Equal(Word.GetSentence(Word.Sentence.Exit_RemoveAccount), Text);
        Assert.Empty(game.Told);
        Assert.Empty(server.Records(bert));
        Assert.DoesNotContain(Directory.GetFiles(Storage.Folder), file => Path.GetFileName(file).StartsWith("player") || file.Contains(bert));
    }

    /// <summary>He asks for it, and does it on another computer. Here the guest plays on who had made room, and the page is still open.</summary>
    [Fact]
    public void A_page_that_was_to_remove_one_removes_nobody_else()
    {
        string page = "";
        Join("xaver");
        var guest = Guest();
        App.World.Input.Browse = one => page = one;
        Cloud.StartRemoveAccount();
        Wait(() => page != "");
        Remove();
        StartAsGuest();
        Browser("xaver");
        App.World.Input.Browse!(page);
        Linger();
        Assert.Equal((guest.Id, true), (Cloud.Uid, Cloud.IsCloud));
    }

    /// <summary>Nothing is removed then, and he reads why.</summary>
    [Fact]
    public void Nobody_is_removed_by_another_s_login()
    {
        string player = Join("xenia");
        Browser("xerxes");
        Cloud.StartRemoveAccount();
        Wait(() => game.Says(Word.GetSentence(Word.Sentence.Popup_RemoveOtherLogin)));
        Assert.Equal((player, true), (Cloud.Uid, Cloud.IsCloud));
    }

    /// <summary>Somebody who may not play any more logs in where a guest does: at the title, or in the middle of the guest's game.</summary>
    [Theory, InlineData("boris", false), InlineData("bodo", true)]
    public void A_blocked_login_keeps_no_guest_out(string name, bool plays)
    {
        string boris = Join(name);
        LogOut();
        server.Desk("block", boris, "rude");
        Sit(home);
        StartAsGuest();
        string guest = Cloud.Uid;
        if (!plays)
        {
            Storage.Secrets.Set("SignedOut", true);
            Sit(home);
            game.Title();
            WaitFor("Guest");
        }
        game.Run(seconds: .6);
        Browser(name);
        if (plays)
        {
            Cloud.StartSocialLink(Cloud.Login.Mage, () => { });
            WaitFor("Question");
            game.Run(seconds: .3).Click(game.Find("Question")!.Find<Control>("Yes")!);
        }
        else game.Click(game.Find("Ways")!.Find<Control>("Mage")!);
        WaitFor("Text");
        Assert.Equal(Word.GetSplitDis(Word.Sentence.Exit_BlockAccount, "rude"), Text);
        Sit(home);
        if (plays) Start(); else StartAsGuest();
        Assert.Equal(guest, Cloud.Uid);
    }

    /// <summary>Here the game has slept meanwhile.</summary>
    [Fact]
    public void Who_plays_elsewhere_can_still_sign_out_here()
    {
        Join("hedwig");
        new Friend(server, Cloud.Uid, Storage.Secrets.Get("Key", "")).SignIn();
        LogOut();
        Sit(home);
        game.Title();
        WaitFor("Guest");
        Assert.False(Cloud.CloudStart);
    }

    /// <summary>A proxy lets calls through, but not who asks.</summary>
    sealed class Deaf() : DelegatingHandler(Service.Line())
    {
        public volatile int SignIns;
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end)
        {
            if (request.RequestUri!.AbsolutePath == "/v1/sign-in") SignIns++;
            request.Headers.Authorization = null;
            return base.SendAsync(request, end);
        }
    }

    [Fact]
    public void Whose_token_is_lost_on_the_way_does_not_sign_in_for_ever()
    {
        var deaf = new Deaf();
        Service.Carrier = deaf;
        game.Title();
        WaitFor("Guest");
        Enter();
        WaitFor("Start");
        int frames = 0;
        Wait(() => ++frames > 1000);
        Assert.InRange(deaf.SignIns, 2, 5); // once more for each thing that is asked
        Assert.False(Popup.IsBlocked);
    }

    sealed class Ear(List<string> heard) : HttpMessageHandler
    {
        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end)
        {
            string record = (await request.Content!.ReadFromJsonAsync<Wire.Save>(end))!.Record;
            lock (heard) heard.Add(record);
            return new() { Content = JsonContent.Create(new Wire.Saved(1)) };
        }
    }

    /// <summary>Of two from the same second the server keeps the one that comes last.</summary>
    [Fact]
    public void Saves_arrive_in_their_order_on_a_busy_machine()
    {
        StartAsGuest();
        var heard = new List<string>();
        Service.Carrier = new Ear(heard);
        string[] all = [.. Enumerable.Range(0, 500).Select(number => $"{number}")];
        foreach (string record in all)
        {
            for (int i = 0; i < 10; i++) Task.Run(() => Thread.SpinWait(2000));
            Service.Far(new Wire.Save(0, record), _ => { }, _ => { });
        }
        SpinWait.SpinUntil(() => { lock (heard) return heard.Count == all.Length; }, 60_000);
        Assert.Equal(all, heard);
    }

    /// <summary>Whoever comes after him gets neither his account nor a copy of it; and he finds all of it, also what the server hasn't heard.</summary>
    [Theory]
    [InlineData("fred", false, false)]
    [InlineData("frida", true, false)]
    [InlineData("fritz", true, true)]
    public void Who_signs_out_is_forgotten_whatever_the_server_says(string name, bool alone, bool returns)
    {
        string fred = Join(name);
        server.Kill();
        try
        {
            if (alone) StartAlone();
            else
            {
                TimeManager.EndDelayTime(TimeManager.DelayType.TimeCheck);
                Wait(() => !Service.IsConnected);
            }
            Win(6200);
            if (returns)
            {
                server.Start();
                TimeManager.EndDelayTime(TimeManager.DelayType.TimeCheck);
                Wait(() => Cloud.LoginType.Count == 1);
            }
            string[] told = [.. game.Told];
            LogOut();
            Assert.Equal(told, game.Told);
            Assert.Equal(Word.GetSentence(returns ? Word.Sentence.Exit_Logout : Word.Sentence.Exit_LogoutUnheard), Text);
        }
        finally { if (!returns) server.Start(); }
        Sit(home);
        StartAsGuest();
        Assert.True(Cloud.Uid != fred && Dia < 6000);

        LogOut();
        Sit(home);
        StartWith(name);
        Assert.Equal((fred, 6200), (Cloud.Uid, Dia));
    }

    /// <summary>All of it lies on the server, and an empty one in its place would look like a loss.</summary>
    [Fact]
    public void Whose_login_meets_a_bad_line_begins_no_new_adventure()
    {
        string ruth = Join("ruth");
        Elsewhere(() =>
        {
            game.Title();
            WaitFor("Guest");
            Service.Carrier = new Leak("/v1/sign-in");
            LogIn("ruth");
            Wait(() => game.Says(Word.GetSplitDis(Word.Sentence.Popup_FailServer, (int)Wire.Code.Lost)));
            Service.Carrier = Service.Line();
            LogIn("ruth");
            WaitFor("Start");
            Assert.Equal((ruth, 6100), (Cloud.Uid, Dia));
        });
    }

    /// <summary>The guest has made room for him, and would never play here again.</summary>
    [Fact]
    public void Who_is_blocked_bars_the_way_only_once()
    {
        Join("rolf");
        var guest = Guest();
        server.Desk("block", Cloud.Uid, "rude");
        Sit(home);
        game.Title();
        WaitFor("Text");
        Sit(home);
        StartAsGuest();
        Assert.Equal(guest.Id, Cloud.Uid);
    }

    /// <summary>Nobody knows any more who played here. Whoever logs in then has lost nothing.</summary>
    [Fact]
    public void A_new_beginning_without_a_name_replaces_no_login_s_adventure()
    {
        string rudi = Join("rudi"), secrets = Path.Combine(home, "secrets.store");
        Cloud.SetSaveTime(0);
        Wait(() => Record.Contains("6100"));
        CloseWindow();
        Storage.Use(Path.Combine(home, "elsewhere"));
        File.Delete(secrets);
        Directory.CreateDirectory(secrets); // nobody can read that
        Storage.Use(home);
        game.Restart();
        game.Title();
        WaitFor("Text");
        Directory.Delete(secrets);
        game.Run(seconds: .6).Click("No").Run(seconds: .6).Click(game.Find("Question")!.Find<Control>("Yes")!).Run(seconds: .6);
        StartWith("rudi");
        Assert.Equal((rudi, 6100), (Cloud.Uid, Dia));
    }

    /// <summary>Only the server can believe his proof. Without it nothing may be lost here, or wait to throw him out elsewhere.</summary>
    [Theory]
    [InlineData("gerd", false)]
    [InlineData("gerda", true)]
    public void Who_is_linked_can_not_be_removed_while_the_server_is_silent(string name, bool alone)
    {
        string gerd = Join(name);
        server.Kill();
        try
        {
            if (alone) StartAlone();
            Browser(name);
            Cloud.StartRemoveAccount();
            Wait(() => game.Says(Word.GetSentence(Word.Sentence.Popup_RemoveNeedsServer)));
            Assert.Equal((gerd, 6100, true), (Cloud.Uid, Dia, Cloud.IsCloud));
        }
        finally { server.Start(); }
        // an older build has promised it to him
        Storage.Secrets.Set("Gone", $"{gerd}:{Storage.Secrets.Get("Key", "")}");
        Sit(home);
        Start();
        Wait(() => Storage.Secrets.Get("Gone", "") == "");
        Assert.NotEmpty(server.Records(gerd));
    }

    /// <summary>Else only a new adventure would be offered, without a word, until the next start.</summary>
    [Theory, InlineData("gesa", false), InlineData("gero", true)]
    public void Who_has_signed_out_and_meets_a_silent_server_can_ask_it_again(string name, bool beside)
    {
        string player = Join(name);
        LogOut();
        server.Kill();
        if (beside) Runs = null; // it has taken its note along
        try
        {
            Sit(home);
            game.Title();
            WaitFor("Guest");
            Assert.True(game.Says(Word.GetSplitDis(Word.Sentence.Popup_FailServer, (int)Wire.Code.Lost)));
        }
        finally { server.Start(); }
        Runs = server.Url;
        game.Run(seconds: .6).Click("Retry");
        Wait(() => game.Find("Ways")!.Find<Control>("Mage") != null);
        LogIn(name);
        WaitFor("Start");
        Assert.Equal((player, 6100), (Cloud.Uid, Dia));
    }

    [Fact]
    public void Nobody_is_led_to_a_page_that_is_not_there()
    {
        StartAsGuest();
        server.Kill();
        try
        {
            App.World.Input.Browse = page => Assert.Fail(page);
            Cloud.StartSocialLink(Cloud.Login.Mage, () => { });
            Wait(() => game.Says(Word.GetSplitDis(Word.Sentence.Popup_FailServer, (int)Wire.Code.Lost)));
        }
        finally { server.Start(); }
    }

    /// <summary>Asked once more, the server knows nobody by that name: then she is gone.</summary>
    [Fact]
    public void A_removal_whose_answer_was_lost_is_one()
    {
        Join("zita");
        Browser("zita");
        Service.Carrier = new Leak("/v1/remove", heard: true);
        Cloud.StartRemoveAccount();
        WaitFor("Text");
        Assert.Equal(Word.GetSentence(Word.Sentence.Exit_RemoveAccount), Text);
        Assert.DoesNotContain(Directory.GetFiles(Storage.Folder), file => Path.GetFileName(file).StartsWith("player"));
    }

    /// <summary>His last save is still on its way, and nothing may bring him back, here or there.</summary>
    [Fact]
    public void Who_is_removed_while_he_is_saved_is_gone()
    {
        StartAsGuest();
        game.Click("Start").Run(seconds: 3);
        string guest = Cloud.Uid;
        var saves = new Held("/v1/save", heard: true);
        Service.Carrier = saves;
        Cloud.SetSaveTime(0);
        Wait(() => saves.Waits);
        Cloud.StartRemoveAccount();
        WaitFor("Text");
        Wait(() => Storage.Secrets.Get("Gone", "") == "");
        saves.Free();
        Linger();
        Assert.Empty(server.Records(guest));
        Assert.DoesNotContain(Directory.GetFiles(Storage.Folder), file => Path.GetFileName(file).StartsWith("player") || file.Contains(guest));
    }

    /// <summary>The server has heard it, and nothing here may bring him back: neither the pause nor the answer to his last save.</summary>
    [Fact]
    public void Who_is_removed_as_a_pause_begins_is_gone()
    {
        string zora = Join("zora");
        Held removes = new("/v1/remove"), saves = new("/v1/save", heard: true);
        Service.Carrier = removes;
        Browser("zora");
        Cloud.StartRemoveAccount();
        Wait(() => removes.Waits);
        Service.Carrier = saves;
        Cloud.GoCheck();
        Wait(() => saves.Waits);
        removes.Free();
        Wait(() => game.Find("Text") != null && Text == Word.GetSentence(Word.Sentence.Exit_RemoveAccount));
        saves.Free();
        Linger();
        Assert.DoesNotContain(Directory.GetFiles(Storage.Folder), file => Path.GetFileName(file).StartsWith("player") || file.Contains(zora));
    }

    /// <summary>The first sign-in comes to the server only when somebody is removed, just before that.</summary>
    sealed class Late() : DelegatingHandler(Service.Line())
    {
        readonly TaskCompletionSource free = new(), came = new();
        int asked;
        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end)
        {
            string path = request.RequestUri!.AbsolutePath;
            bool first = path == "/v1/sign-in" && Interlocked.Increment(ref asked) == 1;
            if (first) await free.Task;
            if (path == "/v1/remove") { free.TrySetResult(); await came.Task; }
            var answer = await base.SendAsync(request, end);
            if (first) came.TrySetResult();
            return answer;
        }
    }

    /// <summary>He was told that his account is deleted. A sign-in of the last run that comes late takes the next one's token, and he would be forgotten here and kept there.</summary>
    [Fact]
    public void A_removal_waits_for_the_next_start_when_a_late_sign_in_comes_between()
    {
        StartAsGuest();
        Win(7100);
        string guest = Cloud.Uid;
        Service.Carrier = new Late();
        Cloud.StartRemoveAccount();
        Sit(home);
        StartAsGuest();
        Linger();
        Sit(home);
        game.Title();
        Wait(() => server.Ask($"select id from players where id = '{guest}' and removed is not null").Count == 1);
    }

    /// <summary>He closes the window before the server has answered, or it was silent anyway.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void A_removed_guest_leaves_the_next_one_nothing(bool silent)
    {
        StartAsGuest();
        Win(7100);
        string guest = Cloud.Uid;
        var (leak, held) = (new Leak("/v1/remove"), new Held("/v1/remove", heard: true));
        Service.Carrier = silent ? leak : held;
        Cloud.StartRemoveAccount();
        Wait(() => held.Waits || leak.Lost > 0);
        if (silent) Linger();
        Sit(home);
        Service.Carrier = Service.Line();
        StartAsGuest();
        Assert.True(Cloud.Uid != guest && Dia < 7000);
        Wait(() => server.Ask($"select id from players where id = '{guest}' and removed is not null").Count == 1);
    }

    /// <summary>A newer build, the operator's word, or maintenance: said in the middle of a game, and nothing of it is lost.</summary>
    [Fact]
    public void Maintenance_takes_the_last_save()
    {
        StartAsGuest();
        game.Click("Start").Run(seconds: 2);
        Dia = 4100;
        // it brings an update, but first of all it is a pause
        Set(("LeastBuild", $"{Data.AppVersion}"), ("NextBuild", "on"), ("ClosedFrom", $"{DateTime.UtcNow.AddMinutes(-1):u}"), ("ClosedTo", $"{DateTime.UtcNow.AddHours(1):u}"));
        try
        {
            TimeManager.ServerTime -= TimeSpan.FromHours(1); // the computer has slept since before it
            TimeManager.EndDelayTime(TimeManager.DelayType.TimeCheck);
            WaitFor("Text");
            Assert.StartsWith(Word.GetSentence(Word.Sentence.Exit_ServerCheck), Text);
            Wait(() => Record.Contains("4100"));
        }
        finally { Set(("LeastBuild", "0"), ("NextBuild", "off"), ("ClosedFrom", ""), ("ClosedTo", "")); }
    }

    /// <summary>It is reviewed before players have it. From the pause on that brings it to them, it is as good as published.</summary>
    [Theory, InlineData(1, 1, "off", true), InlineData(1, 0, "off", false), InlineData(1, 1, "on", false), InlineData(0, 1, "off", false)]
    public void A_build_that_players_do_not_have_yet_gets_in_while_it_is_closed(int least, int ahead, string next, bool enters)
    {
        Set(("LeastBuild", $"{Data.AppVersion - least}"), ("NewestBuild", $"{Data.AppVersion - ahead}"), ("NextBuild", next),
            ("ClosedFrom", $"{DateTime.UtcNow.AddMinutes(-1):u}"), ("ClosedTo", $"{DateTime.UtcNow.AddHours(1):u}"));
        try
        {
            if (enters)
            {
                StartAsGuest();
                game.Click("Start").Run(seconds: 5);
                TimeManager.EndDelayTime(TimeManager.DelayType.TimeCheck);
                game.Run(seconds: 5);
                Assert.True(Cloud.IsCloud && Service.IsConnected);
            }
            else
            {
                game.Title();
                WaitFor("Text");
                Assert.StartsWith(Word.GetSentence(Word.Sentence.Exit_ServerCheck), Text);
            }
        }
        finally { Set(("LeastBuild", "0"), ("NewestBuild", "0"), ("NextBuild", "off"), ("ClosedFrom", ""), ("ClosedTo", "")); }
    }

    [Fact]
    public void A_tester_who_is_led_to_the_title_gets_in_again_while_it_is_closed()
    {
        StartAsGuest();
        server.Desk("role", Cloud.Uid, "Tester");
        Restore();
        TimeManager.EndDelayTime(TimeManager.DelayType.TimeCheck);
        Wait(() => Cloud.IsAdmin);
        Set(("ClosedFrom", $"{DateTime.UtcNow.AddMinutes(-1):u}"), ("ClosedTo", $"{DateTime.UtcNow.AddHours(1):u}"));
        try
        {
            Cloud.SetSaveTime(0);
            Wait(() => Load.gameUI == null);
            game.Title();
            Wait(() => game.Find("Start") != null || game.Find("Text") != null);
            Assert.NotNull(game.Find("Start"));
        }
        finally { Set(("ClosedFrom", ""), ("ClosedTo", "")); }
    }

    /// <summary>In a hurry nobody knows how long it will take, and the end of the last pause may still stand there.</summary>
    [Theory, InlineData(""), InlineData("2026-01-01T00:00Z")]
    public void A_pause_without_an_end_is_one(string to)
    {
        Set(("ClosedTo", to), ("ClosedFrom", $"{DateTime.UtcNow.AddMinutes(-1):u}"));
        try
        {
            game.Title();
            WaitFor("Text");
            Assert.EndsWith(" ~ ", Text);
        }
        finally { Set(("ClosedFrom", ""), ("ClosedTo", "")); }
    }

    [Fact]
    public void A_pause_that_is_called_off_is_none()
    {
        Set(("ClosedTo", $"{DateTime.UtcNow.AddHours(1):u}")); // its end still stands there
        try { StartAsGuest(); }
        finally { Set(("ClosedTo", "")); }
    }

    /// <summary>Without its end it would begin once more, at once; and all would be sent to an update that isn't there yet.</summary>
    [Theory, InlineData("ClosedTo", ""), InlineData("NextBuild", "on")]
    public void A_pause_that_is_over_stays_so(string setting, string to)
    {
        Set(("ClosedFrom", "2026-01-01T00:00Z"), ("ClosedTo", "2026-01-02T00:00Z"));
        try { Assert.Contains("First set ClosedFrom", Assert.ThrowsAny<Exception>(() => server.Desk("set", setting, to)).Message); }
        finally { Set(("NextBuild", "off"), ("ClosedFrom", ""), ("ClosedTo", "")); }
    }

    /// <summary>Else whoever has it would pass for a reviewer, see all at once, and have no guide any more.</summary>
    [Fact]
    public void The_next_pause_waits_until_the_last_one_s_update_is_written_down()
    {
        Set(("NextBuild", "on"), ("ClosedFrom", "2026-01-01T00:00Z"), ("ClosedTo", "2026-01-02T00:00Z"));
        try
        {
            Assert.Contains("First raise NewestBuild", Assert.ThrowsAny<Exception>(() => server.Desk("set", "ClosedFrom", "2099-01-01T00:00Z")).Message);
            server.Desk("set", "ClosedFrom", "2026-01-03T00:00Z"); // in an emergency nobody has to wait
        }
        finally { Set(("NextBuild", "off"), ("ClosedFrom", ""), ("ClosedTo", "")); }
    }

    /// <summary>There a pause without an end closed nothing, and nobody has called it off. The update that came with it still counts.</summary>
    [Theory, InlineData(""), InlineData("2025-12-31T00:00Z")]
    public void A_server_of_an_older_build_is_open_after_its_update(string to)
    {
        using var old = new OwnServer();
        old.Desk("set", "NextBuild", "on");
        old.Desk("set", "ClosedTo", to);
        old.Desk("set", "ClosedFrom", "2026-01-01T00:00Z");
        old.Stop();
        old.Age();
        old.Start();
        var state = new Friend(old).Ask<Wire.Status, Wire.ServerState>(new());
        Assert.Equal((true, 1), (state.ClosedTo < DateTime.UtcNow, state.LeastBuild));
    }

    /// <summary>Only reviewers see all at once; whoever practises purchases with the others has his story and his guide.</summary>
    [Fact]
    public void Practice_purchases_for_everybody_end_nobody_s_guide()
    {
        Set(("LeastBuild", $"{Data.AppVersion - 1}"), ("StoreTest", "on"));
        try
        {
            StartAsGuest();
            Assert.Equal((true, false, 0), (Cloud.StoreTest, Data.IsStart, Data.TutorialIndex));
        }
        finally { Set(("LeastBuild", "0"), ("StoreTest", "off")); }
    }

    /// <summary>What is set last is heard last, as the server looks for news only now and then.</summary>
    void Set(params (string Name, string Value)[] choices)
    {
        string last = $"{Guid.NewGuid()}";
        foreach (var (name, value) in choices.Append(("Entrance", $"lrlrlrlrlrlr {last}"))) server.Desk("set", name, value);
        Assert.True(SpinWait.SpinUntil(() => { Thread.Sleep(50); return Wire.Entrance.Read(new Friend(server).Ask<Wire.Status, Wire.ServerState>(new()).Entrance)?.Takes(last) == true; }, 60_000));
    }
}
