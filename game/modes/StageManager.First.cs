namespace Game;

public partial class StageManager
{
    /// <summary>Whether the player has come far enough for a screen. First shape: none is open.</summary>
    public static bool OpenCheck(Single.Manager.Load.SceneName scene) => false;
}
