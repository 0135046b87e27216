using System.Runtime;
using Engine;

namespace Desktop;

/// <summary>Plays at the pace of a real window, so that workers have the time that they really have, and asks of each frame what it cost and why.</summary>
sealed class Watch(Window window, Renderer renderer, World world)
{
    /// <summary>Milliseconds that this thread worked, of which it compiled, and for which the collector held everybody up.</summary>
    readonly record struct Cost(double Own, double Compiling, double Collecting, long Garbage, int Missing, string After)
    {
        public override string ToString() =>
            $"{Own:0.0} ms after '{After}': compiling {Compiling:0.0}, collecting {Collecting:0.0}, {Garbage >> 10} KB of garbage{(Missing > 0 ? $", {Missing} pictures missing" : "")}";
    }

    const int Rate = 60;

    readonly List<Cost> frames = new(100_000);
    readonly Batch batch = new();
    readonly Pace pace = new();
    string did = "";

    public void Click(string name) { did = name; Photo.Click(world, name); }

    public void Play(double seconds)
    {
        world.Screen = window.Pixels;
        for (double end = world.Timeline.Now + seconds; world.Timeline.Now < end; pace.Wait(Rate)) frames.Add(Frame());
    }

    Cost Frame()
    {
        var before = Sum();
        world.Advance(1.0 / Rate);
        world.Draw(batch);
        renderer.Fetch(batch);
        renderer.Draw(batch);
        var now = Sum();
        return new(now.Own - before.Own, now.Compiling - before.Compiling, now.Collecting - before.Collecting, now.Garbage - before.Garbage, renderer.Missing, did);
    }

    static (double Own, double Compiling, double Collecting, long Garbage) Sum() =>
        (Own.Seconds * 1000, JitInfo.GetCompilationTime(currentThread: true).TotalMilliseconds, GC.GetTotalPauseDuration().TotalMilliseconds, GC.GetAllocatedBytesForCurrentThread());

    public void Forget() => frames.Clear();

    /// <summary>Tells of the frames since the last time, and begins anew.</summary>
    public void Tell(string what)
    {
        double[] times = [.. frames.Select(f => f.Own).Order()];
        Console.WriteLine($"{what}: {times.Length} frames, median {times[times.Length / 2]:0.00}, 99 of 100 {times[times.Length * 99 / 100]:0.00}, most {times[^1]:0.0} ms, pictures missing in {frames.Count(f => f.Missing > 0)}, {renderer.Bytes >> 20} MB of pictures");
        foreach (var slow in frames.Where(f => f.Own > 4).OrderByDescending(f => f.Own).Take(12)) Console.WriteLine($"   {slow}");
        frames.Clear();
    }
}
