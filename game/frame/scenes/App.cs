/// <summary>
/// The game as a whole: its global services live below one node, its scenes below another. Everything static is made here and dropped
/// here, so that a test, and a second login, starts clean.
/// </summary>
public static partial class App
{
    static World? world;

    public static World World => world ?? throw new InvalidOperationException("the game has not started");
    public static bool Runs => world != null;
    /// <summary>What outlives every scene move.</summary>
    public static Node Globals { get; private set; } = new();
    /// <summary>The base scene and the screens above it.</summary>
    public static Node Scenes { get; private set; } = new();
    /// <summary>The tables. Who asks early lets them be read while the window opens.</summary>
    public static Task ReadRules() =>
        Logic.Ready ? Task.CompletedTask : rules is { IsCompleted: false } ? rules : rules = Task.Run(Logic.Load);
    static Task? rules;

    public static void Start(World on, Load.SceneName first = Load.SceneName.Title)
    {
        End();
        // a wrong table ends the start here, before anything of the player's is touched
        ReadRules().GetAwaiter().GetResult();
        world = on;
        Globals = on.Root.Add(new Node { Name = "Globals" });
        Scenes = on.Root.Add(new Node { Name = "Scenes" });
        on.Ending += EndScenes;
        on.Input.Unopened = Scene.Configure.HandOver;
        Tool._instance = Globals;
        Globals.Add(new Data());
        Globals.Add(new Load());
        Globals.Add(new ScreenManager());
        Globals.Add(new TimeManager());
        Globals.Add(new Sound());
        Globals.Add(new MoneyManager());
        Globals.Add(new Popup());
        Globals.Add(new SaveMode());
        Globals.Add(new Store());
        Load.Show(first);
    }

    /// <summary>Menus keep what was chosen in them, and a fight hands over what lies on its ground, before all is written.</summary>
    static void EndScenes()
    {
        Load.EndScenes();
        Scenes.Destroy();
    }

    public static void End()
    {
        if (world == null) return;
        world.Ending -= EndScenes;
        Scenes.Destroy();
        Globals.Destroy();
        Data.Forget();
        Load.Forget();
        ScreenManager.Forget();
        Doors.Forget();
        Chat.Forget();
        Scene.Exit.Forget();
        Game.StageManager.ForgetDropTimes();
        GameManager.IsPlayerNoDie = false;
        Tool._instance = null;
        world = null;
    }
}
