/*
 * Loads the two catalogues of the shop, one for Store products and one for ShopItem entries, each
 * keyed by the name in its 이름 column. Both are handed to Whole with the NumOf of their enum, so a
 * new product needs an enum member as well as a row. Amounts reads the item counts for both.
 */
using Scene;
using Util.Static;

namespace Single;

public partial class Logic
{
    public static Dictionary<Shop.ProductItem, Store.Info> storeProductInfo { get; private set; } = [];
    public static Dictionary<Shop.ShopItem, Shop.Info> shopProductInfo { get; private set; } = [];

    static void LoadShops()
    {
        storeProductInfo = Whole("StoreProductInfo", Shop.ProductItem.NumOf, Keyed<Shop.ProductItem, Store.Info>("StoreProductInfo", "이름", row => new(
            ProductID: row["ID"],
            ProductName: row["상품 이름"].As<Store.Name>(),
            BuyMaxCount: row["구매 제한"],
            ResetType: row["초기화"].As<Shop.ResetType>(),
            Price: row["가격"],
            IsRefundable: row["철회 가능 여부"],
            RateInfo: row["확률 정보"].As<Item.Name>(),
            ItemCountList: Amounts(row))));
        shopProductInfo = Whole("ShopItemInfo", Shop.ShopItem.NumOf, Keyed<Shop.ShopItem, Shop.Info>("ShopItemInfo", "이름", row => new(
            CostItem: row["구매 재화"].As<Item.Name>(),
            CostCount: row["가격"],
            BuyMaxCount: row["구매 제한"],
            ResetType: row["초기화"].As<Shop.ResetType>(),
            RateInfo: row["확률 정보"].As<Item.Name>(),
            IsAds: row["광고 여부"],
            itemCountList: Amounts(row))));
    }

    /// <summary>
    /// The row itself says in 아이템 종류 how many amounts it has, and only that many columns are read:
    /// with 2 there, the list has two entries.
    /// </summary>
    static List<int> Amounts(Row row) => [.. Numbered(row["아이템 종류"], k => (int)row[$"아이템 갯수_{k}"])];
}
