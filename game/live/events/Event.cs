using Scene;
using static Single.Data;

namespace Single;

/// <summary>The event board: a tab for each offer that is open. It begins where something can be taken.</summary>
public partial class Event : SceneUI
{
    Menu eventMenu;

    public Event() => eventMenu = First ?? Open.OrderByDescending(MenuDotCheck).First();

    /// <summary>The gallery shows every page.</summary>
    internal static Menu? First { get; set; }

    public override Load.SceneName sceneName => Load.SceneName.Event;
    public override Sound.BGM SceneBGM => Sound.BGM.BGM_Scene3;
    protected override Ground Ground => eventMenu switch { Menu.Package => Ground.Rose, Menu.Login2 => Ground.Teal, _ => Ground.Amber };
    public override void UpdateMoneyArea() => Item.SetMoneyArea(Item.Name.OptionToken, Item.Name.BingoToken, Item.Name.Coin, Item.Name.Dia);

    public static bool OpenCheck(Menu menu) => leaves[menu].IsOpen();

    /// <summary>Only purchases bring them.</summary>
    static bool HasStamps => Store.IsOpen || StoreBuyCount > 0;

    public static bool MenuDotCheck(Menu menu) => leaves[menu].Dot is { } dot && RedDot.RedDotCheck(dot);

    public override void UpdateScene()
    {
        if (Destroyed) return;
        while (!OpenCheck(eventMenu)) eventMenu = leaves[eventMenu].Next;
        if (!open.SequenceEqual(Open)) LayTabs();
        if (laid != (eventMenu, Part)) LayPage();
        base.UpdateScene();
    }

    protected override void Start()
    {
        base.Start();
        Watch();
    }

    void Button_ChangeMenu(Menu menu)
    {
        Click();
        eventMenu = menu;
        UpdateScene();
    }

    void BuyPackageEnd()
    {
        if (Destroyed) return; // a late answer finds nobody
        PostBox.OpenPostBox();
        UpdateScene();
    }

    protected override bool TestKey()
    {
        if (eventMenu == Menu.Login2) EventLogin2Count++;
        else if (eventMenu is Menu.PayBack or Menu.PayBack2) StoreBuyCount++;
        else return false;
        LayPage();
        UpdateScene();
        return true;
    }
}
