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

    /// <summary>What the code of a graphics driver that draws with the processor takes in memory; 0 with a real card.</summary>
    public static long DriverBytes
    {
        get
        {
            if (!OperatingSystem.IsLinux()) return 0;
            long sum = 0;
            bool driver = false;
            foreach (string line in File.ReadLines("/proc/self/smaps"))
                if (line.Contains('/')) driver = line.Contains("libLLVM") || line.Contains("_dri.so") || line.Contains("gallium");
                else if (char.IsAsciiHexDigitLower(line[0])) driver = false;
                else if (driver && line.StartsWith("Rss:")) sum += long.Parse(line.AsSpan(4, line.Length - 6)) << 10;
            return sum;
        }
    }
}
