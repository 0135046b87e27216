namespace Scene;

public partial class Battle
{
    /// <summary>How far the player is in a side mode.</summary>
    public class ContentsData
    {
        public int step, ticketCount, dayStep, isAuto;
    }
}
