namespace Scene;

/// <summary>What can be done now: the dots ask for it, and so do the buttons.</summary>
public partial class Growth
{
    /// <summary>The whole tier, the step over to the next one, or a better option.</summary>
    public static bool IsAcceReady => CanGrowAcce || CalledPlace(OptionHolder.Acce, Data.PartyDictionary[Campaign].accePresetIndex, AcceOptionLevelList, Data.AcceLevel) >= 0;

    static bool CallsDice(OptionHolder holder, int set, int place) =>
        holder.CanFill(set, place) || RedDot.IsTime(RedDot.Type.Option_Dice) && holder.CanImprove(set, place);
    static bool CallsCoins(OptionHolder holder, int set, int place) => RedDot.IsTime(RedDot.Type.Option_Coins) && holder.CanChoose(set, place);

    /// <summary>The place whose option calls: one at a time, an empty one first. Sets that aren't in use are for whoever wants them.</summary>
    static int CalledPlace(OptionHolder holder, int set, int[] opens, int level)
    {
        int[] called = [.. Enumerable.Range(0, opens.Length).Where(place => level >= opens[place] && (CallsDice(holder, set, place) || CallsCoins(holder, set, place)))];
        return called.FirstOrDefault(place => holder[set, place].IsNone, called.FirstOrDefault(-1));
    }

    /// <summary>The first star asks for nothing.</summary>
    public static bool InteractUpgradeAble() => Data.InteractLevel < 0
        || Logic.InteractInfoList.ElementAtOrDefault(Data.InteractLevel + 1) is { } next && Equipment.CanPayEquip(next.equip);

    /// <summary>The newest pet was never called, or one could have its first option.</summary>
    public static bool IsPetReady => Data.BossPetIndex < Battle.GetStep(GameManager.Game.Boss) - 1 || CalledPet >= 0;
    static int CalledPet => CalledPlace(OptionHolder.Pet, 0, new int[Battle.GetStep(GameManager.Game.Boss)], 0);

    static bool CanGrowDark => !IsDarkLast && Item.IsOrMore(Item.Name.SoulStone, Logic.GetDarkInfo(Data.DarkLevel).upgradeCost);
    static bool IsDarkLast => Data.DarkLevel >= Logic.MaxDarkLevel - 1;
    public static bool IsDarkReady => CanGrowDark || CalledPlace(OptionHolder.Dark, Data.PartyDictionary[Campaign].darkPresetIndex, darkOptionLevelList, Data.DarkLevel) >= 0;
    public static bool IsDestinyReady => Data.DestinyLevel < Logic.MaxDestinyCount && Item.IsOrMore(Item.Name.EngraveStone, 1);

    // ---- the laboratory
    /// <summary>The tools are good enough for the next level.</summary>
    static bool LabLevelOpen => Data.LabLevel + 1 < Logic.MaxLabLevel && Logic.TotalLabToolLevel >= Logic.LabLevelInfoList[Data.LabLevel + 1].TotalLevel;

    public static bool LabItemUpgradeAble(int item) => item >= 0 && item < Data.LabItemList.Count && Data.LabItemList[item] is var own
        && own.itemLevel < Logic.LabItemLevelInfo.GetMaxLevel(item) && own.itemCount >= Logic.LabItemLevelInfo.GetCost(item, own.itemLevel + 1);

    static bool LabItemDrawAble => Item.IsOrMore(Item.Name.CreationStone, LabItemDrawCost);
    /// <summary>The mage carries nothing, and could carry this.</summary>
    static bool LabItemMissing(int carried, int item) => carried < 0 && Data.LabItemList[item].itemCount >= 0;

    /// <summary>An invention could be made, be better or go along; or the laboratory itself could be better.</summary>
    public static bool LabDotCheck(bool isItem)
    {
        if (!isItem) return LabLevelOpen && Equipment.CanPayEquip(Logic.LabLevelInfoList[Data.LabLevel + 1].EquipCost);
        if (LabItemDrawAble) return true;
        int carried = Party.GetPartyInfo(Mode.Stage).labItemIndex;
        for (int item = 0; item < Data.LabItemList.Count; item++) if (LabItemUpgradeAble(item) || LabItemMissing(carried, item)) return true;
        return false;
    }

    /// <summary>Of what grows by pieces: the next star of the bond, and the next level of the laboratory.</summary>
    public static IEnumerable<Equipment.InfoData[]> Costs
    {
        get
        {
            if (OpenCheck(Menu.Interact) && Data.InteractLevel >= 0 && Logic.InteractInfoList.ElementAtOrDefault(Data.InteractLevel + 1) is { } star) yield return star.equip;
            if (OpenCheck(Menu.Lab) && LabLevelOpen) yield return Logic.LabLevelInfoList[Data.LabLevel + 1].EquipCost;
        }
    }

    public static bool IsLabReady => LabDotCheck(true) || LabDotCheck(false) || Item.IsOrMore(Item.Name.LightCrystal, LabToolDrawCost);
}
