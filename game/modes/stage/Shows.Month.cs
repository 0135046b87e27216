namespace Game;

/// <summary>What is seen all day: a month's own gear, spells and dragons, in every place, and all there are as strong as on the last stage that he can just beat.</summary>
static partial class Shows
{
    [Show(nameof(Chapters))]
    static Node Month(string name) => new Visit(() =>
    {
        Data.Take(Cloud.Read(Assets.Text("Day30.json"))!);
        Data.LoadData(null);
        (Data.IsStart, Data.AutoStageIndex) = (true, 0); // he stays where he is
        var (stages, last) = (Logic.stageInfoList, Data.BestStageIndex);
        int here = Data.StageIndex = Logic.chapterInfoList.Where((row, chapter) => chapter % Places == name[^1] - '1' && row.maxStage <= last).Last().maxStage;
        var own = stages[here];
        Visit.Lent += () => stages[here] = own;
        stages[here] = stages[last] with { monsterHp = 2 * stages[last].monsterHp }; // who comes back to a stage has it easier
    }) { Own = true };
}
