public partial class BossPet
{
    /// <summary>A skin as the player has it. Level -1: not owned.</summary>
    public class SkinData
    {
        public int Level;
        public bool IsActive => Level >= 0;
    }
}
