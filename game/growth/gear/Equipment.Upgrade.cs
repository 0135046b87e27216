namespace Scene;

/// <summary>What makes a slot stronger, whatever piece lies in it: forging it, making its last piece, and raising that one further.</summary>
public partial class Equipment
{
    /// <summary>Shown together while one goes on pressing.</summary>
    int gained;
    Routine? forgets;

    bool IsForged => Level >= Logic.MaxEquipLevel;
    /// <summary>As many steps as there are stones for, and no more than the level has.</summary>
    int Affordable => IsForged ? 0 : Item.GetDivCount(Item.Name.Stone, Logic.GetEquipCost(Level), EquipMaxExp - menuAddData!.exp);

    void Button_MaxUpgrade()
    {
        if (menuAddData is not { } slot || Affordable is not (> 0 and var steps)) return;
        int before = slot.level, highest = HighUpgradeLevel;
        bool crafts = IsCraftOpen;
        bool paid = Deal((Item.Name.Stone, steps * Logic.GetEquipCost(slot.level)), () =>
        {
            gained += steps;
            slot.exp += steps;
            if (slot.exp < EquipMaxExp) return;
            (slot.level, slot.exp) = (slot.level + 1, slot.exp - EquipMaxExp);
            Mission.AddCount(Mission.Name.EquipLevelUp, 1);
        }, Sound.UI.UI_UpGradeSound, (Mission.Name.EquipUpgrade, steps), saveWithin: 30);
        if (!paid) return;
        forgets?.Stop();
        forgets = After(1, () => { gained = 0; UpdateScene(); });
        if (slot.level == before) return;
        if (slot.level > highest) GameManager.FirstOpenCheck(GameManager.OpenType.EquipUpgrade);
        Popup.LevelUpPopUp(new Picture { Sprite = Resource.GetEquipIcon(equipMenu, selectIndex) }, before, slot.level, LevelText, Main);
        if (!crafts && IsCraftOpen) Popup.SystemPopUp(Word.GetSentence(Word.Sentence.OpenCraft), 3);
    }

    // ---- the last pieces
    public static bool IsCraftable(Equip slot) => !IsOwned(slot, PieceW) && CanPayEquip(CraftCost(slot));

    void Button_Craft()
    {
        if (IsOwned(equipMenu, PieceW)) return;
        bool made = Deal(new(() => PayEquip(CraftCost(equipMenu))), () =>
        {
            AddEquip(equipMenu, PieceW, 1);
            (infoMenu, selectIndex, menuData.index) = (Menu.Info, PieceW, PieceW);
            CheckMenu();
            LayChest();
            LayPanel();
        }, Sound.UI.UI_ProduceW);
        if (!made) return;
        Celebrate();
        Popup.SystemPopUp(Word.GetSentence(Word.Sentence.SuccessCraft), 3);
        var piece = Popup.GetEquipUI(equipMenu, PieceW, 1);
        After(1, () => Popup.GetItemPopUp(null, piece));
    }

    TranscendInfo[] Transcends => Logic.equipTranscendDictionary[equipMenu];
    TranscendInfo? NextTranscend => NextTranscendOf(equipMenu);
    static TranscendInfo? NextTranscendOf(Equip slot) => Logic.equipTranscendDictionary[slot].ElementAtOrDefault(Data.equipAddDictionary[slot].transcend + 1);
    /// <summary>The last piece in this slot could have another star.</summary>
    static bool IsTranscendable(Equip slot) => NextTranscendOf(slot) is { } next && CanPayEquip(next.transcendCost);
    public static bool CanTranscend => IsTranscendOpen && Data.equipAddDictionary.Keys.Any(IsTranscendable);

    void Button_Transcend()
    {
        if (NextTranscend is not { } next) return;
        if (!Deal(new(() => PayEquip(next.transcendCost)), () => menuAddData!.transcend++, Sound.UI.UI_ProduceW, (Mission.Name.EquipGradeUp, 1))) return;
        LayPanel();
        Celebrate();
        Popup.SystemPopUp(Word.GetSentence(Word.Sentence.SuccessTranscend), 3);
    }
}
