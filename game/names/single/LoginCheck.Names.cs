namespace Single;

public partial class LoginCheck
{
    public enum Reward
    {
        Dia, BingoTicket, HighEquipTicket, SpecialEquipTicket, LastEquipTicket, EquipChoiceTicket, SummonToken,
        WeaponU, ArmorU,
    }
}
