namespace Scene;

public partial class Shop
{
    /// <summary>Something for sale: all that a card on a shelf and the dialog before the purchase tell of it.</summary>
    public abstract class Offer(Enum name, int most, ResetType reset, Item.Name odds)
    {
        public static implicit operator Offer(ProductItem name) => new Product(name, Logic.storeProductInfo[name]);
        public static implicit operator Offer(ShopItem name) => new Ware(name, Logic.shopProductInfo[name]);

        /// <summary>Nothing takes money where nothing is sold for that.</summary>
        public static Offer? Find(Enum name) => name switch { ProductItem product when Store.IsOpen => product, ShopItem ware => ware, _ => null };

        public abstract string Title { get; }
        public abstract string About { get; }
        public abstract Sprite Icon { get; }
        public abstract Popup.ItemInfo[] Content { get; }
        public abstract Words Price { get; }
        public abstract void Buy(Action? done);
        protected abstract int Bought { get; }

        /// <summary>How often one can have it, and had it; nothing when there is no limit.</summary>
        public string Limit => most < 1 ? "" : Word.GetBuyableCount(most, Bought, reset);
        public virtual bool IsSold => most > 0 && Bought >= most;
        public virtual bool IsTooDear => false;
        /// <summary>What takes money never calls: some of it has the same name.</summary>
        public virtual bool Calls => false;
        /// <summary>So much of it lies unspent, or its place is still shut: nobody is sent for more.</summary>
        public virtual bool IsHoarded => false;
        /// <summary>The draw whose odds can be seen.</summary>
        public Item.Name Odds => odds;
        public override string ToString() => $"{name}";
    }

    /// <summary>For real money. The store tells the price.</summary>
    public sealed class Product(ProductItem name, Store.Info row) : Offer(name, row.BuyMaxCount, row.ResetType, row.RateInfo)
    {
        public override string Title => Word.GetShopProductName(name);
        public override string About => row.IsRefundable ? Word.GetShopProductDis(name)
            : $"{Word.GetShopProductDis(name)}\n{Word.GetLabel(Word.Label.Shop_OpenedDis)}".TrimStart('\n');
        public override Sprite Icon => GetProductIcon(name);
        public override Popup.ItemInfo[] Content => GetProductItem(name);
        public override Words Price => Store.GetCostText(name);
        public override bool IsSold => base.IsSold || Store.IsWaiting(name);
        public override void Buy(Action? done) => Store.BuyProduct(name, done);
        protected override int Bought => GetBuyCount(name);
    }

    /// <summary>For currency, for a clip, or free.</summary>
    public sealed class Ware(ShopItem name, Info row) : Offer(name, row.BuyMaxCount, row.ResetType, row.RateInfo)
    {
        public override string Title => Word.GetShopItemName(name);
        public override string About => Word.GetShopItemDis(name)
            + (For is { } place && IsEarly ? "\n" + Word.GetPair(Word.ContentsOpenTitle(place)!, Word.GetLock(GameManager.GetOpenCount(place))) : "");
        public override Sprite Icon => GetShopIcon(name);
        public override Popup.ItemInfo[] Content => GetShopProductItem(name);
        public override bool Calls => !IsSold && (IsFree || $"{this}" == $"{BestForCoins}" || $"{this}" == $"{BestForPlums}");
        public override Words Price => !IsFree ? $"<icon={Resource.GetItemIcon(row.CostItem).Name}> {Tool.NumberToString(row.CostCount)}"
            : row.IsAds && Ads.Asked ? free.After("Sign/clip") : free;
        static readonly Words free = Word.Label.Free;
        public override bool IsTooDear => !IsFree && !Item.IsOrMore(row.CostItem, row.CostCount);
        bool IsFree => row.CostCount < 1;
        public override bool IsHoarded => IsEarly || shopItems.TryGetValue(name, out var items) && Item.IsOrMore(items[0], 10 * row.itemCountList[0]);
        /// <summary>What it is of use for, if that isn't open to everybody.</summary>
        GameManager.Contents? For => name switch { ShopItem.CharmTokenPack => GameManager.Contents.Charm, ShopItem.LabItemChoiceTicket => GameManager.Contents.Lab, _ => null };
        bool IsEarly => For is { } place && !GameManager.OpenCheck(place);
        public override void Buy(Action? done) => BuyShopProduct(name, done);
        protected override int Bought => GetBuyCount(name);
    }
}
