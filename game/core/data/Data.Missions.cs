using Scene;

namespace Single;

/// <summary>Missions by day, those that repeat, those of the jar; and the bingo board.</summary>
public partial class Data
{
    public static readonly Dictionary<Mission.Name, Mission.MissionData> dayMissionDic = [];
    public static readonly List<Mission.MissionData> repeatMissionList = [];
    public static readonly Dictionary<Mission.Name, Mission.MissionData> jarMissionDic = [];
    // the numbers that lie on the board, and which of them are hit
    public static readonly List<int> bingoNumberList = [];
    public static readonly List<bool> bingoActiveList = [];
    /// <summary>Rewards that were taken.</summary>
    public static readonly List<bool> bingoInfoList = [];

    /// <summary>Rows of the guide that were passed over, as nothing stood yet where they can be done.</summary>
    public static readonly List<int> guidePassedList = [];
    /// <summary>How far those are that have begun.</summary>
    public static readonly Dictionary<int, int> guidePassedCounts = [];

    static void GetMissionInfoData()
    {
        // older saves don't know: then it was all that leads to a screen
        Replace(guidePassedList, LoadCache("GuidePassedData", "") != "" ? Saved<int>("GuidePassedData").Where(row => row >= 0 && row < Logic.TutorialMissionList.Count)
            : Logic.TutorialMissionList.Index().Take(TutorialIndex).Where(row => Tutorial.ScreenOf(row.Item.mission) != Manager.Load.SceneName.None).Select(row => row.Index));
        guidePassedCounts.Clear();
        foreach (var (row, count) in SavedMap<int>("GuidePassedCounts")) if (guidePassedList.Contains(row)) guidePassedCounts[row] = count;
        ReadMissions(dayMissionDic, "DayMissionData", "DayMissionClearData", Logic.missionDayInfo.ConvertAll(row => row.mission));
        var repeats = Amounts("RepeatMissionData", Logic.missionRepeatInfo.Count, _ => 0, Any);
        Replace(repeatMissionList, Logic.missionRepeatInfo.Select((row, i) =>
            new Mission.MissionData { mission = row.mission, count = repeats[i] }));
        ReadMissions(jarMissionDic, "JarMissionData", "JarClearData", Jar.MissionList);
        SetData(DataSet.Mission);
    }

    static void ReadMissions(Dictionary<Mission.Name, Mission.MissionData> map, string countKey, string clearKey, List<Mission.Name> missions)
    {
        var count = Amounts(countKey, missions.Count, _ => 0, Any);
        var clear = Amounts(clearKey, missions.Count, _ => 0, Any);
        map.Clear();
        foreach (var (i, mission) in missions.Index())
            map[mission] = new() { mission = mission, count = count[i], clearCount = clear[i] };
    }

    static void SetMissionData()
    {
        Write("GuidePassedData", guidePassedList);
        WriteMap("GuidePassedCounts", guidePassedCounts, count => count);
        Write("DayMissionData", dayMissionDic, mission => mission.count);
        Write("DayMissionClearData", dayMissionDic, mission => mission.clearCount);
        Write("RepeatMissionData", repeatMissionList, mission => mission.count);
        Write("JarMissionData", jarMissionDic, mission => mission.count);
        Write("JarClearData", jarMissionDic, mission => mission.clearCount);
    }

    static void GetBingoInfoData()
    {
        var numbers = Saved<int>("BingoNumberData");
        var hits = Saved<int>("BingoActiveData");
        Replace(bingoNumberList, numbers);
        Replace(bingoActiveList, numbers.Select((_, i) => i < hits.Count && hits[i] > 0));
        Replace(bingoInfoList, Flags("BingoInfoData", Logic.MaxBingoCount));
        SetData(DataSet.Bingo);
    }

    static void SetBingoData()
    {
        Write("BingoNumberData", bingoNumberList);
        Write("BingoActiveData", bingoActiveList);
        Write("BingoInfoData", bingoInfoList);
    }
}
