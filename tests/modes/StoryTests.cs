using Single;

namespace Tests.Modes;

/// <summary>A new player sees how it began, and lands in the campaign.</summary>
public class StoryTests
{
    static Play Begin()
    {
        var game = Play.Fresh();
        game.Login().Click("Start").Until(() => global::GameManager.Now is global::Game.StoryManager, atMost: 10);
        return game;
    }

    [Fact]
    public void Whoever_clicks_through_it_sees_three_fall_and_begins()
    {
        using var game = Begin();
        var foes = global::GameManager.Now!.Field.monsterList;
        int lines = 0, fallen = 0;
        game.Until(() =>
        {
            if (game.Find("Line") is { IsFree: true } line) { game.Click(line); lines++; }
            if (foes.Count > 0) fallen = Math.Max(fallen, foes.Count(foe => !foe.isAlive));
            return global::GameManager.IsStage;
        }, atMost: 90);
        Assert.Equal((15, 3), (lines, fallen));
        Assert.False(Data.IsStart);
        Assert.Equal([], game.Told);
    }

    [Fact]
    public void The_first_Tab_shows_the_way_out_and_Enter_goes_on_in_the_story()
    {
        using var game = Begin();
        game.Until(() => game.Find("Line") != null, atMost: 20);
        string Said() => Eye.Texts(game.Find("Line")!).Last();
        string first = Said();
        game.Press(Key.Enter).Run(seconds: 2);
        Assert.NotEqual(first, Said());
        Assert.Equal("Skip", game.Press(Key.Tab).World.Keys.Focus?.Name);
    }

    [Theory]
    [InlineData(.5)]
    [InlineData(4)]
    [InlineData(9)]
    public void It_can_be_left_at_any_moment(double after)
    {
        using var game = Begin();
        game.Run(seconds: after).Click("Skip").Until(() => global::GameManager.IsStage, atMost: 10);
        Assert.Equal([], game.Told);
    }
}
