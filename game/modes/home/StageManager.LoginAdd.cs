namespace Game;

/// <summary>The presents of the first three days, which the guide brings up.</summary>
public partial class StageManager
{
    public static void OpenLoginAddReward() => _stageManager?.LoginAddReward();

    /// <summary>The night's own rewards come first.</summary>
    bool presentsWait;

    /// <summary>Once they have come up, whatever is ready waits at the start: also what was put off.</summary>
    void OfferPresents()
    {
        if (leaving || Destroyed) return; // another fight began before it was light
        presentsWait = greeting != null;
        if (presentsWait) return;
        if ((Data.loginCheckAddReceiveList[0] || Data.TutorialIndex > Tutorial.FirstOpenIndex(Tutorial.Mission.PartySummon)) && LoginCheck.HasPresent) LoginAddReward();
    }

    void LoginAddReward() => _AppearPopup(new FirstDays(), null, null, false);
}
