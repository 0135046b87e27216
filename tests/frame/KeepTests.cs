using Single.Manager;

namespace Tests.Frame;

public sealed class KeepTests : IDisposable
{
    readonly OwnPlayer player = new();

    public void Dispose() => player.Dispose();

    /// <summary>Or a held button would be let go, a list jump to its top, and the focus be lost.</summary>
    [Fact]
    public void A_screen_that_looks_anew_makes_nothing_anew()
    {
        List<string> lost = [];
        foreach (var (name, make) in FitTests.Gallery(without: typeof(global::Game.Shows)))
        {
            if (make() is not global::Game.Shows.Visit { At: Load.SceneName.Stage } visit) continue;
            var world = new World();
            world.Root.Add(visit);
            for (int i = 0; i < 60; i++) world.Advance(.05);
            if (App.Scenes.Children.OfType<CanvasUI>().LastOrDefault() is Scene.SceneUI screen)
            {
                Button[] buttons = [.. All(screen).OfType<Button>()];
                screen.UpdateScene();
                if (buttons.Where(one => one.Destroyed).Select(one => one.Name).Distinct().ToArray() is { Length: > 0 } gone) lost.Add($"{name}: {string.Join(", ", gone.Take(6))}");
            }
            App.End();
            world.Root.Destroy();
        }
        Assert.Empty(lost);
    }

    static IEnumerable<Node> All(Node from) => from.Children.SelectMany(All).Append(from);
}
