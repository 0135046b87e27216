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

static class Provoked
{
    /// <summary>Figures that only tests know, so that nobody has drawn them, and a line that loses what it carries.</summary>
    static readonly string[] signs = ["Dummy", "Boxer", "lost on its way", "its answer got lost"];

    /// <summary>What is provoked is no fault: only the others are told.</summary>
    [ModuleInitializer]
    internal static void Hush()
    {
        var tell = Faults.Tell;
        Faults.Tell = fault => { if (!signs.Any(fault.Contains)) tell(fault); };
    }
}
