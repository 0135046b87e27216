namespace Scene;

public partial class Mage
{
    /// <summary>A costume as the player has it. Level -1: not owned.</summary>
    public class CostumeData
    {
        public int Level;
        /// <summary>Still to be looked at.</summary>
        public bool IsFirst;
        public bool IsActive => Level >= 0;
    }
}
