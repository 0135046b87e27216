/// <summary>The testers' panel over the campaign.</summary>
static class TestShows
{
    static IEnumerable<string> Pages => [.. TestManager.Rows.Keys.Select(menu => $"{menu}"), "Button", "Borrowed", "Account"];

    [Show(nameof(Pages))]
    static Node Tests(string name) => new Game.Shows.Visit(() => (Cloud.AdminIndex, Data.StageIndex) = (1, 20), () =>
    {
        TestManager.OpenTest();
        if (name == "Borrowed") Data.InitCloudData([], borrowed: true);
        if (name == "Account") TestManager.Do(TestManager.Of(TestManager.Case.MyInfo));
        if (Tool.TryToEnum<TestManager.Menu>(name, out var menu)) TestManager.instance!.Open(menu);
    });
}
