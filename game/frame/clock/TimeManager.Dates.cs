using System.Globalization;

namespace Single.Manager;

/// <summary>Days of the game, and countdowns that are saved.</summary>
public partial class TimeManager
{
    const long HalfDayTicks = 12 * TimeSpan.TicksPerHour;
    static long SinceSix(DateTime time) => time.Ticks - HalfDayTicks / 2;
    /// <summary>Half-days begin at six and at eighteen. This is the time's, counted from the first of all.</summary>
    public static long HalfDay(DateTime time) => SinceSix(time) / HalfDayTicks;

    /// <summary>The time by which the game's days are counted: nine hours east of Greenwich.</summary>
    public static DateTime ConvertDefaultTime(DateTime time) => time.AddHours(9);
    /// <summary>As the player's own clock shows it.</summary>
    public static DateTime ConvertLocalTime(DateTime time) => DateTime.SpecifyKind(time, DateTimeKind.Utc).ToLocalTime();
    /// <summary>The same in letters that mean the same in every country: some count other years.</summary>
    public static string LocalText(DateTime time) =>
        ConvertLocalTime(time).ToString(DateTimeFormat, CultureInfo.InvariantCulture);
    public static DayOfWeek DayOfWeek => ConvertDefaultTime(ServerTime).DayOfWeek;

    public static TimeSpan RemainNextDayTime()
    {
        var now = ConvertDefaultTime(ServerTime);
        return now.Date.AddDays(1) - now;
    }

    public static TimeSpan RemainNextHalfDayTime() => new(HalfDayTicks - SinceSix(ConvertDefaultTime(ServerTime)) % HalfDayTicks);

    public static void SetNowTime(TimeType type) => Begin(type, ServerTime);
    public static void RemoveTime(TimeType type) => Begin(type, DateTime.MinValue);
    /// <summary>Moves its beginning.</summary>
    public static void AddTime(TimeType type, TimeSpan span) => Begin(type, Data.TimeDictionary[type] + span);
    /// <summary>It runs.</summary>
    public static bool IsContainTime(TimeType type) => Data.TimeDictionary.GetValueOrDefault(type) != DateTime.MinValue;

    static void Begin(TimeType type, DateTime time) => Data.TimeDictionary[type] = time;

    /// <summary>What is left of a countdown; nothing when it doesn't run.</summary>
    public static TimeSpan GetRemainTime(TimeType type) =>
        IsContainTime(type) ? GetRemainTime(Length(type), Data.TimeDictionary[type]) : TimeSpan.Zero;

    static TimeSpan Length(TimeType type) =>
        type == TimeType.SurprisePack ? Scene.Mission.SurprisePackTime : Scene.Battle.GetTicketTime();

    public static TimeSpan GetRemainTime(TimeSpan maxTime, DateTime startTime)
    {
        var left = maxTime - (ServerTime - startTime);
        return left > TimeSpan.Zero ? left : TimeSpan.Zero;
    }
}
