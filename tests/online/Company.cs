using Single;

namespace Tests.Online;

/// <summary>A server, and the real game of somebody who has got far and plays on it.</summary>
public sealed class Company : IDisposable
{
    public OwnServer Server { get; } = new(null, ("Limits:SignIns", "1000"), ("Limits:Accounts", "1000"), ("Limits:Lines", "1000"), ("Limits:Rooms", "1000"));
    public Play Game { get; } = Play.Fresh();

    public Company()
    {
        // the first answer of a server takes long where much else runs, and at the title nobody waits for it
        new Friend(Server).Ask<Wire.Status, Wire.ServerState>(new());
        Service.Asked = Server.Url;
        Game.Title();
        WaitFor("Guest");
        Game.Run(seconds: .6).Click("Guest").Run(seconds: .3).Click("Understand").Click("Yes");
        WaitFor("Start");
        Data.IsStart = true;
        (Data.TutorialIndex, Data.StageIndex, Data.BestStageIndex) = (Logic.TutorialMissionList.Count, 461, 460);
        for (int i = 0; i < Data.loginCheckAddReceiveList.Count; i++) Data.loginCheckAddReceiveList[i] = true;
        Game.Begin().Run(seconds: 2);
    }

    /// <summary>The server lives in real time, whatever the game's pace.</summary>
    public void Wait(Func<bool> so, double atMost = 30)
    {
        var end = DateTime.UtcNow.AddSeconds(atMost);
        while (!so())
        {
            Assert.True(DateTime.UtcNow < end, "the server keeps the game waiting. " + string.Join("\n", [.. Game.Told, Shown()]));
            Game.Run(Game.Frame);
            Thread.Sleep(1);
        }
    }

    /// <summary>What can be read on the screen tells why.</summary>
    string Shown()
    {
        var texts = new List<string>();
        Read(Game.World.Root);
        return string.Join("\n", texts);

        void Read(Node at)
        {
            if (!at.Active) return;
            if (at is Label { Text.Length: > 0 } label) texts.Add(label.Text);
            foreach (var child in at.Children) Read(child);
        }
    }

    public void WaitFor(string control) => Wait(() => Game.Find(control) is { IsFree: true });

    public void Dispose()
    {
        Service.Asked = null;
        Game.Dispose();
        Server.Dispose();
    }
}
