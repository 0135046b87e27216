using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

// the game's services are static: its tests take turns
[assembly: Xunit.v3.Parallelization(Mode = Xunit.Sdk.ParallelMode.None)]

namespace Tests;

static class Interrupt
{
    static PosixSignalRegistration? heard;

    /// <summary>Ctrl+C ends the tests at once: the runner would wait for the one that runs. Who listens first has the last word.</summary>
    [ModuleInitializer]
    internal static void Listen() => heard = PosixSignalRegistration.Create(PosixSignal.SIGINT, signal => signal.Cancel = false);
}

static class Undrawn
{
    /// <summary>Figures that only tests know: nobody has drawn them, and nobody misses them.</summary>
    [ModuleInitializer]
    internal static void Hush()
    {
        var tell = Faults.Tell;
        Faults.Tell = fault => { if (!fault.Contains("Dummy") && !fault.Contains("Boxer")) tell(fault); };
    }
}
