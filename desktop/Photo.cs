using System.Globalization;
using Engine;
using SkiaSharp;

namespace Desktop;

/// <summary>Takes pictures of a world as it will look after some seconds, once every picture and letter has arrived.</summary>
sealed class Photo(Window window, Renderer renderer, World world)
{
    /// <summary>How long a picture may take to come from the disk.</summary>
    const int Patience = 60_000;

    readonly Batch batch = new();

    /// <summary>Somebody clicks these one after the other, half a second apart. A number waits so many seconds, a * is the middle of the screen, Tab or Enter a key.</summary>
    public Photo Click(string[] names)
    {
        foreach (var name in names)
        {
            if (double.TryParse(name, CultureInfo.InvariantCulture, out double wait)) { Play(wait); continue; }
            Begin();
            Click(world, name);
            Play(.5);
        }
        return this;
    }

    public static void Click(World world, string name)
    {
        if (world.Root.Front<Control>(name) == null && Enum.TryParse(name, out Key key))
        {
            world.Input.Press(key);
            world.Input.Release(key);
            return;
        }
        world.Input.Move(world.Root.Front<Control>(name) is { } control ? control.Heart
            : name == "*" ? world.Screen / 2 : throw new Trouble($"There is no '{name}' to click."));
        world.Input.Press();
        world.Input.Release();
    }

    /// <summary>Waits until what is shown has come to its point.</summary>
    public Photo Begin()
    {
        Play(world.Root.Children.OfType<IBegins>().Sum(node => node.Begins) - world.Timeline.Now);
        return this;
    }

    void Play(double seconds)
    {
        world.Screen = window.Pixels;
        for (double time = 0; time < seconds; time += World.StepSeconds) world.Advance(World.StepSeconds);
    }

    /// <summary>A picture for each moment. Several are numbered: walk-01.png, walk-02.png …</summary>
    public void Film(string file, double[] moments)
    {
        double now = 0;
        for (int i = 0; i < moments.Length; now = moments[i++])
            Take(moments.Length == 1 ? file : Number(file, i), moments[i] - now);
    }

    /// <summary>
    /// The frames that follow the last click, or the very first ones: as a player sees them, without a wait for letters and pictures.
    /// </summary>
    public void Live(string file, string[] clicks, int frames)
    {
        world.Screen = window.Pixels;
        if (clicks.Length > 0)
        {
            Click(clicks[..^1]).Begin().Settle(.5);
            Click(world, clicks[^1]);
        }
        var film = new List<byte[]>();
        for (byte[]? seen = null; film.Count < frames; film.Add(seen))
        {
            long next = Environment.TickCount64 + 16; // what is on its way has the time that it has for a player
            seen ??= Read();
            world.Advance(1 / 60.0);
            world.Draw(batch);
            renderer.Fetch(batch);
            if (!world.Holds)
            {
                renderer.Draw(batch);
                seen = Read();
            }
            Thread.Sleep((int)Math.Max(0, next - Environment.TickCount64));
        }
        for (int i = 0; i < frames; i++) Write(Number(file, i), film[i], (int)world.Screen.X, (int)world.Screen.Y);
    }

    byte[] Read() => Renderer.Read((int)world.Screen.X, (int)world.Screen.Y);

    static string Number(string file, int i) => Path.ChangeExtension(file, null) + $"-{i + 1:00}" + Path.GetExtension(file);

    public void Take(string file, double at)
    {
        Settle(at);
        Save(file, (int)world.Screen.X, (int)world.Screen.Y);
    }

    /// <summary>Draws the moment, and leaves it on the screen.</summary>
    public void Settle(double at)
    {
        Play(at);
        long end = Environment.TickCount64 + Patience;
        // nothing is drawn for real until there is all to draw
        renderer.Idle = true;
        bool ready;
        while (!(ready = Draw()) && Environment.TickCount64 < end) Thread.Sleep(1);
        if (!ready) Faults.Report($"Some pictures or letters have not come within {Patience / 1000} s.");
        renderer.Idle = false;
        Draw();
    }

    /// <summary>Says whether everything in it has arrived.</summary>
    bool Draw()
    {
        world.Draw(batch);
        renderer.Fetch(batch);
        renderer.Draw(batch);
        return renderer.Waiting == 0 && batch.Arrived;
    }

    /// <summary>What stands on the screen, before it is swapped.</summary>
    public static void Save(string file, int width, int height) => Write(file, Renderer.Read(width, height), width, height);

    /// <summary>On any thread.</summary>
    public static unsafe void Write(string file, byte[] pixels, int width, int height)
    {
        fixed (byte* first = pixels)
        {
            using var map = new SKPixmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque), (nint)first);
            using var picture = Path.GetExtension(file) == ".webp" ? map.Encode(SKEncodedImageFormat.Webp, 90)!
                : map.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, zLibLevel: 4))!;
            try
            {
                if (Path.GetDirectoryName(Path.GetFullPath(file)) is { } folder) Directory.CreateDirectory(folder);
                using var into = File.Create(file);
                picture.SaveTo(into);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException) { throw new Trouble($"The picture can't be written: {e.Message}"); }
        }
    }
}
