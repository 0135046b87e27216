using Single;

namespace Tests.Live;

/// <summary>The first hour of a player who does only what the game asks of him.</summary>
public class FollowerTests
{
    /// <summary>Minutes that may pass without the guide getting on, before the challenges and after, and those of its first part.</summary>
    const double Early = 3, Late = 7, Least = 38, Most = 50;
    /// <summary>Stages that have fallen after so many minutes.</summary>
    static readonly (int Minutes, int Stages)[] road = [(8, 9), (15, 20), (30, 65)];

    [Fact]
    public void Who_follows_fingers_and_dots_comes_through_the_guide_to_the_first_jar()
    {
        using var game = Play.Fresh();
        game.Login().Click("Start").Run(seconds: 3);
        var follower = new Follower(game);
        int row = -1, second = 0, since = 0, challenges = Tutorial.FirstOpenIndex(Tutorial.Mission.ClearTower),
            last = Tutorial.FirstOpenIndex(Tutorial.Mission.UpgradeSummon);
        for (; Data.TutorialIndex <= last; second++)
        {
            follower.Look();
            game.Run(seconds: 1);
            Assert.True(second - since < (row < challenges ? Early : Late) * 60, $"{Tutorial.Now} waits; he has clicked {string.Join(" ", follower.Did)}");
            foreach (var (minutes, stages) in road)
                if (second == minutes * 60) Assert.True(Data.BestStageIndex + 1 >= stages, $"stage {Data.BestStageIndex + 1} after {minutes} minutes, {stages} wanted");
            if (Tutorial.Index == row) continue;
            (row, since) = (Tutorial.Index, second);
            follower.Forget();
        }
        Assert.InRange(second, Least * 60, Most * 60);
        Assert.Equal(4, Data.PartyDictionary[Scene.Party.Game.Tower].summonList.Count); // whoever joined the team goes along into the challenges
        Assert.Empty(game.Told);
    }
}
