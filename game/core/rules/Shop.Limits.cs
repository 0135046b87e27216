using static Single.Data;

namespace Scene;

/// <summary>Purchases are limited by day, week or month. To start anew, a product just forgets how often it was bought.</summary>
public partial class Shop
{
    /// <summary>Free black coins a day for whoever has the pass.</summary>
    public const int AdFreeBlackCoinCount = 2;

    public static void ResetStoreBuyCount(ResetType type)
    {
        foreach (var product in Single.Logic.storeProductInfo.Values)
            if (product.ResetType == type) storeBuyDictionary.Remove(product.ProductName);
    }

    public static void ResetStoreBuyCount(Single.Store.Name product) => storeBuyDictionary.Remove(product);

    public static void ResetShopBuyCount(ResetType type)
    {
        foreach (var (item, info) in Single.Logic.shopProductInfo)
            if (info.ResetType == type) shopBuyDictionary.Remove(item);
    }
}
