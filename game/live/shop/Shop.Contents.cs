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

    /// <summary>As slots show it. Nothing for what is no product.</summary>
    public static ItemInfo[] GetProductItem(ProductItem name)
    {
        if (!Logic.storeProductInfo.TryGetValue(name, out var info)) return [];
        var amounts = info.ItemCountList;
        switch (name)
        {
            case ProductItem.RemoveADs: return [Popup.GetIconUI(Item.Icon.RemoveADs, -1, Popup.Frame.Item)];
            case ProductItem.LegendPack:
                var pieces = Equipment.Slots.Select(slot => Popup.GetEquipUI(slot, Equipment.PieceL, amounts[0]));
                return [.. pieces, Of(BingoToken, amounts[1])];
            case ProductItem.BeginnerPack or ProductItem.BeginnerPack2:
                return [Of(Dia, amounts[0]), Of(SummonToken, amounts[1]), Popup.GetSummonUI(Summon.Name.Light_GoldPig, 0, amounts[2], false, false)];
        }
        foreach (var (first, last, items) in products)
            if (name >= first && name <= last) return [.. items.Zip(amounts, Of)];
        return [Popup.GetIconUI(Tool.ToEnum<Item.Icon>($"{name}"), -1, Popup.Frame.Item)]; // a costume
    }

    public static ItemInfo[] GetShopProductItem(ShopItem name)
    {
        if (!Logic.shopProductInfo.TryGetValue(name, out var info)) return [];
        return name == ShopItem.SecretCostume ? [Popup.GetIconUI(Item.Icon.SecretCostume, info.itemCountList[0], Popup.Frame.Item)]
            : [.. shopItems[name].Zip(info.itemCountList, Of)];
    }

    /// <summary>After which a ware is called.</summary>
    public static Item.Name ItemOf(ShopItem name) => shopItems[name][0];

    static ItemInfo Of(Item.Name item, int count) => Popup.GetItemUI(item, count, Popup.Frame.Item);
}
