using Game;

/// <summary>The road so far: chapters as pictures, their stages on a slider, and what a win brings.</summary>
sealed partial class StagePanel : Dialog, IFrame
{
    /// <summary>Chapters before the frontier's that can be seen.</summary>
    const int Before = 5;

    int frontier => GameManager.GetChapterIndex(Math.Min(best + 1, StageManager.MaxStage));
    int stageMenuIndex, stageIndex = Data.StageIndex, best = Data.BestStageIndex;

    (int Least, int Most) Stages
    {
        get
        {
            var chapter = GameManager.GetChapterInfo(stageMenuIndex);
            return (chapter.minStage, Math.Clamp(Data.BestStageIndex + 1, chapter.minStage, chapter.maxStage));
        }
    }

    /// <summary>The fight goes on below: a boss may fall while one looks on.</summary>
    void IFrame.Frame(double seconds)
    {
        if (best == Data.BestStageIndex) return;
        int before = frontier;
        best = Data.BestStageIndex;
        if (frontier != before) ShowChapters(); // else one stays where one has scrolled to
        UpdateStageUI();
        bonus.UpdatePanel();
    }

    void UpdateStageUI()
    {
        var (least, most) = Stages;
        stageNameText.Text = StageManager.GetStageNameTitle(stageIndex);
        stageBestText.Text = Data.BestStageIndex < 0 ? "" : Word.GetBestRecord(StageManager.GetStageNameTitle(Data.BestStageIndex));
        stageMaxText.Text = Tool.NumberToString(most - least + 1);
        stageSlider.Most = most - least;
        stageSlider.Set(stageIndex - least);
        stagePreButton.Off(Word.Sentence.Popup_NoFurther, stageIndex <= least);
        stageNextButton.Off(Word.Sentence.Popup_NoFurther, stageIndex >= most);
        stageMoveButton.Off(Word.Sentence.Popup_NoFurther, !StageManager.CanGoTo(stageIndex));
        ShowRewards(GameManager.GetStageInfo(stageIndex));
    }

    void Button_SelectChapter(int chapter)
    {
        if (chapter == stageMenuIndex) return;
        Sound.PlayUI(Sound.UI.UI_Click);
        stageMenuIndex = chapter;
        stageIndex = Stages.Most;
        ShowChapters();
        UpdateStageUI();
    }

    void Slider_StageSlider(float value)
    {
        stageIndex = Stages.Least + (int)value;
        UpdateStageUI();
    }

    void Button_SelectStage(int add)
    {
        Sound.PlayUI(Sound.UI.UI_Click);
        stageSlider.Nudge(add);
    }
}
