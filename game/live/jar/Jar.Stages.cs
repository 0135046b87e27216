using Scene;
using Frame = Single.Popup.Frame;

namespace Single;

/// <summary>A jar is a series of stages, each with three missions. The first one is free and pays less.</summary>
public partial class Jar
{
    const int MissionFreeDia = 400, MissionDia = 500;

    static List<Info> Stages => GetJarInfo(Data.JarFree);
    static List<Info> GetJarInfo(bool free) => free ? Logic.jarFreeInfo : Logic.jarInfo;
    public static int GetJarMaxCount(bool free) => GetJarInfo(free).Count;
    public static int GetMissionDiaCount(bool free) => free ? MissionFreeDia : MissionDia;

    public static bool IsRunning => Data.JarIndex >= 0;
    /// <summary>The next one takes a ticket.</summary>
    public static bool IsOver => !IsRunning && !Data.JarFree;
    static Info Stage => Stages[Data.JarIndex];
    public static int ClearCount => Data.jarMissionDic.Values.Count(mission => mission.clearCount > 0);
    public static bool IsJarClear => ClearCount >= MissionList.Count;
    static bool IsReady(Mission.Name mission) => Data.jarMissionDic[mission] is { clearCount: < 1 } own && own.count >= GetTutorialMissionGoal(mission);
    /// <summary>Of one of its missions, or of the stage itself.</summary>
    public static bool HasPrize => IsRunning && (IsJarClear || MissionList.Any(IsReady));

    static Gift StageGift => Gift.Of(Stage.reward, Stage.rewardCount);
    static Gift MissionGift => Gift.Of(Item.Name.Dia, GetMissionDiaCount(Data.JarFree));

    /// <summary>All that the series pays, by kind.</summary>
    static int Total(Reward kind) => Stages.Where(stage => stage.reward == kind).Sum(stage => stage.rewardCount)
        + (kind == Reward.Dia ? MissionList.Count * GetMissionDiaCount(Data.JarFree) * Stages.Count : 0);

    public static bool GetMissionReward(Mission.Name mission)
    {
        if (!IsRunning || !MissionList.Contains(mission) || !IsReady(mission)) return false;
        (Data.jarMissionDic[mission].count, Data.jarMissionDic[mission].clearCount) = (0, 1);
        Got(60, [MissionGift.Give()]);
        return true;
    }

    /// <summary>Pays the stage and goes on to the next; after the last one the jar is empty.</summary>
    public static Popup.ItemInfo GetEndReward()
    {
        var got = StageGift.Give();
        if (Data.JarIndex + 1 < Stages.Count) Data.JarIndex++;
        else (Data.JarIndex, Data.JarFree) = (-1, false);
        foreach (var own in Data.jarMissionDic.Values) (own.count, own.clearCount) = (0, 0);
        Logic.UpdateLogic();
        Cloud.SetSaveTime(60);
        return got;
    }

    // ---- what the strip beside the fight shows of it
    /// <summary>One that can be claimed, else one that is open, else the stage itself.</summary>
    public static Mission.Name GetTutorialMission() => IsJarClear ? Mission.Name.AllClear
        : MissionList.FirstOrDefault(IsReady, MissionList.First(mission => Data.jarMissionDic[mission].clearCount < 1));

    public static int GetTutorialMissionGoal(Mission.Name mission) => MissionList.IndexOf(mission) is >= 0 and var i ? Stage.missionCount[i] : MissionList.Count;
    public static double GetTutorialMissionCount(Mission.Name mission) => MissionList.Contains(mission) ? Data.jarMissionDic[mission].count : ClearCount;
    public static Popup.ItemInfo ShowReward(Mission.Name mission, Frame frame) => (mission == Mission.Name.AllClear ? StageGift : MissionGift).Show(frame);
}
