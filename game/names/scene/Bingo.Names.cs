namespace Scene;

public partial class Bingo
{
    public enum Reward { Option, Dia, EquipTicket, BreakStone }
}
