namespace Single;

/// <summary>The event board. First shape: what its saved state needs.</summary>
public partial class Event
{
    public const int BattleMissionCount = 3;
    /// <summary>How long the player has played for the lucky event.</summary>
    public static TimeSpan LuckyTime { get; set; }
    public static void AddTime(TimeSpan time) { }
    public static void SaveTime() { }
}
