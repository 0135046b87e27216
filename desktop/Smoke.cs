using Engine;

namespace Desktop;

/// <summary>
/// Starts the real program where nobody sees it: plays a little, then takes a picture of each thing in the gallery, and films what opens. Whatever throws,
/// shows nothing at all, or misses a part of the game's content has failed.
/// </summary>
sealed class Smoke(Window window, Renderer renderer, string folder)
{
    const int Monkeys = 4, Clicks = 80;

    readonly List<Task> writing = [];
    readonly List<string> faults = [];
    int total, failed;

    public int Run(Func<World> start)
    {
        Faults.Tell = fault => { lock (faults) faults.Add(fault); };
        foreach (bool loud in (bool[])[false, true]) Lettering.Find('\uFFFF', loud); // no face has this sign: all are asked
        Try("Game", start, 5);
        for (int monkey = 1; monkey <= Monkeys; monkey++) Play(start, monkey);
        Single.Word.SetLanguage(Single.Word.Language.English); // whoever clicked at random has found the settings
        foreach (var exhibit in Gallery.All) Try(exhibit.Name, () => Stage.Open(exhibit), 1);
        Task.WaitAll(writing);
        Console.WriteLine($"   Gallery  Total: {total}, Errors: 0, Failed: {failed}, Skipped: 0, pictures in {Path.GetRelativePath(".", folder)}");
        return failed == 0 ? 0 : 1;
    }

    /// <summary>Somebody who clicks at random finds his way through the game.</summary>
    void Play(Func<World> start, int number)
    {
        var way = new List<string>();
        Try($"Game-{number}", () =>
        {
            World? world = null;
            Monkey? monkey = null;
            while (way.Count < Clicks)
            {
                // he quits now and then, and comes back
                if (world is not { Ended: false }) (world = start()).Screen = window.Pixels;
                if (monkey?.World != world) monkey = new(world, number * Clicks + way.Count);
                way.Add(monkey.Act());
            }
            if (world!.Ended) world = start();
            return world;
        }, 1, way);
    }

    void Try(string name, Func<World> make, double at, List<string>? way = null)
    {
        total++;
        string? wrong = null;
        try
        {
            var world = make();
            if (way == null && new Opening(window, renderer, world).Take() is { } opening)
            {
                wrong = opening.Wrong;
                Keep(name, opening.Film, world.Screen);
            }
            new Photo(window, renderer, world).Begin().Settle(at);
            if (renderer.Calls == 0) wrong = "shows nothing";
            Keep(name, (int)world.Screen.X, (int)world.Screen.Y);
            world.End();
        }
        catch (Exception e) { wrong = e.ToString(); }
        lock (faults) { if (faults.Count > 0) wrong = string.Join("\n", [.. faults, wrong]); faults.Clear(); }
        if (wrong == null) return;
        failed++;
        Console.WriteLine($"{name}: {wrong}");
        if (way != null) Console.WriteLine($"   after {string.Join(", ", way.TakeLast(5))}");
    }

    string FileOf(string name) => Path.Combine(folder, name.Replace('/', '-') + ".png");

    void Keep(string name, List<byte[]> film, System.Numerics.Vector2 size) => writing.Add(Task.Run(() =>
    {
        var strip = Opening.Strip(film, size, out int width, out int height);
        Photo.Write(FileOf($"Opening/{name}"), strip, width, height);
    }));

    void Keep(string name, int width, int height)
    {
        var pixels = Renderer.Read(width, height);
        writing.Add(Task.Run(() => Photo.Write(FileOf(name), pixels, width, height)));
        if (writing.Count > 50) { Task.WaitAll(writing); writing.Clear(); }
    }
}
