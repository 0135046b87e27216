using System.Collections.Concurrent;

namespace Engine;

/// <summary>What is missing or damaged among the game's own files. Each fault is told once, by name, and the game goes on without it.</summary>
public static class Faults
{
    static readonly ConcurrentDictionary<string, bool> told = [];

    /// <summary>Where they are told.</summary>
    public static Action<string> Tell { get; set; } = Say;

    /// <summary>To the terminal, if there still is one: whoever closes it ends no game, and no last save.</summary>
    public static void Say(string line)
    {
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
