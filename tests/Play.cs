using Single;
using Single.Manager;

namespace Tests;

/// <summary>Somebody plays: the whole game with a player of its own, at any speed, with no window.</summary>
public sealed class Play : IDisposable
{
    readonly OwnPlayer owner;
    /// <summary>How long a drawn frame lasts; the fight must not care.</summary>
    public double Frame { get; init; } = 1 / 60.0;
    public World World { get; } = new();
    public global::Game.StageManager Stage => global::Game.StageManager._stageManager!;
    public Character.PlayerCharacter Mage => Stage.player!;
    public IReadOnlyList<Monster.MonsterEntity> Monsters => Stage.Field.monsterList;

    Play(int seed) { owner = new(); Dice.Seed(seed); }

    /// <summary>A new player on the first stage.</summary>
    public static Play New(int seed = 1, Action? given = null, double frame = 1 / 60.0)
    {
        var game = new Play(seed) { Frame = frame };
        given?.Invoke();
        Logic.UpdateLogic();
        App.Start(game.World, Load.SceneName.Stage);
        return game;
    }

    public Play Run(double seconds = 0, double minutes = 0)
    {
        for (long left = (long)Math.Round((seconds + minutes * 60) / Frame); left > 0; left--)
        {
            World.Advance(Frame);
            owner.Now += TimeSpan.FromSeconds(Frame);
        }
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

    public void Dispose()
    {
        App.End();
        global::Game.StageManager.ForgetDropTimes();
        owner.Dispose();
    }
}
