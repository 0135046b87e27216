using System.Text.RegularExpressions;
using Single;
using Single.Manager;

namespace Tests.Online;

/// <summary>The real game against the real server.</summary>
public sealed class GameTests : IClassFixture<GameTests.Shared>, IDisposable
{
    public sealed class Shared : IDisposable
    {
        public OwnServer Server { get; } = new();
        public void Dispose() => Server.Dispose();
    }

    readonly OwnServer server;
    readonly Play game = Play.Fresh();
    readonly string home = Storage.Folder;

    public GameTests(Shared shared)
    {
        server = shared.Server;
        Service.Asked = server.Url;
    }

    public void Dispose()
    {
        Service.Asked = null;
        if (Storage.Folder != home) Sit(home);
        game.Dispose();
    }

    /// <summary>The server lives in real time, whatever the game's pace.</summary>
    void Wait(Func<bool> so, double atMost = 20)
    {
        var end = DateTime.UtcNow.AddSeconds(atMost);
        while (!so())
        {
            Assert.True(DateTime.UtcNow < end, "the server keeps the game waiting. " + string.Join("\n", game.Told));
            game.Run(game.Frame);
            Thread.Sleep(1);
        }
    }

    void WaitFor(string control) => Wait(() => game.Find(control) != null);

    /// <summary>Closes the window here, and starts the game on another computer: another folder.</summary>
    void Sit(string folder)
    {
        game.World.End();
        Service.Settle();
        App.End();
        Storage.Use(folder);
        game.Restart();
    }

    void StartAsGuest()
    {
        game.Title();
        WaitFor("Guest");
        game.Run(seconds: .6).Click("Guest").Run(seconds: .3).Click("Understand").Click("Yes");
        WaitFor("Start");
    }

    /// <summary>Somebody types his name and password where the game has sent his browser.</summary>
    void Browser(string name, bool isNew) => App.World.Input.Browse = page => Task.Run(async () =>
    {
        using var browser = new HttpClient();
        string form = await browser.GetStringAsync(page);
        string proof = Regex.Match(form, "__RequestVerificationToken\"[^>]*value=\"([^\"]+)").Groups[1].Value;
        using var sent = new FormUrlEncodedContent(new Dictionary<string, string>
        {
            ["name"] = name, ["password"] = "correct horse", ["isNew"] = isNew ? "true" : "false", ["__RequestVerificationToken"] = proof,
        });
        await browser.PostAsync(page, sent);
    });

    static double Dia { get => Item.GetItemCount(Item.Name.Dia); set => Item.SetItem(Item.Name.Dia, value); }

    [Fact]
    public void One_adventure_on_two_computers()
    {
        StartAsGuest();
        Assert.True(Service.IsConnected && Cloud.IsCloud);
        Browser("anna", isNew: true);
        Cloud.StartSocialLink(Cloud.Login.Mage, () => { });
        Wait(() => Cloud.LoginType.Count == 1);
        string anna = Cloud.Uid;
        Dia = 1077;
        game.Click("Start").Run(seconds: 20);

        string other = Directory.CreateTempSubdirectory("other").FullName;
        try
        {
            Sit(other);
            game.Title();
            WaitFor("Guest");
            game.Run(seconds: .6);
            Browser("anna", isNew: false);
            game.Click(game.Find("Ways")!.Find<Control>("Mage")!);
            WaitFor("Start");
            Assert.Equal((anna, true), (Cloud.Uid, Dia >= 1077));
            Dia = 2088;
            game.Click("Start").Run(seconds: 20);

            // the first one has played on meanwhile, but not for as long
            Sit(home);
            game.Title();
            WaitFor("Start");
            Assert.True(Dia >= 2088);
        }
        finally
        {
            if (Storage.Folder != home) Sit(home);
            Directory.Delete(other, recursive: true);
        }
    }
}
