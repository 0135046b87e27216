namespace Engine;

/// <summary>The one clock of the game: whoever asks for the time asks here. The game sets it by its server, a test as it likes.</summary>
public static class Clock
{
    /// <summary>Tells the time in UTC.</summary>
    public static Func<DateTime> Source { get; set; } = () => DateTime.UtcNow;

    public static DateTime Now => Source();
}
