namespace Single;

/// <summary>Dates, and how long something takes.</summary>
public partial class Word
{
    public static string GetDateTime(DateTime date) =>
        GetSplitDis(Sentence.DateTimeFormat, $"{date.Year}", $"{date.Month:00}", $"{date.Day:00}");

    /// <summary>With hours only from one hour on.</summary>
    public static string GetTime(TimeSpan time) => time.TotalHours >= 1 ? GetHourTime(time) : GetMinuteTime(time);
    public static string GetHourTime(TimeSpan time) =>
        GetSplitDis(Sentence.HourTimeFormat, $"{(long)time.TotalHours:00}", $"{time.Minutes:00}", $"{time.Seconds:00}");
    public static string GetMinuteTime(TimeSpan time) =>
        GetSplitDis(Sentence.TimeFormat, $"{(long)time.TotalMinutes:00}", $"{time.Seconds:00}");
    public static string GetHour(int hours) => GetSplitDis(Sentence.HourFormat, $"{hours}");

    /// <summary>The hours in colour, then what is left of them.</summary>
    public static string GetColorHourTime(TimeSpan time)
    {
        int hours = (int)time.TotalHours;
        return $"{Hot(GetHour(hours))} {GetMinuteTime(time - TimeSpan.FromHours(hours))}";
    }

    public static string GetRemainDays(TimeSpan time) =>
        time.TotalDays < 1 ? GetRemainHours(time) : GetSplitDis(Sentence.RemainDays, $"{(long)time.TotalDays}");
    public static string GetRemainHours(TimeSpan time) => GetSplitDis(Sentence.RemainHours, $"{(long)time.TotalHours}");
    public static string GetRemainSeconds(TimeSpan time) => GetSplitDis(Sentence.RemainSeconds, $"{(long)time.TotalSeconds}");
    public static string GetResetTime(TimeSpan time) => GetSplitDis(Sentence.ResetTime, Hot(GetHourTime(time)));
    /// <summary>Today's was taken. The game's days turn at the same moment everywhere, in Europe in the afternoon: it says when.</summary>
    public static string GetNextDay() => GetSplitDis(Sentence.Popup_FreeTaken, GetHourTime(Manager.TimeManager.RemainNextDayTime()));
    public static string GetWaitItemTime(TimeSpan time) => GetSplitDis(Sentence.WaitItem, GetTime(time));
    public static string GetWaitProductTime(TimeSpan time) => GetSplitDis(Sentence.WaitProduct, GetTime(time));

    /// <summary>How often a skill comes. What makes it faster stands behind the time.</summary>
    public static string GetCoolTimeDis(float time, float accelTime) => GetSplitDis(Sentence.SkillTime,
        time + GetColorString($"(-{Tool.NumberToString(accelTime, 1)})", Resource.GetColor(Resource.CustomColor.Lime)));
    public static string GetCoolTimeDis(float time) => GetSplitDis(Sentence.SkillTime, time > 0 ? $"{time:0.#}" : " - ");
    public static string GetCoolCountDis(int count) => GetSplitDis(Sentence.SkillCount, count < 1 ? " - " : $"{count}");
}
