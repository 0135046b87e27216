using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>The time that this thread really worked, so that a busy machine tells the same as an idle one. Where the system doesn't say, plain time.</summary>
static unsafe partial class Own
{
    const int ThreadClock = 3;

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int GetTime(int clock, long* time);

    public static double Seconds
    {
        get
        {
            if (!OperatingSystem.IsLinux()) return Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;
            long* time = stackalloc long[2];
            GetTime(ThreadClock, time);
            return time[0] + time[1] * 1e-9;
        }
    }
}
