using DropName = Single.Drop.DropName;

namespace Single;

/// <summary>
/// What lies on the ground of a fight is the player's already. Whoever ends the game gets it at once; for whoever is killed each save holds
/// it as a sum for each kind, and the next login pays it.
/// </summary>
public partial class Data
{
    const string Ground = "GroundData";
    static readonly DropName[] drops = Enum.GetValues<DropName>();

    static void SetGroundData()
    {
        if (!Begin()) return;
        foreach (var drop in drops) Put(Drop.Lying(drop));
        End(Ground);
    }

    /// <summary>Once: the same save holds what was gained and a ground without it.</summary>
    static void PayGround()
    {
        foreach (var (i, count) in Saved<double>(Ground).Index())
            if (i < drops.Length && count > 0) Monster.MonsterEntity.Credit(drops[i], count, false);
        SetGroundData();
    }
}
