namespace Game;

/// <summary>What a stage is called.</summary>
public partial class StageManager
{
    /// <summary>Chapter and place in it: 3 - 5.</summary>
    public static string GetStageTitle(int stage) => $"{GetChapterIndex(stage) + 1} - {InChapter(stage)}";
    /// <summary>The same with the chapter's name.</summary>
    public static string GetStageNameTitle(int stage) => $"{Word.GetChapterName(GetChapterIndex(stage))} - {InChapter(stage)}";

    static int InChapter(int stage) => stage - GetChapterInfo(GetChapterIndex(stage)).minStage + 1;
}
