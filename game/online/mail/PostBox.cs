using static Single.Word.Label;

/// <summary>The mailbox. What was bought lies in it until it is unpacked, and needs no server; letters are the server's.</summary>
public partial class PostBox
{
    const int Presents = 0, Purchases = 1;

    public static void OpenPostBox()
    {
        var box = new Box(Parcels.Count > 0 ? Purchases : Presents);
        Popup.AppearPopup(box);
        PostManager.CheckPostBox(box.Show);
    }

    /// <summary>Whoever has bought something finds it here on his way out.</summary>
    public static void OpenProducts() { if (Parcels.Count > 0) OpenPostBox(); }

    /// <summary>Grants what mails and coupons hold, and says what to show.</summary>
    public static Popup.ItemInfo GetReward(Reward reward, int amount) => Gift.Of(reward, amount).Give();

    static List<Scene.Shop.ProductItem> Parcels => Data.shopProductList;
    static IReadOnlyList<PostManager.PostData> Letters => PostManager.postDataList;

    sealed class Box : Dialog
    {
        readonly Control page;
        readonly Segments menus;
        readonly Button all;
        Scroll? list;
        int letters;

        public Box(int menu) : base(Menu_PostBox, 1960, 1220)
        {
            Name = "PostBox";
            bool buys = Store.IsOpen || Parcels.Count > 0;
            menus = Add(new Segments(buys ? Room.CutTop(92, 26) with { W = 860 } : default, [Post_Present, Post_Product], menu, _ => Show(), 40) { Name = "Menus", Active = buys });
            all = Deeds(ClaimAll, TakeAll);
            page = Add(new Control { Name = "Page", Area = Room });
            Show();
        }

        /// <summary>What lies in the chosen tab.</summary>
        int Count => menus.On == Presents ? Letters.Count : Parcels.Count;

        protected override void Start() => Tick();

        /// <summary>Letters come, and run out, while it lies open.</summary>
        void Tick()
        {
            After(1, Tick);
            if (Letters.Count(letter => letter.ExpireTime > TimeManager.ServerTime) != letters) Show();
        }

        public void Show()
        {
            if (Destroyed) return; // the answer came too late
            PostManager.Drop(letter => letter.ExpireTime <= TimeManager.ServerTime);
            letters = Letters.Count;
            page.Clear();
            menus.SetDot(Presents, menus.On != Presents && Letters.Count > 0);
            menus.SetDot(Purchases, menus.On != Purchases && Parcels.Count > 0);
            all.Off(Post_Empty, Count == 0);
            if (Count == 0) page.Add(new Well(page.Inside)).Add(new Nothing(page.Inside, "Menu/PostBox", Post_Empty));
            else if (menus.On == Presents) List([.. Letters], Row);
            else List([.. Parcels.Select((one, i) => (one, i))], Row);
        }

        /// <summary>Laid anew it stays where it was; the other tab's is one of other things.</summary>
        void List<T>(T[] things, Func<T, Area, Card> row)
        {
            float at = list is Listing<T> ? list.Offset : 0;
            list = page.Add(new Listing<T>(() => things, row) { Area = page.Inside with { W = page.Width - 30 }, Tall = (page.Height - 3 * 18) / 4, Gap = 18 });
            if (at > 0) list.Offset = at;
        }

        Card Row(PostManager.PostData letter, Area area)
        {
            var left = letter.ExpireTime - TimeManager.ServerTime;
            return Row(area, Resource.GetSprite("Menu/PostBox"), letter.Title, left.TotalDays > 3650 ? Word.Sentence.RemainUnlimited : Word.GetRemainDays(left), left.TotalDays < 1,
                [.. letter.Items.Select(one => Gift.Of(one.Key, one.Value).Show())], $"Take{letter.Id}", () => Take([letter]));
        }

        Card Row((Scene.Shop.ProductItem Product, int Place) one, Area area) => Row(area, Scene.Shop.GetProductIcon(one.Product), Word.GetShopProductName(one.Product),
            Word.Sentence.RemainUnlimited, false, Scene.Shop.GetProductItem(one.Product), $"Take{one.Place}", () => Take(one.Product));

        static Card Row(Area area, Sprite? icon, string title, Words left, bool soon, IReadOnlyList<Popup.ItemInfo> items, string name, Action take)
        {
            var card = new Card(area, pad: 20);
            var room = card.Room;
            card.Add(new Picture { Sprite = icon, Area = room.CutLeft(room.H, 26) });
            card.Add(new Round(room.CutRight(104, 20).Inner(104, 104), Deed.Yes, "Sign/check") { Name = name, Tap = take });
            // of more than fit the next one peeps out
            var things = card.Add(new Scroll { Area = room.CutRight(748, 20), Across = true, Bleed = new(12, 8), Thumb = null });
            float wide = items.Count > 5 ? 124 : 140;
            for (int i = 0; i < items.Count; i++) things.Inner.Add(new ItemUI(new(i * (wide + 12), 0, wide, things.Height), items[i]));
            card.Add(new Caption(room.CutTop(room.H * .56f, 0), title, 42, Side.Left));
            card.Add(new Picture { Piece = "Sign/+clock", Alpha = .55f, Area = room.CutLeft(40, 12).Inner(40, 40) });
            card.Add(new Text(room, left, 34, ink: soon ? Theme.Bad : Theme.Soft));
            return card;
        }

        void Take(PostManager.PostData[] letters)
        {
            if (letters.Any(letter => letter.ExpireTime <= TimeManager.ServerTime))
            {
                Show();
                Popup.SystemPopUp(Word.GetSentence(Word.Sentence.Popup_ExpirePost), 3);
            }
            else if (letters.Length > 0) Open(letters.Any(letter => letter.Id == PostManager.Own), [.. letters.Select(letter => letter.Id).Where(id => id != PostManager.Own)]);
        }

        /// <summary>Whoever takes one after the other finds the next, where he was, when he has seen what was in it. Enter has closed that, and opens no others.</summary>
        void Next()
        {
            if (Count == 0) return;
            var next = new Box(menus.On) { Answer = null };
            Popup.AppearPopup(next);
            if (next.list is { } rows) rows.Offset = list!.Offset;
        }

        void Open(bool own, string[] far)
        {
            if (far.Length == 0) Scene.SceneUI.Got(.5f, [.. PostManager.TakeOwn()], Next);
            else Cloud.Claim(true, far, got =>
            {
                PostManager.Drop(letter => far.Contains(letter.Id));
                Show(); // one that he has opened elsewhere meanwhile brings nothing
                Scene.SceneUI.Got(.5f, own ? Popup.OrganizeItemUI([.. PostManager.TakeOwn(), .. got]) : got, Next);
            });
        }

        /// <summary>It leaves the list only when its goods are there.</summary>
        static Popup.ItemInfo[] Unpack(Scene.Shop.ProductItem product)
        {
            var got = Scene.Shop.GetProduct(product);
            Parcels.Remove(product);
            return got;
        }

        void Take(Scene.Shop.ProductItem product) { if (Parcels.Contains(product)) Bought(Unpack(product)); }

        void TakeAll()
        {
            if (menus.On == Presents) { Show(); Take([.. Letters]); }
            else Bought([.. Parcels.ToArray().Reverse().SelectMany(Unpack)]);
        }

        void Bought(Popup.ItemInfo[] got) => Scene.SceneUI.Got(.5f, Popup.OrganizeItemUI([.. got]), Next);
    }
}
