using Engine;

namespace Desktop;

/// <summary>
/// Starts the real program where nobody sees it: plays a little, then takes a picture of each thing in the gallery. Whatever throws or
/// shows nothing at all has failed.
/// </summary>
sealed class Smoke(Window window, Renderer renderer, string folder)
{
    int total, failed;

    public int Run(Func<World> start)
    {
        Try("the game", () => Take("game", start(), 5));
        foreach (var exhibit in Gallery.All)
            Try(exhibit.Name, () => Take(exhibit.Name.Replace('/', '-'), Stage.Open(exhibit), 1));
        Console.WriteLine($"   Gallery  Total: {total}, Errors: 0, Failed: {failed}, Skipped: 0, pictures in {Path.GetRelativePath(".", folder)}");
        return failed == 0 ? 0 : 1;
    }

    void Take(string name, World world, double at)
    {
        new Photo(window, renderer, world).Take(Path.Combine(folder, name + ".png"), at);
        if (renderer.Calls == 0) throw new InvalidOperationException("shows nothing");
        world.End();
    }

    void Try(string name, Action act)
    {
        total++;
        try { act(); }
        catch (Exception e) { failed++; Console.WriteLine($"{name}: {e}"); }
    }
}
