namespace Single;

public partial class Event
{
    public enum Menu { Package, BattleMission, Sweep, Thanks, Lucky, Will, Login, Login2, PayBack, PayBack2, NumOf }

    /// <summary>Steps that a page shows at once.</summary>
    public const int LoginShown = 7, PayBackShown = 10;

    public enum Reward
    {
        Dia, Coin, BingoTicket, OptionTicket, HighEquipTicket, SpecialEquipTicket, LastEquipTicket,
        EquipChoiceTicket, SummonChoiceTicket, Event2Costume, LabItemChoiceTicket,
    }
}
