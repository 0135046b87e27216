namespace Game;

/// <summary>From stage to stage by the player's own will: the campaign begins anew there.</summary>
public partial class StageManager
{
    /// <summary>Nobody goes further back than this.</summary>
    const int FarthestBack = 100;

    public static bool CanGoTo(int stage) => stage >= Data.BestStageIndex - FarthestBack;

    protected override void _MoveStage()
    {
        _AppearPopup(new StagePanel(GetChapterIndex(Data.StageIndex), Button_GoStage, Button_GoBestStage), null, null, true);
        CheckTutorial();
    }

    void Button_GoBestStage()
    {
        Data.StageIndex = Math.Min(Data.BestStageIndex + 1, MaxStage);
        if (Data.AutoStageIndex == 0) Data.AutoStageIndex = 1;
        Restart();
        Cloud.SetSaveTime(30);
    }

    void Button_GoStage(int stage)
    {
        if (!CanGoTo(stage)) return;
        if (Data.BestStageIndex >= stage) Popup.SystemPopUp(Word.GetSentence(Word.Sentence.Popup_ClearStageHp), 3);
        (Data.StageIndex, Data.AutoStageIndex) = (stage, 0);
        Restart();
    }

    void Restart()
    {
        Sound.PlayUI(Sound.UI.UI_Decide);
        ClosePopup();
        bossMode = false; // one who falls just now leads nobody further than he wished
        Expect(GetChapterInfo(GetChapterIndex(Data.StageIndex)));
        Load.MoveGame(GameManager.Game.Stage);
    }
}
