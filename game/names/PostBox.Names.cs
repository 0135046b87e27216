public partial class PostBox
{
    /// <summary>What a mail can hold. Each kind is the item of the same name.</summary>
    public enum Reward
    {
        None = -1, Gold, Dia, Stone, Coin, BingoToken, OptionToken, SummonToken, LuckyCoin, BreakStone, BlackCoin,
        StageEquipTicket, HighEquipTicket, SpecialEquipTicket, LastEquipTicket, CombineEquipTicket,
        EquipChoiceTicket, SummonChaosTicket, SummonChoiceTicket, LabItemChoiceTicket, LuckyReset, JarReset,
        LoginReset, NameChangeTicket, LightCrystal, CreationStone, WonderCrate, CharmToken, TreasureMap, NumOf,
    }
}
