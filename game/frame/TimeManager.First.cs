namespace Single.Manager;

/// <summary>The game clock. First shape: countdowns know when they began, and nothing falls due.</summary>
public partial class TimeManager
{
    public const string DateTimeFormat = "yyyy-MM-dd HH:mm:ss";

    public static void SetNowTime(TimeType type) => Begin(type, Clock.Now);
    public static void RemoveTime(TimeType type) => Begin(type, DateTime.MinValue);
    public static bool IsContainTime(TimeType type) => Data.TimeDictionary.GetValueOrDefault(type) != DateTime.MinValue;

    static void Begin(TimeType type, DateTime time)
    {
        Data.TimeDictionary[type] = time;
        Data.SetReservationData(Data.DataSet.Time, 1);
    }

    public static void SetDelayTime(DelayType type, double seconds) { }
    public static void RemoveDelayTime(DelayType type) { }
}
