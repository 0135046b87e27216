using System.Runtime.CompilerServices;

// the game's services are static: its tests take turns
[assembly: Xunit.v3.Parallelization(Mode = Xunit.Sdk.ParallelMode.None)]

namespace Tests;

static class Interrupt
{
    /// <summary>Ctrl+C ends the tests at once: the runner alone would wait for the one that runs.</summary>
    [ModuleInitializer]
    internal static void Listen() => Console.CancelKeyPress += (_, _) => Environment.Exit(130);
}
