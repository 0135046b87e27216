using Single;
using Single.Manager;
using Goods = Single.Item.Name;

namespace Scene;

/// <summary>The draw shop: gear for gems, dragons out of eggs, jewels for seals.</summary>
public partial class RandomShop : SceneUI
{
    /// <summary>What one draw costs, the first that one has, and what a purchase holds at most.</summary>
    sealed record Offer(Word.Name Title, int Most, int Coins, Tutorial.Mission Wanted, params (Goods Item, int Cost)[] Prices)
    {
        /// <summary>Nothing when the player can't pay for so many.</summary>
        public (Goods Item, int Cost)? Price(int count) =>
            Array.Find(Prices, price => Item.IsOrMore(price.Item, (double)count * price.Cost)) is { Cost: > 0 } found ? found : null;
    }

    static readonly Offer[] offers =
    [
        new(Word.Name.EquipDraw, 1000, 1, Tutorial.Mission.WeaponDraw, (Goods.Dia, EquipDrawCost)),
        new(Word.Name.SummonDraw, 10, SummonCoinCount, Tutorial.Mission.DrawSummon, (Goods.SummonToken, 1), (Goods.Dia, SummonDrawCost)),
        new(Word.Name.CharmDraw, 1000, CharmCoinCount, Tutorial.Mission.None, (Goods.CharmToken, 1), (Goods.Dia, CharmDrawCost)),
    ];

    Equipment.Equip equipIndex;
    int summonIndex;
    /// <summary>The draw's level, by what is being shown: told when that is over.</summary>
    bool hasRisen;

    /// <summary>It opens on the tab that was seen last.</summary>
    public static Menu randomMenu { get; set; }
    static Offer Now => offers[(int)randomMenu];

    public override Load.SceneName sceneName => Load.SceneName.RandomShop;
    public override void UpdateMoneyArea() => Item.SetMoneyArea(Goods.CharmToken, Goods.SummonToken, Goods.Coin, Goods.Dia);

    protected override void Start()
    {
        base.Start();
        Popup.GuestSystemPopUp(false, 3);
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

    public static string GetNeedText(Menu menu) =>
        menu == Menu.Charm ? Word.GetNeedStage(OpenCount(menu)) : Word.GetNeedTutorial(OpenCount(menu));

    // ---- choices
    void Button_SelectMenu(int menu)
    {
        Sound.PlayUI(Sound.UI.UI_Cilck);
        randomMenu = (Menu)menu;
        LayMenu();
        CheckTutorial();
    }

    void Button_Choose(int index)
    {
        if (index == (randomMenu == Menu.Equip ? (int)equipIndex : summonIndex)) return;
        Sound.PlayUI(Sound.UI.UI_Cilck);
        if (randomMenu == Menu.Equip) equipIndex = (Equipment.Equip)index; else summonIndex = index;
        LayMenu();
        CheckTutorial();
    }

    void Button_InfoPopup()
    {
        Sound.PlayUI(Sound.UI.UI_Cilck);
        switch (randomMenu)
        {
            case Menu.Equip: Popup.EquipInfoPopup(equipIndex, Data.RandomLevel, [.. Logic.equipRandomInfoList.Select(level => level.rateList)]); break;
            case Menu.Summon: Popup.SummonInfoPopup(GetSummonElement(summonIndex), Logic.summonRandomInfoList[summonIndex]); break;
            default: Popup.CharmInfoPopup(Charm.Type.None, Charm.randomInfoList); break;
        }
    }

    void Button_GoShop() { Sound.PlayUI(Sound.UI.UI_Cilck); GoShop(Shop.Menu.Hot); }

    // ---- buying
    /// <summary>Asks how many; the guide knows how many it wants.</summary>
    void Button_CostBox()
    {
        if (Now.Price(1) is not { } price) return;
        Sound.PlayUI(Sound.UI.UI_Cilck);
        Popup.CostSliderPopup(Word.GetName(Now.Title), price.Item, price.Cost, Now.Most, (count, text) => text.Text = Word.GetDrawCount(count),
            count => Buy(price, count), Math.Max(1, Tutorial.GetTutorialInfoCount(Now.Wanted)));
    }

    void Buy((Goods Item, int Cost) price, int count)
    {
        if (!Item.PayItem(price.Item, (double)count * price.Cost)) return;
        ClosePopup();
        Draw(count, price);
    }

    static bool IsFreeTaken => randomMenu == Menu.Equip ? Data.IsDayEquipDraw : Data.IsDaySummonDraw;

    void Button_FreeBox()
    {
        if (IsFreeTaken) return;
        Popup.AdCheckPopup(() =>
        {
            if (IsFreeTaken) return; // a clip lasts a while
            if (randomMenu == Menu.Equip)
            {
                Data.IsDayEquipDraw = true;
                Mission.AddCount(Mission.Name.EquipDayDraw, 1);
                Draw(FreeEquipDrawCount, null);
            }
            else
            {
                Data.IsDaySummonDraw = true;
                Data.DaySummonDrawCount++;
                Draw(FreeSummonDrawCount, null);
            }
        });
    }

    void Draw(int count, (Goods Item, int Cost)? price)
    {
        int level = Data.RandomLevel;
        var prizes = randomMenu switch
        {
            Menu.Equip => Prize.Of(equipIndex, DrawEquip(equipIndex, count)),
            Menu.Summon => Prize.Of(DrawSummon(summonIndex, count)),
            _ => Prize.Of(DrawCharm(count)),
        };
        Logic.UpdateLogic();
        Cloud.SetSaveTime(.5f);
        // jewels are paid with seals again as long as they last
        if (randomMenu == Menu.Charm && price != null) price = Now.Price(count) ?? price;
        var show = new DrawShow(randomMenu, GetSummonElement(summonIndex), prizes, count, count * Now.Coins)
        {
            Close = ClosePopup, Finished = () => PopupCloseEnable(true), Again = price is { } same ? (same.Item, same.Cost * count, () => Buy(same, count)) : null,
        };
        hasRisen = Data.RandomLevel > level;
        Item.CloseMoneyArea();
        Popup.FadeOut(.2f, true, () =>
        {
            OpenPopup(show);
            PopupCloseEnable(false);
            Popup.FadeIn(.2f, true, null);
        });
    }

    void Button_GetTicket(bool charm)
    {
        int tickets = TakeTickets(charm);
        if (tickets < 1) return;
        Popup.GetItemPopUp(null, Gift.Of(charm ? Goods.CombineCharmTicket : Goods.CombineEquipTicket, tickets).Give());
        UpdateScene();
        Cloud.SetSaveTime(.5f);
    }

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
