using System.Diagnostics;
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Text;
using Wire;

namespace Tests.Online;

/// <summary>What must hold of the server whatever it stores its players in.</summary>
public abstract class ServerTests(OwnServer server)
{
    Friend New() => new Friend(server).SignIn();
    static Save Played(long after, long seconds, string more = "") => new(after, $$"""{"OnlinePlayTime":{{seconds}},"Rate":5.0{{more}}}""");

    [Fact]
    public void Of_two_saves_that_parted_the_longer_one_goes_on_and_both_are_kept()
    {
        var one = New();
        long version = one.Ask<Save, Saved>(Played(0, 100)).Version;
        // the answer got lost: the same game sends again
        Assert.Equal(version + 1, one.Ask<Save, Saved>(Played(0, 110)).Version);
        // but a shorter one, such as from a copy of its folder, takes no longer one's place
        Assert.Equal(Code.AnotherSaveIsAhead, one.Refused<Save, Saved>(Played(0, 90)).Code);

        var other = new Friend(server, one.Id, one.Key).SignIn();
        Assert.Equal(Code.SignedInElsewhere, one.Refused<Renew, Welcome>(new(1, "English")).Code);
        var ahead = other.Refused<Save, Saved>(Played(0, 400));
        Assert.Equal((Code.AnotherSaveIsAhead, version + 1, 110, false), (ahead.Code, ahead.Version, ahead.Played, ahead.Must));
        long last = other.Ask<Save, Saved>(Played(ahead.Version!.Value, 400)).Version;
        Assert.Equal((last, Played(0, 400).Record), other.Ask<Load, Stored>(new()) is var now ? (now.Version, now.Text!) : default);

        // the operator brings the shorter one back, and it wins
        var kept = server.Desk("saves", one.Id).Split('\n').First(line => line.Contains("played 00:01:50")).Split(' ')[0];
        server.Desk("restore", one.Id, kept);
        Assert.True(other.Refused<Save, Saved>(Played(last, 500)).Must);
        Assert.Contains("110", other.Ask<Load, Stored>(new()).Text);
    }

    /// <summary>Many systems name a proxy for everything, and it would look for `./serve` on its own machine.</summary>
    [Fact]
    public void No_proxy_is_asked_for_this_machine()
    {
        var usual = HttpClient.DefaultProxy;
        HttpClient.DefaultProxy = new WebProxy("http://127.0.0.1:9");
        try { New(); }
        finally { HttpClient.DefaultProxy = usual; }
    }

    /// <summary>That of the game; who comes otherwise reads what his browser speaks.</summary>
    [Theory, InlineData("&language=de-DE", "Dein Abenteuer"), InlineData("", "Ton aventure")]
    public async Task The_login_page_speaks_the_player_s_language(string game, string title)
    {
        using var browser = new HttpClient { DefaultRequestHeaders = { { "Accept-Language", "fr" } } };
        Assert.Contains($"<h1>{title}</h1>", await browser.GetStringAsync($"{server.Url}/login/Mage?port=4000&challenge={new string('x', 43)}{game}"));
    }

    /// <summary>Else it gathers some thousand letters first, and the chat behind it stays silent.</summary>
    [Fact]
    public async Task A_proxy_is_told_to_pass_on_at_once_what_the_server_says()
    {
        using var request = new HttpRequestMessage(HttpMethod.Get, server.Url + "/v1/events") { Headers = { Authorization = new("Bearer", New().Token) } };
        using var answer = await server.Http.SendAsync(request, HttpCompletionOption.ResponseHeadersRead);
        Assert.Equal(["no"], answer.Headers.GetValues("X-Accel-Buffering"));
    }

    [Fact]
    public void A_save_on_its_way_leaves_nothing_of_whoever_is_removed()
    {
        for (int i = 0; i < 30; i++)
        {
            var one = new Friend(server).SignIn();
            Parallel.Invoke(() => one.Ask<Remove, Done>(new()), () =>
            {
                try { one.Ask<Save, Saved>(new(0, "{}")); }
                catch (Refused) { }
            });
            Assert.Empty(server.Records(one.Id));
        }
    }

    [Fact]
    public void The_last_record_of_each_day_is_kept()
    {
        var one = New();
        long version = 0;
        foreach (int played in (int[])[100, 110, 120, 130])
        {
            version = one.Ask<Save, Saved>(Played(version, played)).Version;
            if (played == 110) server.Sleep(one.Id);
        }
        Assert.Equal([Played(0, 110).Record, Played(0, 130).Record], server.Records(one.Id).Order());
    }

    [Fact]
    public void A_gift_arrives_once_whatever_gets_lost()
    {
        var one = New();
        server.Desk("mail", "Hello", "Dia=500", "--to", one.Id);
        string code = "C" + one.Id[..8];
        server.Desk("coupon", code, "Gold=5");
        var mail = one.Ask<Mails, Inbox>(new()).Mails.Single(m => m.Titles["English"] == "Hello");

        var first = one.Ask<Claim, Gifts>(new([mail.Id], 0)).List;
        Assert.Equal([("Dia", 500)], first.Single().Items.Select(item => (item.Key, item.Value)));
        server.Kill();
        server.Start();
        Assert.Equal(first.Single().Number, one.Ask<Claim, Gifts>(new([mail.Id], 0)).List.Single().Number);
        Assert.Empty(one.Ask<Claim, Gifts>(new([mail.Id], first.Single().Number)).List);
        Assert.DoesNotContain(one.Ask<Mails, Inbox>(new()).Mails, m => m.Id == mail.Id);

        Assert.Equal(5, one.Ask<Coupon, Gifts>(new(code.ToLower(), 1)).List.Single().Items["Gold"]);
        Assert.Equal(5, one.Ask<Coupon, Gifts>(new(code, 1)).List.Single().Items["Gold"]);
        Assert.Equal(Code.Taken, one.Refused<Coupon, Gifts>(new(code, 2)).Code);
        Assert.Equal(Code.Taken, New().Refused<Coupon, Gifts>(new(code, 0)).Code); // it was for one
    }

    /// <summary>Its disk broke, and it knows nothing of the nine gifts that the player already has.</summary>
    [Fact]
    public void A_server_that_begins_anew_still_gives()
    {
        var one = New();
        server.Desk("mail", "Hello again", "Dia=500", "--to", one.Id);
        var mail = one.Ask<Mails, Inbox>(new()).Mails.Single(m => m.Titles["English"] == "Hello again");
        Assert.Equal(10, one.Ask<Claim, Gifts>(new([mail.Id], 9)).List.Single().Number);
        Assert.Empty(one.Ask<Claim, Gifts>(new([], 10)).List);
    }

    /// <summary>Several servers may have as many clocks, and any of them may be set right.</summary>
    [Fact]
    public void A_letter_to_all_reaches_whoever_is_there_and_nobody_who_comes_later()
    {
        string Read(Friend one) => string.Join(" ", one.Ask<Mails, Inbox>(new()).Mails.Select(mail => mail.Titles["English"]).Where(title => title.StartsWith("ToAll")).Order());
        var early = New();
        server.CameAhead(early.Id);
        server.Desk("mail", "ToAll1", "Dia=5");
        var late = New();
        server.Desk("mail", "ToAll2", "Dia=5");
        Assert.Equal(("ToAll1 ToAll2", "ToAll2"), (Read(early), Read(late)));
    }

    [Fact]
    public void What_has_run_out_is_neither_shown_nor_paid()
    {
        var one = New();
        string code = "O" + one.Id[..8];
        server.Desk("mail", "Bygone", "Dia=500", "--to", one.Id, "--days", "0");
        server.Desk("coupon", code, "Gold=5", "--days", "0");
        Assert.DoesNotContain(one.Ask<Mails, Inbox>(new()).Mails, mail => mail.Titles["English"] == "Bygone");
        Assert.Equal(Code.NotThere, one.Refused<Coupon, Gifts>(new(code, 0)).Code);
    }

    /// <summary>One letter that can't be read would shut everybody's mailbox.</summary>
    [Fact]
    public void Whatever_the_operator_types_harms_nobody()
    {
        var one = New();
        server.Desk("mail", "For ever", "Dia=5", "--to", one.Id, "--days", "99999999");
        Assert.Equal(9999, one.Ask<Mails, Inbox>(new()).Mails.Single(mail => mail.Titles["English"] == "For ever").Until.Year);
        string[][] slips =
        [
            ["mail", "Twice", "Dia=2000000000", "Dia=2000000000"], ["coupon", "U" + one.Id[..8], "Dia=5", "--uses", "0"], ["role", one.Id, "7"], ["set", "ClosedFrom", "10:00"],
            ["set", "Entrance", "open, please"], ["set", "Treasure", """{"exp":100,"gold":-100,"stone":100,"dia":5,"bingo":1,"option":1,"heal":10,"offsetStage":0}"""],
        ];
        Assert.All(slips, words => Assert.ThrowsAny<Exception>(() => server.Desk(words)));
        Assert.Equal(Role.Player, one.Ask<Renew, Welcome>(new(1, "English")).Role);

        one.Ask<Save, Saved>(Played(0, long.MaxValue)); // and a player may claim anything
        Assert.Contains("now", server.Desk("saves", one.Id));
    }

    [Fact]
    public void A_stranger_gets_nothing()
    {
        var one = New();
        one.Ask<Save, Saved>(Played(0, 7));
        Assert.Equal(Code.NoAccount, new Friend(server, one.Id).Refused<SignIn, Welcome>(new(one.Id, new string('k', 43), "", 1, "English")).Code);
        Assert.Equal(Code.NotAllowed, New().Refused<Load, Stored>(new(one.Id)).Code);
        Assert.Equal(Code.SignedInElsewhere, new Friend(server) { Token = one.Id + ".guess" }.Refused<Load, Stored>(new()).Code);
        Assert.Equal(Code.UnknownToken, new Friend(server).Refused<Load, Stored>(new()).Code);

        // whoever finds the key of a computer where he has signed out
        var guest = New();
        guest.Ask<SignOut, Done>(new(guest.Key));
        Assert.Equal(Code.UnknownToken, guest.Refused<Load, Stored>(new()).Code);
        Assert.Equal(Code.NoAccount, guest.Refused<SignIn, Welcome>(new(guest.Id, guest.Key, "", 1, "English")).Code);

        one.Ask<Score, Done>(new("stage", 1999, ""));
        var other = New();
        other.Ask<Block, BlockList>(new(one.Id, "Pest", true));
        one.Ask<Remove, Done>(new());
        Assert.Empty(other.Ask<Renew, Welcome>(new(1, "English")).Blocked);
        Assert.DoesNotContain(New().Ask<Board, Ranking>(new("stage", 50)).Best, place => place.Value == 1999);
        Assert.Equal(Code.NoAccount, one.Refused<Load, Stored>(new()).Code);
        Assert.Equal(Code.NoAccount, one.Refused<SignIn, Welcome>(new(one.Id, one.Key, "", 1, "English")).Code);
    }

    [Fact]
    public void Names_are_taken_once_in_any_letters()
    {
        var (one, other) = (New(), New());
        string name = "N" + one.Id[..6];
        one.Ask<Name, Free>(new(name, false));
        Assert.False(other.Ask<Name, Free>(new(name.ToUpper(), true)).IsFree);
        Assert.Equal(Code.Taken, other.Refused<Name, Free>(new(name.ToUpper(), false)).Code);
        foreach (var bad in new[] { "", "x", "toolong8", "a b", "<b>x", "xGMx", "é1" })
            Assert.Equal(Code.Senseless, other.Refused<Name, Free>(new(bad, false)).Code);
    }

    /// <summary>It is made from his id, and others have the same one.</summary>
    [Fact]
    public void Whose_first_name_is_taken_gets_another()
    {
        var one = New();
        var other = new Friend(server, one.Id[..8] + Guid.NewGuid().ToString("N")[8..]).SignIn();
        string[] names = [.. new[] { one, other }.Select(who => who.Ask<Renew, Welcome>(new(1, "English")).Name)];
        Assert.Equal((Name.First(one.Id), 10), (names[0], names[1].Length));
        Assert.NotEqual(names[0], names[1]);
    }

    [Fact]
    public void A_place_in_the_ranking_only_rises()
    {
        var (first, second) = (New(), New());
        first.Ask<Score, Done>(new("stage", 1500, "a"));
        Thread.Sleep(2); // in one millisecond both would be first
        second.Ask<Score, Done>(new("stage", 1500, "b"));
        first.Ask<Score, Done>(new("stage", 1500, "new coat")); // keeps its place
        Assert.Equal(Code.NotHigher, first.Refused<Score, Done>(new("stage", 3, "")).Code);
        Assert.Equal(Code.Senseless, first.Refused<Score, Done>(new("stage", 2000, "")).Code);
        var board = second.Ask<Board, Ranking>(new("stage", 50));
        Assert.Equal([first.Id, second.Id], board.Best.Where(one => one.Value == 1500).Select(one => one.Player));
        Assert.Equal("new coat", board.Best[0].Extra);
        Assert.Equal(2, board.Own!.Place);

        // the operator doesn't believe him, and his game goes on telling
        server.Desk("unrank", first.Id);
        Assert.Equal(Code.NotHigher, first.Refused<Score, Done>(new("stage", 1600, "")).Code);
        Assert.Null(first.Ask<Board, Ranking>(new("stage", 50)).Own);
        server.Desk("rank", first.Id);
        first.Ask<Score, Done>(new("stage", 1600, ""));
    }

    [Fact]
    public void Damaged_calls_get_nothing_and_stop_nothing()
    {
        var dice = new Random(5);
        var one = New();
        string[] paths = [.. typeof(Format).Assembly.GetTypes().Where(type => type.GetInterfaces().Any(i => i.Name.StartsWith("ICall"))).Select(Format.PathOf)];
        byte[] sound = Encoding.UTF8.GetBytes("""{"player":"x","key":"y","name":"z","build":1,"language":"English","after":0,"record":"{\"a\":1}","mails":["q"],"taken":0,"text":"hi","card":""}""");
        for (int i = 0; i < 600; i++)
        {
            var text = (byte[])sound.Clone();
            for (int hits = dice.Next(1, 9); hits > 0; hits--) text[dice.Next(text.Length)] = (byte)dice.Next(256);
            using var request = new HttpRequestMessage(HttpMethod.Post, server.Url + paths[i % paths.Length]) { Content = new ByteArrayContent(text, 0, dice.Next(text.Length + 1)) };
            if (i % 3 > 0) request.Headers.TryAddWithoutValidation("Authorization", i % 3 == 1 ? "Bearer " + one.Id : "Bearer " + dice.NextInt64());
            using var response = server.Http.Send(request);
            Assert.True((int)response.StatusCode < 500, $"{request.RequestUri} answers {response.StatusCode}");
        }
        Assert.Equal("{\"a\":1}", one.Ask<Save, Saved>(new(0, "{\"a\":1}")).Version == 1 ? one.Ask<Load, Stored>(new()).Text : null);
    }

    [Fact]
    public async Task A_player_has_one_line()
    {
        var one = New();
        using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(15));
        using var first = await one.Listen();
        using var second = await one.Listen();
        await first.ReadToEndAsync(patience.Token); // it ends
        one.Ask<Say, Done>(new("Still there?", ""));
        string? heard;
        do heard = await second.ReadLineAsync(patience.Token); while (heard?.Contains("Still there?") == false);
        Assert.NotNull(heard);
    }

    /// <summary>Neither a game on the line nor half of a call keeps it; and nobody is waited for later who was on the line then.</summary>
    [Theory, InlineData("TERM"), InlineData("HUP")]
    public async Task It_ends_when_it_is_asked_to(string signal)
    {
        var one = New();
        using var line = await one.Listen();
        using var half = new System.Net.Sockets.TcpClient("127.0.0.1", new Uri(server.Url).Port);
        half.Client.Send("POST /v1/status HTTP/1.1\r\nHost:"u8);
        var clock = Stopwatch.StartNew();
        server.Stop(signal);
        double took = clock.Elapsed.TotalSeconds;
        server.Start();
        Assert.True(took < 10, $"it takes {took:0.0} s");
        Assert.False(server.Listens(one.Id));
    }

    [Fact]
    public void Who_can_not_listen_says_so_in_one_line()
    {
        string why = Assert.ThrowsAny<Exception>(() => server.Desk()).Message; // without a word it is a second server at the same place
        Assert.Single(why.TrimEnd().Split('\n'));
        Assert.Contains(server.Url, why);
    }

    [Fact]
    public void A_user_made_for_the_server_needs_no_home_and_nobody_else_reads_its_folder()
    {
        var folder = Directory.CreateTempSubdirectory();
        string mine = Path.Combine(folder.FullName, "server"), file = Path.Combine(folder.FullName, "file");
        File.WriteAllText(file, "");
        Assert.StartsWith("Listening", server.Says(("Folder", mine), ("Player", Path.Combine(file, "Mage")), ("Urls", "http://127.0.0.1:0")));
        if (!OperatingSystem.IsWindows()) Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute, File.GetUnixFileMode(mine));
        folder.Delete(recursive: true);
    }

    /// <summary>What letters can do to a database, or to whoever reads them.</summary>
    [Fact]
    public void Odd_texts_are_answered_wherever_they_stand()
    {
        var one = New();
        var sound = new Dictionary<string, string>
        {
            ["player"] = $"\"{one.Id}\"", ["key"] = $"\"{one.Key}\"", ["name"] = "\"Ann\"", ["language"] = "\"English\"", ["code"] = "\"C\"", ["verifier"] = "\"v\"",
            ["text"] = "\"hi\"", ["record"] = "\"{}\"", ["board"] = "\"stage\"", ["extra"] = "\"\"", ["kind"] = "\"stage\"", ["card"] = "\"\"", ["mails"] = "[]",
            ["build"] = "1", ["after"] = "0", ["value"] = "5", ["top"] = "5", ["taken"] = "0", ["onlyLook"] = "true", ["on"] = "true", ["agree"] = "true", ["atNight"] = "true",
        };
        string Many(string text, int times) => string.Concat(Enumerable.Repeat(text, times));
        string[] odd = ["", @"\u0000", @"a\u0000b", @"\ud800", "' or 1=1 --", Many(@"\""", 1000), Many(@"\ud83d\ude00", 100), Many(@"\u0001", 1000)];
        var failed = new List<string>();
        foreach (var call in typeof(Format).Assembly.GetTypes().Where(type => type.GetInterfaces().Any(i => i.Name.StartsWith("ICall")) && type != typeof(Remove)))
            foreach (string field in call.GetProperties().Where(one => one.PropertyType == typeof(string)).Select(one => one.Name.ToLowerInvariant()))
                foreach (string text in odd)
                {
                    string body = string.Join(",", sound.Select(one => $"\"{one.Key}\":{(one.Key == field ? $"\"{text}\"" : one.Value)}"));
                    using var request = new HttpRequestMessage(HttpMethod.Post, server.Url + Format.PathOf(call)) { Content = new StringContent($"{{{body}}}") };
                    request.Headers.Authorization = new("Bearer", one.Token);
                    using var response = server.Http.Send(request);
                    if ((int)response.StatusCode >= 500) failed.Add($"{call.Name}.{field} {text[..Math.Min(20, text.Length)]}");
                    if (call == typeof(SignIn)) one.SignIn();
                }
        Assert.Empty(failed);
    }
}

public sealed class InFile : OwnHome
{
    public OwnServer Server { get; } = new(null, Generous);
    public override void Dispose() => Server.Dispose();
}

public sealed class InPostgres : OwnHome
{
    readonly OwnPostgres? postgres = OwnPostgres.Exists ? new() : null;
    readonly OwnServer? server;
    /// <summary>One more on the same database.</summary>
    public OwnServer Another() => new(postgres!.Setting, Generous);
    public OwnPostgres Postgres => postgres!;
    public OwnServer Server { get { Assert.SkipWhen(server == null, "PostgreSQL isn't installed"); return server!; } }
    public InPostgres() { if (postgres != null) server = new(postgres.Setting, Generous); }
    public override void Dispose() { server?.Dispose(); postgres?.Dispose(); }
}

public abstract class OwnHome : IDisposable
{
    /// <summary>All friends come from one address.</summary>
    public static readonly (string, string)[] Generous = [("Limits:Accounts", "100000000"), ("Limits:SignIns", "100000000"), ("Limits:Calls", "100000"), ("Limits:Lines", "100000"), ("Limits:Rooms", "100000"), ("Limits:Coupons", "100000")];
    public abstract void Dispose();
}

/// <summary>Nobody notices which of them he talks to.</summary>
public sealed class TwoServersTests(InPostgres home) : IClassFixture<InPostgres>
{
    [Fact]
    public void A_database_that_was_away_is_found_again()
    {
        var one = new Friend(home.Server).SignIn();
        home.Postgres.Stop();
        try
        {
            using var request = new HttpRequestMessage(HttpMethod.Post, home.Server.Url + "/v1/load") { Content = new StringContent("{}"), Headers = { Authorization = new("Bearer", one.Token) } };
            using var response = home.Server.Http.Send(request);
            Assert.Equal(System.Net.HttpStatusCode.ServiceUnavailable, response.StatusCode);
        }
        finally { home.Postgres.Start(); }
        Assert.Equal(1, one.Ask<Save, Saved>(new(0, "{}")).Version);
    }

    [Fact]
    public async Task Two_servers_on_one_database_act_as_one()
    {
        var one = new Friend(home.Server).SignIn();
        using var there = home.Another();
        const string record = "{\"OnlinePlayTime\":77}";
        one.Ask<Save, Saved>(new(0, record));
        var same = new Friend(there, one.Id, one.Key) { Token = one.Token };
        Assert.Equal(record, same.Ask<Load, Stored>(new()).Text);

        var neighbour = new Friend(there).SignIn();
        using var lines = await neighbour.Listen();
        string[] words = ["Hello", "over", "there"];
        foreach (string word in words) // one of them is slow, and the game has asked the other
            Parallel.ForEach([one, same], game => game.Ask<Say, Done>(new(word, "{}", word)));
        one.Ask<Say, Done>(new("Good night", "{}"));
        using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(20));
        int heard = 0;
        while (await lines.ReadLineAsync(patience.Token) is { } line && !line.Contains("Good night")) if (line == "event: line") heard++;
        Assert.Equal(words.Length + 1, heard);
        Assert.True(SpinWait.SpinUntil(() => { Thread.Sleep(50); return one.Ask<Channels, ChannelList>(new()).List.Single(room => room.Name == "English").Listeners == 1; }, 20_000),
            "whoever listens to the other server isn't counted");

        new Friend(there, one.Id, one.Key).SignIn();
        Assert.Equal(Code.SignedInElsewhere, one.Refused<Renew, Welcome>(new(1, "English")).Code);
    }

    /// <summary>A proxy before both sends his name and password to the one that didn't show him the page.</summary>
    [Fact]
    public async Task A_page_of_one_server_is_good_for_the_other()
    {
        using var there = home.Another();
        using var browser = new HttpClient(new SocketsHttpHandler { AllowAutoRedirect = false });
        string page = "/login/Mage?port=4000&challenge=" + new string('x', 43), form = await browser.GetStringAsync(home.Server.Url + page);
        using var sent = LoginPage.Filled(form, "paula", isNew: true);
        using var answer = await browser.PostAsync(there.Url + page, sent);
        Assert.Equal(System.Net.HttpStatusCode.Redirect, answer.StatusCode);
    }

    /// <summary>It leaves a mark that he is on the line. The next computer waits for him, and no other one.</summary>
    [Fact]
    public async Task A_game_whose_server_died_is_waited_for_once()
    {
        using var there = home.Another();
        var one = new Friend(there).SignIn();
        using var line = await one.Listen();
        there.Kill();
        Assert.True(home.Server.Listens(one.Id));
        var next = new Friend(home.Server, one.Id, one.Key);
        double first = Took(), second = Took();
        Assert.True(first > 2.9 && second < first - 1, $"{first:0.0} s, then {second:0.0} s");

        double Took()
        {
            var clock = Stopwatch.StartNew();
            next.SignIn();
            return clock.Elapsed.TotalSeconds;
        }
    }
}

public sealed class FileServerTests(InFile home) : ServerTests(home.Server), IClassFixture<InFile>
{
    /// <summary>Others reach them through a proxy's socket, where no game gets in. The port that people know is there for one of them.</summary>
    [Fact]
    public void The_game_beside_a_server_comes_in_wherever_others_do()
    {
        using OwnServer one = new(null, ("Urls", $"http://unix:{home.Server.Folder}/one")), other = new(null, ("Urls", $"http://unix:{home.Server.Folder}/other"));
        Assert.All([one, other], server => new Friend(server).SignIn());
    }

    /// <summary>It renews itself each few months, and with the old one nobody would come in some day.</summary>
    [Fact]
    public void A_renewed_certificate_is_taken_while_the_server_runs()
    {
        string file = Path.Combine(home.Server.Folder, "certificate.pem");
        string first = Renew();
        int port = OwnServer.FreePort();
        using var server = new OwnServer(null, ("Urls", $"https://127.0.0.1:{port}"), ("Kestrel:Certificates:Default:Path", file), ("Kestrel:Certificates:Default:KeyPath", file));
        Assert.Equal(first, Shown());
        new Friend(server).SignIn(); // the game beside it asks for none
        string next = Renew();
        Assert.True(SpinWait.SpinUntil(() => { Thread.Sleep(200); return Shown() == next; }, 60_000));

        string Renew()
        {
            using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
            using var made = new CertificateRequest("CN=mage", key, HashAlgorithmName.SHA256).CreateSelfSigned(DateTimeOffset.Now.AddDays(-1), DateTimeOffset.Now.AddDays(90));
            File.WriteAllText(file + ".new", made.ExportCertificatePem() + "\n" + key.ExportPkcs8PrivateKeyPem());
            File.Move(file + ".new", file, overwrite: true);
            return made.Thumbprint;
        }

        string Shown()
        {
            string thumb = "";
            try
            {
                using var line = new TcpClient("127.0.0.1", port);
                using var safe = new SslStream(line.GetStream(), false, (_, shown, _, _) => { thumb = ((X509Certificate2)shown!).Thumbprint; return true; });
                safe.AuthenticateAsClient("mage");
            }
            catch (Exception e) when (e is SocketException or IOException) { } // it changes them just now
            return thumb;
        }
    }
}
public sealed class PostgresServerTests(InPostgres home) : ServerTests(home.Server), IClassFixture<InPostgres>;
