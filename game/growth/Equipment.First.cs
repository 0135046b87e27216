namespace Scene;

public partial class Equipment
{
    /// <summary>How far the better forged of weapon and armor is.</summary>
    public static int HighUpgradeLevel => Single.Data.equipAddDictionary.Values.Select(slot => slot.level).DefaultIfEmpty().Max();
}
