namespace Scene;

public partial class Growth
{
    Tabs? tabs;
    Sheet? sheet;

    static Tab NameOf(Menu menu) => menu switch
    {
        Menu.Acce => new("Menu/Accessory", Word.Name.Growth_Acce),
        Menu.Interact => new("Menu/Interaction", Word.Label.Menu_Interaction),
        Menu.Pet => new("Menu/Pet", Word.Label.Menu_Pet),
        Menu.Dark => new("Menu/DarkStone", Word.Name.Growth_Dark),
        Menu.Destiny => new("Menu/Destiny", Word.Name.Growth_Destiny),
        _ => new("Menu/Laboratory", Word.Name.Contents_Lab),
    };

    static RedDot.Type[] DotsOf(Menu menu) => menu switch
    {
        Menu.Acce => [RedDot.Type.Growth_Acce],
        Menu.Interact => [RedDot.Type.Growth_Interact],
        Menu.Pet => [RedDot.Type.Growth_BossPet, RedDot.Type.Growth_BossPetSkin],
        Menu.Dark => [RedDot.Type.Growth_DarkStone],
        Menu.Destiny => [RedDot.Type.Growth_Destiny],
        _ => [RedDot.Type.Growth_Lab],
    };

    protected override void Lay(Control on, Area room)
    {
        on.Add(new Head(Word.Label.Menu_Growth, Button_CloseScene, Button_InfoPopup));
        Menu[] all = [.. pages.Keys];
        var side = room.CutLeft(336, 0).In(0, 18);
        sheet = on.Add(new Sheet(room) { Name = "Sheet" });
        tabs = on.Add(new Tabs(side, [.. all.Select(NameOf)], Array.IndexOf(all, MainMenu), i => Button_SelectMenu(all[i]), 126, 24) { Name = "Tabs" });
        Live(() =>
        {
            for (int i = 0; i < all.Length; i++)
            {
                tabs.SetLocked(i, GetNeedText(all[i]), !OpenCheck(all[i]));
                tabs.SetDot(i, all[i] != MainMenu && Array.Exists(DotsOf(all[i]), RedDot.RedDotCheck));
            }
        });
        LayPage();
    }

    void LayPage() => Fill(sheet!, () => Now.Lay(sheet!, sheet!.Room));
}
