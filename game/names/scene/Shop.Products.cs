namespace Scene;

public partial class Shop
{
    /// <summary>What a purchase brings, and how often it can still be made.</summary>
    public abstract class Offer
    {
        /// <summary>The draw whose odds can be seen.</summary>
        public Single.Item.Name RateInfo = Single.Item.Name.None;
        /// <summary>Below 1: without limit.</summary>
        public int maxBuyCount;
        public int buyCount;
        public bool IsBuyAble => maxBuyCount < 1 || buyCount < maxBuyCount;
    }

    /// <summary>For real money.</summary>
    public class Product : Offer
    {
        public Single.Popup.ItemInfo[] productInfo = [];
        public bool isRefundable;
    }

    /// <summary>For currency, for an advertisement, or free.</summary>
    public class ShopProduct : Offer
    {
        public Single.Popup.ItemInfo[] itemInfo = [];
        public Single.Item.Name costItem;
        /// <summary>Below 1: it costs no currency.</summary>
        public int costCount;
    }
}
