using Single;
using Util.Static;
using Wire;

namespace Tests.Online;

public sealed class ChatTests
{
    static readonly string card = "{}";

    [Fact]
    public void Two_players_talk_and_whoever_is_blocked_stays_so()
    {
        using var company = new Company();
        var game = company.Game;
        var (friend, pest) = (new Friend(company.Server).SignIn(), new Friend(company.Server).SignIn());
        company.Wait(() => Chat.PreChatList.Count == 1); // the greeting: the line is open
        company.WaitFor("Chat");

        friend.Ask<Say, Done>(new("Hello <size=900>there", card));
        pest.Ask<Say, Done>(new("Buy my hats", card));
        company.Wait(() => Chat.PreChatList.Count == 3);
        Assert.Equal("Hello <<size=900>there", Chat.PreChatList[1].Message);
        game.Click("Chat").Run(seconds: .5);
        var face = game.Find(Chat.PreChatList[2].NickName)!;
        game.World.Input.Type("Good evening"); // at once
        game.Press(Key.Enter);
        company.Wait(() => Chat.PreChatList.Count == 4); // once: his own line comes back like all others
        game.Run(seconds: 1);
        Assert.Equal(("Good evening", true, 4), (Chat.PreChatList[3].Message, Chat.PreChatList[3].IsOwn, Chat.PreChatList.Count));
        Assert.False(face.Destroyed); // a line that comes takes none away from below the pointer

        game.Click("Words").Run(seconds: .5); // the last ones are his own, and nobody blocks himself
        Assert.True(game.Find("PlayerCard") != null && game.Find("Block") == null);
        game.Click(game.Find("PlayerCard")!.Find<Control>("Close")!).Run(seconds: .5);
        game.Click(Chat.PreChatList[2].NickName).Run(seconds: .5).Click("Block").Run(seconds: .5);
        game.Click(game.Find("Question")!.Find<Control>("Yes")!);
        company.Wait(() => Cloud.IsBlocked(pest.Id));
        Assert.DoesNotContain(Chat.PreChatList, one => one.Id == pest.Id);
        Assert.DoesNotContain(Eye.Texts(game.Run(seconds: .5).Find("Ticker")!), words => words.Contains("hats"));

        // who doesn't want to hear them is on the line all the same, and it is a quiet one
        Chat.SetHide(true);
        company.Wait(() => friend.Ask<Channels, ChannelList>(new()).List.All(room => room.Listeners == 0) && company.Server.Listens(Cloud.Uid));
        friend.Ask<Say, Done>(new("Anybody there?", card));
        Assert.Empty(Chat.PreChatList); // nor does anybody greet him
        Chat.SetHide(false);
        Assert.True(Chat.IsOnLine); // nobody reads that the chat is closed while its new line is being opened
        company.Wait(() => Chat.PreChatList.Count == 1);
        Assert.True(Chat.PreChatList[0].IsSystem);

        game.World.End(); // he closes the window, and the server hears of all that he has set
        Service.Settle();
        game.Restart().Title();
        company.WaitFor("Start");
        game.Begin();
        company.Wait(() => Chat.PreChatList.Count == 1);
        pest.Ask<Say, Done>(new("Hats!", card));
        friend.SignIn("Korean").Ask<Say, Done>(new("Back again?", card)); // he plays in another language now, and stays in his room
        company.Wait(() => Chat.PreChatList.Count == 2);
        Assert.Equal("Back again?", Chat.PreChatList[1].Message);

        // a server that goes takes all of it along, and brings it back without a word
        company.Server.Kill();
        Service.IsConnected = false;
        game.Run(seconds: .5);
        Assert.Null(game.Find("Chat"));
        Assert.Empty(game.Told);
    }

    sealed class Deaf() : DelegatingHandler(Service.Line())
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end) =>
            request.RequestUri!.AbsolutePath == "/v1/events" ? throw new HttpRequestException() : base.SendAsync(request, end);
    }

    /// <summary>The server answers, and its own line doesn't come through: what he writes would never appear.</summary>
    [Fact]
    public void Nobody_writes_before_he_may_nor_where_he_hears_nobody()
    {
        using var company = new Company();
        var game = company.Game;
        company.Wait(() => Chat.PreChatList.Count == 1);
        company.WaitFor("Chat");
        Service.Carrier = new Deaf();
        Chat.SetHide(true); // a new line
        game.Run(seconds: .2);
        Chat.SetHide(false);
        company.Wait(() => !Chat.IsOnLine);
        game.Click("Chat").Run(seconds: .5);
        string closed = Word.GetSentence(Word.Sentence.Chat_ServerClose);
        Assert.Contains($"– {closed} –", Eye.Texts(game.Find("ChatPanel")!));
        foreach (var (best, written) in new[] { (Chat.ChatOpenStage - 2, ""), (Chat.ChatOpenStage - 1, "Good evening") })
        {
            Data.BestStageIndex = best; // the fight goes on below the panel
            game.Run(seconds: .5).Click("Say").World.Input.Type("Good evening");
            Assert.Equal(written, game.Find<Field>("Say")!.Text);
        }
        game.Press(Key.Enter);
        Assert.Equal((true, "Good evening"), (game.Says(closed), game.Find<Field>("Say")!.Text));
    }

    /// <summary>The server hears each line, and twice its answer gets lost.</summary>
    sealed class Forgetful() : DelegatingHandler(Service.Line())
    {
        public volatile int Said;
        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end)
        {
            var answer = await base.SendAsync(request, end);
            return request.RequestUri!.AbsolutePath != "/v1/say" || ++Said % 3 == 0 ? answer : throw new HttpRequestException();
        }
    }

    [Fact]
    public void A_line_is_said_once_however_often_the_game_has_to_ask()
    {
        using var company = new Company();
        company.Wait(() => Chat.PreChatList.Count == 1);
        var line = new Forgetful();
        Service.Carrier = line;
        foreach (int times in new[] { 1, 2 }) // the same words once more are another line
        {
            Cloud.Speak("Hello", card, () => Assert.Fail("everybody has heard it"));
            company.Wait(() => line.Said == 3 * times);
        }
        new Friend(company.Server).SignIn().Ask<Say, Done>(new("Good evening", card));
        company.Wait(() => Chat.PreChatList[^1].Message == "Good evening");
        Assert.Equal(["Hello", "Hello", "Good evening"], Chat.PreChatList.Skip(1).Select(one => one.Message));
    }

    [Fact]
    public async Task Whoever_asks_again_does_not_speak_too_often()
    {
        using var server = new OwnServer();
        var one = new Friend(server).SignIn();
        using var lines = await one.Listen();
        var line = new Say("Hello", card, "word");
        one.Ask<Say, Done>(line);
        using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(20));
        while (await lines.ReadLineAsync(patience.Token) is { } heard && !heard.Contains("Hello")) { }
        one.Ask<Say, Done>(line);
        Assert.Equal(Code.TooMuch, one.Refused<Say, Done>(new("Hello", card, "another")).Code);
    }

    /// <summary>Testers are among themselves, and who looks after the server is among the players.</summary>
    [Fact]
    public void A_master_is_heard_by_all()
    {
        using var company = new Company();
        company.Wait(() => Chat.PreChatList.Count == 1);
        foreach (var role in new[] { Role.Tester, Role.Master })
        {
            var friend = new Friend(company.Server).SignIn();
            company.Server.Desk("role", friend.Id, $"{role}");
            friend.SignIn().Ask<Say, Done>(new($"{role}", card));
        }
        company.Wait(() => Chat.PreChatList.Count == 2);
        Assert.Equal(("Master", true), (Chat.PreChatList[1].Message, Chat.PreChatList[1].IsAdmin));

        company.Server.Desk("set", "Chat", "off"); // and then nobody is
        var late = new Friend(company.Server).SignIn();
        company.Wait(() => !late.Ask<Status, ServerState>(new()).Chat);
        Assert.Equal(Code.NotAllowed, late.Refused<Say, Done>(new("Anybody?", card)).Code);
        Single.Manager.TimeManager.EndDelayTime(Single.Manager.TimeManager.DelayType.TimeCheck);
        company.Wait(() => company.Game.Says(Word.GetSentence(Word.Sentence.Chat_ServerClose))); // the button goes, and he reads why
    }

    [Fact]
    public void The_filter_finds_each_of_its_words_and_is_blind_to_blanks()
    {
        Chat.SetFilter("golem", "x");
        Assert.Equal("The bos* *** me, x * **** y", Chat.MessageFilter("The boss hit me, x g olem y"));
        Assert.Equal([], CsvReader.ReadArray("ChatFilter").Where(word => Chat.MessageFilter(word) != new string('*', word.Length)));
    }

    /// <summary>Two seconds of play: the game would ask by itself only after a minute.</summary>
    [Fact]
    public void Whoever_is_sent_away_goes_at_once_and_knows_why()
    {
        using var company = new Company();
        company.Wait(() => Chat.PreChatList.Count == 1);
        company.Server.Desk("block", Cloud.Uid, "Too many hats");
        for (int i = 0; i < 120 && company.Game.Find<Label>("Text")?.Text.Contains("Too many hats") != true; i++)
        {
            company.Game.Run(company.Game.Frame);
            Thread.Sleep(80);
        }
        Assert.Contains("Too many hats", company.Game.Find<Label>("Text")!.Text);
    }
}
