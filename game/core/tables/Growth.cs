using static Single.Logic;

namespace Scene;

public partial class Growth
{
    public sealed record InteractInfo(
        float addGold, float addStone, float addExp, double interactAtk, double interactHp, int multi, Equipment.InfoData[] equip);

    public sealed record AcceInfo(double upgradeCost, double levelUpCost, double upgradeAddDamage, double addDamage, double criDamage);

    public sealed record DarkInfo(int upgradeMaxCount, int upgradeCost, double potentialDamage);

    /// <summary>One stat for each kind of engraving, in the order of <see cref="destinyStatNameList"/>.</summary>
    public sealed record DestinyInfo(StatInfo[] Stat, int Multiple);
}
