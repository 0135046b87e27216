namespace Single;

/// <summary>Opens what the reviewers of an app store have to see, in a build that is newer than the published one.</summary>
public partial class Data
{
    static bool IsEntranceTest => Cloud.StoreTest && !Cloud.IsAdmin && Cloud.EntranceMode;

    public static bool CheckEntranceTest() => IsEntranceTest && AppVersion == 2;

    public static void SetEntranceTest()
    {
        if (!IsEntranceTest) return;
        Popup.SystemPopUp("System Mode", 3);
        IsStart = true;
        TutorialIndex = Logic.TutorialMissionList.Count;
        if (AppVersion != 9) return;
        contentsDic[GameManager.Game.Boss].step = 11;
        AchieveIndex = 14;
        storeBuyDictionary[Store.Name.Achieve] = 11;
        OpenSurprisePack = true;
        BuySurprisePack = false;
        TimeManager.SetNowTime(TimeManager.TimeType.SurprisePack);
    }
}
