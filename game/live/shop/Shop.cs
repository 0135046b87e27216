namespace Scene;

/// <summary>Offers by what they are for. Where nothing is sold for money, only those stand there that one can pay with what one owns.</summary>
public partial class Shop : SceneUI
{
    /// <summary>How the screen opens. Without a store tickets are bought with plum coins, and all else that was meant with coins.</summary>
    public static Menu ShopMenu
    {
        get => HasOffers(field) ? field : field == Menu.Etc ? Menu.Black : Menu.Coin;
        set;
    }

    static readonly (Menu Menu, RedDot.Type Dot)[] dots =
        [(Menu.Event, RedDot.Type.Shop_Event), (Menu.Coin, RedDot.Type.Shop_Coin), (Menu.Black, RedDot.Type.Shop_Black)];

    /// <summary>The shelf where something can be had now, else where one was last.</summary>
    public static Menu Calling
    {
        get
        {
            Menu[] calling = [.. dots.Where(shelf => RedDot.RedDotCheck(shelf.Dot)).Select(shelf => shelf.Menu)];
            return calling.Length == 0 || calling.Contains(ShopMenu) ? ShopMenu : calling[0];
        }
    }

    bool isPurchase;

    public override Load.SceneName sceneName => Load.SceneName.Shop;
    public override Sound.BGM SceneBGM => Sound.BGM.BGM_Scene3;
    protected override Ground Ground => Ground.Rose;

    protected override void Start()
    {
        base.Start();
        Popup.GuestSystemPopUp(false);
    }

    public override void UpdateMoneyArea()
    {
        Item.Name[] shown = ShopMenu switch
        {
            Menu.Money => [Item.Name.OptionToken, Item.Name.LuckyCoin, Item.Name.Coin, Item.Name.Dia],
            Menu.Coin => [Item.Name.OptionToken, Item.Name.BingoToken, Item.Name.Coin, Item.Name.Dia],
            Menu.Black => [Item.Name.BlackCoin, Item.Name.Gold, Item.Name.Stone, Item.Name.Dia],
            _ => [Item.Name.Coin, Item.Name.Gold, Item.Name.Stone, Item.Name.Dia],
        };
        Item.SetMoneyArea(shown);
    }

    /// <summary>What lies there, how much of it is left, and what of it calls: midnight fills the shelves.</summary>
    static string Stock => string.Join(' ', On(ShopMenu).Select(offer => $"{offer} {offer.Limit} {offer.IsSold} {offer.IsTooDear} {offer.Calls}"));

    public override void UpdateScene()
    {
        if (Destroyed) return;
        if (laid != Stock) LayShelf();
        base.UpdateScene();
    }

    static bool HasOffers(Menu menu) => On(menu).Length > 0;
    static Offer[] On(Menu menu) => [.. All(menu).Select(Offer.Find).OfType<Offer>()];

    /// <summary>What lies on each shelf: for money, or for what one owns. Ladders show their next step.</summary>
    static Enum[] All(Menu menu) => menu switch
    {
        Menu.Hot =>
        [
            ProductItem.LegendPack, ProductItem.RemoveADs, ProductItem.LovePack, Step(Store.Name.GrowthPack, ProductItem.GrowthPack, ProductItem.GrowthPack3),
            Step(Store.Name.BeginnerPack, ProductItem.BeginnerPack, ProductItem.BeginnerPack2), ProductItem.ChaosPack,
            Step(Store.Name.AllInOnePack, ProductItem.AllinOnePack1, ProductItem.AllinOnePack10),
        ],
        Menu.Event => [ShopItem.FreePack, ProductItem.Pack1, ProductItem.Pack2, ProductItem.Pack3],
        Menu.Costume =>
        [
            ProductItem.Costume9, ProductItem.Costume2, ProductItem.Costume3, ProductItem.Costume4, ProductItem.Costume5, ProductItem.CosEpisode1, ProductItem.CosEpisode2,
        ],
        Menu.Money => [ProductItem.Option, ProductItem.Dia1, ProductItem.Dia2, ProductItem.Dia3, ProductItem.CharmPack1, ProductItem.CharmPack2],
        Menu.Etc => [ProductItem.LoginReset, ProductItem.LuckyReset, ProductItem.JarReset, ProductItem.NameChangeTicket],
        Menu.Coin =>
        [
            ShopItem.EquipChoiceTicket, ShopItem.SummonChoiceTicket, ShopItem.LastEquipTicket, ShopItem.OptionTokenPack, ShopItem.BingoTokenPack,
            ShopItem.HighEquipPack, ShopItem.SecretCostume, ShopItem.BreakStonePack, ShopItem.LabItemChoiceTicket, ShopItem.CharmTokenPack,
        ],
        Menu.Black => [ShopItem.LoginReset, ShopItem.LuckyReset, ShopItem.JarReset, ShopItem.FreeBlackCoin],
        _ => [],
    };

    /// <summary>The best that coins still buy stands first; nothing, when there are too few for it.</summary>
    public static Offer? BestForCoins => Array.Find(On(Menu.Coin), offer => offer is { IsSold: false, IsHoarded: false }) is { IsTooDear: false } best ? best : null;

    /// <summary>Tickets with which something begins anew. What gives a present each day comes first.</summary>
    static readonly (ShopItem Ticket, Func<bool> IsOver)[] again =
        [(ShopItem.LoginReset, () => LoginCheck.IsEmpty), (ShopItem.JarReset, () => Jar.IsOver), (ShopItem.LuckyReset, () => Event.IsLuckyOver)];

    /// <summary>One for something that is over, when the plum coins are enough for it. Who has it already is called to use it.</summary>
    public static Offer? BestForPlums => Array.Find(again, one => one.IsOver() && !Item.IsOrMore(ItemOf(one.Ticket), 1)) is { IsOver: not null } next
        && (Offer)next.Ticket is { IsTooDear: false } best ? best : null;

    static ProductItem Step(Store.Name group, ProductItem first, ProductItem last) => (ProductItem)Math.Min((int)first + GetBuyCount(group), (int)last);

    void Button_ShopMenu(Menu menu)
    {
        Click();
        ShopMenu = menu;
        UpdateScene();
    }

    void BuyComplete()
    {
        if (Destroyed) return; // a late answer finds nobody
        Sound.PlayUI(Sound.UI.UI_PayTrue);
        isPurchase = true;
        UpdateScene();
    }

    static void Button_GoPostBox() { Click(); PostBox.OpenPostBox(); }

    public override void GoCloseScene(Action? action) => base.GoCloseScene(isPurchase ? action + PostBox.OpenProducts : action);
}
