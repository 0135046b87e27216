namespace Scene;

/// <summary>Who has come how far, and with whom. Once a day it pays gems for the own road, server or not.</summary>
public partial class Rank : SceneUI
{
    /// <summary>Seconds: until a new best stage is told, with those that follow it; between two looks at the list, and at the own place.</summary>
    public const double StageUpdateSeconds = 300, RefreshButtonTime = 60, RefreshMyRankTime = 3600;

    public override Load.SceneName sceneName => Load.SceneName.Rank;
    protected override Ground Ground => Ground.Amber;

    /// <summary>The server was there when it was last looked at.</summary>
    bool connected;

    protected override void Start()
    {
        base.Start();
        Run(Follow());
    }

    /// <summary>It may come and go while one looks on.</summary>
    IEnumerable<Wait> Follow()
    {
        while (true)
        {
            if (connected != Service.IsConnected)
            {
                connected = Service.IsConnected;
                if (connected && RankManager.isStageFirst) Ask(); else UpdateScene();
            }
            TimeUpdate();
            yield return 1;
        }
    }

    void Ask() => RankManager.SetStageRank(true, () => RankManager.GetStageRank(UpdateScene));

    /// <summary>Seconds until one may ask again. Who has got further than the list knows needn't wait.</summary>
    static double RefreshIn => !RankManager.isStageFirst && RankManager.myStageRank.Score >= Data.BestStageIndex
        ? Math.Max(0, TimeManager.GetRemainDelayTime(TimeManager.DelayType.RefreshRank)) : 0;

    void Button_RefreshRank()
    {
        Sound.PlayUI(Sound.UI.UI_Decide);
        if (Service.IsConnected) Ask();
        else
        {
            TimeManager.EndDelayTime(TimeManager.DelayType.TimeCheck); // that looks for the server too
            Popup.SystemPopUp(Word.GetLabel(Word.Label.Title_Offline), 3);
        }
    }

    void Button_ChapterReward()
    {
        Click();
        OpenReward();
    }

    static bool IsReached(int stage) => Data.RankRewardStage >= stage;

    void Button_GetChapterReward()
    {
        if (!RedDot.RedDotCheck(RedDot.Type.Rank)) return;
        Data.RankReward = true;
        var gems = Gift.Of(Item.Name.Dia, Logic.rankRewardInfo.Where(row => IsReached(row.stage)).Sum(row => (long)row.dia)).Give();
        ClosePopup();
        Got(.5f, [gems]);
    }
}
