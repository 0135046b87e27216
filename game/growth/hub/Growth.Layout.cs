namespace Scene;

public partial class Growth
{
    Tabs? tabs;
    Sheet? sheet;

    /// <summary>Each page's tab, and what may call there.</summary>
    static readonly Dictionary<Menu, (Tab Tab, RedDot.Type[] Dots)> leaves = new()
    {
        [Menu.Acce] = (new("Menu/Accessory", Word.Name.Growth_Acce), [RedDot.Type.Growth_Acce]),
        [Menu.Interact] = (new("Menu/Interaction", Word.Label.Menu_Interaction), [RedDot.Type.Growth_Interact]),
        [Menu.Pet] = (new("Menu/Pet", Word.Label.Menu_Pet), [RedDot.Type.Growth_BossPet, RedDot.Type.Growth_BossPetSkin]),
        [Menu.Dark] = (new("Menu/DarkStone", Word.Name.Growth_Dark), [RedDot.Type.Growth_DarkStone]),
        [Menu.Destiny] = (new("Menu/Destiny", Word.Name.Growth_Destiny), [RedDot.Type.Growth_Destiny]),
        [Menu.Lab] = (new("Menu/Laboratory", Word.Name.Contents_Lab), [RedDot.Type.Growth_Lab]),
    };

    protected override void Lay(Control on, Area room)
    {
        on.Add(new Head(Word.Label.Menu_Growth, Button_CloseScene, Button_InfoPopup));
        Menu[] all = [.. pages.Keys];
        var side = room.CutLeft(336, 0).In(0, 18);
        sheet = on.Add(new Sheet(room) { Name = "Sheet" });
        tabs = on.Add(new Tabs(side, [.. all.Select(menu => leaves[menu].Tab)], Array.IndexOf(all, MainMenu), i => Button_SelectMenu(all[i]), 126, 24) { Name = "Tabs" });
        Live(() =>
        {
            for (int i = 0; i < all.Length; i++)
            {
                tabs.SetLocked(i, GetNeedText(all[i]), !OpenCheck(all[i]));
                tabs.SetDot(i, all[i] != MainMenu && Array.Exists(leaves[all[i]].Dots, RedDot.RedDotCheck));
            }
        });
        LayPage();
    }

    void LayPage() => Fill(sheet!, () => Now.Lay(sheet!, sheet!.Room));
}
