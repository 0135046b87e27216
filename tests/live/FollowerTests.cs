using Single;

namespace Tests.Live;

/// <summary>The first evening of a player who does only what the game asks of him.</summary>
public class FollowerTests
{
    const double Evening = 120;
    /// <summary>Minutes that may pass without the guide getting on, before the challenges and after, and those of its first part.</summary>
    const double Early = 3, Late = 7, Least = 35, Most = 50;
    /// <summary>Minutes that may pass without anything new, in the first quarter of an hour and after: one and ten are aimed at, the rest is luck.</summary>
    const double Busy = 2.5, Calm = 12;
    /// <summary>Seconds from click to click.</summary>
    const double Breath = 1.5;
    /// <summary>Stages that have fallen after so many minutes: who races ahead stands before a wall later.</summary>
    static readonly (int Minutes, int Least, int Most)[] road = [(8, 9, 20), (15, 20, 40), (30, 65, 85), (60, 90, 126), (119, 115, 150)];

    [Fact]
    public void Who_follows_fingers_and_dots_comes_through_the_guide_and_meets_something_new_all_evening()
    {
        using var game = Play.Fresh();
        game.Login().Click("Start").Run(seconds: 3);
        var follower = new Follower(game);
        var met = new HashSet<string>();
        double since = 0, news = 0, learned = 0;
        int row = -1, challenges = Tutorial.FirstOpenIndex(Tutorial.Mission.ClearTower),
            last = Tutorial.FirstOpenIndex(Tutorial.Mission.EndGuide);
        for (double now = 0; now < Evening * 60; now += Breath)
        {
            follower.Look();
            game.Run(seconds: Breath);
            if (Data.TutorialIndex <= last) learned = now;
            Assert.True(now - since < (row < challenges ? Early : Late) * 60 || row > last, $"{Tutorial.Now} waits; he has clicked {string.Join(" ", follower.Did)}");
            foreach (var (minutes, least, most) in road)
                if (now >= minutes * 60 && now < minutes * 60 + Breath) Assert.InRange(Data.BestStageIndex + 1, least, most);
            if (Pace.Player.Around().Count(met.Add) > 0) news = now;
            Assert.True(now - news < (now < 15 * 60 ? Busy : Calm) * 60, $"nothing new since minute {news / 60:0}");
            if (Tutorial.Index == row) continue;
            (row, since) = (Tutorial.Index, now);
            follower.Forget();
        }
        Assert.InRange(learned, Least * 60, Most * 60);
        Assert.Equal(4, Data.PartyDictionary[Scene.Party.Game.Tower].summonList.Count); // whoever joined the team goes along into the challenges
        Assert.Empty(game.Told);
    }
}
