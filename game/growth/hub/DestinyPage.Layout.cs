namespace Scene;

public partial class Growth
{
    sealed partial class DestinyPage
    {
        const int Few = 24;

        Showcase? window;
        Control[] kinds = [];

        public override Item.Name[] Money => [Item.Name.OptionToken, Item.Name.LuckyCoin, Item.Name.EngraveStone, Item.Name.Dia];
        public override Popup.Hint[] Help =>
        [
            new("Item/EngraveStone", Word.Label.Engrave, Word.Label.Help_DestinyDis),
            new("Icon/DestinyFlower", Word.Name.Growth_Destiny, string.Format(Word.GetLabel(Word.Label.Help_DestinyRareDis), $"{destinyPerList[0]}%")),
            new("Item/OptionToken", Word.Label.Roll, Word.Label.Help_DestinyRollDis),
        ];

        public override void Lay(Control on, Area room)
        {
            LayEngraver(on, room.CutLeft(900, 48));
            LaySets(on, room.CutTop(84, 20), Word.Name.Growth_Destiny);
            kinds = [.. room.CutTop(370, 30).Grid(2, 2, 18, 18).Select((cell, kind) => LayKind(on, cell, kind))];
            LaySlots(on.Add(new Well(room, 32)));
        }

        void LayEngraver(Control on, Area room)
        {
            window = on.Add(new Showcase(room.CutTop(room.H - 276, 26), "ContentsBoss", 8, "#ffe09a", "Destiny"));
            window.Figure.SetIdleAnimation("Idle", 1);
            var engrave = on.Add(new Button(room.CutBottom(140, 16), Deed.Yes, Word.Label.Engrave, em: 56) { Name = "Engrave", Tap = Button_GoDestiny });
            var cost = on.Add(new CostPanel(room, 42, Side.Centre));
            cost.SetItemIcon(Item.Name.EngraveStone);
            Hub.Live(() =>
            {
                bool full = Data.DestinyLevel >= Logic.MaxDestinyCount;
                cost.Active = !full;
                cost.CheckItemCostText(Item.Name.EngraveStone, 1);
                engrave.Off(full ? Word.Sentence.Popup_NoFurther : Word.GetLack(Item.Name.EngraveStone), !IsDestinyReady);
                engrave.IsDot = IsDestinyReady;
            });
        }

        static readonly Looks rare = new("card-ready");

        CardButton LayKind(Control on, Area area, int kind)
        {
            var card = on.Add(new CardButton(area, pad: 22) { Name = $"Sign{kind}", Tap = () => { Click(); DestinyInfoPopup(kind); } });
            if (OptionHolder.Destiny.IsHigh(new(kind, 0))) card.Looks = rare;
            var room = card.Room;
            card.Add(new Picture { Sprite = GetDestinyUI(kind).icon, Area = room.CutLeft(room.H, 22) });
            var level = card.Add(new Text(room.CutTop(room.H * .46f, 0), "", 44, loud: true));
            var gain = card.Add(new Gain(room, Word.GetStatName(destinyStatNameList[kind]), em: 34));
            gain.Value.Ink = Theme.Good;
            Hub.Live(() =>
            {
                int now = GetDestinyLevel(Set, kind);
                level.Text = LevelOf(kind, now);
                gain.Set(ValueAt(kind, now));
            });
            return card;
        }

        /// <summary>The first ones are large; when there are more, all have to move together.</summary>
        void LaySlots(Well well)
        {
            ItemUI[] slots = [];
            Hub.Live(() =>
            {
                int count = Data.DestinyLevel <= Few ? Few : Logic.MaxDestinyCount;
                if (slots.Length != count)
                {
                    well.Clear();
                    slots = [.. well.Room.Cells(count, 18, 18).Select((cell, slot) => LaySlot(well, cell.Square, slot))];
                }
                for (int slot = 0; slot < count; slot++)
                {
                    slots[slot].Active = slot < Data.DestinyLevel;
                    if (slots[slot].Active) slots[slot].SetInfo(GetDestinyUI(Data.DestinyIndexList[Set][slot]));
                }
            });
        }

        ItemUI LaySlot(Well well, Area area, int slot)
        {
            well.Add(new Picture { Piece = "card-done", Area = area.In(4) });
            return well.Add(new ItemUI(area) { Name = $"Engraved{slot}", Tap = () => Hub.Button_OptionPopup(Set, slot) });
        }
    }
}
