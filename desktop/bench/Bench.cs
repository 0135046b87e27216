using System.Diagnostics;
using Engine;
using Single;
using Single.Manager;
using static SDL.SDL3;

namespace Desktop;

/// <summary>
/// Measures what the program itself costs: the drawing of a software rasteriser is left out. Each number on its own line, with
/// the limit that it has to keep. What lasts is measured several times, and the best counts: others may be busy on the same machine.
/// </summary>
sealed partial class Bench(Window window, Renderer renderer)
{
    const int Warm = 400, Frames = 1200, Rounds = 5;

    readonly Batch batch = new();

    public int Run(Func<World> start)
    {
        var game = start();
        Frame(game);
        window.Show();
        Tell("first frame after the start of the process", $"{(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds:0.00} s", "1 s");
        Openings();
        FuseAll();
        Idle();
        Measure("the prototype's frame", () => new Prototype(), .6);
        Pace("a fight of the campaign", Measure("a fight of the campaign", Gallery.Find("Campaign/Chapter5").Make, 1));
        Pace("four dragons, a pet and spells", Measure("four dragons, a pet and spells", Gallery.Find("Thick/Chapter5").Make, 1));
        Tell("resident memory after it", $"{Environment.WorkingSet >> 20} MB");
        Tell("without textures and a software driver's code", $"{Environment.WorkingSet - renderer.Bytes - Own.DriverBytes >> 20} MB", "250 MB");
        Measure("what a month has brought, at its limit", Gallery.Find("Month/Chapter5").Make, 1);
        Measure("the big bang over sixty", Gallery.Find("Great/BigBang7").Make, 2);
        Measure("the peak of a fight", () => new Peak(), 2);
        Measure("a list of 500 rows", Rows, .2);
        return 0;
    }

    static void Tell(string what, string value, string limit = "") => Console.WriteLine($"{what,-52}{value,14}{(limit == "" ? "" : $"   limit {limit}")}");

    /// <summary>A fight that goes on all day in a window that nobody sees, with its music.</summary>
    void Idle()
    {
        const double start = 10, seconds = 4;
        var world = Stage.Open(Gallery.Find("Campaign/Chapter5"));
        // ten minutes at once: then the runtime is done with new code, and the song is on tape
        var sound = new float[2 * Engine.Sound.Pitch.Rate / 50];
        for (double time = 0; time < 600; time += World.StepSeconds)
        {
            world.Advance(World.StepSeconds);
            world.Mixer.Read(sound);
        }
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy"u8);
        using var device = new SoundDevice(world.Mixer);
        var loop = new Loop(window, renderer, world) { Hidden = true };
        loop.Run(start);
        double share = Best(() =>
        {
            var (before, clock) = (Process.GetCurrentProcess().TotalProcessorTime, Stopwatch.StartNew());
            loop.Run(seconds);
            return (Process.GetCurrentProcess().TotalProcessorTime - before) / clock.Elapsed;
        });
        Tell("a hidden fight with music, of one core", $"{share * 100:0.0} %", "1 %");
    }

    /// <summary>What a player opens over a fight, each for the first time: the frame that takes longest, without the pictures that come in.</summary>
    void Openings()
    {
        var world = new World { Screen = window.Pixels };
        world.Root.Add(Gallery.Find("Home/All").Make());
        global::Game.StageManager.ExpectHome();
        renderer.Idle = true;
        // at a player's pace: what is compiled beside the game takes its time
        for (int i = 0; i < Warm; i++) { Frame(world); Thread.Sleep(16); }
        Resource.UnLoadAsset(); // as behind the loading picture
        (string Name, Action Open)[] all =
        [
            ("the settings", Screen(Load.SceneName.Configure)), ("the stages", GameManager.MoveStage),
            ("the gear", Screen(Load.SceneName.Equipment)), ("the skills", Screen(Load.SceneName.Skill)), ("the jewellery", Screen(Load.SceneName.Charm)),
            ("the collections", Screen(Load.SceneName.Collection)), ("the growth", Screen(Load.SceneName.Growth)),
            ("a question", Popup.QuitPopUp), ("help", Popup.StatHelpPopUp), ("odds", () => Popup.GetRateInfoPopup(Item.Name.SummonToken)),
        ];
        foreach (var (name, open) in all)
        {
            Tell($"{name} open, own CPU, the longest frame", $"{Longest(world, open):0.0} ms", "16 ms");
            Load.Back();
            for (int i = 0; i < 60; i++) Frame(world);
        }
        App.End();

        static Action Screen(Load.SceneName name) => () => CanvasUI.AddScene(name);
    }

    /// <summary>Of the second that follows on something, in milliseconds.</summary>
    double Longest(World world, Action begin)
    {
        double start = Own.Seconds;
        begin();
        double longest = Own.Seconds - start + Frame(world);
        for (int i = 0; i < 60; i++) longest = Math.Max(longest, Frame(world));
        return longest * 1000;
    }

    /// <summary>All that a year has brought, up to the highest grade with one press.</summary>
    void FuseAll()
    {
        var world = Warmed(Gallery.Find("Gear/Combine").Make());
        Data.equipDictionary[Scene.Equipment.Equip.Weapon].countList[0] = 100_000;
        Photo.Click(world, "CombineAll");
        for (int i = 0; i < 60; i++) Frame(world);
        double longest = Longest(world, () => Photo.Click(world, "Yes"));
        if (Data.equipDictionary[Scene.Equipment.Equip.Weapon].countList[0] > 99) throw new Trouble("Nothing was fused.");
        Tell("100,000 pieces are fused, own CPU, the longest frame", $"{longest:0.0} ms", "16 ms");
        App.End();
    }

    World Warmed(Node scene)
    {
        var world = new World { Screen = window.Pixels };
        world.Root.Add(scene);
        for (int i = 0; i < Warm; i++) Frame(world);
        return world;
    }

    static double Best(Func<double> measure) => Enumerable.Range(0, Rounds).Min(_ => measure());

    /// <summary>It is played twice: the first time brings in what comes only once.</summary>
    World Measure(string name, Func<Node> scene, double limit)
    {
        renderer.Idle = true;
        var first = Warmed(scene());
        for (int i = 0; i < Frames; i++) Frame(first);
        var world = Warmed(scene());
        Resource.UnLoadAsset();

        var times = new double[Frames];
        long garbage = GC.GetTotalAllocatedBytes(true);
        for (int i = 0; i < Frames; i++)
        {
            double start = Own.Seconds;
            Frame(world);
            times[i] = (Own.Seconds - start) * 1000;
        }
        garbage = (GC.GetTotalAllocatedBytes(true) - garbage) / Frames;
        Array.Sort(times);
        Tell($"{name}, own CPU, median", $"{times[Frames / 2]:0.00} ms", $"{limit} ms");
        Tell($"{name}, own CPU, 99 of 100", $"{times[Frames * 99 / 100]:0.00} ms");
        Tell($"{name}, draw calls", $"{renderer.Calls}");
        Tell($"{name}, garbage a frame", $"{garbage} B", "1024 B");
        return world;
    }

    [Show] static Node PrototypeFrame() => new Prototype();
    [Show] static Node PeakFrame() => new Peak();
    [Show] static Node ManyRows() => Rows();

    static Canvas Rows()
    {
        string[] names = [.. Enumerable.Range(1, 500).Select(i => $"Nature wolf {i}")];
        var list = new Listing<string>(() => names, static (name, area) => new Card(area)
        {
            Children = [new Text(new(30, 20, 500, 50), name, 42, loud: true), new Text(new(30, 70, 700, 40), "Level 45, found in the meadow", 32), new Button(new(1100, 16, 260, 92), Deed.Yes, "Train")],
        });
        list.Area = new(700, 150, 1400, 1200);
        return new() { Children = [list] };
    }

    /// <summary>Returns the seconds that it worked, without what sending pictures takes.</summary>
    double Frame(World world)
    {
        double start = Own.Seconds;
        world.Advance(1 / 60.0);
        world.Draw(batch);
        double ready = Own.Seconds;
        renderer.Fetch(batch);
        double sent = Own.Seconds;
        renderer.Draw(batch);
        return ready - start + Own.Seconds - sent;
    }

    /// <summary>How fast the same world runs when nobody draws it.</summary>
    static void Pace(string name, World world)
    {
        const int steps = 3000;
        double one = Best(() =>
        {
            double start = Own.Seconds;
            for (int i = 0; i < steps; i++) world.Advance(World.StepSeconds);
            return Own.Seconds - start;
        });
        Tell($"{name}, an hour without a window", $"{3600 * one / (steps * World.StepSeconds):0.0} s", "10 s");
    }
}
