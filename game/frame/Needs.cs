// The least that the frame asks of services that are still to come. Whoever builds one takes its lines from here.

namespace Single
{
    public partial class Store
    {
        /// <summary>Something can be bought for money; else nothing of that kind is offered.</summary>
        public static bool IsOpen => false;
        public static void GetCostText(Scene.Shop.ProductItem product, Action<string> next) => next("");
        public static void FailInitShop() { }
    }
}

namespace Scene
{
    public partial class Shop
    {
        public static Menu ShopMenu { get; set; }
        public static void BuyProduct(ProductItem product, Action? action) { }
        public static void BuyShopProduct(ShopItem item, Action? action) { }
    }
}
