namespace Game;

/// <summary>The entries of the home screen's menus, and where they lead.</summary>
public partial class StageManager
{
    public enum MainMenu { Mage, Growth, Equip, Skill, Summon, RandomShop }
    public enum SubMenu { Shop, Mission, Bingo }
    public enum EtcMenu
    {
        Jar, Login, Collection, PostBox, Charm, Empty3, Empty4, Empty5, Empty6, Empty7, Empty8, Empty9, Rank, SaveMode, Party, Configure, NumOf,
    }

    static SceneName SceneOf(MainMenu menu) => menu switch
    {
        MainMenu.Mage => SceneName.Mage,
        MainMenu.Growth => SceneName.Growth,
        MainMenu.Equip => SceneName.Equipment,
        MainMenu.Skill => SceneName.Skill,
        MainMenu.Summon => SceneName.SummonInfo,
        _ => SceneName.RandomShop,
    };

    static SceneName SceneOf(SubMenu menu) => menu switch
    {
        SubMenu.Shop => SceneName.Shop,
        SubMenu.Mission => SceneName.Mission,
        _ => SceneName.Bingo,
    };

    /// <summary>None: it opens no screen.</summary>
    static SceneName SceneOf(EtcMenu menu) => menu switch
    {
        EtcMenu.Jar => SceneName.Jar,
        EtcMenu.Login => SceneName.LoginCheck,
        EtcMenu.Collection => SceneName.Collection,
        EtcMenu.Charm => SceneName.Charm,
        EtcMenu.Rank => SceneName.Rank,
        EtcMenu.Party => SceneName.Party,
        EtcMenu.Configure => SceneName.Configure,
        _ => SceneName.None,
    };

    public static bool OpenCheck(MainMenu menu) => OpenCheck(SceneOf(menu));
    public static bool OpenCheck(SubMenu menu) => OpenCheck(SceneOf(menu));
    public static bool OpenCheck(EtcMenu menu) => OpenCheck(SceneOf(menu));

    /// <summary>The same; when it is still closed, a toast says what is missing.</summary>
    public static bool OpenCheckPopup(MainMenu menu) => OpenCheck(menu) || Refuse(SceneOf(menu));
    public static bool OpenCheckPopup(SubMenu menu) => OpenCheck(menu) || Refuse(SceneOf(menu));
    public static bool OpenCheckPopup(SceneName scene) => OpenCheck(scene) || Refuse(scene);

    static bool Refuse(SceneName scene) => Popup.Refuse(GetNeedText(scene)!);

    /// <summary>What is still missing; null for a screen that waits for nothing.</summary>
    public static string? GetNeedText(SceneName scene) => GateOf(scene) switch
    {
        { Count: <= 0 } => null,
        { IsStage: true } gate => Word.GetNeedStage(gate.Count),
        var gate => Word.GetNeedTutorial(gate.Count),
    };
}
