using System.Diagnostics;
using System.Numerics;
using Single;
using Single.Manager;

namespace Tests;

/// <summary>Somebody plays: the whole game with a player of its own, at any speed, with no window.</summary>
public sealed class Play : IDisposable
{
    readonly OwnPlayer owner;
    /// <summary>How long a drawn frame lasts; the fight must not care.</summary>
    public double Frame { get; init; } = 1 / 60.0;
    public World World { get; private set; }
    /// <summary>What went wrong so far.</summary>
    public IReadOnlyList<string> Told => owner.Told;
    public global::Game.StageManager Stage => global::Game.StageManager._stageManager!;
    public Character.PlayerCharacter Mage => Stage.player!;
    public IReadOnlyList<Monster.MonsterEntity> Monsters => Stage.Field.monsterList;

    Play(int seed, Word.Language speaks)
    {
        owner = new(speaks: speaks);
        World = Begun();
        Dice.Seed(seed);
    }

    World Begun()
    {
        var world = new World();
        world.Root.Add(new Hands(owner));
        return world;
    }

    /// <summary>They move with the steps: what waits for a time of day must not care for frames either.</summary>
    sealed class Hands(OwnPlayer owner) : Node, IStep
    {
        public void Step() => owner.Now += TimeSpan.FromSeconds(World.StepSeconds);
    }

    /// <summary>A new player on the first stage, the first chest opened.</summary>
    public static Play New(int seed = 1, Action? given = null, double frame = 1 / 60.0, Word.Language speaks = Word.Language.English)
    {
        var game = new Play(seed, speaks) { Frame = frame };
        Data.IsStart = true;
        given?.Invoke();
        Logic.UpdateLogic();
        App.Start(game.World, Load.SceneName.Stage);
        return game;
    }

    /// <summary>The first start of the program on a new device.</summary>
    public static Play Fresh(Word.Language speaks = Word.Language.English)
    {
        var game = new Play(1, speaks);
        Data.Forget();
        File.Delete(Storage.PathOf("player"));
        App.Start(game.World);
        return game;
    }

    /// <summary>The computer sleeps: time goes on without the game.</summary>
    public Play Sleep(TimeSpan time) { owner.Now += time; return this; }

    /// <summary>Ends the program and starts it again.</summary>
    public Play Restart()
    {
        App.End();
        World = Begun();
        App.Start(World);
        return this;
    }

    /// <summary>The power goes: what isn't on the disk is lost. Then the player is back in the campaign.</summary>
    public Play Kill()
    {
        var disk = Read();
        for (var again = Read(); disk == null || again == null || disk.Count != again.Count || disk.Any(file => !again.GetValueOrDefault(file.Key, []).SequenceEqual(file.Value)); again = Read())
            disk = again; // what is being written changes under one's hands
        App.End();
        Service.Settle(); // or a copy for the cloud would still come into the folder
        Storage.Preferences.Settle();
        foreach (string file in Directory.GetFiles(owner.Folder).Except(disk.Keys)) File.Delete(file);
        foreach (var (file, bytes) in disk) File.WriteAllBytes(file, bytes);
        owner.Login();
        World = Begun();
        App.Start(World, Load.SceneName.Stage);
        return this;

        Dictionary<string, byte[]>? Read()
        {
            try { return Directory.GetFiles(owner.Folder).ToDictionary(file => file, File.ReadAllBytes); }
            catch (IOException) { return null; }
        }
    }

    /// <summary>Clicks the clips before the title away.</summary>
    public Play Title() => Run(seconds: .2).Click(new Vector2(200, 900));

    /// <summary>The same, and waits for its start button.</summary>
    public Play Login() => Title().Until(() => Find("Start") != null, atMost: 3).Run(seconds: .3);

    /// <summary>From the title into the campaign. A new player sees a story before it, and may leave that.</summary>
    public Play Begin()
    {
        Click("Start").Until(() => GameManager.Now != null, atMost: 5);
        return GameManager.IsStage ? this : Run(seconds: .2).Click("Skip").Until(() => GameManager.IsStage, atMost: 5);
    }

    /// <summary>Opens the first present and puts away what was in it: then the first monsters come.</summary>
    public Play Unpack() => Click("Open").Run(seconds: 4).Click(new Vector2(960, 540)).Run(seconds: .5);

    /// <summary>The foremost control of this name that can be seen.</summary>
    public Control? Find(string name) => Find<Control>(name);

    public T? Find<T>(string name) where T : Control => World.Root.Front<T>(name);

    /// <summary>With the pointer, in the middle of it: what lies above it is hit instead.</summary>
    public Play Click(string name) => Click(Find(name) ?? throw new InvalidOperationException($"there is no '{name}' to click"));
    public Play Click(Control control) => Click(control.Heart);

    /// <summary>One of the messages that stand there now.</summary>
    public bool Says(string words) => Find("Messages") is { } all && all.Children.Any(toast => toast.Children[0] is Label label && label.Text == words);

    /// <summary>Clicks away whatever greets a new player, until this one is free.</summary>
    public Play Reach(string name)
    {
        for (int i = 0; i < 60; i++)
        {
            if (Find(name) is { IsFree: true }) return this;
            Click(new Vector2(960, 540)).Run(seconds: .5);
        }
        throw new InvalidOperationException($"'{name}' stays out of reach");
    }

    public Play Click(Vector2 pixel)
    {
        World.Input.Move(pixel);
        World.Input.Press();
        World.Input.Release();
        return Run(Frame);
    }

    public Play Press(Key key)
    {
        World.Input.Press(key);
        World.Input.Release(key);
        return Run(Frame);
    }

    public Play Run(double seconds = 0, double minutes = 0)
    {
        for (long left = (long)Math.Round((seconds + minutes * 60) / Frame); left > 0; left--)
            World.Advance(Frame);
        return this;
    }

    /// <summary>Until it is so, or fails after ten minutes of play.</summary>
    public Play Until(Func<bool> so, double atMost = 600)
    {
        for (double spent = 0; !so(); spent += Frame)
        {
            Assert.True(spent < atMost, $"not after {atMost} s of play");
            Run(Frame);
        }
        return this;
    }

    /// <summary>The same for what a server does: that lives in real time, whatever the game's pace, and may have little of a busy machine.</summary>
    public void Wait(Func<bool> so)
    {
        for (var clock = Stopwatch.StartNew(); !so(); Thread.Sleep(1))
        {
            Assert.True(clock.Elapsed.TotalSeconds < 60, "the server keeps the game waiting. " + string.Join("\n", [.. Told, .. Eye.Texts(World.Root)]));
            Run(Frame);
        }
    }

    /// <summary>Sweeps the crowd away until the boss of the stage stands there.</summary>
    public Play ToBoss() => Until(() =>
    {
        if (Stage.bossMode) return true;
        foreach (var foe in Monsters.ToArray()) foe.EntityKill(Mage);
        return false;
    }, atMost: 20);

    public void Dispose()
    {
        App.End();
        owner.Dispose();
    }
}
