namespace Scene;

/// <summary>Ten collections take weak gear for good stats, step by step.</summary>
public partial class Collection
{
    /// <summary>The first two are open from the start, the others from this stage on.</summary>
    public const int OpenStage = 800;
    public const Name FirstLate = Name.C;
    const int Steps = 40;

    public static readonly Name[] Names = Enum.GetValues<Name>();

    public static bool IsCollectionOpen(Name collection) => collection < FirstLate || Data.BestStageIndex + 1 >= OpenStage;
    static int LevelOf(Name collection) => Data.collectionDictionary[collection];
    /// <summary>What comes next; null when all is collected.</summary>
    static Info? NextStep(Name collection) => Logic.collectionDictionary[collection].ElementAtOrDefault(LevelOf(collection));
    public static bool CanCollect(Name collection) =>
        IsCollectionOpen(collection) && NextStep(collection) is { } next && Equipment.CanPayEquip(next.equip);

    public static bool HasDot => Logic.TotalCollectionCount < Steps && Names.Any(CanCollect);

    /// <summary>Of the next steps that call.</summary>
    public static IEnumerable<Equipment.InfoData[]> Costs => !global::Game.StageManager.OpenCheck(SceneName.Collection) || Logic.TotalCollectionCount >= Steps ? []
        : Names.Where(IsCollectionOpen).Select(NextStep).OfType<Info>().Select(step => step.equip);
}
