namespace Scene;

public partial class Party
{
    /// <summary>Loadouts: three for the campaign, one for each side mode.</summary>
    public enum Game
    {
        None = -1, Stage1, Stage2, Stage3, Tower, Gold, Stone, Coin, Atk, Hp, Boss, Grade, Ruins, Proof, Assault,
        Treasure, NumOf,
    }
}
