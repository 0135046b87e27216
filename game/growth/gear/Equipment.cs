namespace Scene;

/// <summary>Weapon, armor, hat and shoes: what is worn, what lies in the chest, and what can be done with it.</summary>
public partial class Equipment : WearUI
{
    public enum Menu { Info, Upgrade, Combine, Craft, Transcend }

    /// <summary>How the screen opens.</summary>
    public static Menu infoMenu;
    public static int selectIndex;

    Equip equipMenu = Equip.Weapon;

    public override Load.SceneName sceneName => Load.SceneName.Equipment;
    EquipData menuData => Data.equipDictionary[equipMenu];
    /// <summary>Only weapon and armor are forged.</summary>
    EquipAddData? menuAddData => Data.equipAddDictionary.GetValueOrDefault(equipMenu);
    int Level => menuAddData?.level ?? 0;
    int Spare => GetCount(equipMenu, selectIndex);
    bool Owned => Spare >= 0;
    Info EquipInfo => Logic.equipDictionary[equipMenu][selectIndex];
    static bool IsCombineOpen => !Tutorial.IsGuide;

    public Equipment()
    {
        // who left it on a piece that he never had, or came by a shortcut, starts with the worn one
        if (selectIndex >= menuData.countList.Count || infoMenu == Menu.Upgrade && !Owned) selectIndex = menuData.index;
        CheckMenu();
    }

    protected override void Start()
    {
        base.Start();
        Watch();
    }

    public override void UpdateMoneyArea() => Item.SetMoneyArea(Item.Name.Gold, Item.Name.Stone, Item.Name.Dia);

    // ---- what is chosen
    bool IsMenuActive(Menu menu) => menu switch
    {
        Menu.Upgrade => menuAddData != null,
        Menu.Combine => selectIndex <= PieceL && Owned,
        Menu.Craft => !IsTranscendOpen,
        Menu.Transcend => IsTranscendOpen && selectIndex == PieceW,
        _ => true,
    };

    /// <summary>Tab, slot and piece fit together again after one of them has changed.</summary>
    void CheckMenu()
    {
        if (!IsMenuActive(infoMenu) || infoMenu == Menu.Transcend && menuAddData == null) infoMenu = Menu.Info;
        if (infoMenu != Menu.Craft && selectIndex == PieceW && !Owned) selectIndex = menuData.index;
        if (infoMenu != Menu.Combine || selectIndex != PieceL) isChoiceCombine = false;
    }

    void Choose(Menu menu, Equip slot, int index)
    {
        Click();
        (infoMenu, equipMenu, selectIndex) = (menu, slot, index);
        CheckMenu();
        LayPanel();
        UpdateScene();
    }

    void Button_SelectEquipType(Equip slot)
    {
        if (slot != equipMenu) Choose(StaysOpen, slot, infoMenu == Menu.Craft && !IsOwned(slot, PieceW) ? PieceW : Data.equipDictionary[slot].index);
    }

    void Button_SelectEquip(int index) { if (index != selectIndex) Choose(StaysOpen, equipMenu, index); }

    /// <summary>The last pieces have tabs of their own: another piece leads back to what is known of it.</summary>
    Menu StaysOpen => infoMenu is Menu.Craft or Menu.Transcend ? Menu.Info : infoMenu;

    internal static string? WhyClosed(Menu menu) => menu switch
    {
        Menu.Craft when !IsCraftOpen => Word.GetNeedEquipLevel(EquipCraftLevel),
        Menu.Combine when !IsCombineOpen => Word.GetSentence(Word.Sentence.NeedTutorialClear),
        _ => null,
    };

    void Button_SelectMenu(Menu menu)
    {
        if (menu == infoMenu) return;
        if (WhyClosed(menu) is { } why) { Popup.Refuse(why); LayPanel(); return; }
        var slot = menu switch
        {
            Menu.Craft when IsOwned(equipMenu, PieceW) => Slots.First(one => !IsOwned(one, PieceW)),
            Menu.Transcend when menuAddData == null => Equip.Weapon,
            _ => equipMenu,
        };
        if (menu == Menu.Transcend && slot != equipMenu) Popup.Refuse(Word.Sentence.EquipTranscendInfo);
        Choose(menu, slot, menu == Menu.Craft ? PieceW : selectIndex);
    }

    // ---- what is worn
    void Button_Equip() => Wear(() => menuData.index = selectIndex);

    void Button_AllEquip() => Wear(() =>
    {
        foreach (var slot in Slots)
            if (BetterPiece(slot) is >= 0 and var better) Data.equipDictionary[slot].index = better;
        Tutorial.AddClearCount(Tutorial.Mission.SetEquip, 1);
        if (infoMenu is not (Menu.Info or Menu.Upgrade)) return;
        selectIndex = menuData.index; // what was put on is shown, and not the old piece beside it
        LayPanel();
    });

    /// <summary>Who has put on the best piece by piece can still do what the guide asks for.</summary>
    static bool IsBestOpen => Tutorial.Asks(Tutorial.Mission.SetEquip) || !IsBestEquip;

    void Button_Lock() => Lock(menuData.lockList, selectIndex);

    public override void UpdateTutorial() => PointAt(Tutorial.Asks(Tutorial.Mission.SetEquip) ? best
        : !Tutorial.Asks(Tutorial.Mission.WeaponUpgrade) ? null
        : infoMenu == Menu.Upgrade ? NextForged == equipMenu ? forge : slots[NextForged] : segments?.Find<Control>($"{Array.IndexOf(menus, Menu.Upgrade)}"));

    public override void EndScene()
    {
        Tutorial.UpdateTutorial();
        base.EndScene();
    }

    protected override bool TestKey()
    {
        for (int i = 0; i <= PieceL; i++) AddEquip(equipMenu, i, 1);
        LayPanel();
        UpdateScene();
        return true;
    }
}
