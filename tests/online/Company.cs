using Single;

namespace Tests.Online;

/// <summary>A server, and the real game of somebody who has got far and plays on it.</summary>
public sealed class Company : IDisposable
{
    public OwnServer Server { get; } = new(null, ("Limits:SignIns", "1000"), ("Limits:Accounts", "1000"), ("Limits:Lines", "1000"), ("Limits:Rooms", "1000"));
    public Play Game { get; } = Play.Fresh();

    public Company()
    {
        (Service.Asked, Service.Calm) = (Server.Url, 20);
        Game.Title();
        WaitFor("Guest");
        Game.Run(seconds: .6).Click("Guest").Run(seconds: .3).Click("Understand").Click("Yes");
        WaitFor("Start");
        Data.IsStart = true;
        (Data.TutorialIndex, Data.StageIndex, Data.BestStageIndex) = (Logic.TutorialMissionList.Count, 461, 460);
        for (int i = 0; i < Data.loginCheckAddReceiveList.Count; i++) Data.loginCheckAddReceiveList[i] = true;
        Game.Begin().Run(seconds: 2);
    }

    public void Wait(Func<bool> so) => Game.Wait(so);
    public void WaitFor(string control) => Wait(() => Game.Find(control) is { IsFree: true });

    public void Dispose()
    {
        Game.Dispose();
        Server.Dispose();
    }
}
