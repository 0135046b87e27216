using Scene;
using static Single.Data;

namespace Single;

/// <summary>Seven gifts in any order, one a day; and a thank-you for each clip.</summary>
public partial class Event
{
    const int CostumePercent = 20;

    void Button_GetLoginReward(int index)
    {
        if (IsEventLogin || eventLoginReceiveList[index]) return;
        int before = eventLoginReceiveList.Count(received => received);
        var got = Logic.eventLoginInfo[index].Select(GetReward).ToList();
        // the last one brings the costume for sure, the first never does
        bool last = before + 1 == eventLoginReceiveList.Count;
        if (before > 0 && !CostumeDataDic[Mage.Skin.Costume6].IsActive && Tool.IsSuccessAction(last ? 100 : CostumePercent))
            got.Add(Gift.Of(Mage.Skin.Costume6).Give());
        (IsEventLogin, eventLoginReceiveList[index]) = (true, true);
        Got(.5f, [.. got]);
    }

    static bool IsThanksDone => EventThanksStep >= Logic.MaxEventThanksStep;
    public static bool IsThanksRound => !IsThanksDone && EventThanksIndex >= Logic.MaxEventThanksIndex;
    public static bool IsThanksReady => !IsThanksDone && !IsThanksRound && EventThanksDayCount < Logic.eventThanksStepInfo[EventThanksStep].dayCount;

    /// <summary>The very first is a present.</summary>
    void Button_GetThanksReward()
    {
        if ((EventThanksStep, EventThanksIndex) == (0, 0)) GetThanksReward();
        else if (IsThanksReady) Popup.AdCheckPopup(GetThanksReward);
    }

    void GetThanksReward()
    {
        if (!IsThanksReady) return;
        var got = GetReward(Logic.eventThanksInfo[EventThanksIndex]);
        EventThanksIndex++;
        EventThanksDayCount++;
        Got(60, [got]);
    }

    void Button_GetThanksStepReward()
    {
        if (!IsThanksRound) return;
        var got = GetReward(Logic.eventThanksStepInfo[EventThanksStep].reward);
        EventThanksIndex = 0;
        EventThanksStep++;
        Got(60, [got]);
    }
}
