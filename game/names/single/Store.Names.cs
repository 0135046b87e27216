namespace Single;

public partial class Store
{
    /// <summary>Groups of products: their purchases are counted together.</summary>
    public new enum Name
    {
        None = -1, RemoveADs, GrowthPack, LovePack, LegendPack, ChaosPack, BeginnerPack, Pack1, Pack2, Pack3,
        Costume, Dia1, Dia2, Dia3, Option, LimitBox, Achieve, SweepDia, SweepEquip, SweepOption, LuckyReset,
        JarReset, LoginReset, NameChangeTicket, UpdatePack1, UpdatePack2, UpdatePack3, CharmPack1, CharmPack2,
        SurprisePack, AllInOnePack, NumOf,
    }
}
