using Character;

namespace Controller;

/// <summary>The panel below the fight: the spell, the dragons, who casts by himself. First shape.</summary>
public partial class GameController
{
    public static void SetPlayer(PlayerCharacter player) { }
    public static void UpdatePlayer() { }
    public static void UpdateController(CharacterEntity character) { }
    public static void SetActiveTimeBack() { }
}

/// <summary>A floating joystick that leads the mage. First shape.</summary>
public partial class StickController
{
    public static void SetControlMode(bool mode, PlayerCharacter player, bool view) { }
}
