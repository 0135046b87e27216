using System.Collections.Concurrent;

namespace Engine;

/// <summary>What is missing or damaged among the game's own files. Each fault is told once, by name, and the game goes on without it.</summary>
public static class Faults
{
    static readonly ConcurrentDictionary<string, bool> told = [];

    /// <summary>Where they are told.</summary>
    public static Action<string> Tell { get; set; } = Console.Error.WriteLine;

    public static void Report(string fault) { if (told.TryAdd(fault, true)) Tell(fault); }
}
