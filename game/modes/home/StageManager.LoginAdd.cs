using Single;
using Single.Manager;
using static Single.Data;

namespace Game;

/// <summary>The presents of the first three days, which the guide brings up.</summary>
public partial class StageManager
{
    public static void OpenLoginAddReward() => _stageManager?.LoginAddReward();

    /// <summary>Whoever has begun to take them finds the next one at the start, as long as there is no board for it.</summary>
    void OfferPresents()
    {
        if (Built(Load.SceneName.LoginCheck) || !loginCheckAddReceiveList[0]) return;
        if (loginCheckAddReceiveList.Index().Any(day => !day.Item && LoginAddIndex >= day.Index)) LoginAddReward();
    }

    void LoginAddReward() => _AppearPopup(new FirstDays(Button_GetDayAddReward), null, null, false);

    void Button_GetDayAddReward(int index)
    {
        if (loginCheckAddReceiveList[index] || LoginAddIndex < index) return;
        loginCheckAddReceiveList[index] = true;
        SetReservationData(DataSet.LoginCheck, 0);
        var (reward1, count1, reward2, count2) = LoginCheck.AddRewardList[index];
        Popup.GetItemPopUp(null, LoginCheck.GetReward(reward1, count1), LoginCheck.GetReward(reward2, count2));
        Cloud.SetSaveTime(60);
        Load.UpdateLastScene();
    }
}
