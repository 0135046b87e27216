using static Single.Word.Label;

namespace Scene;

public partial class SummonInfo
{
    /// <summary>Before and after, side by side.</summary>
    static DragonCard[] LayPair(Dialog window, Area room)
    {
        window.Add(new Picture { Piece = "Sign/+arrow", Alpha = .5f, Area = room.Inner(84, 84) });
        return [.. room.Columns(2, 90).Select((half, i) => window.Add(new DragonCard(half, selectIndex, next: i == 1)))];
    }

    /// <summary>What it takes, and how much of it is there.</summary>
    void LayCost(Dialog window, Area area, Popup.ItemInfo thing, Func<double> have, Func<double> needed)
    {
        window.Add(new ItemUI(area.CutLeft(area.H, 16), thing));
        var text = window.Add(new Text(area, "", 44, loud: true));
        Live(window, () => text.Text = Word.GetEnough(have(), needed()));
    }

    static Popup.ItemInfo Copy => Popup.GetSummonUI(selectIndex, -1, -1, false, false);
    static double Spare => Math.Max(0, GetCount(selectIndex));

    /// <summary>As many stars at once as there are copies for.</summary>
    sealed class GradeWindow : Dialog
    {
        public GradeWindow(SummonInfo screen) : base(GradeUp, 2100, Most)
        {
            Name = "Grade";
            var foot = Room.CutBottom(140, 24);
            var yes = Add(new Button(foot.CutRight(620, 30), Deed.Yes, GradeUp, "Sign/up", 54) { Name = "Yes", Tap = screen.Button_Upgrade });
            Answer = yes;
            screen.LayCost(this, foot.CutLeft(480, 30), Copy, () => Spare, () => Math.Max(0, GetUpgradeCount(selectIndex, screen.upgradeLevel)));
            var steps = foot.Inner(300, 112);
            var less = Add(new Round(steps.CutLeft(112, 0), Deed.No, "Sign/minus") { Name = "Less", Tap = () => screen.Button_AddUpgradeLevel(-1) });
            var more = Add(new Round(steps.CutRight(112, 0), Deed.No, "Sign/plus") { Name = "More", Tap = () => screen.Button_AddUpgradeLevel(1) });
            var cards = LayPair(this, Room);
            screen.Live(this, () =>
            {
                int level = screen.upgradeLevel;
                cards[0].Show(Own.level, false);
                cards[1].Show(level, false);
                less.Active = Own.level < level - 1;
                more.Active = level < Logic.GetMaxSummonLevel(selectIndex);
                yes.Off(Word.Sentence.Popup_NoSummon, !IsUpgradeEnable(selectIndex, level));
            });
        }
    }

    sealed class LimitWindow : Dialog
    {
        public LimitWindow(SummonInfo screen) : base(Word.Name.Contents_SummonLimit, 2100, Most)
        {
            Name = "Limit";
            var kind = Logic.GetSummonInfo(selectIndex)!;
            int last = Logic.GetMaxSummonLevel(selectIndex);
            var foot = Room.CutBottom(140, 24);
            var yes = Add(new Button(foot.CutRight(620, 30), Deed.Yes, LimitUp, "Menu/StarBreak", 54) { Name = "Yes", Tap = screen.Button_LimitBreakSummon });
            Answer = yes;
            var costs = foot.Columns(2, 30);
            screen.LayCost(this, costs[0], Copy, () => Spare, () => LimitBreakSummonCost);
            screen.LayCost(this, costs[1], Splinter, () => Splinters, () => kind.needBreakStone);

            var gain = Word.GetSplitDis(kind.isLimitBreakAtk ? Word.Sentence.SummonLimitAtkDis : Word.Sentence.SummonLimitHpDis, kind.isLimitBreakPoint);
            Add(new Text(Room.CutBottom(56, 18), gain, 38, Side.Centre, Theme.Good, loud: true));
            if (Own.level < last) Add(new Text(Room.CutBottom(56, 4), Word.Sentence.Popup_NeedSummonMaxLevel, 38, Side.Centre, Theme.Bad, loud: true));
            var cards = LayPair(this, Room);
            cards[0].Show(last, false);
            cards[1].Show(last, true);
            screen.Live(this, () => yes.Off(Own.level < last ? Word.Sentence.Popup_NeedSummonMaxLevel
                : Spare < LimitBreakSummonCost ? Word.Sentence.Popup_NoSummon : Word.GetLack(Goods.BreakStone), !IsLimitBreakEnable(selectIndex)));
        }
    }

    static Popup.ItemInfo Splinter => Popup.GetItemUI(Goods.BreakStone, -1, Popup.Frame.Item);
    static double Splinters => Math.Floor(Item.GetItemCount(Goods.BreakStone));

    /// <summary>What copies are good for that nobody needs any more.</summary>
    sealed class SpareWindow : Dialog
    {
        readonly SummonInfo screen;

        public SpareWindow(SummonInfo screen) : base(Summon_Spare, 1640, 1100)
        {
            (Name, this.screen) = ("Spares", screen);
            var rows = Room.Rows(2, 34);
            LayTrade(rows[0], Copy, () => Spare, 1, Splinter, GetRemoveStone(selectIndex), Word.Sentence.Popup_NoSummon,
                place => new(place, Deed.Warn, Exchange, em: 46) { Name = "Break", Tap = screen.Button_RemoveSummon });
            LayTrade(rows[1], Splinter, () => Splinters, ExchangeTicketCost, Popup.GetItemUI(Goods.SummonChoiceTicket, -1, Popup.Frame.Item), 1, Word.GetLack(Goods.BreakStone),
                place => new(place, Deed.Yes, Exchange, em: 46) { Name = "Trade", Tap = screen.Button_ExchangeSummon });
        }

        void LayTrade(Area area, Popup.ItemInfo gives, Func<double> have, int needed, Popup.ItemInfo gets, int count, Words lacks, Func<Area, Button> make)
        {
            var card = Add(new Card(area, pad: 30));
            var room = card.Room;
            var deed = card.Add(make(room.CutRight(430, 30).Inner(430, 130)));
            var cells = room.Columns(3, 10);
            card.Add(new Picture { Piece = "Sign/+arrow", Alpha = .5f, Area = cells[1].Inner(90, 90).Moved(0, -30) });
            var price = card.Add(new Text(cells[0].CutBottom(56, 6), "", 40, Side.Centre, loud: true));
            card.Add(new ItemUI(cells[0], gives));
            card.Add(new Text(cells[2].CutBottom(56, 6), $"{count}", 40, Side.Centre, loud: true));
            card.Add(new ItemUI(cells[2], gets));
            screen.Live(this, () =>
            {
                price.Text = Word.GetEnough(have(), needed);
                deed.Off(lacks, have() < needed);
            });
        }
    }

    /// <summary>How many copies go.</summary>
    sealed class RemoveWindow : Dialog
    {
        public RemoveWindow(Action<int> remove) : base(Summon_Spare, 1760, 640)
        {
            (Name, Danger) = ("Remove", true);
            int count = 1, each = GetRemoveStone(selectIndex), most = GetCount(selectIndex);
            Deeds(Exchange, () => remove(count), Word.Name.Cancel);
            Add(new ItemUI(Room.CutLeft(Room.H, 44), Splinter));
            var top = Room.CutTop(120, 20);
            var copies = Add(new Text(top.CutRight(420, 20), "", 60, Side.Right, Theme.Soft, loud: true));
            var stones = Add(new Text(top, "", 88, ink: Theme.Price, loud: true) { Name = "Stones" });
            Add(new Amount(Room.Inner(Room.W, 100), 1, most, 1, Show) { Name = "Amount" });
            Show(1);

            void Show(float value)
            {
                count = (int)value;
                (copies.Text, stones.Text) = ($"{count} / {most}", Tool.NumberToString((long)each * count));
            }
        }
    }
}
