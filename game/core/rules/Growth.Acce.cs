using static Single.Logic;

namespace Scene;

/// <summary>What the accessory's next tiers and options cost, and whether it is there.</summary>
public partial class Growth
{
    const int AcceMaxUpgrade = 100;

    /// <summary>There is gold for the rest of the tier, or for the step over to the next one.</summary>
    public static bool CanGrowAcce => Data.AcceUpgrade < AcceMaxUpgrade
        ? Single.Item.IsOrMore(Single.Item.Name.Gold, GetAcceInfo(Data.AcceLevel).upgradeCost * (AcceMaxUpgrade - Data.AcceUpgrade))
        : Data.AcceLevel < MaxAcceLevel - 1 && Single.Item.IsOrMore(Single.Item.Name.Gold, GetAcceInfo(Data.AcceLevel).levelUpCost);

    /// <summary>There is gold for all tiers up to this one.</summary>
    public static bool CanReach(int tier)
    {
        double gold = -Data.AcceUpgrade * GetAcceInfo(Data.AcceLevel).upgradeCost;
        for (int level = Data.AcceLevel; level < tier; level++)
        {
            var info = GetAcceInfo(level);
            gold += AcceMaxUpgrade * info.upgradeCost + info.levelUpCost;
        }
        return Single.Item.IsOrMore(Single.Item.Name.Gold, gold);
    }

    /// <summary>Open places for options that hold none yet.</summary>
    static IEnumerable<int> EmptyPlaces(int set) => Enumerable.Range(0, AcceOptionLevelList.Length)
        .Where(place => Data.AcceLevel >= AcceOptionLevelList[place] && OptionHolder.Acce[set, place].IsNone);

    /// <summary>There are so many of them, and dice for all.</summary>
    public static bool CanFill(int many) => EmptyPlaces(0).Take(many).ToArray() is var places
        && places.Length == many && Single.Item.IsOrMore(Single.Item.Name.OptionToken, places.Sum(OptionHolder.Acce.RollCost));
}
