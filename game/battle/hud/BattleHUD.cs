using Character;

/// <summary>The slots of the mage's special skills. First shape.</summary>
public partial class BattleHUD
{
    public static void SetPlayer(PlayerCharacter player) { }
    public static void UpdatePlayer() { }
}
