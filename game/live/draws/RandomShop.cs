namespace Scene;

/// <summary>The draw shop: gear for gems, dragons out of eggs, jewels for seals.</summary>
public partial class RandomShop : SceneUI
{
    Equipment.Equip equipIndex;
    int summonIndex;

    /// <summary>It opens on the tab that was seen last.</summary>
    public static Menu randomMenu { get; set; }

    public override Load.SceneName sceneName => Load.SceneName.RandomShop;
    public override void UpdateMoneyArea() => Item.SetMoneyArea(Goods.CharmToken, Goods.SummonToken, Goods.Coin, Goods.Dia);

    protected override void Start()
    {
        base.Start();
        Watch();
        Popup.GuestSystemPopUp(false);
    }

    // ---- which tabs there are
    public static bool OpenCheck(Menu menu) => menu switch
    {
        Menu.Charm => Data.BestStageIndex + 1 >= OpenCount(menu),
        _ => Data.TutorialIndex >= OpenCount(menu),
    };

    public static int OpenCount(Menu menu) => menu switch
    {
        Menu.Charm => GameManager.GetOpenCount(GameManager.Contents.Charm),
        Menu.Summon => Tutorial.FirstOpenIndex(Tutorial.Mission.DrawSummon),
        _ => 0,
    };

    public static string GetNeedText(Menu menu) => menu switch
    {
        Menu.Charm => Word.GetNeedStage(OpenCount(menu)),
        Menu.Summon => Word.GetNeedTutorial(OpenCount(menu)),
        _ => "",
    };

    // ---- choices
    void Button_SelectMenu(int menu)
    {
        Click();
        randomMenu = (Menu)menu;
        LayMenu();
        UpdateScene();
    }

    void Button_Choose(int index)
    {
        if (index == (randomMenu == Menu.Equip ? (int)equipIndex : summonIndex)) return;
        Click();
        if (randomMenu == Menu.Equip) equipIndex = (Equipment.Equip)index; else summonIndex = index;
        LayMenu();
        CheckTutorial();
    }

    void Button_InfoPopup()
    {
        Click();
        switch (randomMenu)
        {
            case Menu.Equip: Popup.EquipInfoPopup(equipIndex, Data.RandomLevel, [.. Logic.equipRandomInfoList.Select(level => level.rateList)]); break;
            case Menu.Summon: Popup.SummonInfoPopup(GetSummonElement(summonIndex), Logic.summonRandomInfoList[summonIndex]); break;
            default: Popup.CharmInfoPopup(Charm.randomInfoList); break;
        }
    }

    void Button_GoShop() { Click(); GoShop(Shop.Menu.Hot); }

    public override void ClosePopup()
    {
        base.ClosePopup();
        UpdateScene();
        if (!hasRisen) return;
        hasRisen = false;
        Sound.PlayUI(Sound.UI.UI_Decide);
        Popup.SystemPopUp(Word.GetSentence(Word.Sentence.Popup_RandomLevelUp), 3);
    }

    /// <summary>The element of a dragon box; the first one holds all.</summary>
    public static Entity.ElementType GetSummonElement(int index) => index switch
    {
        1 => Entity.ElementType.Fire,
        2 => Entity.ElementType.Water,
        3 => Entity.ElementType.Nature,
        _ => Entity.ElementType.None,
    };
}
