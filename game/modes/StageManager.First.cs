namespace Game;

public partial class StageManager
{
    /// <summary>Whether the player has come far enough for a screen. First shape: none is open.</summary>
    public static bool OpenCheck(Single.Manager.Load.SceneName scene) => false;

    /// <summary>What opens from the menu besides screens.</summary>
    public enum SubMenu { Shop, Mission, Bingo }
    /// <summary>The same; when it is still closed, a toast says what is missing.</summary>
    public static bool OpenCheckPopup(SubMenu menu) => true;
}
