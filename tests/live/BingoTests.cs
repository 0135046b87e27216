using Single;
using Single.Manager;

namespace Tests.Live;

public class BingoTests
{
    static Play Open(int balls)
    {
        var game = Play.New(given: () =>
        {
            Data.TutorialIndex = Logic.TutorialMissionList.Count;
            Item.SetItem(Item.Name.BingoToken, balls);
        });
        game.Run(seconds: .5);
        CanvasUI.AddScene(Load.SceneName.Bingo);
        return game.Run(seconds: .8);
    }

    static int Hits => Data.bingoActiveList.Count(hit => hit);

    [Fact]
    public void A_newcomer_hits_five_times_and_five_misses_are_never_followed_by_a_sixth()
    {
        using var game = Open(balls: 60);
        Assert.Equal((16, 16), (Data.bingoNumberList.Distinct().Count(), Data.bingoActiveList.Count));
        Data.BingoMaxCount = 5;
        game.Run(seconds: .1).Click("Many").Run(seconds: 3);
        Assert.Equal((5, 55), ((int)Hits, (int)Item.GetItemCount(Item.Name.BingoToken)));
        for (int left = 5; left > 0; left--)
        {
            game.Press(Key.Escape).Run(seconds: .4);
            int before = Hits;
            for (int draw = 0; draw < 6 && Hits == before; draw++) game.Click("One").Run(seconds: 1.6);
            Assert.True(Hits > before, $"six misses in a row with {left} rounds left");
        }
    }

    /// <summary>The prize that a line shows at its end is the one that it pays.</summary>
    [Theory]
    [InlineData("Line1", 4, 5, 6, 7)]
    [InlineData("Line4", 0, 4, 8, 12)]
    [InlineData("Line6", 2, 6, 10, 14)]
    public void A_line_pays_the_prize_at_its_end(string prize, params int[] cells)
    {
        using var game = Open(balls: 0);
        var ends = game.Find<Control>(prize)!;
        foreach (int cell in cells)
        {
            Data.bingoActiveList[cell] = true;
            var ball = game.Find<Control>($"Cell{cell}")!;
            Assert.True(MathF.Abs(ball.Heart.X - ends.Heart.X) < 9 || MathF.Abs(ball.Heart.Y - ends.Heart.Y) < 9);
        }
        Load.UpdateLastScene();
        game.Click(prize).Run(seconds: .5);
        Assert.Equal([int.Parse(prize[4..])], Data.bingoInfoList.Index().Where(line => line.Item).Select(line => line.Index));
    }

    [Fact]
    public void No_prize_lights_up_before_its_last_number_is_drawn()
    {
        using var game = Open(balls: 60);
        for (int cell = 0; cell < 16; cell++) Data.bingoActiveList[cell] = cell != 5;
        Data.BingoFailCount = 1000;
        Load.UpdateLastScene();
        game.Click("One");
        Assert.Equal(16, Hits);
        for (int i = 0; i < 9; i++) Assert.False(game.Run(seconds: .1).Find<ItemUI>("Line1")!.IsSelect);
        Assert.True(game.Run(seconds: .5).Find<ItemUI>("Line1")!.IsSelect);
    }

    [Fact]
    public void A_full_card_takes_no_more_balls_pays_each_line_once_and_is_dealt_anew()
    {
        using var game = Open(balls: 300);
        for (int cell = 0; cell < 14; cell++) Data.bingoActiveList[cell] = true;
        Data.BingoFailCount = 1000;
        Data.BingoMaxCount = 60;
        game.Run(seconds: .1).Click("Many").Run(seconds: 3);
        Assert.Equal((16, 298), ((int)Hits, (int)Item.GetItemCount(Item.Name.BingoToken)));

        game.Press(Key.Escape).Run(seconds: .4);
        double gems = Item.GetItemCount(Item.Name.Dia);
        var lines = Logic.bingoRewardInfo.Where(line => line.reward == Logic.bingoRewardInfo[0].reward);
        game.Run(seconds: .5).Click("Line0").Run(seconds: .5);
        Assert.DoesNotContain(false, Data.bingoInfoList);
        Assert.Equal(gems + lines.Sum(line => line.count), Item.GetItemCount(Item.Name.Dia));

        game.Press(Key.Escape).Run(seconds: .4);
        game.Run(seconds: .5).Click("Reset").Run(seconds: .5);
        Assert.Equal((0, 0), ((int)Hits, Data.bingoInfoList.Count(paid => paid)));
    }
}
