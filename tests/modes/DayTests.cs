using System.Diagnostics;
using System.Numerics;
using Single;
using Single.Manager;

namespace Tests.Modes;

/// <summary>The game stays open all day.</summary>
public class DayTests(ITestOutputHelper says)
{
    /// <summary>Whoever asks for it again and again goes on, whatever he meets: a new mage, and one who is at home in the last chapter.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(400, 450)]
    public void Two_hours_of_going_on_leave_nothing_behind(int stage, int growth)
    {
        using var game = Play.New(seed: stage, frame: .3, given: () =>
        {
            (Data.StageIndex, Data.BestStageIndex, Data.PlayerLevel) = (stage, stage - 1, growth);
            foreach (var piece in Data.equipAddDictionary.Values) piece.level = growth;
        });
        var watch = Stopwatch.StartNew();
        Hours(.5);
        long early = GC.GetTotalMemory(true);
        Hours(1.5);
        long late = GC.GetTotalMemory(true);
        says.WriteLine($"stage {Data.BestStageIndex + 1}, level {Data.PlayerLevel}, {Data.StageKillCount} kills");
        says.WriteLine($"{watch.Elapsed.TotalSeconds:0.0} s, {early >> 20} MB, then {late >> 20} MB");
        Assert.Empty(game.Told);
        Assert.True(Data.BestStageIndex > stage);
        Assert.InRange(late - early, long.MinValue, 8 << 20);

        void Hours(double hours)
        {
            for (double left = hours * 3600; left > 0; left -= 10)
            {
                if (Data.AutoStageIndex == 0) Data.AutoStageIndex = 1;
                game.Run(seconds: 10);
            }
        }
    }

    /// <summary>
    /// An hour of a small child at the mouse, who finds the Escape key too. Now and then he quits; then somebody starts the game again. Every
    /// half a minute it is a quarter of a day later: whatever is open then, midnight passes over it.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(2, 60)]
    public void Clicking_everywhere_finds_no_dead_end(int seed, int guide)
    {
        var child = new Random(seed);
        using var game = Play.New(seed, frame: .1, given: () =>
            (Data.IsStart, Data.TutorialIndex, Data.OfflineSeconds) = (guide > 0, guide, 9000));
        TimeManager.ActiveTime();
        double blocked = 0;
        int clicks = 0, starts = 0;
        for (double time = 0; time < 3600; time += 1)
        {
            if (game.World.Ended) { game.Restart(); starts++; }
            if (clicks % 20 == 19) game.Sleep(TimeSpan.FromHours(6));
            int what = child.Next(60);
            if (what == 0) game.Press(Key.Escape);
            else if (what == 1) Hold(game);
            else if (what < 30 && Buttons(game) is { Count: > 0 } all) game.Click(all[child.Next(all.Count)]);
            else game.Click(new Vector2(child.Next((int)game.World.Screen.X), child.Next((int)game.World.Screen.Y)));
            clicks++;
            game.Run(seconds: child.NextDouble() * 1.8);
            blocked = Popup.IsBlocked && !SaveMode.IsSaveMode ? blocked + 1 : 0;
            Assert.True(blocked < 10, $"nothing can be touched any more after {time} s");
        }
        says.WriteLine($"{clicks} clicks, {starts} new starts, stage {Data.BestStageIndex + 1}, mission {Data.TutorialIndex + 1}");
        Assert.Empty(game.Told);
        if (game.World.Ended) game.Restart();
        if (SaveMode.IsSaveMode) Hold(game);
        for (int i = 0; i < 5 && Popup.IsActive; i++) game.Press(Key.Escape).Run(seconds: 1);
        game.Until(() => !Load.IsMoving, atMost: 30); // the loading picture is neither title nor stage
        if (global::GameManager.Now is global::Game.SideManager) global::GameManager.ExitStage(); // nobody waits for all his tickets
        else if (global::Game.StageManager._stageManager == null) game.Login().Begin();
        game.Until(() => global::Game.StageManager._stageManager != null && game.Monsters.Count > 0 && !Popup.IsBlocked, atMost: 30);
    }

    static void Hold(Play game)
    {
        game.World.Input.Press();
        game.Run(seconds: 2.5);
        game.World.Input.Release();
        game.Run(seconds: 1.5);
    }

    /// <summary>Whoever leaves a screen open over night finds there in the morning what the new day has brought.</summary>
    [Theory]
    [InlineData(Load.SceneName.Shop, "the free parcel again")]
    [InlineData(Load.SceneName.Event, "one more day together")]
    [InlineData(Load.SceneName.Stage, "the present of the second day")]
    public void Midnight_passes_over_an_open_screen(Load.SceneName screen, string brings)
    {
        using var game = Play.New(given: () =>
        {
            Data.TutorialIndex = Logic.TutorialMissionList.Count;
            Data.loginCheckAddReceiveList[0] = true;
            Scene.Shop.ShopMenu = Scene.Shop.Menu.Event;
        });
        game.Run(seconds: 1.2);
        TimeManager.ActiveTime();
        if (screen == Load.SceneName.Stage) global::Game.StageManager.OpenLoginAddReward(); else CanvasUI.AddScene(screen);
        game.Run(seconds: .5);
        if (screen == Load.SceneName.Shop) game.Click("Buy").Run(seconds: .5).Click("Yes").Run(seconds: 3).Click(new Vector2(960, 60)).Run(seconds: .5);
        if (screen == Load.SceneName.Event) game.Click(game.Find("Tabs")!.Find<Control>("4")!).Run(seconds: .5);
        Assert.False(IsThere());
        game.Sleep(TimeSpan.FromDays(1)).Run(seconds: 3);
        Assert.True(IsThere(), brings);

        bool IsThere() => screen switch
        {
            Load.SceneName.Shop => game.Find<Button>("Buy")!.Enabled,
            Load.SceneName.Event => game.World.Root.Front<Label>("Days")!.Text == "2",
            _ => game.Find("Claim") != null,
        };
    }

    /// <summary>The middles of all that can be clicked now.</summary>
    static List<Vector2> Buttons(Play game)
    {
        var found = new List<Vector2>();
        Look(game.World.Root);
        return found;

        void Look(Node node)
        {
            if (!node.Active) return;
            if (node is Engine.Button { IsFree: true } button) found.Add(button.Heart);
            foreach (var child in node.Children) Look(child);
        }
    }
}
