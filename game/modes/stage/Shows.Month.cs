namespace Game;

/// <summary>What is seen all day: a month's own gear, spells and dragons, in each place on the last stages that can just be beaten.</summary>
static partial class Shows
{
    [Show(nameof(Chapters))]
    static Node Month(string name) => new Visit(() =>
    {
        Data.Take(Cloud.Read(Assets.Text("Day30.json"))!);
        Data.LoadData(null);
        Data.IsStart = true;
        Data.StageIndex = Logic.chapterInfoList.Where((row, chapter) => chapter % Places == name[^1] - '1' && row.maxStage <= Data.BestStageIndex).Last().maxStage;
    }) { Own = true };
}
