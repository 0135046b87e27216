namespace Art;

/// <summary>
/// Says how far the drawing is. A build keeps what its programs write to itself, so this goes to the terminal that the player looks at;
/// without one nobody is told.
/// </summary>
sealed class Progress(int all) : IDisposable
{
    readonly StreamWriter? terminal = Open();
    int done, told = -1;

    static StreamWriter? Open()
    {
        try
        {
            return new(new FileStream(OperatingSystem.IsWindows() ? @"\\.\CONOUT$" : "/dev/tty", FileMode.Open, FileAccess.Write, FileShare.ReadWrite)) { AutoFlush = true };
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or ArgumentException or NotSupportedException)
        {
            return null;
        }
    }

    /// <summary>One more is done.</summary>
    public void Step()
    {
        int share = Interlocked.Increment(ref done) * 100 / all;
        if (terminal == null || share == Interlocked.Exchange(ref told, share))
            return;
        lock (terminal)
            terminal.Write($"\rDrawing the pictures: {share} %");
    }

    public void Dispose()
    {
        terminal?.Write("\r\e[K");
        terminal?.Dispose();
    }
}
