using Scene;

namespace Single;

/// <summary>What is for sale, and its one yellow button.</summary>
public partial class Popup
{
    /// <summary>For real money. The store tells the price in the player's own currency, now or later.</summary>
    public static void ActiveBuyPopup(Shop.ProductItem name, Action? end)
    {
        PlayClick();
        var product = Shop.GetProductInfo(name);
        var sale = new Sale(Word.GetShopProductName(name), Word.GetShopProductDis(name), Shop.GetProductIcon(name), product, product.productInfo,
            product.maxBuyCount < 1 ? "" : Word.GetBuyableCount(name), product.isRefundable, () => Shop.BuyProduct(name, end));
        sale.Price = Store.GetCostText(name);
        OpenPopup(sale);
    }

    /// <summary>For currency, for an advertisement, or free.</summary>
    public static void ActiveBuyItemPopup(Shop.ShopItem name, Action? end)
    {
        PlayClick();
        var product = Shop.GetShopProductInfo(name);
        OpenPopup(new Sale(Word.GetShopItemName(name), Word.GetShopItemDis(name), Shop.GetShopIcon(name), product, product.itemInfo,
            product.maxBuyCount < 1 ? "" : Word.GetBuyableCount(name), true, () => Shop.BuyShopProduct(name, end))
        {
            Price = product.costCount > 0 ? Priced(product.costItem, product.costCount) : Word.GetLabel(Word.Label.Free),
            IsTooDear = product.IsBuyAble && product.costCount > 0 && !Item.IsOrMore(product.costItem, product.costCount),
        });
    }

    static string Priced(Item.Name item, double count) =>
        $"<icon={Resource.GetItemIcon(item).Name}> {Item.ToStringCount(item, count)}";

    sealed class Sale : Window
    {
        readonly Button buyButton;

        public Sale(string name, string dis, Sprite? icon, Shop.Offer offer, ItemInfo[] items, string limit, bool refundable, Action buy) :
            base("Sale", name, 1000, 1230, closes: true)
        {
            var room = Room;
            float size = icon?.Name.StartsWith("Store/") == true ? 560 : 320; // parcels are drawn small, with things around them
            var picture = room.CutTop(350, 20);
            Add(new Picture { Sprite = icon, Area = picture.Inner(size, size) }, 0); // a high one ends below its name
            Add(new Glow(picture.MidX, picture.Y + 170, 260, "#d8a8ff"), 0);
            var well = Add(new Well(room.CutTop(220, 24), 24));
            foreach (var (place, item) in well.Room.Squares(Math.Max(1, items.Length), 32).Zip(items))
                well.Add(new ItemUI(place, item));

            buyButton = Add(new Button(room.CutBottom(136, 20), Deed.Yes, "…", em: 58)
            {
                Name = "Yes", Tap = Confirm(buy),
            });
            buyButton.Off(Word.Label.Shop_SoldOut, !offer.IsBuyAble);
            Answer = buyButton;
            if (offer.RateInfo != Item.Name.None)
            {
                var odds = Add(new Button(room.CutBottom(92, 20), Deed.Plain, Word.Label.Odds, "Sign/help", 38) { Name = "Odds" });
                odds.Tap = () => Odds(offer.RateInfo);
            }
            var ink = offer.IsBuyAble ? Theme.Ink : Theme.Bad;
            if (limit != "")
                Add(new Text(room.CutTop(50, 10), limit, 42, Side.Centre, ink, loud: true) { Name = "Limit" });
            string note = refundable ? dis : dis + (dis == "" ? "" : "\n") + Word.GetLabel(Word.Label.Shop_OpenedDis);
            if (note != "") Add(new Lines(room, note, 34, Side.Centre, Theme.Soft));
        }

        public bool IsTooDear { init { if (value) buyButton.Off(Word.Sentence.Popup_NoItem); } }
        public string Price { get => buyButton.Text; set => buyButton.Text = value; }

        static void Odds(Item.Name item)
        {
            PlayClick();
            CancelPopUp();
            GetRateInfoPopup(item);
        }
    }
}
