using Single;
using Single.Manager;
using static Single.Word.Label;

/// <summary>The mailbox. What was bought lies in it until it is unpacked, and needs no server.</summary>
public partial class PostBox
{
    public static void OpenPostBox() => Popup.AppearPopup(new Box(Data.shopProductList.Count > 0 ? 1 : 0));

    sealed class Box : Dialog
    {
        readonly Control page;
        readonly Segments menus;
        readonly Button all;

        public Box(int menu) : base(Menu_PostBox, 1960, 1220)
        {
            Name = "PostBox";
            menus = Add(new Segments(Room.CutTop(92, 26) with { W = 860 }, [Post_Present, Post_Product], menu, _ => Show(), 40) { Name = "Menus" });
            all = Deeds(ClaimAll, TakeAll);
            page = Add(new Control { Name = "Page", Area = Room });
            Show();
        }

        static List<Scene.Shop.ProductItem> Parcels => Data.shopProductList;

        void Show()
        {
            page.Clear();
            bool parcels = menus.On == 1, some = parcels && Parcels.Count > 0;
            menus.SetDot(1, !parcels && Parcels.Count > 0);
            all.Off(Post_Empty, !some);
            if (some) page.Add(new Listing<(Scene.Shop.ProductItem Product, int Place)>(() => [.. Parcels.Select((one, i) => (one, i))], Row) { Area = page.Inside with { W = page.Width - 30 }, Tall = 190, Gap = 18 });
            else
            {
                var well = page.Add(new Well(page.Inside));
                well.Add(new Picture { Piece = "Menu/PostBox", Alpha = .55f, Area = well.Inside.Inner(330, 330).Moved(0, -70) });
                well.Add(new Text(well.Inside.Inner(well.Width, 80).Moved(0, 170), Post_Empty, 50, Side.Centre, Theme.Soft, loud: true));
            }
        }

        Card Row((Scene.Shop.ProductItem Product, int Place) one, Area area)
        {
            var card = new Card(area, pad: 20);
            var room = card.Room;
            card.Add(new Picture { Sprite = Scene.Shop.GetProductIcon(one.Product), Area = room.CutLeft(room.H, 26) });
            card.Add(new Round(room.CutRight(104, 20).Inner(104, 104), Deed.Yes, "Sign/check") { Name = $"Take{one.Place}", Tap = () => Take(one.Product) });
            var items = Scene.Shop.GetProductItem(one.Product);
            foreach (var (cell, item) in room.CutRight(748, 20).Columns(5, 12).Zip(items)) card.Add(new ItemUI(cell, item));
            card.Add(new Caption(room.CutTop(room.H * .56f, 0), Word.GetShopProductName(one.Product), 42, Side.Left));
            card.Add(new Text(room, Word.Sentence.RemainUnlimited, 34, ink: Theme.Soft));
            return card;
        }

        /// <summary>It leaves the list only when its goods are there.</summary>
        static Popup.ItemInfo[] Unpack(Scene.Shop.ProductItem product)
        {
            var got = Scene.Shop.GetProduct(product);
            Parcels.Remove(product);
            return got;
        }

        void Take(Scene.Shop.ProductItem product) { if (Parcels.Contains(product)) Given(Unpack(product)); }
        void TakeAll() => Given([.. Parcels.ToArray().Reverse().SelectMany(Unpack)]);

        void Given(Popup.ItemInfo[] got)
        {
            if (got.Length == 0) return;
            Data.SetReservationData(Data.DataSet.Shop, 0);
            Logic.UpdateLogic();
            Cloud.SetSaveTime(.5f);
            Load.UpdateLastScene();
            Popup.GetItemPopUp(null, Popup.OrganizeItemUI([.. got]));
        }
    }
}
