namespace Single;

/// <summary>
/// While the game saves power it fights on unseen and unheard. Here is what comes in meanwhile: it is only shown, as the fight itself
/// pays for it.
/// </summary>
public partial class SaveMode
{
    /// <summary>Off, a finger holds it, on, asleep.</summary>
    public enum Mode { Normal, Touch, Save, Sleep }
    public enum Reward { Gold, Stone, Exp, StageEquipTicket, BingoToken, HighEquipTicket, CharmToken, TreasureMap }

    const int Rewards = (int)Reward.TreasureMap + 1;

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
    public static void Begin()
    {
        (saveTime, saveKill, saveMode) = (Clock.Now, 0, Mode.Save);
        for (Reward kind = 0; (int)kind < Rewards; kind++) saveReward[kind] = 0;
    }
}
