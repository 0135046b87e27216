using Single;
using Single.Manager;

namespace Game;

/// <summary>The presents of the first three days, which the guide brings up.</summary>
public partial class StageManager
{
    public static void OpenLoginAddReward() => _stageManager?.LoginAddReward();

    /// <summary>Whoever has begun to take them finds the next one at the start.</summary>
    void OfferPresents()
    {
        if (Data.loginCheckAddReceiveList[0] && LoginCheck.HasPresent) LoginAddReward();
    }

    void LoginAddReward() => _AppearPopup(new FirstDays(), null, null, false);
}
