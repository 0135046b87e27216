using System.Numerics;
using Engine;

namespace Desktop;

/// <summary>Clicks whatever can be clicked, as a player might who doesn't read. The same number plays the same way.</summary>
sealed class Monkey(World world, int number)
{
    public World World => world;

    readonly Random chance = new(number);
    readonly List<Control> reach = [];

    /// <summary>Clicks one thing, now and then beside all of them, or goes back; then lets some time go by. Returns what it did.</summary>
    public string Act(double seconds = .6)
    {
        reach.Clear();
        foreach (var layer in world.Layers) if (layer is Canvas { Shown: true } canvas) Gather(canvas);
        int mood = chance.Next(10);
        string did = "Escape";
        if (mood == 0) { world.Input.Press(Key.Escape); world.Input.Release(Key.Escape); }
        else if (mood < 3 || reach.Count == 0) did = Click(world.Screen * new Vector2(chance.NextSingle(), chance.NextSingle()), "nothing");
        else did = Click(Middle(reach[chance.Next(reach.Count)]), "");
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

    static Vector2 Middle(Control c) => Vector2.Transform(c.Span / 2, c.Pixels);

    void Gather(Control c)
    {
        if (!c.Active) return;
        if (c.TakesFocus && Free(c)) reach.Add(c);
        foreach (var child in c.Children) if (child is Control control and not Canvas) Gather(control);
    }

    /// <summary>Nothing lies over it.</summary>
    bool Free(Control c)
    {
        for (Node? met = world.Pointer.Meet(Middle(c)); met != null; met = met.Parent) if (met == c) return true;
        return false;
    }
}
