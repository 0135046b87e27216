using Engine;
using Engine.Sound;
using Game;
using Clip = Engine.Sound.Clip;

namespace Listen;

/// <summary>The campaign itself, as a new player hears it, a minute long. The same film each time, so that music and effects can be heard apart.</summary>
sealed class Fight
{
    const int Seconds = 60, Samples = 2 * Pitch.Rate / 50;

    readonly Dictionary<string, int> played = [];

    public float[] Sound { get; } = new float[Seconds * 50 * Samples];
    /// <summary>What was started, and how often.</summary>
    public IReadOnlyDictionary<string, int> Played => played;

    /// <param name="silent">the groups that are left out</param>
    public Fight(string chapter, bool boss, params string[] silent)
    {
        var world = new World();
        world.Mixer.Started += source => played[source.Clip!.Name] = played.GetValueOrDefault(source.Clip.Name) + 1;
        world.Root.Add(boss ? Shows.Boss(chapter) : Shows.Campaign(chapter));
        GameManager.IsPlayerNoDie = false;
        for (int step = 0; step < Seconds * 50; step++)
        {
            world.Advance(World.StepSeconds);
            foreach (string bus in silent) world.Mixer[bus].Decibels = Bus.Silence;
            world.Mixer.Read(Sound.AsSpan(step * Samples, Samples));
        }
        App.End();
    }
}
