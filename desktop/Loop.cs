using Engine;

namespace Desktop;

/// <summary>Feeds time and input into the tree, and shows what it finds there. A window that nobody sees plays on undrawn.</summary>
sealed class Loop(Window window, Renderer renderer, World world)
{
    /// <summary>Frames a second while another program has the player's attention, and while nothing is seen at all.</summary>
    const double Background = 20, Unseen = 8;

    readonly Batch batch = new();
    readonly Pace pace = new();

    public void Run()
    {
        Window.Lend(world.Input);
        while (!world.Ended)
        {
            window.Listen(world);
            world.Screen = window.Pixels;
            world.Advance(pace.Lap());
            if (!window.Seen) { pace.Doze(Unseen); continue; }
            Draw();
            window.Show();
            if (window.Focused) pace.Wait(world.FrameRate); else pace.Doze(Math.Min(Background, world.FrameRate));
        }
    }

    void Draw()
    {
        batch.Start(world.Screen);
        world.Draw(batch);
        batch.Finish();
        renderer.Draw(batch);
    }
}
