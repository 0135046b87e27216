using System.Globalization;

namespace Single;

/// <summary>What the clock remembers: counters of play, and when countdowns began.</summary>
public partial class Data
{
    public static readonly Dictionary<DataLog, double> dataLogDictionary = [];
    /// <summary>When each countdown began; the least date when it doesn't run.</summary>
    public static readonly Dictionary<TimeManager.TimeType, DateTime> TimeDictionary = [];

    public static double GetLog(DataLog log) => dataLogDictionary.GetValueOrDefault(log);
    public static long GetLogCount(DataLog log) => (long)Math.Round(GetLog(log));
    public static void AddLogCount(DataLog log, double add) => SetLogCount(log, GetLog(log) + add);

    public static void SetLogCount(DataLog log, double value)
    {
        dataLogDictionary[log] = value;
        SetReservationData(DataSet.LogData, 0);
    }

    static void GetLogData()
    {
        // more than this is no day, no time in seconds, and nothing that anybody has counted
        static double Most(DataLog log) => log == DataLog.CreateDay ? DateTime.MaxValue.ToOADate() : 1e11;
        var saved = Fill(Saved<double>("LogData"), (int)DataLog.NumOf, i => (DataLog)i switch
        {
            DataLog.CreateDay => Clock.Now.ToOADate(),
            DataLog.LoginCount => 1,
            _ => 0,
        });
        dataLogDictionary.Clear();
        for (DataLog log = 0; log < DataLog.NumOf; log++) dataLogDictionary[log] = Math.Clamp(saved[(int)log], 0, Most(log));
        SetData(DataSet.LogData);
    }

    static void SetLogData() => Write("LogData", dataLogDictionary, count => Math.Round(count, 1));

    static void GetTimeData()
    {
        var saved = Fill(Saved<string?>("TimeData"), (int)TimeManager.TimeType.NumOf, _ => "");
        TimeDictionary.Clear();
        for (TimeManager.TimeType type = 0; type < TimeManager.TimeType.NumOf; type++)
        {
            string? begun = saved[(int)type];
            if (Time(begun) == null && !string.IsNullOrEmpty(begun)) Keep("TimeData");
            TimeDictionary[type] = Time(begun) is { } time ? Begun(time) : DateTime.MinValue;
        }
        SetData(DataSet.Time);
    }

    /// <summary>Null when it says none.</summary>
    static DateTime? Time(string? text) => DateTime.TryParse(text, CultureInfo.InvariantCulture, out var time) ? time : null;

    /// <summary>What began while the clock ran ahead begins now, else it would wait until the clock is there again.</summary>
    static DateTime Begun(DateTime time) => time < Clock.Now ? time : Clock.Now;

    /// <summary>
    /// The clock ran ahead and is right again: what was saved in that future counts as now. Else no day would begin, and no countdown end,
    /// until the clock is there again. Nothing is reset or paid for it. A few seconds are waited for: an answer was late, or another computer is
    /// ahead, and a day that has just begun would begin once more.
    /// </summary>
    public static void ReturnToNow()
    {
        if (Time(DataTime) - Clock.Now > TimeSpan.FromSeconds(10)) StampTime();
        foreach (var (type, begun) in TimeDictionary) TimeDictionary[type] = Begun(begun);
        foreach (var (item, got) in itemGetDictionary) itemGetDictionary[item] = Begun(got);
    }

    static void SetTimeData() => Write("TimeData", TimeDictionary, begun => begun);
}
