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
    if (options.Shot != null) SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
    var (width, height) = options.Size ?? (options.Shot == null ? (1280, 720) : (1920, 1080));
    using var window = new Window("Mage", width, height);
    var renderer = new Renderer();
    var world = new World();
    world.Root.Add(options.Show != null ? Stage.For(Gallery.Find(options.Show).Make()) : new Meadow());
    if (options.Shot != null) new Photo(window, renderer, world).Take(options.Shot, options.At);
    else new Loop(window, renderer, world).Run();
    return 0;
}
catch (Trouble trouble)
{
    Console.Error.WriteLine(trouble.Message);
    return 1;
}
