namespace Scene;

public partial class Battle
{
    /// <summary>Modes that pay by the day.</summary>
    public enum Money { Tower, Gold, Stone, Coin }

    /// <summary>The tabs of the challenges.</summary>
    public enum Menu { None = -1, Money, Dungeon, Challenge, Proof, Assault }
}
