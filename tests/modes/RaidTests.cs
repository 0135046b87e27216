using Single;
using Single.Manager;
using Mode = GameManager.Game;
using Fight = GameManager;
using Rules = Scene.Battle;

namespace Tests.Modes;

public class RaidTests
{
    static void Old()
    {
        (Data.StageIndex, Data.BestStageIndex) = (1000, 999);
        for (int i = 0; i < Data.loginCheckAddReceiveList.Count; i++) Data.loginCheckAddReceiveList[i] = true; // their window comes by itself
    }

    [Fact]
    public void A_group_falls_with_its_leader_and_only_with_him()
    {
        using var game = Play.New(given: Old);
        Load.MoveGame(Mode.Assault);
        game.Until(() => Fight.GameType == Mode.Assault && Fight.Now!.Field.IsBattle, atMost: 30);
        var fight = Fight.Now!;
        fight.player!.AddState(new Skill.Invincible(-1, true));
        var group = fight.Field.monsterList.ToArray();
        Assert.Equal(4, group.Length);
        foreach (var escort in group[1..]) escort.EntityKill(fight.player);
        game.Run(seconds: 2);
        Assert.True(fight.Field.IsBattle && group[0].isAlive);
        group[0].EntityKill(fight.player);
        game.Until(() => fight.Field.IsBattle && fight.player.Position.X >= -20, atMost: 20); // he walks on by himself
        Assert.InRange(Fight.GetGameTime(), 28, 30);
        Assert.Equal(0, Rules.GetStep(Mode.Assault));
    }

    [Fact]
    public void Who_waits_for_his_turn_breathes()
    {
        Written.NeedsClips();
        using var game = Play.New(given: Old);
        Load.MoveGame(Mode.Assault);
        game.Until(() => Fight.GameType == Mode.Assault, atMost: 30).Run(seconds: .5);
        Assert.All(Fight.Now!.Figures.Children.OfType<Monster.MonsterEntity>(), one => Assert.Equal("Idle", one.rigController.AnimationName));
    }

    [Fact]
    public void A_leader_who_falls_in_the_last_moment_has_lost()
    {
        using var game = Play.New(given: Old);
        Load.MoveGame(Mode.Assault);
        game.Until(() => Fight.GameType == Mode.Assault && Fight.Now!.Field.IsBattle, atMost: 30);
        var fight = Fight.Now!;
        fight.player!.AddState(new Skill.Invincible(-1, true));
        game.Until(() => Fight.GetGameTime() < .1, atMost: 40);
        fight.Field.monsterList[0].EntityKill(fight.player);
        game.Until(() => fight.Field.IsBattle && fight.player.Position.X >= -20, atMost: 20);
        Assert.Same(fight, Fight.Now);
    }

    /// <summary>Begun with yesterday's last ticket, won today.</summary>
    [Fact]
    public void A_raid_over_midnight_costs_none_of_the_new_tickets_and_the_next_one_does()
    {
        using var game = Play.New(given: () => { Old(); Rules.SetTicket(Mode.Assault, 1); });
        Load.MoveGame(Mode.Assault);
        game.Until(() => Fight.GameType == Mode.Assault && Fight.Now!.Field.IsBattle, atMost: 30);
        Data.ResetDailyContents();
        Rules.Win(Mode.Assault, 0);
        Assert.Equal((3, 1), (Rules.GetTicketCount(Mode.Assault), Rules.GetStep(Mode.Assault)));
        Rules.Win(Mode.Assault, 1);
        Assert.Equal(2, Rules.GetTicketCount(Mode.Assault));
    }

    [Fact]
    public void What_was_won_comes_for_tickets_without_a_fight()
    {
        using var game = Play.New(given: () => { Old(); Data.contentsDic[Mode.Assault].step = Logic.contentsAssaultInfoList.Length; }); // nothing is left to win
        game.Run(seconds: .5);
        Rules.battleMenu = Rules.Menu.Assault;
        CanvasUI.AddScene(Load.SceneName.Contents);
        game.Run(seconds: 1).Click("Sweep").Run(seconds: .4);
        game.Find<Amount>("Amount")!.Slide.Value = 2;
        game.Run(seconds: .1).Click("Yes").Run(seconds: .4);
        Assert.Equal((1, 2 * Logic.contentsAssaultInfoList[^1].sweepReward), (Rules.GetTicketCount(Mode.Assault), (int)Item.GetItemCount(Item.Name.LightCrystal)));
        Assert.Equal([], game.Told);
    }

    /// <summary>The dot on the tab must find another on one of the raid's two buttons.</summary>
    [Theory]
    [InlineData(0, "Enter")]
    [InlineData(20, "Sweep")]
    [InlineData(-1, "Sweep")]
    public void It_calls_to_a_fight_or_for_what_its_tickets_pay_without_one(int step, string button)
    {
        using var game = Play.New(given: () =>
        {
            Old();
            Data.TutorialIndex = Logic.TutorialMissionList.Count;
            Data.contentsDic[Mode.Assault].step = step < 0 ? Logic.contentsAssaultInfoList.Length : step;
        });
        game.Run(seconds: .5);
        Rules.battleMenu = Rules.Menu.Assault;
        CanvasUI.AddScene(Load.SceneName.Contents);
        game.Run(seconds: 1);
        Assert.True(RedDot.RedDotCheck(RedDot.Type.Contents_Assault));
        string[] Called() => [.. new[] { "Enter", "Sweep" }.Where(name => game.Run(seconds: 1.1).Find<global::Button>(name) is { IsDot: true, Enabled: true })];
        Assert.Equal([button], Called());
        Rules.SetTicket(Mode.Assault, 0);
        Assert.False(RedDot.RedDotCheck(RedDot.Type.Contents_Assault));
        Assert.Empty(Called());
        Rules.SetTicket(Mode.Assault, 3); // midnight, while he looks on
        Assert.Equal([button], Called());
    }
}
