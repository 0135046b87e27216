using Engine;

namespace Desktop;

/// <summary>
/// Goes once through all that a player may open, at once and unseen. The runtime notes which code that takes; ./play has it compile all of
/// this beside the title from then on, so that no first opening holds up a frame.
/// </summary>
sealed class Rehearsal(Window window, Renderer renderer)
{
    /// <summary>Of things that are alike, such as figures, some are enough.</summary>
    const int Alike = 20;

    readonly Batch batch = new();

    public int Run(Func<World> start)
    {
        Faults.Tell = static _ => { };
        renderer.Idle = true;
        var game = start();
        Play(game, 6);
        foreach (string name in (string[])["*", "*", "Start", "Skip", "Open", "*", "*"]) { Photo.Click(game, name); Play(game, 3); }
        Play(game, 30);
        renderer.Fetch(batch);
        renderer.Draw(batch);
        foreach (var kind in Gallery.All.GroupBy(e => e.Name.Split('/')[0]))
            foreach (var exhibit in kind.Take(Alike)) Play(Stage.Open(exhibit), 2.5);
        return 0;
    }

    void Play(World world, double seconds)
    {
        world.Screen = window.Pixels;
        for (int i = 0; i < seconds / World.StepSeconds; i++)
        {
            world.Advance(World.StepSeconds);
            if (i % 20 == 0) world.Draw(batch);
        }
    }
}
