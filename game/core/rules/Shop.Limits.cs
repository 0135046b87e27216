using static Single.Data;

namespace Scene;

/// <summary>Purchases are limited by day, week or month. To start anew, a product just forgets how often it was bought.</summary>
public partial class Shop
{
    /// <summary>Free black coins a day for whoever has the pass.</summary>
    public const int AdFreeBlackCoinCount = 2;

    /// <summary>Towards the limit of its group. Costumes aren't counted: one has them or not.</summary>
    static void AddBuyCount(ProductItem product)
    {
        var (group, most) = (Single.Logic.storeProductInfo[product].ProductName, Single.Logic.storeProductInfo[product].BuyMaxCount);
        if (most > 0 && group != Single.Store.Name.Costume) storeBuyDictionary[group] = storeBuyDictionary.GetValueOrDefault(group) + 1;
    }

    static void AddBuyCount(ShopItem item, int count)
    {
        if (Single.Logic.shopProductInfo[item].BuyMaxCount > 0) shopBuyDictionary[item] = shopBuyDictionary.GetValueOrDefault(item) + count;
    }

    // as often as ever
    public static int GetBuyLogCount(Single.Store.Name product) => storeBuyLogDictionary.GetValueOrDefault(product);
    public static int GetBuyLogCount(ShopItem item) => shopBuyLogDictionary.GetValueOrDefault(item);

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
