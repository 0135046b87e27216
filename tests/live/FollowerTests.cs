using Single;

namespace Tests.Live;

/// <summary>The first evening of a player who does only what the game asks of him, and the week after it.</summary>
public class FollowerTests
{
    const double Evening = 120;
    /// <summary>Minutes that may pass without the guide getting on, before the challenges and after, and those of its first part.</summary>
    const double Early = 3, Late = 5, Least = 25, Most = 40;
    /// <summary>Minutes that may pass without anything new, in the first quarter of an hour and after.</summary>
    const double Busy = 2, Calm = 10;
    /// <summary>Minutes of each later day, and stages that have fallen after a week of them.</summary>
    const double Visit = 10, Far = 300;
    /// <summary>Stages that have fallen after so many minutes: who races ahead stands before a wall later.</summary>
    static readonly (int Minutes, int Least, int Most)[] road = [(8, 9, 20), (15, 20, 55), (30, 65, 100), (60, 90, 130), (119, 115, 160)];

    /// <summary>Bad luck spoils one evening in many. What the game itself does wrong spoils the next ones too.</summary>
    [Fact]
    public void Who_follows_fingers_and_dots_comes_through_the_guide_meets_something_new_all_evening_and_gets_far_in_ten_minutes_a_day()
    {
        if (Spoilt(dice: 1) is { } first) Assert.Equal([null, null], [Spoilt(dice: 2), Spoilt(dice: 3)]);
    }

    /// <summary>Also without a single gem left for draws: then other things come first.</summary>
    [Theory]
    [InlineData(false, 1280, 960)]
    [InlineData(true, 2560, 1080)]
    public void Who_only_follows_the_finger_comes_through_the_guide_and_reads_all_that_lies_beside_it(bool spends, int wide, int tall)
    {
        using var game = Play.Fresh();
        game.World.Screen = new(wide, tall);
        game.Login().Click("Start").Run(seconds: 3);
        Dice.Seed(1);
        var follower = new Follower(game, dots: false);
        int row = 0, spent = 0;
        for (double now = 0, since = 0; Data.TutorialIndex <= Tutorial.FirstOpenIndex(Tutorial.Mission.EndGuide); now += follower.Live())
        {
            if (spends && spent != Tutorial.Index && Single.Manager.Load.Count == 1 && !Popup.IsActive)
            {
                spent = Tutorial.Index;
                Item.SetItem(Item.Name.Dia, 0);
            }
            if (row != Tutorial.Index) (row, since) = (Tutorial.Index, now);
            Assert.True(now - since < Late * 60, $"{Tutorial.Now} waits; he has clicked {string.Join(" ", follower.Did)}");
            Assert.DoesNotContain(Eye.Faults(game.World), fault => fault.Contains("finger"));
        }
    }

    /// <summary>What was wrong with an evening or the week, if anything.</summary>
    static string? Spoilt(int dice)
    {
        using var game = Play.Fresh();
        game.Login().Click("Start").Run(seconds: 3);
        Dice.Seed(dice);
        string? wrong = Live(game) ?? Return(game);
        Assert.Empty(game.Told);
        return wrong;
    }

    static string? Return(Play game)
    {
        for (int day = 1; day <= 7; day++)
        {
            game.Sleep(TimeSpan.FromHours(23.8)).Restart().Login().Click("Start").Run(seconds: 3);
            var follower = new Follower(game);
            for (double now = 0; now < Visit * 60;) now += follower.Live();
        }
        return Data.BestStageIndex + 1 >= Far ? null : $"after a week {Data.BestStageIndex + 1} stages have fallen";
    }

    static string? Live(Play game)
    {
        var follower = new Follower(game);
        var met = new HashSet<string>();
        double since = 0, news = 0, learned = 0;
        int passed = 0;
        int row = -1, challenges = Tutorial.FirstOpenIndex(Tutorial.Mission.ClearTower),
            last = Tutorial.FirstOpenIndex(Tutorial.Mission.EndGuide);
        for (double now = 0; now < Evening * 60;)
        {
            now += follower.Live();
            if (Data.TutorialIndex <= last) learned = now;
            if (now - since >= (row < challenges ? Early : Late) * 60 && row <= last) return $"{Tutorial.Now} waits; he has clicked {string.Join(" ", follower.Did)}";
            if (passed < road.Length && road[passed] is var (minutes, least, most) && now >= minutes * 60)
            {
                if (Data.BestStageIndex + 1 < least || Data.BestStageIndex + 1 > most) return $"after {minutes} minutes {Data.BestStageIndex + 1} stages have fallen";
                passed++;
            }
            if (Pace.Player.Around().Count(met.Add) > 0) news = now;
            if (now - news >= (now < 15 * 60 ? Busy : Calm) * 60) return $"nothing new since minute {news / 60:0}";
            if (Tutorial.Index == row) continue;
            (row, since) = (Tutorial.Index, now);
        }
        if (learned < Least * 60 || learned > Most * 60) return $"the guide has shown everything after {learned / 60:0} minutes";
        return Data.PartyDictionary[Scene.Party.Game.Tower].summonList.Count == 4 ? null : "whoever joined the team stays behind in the challenges";
    }
}
