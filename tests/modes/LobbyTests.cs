using Single;
using Single.Manager;
using Mode = GameManager.Game;
using Rules = Scene.Battle;
using Fight = GameManager;

namespace Tests.Modes;

/// <summary>The doors of the side modes, by real clicks.</summary>
public class LobbyTests
{
    static Play Open(Rules.Menu menu, Action? given = null)
    {
        var game = Play.New(given: () =>
        {
            (Data.StageIndex, Data.BestStageIndex, Data.TutorialIndex) = (400, 399, Logic.TutorialMissionList.Count);
            given?.Invoke();
        });
        Rules.battleMenu = menu;
        CanvasUI.AddScene(Load.SceneName.Contents);
        return game.Until(() => game.Find("Hall") != null, atMost: 3).Run(seconds: .6);
    }

    static Control Inside(Play game, string door, string name) => (Control)game.Find(door)!.Find(name)!;

    [Fact]
    public void Through_a_door_into_the_fight_and_back_before_it()
    {
        using var game = Open(Rules.Menu.Money);
        game.Click(Inside(game, "Tower", "Enter")).Run(seconds: 1).Click("Enter").Until(() => Fight.GameType == Mode.Tower, atMost: 10);
        game.Run(seconds: 2).Click("Leave").Until(() => game.Find("Hall") != null, atMost: 10);
        Assert.True(Fight.IsStage);
        Assert.Equal([], game.Told);
    }

    /// <summary>The fight goes on below, and "Now open" is read here too.</summary>
    [Fact]
    public void A_boss_who_falls_meanwhile_opens_the_next_hall()
    {
        int opens = Fight.GetOpenCount(Fight.Contents.Boss);
        using var game = Open(Rules.Menu.Money, () => (Data.StageIndex, Data.BestStageIndex) = (opens - 1, opens - 2));
        game.ToBoss().Monsters[0].EntityKill(game.Mage);
        game.Run(seconds: 2).Click(game.Find("Tabs")!.Find<Engine.Button>($"{(int)Rules.Menu.Challenge}")!);
        Assert.Equal(Rules.Menu.Challenge, Rules.battleMenu);
    }

    [Fact]
    public void The_guide_sends_nobody_back_to_where_he_was_beaten_before_he_has_grown()
    {
        using var game = Open(Rules.Menu.Money, () => Data.TutorialIndex = Tutorial.FirstOpenIndex(Tutorial.Mission.ClearTower));
        Assert.Equal(Mode.Tower, Rules.WantedMode);
        game.Click(Inside(game, "Tower", "Enter")).Run(seconds: 1).Click("Enter").Until(() => Fight.GameType == Mode.Tower, atMost: 10);
        game.Run(seconds: 2).Click("Leave").Until(() => game.Find("Hall") != null, atMost: 10);
        Assert.NotEqual(Mode.Tower, Rules.WantedMode);
        Data.TutorialIndex = Logic.TutorialMissionList.FindIndex(Data.TutorialIndex, row => row.mission == Tutorial.Mission.EnemyKill);
        Assert.Equal(Mode.None, Rules.WantedMode);
        Data.PlayerLevel += 10;
        Assert.Equal(Mode.Tower, Rules.WantedMode);

        Load.MoveGame(Mode.Tower);
        game.Until(() => Fight.GameType == Mode.Tower && Fight.IsGame, atMost: 10);
        Assert.True(Rules.IsDue(Mode.Stone));
        Fight.Now!.player!.EntityKill(null);
        game.Until(() => Fight.IsStage, atMost: 10);
        Assert.Equal((true, false), (Rules.IsDue(Mode.Gold), Rules.IsDue(Mode.Stone))); // that one is as hard
    }

    [Fact]
    public void After_a_won_challenge_the_hand_leads_out_to_its_reward()
    {
        using var game = Open(Rules.Menu.Money, () => Data.TutorialIndex = Tutorial.FirstOpenIndex(Tutorial.Mission.ClearTower));
        var hall = App.Scenes.Children.OfType<Rules>().Single();
        string? Pointed() => Below(hall).OfType<Finger>().Single().Target?.Name;
        Assert.Equal("Enter", Pointed());
        Data.contentsDic[Mode.Tower].step = 99;
        hall.UpdateScene();
        Assert.Equal("Back", Pointed());

        Data.contentsDic[Mode.Tower].isAuto = 1; // who goes on by himself stands in the next one by then
        Load.MoveGame(Mode.Tower);
        game.Until(() => Fight.GameType == Mode.Tower, atMost: 10).Run(seconds: 1);
        Assert.Equal("Leave", game.World.Root.Front<Finger>("")?.Target?.Name);

        static IEnumerable<Node> Below(Node node) => node.Children.SelectMany(Below).Prepend(node);
    }

    /// <summary>A leap takes three keys, and three levels.</summary>
    [Theory]
    [InlineData(2, 50, "Keys needed for a leap: 3")]
    [InlineData(0, 50, "Keys needed for a leap: 3")]
    [InlineData(5, 2, "Too few levels are left for a leap.")]
    [InlineData(5, 0, "You’ve beaten every level there is!")]
    [InlineData(3, 3, null)]
    public void Fast_says_what_it_lacks(int keys, int levels, string? says)
    {
        using var game = Open(Rules.Menu.Money);
        Data.contentsDic[Mode.Tower].step = Rules.GetMaxStep(Mode.Tower) + 1 - levels;
        Data.contentsDic[Mode.Tower].ticketCount = keys;
        Assert.Equal(says == null, Rules.AutoEnable(Mode.Tower, 2, true));
        Assert.True(says == null || game.Says(says));
    }

    [Fact]
    public void A_step_calls_when_the_campaign_was_as_hard_until_it_has_beaten_him()
    {
        using var player = new OwnPlayer();
        Data.TutorialIndex = Logic.TutorialMissionList.Count;
        Data.contentsDic[Mode.Tower].step = 10;
        int stage = Rules.GetStandardStage(Mode.Tower, 10);
        Data.BestStageIndex = stage + 2;
        Assert.False(Rules.IsStepReady(Mode.Tower));
        Data.BestStageIndex++;
        foreach (var other in (Mode[])[Mode.Treasure, Mode.Proof, Mode.Gold]) Rules.Try(other);
        Assert.True(Rules.IsStepReady(Mode.Tower));
        Rules.Try(Mode.Tower);
        Assert.False(Rules.IsStepReady(Mode.Tower));
        Data.PlayerLevel += 10;
        Assert.True(Rules.IsStepReady(Mode.Tower));
    }

    /// <summary>One a second, while one looks; and without any the button still brings some.</summary>
    [Fact]
    public void Tickets_come_back_behind_the_open_tab()
    {
        using var game = Open(Rules.Menu.Money, () => { Rules.SetTicket(Mode.Tower, 0); Rules.SetTicket(Mode.Atk, 0); });
        game.Click(Inside(game, "Tower", "Enter"));
        Assert.Equal((3, true), (Rules.GetTicketCount(Mode.Tower), Fight.IsStage));
        Data.TimeDictionary[TimeManager.TimeType.TowerTicket] -= TimeSpan.FromMinutes(20);
        game.Run(seconds: 4);
        Assert.Equal((5, 0), (Rules.GetTicketCount(Mode.Tower), Rules.GetTicketCount(Mode.Atk)));
    }

    [Fact]
    public void Presents_of_the_half_day_are_claimed_together()
    {
        using var game = Open(Rules.Menu.Money, () => { foreach (var mode in (Mode[])[Mode.Tower, Mode.Coin]) (Data.contentsDic[mode].step, Data.contentsDic[mode].dayStep) = (4, 3); });
        game.Click("ClaimAll").Run(seconds: 2);
        Assert.Equal((Logic.contentsTowerInfoList[3].dayDia, Logic.contentsCoinInfoList[3].dayCoin), (Item.GetItemCount(Item.Name.Dia), Item.GetItemCount(Item.Name.Coin)));
        game.Click(new System.Numerics.Vector2(960, 540)).Run(seconds: 1);
        Assert.Null(game.Find("ClaimAll"));
    }

    /// <summary>Only who has lost a guardian's last game may pay, and only once.</summary>
    [Fact]
    public void A_guardian_at_his_last_breath_can_be_paid()
    {
        using var game = Open(Rules.Menu.Challenge, () => { Data.contentsDic[Mode.Boss].step = 4; Data.IsBossDown = true; Item.SetItem(Item.Name.Dia, 2600); });
        game.Click("Sweep").Run(seconds: 1).Press(Key.Enter).Run(seconds: 1);
        Assert.Equal((5, false, 100 + Logic.contentsBossInfoList[4].dia), (Rules.GetStep(Mode.Boss), Data.IsBossDown, Item.GetItemCount(Item.Name.Dia)));
        game.Click(new System.Numerics.Vector2(960, 540)).Run(seconds: 1);
        Assert.Null(game.Find("Sweep"));
    }
}
