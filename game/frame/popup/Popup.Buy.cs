using Scene;

namespace Single;

/// <summary>What is for sale, and its one yellow button.</summary>
public partial class Popup
{
    public static void BuyPopup(Shop.Offer offer, Action? end)
    {
        PlayClick();
        OpenPopup(new Sale(offer, end));
    }

    sealed class Sale : Window
    {
        public Sale(Shop.Offer offer, Action? end) : base("Sale", offer.Title, 1000, 1230, closes: true)
        {
            var room = Room;
            float size = offer.Icon.Name.StartsWith("Store/") ? 560 : 320; // parcels are drawn small, with things around them
            var picture = room.CutTop(350, 20);
            Add(new Picture { Sprite = offer.Icon, Area = picture.Inner(size, size) }, 0); // a high one ends below its name
            Add(new Glow(picture.MidX, picture.Y + 170, 260, "#d8a8ff"), 0);
            var well = Add(new Well(room.CutTop(220, 24), 24));
            var items = offer.Content;
            foreach (var (place, item) in well.Room.Squares(Math.Max(1, items.Length), 32).Zip(items))
                well.Add(new ItemUI(place, item));

            var buy = Add(new Button(room.CutBottom(136, 20), Deed.Yes, offer.Price, em: 58) { Name = "Yes", Tap = Confirm(() => offer.Buy(end)) });
            buy.Off(offer.IsSold ? Word.Label.Shop_SoldOut : Word.Sentence.Popup_NoItem, offer.IsSold || offer.IsTooDear);
            Answer = buy;
            if (offer.Odds != Item.Name.None)
            {
                var odds = Add(new Button(room.CutBottom(92, 20), Deed.Plain, Word.Label.Odds, "Sign/help", 38) { Name = "Odds" });
                odds.Tap = () => Odds(offer.Odds);
            }
            if (offer.Limit != "")
                Add(new Text(room.CutTop(50, 10), offer.Limit, 42, Side.Centre, offer.IsSold ? Theme.Bad : Theme.Ink, loud: true) { Name = "Limit" });
            if (offer.About != "") Add(new Lines(room, offer.About, 34, Side.Centre, Theme.Soft));
        }

        static void Odds(Item.Name item)
        {
            PlayClick();
            CancelPopUp();
            GetRateInfoPopup(item);
        }
    }
}
