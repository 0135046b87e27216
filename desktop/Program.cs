using Desktop;
using Engine;
using static SDL.SDL3;

try
{
    var options = new Options(args);
    if (options.List)
    {
        foreach (var exhibit in Gallery.All) Console.WriteLine(exhibit.Name);
        return 0;
    }
    Func<World> start = options.Show is { } name && Gallery.Find(name) is var shown ? () => Stage.Open(shown) : Game;
    bool unseen = options.Shot != null || options.Smoke;
    if (unseen) SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
    var (width, height) = options.Size ?? (unseen ? (1920, 1080) : (1280, 720));
    using var window = new Window("Mage", width, height);
    var renderer = new Renderer();
    if (options.Smoke) return new Smoke(window, renderer, ".cache/smoke").Run(start);
    if (options.Shot != null) new Photo(window, renderer, start()).Take(options.Shot, options.At);
    else new Loop(window, renderer, start()).Run();
    return 0;
}
catch (Trouble trouble)
{
    Console.Error.WriteLine(trouble.Message);
    return 1;
}

static World Game()
{
    var world = new World();
    world.Root.Add(new Dusk());
    return world;
}
