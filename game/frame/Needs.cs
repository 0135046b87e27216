// The least that the frame asks of services that are still to come. Whoever builds one takes its lines from here.
using Single;

namespace Single
{
    public partial class Popup
    {
        public enum Info { Element, LimitBreak }
        public static void GetRateInfoPopup(Item.Name item) { }
        public static void InfoPopUp(Info info) { }
    }

    public partial class Word
    {
        public static string GetItemName(Item.Name item) => GetWordInfo(Tool.ToEnum<Info>($"Item_{item}"));
        public static string GetItemDis(Item.Name item) => GetWordDis(Tool.ToEnum<Info>($"Item_{item}"));
        public static string GetHaveCountDis(Item.Name item, double count) => GetSplitDis(Sentence.HaveCount, Item.ToStringCount(item, count));
        public static string GetShopProductName(Scene.Shop.ProductItem product) => GetName(Tool.ToEnum<Name>($"Product_{product}"));
        public static string GetShopProductDis(Scene.Shop.ProductItem product) => "";
        public static string GetShopItemName(Scene.Shop.ShopItem item) => $"{item}";
        public static string GetShopItemDis(Scene.Shop.ShopItem item) => "";
        public static string GetBuyableCount(Scene.Shop.ProductItem product) => "";
        public static string GetBuyableCount(Scene.Shop.ShopItem item) => "";
        public static string GetPushAgreeDis(bool agree) =>
            GetSplitDis(agree ? Sentence.Popup_PushOn : Sentence.Popup_PushOff, $"{Manager.TimeManager.ConvertLocalTime(Manager.TimeManager.ServerTime):yyyy-MM-dd HH:mm:ss}");
    }

    public partial class Store
    {
        public static void GetCostText(Scene.Shop.ProductItem product, Action<string> next) => next("");
        public static void FailInitShop() { }
    }
}

namespace Scene
{
    public partial class Mission
    {
        public static readonly TimeSpan SurprisePackTime = TimeSpan.FromHours(24);
    }

    public partial class Shop
    {
        public static Menu ShopMenu { get; set; }
        public static Product GetProductInfo(ProductItem product) => new() { productName = product };
        public static ShopProduct GetShopProductInfo(ShopItem item, Action? action) => new() { itemName = item, productAction = action };
        public static Sprite? GetProductIcon(ProductItem product) => null;
        public static Sprite? GetShopIcon(ShopItem item) => null;
        public static void BuyProduct(ProductItem product, Action? action) { }
        public static void BuyShopProduct(ShopItem item, Action? action) { }
    }
}
