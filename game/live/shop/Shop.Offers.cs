namespace Scene;

/// <summary>How often something was bought, and how it looks.</summary>
public partial class Shop
{
    public static int GetBuyCount(Store.Name group) => Data.storeBuyDictionary.GetValueOrDefault(group);

    /// <summary>Costumes aren't counted: one has them or not.</summary>
    public static int GetBuyCount(ProductItem product) => Logic.storeProductInfo[product].ProductName is var group && group != Store.Name.Costume
        ? GetBuyCount(group) : Mage.IsBuyAbleCostume(Tool.ToEnum<Mage.Skin>($"{product}")) ? 0 : 1;

    /// <summary>What a secret costume may be: one that is being paid for comes anyway.</summary>
    static IEnumerable<Mage.Skin> Secrets =>
        Logic.costumeInfo.Keys.Where(skin => Mage.IsBuyAbleCostume(skin) && !Store.IsWaiting(Tool.ToEnum<ProductItem>($"{skin}")));

    /// <summary>A secret costume is sold out when there is none left.</summary>
    public static int GetBuyCount(ShopItem item) => item == ShopItem.SecretCostume && !Secrets.Any()
        ? Logic.shopProductInfo[item].BuyMaxCount : Data.shopBuyDictionary.GetValueOrDefault(item);

    public static Sprite GetProductIcon(ProductItem name) => name switch
    {
        ProductItem.RemoveADs => Resource.GetIcon(Item.Icon.RemoveADs),
        >= ProductItem.GrowthPack and <= ProductItem.GrowthPack3 => Resource.GetStoreIcon(Icon.GrowthPack),
        ProductItem.BeginnerPack2 => Resource.GetStoreIcon(Icon.BeginnerPack),
        >= ProductItem.Achieve1 and <= ProductItem.Achieve11 or >= ProductItem.Achieve12 and <= ProductItem.Achieve14 =>
            Resource.GetStoreIcon(Icon.Achieve),
        >= ProductItem.AllinOnePack4 and <= ProductItem.AllinOnePack10 => Resource.GetStoreIcon(Icon.AllinOnePack4),
        _ => Picture($"{name}"),
    };

    public static Sprite GetShopIcon(ShopItem name) => name switch
    {
        ShopItem.SecretCostume => Resource.GetIcon(Item.Icon.SecretCostume),
        ShopItem.FreeBlackCoin => Resource.GetItemIcon(Item.Name.BlackCoin),
        _ => Picture($"{name}"),
    };

    /// <summary>What is sold singly looks like itself.</summary>
    static Sprite Picture(string name) =>
        Tool.TryToEnum<Item.Name>(name, out var item) ? Resource.GetItemIcon(item) : Resource.GetSprite("Store/" + name);
}
