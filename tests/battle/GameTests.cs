using Util.Battle;

namespace Tests.Battle;

/// <summary>The small games of a duel.</summary>
public class GameTests
{
    static T In<T>(BattleUI.UI kind) where T : BattleUI => Assert.IsType<T>(BossHUD.SetBattleUI(kind));

    [Fact]
    public void The_needle_tells_how_far_it_was_from_the_middle()
    {
        using var game = Play.New();
        game.Run(seconds: .1);
        var dial = In<TimeStop>(BattleUI.UI.TimeStop);
        var told = new List<float>();
        dial.SetFloatTouch(told.Add);
        dial.SetRange(.4f, .6f);
        foreach (var (at, inside) in new[] { (.6f, true), (.61f, false), (.45f, true) })
        {
            dial.SetSlider(at, 1);
            Assert.Equal(inside, dial.IsInside);
        }
        game.Click(new System.Numerics.Vector2(900, 800));
        Assert.Equal(.05f, Assert.Single(told), 4);
        dial.Active = false;
        game.Click(new System.Numerics.Vector2(900, 800));
        Assert.Single(told);
        game.World.Keys.Return(game.Find("Stages")!, shows: true); // he has just closed a window by key
        dial.Active = true;
        game.Press(Key.Space);
        Assert.Equal(2, told.Count);
    }

    [Fact]
    public void Ice_breaks_at_its_goal_and_a_rule_rolls_up()
    {
        using var game = Play.New();
        game.Run(seconds: .1);
        var ice = In<FastTouch>(BattleUI.UI.FastTouch);
        int knocks = 0;
        ice.SetFloatTouch(by => ice.SetSlider(knocks += (int)by, 5));
        for (int i = 0; i < 8; i++) game.Click(new System.Numerics.Vector2(900, 800));
        Assert.Equal((5, false), (knocks, ice.Active));

        var rule = In<Warning>(BattleUI.UI.Warning);
        rule.SetText("Run!");
        rule.SetTimer(1);
        game.Run(seconds: .9);
        Assert.True(rule.Active);
        game.Run(seconds: .2);
        Assert.False(rule.Active);
        Assert.Same(rule, BossHUD.SetBattleUI(BattleUI.UI.Warning));
        Assert.False(rule.Active);
    }

    [Fact]
    public void The_other_hand_runs_round_one_at_a_time()
    {
        using var game = Play.New();
        game.Run(seconds: .1);
        var hands = In<RPS>(BattleUI.UI.RPS);
        var seen = new List<int>();
        foreach (float delta in new[] { .25f, .02f, .02f, .1f, .02f, .02f }) { hands.UpdateUI(delta); seen.Add(hands.Shown); }
        Assert.Equal([1, 2, 0, 1, 2, 2], seen);
    }

    [Fact]
    public void Lamps_stand_below_the_game_that_they_count()
    {
        using var game = Play.New();
        game.Run(seconds: .1);
        var lamps = In<Counter>(BattleUI.UI.EndCounter);
        foreach (var kind in new[] { BattleUI.UI.TimeStop, BattleUI.UI.RPS, BattleUI.UI.FastTouch })
        {
            var task = BossHUD.SetBattleUI(kind)!;
            task.Active = true;
            game.Run(seconds: .1);
            Assert.True(lamps.Y >= task.Area.Bottom, $"{kind}: {lamps.Y}");
            task.Active = false;
        }
    }
}
