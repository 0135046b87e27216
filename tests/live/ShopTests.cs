using Scene;
using Single;
using Product = Scene.Shop.ProductItem;

namespace Tests.Live;

/// <summary>What is paid arrives once, whatever happens between the money and the parcel.</summary>
public class ShopTests
{
    static Play Open(Action? given = null)
    {
        Desk.Practice = true;
        var game = Play.New(given: () => { Data.TutorialIndex = Logic.TutorialMissionList.Count; given?.Invoke(); });
        return game.Run(seconds: .5);
    }

    static Play Buy(Play game, Product product)
    {
        Store.BuyProduct(product, null);
        return game.Run(seconds: .4).Click("Yes").Run(seconds: 2);
    }

    [Fact]
    public void A_purchase_is_booked_once_and_unpacked_once()
    {
        using var game = Open();
        Buy(game, Product.Pack1);
        Assert.Equal([Product.Pack1], Data.shopProductList);
        Assert.Empty(Desk.Reports);
        Assert.Equal(1, Shop.GetBuyCount(Store.Name.Pack1));
        double gems = Item.GetItemCount(Item.Name.Dia);
        PostBox.OpenPostBox();
        game.Run(seconds: .4).Click("Yes").Run(seconds: .2);
        Assert.Equal(gems + Logic.storeProductInfo[Product.Pack1].ItemCountList[0], Item.GetItemCount(Item.Name.Dia));
        Assert.Empty(Data.shopProductList);
    }

    [Theory]
    [InlineData(Desk.Answer.Cancelled, 0, false)]
    [InlineData(Desk.Answer.Failed, 0, false)]
    [InlineData(Desk.Answer.Pending, 0, true)] // it can't be paid a second time meanwhile
    public void Without_money_there_is_no_parcel(Desk.Answer answer, int parcels, bool waits)
    {
        using var game = Open();
        Desk.Next = answer;
        Buy(game, Product.GrowthPack);
        Assert.Equal((parcels, waits), (Data.shopProductList.Count, Store.IsWaiting(Product.GrowthPack2)));
        Desk.Settle(paid: true);
        game.Run(seconds: 1);
        Assert.Equal(waits ? 1 : 0, Data.shopProductList.Count);
        Assert.False(Store.IsWaiting(Product.GrowthPack2));
    }

    [Fact]
    public void No_surprise_is_what_is_being_paid_for()
    {
        using var game = Open(() =>
        {
            Item.SetItem(Item.Name.Coin, 10_000);
            foreach (var skin in Logic.costumeInfo.Keys) if (skin != Mage.Skin.Costume2) Data.CostumeDataDic[skin].Level = 0;
        });
        Desk.Next = Desk.Answer.Pending;
        Buy(game, Product.Costume2);
        Shop.BuyShopProduct(Shop.ShopItem.SecretCostume, null);
        Assert.Equal((false, 10_000d), (Data.CostumeDataDic[Mage.Skin.Costume2].IsActive, Item.GetItemCount(Item.Name.Coin)));
        Assert.Equal(0, Shop.GetBuyCount(Product.Costume2)); // not yet
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(0, false)]
    public void What_is_too_dear_stays_on_the_counter(double left, bool stays)
    {
        var (ware, row) = Logic.shopProductInfo.First(ware => ware.Value.CostItem == Item.Name.Coin && ware.Value.CostCount > 1);
        using var game = Open();
        Item.AddItem(Item.Name.Coin, row.CostCount - left);
        Popup.BuyPopup(ware, null);
        game.Run(seconds: .4).Click("Yes").Run(seconds: .4);
        Assert.Equal((stays, stays ? row.CostCount - left : 0), (game.Find("Sale") != null, Item.GetItemCount(Item.Name.Coin)));
    }

    [Fact]
    public void A_purchase_that_is_reported_again_is_only_confirmed()
    {
        using var game = Open();
        Cloud.CloudActive = false; // nobody writes now
        Buy(game, Product.Pack2);
        Assert.Empty(Data.shopProductList);
        var (id, _) = Desk.Reports.Single();
        Data.storeBookedList.Add(id); // booked and saved, and then the power went
        Cloud.CloudActive = true;
        game.Run(seconds: 1);
        Assert.Empty(Data.shopProductList);
        Assert.Empty(Desk.Reports);
    }

    /// <summary>Paid, booked, posted, unpacked: between any two of them the power may go, and the clock jump either way.</summary>
    [Theory, InlineData(1), InlineData(2)]
    public void In_a_month_of_failures_nothing_is_paid_twice_got_twice_or_lost(int seed)
    {
        (Product Product, Item.Name Item)[] wares =
            [(Product.LoginReset, Item.Name.LoginReset), (Product.LuckyReset, Item.Name.LuckyReset), (Product.JarReset, Item.Name.JarReset)];
        var chance = new Random(seed);
        var paid = wares.ToDictionary(ware => ware.Product, _ => 0);
        using var game = Open();
        Play Fail() => chance.Next(2) == 0 ? game.Run(seconds: .4 * chance.NextDouble()).Kill().Run(seconds: .3) : game.Run(seconds: .5);
        for (int day = 0; day < 30; day++)
        {
            var product = wares[chance.Next(wares.Length)].Product;
            Cloud.CloudActive = false; // nothing is booked before it is counted here
            bool sells = !((Shop.Offer)product).IsSold;
            Buy(game, product);
            if (sells) paid[product]++;
            Assert.Equal(sells ? 1 : 0, Desk.Reports.Count());
            Cloud.CloudActive = true;
            Fail();
            if (chance.Next(2) == 0)
            {
                PostBox.OpenPostBox();
                game.Run(seconds: .4);
                if (game.Find("Yes") != null) game.Click("Yes");
                Fail();
            }
            game.Sleep(TimeSpan.FromHours(chance.Next(-30, 60))).Run(seconds: .3);
        }
        game.Run(seconds: 1).Kill().Run(seconds: 1);
        Assert.Empty(Desk.Reports);
        Assert.InRange(paid.Values.Sum(), 5, 30);
        foreach (var (product, item) in wares)
        {
            int each = (int)Logic.storeProductInfo[product].ItemCountList[0];
            Assert.Equal(paid[product] * each, Data.shopProductList.Count(parcel => parcel == product) * each + (int)Item.GetItemCount(item));
        }
    }

    [Fact]
    public void A_limit_holds_whoever_clicks_twice()
    {
        using var game = Open(() => Item.SetItem(Item.Name.Coin, 100_000));
        var row = Logic.shopProductInfo[Shop.ShopItem.EquipChoiceTicket];
        for (int i = 0; i < row.BuyMaxCount + 3; i++) Shop.BuyShopProduct(Shop.ShopItem.EquipChoiceTicket, null);
        Assert.Equal((row.BuyMaxCount, 100_000 - row.BuyMaxCount * row.CostCount),
            ((int)Item.GetItemCount(Item.Name.EquipChoiceTicket), (int)Item.GetItemCount(Item.Name.Coin)));
    }

    /// <summary>The same ticket lies on two shelves.</summary>
    [Theory]
    [InlineData(Shop.Menu.Black, true)]
    [InlineData(Shop.Menu.Etc, false)]
    public void A_dot_calls_for_what_plum_coins_buy_and_never_for_money(Shop.Menu shelf, bool calls)
    {
        using var game = Open(() => Data.JarFree = false);
        Item.SetItem(Item.Name.BlackCoin, 100);
        CanvasUI.GoShop(shelf);
        game.Run(seconds: 1);
        Button Buy() => game.Find("JarReset")!.Front<Button>("Buy")!;
        Assert.Equal(calls, Buy().IsDot);
        if (!calls) return;
        game.Click(Buy()).Run(seconds: .5).Click("Yes").Run(seconds: .5);
        Assert.Equal((70, false), (Item.GetItemCount(Item.Name.BlackCoin), Buy().IsDot)); // one is enough
    }

    [Fact]
    public void Where_nothing_is_sold_for_money_every_way_leads_to_something()
    {
        using var game = Open();
        Desk.Practice = false;
        foreach (var menu in new[] { Shop.Menu.Hot, Shop.Menu.Costume, Shop.Menu.Etc, Shop.Menu.Money })
        {
            CanvasUI.GoShop(menu);
            game.Run(seconds: .8);
            Assert.True(Shop.ShopMenu is Shop.Menu.Coin or Shop.Menu.Black);
        }
        // each tab has a shelf of its own, and nothing on it wants money
        var tabs = game.Find<Tabs>("Tabs")!;
        List<string> offers = [];
        for (int tab = 0; tabs.Find($"{tab}") != null; tab++)
        {
            tabs.On = tab;
            offers.AddRange(game.Run(seconds: .5).Find("Shelf")!.Children.OfType<Card>().Select(card => card.Name));
        }
        Assert.NotEmpty(offers);
        Assert.Equal(Enum.GetNames<Shop.ShopItem>().Intersect(offers).Count(), offers.Count);
    }

    [Fact]
    public void Its_door_leads_to_what_can_be_had()
    {
        using var game = Open(() => Item.SetItem(Item.Name.Coin, 0));
        Shop.ShopMenu = Shop.Menu.Coin;
        Doors.Prepare(Single.Manager.Load.SceneName.Shop);
        Assert.Equal(Shop.Menu.Event, Shop.ShopMenu); // a free parcel lies there
        Shop.ShopMenu = Shop.Menu.Coin;
        Item.SetItem(Item.Name.Coin, 100_000);
        Doors.Prepare(Single.Manager.Load.SceneName.Shop);
        Assert.Equal(Shop.Menu.Coin, Shop.ShopMenu); // where one was last, if there is something too
    }
}
