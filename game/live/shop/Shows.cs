namespace Scene;

static class ShopShows
{
    static IEnumerable<string> Pages => Enum.GetNames<Shop.Menu>().SkipLast(1);

    /// <summary>With the practice desk open.</summary>
    [Show(nameof(Pages))]
    static Node Wares(string name) => new Game.Shows.Visit(() =>
    {
        Desk.Practice = true;
        GearShows.Owned(crafts: false, made: false);
        Item.SetItem(Item.Name.Coin, 3862);
        Data.shopProductList.AddRange([Shop.ProductItem.Pack1, Shop.ProductItem.LegendPack]);
        Data.storeBuyDictionary[Store.Name.LovePack] = 1;
        Shop.ShopMenu = Tool.ToEnum<Shop.Menu>(name);
    }, () => CanvasUI.AddScene(Load.SceneName.Shop));
}
