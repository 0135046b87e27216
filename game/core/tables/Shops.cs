using ResetType = Scene.Shop.ResetType;
using ItemName = Single.Item.Name;

// The tables give amounts only; which items they count is fixed for each product.
namespace Single
{
    public partial class Store
    {
        /// <summary>What is sold for real money. `ProductName` is the group whose purchases are limited together.</summary>
        public sealed record Info(
            string ProductID, Name ProductName, int BuyMaxCount, ResetType ResetType, double Price, bool IsRefundable, ItemName RateInfo, List<int> ItemCountList);
    }
}

namespace Scene
{
    public partial class Shop
    {
        /// <summary>What is sold for the game's currencies, or for watching an advertisement.</summary>
        public sealed record Info(
            ItemName CostItem, int CostCount, int BuyMaxCount, ResetType ResetType, ItemName RateInfo, bool IsAds, List<int> itemCountList);
    }
}
