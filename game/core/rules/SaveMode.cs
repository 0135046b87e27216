namespace Single;

/// <summary>
/// While the game saves power it fights on unseen and unheard. Here is what comes in meanwhile: it is only shown, as the fight itself
/// pays for it.
/// </summary>
public partial class SaveMode
{
    public static readonly Dictionary<Reward, double> saveReward = [];

    public static Mode saveMode { get; set; }
    public static long saveKill { get; private set; }
    /// <summary>When it began.</summary>
    public static DateTime saveTime { get; private set; }
    public static bool IsSaveMode => saveMode != Mode.Normal;

    public static void AddReward(Reward kind, double count)
    {
        if (IsSaveMode) saveReward[kind] = saveReward.GetValueOrDefault(kind) + count;
    }

    public static void AddKill(long count) { if (IsSaveMode) saveKill += count; }

    /// <summary>All counts from 0, and on.</summary>
    static void Begin()
    {
        (saveTime, saveKill, saveMode) = (Clock.Now, 0, Mode.Save);
        foreach (var kind in Enum.GetValues<Reward>()) saveReward[kind] = 0;
    }
}
