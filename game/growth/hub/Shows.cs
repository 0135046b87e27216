namespace Scene;

/// <summary>The growth of a player on his hundredth day.</summary>
static class GrowthShows
{
    static IEnumerable<string> Tabs => Enum.GetNames<Growth.Menu>();

    [Show(nameof(Tabs))]
    static Node Hub(string name) => new Game.Shows.Visit(() =>
    {
        (Growth.MainMenu, Growth.LabItemMode) = (Enum.Parse<Growth.Menu>(name), true);
        Given();
    }, () => CanvasUI.AddScene(Load.SceneName.Growth));

    /// <summary>Its windows: the tab, and what is pressed there.</summary>
    static readonly Dictionary<string, (Growth.Menu Tab, string[] Press)> windows = new()
    {
        ["Option"] = (Growth.Menu.Acce, ["Slot0", "Roll"]), ["OptionChoice"] = (Growth.Menu.Dark, ["Slot0", "Choose"]), ["AcceHelp"] = (Growth.Menu.Acce, ["Help"]),
        ["BondHelp"] = (Growth.Menu.Interact, ["Help"]), ["Bond"] = (Growth.Menu.Interact, ["Deepen"]),
        ["PetHelp"] = (Growth.Menu.Pet, ["Help"]), ["Costumes"] = (Growth.Menu.Pet, ["Costumes"]), ["Costume"] = (Growth.Menu.Pet, ["Costumes", "Raise"]),
        ["DarkHelp"] = (Growth.Menu.Dark, ["Help"]), ["DestinyHelp"] = (Growth.Menu.Destiny, ["Help"]), ["Sign"] = (Growth.Menu.Destiny, ["Sign0"]),
        ["LabHelp"] = (Growth.Menu.Lab, ["Help"]), ["LabTool"] = (Growth.Menu.Lab, ["Tool1"]), ["LabOdds"] = (Growth.Menu.Lab, ["Odds"]), ["LabUpgrade"] = (Growth.Menu.Lab, ["Upgrade"]),
    };

    static IEnumerable<string> Windows => windows.Keys.Append("LabLevels");

    [Show(nameof(Windows))]
    static Node HubWindow(string name)
    {
        var (tab, press) = windows.GetValueOrDefault(name, (Growth.Menu.Lab, []));
        return new Game.Shows.Visit(() =>
        {
            (Growth.MainMenu, Growth.LabItemMode) = (tab, name != "LabLevels");
            Given();
        }, () =>
        {
            CanvasUI.AddScene(Load.SceneName.Growth);
            for (int i = 0; i < press.Length; i++)
            {
                string button = press[i];
                App.Globals.After(.4 + .35 * i, () => App.World.Root.Front<Engine.Button>(button)?.Invoke());
            }
        });
    }

    /// <summary>The guide brings a new player to his first option.</summary>
    [Show]
    static Node HubNew() => new Game.Shows.Visit(() =>
    {
        (Growth.MainMenu, Data.AcceLevel, Data.TutorialIndex) = (Growth.Menu.Acce, 1, Tutorial.FirstOpenIndex(Tutorial.Mission.GetAcceOption));
        Item.SetItem(Item.Name.OptionToken, 3);
    }, () => CanvasUI.AddScene(Load.SceneName.Growth));

    /// <summary>The last run ended over a throw of the dice: the start leads back to them.</summary>
    [Show]
    static Node HubDice() => new Game.Shows.Visit(() =>
    {
        Given();
        Growth.OptionHolder.Dark[1, 2] = new(5, 1);
        Data.ThrownOption = new(Growth.Menu.Dark, 1, 2, new(0, 3));
    });

    /// <summary>Before the first star.</summary>
    [Show]
    static Node HubFirstBond() => new Game.Shows.Visit(() => Growth.MainMenu = Growth.Menu.Interact, () => CanvasUI.AddScene(Load.SceneName.Growth));

    [Show]
    static Node InventionChoice() => new Game.Shows.Visit(() =>
    {
        Given();
        Item.SetItem(Item.Name.LabItemChoiceTicket, 1);
    }, () => CanvasUI.AddScene(Load.SceneName.LabItemSelect));

    static void Given()
    {
        GearShows.Owned(crafts: false, made: false);
        Data.StageIndex = 620;
        foreach (var (item, count) in new[]
        {
            (Item.Name.OptionToken, 184), (Item.Name.LuckyCoin, 126), (Item.Name.SoulStone, 320), (Item.Name.EngraveStone, 2),
            (Item.Name.Coin, 3862), (Item.Name.BreakStone, 348), (Item.Name.CreationStone, 72), (Item.Name.LightCrystal, 186),
        }) Item.SetItem(item, count);
        (Data.AcceLevel, Data.AcceUpgrade, Data.DarkLevel) = (134, 64, 12);
        (Data.DarkUpgrade, Data.InteractLevel) = (2, 4);
        Data.contentsDic[GameManager.Game.Boss].step = 6;
        Data.contentsDic[GameManager.Game.Assault].step = 12;
        Data.PartyDictionary[Party.Game.Stage1].summonList = [Summon.Name.Fire_Fox, Summon.Name.Light_DragonPet, Summon.Name.Water_Bird, Summon.Name.Dark_Cat];
        (Data.SummonDictionary[Summon.Name.Fire_Fox].level, Data.SummonDictionary[Summon.Name.Dark_Cat].level) = (4, 2);
        (Data.BossPetIndex, Data.LabLevel) = ((int)BossPet.Name.Yeti, 4);
        for (int i = 0; i < 16; i++) Growth.Engrave();
        for (int i = 0; i < 20; i++) { Growth.DrawLabTool(); Growth.DrawLabItem(); Growth.DrawLabItem(); }
        (Data.BossPetSkinDataDic[BossPet.Skin.StarDog].Level, Data.BossPetSkinDataDic[BossPet.Skin.Dino].Level) = (2, 0);
        for (int slot = 0; slot < 13; slot++) Growth.OptionHolder.Acce[0, slot] = Growth.OptionHolder.Acce.Roll(0, slot);
        for (int slot = 0; slot < 4; slot++) Growth.OptionHolder.Dark[0, slot] = Growth.OptionHolder.Dark.Roll(0, slot);
    }
}
