namespace DragonEntity;

/// <summary>The piglet looks after the purse while the player is away, whoever is in the team.</summary>
public sealed partial class Light_GoldPig
{
    static Summon.Data Own => Single.Data.SummonDictionary[Summon.Name.Light_GoldPig];

    public static float AddGoldCheck() =>
        Own switch { { count: < 0 } => 1, { level: <= 1 } => 1.15f, { level: <= 3 } => 1.3f, _ => 1.6f };
    public static float AddStoneCheck() => Own is { count: >= 0, limitBreak: true } ? 1.5f : 1;
}
