using System.Diagnostics;
using System.Net.Http.Json;
using Single;
using Single.Manager;

namespace Tests.Online;

/// <summary>The whole game on one of several computers, and the same player before each.</summary>
public sealed class Computer : IDisposable
{
    readonly Play game = Play.Fresh();

    public Computer(string server, string player, string key)
    {
        Storage.Secrets.Set("Player", player);
        Storage.Secrets.Set("Key", key);
        (Service.Asked, Service.Calm) = (server, 20);
    }

    public bool IsIn => game.Find("Start") is { IsFree: true };
    public bool Plays => Cloud.CloudStart && GameManager.IsStage;
    public double Gems { get => Item.GetItemCount(Item.Name.Dia); set => Item.SetItem(Item.Name.Dia, value); }
    /// <summary>The sentence that lies before him: why the game has ended, or which of two adventures goes on.</summary>
    public string Reads => (game.Find<Label>("Text") ?? game.Find("Notice")?.Children.OfType<Lines>().First())?.Text is { } text
        ? Enum.GetValues<Word.Sentence>().First(one => Word.GetSentence(one) == text).ToString() : "";

    public bool Noticed => game.Find("Notice") != null;
    public void Frame() => game.Run(game.Frame);
    public void HideChat() => Chat.SetHide(true);

    public void Begin()
    {
        Data.IsStart = true;
        game.Begin().Run(seconds: 2);
    }

    /// <summary>A longer evening than a test has time for. The server hasn't heard of its end.</summary>
    public void PlayOn(int seconds, double gems)
    {
        Data.OnlinePlayTime += seconds;
        TimeManager.ActiveTime(); // the clock counts on from there
        Gems = gems;
        Data.SaveLocalData();
    }

    /// <summary>His file is from before anybody counted what was played since the last save.</summary>
    public void Age()
    {
        var file = new ValueStore();
        file.Open(Storage.PathOf("player"));
        file.Remove("Played " + Storage.Secrets.Get("Player", ""));
        file.Save();
        file.Close();
    }

    /// <summary>Closes the window.</summary>
    public void Close()
    {
        game.World.End();
        Service.Settle();
        App.End();
    }

    /// <summary>The power goes.</summary>
    public void Kill()
    {
        Data.Settle();
        Cloud.CloudStart = false;
        App.End();
    }

    public void Start() => game.Restart().Title();

    public void Dispose() => game.Dispose();
}

/// <summary>Left running at work, played on at home, and back at work.</summary>
public abstract class HandOverTests(OwnServer server) : IDisposable
{
    readonly string player = Guid.NewGuid().ToString("N"), key = Guid.NewGuid().ToString("N") + Guid.NewGuid().ToString("N");
    readonly List<dynamic> computers = [], still = [];

    /// <summary>The server to which his home speaks.</summary>
    protected virtual OwnServer Other => server;

    public void Dispose()
    {
        foreach (var one in computers) one.Dispose();
        if (Other != server) Other.Dispose();
    }

    /// <summary>The servers live in real time, whatever the games' pace.</summary>
    void Wait(Func<bool> so)
    {
        for (var clock = Stopwatch.StartNew(); !so(); Thread.Sleep(1))
        {
            Assert.True(clock.Elapsed.TotalSeconds < 60, "one waits too long. " + string.Join("; ", computers.Select(one => (string)one.Reads)));
            foreach (var one in computers.Except(still)) one.Frame();
        }
    }

    dynamic Sit(OwnServer at)
    {
        var one = Apart.Make<Computer>(computers.Count, at.Url, player, key);
        computers.Add(one);
        one.Start();
        return one;
    }

    void Begin(dynamic at)
    {
        Wait(() => at.IsIn);
        at.Begin();
    }

    dynamic Work(double gems, bool hidesChat = false)
    {
        var work = Sit(server);
        Wait(() => work.IsIn);
        if (hidesChat) work.HideChat();
        Begin(work);
        Wait(() => server.Records(player).Count > 0 && server.Listens(player));
        work.PlayOn(1000, gems);
        return work;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void His_adventure_goes_on_from_its_last_second_and_he_reads_nothing(bool hidesChat)
    {
        var work = Work(1077, hidesChat);
        var home = Sit(Other);
        Begin(home);
        Assert.Equal(1077, home.Gems);
        Wait(() => work.Reads == "Exit_MultiAccount");

        home.PlayOn(1000, 2088);
        home.Close();
        work.Close();
        work.Start();
        Wait(() => work.IsIn);
        Assert.Equal((2088, ""), ((double)work.Gems, (string)work.Reads));
        Assert.DoesNotContain("refused", server.Desk("saves", player));
    }

    /// <summary>Nobody knows whether he has lost anything: he isn't alarmed, and all of it is kept.</summary>
    [Fact]
    public void Who_comes_back_with_an_older_build_s_file_reads_nothing()
    {
        var work = Work(8077);
        var home = Sit(Other);
        Begin(home);
        Wait(() => work.Reads == "Exit_MultiAccount");
        home.PlayOn(1000, 9088);
        home.Close();
        work.Close();
        work.Age();
        work.Start();
        Wait(() => work.IsIn || work.Reads != "");
        Assert.Equal((9088, ""), ((double)work.Gems, (string)work.Reads));
        Assert.Contains("refused", server.Desk("saves", player));
    }

    /// <summary>The lid of the first computer is closed. On waking it is sent away, and what the server hadn't heard by then stays in its file.</summary>
    [Fact]
    public void Who_sleeps_is_not_waited_for_for_long_and_whatever_it_had_is_kept()
    {
        var work = Work(3077);
        still.Add(work);
        var home = Sit(Other);
        var friend = new Friend(server).SignIn();
        var clock = Stopwatch.StartNew();
        friend.Ask<Wire.Save, Wire.Saved>(new(0, "{}"));
        double friends = clock.Elapsed.TotalSeconds;
        Begin(home);
        Assert.True(friends < 2, $"somebody else waits for {friends:0.0} s");
        Assert.NotEqual(3077, home.Gems);
        still.Clear();
        Wait(() => work.Reads == "Exit_MultiAccount");

        home.PlayOn(2000, 4088);
        home.Close();
        work.Close();
        work.Start();
        Wait(() => work.IsIn || work.Reads != "");
        Assert.Equal((4088, "Popup_PartedThere"), ((double)work.Gems, (string)work.Reads));
        Assert.Contains(server.Records(player), record => record.Contains("3077"));
    }

    /// <summary>The first game plays on as if nothing had been, and hands over at the next try.</summary>
    [Fact]
    public void A_server_that_dies_in_between_loses_nothing()
    {
        var work = Work(7077);
        still.Add(work);
        var home = Sit(server);
        for (var clock = Stopwatch.StartNew(); clock.Elapsed.TotalSeconds < 1; Thread.Sleep(1)) home.Frame(); // he waits for the other one
        Assert.False(home.IsIn);
        server.Kill();
        server.Start();
        still.Clear();
        Begin(home);
        Assert.Equal(7077, home.Gems);
        Wait(() => work.Reads == "Exit_MultiAccount");
    }

    /// <summary>What was played there and nowhere else is still there, and goes on if that was more.</summary>
    [Fact]
    public void Nobody_waits_for_a_computer_that_is_off()
    {
        var work = Work(5077);
        work.Kill();
        still.Add(work);
        Wait(() => !server.Listens(player));
        var home = Sit(Other);
        Begin(home);
        home.PlayOn(100, 6088);
        home.Close();
        still.Clear();
        work.Start();
        Wait(() => work.IsIn || work.Reads != "");
        Assert.Equal((5077, "Popup_PartedHere"), ((double)work.Gems, (string)work.Reads));
        Assert.Contains(server.Records(player), record => record.Contains("6088"));
        home.Start(); // he has left it unread, and goes on at home
        Wait(() => work.Reads == "Exit_MultiAccount");
        for (var clock = Stopwatch.StartNew(); clock.Elapsed.TotalSeconds < 1; Thread.Sleep(1)) work.Frame();
        Assert.False(work.Noticed);
    }
}

public sealed class FileHandOverTests(InFile there) : HandOverTests(there.Server), IClassFixture<InFile>
{
    /// <summary>The one that he begins after it would be thrown out.</summary>
    [Fact]
    public async Task A_game_that_is_closed_while_it_signs_in_takes_nothing_over()
    {
        using var server = new OwnServer(null, ("HandOver", "1"));
        var work = new Friend(server).SignIn();
        using var line = await work.Listen();
        using var gone = new CancellationTokenSource(500);
        await Assert.ThrowsAnyAsync<OperationCanceledException>(() =>
            server.Http.PostAsJsonAsync(server.Url + "/v1/sign-in", new Wire.SignIn(work.Id, work.Key, "", 1, "English"), gone.Token));
        await Task.Delay(1000);
        work.Ask<Wire.Renew, Wire.Welcome>(new(1, "English"));
    }
}

public sealed class PostgresHandOverTests(InPostgres there) : HandOverTests(there.Server), IClassFixture<InPostgres>
{
    protected override OwnServer Other { get; } = there.Another();
}
