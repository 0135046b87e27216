using static Single.Logic;

namespace Scene;

public partial class Mage
{
    /// <summary>What the player spends ability points on.</summary>
    public static StatName[] AbilityList => [StatName.Wisdom, StatName.Agility, StatName.Health, StatName.Luck];
}
