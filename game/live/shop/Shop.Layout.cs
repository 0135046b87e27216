using static Single.Word.Label;

namespace Scene;

public partial class Shop
{
    static readonly string[] icons = ["Menu/Star", "Menu/Event", "Menu/Mage", "Item/Dia", "Menu/Bag", "Item/Coin", "Item/BlackCoin"];
    static readonly (Ink Top, Ink Bottom)[] grounds =
        [("#ffd27a", "#ff8f5a"), ("#b8a0ff", "#6a5ae0"), ("#a8f0b0", "#3fa87a"), ("#8fe0ff", "#4a86e8"), ("#ffb0c8", "#e0508a"), ("#d8b0ff", "#8a46d8"), ("#ffe08a", "#f0902a")];

    Control? shelf;
    string laid = "";

    protected override void Lay(Control on, Area room)
    {
        on.Add(new Head(Menu_Shop, Button_CloseScene));
        var mail = on.Add(new Round(new(1530, 26, 100, 100), Deed.No, "Menu/PostBox") { Name = "Mail", Tap = Button_GoPostBox });
        mail.Add(new RedDot(RedDot.Type.PostBox, 88, 12));
        var side = room.CutLeft(336, 0);
        var notice = on.Add(new White(room.CutBottom(44, 16), "", 30, Side.Centre, Theme.Faint, thick: .1f));
        shelf = on.Add(new Sheet(room, 36) { Name = "Shelf" });
        Menu[] shelves = [.. Enum.GetValues<Menu>().Where(HasOffers)];
        Tab[] all = [.. shelves.Select(menu => new Tab(icons[(int)menu], Word.GetShopMenuName(menu)))];
        var tabs = on.Add(new Tabs(side.In(0, 6), all, Array.IndexOf(shelves, ShopMenu), i => Button_ShopMenu(shelves[i]), 128, 20) { Name = "Tabs" });
        Live(() =>
        {
            foreach (var (menu, dot) in dots) tabs.SetDot(Array.IndexOf(shelves, menu), ShopMenu != menu && RedDot.RedDotCheck(dot));
            notice.Text = ShopMenu switch
            {
                Menu.Black => Word.GetLabel(Shop_PlumDis),
                not Menu.Coin when Store.IsOpen => Word.GetLabel(Shop_PostDis),
                _ => "", // what coins buy is there at once
            };
        });
        LayShelf();
    }

    /// <summary>Seven: the first one is the great offer. Else all are alike.</summary>
    void LayShelf() => Fill(shelf!, () =>
    {
        laid = Stock;
        var room = ((Sheet)shelf!).Room;
        var offers = On(ShopMenu);
        Area[] cells = offers.Length switch
        {
            1 => [room.Inner(room.W * .44f, room.H)],
            7 => [room.CutLeft(room.W * .28f, 24), .. room.Grid(3, 2, 24, 24)],
            > 6 => room.Grid(Math.Max(5, (offers.Length + 1) / 2), 2, 20, 24),
            > 4 => room.Grid(3, 2, 24, 24),
            _ when room.W < room.H * 1.4f => room.Grid(2, 2, 24, 24),
            _ => room.Columns(offers.Length, 24),
        };
        foreach (var (i, (offer, cell)) in offers.Zip(cells).Index())
            shelf.Add(new Parcel(cell, offer, grounds[i % grounds.Length], BuyComplete));
    });

    /// <summary>What it is, what lies in it, how often, how much. Yellow takes money, blue what one owns.</summary>
    internal sealed class Parcel : Card
    {
        public Parcel(Area area, Offer offer, (Ink Top, Ink Bottom) ground, Action bought) : base(area, pad: 16)
        {
            Name = $"{offer}";
            bool sold = offer.IsSold, tall = area.H > 700;
            if (sold) Piece = "card-done";
            var room = Room;
            var deed = room.CutBottom(tall ? 116 : 96, 10);
            Add(new Text(room.CutBottom(34, 10), offer.Limit, 28, Side.Centre, Theme.Soft));
            var row = room.CutBottom(tall ? 108 : 106, 10);
            Add(new Caption(room.CutBottom(tall ? 64 : 48, 10), offer.Title, tall ? 50 : 38, ink: sold ? Theme.Soft : Theme.Ink));

            var view = Add(new Control { Area = room, Clips = true });
            view.Add(new Fill { Size = room.Size, Ink = ground.Top, Below = ground.Bottom });
            view.Add(new Rays(room.W / 2, room.H / 2 + 20, room.W * .8f, "#ffffff", .3f));
            float size = MathF.Min(room.W * .84f, room.H * 1.5f);
            if (!offer.Icon.Name.StartsWith("Store/")) size = MathF.Min(size, room.H * .86f); // parcels are drawn small, with things around them
            if (Tool.TryToEnum<Mage.Skin>($"{offer}", out var skin))
                view.Add(new Controller.SkeletonControllerUI("Mage", Logic.GetCostumeInfo(skin).ID) { Area = new(room.W / 2 - 10, room.H - 14, 0, 0), Zoom = MathF.Min(room.H / 300, room.W / 250), Stands = true }).SetLoopAnimation("Idle", 1);
            else view.Add(new Picture { Sprite = Resource.GetLarge(offer.Icon.Name), Area = view.Inside.Inner(size, size) });
            if (sold) view.Add(new Fill { Size = room.Size, Ink = new(0xf0, 0xdf, 0xd2, 158) });

            var items = offer.Content;
            foreach (var (place, item) in row.Squares(Math.Max(items.Length, 1), 10).Zip(items)) Add(new ItemUI(place, item) { IsDone = sold });
            var buy = Add(new Button(deed, offer is Product ? Deed.Yes : Deed.No, sold ? Shop_SoldOut : offer.Price, sold ? "Sign/check" : "", tall ? 48 : 40)
            {
                Name = "Buy", Tap = () => Popup.BuyPopup(offer, bought),
            });
            bool poor = !sold && offer.IsTooDear;
            buy.Off(Shop_SoldOut, sold || poor);
            if (poor) buy.Refuse = buy.Tap; // he may read what he saves for
            buy.IsDot = offer.Calls;
        }
    }
}
