namespace Scene;

public partial class Shop
{
    /// <summary>What is sold for real money.</summary>
    public enum ProductItem
    {
        None = -1, RemoveADs, GrowthPack, GrowthPack2, GrowthPack3, LovePack, LegendPack, ChaosPack, BeginnerPack,
        BeginnerPack2, Pack1, Pack2, Pack3, Costume2, Costume3, Costume4, Costume5, Costume9, Dia1, Dia2, Dia3,
        Option, LimitBox1, LimitBox2, LimitBox3, LimitBox4, LimitBox5, Achieve1, Achieve2, Achieve3, Achieve4,
        Achieve5, Achieve6, Achieve7, Achieve8, Achieve9, Achieve10, Achieve11, SweepDia, SweepEquip, SweepOption,
        LuckyReset, JarReset, LoginReset, NameChangeTicket, UpdatePack1, UpdatePack2, UpdatePack3, CharmPack1,
        CharmPack2, CosEpisode1, CosEpisode2, SurprisePack, AllinOnePack1, AllinOnePack2, AllinOnePack3,
        AllinOnePack4, AllinOnePack5, AllinOnePack6, AllinOnePack7, AllinOnePack8, AllinOnePack9, AllinOnePack10,
        Achieve12, Achieve13, Achieve14, NumOf,
    }

    /// <summary>What is sold for currency, for an advertisement, or given.</summary>
    public enum ShopItem
    {
        FreePack, SummonChoiceTicket, EquipChoiceTicket, LastEquipTicket, OptionTokenPack, BingoTokenPack,
        HighEquipPack, SecretCostume, BreakStonePack, LuckyReset, JarReset, LoginReset, FreeBlackCoin,
        LabItemChoiceTicket, CharmTokenPack, NumOf,
    }

    /// <summary>When a purchase limit starts again. Step never does.</summary>
    public enum ResetType { None, Day, Week, Month, Step }

    public enum Menu { Hot, Event, Costume, Money, Etc, Coin, Black, NumOf }

    public enum Icon
    {
        GrowthPack, LuckyPack, LovePack, LegendPack, ChaosPack, BeginnerPack, FreePack, Pack1, Pack2, Pack3,
        Costume2, Costume3, Costume4, Costume5, Costume9, Dia1, Dia2, Dia3, Option, Achieve, OptionTokenPack,
        BingoTokenPack, HighEquipPack, BreakStonePack, SweepDia, SweepEquip, SweepOption, UpdatePack1, UpdatePack2,
        UpdatePack3, CharmPack1, CharmPack2, CharmTokenPack, CosEpisode1, CosEpisode2, AllinOnePack1, AllinOnePack2,
        AllinOnePack3, AllinOnePack4,
    }
}
