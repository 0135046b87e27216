using System.Numerics;
using Engine;

namespace Desktop;

/// <summary>Clicks whatever can be clicked, as a player might who doesn't read. The same number plays the same way.</summary>
sealed class Monkey(World world, int number)
{
    public World World => world;

    readonly Random chance = new(number);

    /// <summary>Clicks one thing, now and then beside all of them, or goes back; then lets some time go by. Returns what it did.</summary>
    public string Act(double seconds = .6)
    {
        var reach = world.Keys.Gather();
        int mood = chance.Next(10);
        string did = "Escape";
        if (mood == 0) { world.Input.Press(Key.Escape); world.Input.Release(Key.Escape); }
        else if (mood < 3 || reach.Count == 0) did = Click(world.Screen * new Vector2(chance.NextSingle(), chance.NextSingle()), "nothing");
        else did = Click(reach[chance.Next(reach.Count)].Heart, "");
        for (double time = 0; time < seconds && !world.Ended; time += World.StepSeconds) world.Advance(World.StepSeconds);
        return did;
    }

    string Click(Vector2 at, string name)
    {
        if (name == "") name = world.Pointer.Meet(at)?.ToString() ?? "";
        world.Input.Move(at);
        world.Input.Press();
        world.Input.Release();
        return name;
    }
}
