namespace Single;

public partial class SaveMode
{
    /// <summary>Off, a finger holds it, on, asleep.</summary>
    public enum Mode { Normal, Touch, Save, Sleep }
    /// <summary>What it counts.</summary>
    public enum Reward { Gold, Stone, Exp, StageEquipTicket, BingoToken, HighEquipTicket, CharmToken, TreasureMap }
}
