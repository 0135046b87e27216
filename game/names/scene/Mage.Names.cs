namespace Scene;

public partial class Mage
{
    /// <summary>Costumes of the mage.</summary>
    public enum Skin
    {
        Costume1, Costume2, Costume3, Costume4, Costume5, Costume6, Costume7, Costume8, Costume9, CosEpisode1,
        CosEpisode2, CosEvent2, NumOf,
    }

    /// <summary>What an upgrade of a costume raises.</summary>
    public enum SkinStat { None = -1, Wisdom, Health }

    /// <summary>How a costume is got.</summary>
    public enum SkinRoute { None = -1, EventLogin, Rank1, Rank3, Rank10 }
}
