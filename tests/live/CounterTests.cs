using Scene;
using Single;

namespace Tests.Live;

/// <summary>What every deed is counted for.</summary>
public sealed class CounterTests : IDisposable
{
    readonly OwnPlayer player = new();
    public void Dispose() => player.Dispose();

    [Fact]
    public void A_kill_counts_for_missions_maps_and_the_pass()
    {
        Mission.AddCount(Mission.Name.Kill, 5);
        Assert.Equal((5, 5, 5), (Data.StageKillCount, Data.EventSweepCount, Data.jarMissionDic[Mission.Name.Kill].count));
        Assert.All(Data.repeatMissionList.Where(mission => mission.mission == Mission.Name.Kill), mission => Assert.Equal(5, mission.count));
    }

    [Fact]
    public void The_pass_stops_at_its_goal_until_that_is_claimed()
    {
        int goal = Logic.eventSweepInfo[0].killCount;
        Event.AddKillCount(goal - 1);
        Event.AddKillCount(400);
        Event.AddKillCount(400);
        Assert.Equal(goal + 399, Data.EventSweepCount);
        Data.EventSweepIndex = Logic.MaxEventSweepIndex;
        Event.AddKillCount(1);
        Assert.Equal(goal + 399, Data.EventSweepCount);
    }

    [Fact]
    public void Day_missions_fill_the_second_board_one_by_one_after_the_first()
    {
        Mission.AddCount(Mission.Name.DayClear, 3);
        Assert.Equal((0, 0), (Event.LoginClearStep, Data.EventLogin2Count));
        for (int i = 0; i < Data.eventLoginReceiveList.Count; i++) Data.eventLoginReceiveList[i] = true;
        Mission.AddCount(Mission.Name.DayClear, 3);
        Assert.Equal((1, 1), (Event.LoginClearStep, Data.EventLogin2Count));
    }

    [Fact]
    public void The_lucky_clock_rests_when_all_is_claimed()
    {
        Event.AddTime(TimeSpan.FromSeconds(61.9));
        Event.SaveTime();
        Data.EventLuckyIndex = Logic.MaxEventLuckyIndex;
        Event.AddTime(TimeSpan.FromHours(1));
        Assert.Equal((61, 61.9), (Data.EventLuckyTime, Event.LuckyTime.TotalSeconds));
    }

    [Fact]
    public void A_dot_waits_for_its_screen()
    {
        Data.IsDayEquipDraw = false;
        Assert.False(RedDot.RedDotCheck(RedDot.Type.RandomShop));
        Data.TutorialIndex = Tutorial.FirstOpenIndex(Tutorial.Mission.WeaponDraw);
        Assert.True(RedDot.RedDotCheck(RedDot.Type.RandomShop));
        foreach (var type in Enum.GetValues<RedDot.Type>()) RedDot.RedDotCheck(type); // none fails for a new player
        Assert.False(RedDot.RedDotCheck((RedDot.Type)999));
    }
}
