namespace Character;

public partial class PlayerCharacter
{
    /// <summary>Whose skills are used by themselves.</summary>
    public enum Auto { All, Mage, Summon }
}
