using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>
/// What an X server refuses ends the whole program, unless somebody bears it: then the call that was refused fails, and its caller can say
/// what is missing.
/// </summary>
static unsafe partial class XServer
{
    public static void Bear()
    {
        if (!OperatingSystem.IsLinux()) return;
        try { XSetErrorHandler(&Refused); }
        catch (DllNotFoundException) { } // no X here
    }

    [LibraryImport("libX11.so.6")] private static partial nint XSetErrorHandler(delegate* unmanaged<nint, nint, int> handler);
    [UnmanagedCallersOnly] static int Refused(nint display, nint error) => 0;
}
