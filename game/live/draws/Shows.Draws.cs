using Menu = Scene.RandomShop.Menu;

namespace Scene;

static class Shows
{
    static readonly Dictionary<string, Func<Node>> draws = new()
    {
        ["Gear"] = () => Shop(Menu.Equip),
        ["Dragons"] = () => Shop(Menu.Summon),
        ["Jewels"] = () => Shop(Menu.Charm),
        ["Poor"] = () => { var shop = Shop(Menu.Summon); Item.SetItem(Item.Name.Dia, 0); Item.SetItem(Item.Name.SummonToken, 0); return shop; },
        ["GearDrawn"] = () => Drawn(Menu.Equip, () => Prize.Of(Equipment.Equip.Weapon, RandomShop.DrawEquip(Equipment.Equip.Weapon, 1000)), 1000, 1000),
        ["DragonsDrawn"] = () => Drawn(Menu.Summon, () => Prize.Of(RandomShop.DrawSummon(1, 10)), 10, 1200),
        ["JewelsDrawn"] = () => Drawn(Menu.Charm, () => Prize.Of(RandomShop.DrawCharm(1000)), 1000, 5000),
        ["FirstDragons"] = () => Drawn(Menu.Summon, () => Prize.Of(RandomShop.DrawSummon(0, 2)), 2, 240),
        ["Greeted"] = () => Popup.Exhibit(() => Newcomers.Greet([Summon.Name.Light_Panda], () => { })),
        ["GreetedSeven"] = () => Popup.Exhibit(() => Newcomers.Greet([.. Resource.Dragons.Keys.Take(7)], () => { })),
        ["OneDrawn"] = () => Drawn(Menu.Summon, () => Prize.Of(RandomShop.DrawSummon(0, 1)), 1, 120),
    };

    static IEnumerable<string> Draws => draws.Keys;

    /// <summary>The draw shop, and what comes out of its boxes.</summary>
    [Show(nameof(Draws))] static Node Draw(string name) => draws[name]();

    static RandomShop Shop(Menu menu)
    {
        Lumi.Plays();
        (Data.TutorialIndex, Data.BestStageIndex, RandomShop.randomMenu) = (Logic.TutorialMissionList.Count, 1900, menu);
        (Data.RandomLevel, Data.RandomExp, Data.RandomEquipCount) = (7, 3212, 640);
        return new();
    }

    static Node Drawn(Menu menu, Func<List<Prize>> draw, int total, int coins)
    {
        Lumi.Plays();
        Data.RandomLevel = Logic.MaxRandomLevel - 2;
        var canvas = new Canvas();
        canvas.Add(new DrawShow(menu, Entity.ElementType.Fire, draw(), total, coins) { Close = () => { }, Again = (Item.Name.Dia, 600, () => { }) });
        return canvas;
    }
}
