using System.Runtime.InteropServices;
using Engine;

namespace Desktop;

/// <summary>Feeds time and input into the tree, and shows what it finds there. A window that nobody sees plays on undrawn.</summary>
sealed class Loop(Window window, Renderer renderer, World world)
{
    /// <summary>Looks a second while nothing moves, while another program has the player's attention, and while nothing is seen at all.</summary>
    const double Still = 30, Background = 20, Unseen = 8;
    /// <summary>More would keep all cores busy where there is no graphics card.</summary>
    const double Software = 30;

    Batch batch = new(), last = new();
    readonly Pace pace = new();
    volatile bool told;
    /// <summary>Pictures have come since the last one that was shown.</summary>
    bool news;

    /// <summary>As if nobody saw the window.</summary>
    public bool Hidden { get; init; }

    /// <summary>Until the game ends, or for so many seconds.</summary>
    public void Run(double seconds = double.PositiveInfinity)
    {
        Window.Lend(world.Input);
        var browser = new Browser(world.Input);
        // a system that shuts down, a terminal that is closed, or Ctrl+C, ends the game as its window does
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
        using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, End);
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
        for (double end = world.Timeline.Now + seconds; !world.Ended && world.Timeline.Now < end;)
        {
            window.Listen(world);
            browser.Listen();
            window.Introduce();
            if (told) world.End();
            world.Screen = window.Pixels;
            world.Advance(pace.Lap());
            world.Mixer.Unseen = Hidden || !window.Seen;
            if (world.Mixer.Unseen) { pace.Sleep(Unseen); continue; }
            double rate = renderer.Software ? Math.Min(Software, world.FrameRate) : world.FrameRate;
            bool moves = Draw();
            if (moves && window.Focused) pace.Wait(window.Beat(rate));
            else pace.Doze(Math.Min(window.Focused ? Still : Background, rate), rate);
        }
    }

    void End(PosixSignalContext signal) { signal.Cancel = told = true; }

    /// <summary>Into the system's folder for pictures.</summary>
    void Snap()
    {
        string file = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.MyPictures, Environment.SpecialFolderOption.DoNotVerify), $"Mage {DateTime.Now:yyyy-MM-dd HH.mm.ss}.png");
        try { Photo.Save(file, (int)world.Screen.X, (int)world.Screen.Y); }
        catch (Trouble trouble) { Faults.Say(trouble.Message); }
    }

    /// <summary>What looks as before isn't drawn again: many screens stand still most of the time.</summary>
    bool Draw()
    {
        world.Draw(batch);
        news |= renderer.Fetch(batch);
        if (world.Holds) return true;
        if (!news && !window.Stale && batch.Same(last)) return false;
        news = false;
        renderer.Draw(batch);
        if (window.Snap) Snap();
        window.Show();
        (batch, last) = (last, batch);
        return true;
    }
}
