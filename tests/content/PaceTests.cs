/*
 * Plays whole simulated lives against the tables and holds them to the Milestones. The first two
 * tests want no milestone missed over a month and a year; the third compares the stages reached
 * with different playing times.
 */
using Pace;

namespace Tests.Content;

/// <summary>Tables can fit together and still play badly: so somebody lives by them.</summary>
public class PaceTests
{
    /// <summary>
    /// One line for each milestone missed, so an empty text means that all hold.
    /// </summary>
    static string Missed(Life life) => string.Join('\n', Milestones.Of(life)
        .Where(result => !result.Holds).Select(result => $"{result.What}: {result.Now:0.0}, wanted {result.Wanted}"));

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void The_first_month_keeps_its_pace(int seed) => Assert.Equal("", Missed(new(days: 30, minutesADay: 120, seed)));

    [Fact]
    public void A_year_never_runs_away_nor_stands_still() => Assert.Equal("", Missed(new(days: 365, minutesADay: 120, seed: 1)));

    [Fact]
    public void Playing_more_brings_more_but_no_other_game()
    {
        // The average of five seeds evens out luck. What remains is allowed for by .97: if little
        // is 1000, ordinary may be as low as 970, but much must lie between 1000 and 1150.
        double Stage(int minutes) => Enumerable.Range(1, 5).Average(seed => new Life(30, minutes, seed).Stage);
        double little = Stage(30), ordinary = Stage(120), much = Stage(300);
        const double luck = .97;
        Assert.InRange(ordinary, little * luck, much / luck);
        Assert.InRange(much, little, little * 1.15);
    }
}
