namespace Game;

static partial class Shows
{
    static readonly Dictionary<string, (Action Given, Action? Then)> homes = new()
    {
        ["New"] = (() => (Data.IsStart, Data.TutorialIndex) = (false, 0), null),
        ["ChestOpened"] = (() => (Data.IsStart, Data.TutorialIndex) = (false, 0), () => Stage.Button_StartReward()),
        ["Hint"] = (() => Data.TutorialIndex = 0, () => Stage.StartTutorialPopup()),
        ["Guide"] = (() => (Data.TutorialIndex, Data.TutorialClearCount) = (3, 42), null),
        ["GuideDone"] = (() => (Data.TutorialIndex, Data.TutorialClearCount) = (3, 60), null),
        ["ShortAbsence"] = (() => (Data.StageIndex, Data.OfflineSeconds) = (20, 5000), null),
        ["All"] = (Everything, null),
        ["Gains"] = (Everything, () => { for (int i = 1; i < 7; i++) Drop.SetItemDrop(Item.Name.Gold, i * 977, false, false); }),
        ["More"] = (Everything, () => Stage.Button_SwitchEtcMenu()),
        ["Stages"] = (() => Data.StageIndex = 461, GameManager.MoveStage),
        ["FirstStages"] = (() => { }, GameManager.MoveStage),
        ["Absence"] = (Everything, () => Stage.Button_OfflinePopup()),
        ["LongAbsence"] = (() => { Everything(); Data.OfflineSeconds = StageManager.MaxOfflineSeconds; }, () => Stage.Button_OfflinePopup()),
        ["Double"] = (Everything, () => Stage.Button_OfflineDoublePopup()),
        ["Bag"] = (Packed, () => Inventory.OpenInventory(Item.Name.HighEquipTicket)),
        ["BagBox"] = (Packed, () => Inventory.OpenInventory(Item.Name.WaitBox3)),
        ["Presents"] = (() => { Data.LoginAddIndex = 1; Data.loginCheckAddReceiveList[1] = Data.loginCheckAddReceiveList[2] = false; }, () => { }),
        ["Rest"] = (() => Data.StageIndex = 461, SaveMode.StartSaveMode),
    };

    static StageManager Stage => StageManager._stageManager!;
    static IEnumerable<string> Homes => homes.Keys;

    /// <summary>The home screen at different times of a player's life, and what opens over it.</summary>
    [Show(nameof(Homes))]
    static Node Home(string name) => new Visit(homes[name].Given, homes[name].Then);

    static void Packed()
    {
        Everything();
        Item.Name[] things =
        [
            Item.Name.WaitBox3, Item.Name.LevelBox1, Item.Name.EquipChoiceTicket, Item.Name.SummonChoiceTicket, Item.Name.TreasureMap, Item.Name.StageEquipTicket,
            Item.Name.HighEquipTicket, Item.Name.SpecialEquipTicket, Item.Name.LastEquipTicket, Item.Name.CombineEquipTicket, Item.Name.SummonChaosTicket,
            Item.Name.WonderCrate, Item.Name.NameChangeTicket, Item.Name.SummonToken, Item.Name.BingoToken, Item.Name.SoulStone, Item.Name.OptionToken,
        ];
        foreach (var (i, thing) in things.Index()) Item.SetItem(thing, i < 5 ? 1 : 7 * i % 64);
    }

    /// <summary>The player has been greeted already: nothing lies over the screen.</summary>
    static void Everything() => (Data.StageIndex, Data.OfflineSeconds, StageManager.Greeted) = (461, 27736, 27736);
}
