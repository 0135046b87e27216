/// <summary>Everything one owns, and beside it what the chosen thing is, holds and does.</summary>
sealed class Bag : Dialog
{
    const int Columns = 5;

    readonly Listing<Goods> list;
    readonly Control about;
    readonly Area room;
    Goods[] sorted = Inventory.Sorted;
    Goods chosen;
    Action? follow;

    public Bag(Goods chosen) : base(Word.Label.Menu_Bag, 2060, 1200)
    {
        (Name, this.chosen) = ("BagPanel", chosen);
        room = Room;
        var well = Add(new Well(room.CutLeft(1130, 50), 20));
        var inside = well.Room;
        inside.CutRight(34, 0);
        float size = (inside.W - (Columns - 1) * 24) / Columns;
        list = well.Add(new Listing<Goods>(() => sorted, (item, cell) => new Slot(this, item, cell))
        {
            Name = "Items", Area = inside, Columns = Columns, Tall = size, Gap = 24, Bleed = new(24, 24),
        });
        about = Add(new Control { Name = "About", Area = room });
        Choose(chosen == Goods.None ? sorted.FirstOrDefault(Inventory.DotCheck, sorted.FirstOrDefault(Goods.None)) : chosen);
        if (chosen == Goods.None) Answer = null; // nobody has asked for it: Enter must not use it up
    }

    /// <summary>It stays while coins rain in the fight: else nobody could press it.</summary>
    sealed class Slot : ItemUI
    {
        readonly Bag bag;
        readonly Goods item;

        public Slot(Bag bag, Goods item, Area cell) : base(cell, Popup.GetItemUI(item, 0, Popup.Frame.Item))
        {
            (Name, this.bag, this.item) = ($"{item}", bag, item);
            Tap = () =>
            {
                Sound.PlayUI(Sound.UI.UI_Click);
                bag.Choose(item);
            };
            Show();
        }

        public void Show()
        {
            SetCount(Item.GetItemCount(item));
            (IsSelect, IsDot) = (item == bag.chosen, Inventory.DotCheck(item));
        }
    }

    void Choose(Goods item)
    {
        chosen = item;
        about.Clear();
        follow = null;
        Answer = null;
        if (Data.itemDictionary.ContainsKey(item))
        {
            Item.ViewItem(item);
            Tell(item);
        }
        else
        {
            var none = about.Add(new Nothing(about.Inside, "Menu/Bag", Word.Label.Bag_Empty));
            follow = () => none.Active = sorted.Length == 0;
        }
        Show();
    }

    /// <summary>Something was won or used, or a second has gone.</summary>
    public void Show()
    {
        sorted = Inventory.Sorted;
        if (chosen != Goods.None && !Data.itemDictionary.ContainsKey(chosen))
        {
            // the next level's box lay in the last one
            Choose(Inventory.ReadyBox() is not Goods.None and var next ? next : sorted.FirstOrDefault(Goods.None));
            Answer = null; // Enter has used up the last of it, and must not go on with another thing
            return;
        }
        foreach (var slot in list.Inner.Children) ((Slot)slot).Show();
        follow?.Invoke();
    }

    void Tell(Goods item)
    {
        var inside = about.Inside;
        about.Add(new Glow(inside.MidX, 150, 240, "#ffd25e", .5f));
        about.Add(new Picture { Sprite = Resource.GetItemIcon(item), Area = inside.CutTop(300, 20).Inner(290, 290) });
        about.Add(new Caption(inside.CutTop(74, 4), Word.GetItemName(item), 54));
        var owned = about.Add(new Text(inside.CutTop(50, 24), "", 36, Side.Centre, Theme.Soft));

        var deeds = inside.CutBottom(136, 20);
        bool many = Item.ItemDictionary[item].itemType == Item.Type.Consumable_Multi, one = Item.ItemDictionary[item].itemType == Item.Type.Consumable_One;
        var use = one || many ? about.Add(new Button(many ? deeds.Columns(2, 20)[0] : deeds, many ? Deed.No : Deed.Yes, Word.Name.Use)
        {
            Name = "Use", Tap = () => Inventory.ConsumeItem(item, 1),
        }) : null;
        var all = many ? about.Add(new Button(deeds.Columns(2, 20)[1], Deed.Yes, Word.Label.UseAll)
        {
            Name = "UseAll", Tap = () => Inventory.ConsumeItem(item, (int)Math.Min(Item.GetItemCount(item), int.MaxValue)),
        }) : null;
        var go = Inventory.Way(item) is { } way ? about.Add(new Button(deeds, Deed.No, Word.Label.Go) { Name = "Go", Tap = way }) : null;
        var buy = Item.IsTimeLimit(item) && Item.SpecialDictionary.TryGetValue(item, out var special) && Store.IsOpen
            ? about.Add(new Button(deeds, Deed.Yes, Word.Name.Buy) { Name = "Buy", Tap = () => Popup.BuyPopup(special.product, null) }) : null;
        Answer = all ?? use ?? go ?? buy;

        if (Item.IsRateInfo(item))
            about.Add(new Button(inside.CutBottom(100, 20), Deed.Plain, Word.Label.Odds, "Sign/help") { Name = "Odds", Tap = () => Popup.GetRateInfoPopup(item) });
        var need = about.Add(new Card(inside.CutBottom(110, 20), "card-ready") { Name = "Need" });
        var line = need.Room;
        need.Add(new Picture { Piece = "Sign/+clock", Alpha = .6f, Area = line.CutLeft(line.H, 20) });
        var waits = need.Add(new Caption(line, "", 38, Side.Left));
        var content = Inventory.Content(item).Select(gift => gift.Show()).ToArray();
        if (content.Length > 0)
            foreach (var (cell, thing) in inside.CutTop(150, 10).Squares(content.Length, 14).Zip(content)) about.Add(new ItemUI(cell, thing));
        else about.Add(new Lines(inside, Word.GetItemDis(item), 38, Side.Centre));

        follow = () =>
        {
            owned.Text = Word.GetHaveCountDis(item, Item.GetItemCount(item));
            waits.Text = buy != null ? Word.GetWaitProductTime(Item.GetRemainTime(item)) : Inventory.ItemNeedText(item);
            need.Active = waits.Text != "";
            foreach (var button in (Button?[])[use, all]) button?.Off(waits.Text, !Inventory.ItemNeedCheck(item));
            if ((all ?? use) is { } best) best.IsDot = Inventory.DotCheck(item);
        };
    }
}
