using Desktop;
using Engine;
using Single;
using static SDL.SDL3;

try
{
    Heap.ReturnLargeBlocks();
    var options = new Options(args);
    if (options.Help) { Tell(Console.Write, File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "help.txt"))); return 0; }
    if (options.List) { Gallery.Print(); return 0; }
    var shown = options.Show is not { } name ? null : options.Shot != null ? Gallery.Find(name) : Gallery.Near(name)[0];
    bool unseen = options.Shot != null || options.Smoke || options.Bench || options.Rehearse;
    if (options.Practice)
    {
        // what is given away there reaches no real adventure, nobody's ranking either
        if (options.Place is { Server: not "" }) throw new Trouble("--practice plays alone: leave out the server.");
        (Desk.Practice, Service.Alone) = (true, true);
        Storage.Use(Storage.Folder + "Practice");
    }
    // a game that was closed just now still takes leave of its server
    if (shown == null && !unseen)
    {
        if (!Storage.Claim(patience: 7)) throw new Trouble("The game is open already.");
        // where he was last stands there: he would play somewhere else, and not know
        if (options.Place == null && !Storage.Preferences.IsOpen)
            throw new Trouble($"The game can't read where you played last. Another program holds this file, or another user owns it: {Storage.PathOf("preferences", "")}\nTo play on this computer, start it with --home.");
        Host.Go(options.Place);
        PushManager.Reminder = Bell.Find();
    }
    if (options.Language is { } language) Word.SetLanguage(language);
    else if (shown != null || options.Smoke) Word.SetLanguage(Word.Language.English);
    else Word.StartLanguage();
    // pictures, measures and the gallery never touch the player's own files
    if (unseen || shown != null) Storage.UseNew();
    if (unseen) SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
    if (shown == null) _ = App.ReadRules(); // they are read while the window opens
    using var window = new Window("Mage", options.Size ?? (options.Smoke ? (1280, 720) : unseen ? (1920, 1080) : null));
    using var renderer = new Renderer(window.Assist);
    if (options.Long) return new Bench(window, renderer).RunLong(Game);
    if (options.Bench) return new Bench(window, renderer).Run(Game);
    if (options.Rehearse) return new Rehearsal(window, renderer).Run(Game);
    if (options.Smoke) return new Smoke(window, renderer, ".cache/smoke").Run(Game);
    if (options.Shot != null)
    {
        var photo = new Photo(window, renderer, shown != null ? Stage.Open(shown) : Game());
        if (options.Live > 0) photo.Live(options.Shot, options.Clicks, options.Live);
        else if (options.At is { } moments) photo.Click(options.Clicks).Film(options.Shot, moments);
        else photo.Click(options.Clicks).Begin().Film(options.Shot, [1]);
    }
    else
    {
        var world = shown != null ? Guide.Lead(shown, options.Show!) : Game();
        Faults.Outlive = Mishaps.Note;
        var events = new Journal("events.txt"); // no service is told: whoever wants to know reads it here
        Util.Static.PlayLog.Send = (title, parameter, value) => events.Add(parameter == null ? title : $"{title} {parameter} {value}");
        using var sound = new SoundDevice(world.Mixer);
        new Loop(window, renderer, world).Run();
        window.Hide(); // nobody watches the last save on its way
        Service.Settle();
    }
    return 0;
}
catch (Trouble trouble)
{
    Tell(Faults.Say, trouble.Message);
    return 1;
}
catch (Exception e)
{
    Tell(Faults.Say, $"The game can't go on: {Mishaps.Write(e)}");
    return 1;
}

// whoever plays from his desktop reads no terminal: a window says it. Scripts and tests would wait for that for ever
unsafe void Tell(Action<string> say, string words)
{
    say(words);
    bool plays = args.All(word => !word.StartsWith('-') || word is "--server" or "--home" or "--practice" or "--language");
    bool unread = OperatingSystem.IsWindows() ? Console.OpenStandardOutput() == Stream.Null
        : plays && Console.IsInputRedirected && Console.IsErrorRedirected && Environment.GetEnvironmentVariable("XDG_CURRENT_DESKTOP") != null;
    if (unread) SDL_ShowSimpleMessageBox(0, "Mage", words, null);
}

static World Game()
{
    var world = new World();
    App.Start(world);
    return world;
}
