using static Single.Item.Name;
using ItemInfo = Single.Popup.ItemInfo;

namespace Scene;

/// <summary>What is in each parcel. The tables say how much of it.</summary>
public partial class Shop
{
    static readonly (ProductItem First, ProductItem Last, Item.Name[] Items)[] products =
    [
        (ProductItem.GrowthPack, ProductItem.GrowthPack3, [Gold, Stone, SummonToken]),
        (ProductItem.LovePack, ProductItem.LovePack, [Dia, BingoToken]),
        (ProductItem.ChaosPack, ProductItem.ChaosPack, [Dia, SummonChaosTicket, OptionToken, BingoToken]),
        (ProductItem.Pack1, ProductItem.Pack3, [Dia, BreakStone, EquipChoiceTicket]),
        (ProductItem.Dia1, ProductItem.Dia3, [Dia, Coin]),
        (ProductItem.Option, ProductItem.Option, [OptionToken, LuckyCoin]),
        (ProductItem.LimitBox1, ProductItem.LimitBox5, [Dia, EquipChoiceTicket, SummonChoiceTicket]),
        (ProductItem.SweepDia, ProductItem.SweepDia, [Dia]),
        (ProductItem.SweepEquip, ProductItem.SweepEquip, [SpecialEquipTicket]),
        (ProductItem.SweepOption, ProductItem.SweepOption, [OptionToken]),
        (ProductItem.LuckyReset, ProductItem.LuckyReset, [LuckyReset]),
        (ProductItem.JarReset, ProductItem.JarReset, [JarReset]),
        (ProductItem.LoginReset, ProductItem.LoginReset, [LoginReset]),
        (ProductItem.NameChangeTicket, ProductItem.NameChangeTicket, [NameChangeTicket]),
        (ProductItem.UpdatePack1, ProductItem.UpdatePack3, [LastEquipTicket, Dia, BreakStone, LuckyCoin]),
        (ProductItem.CharmPack1, ProductItem.CharmPack2, [CharmToken, Dia]),
        (ProductItem.SurprisePack, ProductItem.SurprisePack, [Dia, HighEquipTicket, BingoToken]),
        (ProductItem.AllinOnePack1, ProductItem.AllinOnePack10, [Dia, BreakStone, LastEquipTicket]),
        (ProductItem.Achieve1, ProductItem.Achieve11, [Dia, Coin, OptionToken, BingoToken, LastEquipTicket]),
        (ProductItem.Achieve12, ProductItem.Achieve14, [Dia, Coin, OptionToken, BingoToken, LastEquipTicket]),
    ];

    static readonly Dictionary<ShopItem, Item.Name[]> shopItems = new()
    {
        [ShopItem.FreePack] = [Dia, Coin, StageEquipTicket],
        [ShopItem.SummonChoiceTicket] = [SummonChoiceTicket],
        [ShopItem.EquipChoiceTicket] = [EquipChoiceTicket],
        [ShopItem.LastEquipTicket] = [LastEquipTicket],
        [ShopItem.OptionTokenPack] = [OptionToken],
        [ShopItem.BingoTokenPack] = [BingoToken],
        [ShopItem.HighEquipPack] = [HighEquipTicket],
        [ShopItem.BreakStonePack] = [BreakStone],
        [ShopItem.LuckyReset] = [LuckyReset],
        [ShopItem.JarReset] = [JarReset],
        [ShopItem.LoginReset] = [LoginReset],
        [ShopItem.FreeBlackCoin] = [BlackCoin],
        [ShopItem.LabItemChoiceTicket] = [LabItemChoiceTicket],
        [ShopItem.CharmTokenPack] = [CharmToken],
    };

    /// <summary>What lies in it: shown before it is bought, given when it is opened.</summary>
    static IEnumerable<Gift> GiftsIn(ProductItem name)
    {
        var amounts = Logic.storeProductInfo[name].ItemCountList;
        return name switch
        {
            ProductItem.RemoveADs => [Gift.Of(Item.Icon.RemoveADs, () => Data.IsRemoveADs = true)],
            ProductItem.LegendPack => [.. Equipment.Slots.Select(slot => Gift.Of(slot, Equipment.PieceL, amounts[0])), Gift.Of(BingoToken, amounts[1])],
            ProductItem.BeginnerPack or ProductItem.BeginnerPack2 =>
                [Gift.Of(Dia, amounts[0]), Gift.Of(SummonToken, amounts[1]), Gift.Of(Summon.Name.Light_GoldPig, amounts[2])],
            _ when Array.Find(products, row => name >= row.First && name <= row.Last).Items is { } items => items.Zip(amounts, (item, count) => Gift.Of(item, count)),
            _ => [Gift.Of(Tool.ToEnum<Item.Icon>($"{name}"), () => Mage.AddCostume(Tool.ToEnum<Mage.Skin>($"{name}")))],
        };
    }

    /// <summary>The same of what isn't sold for money. Which costume comes as a secret is drawn when it does.</summary>
    static IEnumerable<Gift> GiftsIn(ShopItem name) => shopItems[name].Zip(Logic.shopProductInfo[name].itemCountList, (item, count) => Gift.Of(item, count));

    /// <summary>As slots show it. Nothing for what is no product.</summary>
    public static ItemInfo[] GetProductItem(ProductItem name) =>
        Logic.storeProductInfo.ContainsKey(name) ? [.. GiftsIn(name).Select(gift => gift.Show())] : [];

    public static ItemInfo[] GetShopProductItem(ShopItem name) => !Logic.shopProductInfo.TryGetValue(name, out var info) ? []
        : name == ShopItem.SecretCostume ? [Popup.GetIconUI(Item.Icon.SecretCostume, info.itemCountList[0], Popup.Frame.Item)]
        : [.. GiftsIn(name).Select(gift => gift.Show())];

    /// <summary>After which a ware is called.</summary>
    public static Item.Name ItemOf(ShopItem name) => shopItems[name][0];
}
