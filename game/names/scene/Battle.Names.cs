namespace Scene;

public partial class Battle
{
    /// <summary>Modes that pay by the day.</summary>
    public enum Money { Tower, Gold, Stone, Coin }
}
