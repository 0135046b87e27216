using System.Collections.Concurrent;

namespace Engine;

/// <summary>What is missing or damaged among the game's own files. Each fault is told once, by name, and the game goes on without it.</summary>
public static class Faults
{
    const int Kept = 100;
    static readonly ConcurrentDictionary<string, bool> told = [];
    static readonly ConcurrentQueue<string> last = [];

    /// <summary>The last lines that were told, for whoever has no terminal before him.</summary>
    public static IEnumerable<string> Last => last;

    /// <summary>Where they are told.</summary>
    public static Action<string> Tell { get; set; } = Say;

    /// <summary>To the terminal, if there still is one: whoever closes it ends no game, and no last save.</summary>
    public static void Say(string line)
    {
        last.Enqueue(line);
        if (last.Count > Kept) last.TryDequeue(out _);
        try { Console.Error.WriteLine(line); }
        catch (IOException) { }
    }

    public static void Report(string fault) { if (told.TryAdd(fault, true)) Tell(fault); }

    /// <summary>
    /// Whoever wants the game to outlive its own mistakes sets this, and is told of them: the one node or routine that failed is left
    /// out, all others go on. Without it the exception is thrown, as tests want it.
    /// </summary>
    public static Action<Exception>? Outlive { get; set; }

    /// <summary>For `catch … when`.</summary>
    public static bool Outlived(Exception e)
    {
        Outlive?.Invoke(e);
        return Outlive != null;
    }
}
