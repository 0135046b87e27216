using Single;

namespace Scene;

/// <summary>What can be done now: the dots ask for it.</summary>
public partial class Growth
{
    /// <summary>The whole tier, or the step over to the next one.</summary>
    public static bool IsAcceReady => OpenCheck(Menu.Acce) && Logic.GetAcceInfo(Data.AcceLevel) is var info
        && (Data.AcceUpgrade < AcceMaxUpgrade ? Item.IsOrMore(Item.Name.Gold, info.upgradeCost * (AcceMaxUpgrade - Data.AcceUpgrade))
            : Data.AcceLevel < Logic.MaxAcceLevel - 1 && Item.IsOrMore(Item.Name.Gold, info.levelUpCost));
}
