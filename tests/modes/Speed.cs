using System.Diagnostics;

namespace Tests.Modes;

/// <summary>How fast a fight runs without a window: `./test -class 'Tests.Modes.Speed' -explicit only`.</summary>
public class Speed
{
    [Fact(Explicit = true)]
    public void A_fight_without_a_window()
    {
        using var game = Play.New(seed: 7, frame: .02);
        game.Run(minutes: 1);
        long held = GC.GetTotalMemory(true);
        long bytes = GC.GetAllocatedBytesForCurrentThread();
        var watch = Stopwatch.StartNew();
        game.Run(minutes: 10);
        double seconds = watch.Elapsed.TotalSeconds;
        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        TestContext.Current.TestOutputHelper!.WriteLine($"{600 / seconds:0} seconds of play in one, {bytes / 36000} bytes of garbage a frame at 60 a second, {(GC.GetTotalMemory(true) - held) / 1024} KB more held after ten minutes");
    }
}
