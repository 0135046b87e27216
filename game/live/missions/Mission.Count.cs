using static Single.Data;

namespace Scene;

/// <summary>Whatever can be counted is reported here, once; the missions, the events and the guide take what concerns them.</summary>
public partial class Mission
{
    public static void AddCount(Name mission, int count)
    {
        if (dayMissionDic.TryGetValue(mission, out var day)) day.count += count;
        foreach (var repeat in repeatMissionList) if (repeat.mission == mission) repeat.count += count;
        if (jarMissionDic.TryGetValue(mission, out var jar)) jar.count += count;
        switch (mission)
        {
            case Name.SummonDraw:
                Tutorial.AddClearCount(Tutorial.Mission.DrawSummon, count);
                break;
            case Name.DayClear when Single.Event.LoginClearStep == 1:
                EventLogin2Count++;
                break;
            case Name.Kill:
                StageKillCount += count;
                Single.Event.AddKillCount(count);
                Tutorial.AddClearCount(Tutorial.Mission.EnemyKill, count);
                break;
        }
    }
}
