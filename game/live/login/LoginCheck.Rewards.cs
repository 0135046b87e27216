using static Single.Data;
using ItemInfo = Single.Popup.ItemInfo;

namespace Single;

/// <summary>What the login board gives: all reached days with one claim, their extras too. The last day waits until it is taken.</summary>
public partial class LoginCheck
{
    public static ItemInfo GetItemInfo(Reward reward, int count) => Gift.Of(reward, count).Show();
    public static ItemInfo GetReward(Reward reward, int count) => Gift.Of(reward, count).Give();

    static IEnumerable<int> ReadyExtras =>
        Enumerable.Range(0, loginCheckReceiveList.Count).Where(i => !loginCheckReceiveList[i] && LoginIndex >= Logic.loginCheckSpecialInfo[i].index);

    public static bool IsReady => LoginIndex >= LoginRewardIndex || ReadyExtras.Any();
    /// <summary>Nothing is left on it: it may begin anew.</summary>
    public static bool IsEmpty => LoginRewardIndex >= Logic.loginCheckInfo.Count && !loginCheckReceiveList.Contains(false);

    public static ItemInfo[] GetRewards()
    {
        var paid = new List<ItemInfo>();
        for (; LoginRewardIndex <= LoginIndex; LoginRewardIndex++)
        {
            var (reward, count) = Logic.loginCheckInfo[LoginRewardIndex];
            paid.Add(GetReward(reward, count));
        }
        foreach (int extra in ReadyExtras.ToArray())
        {
            loginCheckReceiveList[extra] = true;
            paid.Add(GetReward(Logic.loginCheckSpecialInfo[extra].reward, Logic.loginCheckSpecialInfo[extra].count));
        }
        return Popup.OrganizeItemUI(paid);
    }

    /// <summary>From day 1 again, for a ticket.</summary>
    public static bool Restart()
    {
        if (!IsEmpty || !Item.PayItem(Item.Name.LoginReset, 1)) return false;
        (LoginIndex, LoginRewardIndex) = (0, 0);
        for (int i = 0; i < loginCheckReceiveList.Count; i++) loginCheckReceiveList[i] = false;
        return true;
    }

    // ---- the presents of the first days: once in the life of a player
    public static bool HasPresent => AddRewardList.Index().Any(day => IsPresentReady(day.Index));
    public static bool IsPresentReady(int day) => !loginCheckAddReceiveList[day] && LoginAddIndex >= day;

    public static void GetPresent(int day)
    {
        if (!IsPresentReady(day)) return;
        loginCheckAddReceiveList[day] = true;
        var (reward1, count1, reward2, count2) = AddRewardList[day];
        Got(60, [GetReward(reward1, count1), GetReward(reward2, count2)]);
    }
}
