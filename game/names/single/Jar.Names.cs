namespace Single;

public partial class Jar
{
    public enum Reward { Dia, SpecialEquipTicket, LastEquipTicket }
}
