/*
 * Names and describes what the shop sells, for two enums: Product and ShopItem. Products are first
 * sorted into costumes and items, whose texts come from the costume and item methods by converting
 * the member's name; the rest have texts of their own or are told by their contents. Shop items
 * mostly lead back to the item they stand for. The jar reset is shared by both and depends on what
 * was bought before.
 */
using Scene;
using static Tool;
using Product = Scene.Shop.ProductItem;
using ShopItem = Scene.Shop.ShopItem;

namespace Single;

/// <summary>What is for sale, and how often still.</summary>
public partial class Word
{
    static bool IsCostume(Product product) =>
        product is >= Product.Costume2 and <= Product.Costume9 or Product.CosEpisode1 or Product.CosEpisode2;
    /// <summary>
    /// Tests by position in the enum: a product inserted between the ends of a range counts as an
    /// item too, and then needs a member of the same name in Item.Name.
    /// </summary>
    static bool IsItem(Product product) =>
        product is >= Product.LimitBox1 and <= Product.LimitBox5 or >= Product.LuckyReset and <= Product.NameChangeTicket;

    /// <summary>
    /// The order matters: costumes and items are taken out first, then the numbered packs, and only
    /// the rest has a key under Product_.
    /// </summary>
    public static string GetShopProductName(Product product)
    {
        string name = $"{product}";
        if (IsCostume(product)) return GetCostumeName(ToEnum<Mage.Skin>(name));
        if (IsItem(product)) return GetItemName(ToEnum<Item.Name>(name));
        // Cuts off the 7 letters of the prefix and puts the rest into the shared format, so
        // Achieve3 hands over 3. The next line does the same with 12 letters.
        if (name.StartsWith("Achieve")) return string.Format(GetName(Name.Product_Achieve), name[7..]);
        if (name.StartsWith("AllinOnePack")) return string.Format(GetName(Name.Product_AllinOnePack), name[12..]);
        return Named($"Product_{name}");
    }

    public static string GetShopProductDis(Product product)
    {
        if (IsCostume(product)) return Mage.GetCostumeAbilityDis(ToEnum<Mage.Skin>($"{product}"));
        switch (product)
        {
            case Product.RemoveADs or Product.LegendPack: return Counted(ToEnum<Sentence>($"Product_{product}"), product);
            case Product.BeginnerPack or Product.BeginnerPack2: return Counted(Sentence.Product_BeginnerPack, product);
            // Limit boxes are left out here although they are items: GetItemDis sends them to this
            // method, and sending them back would never end. They are told by their contents
            // below.
            case Product.LuckyReset or Product.LoginReset or Product.NameChangeTicket: return GetItemDis(ToEnum<Item.Name>($"{product}"));
            case Product.JarReset: return GetJarResetDis();
            default: return GetItemString(Shop.GetProductItem(product));
        }
    }

    /// <summary>
    /// The values follow the order of the product's item counts, so reordering that list moves the
    /// numbers in the sentence.
    /// </summary>
    static string Counted(Sentence key, Product product) =>
        GetSplitDis(key, [.. Logic.storeProductInfo[product].ItemCountList.Select(count => NumberToString(count))]);

    /// <summary>The first one is told in other words.</summary>
    static string GetJarResetDis() =>
        Shop.GetBuyLogCount(Store.Name.JarReset) + Shop.GetBuyLogCount(ShopItem.JarReset) < 1
            ? GetSentence(Sentence.Product_JarReset) : GetItemDis(Item.Name.JarReset);

    /// <summary>
    /// These two have names of their own under Shop_; the others are called like the item they
    /// stand for.
    /// </summary>
    public static string GetShopItemName(ShopItem item) =>
        item is ShopItem.FreePack or ShopItem.SecretCostume ? Named($"Shop_{item}") : GetItemName(Shop.ItemOf(item));

    public static string GetShopItemDis(ShopItem item) => item switch
    {
        ShopItem.SecretCostume => GetSentence(Sentence.Shop_SecretCostume),
        ShopItem.JarReset => GetJarResetDis(),
        ShopItem.SummonChoiceTicket or ShopItem.EquipChoiceTicket or ShopItem.LastEquipTicket or ShopItem.LabItemChoiceTicket
            or ShopItem.FreeBlackCoin => GetItemDis(Shop.ItemOf(item)),
        _ => GetItemString(Shop.GetShopProductItem(item)),
    };

    /// <summary>
    /// A step counts the current one: with 5 steps and 2 bought it shows 3, and with all 5 bought
    /// it stays at 5. For steps maxCount must be at least 1, or Math.Clamp throws.
    /// </summary>
    public static string GetBuyableCount(int maxCount, int count, Shop.ResetType reset) => reset switch
    {
        Shop.ResetType.Day => GetSplitDis(Sentence.BuyableDayCount, maxCount, count),
        Shop.ResetType.Week => GetSplitDis(Sentence.BuyableWeekCount, maxCount, count),
        Shop.ResetType.Month => GetSplitDis(Sentence.BuyableMonthCount, maxCount, count),
        // the step that is on offer now
        Shop.ResetType.Step => GetSplitDis(Sentence.BuyableStepCount, maxCount, Math.Clamp(count + 1, 1, maxCount)),
        _ => GetSplitDis(Sentence.BuyableCount, maxCount, count),
    };
}
