using Single;
using Single.Manager;

namespace Tests.Live;

/// <summary>Somebody who can't read: he clicks where a finger points, then where a dot promises something, and answers what asks.</summary>
public class FollowerTests
{
    /// <summary>Minutes that may pass without the guide getting on, before the challenges and after, and until its first part is done.</summary>
    const double Early = 3, Late = 18, Whole = 50;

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
            if (Tutorial.Index == row) continue;
            (row, since) = (Tutorial.Index, second);
            follower.Forget();
        }
        Assert.InRange(second, 0, Whole * 60);
        Assert.Equal(4, Data.PartyDictionary[Scene.Party.Game.Tower].summonList.Count); // whoever joined the team goes along into the challenges
        Assert.Empty(game.Told);
    }
}
