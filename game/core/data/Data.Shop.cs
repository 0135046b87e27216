using System.Runtime.CompilerServices;
using Scene;

namespace Single;

/// <summary>What was bought: as often as counts for a limit, as often as ever, and what still waits to be collected.</summary>
public partial class Data
{
    public static readonly List<Shop.ProductItem> shopProductList = [];
    /// <summary>Purchases that the store may still report: they are booked.</summary>
    public static readonly List<int> storeBookedList = [];
    public static readonly Dictionary<Store.Name, int> storeBuyDictionary = [];
    public static readonly Dictionary<Store.Name, int> storeBuyLogDictionary = [];
    public static readonly Dictionary<Shop.ShopItem, int> shopBuyDictionary = [];
    public static readonly Dictionary<Shop.ShopItem, int> shopBuyLogDictionary = [];

    static void GetShopData()
    {
        Replace(shopProductList, Names<Shop.ProductItem>(Saved<int>("ShopProductData")).Where(Logic.storeProductInfo.ContainsKey));
        Replace(storeBookedList, Saved<int>("StoreBookedData"));
        ReadBought(storeBuyDictionary, "StoreBuyData");
        ReadBought(shopBuyDictionary, "ShopBuyData");
        ReadLevels(storeBuyLogDictionary, "StoreBuyLogData", Store.Name.NumOf, _ => 0, _ => int.MaxValue);
        ReadLevels(shopBuyLogDictionary, "ShopBuyLogData", Shop.ShopItem.NumOf, _ => 0, _ => int.MaxValue);
    }

    static void ReadBought<K>(Dictionary<K, int> map, string key) where K : struct, Enum
    {
        map.Clear();
        foreach (var (id, count) in SavedMap<int>(key))
            if (count > 0) map[Unsafe.BitCast<int, K>(id)] = count;
    }

    static void SetShopData()
    {
        Write("ShopProductData", shopProductList);
        Write("StoreBookedData", storeBookedList);
        WriteMap("StoreBuyData", storeBuyDictionary, count => count);
        Write("StoreBuyLogData", storeBuyLogDictionary, count => count);
        WriteMap("ShopBuyData", shopBuyDictionary, count => count);
        Write("ShopBuyLogData", shopBuyLogDictionary, count => count);
    }
}
