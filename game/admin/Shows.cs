/// <summary>The testers' panel over the campaign.</summary>
static class TestShows
{
    static IEnumerable<string> Pages => [.. Enum.GetNames<TestManager.Menu>().Where(name => name is not (nameof(TestManager.Menu.None) or nameof(TestManager.Menu.NumOf))), "Button"];

    [Show(nameof(Pages))]
    static Node Tests(string name) => new Game.Shows.Visit(() => (Cloud.AdminIndex, Data.StageIndex) = (1, 20), () =>
    {
        TestManager.OpenTest();
        if (Tool.TryToEnum<TestManager.Menu>(name, out var menu)) TestManager.instance!.Open(menu);
    });
}
