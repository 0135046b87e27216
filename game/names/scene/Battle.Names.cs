namespace Scene;

public partial class Battle
{
    /// <summary>The tabs of the challenges.</summary>
    public enum Menu { None = -1, Money, Dungeon, Challenge, Proof, Assault }
}
