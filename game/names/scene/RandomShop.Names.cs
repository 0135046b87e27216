namespace Scene;

public partial class RandomShop
{
    /// <summary>What is drawn: gear, dragons, jewels.</summary>
    public enum Menu { Equip, Summon, Charm, NumOf }
}
