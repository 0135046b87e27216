namespace Scene;

public partial class Growth
{
    sealed partial class OptionDialog
    {
        readonly Control body;
        Offer? old, fresh;

        void LayBody() => hub.Fill(body, () =>
        {
            var room = body.Inside;
            LayKinds(room.CutLeft(960, 44));
            if (isChoosing) LayChoice(room); else LayRoll(room);
        });

        /// <summary>What can come, and how often; or what can be had for coins.</summary>
        void LayKinds(Area room)
        {
            body.Add(new Text(room.CutTop(56, 12), isChoosing ? Word.Label.Choose : Word.Label.Option_List, 42, loud: true));
            var rates = holder.Rates;
            foreach (var (row, kind) in room.Rows(rates.Length, 10).Select((row, i) => (row, i)))
            {
                var tiers = holder.Tiers(set, place, kind);
                string best = Word.GetStatValue(tiers[^1]);
                bool high = holder.IsHigh(new(kind, 0));
                Control card;
                Area inside;
                if (isChoosing)
                {
                    var button = body.Add(new CardButton(row, pad: 0) { Name = $"Kind{kind}", Tap = () => { Growth.Click(); chosen = kind; hub.UpdateScene(); } });
                    var dot = button.Add(new Dot(row.W - 12, 8));
                    hub.Live(() => (button.Chosen, dot.Active) = (chosen == kind, chosen < 0 && high && CallsCoins(holder, set, place)));
                    (card, inside) = (button, button.Inside.In(28, 8));
                    card.Add(new Text(inside.CutRight(200, 20), best, 42, Side.Right, high ? Theme.Price : Theme.Ink, loud: true));
                }
                else
                {
                    card = body.Add(new Card(row, high ? "card-ready" : "card", 0));
                    inside = card.Inside.In(28, 8);
                    card.Add(new Text(inside.CutRight(110, 20), $"{Tool.NumberToString((float)rates[kind], -1)}%", 38, Side.Right, Theme.Soft, loud: true));
                    string range = tiers.Length > 1 ? $"{Word.GetStatValue(tiers[0])} – {best[1..]}" : best;
                    card.Add(new Text(inside.CutRight(270, 20), range[1..], 34, Side.Right, high ? Theme.Price : Theme.Ink, loud: true));
                }
                if (holder.Icons.Length > 0) card.Add(new Picture { Sprite = Resource.GetIcon(holder.Icons[kind]), Area = inside.CutLeft(100, 20).Square });
                card.Add(new Caption(inside, Word.GetStatName(holder.NameOf(kind)), 36, Side.Left));
            }
        }

        void LayRoll(Area room)
        {
            var deeds = room.CutBottom(150, 30).Columns(2, 22);
            var keep = body.Add(new Button(deeds[0], Deed.Yes, " ", "", 46, Word.Label.TakeThis) { Name = "Keep", Tap = Button_ConfirmOption });
            var choose = body.Add(new Button(deeds[0], Deed.No, " ", "Item/LuckyCoin", 46, Word.Label.Choose) { Name = "Choose", Tap = () => Choose(true) });
            var roll = body.Add(new Button(deeds[1], Deed.No, " ", "Item/OptionToken", 46, Word.Label.Roll) { Name = "Roll", Tap = Button_ChangeOption });
            LayOffers(room);
            hub.Live(() =>
            {
                bool waits = !Drawn.IsNone;
                (keep.Active, choose.Active) = (waits, !waits);
                // it stands below the old one, whichever is chosen
                if (waits) keep.Text = $"{Word.GetLabel(takesNew ? Word.Label.Option_New : Word.Label.Option_Now)} {Word.GetStatValue(holder.Stat(set, place, takesNew ? Drawn : Old))}";
                Answer = waits ? keep : Old.IsNone ? roll : null;
                (roll.IsDot, choose.IsDot) = (!waits && CallsDice(holder, set, place), CallsCoins(holder, set, place));
                Price(roll, Item.Name.OptionToken, holder.RollCost(place));
                Price(choose, Item.Name.LuckyCoin, holder.ChoiceCost(place));
                old!.Show(holder, set, place, Old, waits, waits && !takesNew);
                old.IsDot = waits && takesNew && holder.IsBetter(Old, Drawn);
                fresh!.Show(holder, set, place, Drawn, waits, waits && takesNew);
            });
        }

        void LayOffers(Area room)
        {
            var two = room.Columns(2, 24);
            old = body.Add(new Offer(two[0], Word.Label.Option_Now) { Name = "Now", Tap = () => Take(false) });
            fresh = body.Add(new Offer(two[1], Word.Label.Option_New) { Name = "New", Tap = () => Take(true) });
        }

        static void Price(Button deed, Item.Name item, double cost)
        {
            deed.Text = Word.GetEnough(item, cost);
            deed.Off(Word.GetLack(item), !Item.IsOrMore(item, cost));
        }

        void LayChoice(Area room)
        {
            var take = body.Add(new Button(room.CutBottom(150, 30), Deed.Yes, " ", "Item/LuckyCoin", 46, Word.Label.TakeThis) { Name = "Take", Tap = Button_ConfirmSelectOption });
            LayOffers(room);
            hub.Live(() =>
            {
                Price(take, Item.Name.LuckyCoin, holder.ChoiceCost(place));
                if (chosen < 0) take.Off(Word.GetWordDis(Word.Info.Item_LuckyCoin));
                else if (IsThere) take.Off(Word.Sentence.Popup_NoFurther);
                take.IsDot = take.Enabled && CallsCoins(holder, set, place);
                old!.Show(holder, set, place, Old, false, false);
                fresh!.Show(holder, set, place, chosen < 0 ? Option.None : holder.Best(set, place, chosen), false, chosen >= 0);
            });
            Answer = take;
        }

        void Take(bool isNew)
        {
            if (Drawn.IsNone) return;
            Growth.Click();
            takesNew = isNew;
            hub.UpdateScene();
        }

        void Reveal(Offer side, bool high)
        {
            side.Punch(high ? .08f : .04f, .25);
            side.Shine(high);
        }

        /// <summary>One of the two options between which the player decides.</summary>
        sealed class Offer : CardButton
        {
            readonly Caption name;
            readonly Text value;
            readonly Picture tick, icon;
            readonly Glow light;
            readonly Dot dot;

            public Offer(Area area, Words title) : base(area, pad: 30)
            {
                var room = Room;
                light = Add(new Glow(area.W / 2, area.H / 2, area.W * .6f, "#ffd25e", 0));
                Add(new Text(room.CutTop(56, 20), title, 38, Side.Centre, Theme.Soft, loud: true));
                tick = Add(new Picture { Area = room.CutBottom(70, 10).Inner(60, 60) });
                tick.Add(new Picture { Name = "Tick", Piece = "Sign/+check", Area = new(3, 0, 56, 56) });
                icon = Add(new Picture { Area = new Area(room.X, room.Y, room.W, 190).Square });
                var middle = room.Inner(room.W, 300);
                value = Add(new Text(middle.CutBottom(120, 10), "", 92, Side.Centre, loud: true));
                name = Add(new Caption(middle, "", 46));
                dot = Add(new Dot(area.W - 12, 8) { Active = false });
            }

            /// <summary>The player would throw the better one away.</summary>
            public bool IsDot { set => dot.Active = value; }
            protected override bool Gives => false;

            public void Show(OptionHolder holder, int set, int place, Option option, bool decides, bool taken)
            {
                bool high = holder.IsHigh(option);
                name.Text = option.IsNone ? "–" : Word.GetStatName(holder.NameOf(option.Kind));
                icon.Active = !option.IsNone && holder.Icons.Length > 0;
                if (icon.Active) icon.Sprite = Resource.GetIcon(holder.Icons[option.Kind]);
                (value.Text, value.Ink) = (option.IsNone ? "" : Word.GetStatValue(holder.Stat(set, place, option)), high ? Theme.Price : Theme.Ink);
                (tick.Active, tick.Piece, tick.Find<Picture>("Tick")!.Active) = (decides, taken ? "field-focus" : "field", taken);
                Chosen = taken;
                if (!high) light.Alpha = 0;
            }

            public void Shine(bool high) { if (high) light.FadeTo(.8f, .3); }
        }
    }
}
