using Scene;

namespace Single;

static class JarShows
{
    static readonly Dictionary<string, int> stages = new() { ["Start"] = -1, ["Running"] = 3 };
    static IEnumerable<string> Stages => stages.Keys;

    [Show(nameof(Stages))]
    static Node MissionJar(string name) => new Game.Shows.Visit(() =>
    {
        GearShows.Owned(crafts: false, made: false);
        (Data.JarFree, Data.JarIndex) = (name == "Running", stages[name]);
        Item.SetItem(Item.Name.JarReset, 1);
        if (Data.JarIndex < 0) return;
        Data.jarMissionDic[Mission.Name.Kill].count = 52380;
        Data.jarMissionDic[Mission.Name.UseDia].clearCount = 1;
        Data.jarMissionDic[Mission.Name.Bingo].count = 1000;
    }, () => CanvasUI.AddScene(Load.SceneName.Jar));
}
