using static Scene.Equipment;

namespace Scene;

/// <summary>The gear of a player on his fourteenth day.</summary>
static class GearShows
{
    static readonly int[] spare = [212, 186, 204, 240, 198, 164, 172, 141, 96, 88, 37, 19, 1, -1, -1];

    static readonly Dictionary<string, (Menu Tab, int Piece)> pages = new()
    {
        ["Info"] = (Menu.Info, PieceU), ["Upgrade"] = (Menu.Upgrade, PieceU), ["Combine"] = (Menu.Combine, 6), ["CombineLast"] = (Menu.Combine, PieceL),
        ["Craft"] = (Menu.Craft, PieceW), ["Transcend"] = (Menu.Transcend, PieceW), ["New"] = (Menu.Info, 0),
    };

    static IEnumerable<string> Pages => pages.Keys;

    [Show(nameof(Pages))]
    static Node Gear(string name) => new Game.Shows.Visit(() =>
    {
        (infoMenu, selectIndex) = pages[name];
        if (name != "New") Owned(crafts: infoMenu >= Menu.Craft, made: infoMenu == Menu.Transcend);
    }, () => CanvasUI.AddScene(Load.SceneName.Equipment));

    [Show] static Node ChooseGear() => new Game.Shows.Visit(() =>
    {
        Owned(crafts: true, made: false);
        Item.SetItem(Item.Name.EquipChoiceTicket, 1);
    }, () => CanvasUI.AddScene(Load.SceneName.EquipmentSelect));

    internal static void Owned(bool crafts, bool made)
    {
        Data.StageIndex = 460;
        Item.SetItem(Item.Name.Stone, 9_568_000);
        Item.SetItem(Item.Name.Gold, 33e9);
        Item.SetItem(Item.Name.Dia, 12_480);
        foreach (var slot in Slots)
        {
            var own = Data.equipDictionary[slot];
            own.countList = [.. spare];
            if (crafts) (own.countList[PieceU], own.countList[BetterU]) = (6, 5);
            if (made) own.countList[PieceW] = 0;
            own.lockList[10] = true;
            own.index = made ? PieceW : PieceU;
        }
        foreach (var (slot, forged) in Data.equipAddDictionary)
            (forged.level, forged.exp, forged.transcend) = (slot == Equip.Weapon ? crafts ? 115 : 62 : 59, 7, made ? 1 : -1);
    }
}
