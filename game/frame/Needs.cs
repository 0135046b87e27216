// The least that the frame asks of services that are still to come. Whoever builds one takes its lines from here.

namespace Single
{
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
        public static void BuyProduct(ProductItem product, Action? action) { }
        public static void BuyShopProduct(ShopItem item, Action? action) { }
    }
}
