using Single;
using Single.Manager;

namespace Tests.Online;

/// <summary>People of one house, before the real game: on this computer and others, at real servers.</summary>
public abstract class Household : IDisposable
{
    public sealed class Shared : IDisposable
    {
        public OwnServer Server { get; } = new(null, ("Limits:SignIns", "1000"), ("Limits:Accounts", "1000"));
        public void Dispose() => Server.Dispose();
    }

    protected readonly OwnServer server;
    protected readonly Play game = Play.Fresh();
    protected readonly string home = Storage.Folder;

    protected Household(Shared shared)
    {
        server = shared.Server;
        Runs = server.Url;
        Service.Calm = 20;
    }

    /// <summary>The server of this house, of which each game here finds the note. Null: it doesn't run.</summary>
    protected string? Runs
    {
        get;
        set
        {
            field = value;
            Tell(Storage.Folder);
        }
    }

    void Tell(string folder)
    {
        string note = Path.Combine(folder, "server.address");
        if (Runs != null) File.WriteAllText(note, Runs);
        else File.Delete(note);
    }

    public void Dispose() => game.Dispose();

    protected void Wait(Func<bool> so) => game.Wait(so);
    protected void WaitFor(string control) => Wait(() => game.Find(control) != null);

    protected void CloseWindow()
    {
        game.World.End();
        Service.Settle();
        App.End();
    }

    /// <summary>Closes the window here, and starts the game on another computer, which is another folder, or at another place.</summary>
    protected void Sit(string folder, Host? asked = null)
    {
        CloseWindow();
        Storage.Use(folder);
        Tell(folder);
        Host.Go(asked);
        game.Restart();
    }

    /// <summary>On another computer.</summary>
    protected void Elsewhere(Action play)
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

    /// <summary>Whoever was here last is in at once.</summary>
    protected void Start()
    {
        game.Title();
        WaitFor("Start");
    }

    /// <summary>Closes the game while the server is away, and starts it again.</summary>
    protected void StartAlone()
    {
        Sit(home);
        Start();
        Assert.False(Service.IsConnected);
    }

    protected void StartAsGuest()
    {
        game.Title();
        WaitFor("Guest");
        Enter();
        WaitFor("Start");
    }

    /// <summary>As a guest, from the ways to sign in.</summary>
    protected void Enter() => game.Run(seconds: .6).Click("Guest").Run(seconds: .3).Click("Understand").Click("Yes");

    /// <summary>With a login, from the ways to sign in; a new one is made.</summary>
    protected void LogIn(string name)
    {
        Browser(name);
        game.Run(seconds: .6).Click(game.Find("Ways")!.Find<Control>("Mage")!);
    }

    protected void StartWith(string login)
    {
        game.Title();
        WaitFor("Guest");
        LogIn(login);
        WaitFor("Start");
    }

    protected void LogOut()
    {
        Cloud.LogOut();
        WaitFor("Text");
    }

    /// <summary>What he reads in the end, when his browser has gone where it was sent.</summary>
    protected Task<string> browsed = Task.FromResult("");

    /// <summary>Somebody types his name and password where the game has sent his browser.</summary>
    protected void Browser(string name) => App.World.Input.Browse = page => browsed = Task.Run(() => LoginPage.Finish(page, name));

    /// <summary>Whoever plays makes himself a login.</summary>
    protected void Link(string name)
    {
        Browser(name);
        Cloud.StartSocialLink(Cloud.Login.Mage, () => { });
        Wait(() => Cloud.LoginType.Count == 1);
    }

    /// <summary>Whoever plays goes on with the adventure of a login that has one, and makes room for it.</summary>
    protected void MakeRoom(string login)
    {
        string before = Cloud.Uid;
        Browser(login);
        Cloud.StartSocialLink(Cloud.Login.Mage, () => { });
        WaitFor("Question");
        game.Run(seconds: .3).Click(game.Find("Question")!.Find<Control>("Yes")!);
        Wait(() => Cloud.Uid != before);
    }

    /// <summary>Somebody who has linked a login plays here.</summary>
    protected string Join(string name)
    {
        StartAsGuest();
        Link(name);
        Win(6100);
        return Cloud.Uid;
    }

    protected void Win(int dia)
    {
        Data.IsStart = true;
        if (Load.gameUI == null) game.Click("Start");
        game.Run(seconds: 5);
        Dia = dia;
        game.Run(seconds: 2);
    }

    protected static double Dia { get => Item.GetItemCount(Item.Name.Dia); set => Item.SetItem(Item.Name.Dia, value); }

    protected string Text => game.Find<Label>("Text")!.Text;

    /// <summary>Calls of this kind get lost on their way; or the server hears them, and only its answer is lost.</summary>
    protected sealed class Leak(string path, bool heard = false, int most = int.MaxValue) : DelegatingHandler(Service.Line())
    {
        public volatile int Lost;
        public volatile bool Open = true;
        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end)
        {
            bool leaks = Open && Lost < most && request.RequestUri!.AbsolutePath == path;
            if (leaks) Lost++;
            if (!leaks || heard)
            {
                var answer = await base.SendAsync(request, end);
                if (!leaks) return answer;
            }
            throw new HttpRequestException();
        }
    }
}
