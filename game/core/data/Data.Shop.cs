using Scene;

namespace Single;

/// <summary>What was bought: as often as counts for a limit, as often as ever, and what still waits to be collected.</summary>
public partial class Data
{
    public static readonly List<Shop.ProductItem> shopProductList = [];
    public static readonly Dictionary<Store.Name, int> storeBuyDictionary = [];
    public static readonly Dictionary<Store.Name, int> storeBuyLogDictionary = [];
    public static readonly Dictionary<Shop.ShopItem, int> shopBuyDictionary = [];
    public static readonly Dictionary<Shop.ShopItem, int> shopBuyLogDictionary = [];

    static void GetShopData()
    {
        Replace(shopProductList, Names<Shop.ProductItem>(Saved<int>("ShopProductData")));
        storeBuyDictionary.Clear();
        foreach (var (product, count) in SavedMap<int>("StoreBuyData")) storeBuyDictionary[(Store.Name)product] = count;
        shopBuyDictionary.Clear();
        foreach (var (item, count) in SavedMap<int>("ShopBuyData")) shopBuyDictionary[(Shop.ShopItem)item] = count;
        ReadLevels(storeBuyLogDictionary, "StoreBuyLogData", Store.Name.NumOf, _ => 0);
        ReadLevels(shopBuyLogDictionary, "ShopBuyLogData", Shop.ShopItem.NumOf, _ => 0);
    }

    static void SetShopData()
    {
        Write("ShopProductData", shopProductList);
        WriteMap("StoreBuyData", storeBuyDictionary, count => count);
        Write("StoreBuyLogData", storeBuyLogDictionary, count => count);
        WriteMap("ShopBuyData", shopBuyDictionary, count => count);
        Write("ShopBuyLogData", shopBuyLogDictionary, count => count);
    }
}
