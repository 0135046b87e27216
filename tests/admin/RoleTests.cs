using Single;
using Single.Manager;
using Tests.Online;
using Wire;

namespace Tests.Admin;

/// <summary>Who gets the panel, and what becomes of an adventure that is another's.</summary>
public class RoleTests
{
    static bool IsThere(Play game) => game.Find("TestButton") is { IsFree: true };

    /// <summary>Nobody is alone because his server is silent just now.</summary>
    [Theory, InlineData(true, "", true), InlineData(false, "", false), InlineData(true, "http://127.0.0.1:9", false)]
    public void Alone_only_whoever_practises_has_it(bool practises, string server, bool has)
    {
        using var game = Play.Fresh();
        (Desk.Practice, Service.Asked) = (practises, server);
        game.Title();
        bool Sees(string button) => SpinWait.SpinUntil(() => game.Run(seconds: .1).Find(button) is { IsFree: true }, 20_000);
        if (server != "")
        {
            Assert.True(Sees("Guest"));
            game.Run(seconds: .6).Click("Guest").Run(seconds: .3).Click("Understand").Click("Yes");
        }
        Assert.True(Sees("Start"));
        game.Run(seconds: .5).Begin().Run(seconds: 2);
        Assert.Equal(has, IsThere(game));
        if (has) return;
        TestManager.OpenTest();
        foreach (var row in TestManager.Rows.Values.SelectMany(rows => rows)) Assert.False(TestManager.Do(row, 1));
        Assert.Null(game.Run(seconds: .2).Find("TestButton"));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_testers_key_does_missions_in_practice_only(bool practises)
    {
        using var game = Play.New(given: () => (Data.TutorialIndex, Data.JarIndex) = (Logic.TutorialMissionList.Count, 0));
        (Cloud.AdminIndex, Desk.Practice) = (1, practises);
        foreach (var screen in (Single.Manager.Load.SceneName[])[Single.Manager.Load.SceneName.Mission, Single.Manager.Load.SceneName.Jar])
        {
            CanvasUI.AddScene(screen);
            game.Run(seconds: .5).Press(Key.Q).Press(Key.Escape).Run(seconds: .5);
        }
        Assert.Equal(practises, Data.dayMissionDic.Values.All(mission => mission.count > 0));
        Assert.Equal(practises, Jar.MissionList.All(mission => Data.jarMissionDic[mission].count >= Jar.GetTutorialMissionGoal(mission)));
    }

    [Fact]
    public void On_a_server_the_role_alone_decides_and_it_can_fall()
    {
        using var company = new Company();
        Desk.Practice = true;
        string player = Cloud.Uid;
        Become(Role.Player);
        Assert.False(IsThere(company.Game));
        Become(Role.Tester);
        company.WaitFor("TestButton"); // something may lie over it just now
        foreach (var now in (TestManager.Case[])[TestManager.Case.NoDieMode, TestManager.Case.GameSpeed, TestManager.Case.ScreenShopMode]) TestManager.Do(TestManager.Of(now));
        Assert.True(GameManager.IsPlayerNoDie && company.Game.Find("Bag") == null);
        Become(Role.Player);
        Assert.False(IsThere(company.Game));
        Assert.Equal((false, 1), (GameManager.IsPlayerNoDie, Data.gameSpeedIndex));
        company.Wait(() => company.Game.Find("Bag") != null); // all that lies before the fight is seen again

        void Become(Role role)
        {
            string token = Cloud.Token;
            company.Server.Desk("role", player, $"{role}"); // the game has to sign in again
            TimeManager.EndDelayTime(TimeManager.DelayType.TimeCheck);
            company.Wait(() => Cloud.Token != token && Cloud.AdminIndex == (int)role);
            company.Game.Run(seconds: .2);
        }
    }

    /// <summary>What goes over the line.</summary>
    sealed class Spy(List<string> asked) : DelegatingHandler(Service.Line())
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end)
        {
            lock (asked) asked.Add(request.RequestUri!.AbsolutePath);
            return base.SendAsync(request, end);
        }
    }

    /// <summary>What the next start would find.</summary>
    static string[] Kept()
    {
        Assert.True(Data.Settle() && Storage.Secrets.Settle() && Storage.Preferences.Settle());
        return [.. Directory.GetFiles(Storage.Folder, "*.store").Order().Select(file => $"{Path.GetFileName(file)}: {File.ReadAllText(file)}")];
    }

    [Fact]
    public void Of_anothers_adventure_nothing_is_kept_or_sent_until_the_next_start()
    {
        using var company = new Company();
        var game = company.Game;
        var friend = new Friend(company.Server).SignIn();
        friend.Ask<Save, Saved>(new(0, """{"BestStageIndex":900,"StageIndex":900,"PlayerLevel":77,"TutorialIndex":60,"IsStart":true,"SkillInfoData":"[99,1,"}"""));
        company.Server.Desk("role", Cloud.Uid, "Tester");
        TimeManager.EndDelayTime(TimeManager.DelayType.TimeCheck);
        company.WaitFor("TestButton");
        Item.SetItem(Item.Name.Dia, 4321);
        (Service.Failures, Service.Delay) = (1, 60);
        Cloud.Claim(false, [], _ => { }); // gets no answer, and is asked again when it is too late for that
        Service.Delay = 0;

        game.Click("TestButton").Click(game.Find("TestMenus")!.Find<Control>("3")!).Run(seconds: .2).Click("LoadUserData");
        game.World.Input.Type(friend.Id);
        game.Click("ConfirmTest");
        company.Wait(() => Data.IsBorrowed);
        Assert.Equal((77, 0), (Data.PlayerLevel, Item.GetItemCount(Item.Name.Dia)));
        var kept = Kept();
        var records = company.Server.Records(Cloud.Uid);
        var asked = new List<string>();
        Service.Carrier = new Spy(asked);
        company.Wait(() => GameManager.IsStage && game.Monsters.Count > 0);
        Assert.True(game.Find("Borrowed") is { Active: true });
        Item.SetItem(Item.Name.Dia, 9999);
        foreach (var due in Members.Of<TimeManager.DelayType>()) TimeManager.EndDelayTime(due);
        Cloud.UseCoupon("WELCOME", _ => { }, _ => { });
        Cloud.SaveData(true, () => { });
        Cloud.Speak("hello", "{}", () => { });
        Cloud.StartRemoveAccount();
        Store.BuyProduct(Scene.Shop.ProductItem.Dia1, null);
        RankManager.SetProofRank(false, null);
        TestManager.Do(TestManager.Of(TestManager.Case.Jumping));
        game.Run(seconds: 65);
        Assert.True(Cloud.IsCloud);
        game.World.End();
        Service.Settle();

        string[] looks = ["/v1/status", "/v1/sign-in", "/v1/renew", "/v1/load", "/v1/board", "/v1/mails", "/v1/events"];
        Assert.Empty(asked.Except(looks));
        Assert.Equal(kept, Kept());
        Assert.Equal(records, company.Server.Records(Cloud.Uid));

        game.Restart().Title();
        company.WaitFor("Start");
        Assert.Equal((false, 460, 4321), (Data.IsBorrowed, Data.BestStageIndex, Item.GetItemCount(Item.Name.Dia)));
    }

    [Fact]
    public void An_id_is_a_key_and_no_path()
    {
        using var game = Play.New();
        string id = Guid.NewGuid().ToString("N");
        foreach (string name in (string[])[id, "x/y"])
        {
            var file = new StoreFile(Storage.PathOf("cloud-" + name));
            file.Write("{\"PlayerLevel\":5}"u8.ToArray());
            file.Settle();
        }
        var found = new List<bool>();
        foreach (string name in (string[])[id, "x/y", "", "../player"]) Cloud.LoadData(name, record => found.Add(record != null));
        game.Run(seconds: .2);
        Assert.Equal([true, false, false, false], found);
    }
}
