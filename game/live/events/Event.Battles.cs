using Scene;
using static Single.Data;

namespace Single;

/// <summary>Three missions at a time in the side modes, and the pass that counts what was swept away.</summary>
public partial class Event
{
    public static int BattleMissionIndex => EventBattleIndex / 2;
    /// <summary>A set is under way; else the next one waits to be started, if there is one.</summary>
    public static bool IsBattleRunning => EventBattleIndex % 2 == 1 && HasBattleSet;
    static bool HasBattleSet => BattleMissionIndex < Logic.MaxEventBattleIndex;

    static BattleInfo BattleSet => Logic.eventBattleInfo[BattleMissionIndex];
    /// <summary>The step that the mode has reached, whenever that was.</summary>
    static (int Have, int Goal) BattleCount(int mission) => (Battle.GetStep(BattleSet.missionList[mission]), BattleSet.missionCountList[mission]);
    static bool IsBattleReached(int mission) => !eventBattleReceiveList[mission] && BattleCount(mission) is var (have, goal) && have >= goal;

    /// <summary>A mission can be claimed, or the next three can be started.</summary>
    public static bool IsBattleReady => HasBattleSet && (!IsBattleRunning || Enumerable.Range(0, BattleMissionCount).Any(IsBattleReached));

    /// <summary>What the strip beside the fight shows: one that can be claimed, or else the first that is open.</summary>
    public static int NextBattleMission => !IsBattleRunning ? -1
        : Enumerable.Range(0, BattleMissionCount).FirstOrDefault(IsBattleReached, eventBattleReceiveList.IndexOf(false));

    public static void ShowBattle(MissionStrip strip, int mission)
    {
        var (have, goal) = BattleCount(mission);
        strip.Show(Word.GetName(Word.Name.Event_BattleMission), Word.GetTutorialName(Battle.Of(BattleSet.missionList[mission]).Guide, goal),
            have, goal, Gift.Of(BattleSet.missionRewardList[mission].reward, BattleSet.missionRewardList[mission].count).Show(Popup.Frame.TutorialBonus));
    }

    void Button_StartBattleMission() => Popup.AdCheckPopup(Word.Sentence.AdMissionStart, () =>
    {
        if (!HasBattleSet || IsBattleRunning) return;
        Sound.PlayUI(Sound.UI.UI_Decide);
        StartBattleSet();
        Cloud.SetSaveTime(.5f);
        UpdateScene();
    });

    static void StartBattleSet()
    {
        EventBattleIndex++;
        for (int i = 0; i < eventBattleReceiveList.Count; i++) eventBattleReceiveList[i] = false;
    }

    /// <summary>Leads to the mode until its step is reached, then pays for it. What was paid, if anything.</summary>
    public static Popup.ItemInfo[] GetBattleReward(int mission)
    {
        if (!IsBattleRunning || eventBattleReceiveList[mission]) return [];
        if (!IsBattleReached(mission))
        {
            Battle.Visit(BattleSet.missionList[mission]);
            return [];
        }
        var reward = BattleSet.missionRewardList[mission];
        eventBattleReceiveList[mission] = true;
        if (!eventBattleReceiveList.Contains(false))
        {
            EventBattleIndex++;
            if (HasBattleSet && !Ads.Asked) StartBattleSet();
        }
        return [GetReward(reward)];
    }

    void Button_GetBattleReward(int mission) => Got(.5f, GetBattleReward(mission));

    public static bool IsSweepReady => EventSweepIndex < Logic.MaxEventSweepIndex && EventSweepCount >= Logic.eventSweepInfo[EventSweepIndex].killCount;

    void Button_GetSweepReward()
    {
        if (!IsSweepReady) return;
        var got = GetReward(Logic.eventSweepInfo[EventSweepIndex].reward);
        EventSweepIndex++;
        (EventSweepCount, EventSweepBuy) = (0, false);
        Got(60, [got], () => Sound.PlayUI(Sound.UI.UI_GradeUpSound));
    }
}
