public partial class GameManager
{
    /// <summary>Modes of play. Inside this class the name hides the namespace: write global::Game for that.</summary>
    public enum Game
    {
        None = -1, Stage, Tower, Gold, Stone, Coin, Atk, Hp, Boss, Grade, Ruins, Proof, Assault, Treasure, NumOf,
    }

    /// <summary>What opens as the player goes on.</summary>
    public enum Contents { None = -1, Craft, Boss, Collection, DarkStone, Proof, Destiny, SummonLimit, Lab, Charm }

    /// <summary>What opens it.</summary>
    public enum OpenType { Stage, EquipUpgrade }
}
