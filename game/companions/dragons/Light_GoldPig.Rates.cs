using Single;

namespace DragonEntity;

/// <summary>The piglet looks after the purse while the player is away, whoever is in the team.</summary>
public sealed partial class Light_GoldPig
{
    static Summon.Data Own => Single.Data.SummonDictionary[Summon.Name.Light_GoldPig];

    public static float AddGoldCheck() => Own.count < 0 ? 1 : (100 + Logic.GetSummonSkillInfo(Name.Light_GoldPig, Own.level)!.skillSubRate2) / 100;
    public static float AddStoneCheck() => Own is { count: >= 0, limitBreak: true } ? (100 + Logic.GetSummonInfo(Name.Light_GoldPig)!.breakSkillRate) / 100 : 1;
}
