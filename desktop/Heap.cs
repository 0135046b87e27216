using System.Runtime.InteropServices;

namespace Desktop;

static partial class Heap
{
    const int MapThreshold = -3, Large = 256 << 10;

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int Set(int what, int value);

    /// <summary>
    /// Linux's C library learns to keep ever larger blocks that were freed. With our pictures, read and passed on by several threads, that
    /// came to 150 MB: now they go back to the system at once.
    /// </summary>
    public static void ReturnLargeBlocks()
    {
        if (!OperatingSystem.IsLinux()) return;
        try { Set(MapThreshold, Large); }
        catch (EntryPointNotFoundException) { } // another C library, without this habit
    }
}
