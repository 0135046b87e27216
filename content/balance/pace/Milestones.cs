/*
 * Holds one simulated Life against limits and yields a verdict for each. Of only reads what Life
 * and its Player have recorded, and Most and Between turn each figure into a Result. Times are in
 * minutes and are divided by Life.Day where a limit is in days. Several checks are left out when
 * the life was too short for them.
 */
using Character;
using Single;

namespace Pace;

/// <summary>What must hold for the game to feel right, whoever plays it and with whatever luck.</summary>
static class Milestones
{
    /// <summary>Where players should stand: a range comes from luck in draws.</summary>
    public static readonly (double Minutes, int Least, int Most)[] Road =
    [
        (8, 9, 11), (15, 20, 35), (30, 65, 80), (60, 99, 126), (Life.Day, 118, 136), (2 * Life.Day, 190, 223), (3 * Life.Day, 216, 268),
        (7 * Life.Day, 341, 392), (14 * Life.Day, 466, 480), (30 * Life.Day, 649, 746), (60 * Life.Day, 1017, 1049),
        (180 * Life.Day, 1537, 1593), (365 * Life.Day, 1890, 1940),
    ];

    /// <summary>
    /// Now is the figure before Most rounds it, so 27.04 against a limit of 27 is reported as 27.04
    /// and still holds.
    /// </summary>
    public readonly record struct Result(string What, string Wanted, double Now, bool Holds);

    public static IEnumerable<Result> Of(Life life)
    {
        yield return Most("minutes to stage 5", life.Reached(5), 5);
        yield return Most("minutes to stage 20", life.Reached(20), 15);
        yield return Most("minutes to stage 50", life.Reached(50), 25);
        var guide = life.Player.GuideRows;
        // FindIndex gives -1 if the player never got to that row; the time then counts as infinite
        // and fails the limit.
        int end = guide.FindIndex(row => row.Row == Tutorial.FirstOpenIndex(Tutorial.Mission.EndGuide));
        yield return Most("minutes to the end of the guide", end >= 0 ? guide[end].Time : double.PositiveInfinity, 65);
        yield return Most("minutes at the slowest row of the guide", guide.Where(row => row.Time <= Life.Evening).Max(row => row.Minutes), 20);
        yield return Most("minutes at one stage on the first evening", life.LongestStand(0, Life.Evening), 30);
        yield return Most("minutes without anything new, first quarter", life.Player.LongestBoredom(0, 15), 3);
        yield return Most("minutes without anything new, first evening", life.Player.LongestBoredom(15, Life.Evening), 10);
        yield return Most("seconds of the slowest cycle", life.Player.Cycles.Max(cycle => cycle.Seconds), 60);

        // Without a single day Cycles is empty, and Average would throw on it.
        if (life.Days == 0) yield break;
        // Rounded to whole seconds here because Between compares exactly: 21.4 becomes 21 and
        // passes, 21.6 becomes 22 and fails.
        yield return Between("seconds of a cycle 12 stages below the best", Math.Round(life.Cycles.Average(day => day.Below)), 17, 21);
        // whoever has just felled a boss in his 27 s needs half of that the next time, and twelve for waves and ways
        yield return Most("seconds of a cycle at the best stage, from day 2", life.Cycles.Skip(1).Select(day => day.Best).DefaultIfEmpty().Average(), 27);
        if (life.Days >= 2) yield return Most("days to stage 180", life.Reached(180) / Life.Day, 2);
        yield return Most("days at one stage in the first month", life.LongestStand(0, 30 * Life.Day) / Life.Day, 4);
        yield return Most("nights until day 180 that paid for no level", life.PoorNights.Count(day => day <= 180), 0);
        if (life.Days >= 30) yield return Most("attacks a second on day 30: 3.2 are the cap", At(30).Max(sheet => PlayerCharacter.GetAts(sheet)), 3.2);
        if (life.Days >= 90) yield return Most("block and evasion on day 90: 50 is the cap", At(90).Max(sheet => Math.Max(sheet.guardRate, sheet.evasion)), 49);
        if (life.Days > 30) yield return Most("days at one stage until day 180", life.LongestStand(30 * Life.Day, 180 * Life.Day) / Life.Day, 14);
        if (life.Days > 180) yield return Most("days at one stage after day 180", life.LongestStand(180 * Life.Day, double.MaxValue) / Life.Day, 28);
        // Stage counts from 1, so whoever has felled the last stage stands at Length and fails:
        // one must be left.
        if (life.Days >= 365) yield return Most("stage after a year", life.Stage, Logic.stageInfoList.Length - 1);

        // Takes in the first evening too, and a moment right at the end of the day, such as minute
        // 43200 for day 30.
        IEnumerable<Logic.PlayerStat> At(int day) => life.Moments.Where(moment => moment.Time <= day * Life.Day).Select(moment => moment.Sheet);
    }

    /// <summary>As exactly as it is told.</summary>
    static Result Most(string what, double now, double most) => new(what, $"at most {most}", now, Math.Round(now, 1) <= most);
    static Result Between(string what, double now, double least, double most) => new(what, $"{least} to {most}", now, now >= least && now <= most);
}
