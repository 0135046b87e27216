namespace Scene;

/// <summary>Rings and necklaces: like gear, only smaller. From the silver ones on, two make one of the other kind.</summary>
public partial class Charm : WearUI
{
    public enum Menu { Info, Combine }

    /// <summary>How the screen opens.</summary>
    public static Menu infoMenu;
    public static int selectIndex;

    Type charmMenu = Type.Ring;
    bool isExchangeCombine;

    public override Load.SceneName sceneName => Load.SceneName.Charm;
    public override void UpdateMoneyArea() => Item.SetMoneyArea(Item.Name.CharmToken, Item.Name.Gold, Item.Name.Stone, Item.Name.Dia);

    CharmData menuData => Data.charmDictionary[charmMenu];
    Info CharmInfo => Logic.charmDictionary[charmMenu][selectIndex];
    int Spare => GetCount(charmMenu, selectIndex);
    bool Owned => Spare >= 0;
    int CombineStep => isExchangeCombine ? ExchangeCombineCount : CharmInfo.combineCount;

    public Charm()
    {
        selectIndex = Math.Clamp(selectIndex, 0, FinalIndex);
        CheckMenu();
    }

    void CheckMenu()
    {
        if (!Owned) infoMenu = Menu.Info;
        if (infoMenu != Menu.Combine || selectIndex < StartExchangeIndex) isExchangeCombine = false;
        else if (selectIndex == FinalIndex) isExchangeCombine = true;
    }

    void Choose(Menu menu, Type kind, int index)
    {
        Click();
        (infoMenu, charmMenu, selectIndex) = (menu, kind, index);
        CheckMenu();
        LayPanel();
        UpdateScene();
    }

    void Button_SelectType(Type kind) { if (kind != charmMenu) Choose(infoMenu, kind, Math.Max(0, Data.charmDictionary[kind].index)); }
    void Button_SelectEquip(int index) { if (index != selectIndex) Choose(infoMenu, charmMenu, index); }
    void Button_SelectMenu(Menu menu) { if (menu != infoMenu) Choose(menu, charmMenu, selectIndex); }

    void Button_SetCombineMenu(bool exchange)
    {
        if (isExchangeCombine == exchange || selectIndex < StartExchangeIndex || selectIndex == FinalIndex) return;
        isExchangeCombine = exchange;
        Choose(infoMenu, charmMenu, selectIndex);
    }

    // ---- what is worn
    void Button_Equip() => Wear(() => menuData.index = selectIndex);

    void Button_AllEquip() => Wear(() =>
    {
        foreach (var kind in Kinds)
            if (BetterCharm(kind) is >= 0 and var better) Data.charmDictionary[kind].index = better;
    });

    void Button_Lock() => Lock(menuData.lockList, selectIndex);

    protected override bool TestKey()
    {
        for (int i = 0; i < FinalIndex; i++) AddCharm(charmMenu, i, 1);
        LayPanel();
        UpdateScene();
        return true;
    }

    // ---- fewer and better
    void Button_Combine()
    {
        int many = Math.Min(fuse?.Times ?? 0, Math.Max(0, Spare) / CombineStep);
        if (many < 1 || !PayCharm(charmMenu, selectIndex, many * CombineStep)) return;
        Click();
        var got = isExchangeCombine ? Gift.Of(OtherKind(charmMenu), selectIndex, many).Give() : Combine(selectIndex, many);
        LayPanel();
        Got(isExchangeCombine ? .5f : 60, [got]);
    }

    Popup.ItemInfo Combine(int index, int many)
    {
        Mission.AddCount(Mission.Name.CharmCombine, many);
        return Gift.Of(charmMenu, index + 1, many).Give();
    }

    void Button_AllCombine() => Popup.CheckPopup(Word.Info.Popup_AllCharmCombine, CombineAll,
        about: Equipment.GradesOf(Word.GetCharmTypeName(charmMenu), StartExchangeIndex));

    int TimesOf(int piece) => Math.Max(0, GetCount(charmMenu, piece)) / Logic.charmDictionary[charmMenu][piece].combineCount;
    bool CanCombineAny => Enumerable.Range(0, StartExchangeIndex).Any(i => !IsLock(charmMenu, i) && TimesOf(i) > 0);

    /// <summary>From the lowest grade up, so that what comes out goes in again. A locked piece ends a run.</summary>
    void CombineAll()
    {
        var made = Equipment.Climb(StartExchangeIndex, i => IsLock(charmMenu, i), TimesOf,
            (i, many) =>
            {
                AddCharm(charmMenu, i, -many * Logic.charmDictionary[charmMenu][i].combineCount);
                return Combine(i, many);
            });
        LayPanel();
        Got(60, made);
    }
}
