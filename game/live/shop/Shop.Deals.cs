using static Single.Data;
using Frame = Single.Popup.Frame;
using ItemInfo = Single.Popup.ItemInfo;

namespace Scene;

/// <summary>From the price to the goods. What was bought for money waits in the mailbox until it is collected.</summary>
public partial class Shop
{
    static int StepEvents(int count) => count is 1 or 2 or 5 or 10 ? count : 0;

    /// <summary>For currency, for a clip, or free. The limit is looked at before anything is paid, and again after a clip.</summary>
    public static void BuyShopProduct(ShopItem item, Action? action)
    {
        var row = Logic.shopProductInfo[item];
        if (IsSoldOut()) return;
        if (row.CostCount > 0) { if (Item.PayItem(row.CostItem, row.CostCount)) Give(); }
        else if (row.IsAds) Popup.AdCheckPopup(() => { if (!IsSoldOut()) Give(); });
        else Give();

        bool IsSoldOut() => ((Offer)item).IsSold;

        void Give()
        {
            var got = GetShopProduct(item);
            AddBuyCount(item, 1);
            shopBuyLogDictionary[item]++;
            Got(item is ShopItem.FreePack or ShopItem.SecretCostume ? .5f : 120, got, action);
        }
    }

    static ItemInfo[] GetShopProduct(ShopItem name)
    {
        if (name != ShopItem.SecretCostume) return [.. GiftsIn(name).Select(gift => gift.Give())];
        var skin = Tool.GetRandomElement(Secrets.ToArray());
        Mage.AddCostume(skin);
        return [Popup.GetIconUI(Tool.ToEnum<Item.Icon>($"{skin}"), -1, Frame.Item)];
    }

    /// <summary>The money has come in: the parcel goes into the mailbox.</summary>
    public static void CompletePurchase(ProductItem product)
    {
        Popup.SystemPopUp(Word.GetSentence(Word.Sentence.GetProduct), 3);
        Popup.GuestSystemPopUp(true);
        switch (product)
        {
            // the offer may have run out meanwhile: what was paid comes all the same
            case >= ProductItem.LimitBox1 and <= ProductItem.LimitBox5 when Tool.ToEnum<Item.Name>($"{product}") is var box && Item.IsOrMore(box, 1):
                Item.UseItem(box, 1);
                break;
            case ProductItem.SweepDia or ProductItem.SweepEquip or ProductItem.SweepOption:
                EventSweepBuy = true;
                break;
            case ProductItem.SurprisePack:
                BuySurprisePack = true;
                TimeManager.RemoveTime(TimeManager.TimeType.SurprisePack);
                break;
        }
        shopProductList.Add(product);
        AddBuyCount(product);
        storeBuyLogDictionary[Logic.storeProductInfo[product].ProductName]++;
        AddLogCount(DataLog.PurchasePrice, Store.GetCost(product));
        Cloud.SetSaveTime(.5f);
    }

    /// <summary>Unpacks a parcel.</summary>
    public static ItemInfo[] GetProduct(ProductItem name)
    {
        ItemInfo[] got = [.. GiftsIn(name).Select(gift => gift.Give())];
        StoreBuyCount += name is >= ProductItem.UpdatePack1 and <= ProductItem.UpdatePack3 ? 2 : 1;
        AddLogCount(DataLog.PurchaseCount, 1);
        AddLogCount(DataLog.DayPurchaseCount, 1);
        if (StepEvents((int)GetLog(DataLog.PurchaseCount)) is > 0 and var step) Util.Static.PlayLog.LogEvent(Util.Static.PlayLog.Event.PurchaseStep, step);
        return got;
    }
}
