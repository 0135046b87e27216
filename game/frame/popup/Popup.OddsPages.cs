namespace Single;

/// <summary>How chances look: a card for each thing, the rarest ones shine.</summary>
public partial class Popup
{
    const float OddWide = 375, OddTall = 293, OddGap = 20;

    sealed class OddCard : Card
    {
        const double Rare = .2;

        public OddCard(Area area, in Odd odd, bool chosen = false) : base(area, odd.Chance is > 0 and <= Rare ? "card-ready" : "card", 20)
        {
            var room = Room;
            Add(new ItemUI(room.CutLeft(MathF.Min(room.H, 170), 20), odd.Thing) { IsSelect = chosen });
            var ink = odd.Chance <= 0 ? Theme.Hint : odd.Chance <= Rare ? Theme.Price : Theme.Ink;
            Add(new Text(room, string.Format(odd.Format, odd.Chance), 48, Side.Right, ink, true));
        }
    }

    sealed class OddsPages : Window
    {
        readonly Odd[][] pages;
        readonly Area field;
        readonly Round? previous, next;
        readonly Text? head;
        readonly Control cards;
        int page;

        static int Columns(Odd[][] pages) =>
            pages.Max(p => p.Length) switch { <= 4 and var few => Math.Max(2, few), <= 8 => 4, _ => 5 };
        static int Rows(Odd[][] pages) => Math.Min(3, (pages.Max(p => p.Length) + Columns(pages) - 1) / Columns(pages));
        static float Wide(Odd[][] pages) => MathF.Max(1100, Columns(pages) * (OddWide + OddGap) - OddGap + 144);
        static float Head(string title, Odd[][] pages) => title != "" || pages.Length > 1 ? 134 : 0;

        public OddsPages(string title, Odd[][] pages, int page = 0) :
            base("Odds", Word.Label.Odds, Wide(pages), 112 + 64 + Head(title, pages) + Rows(pages) * (OddTall + OddGap) - OddGap, closes: true)
        {
            this.pages = pages;
            field = Room;
            if (Head(title, pages) > 0)
            {
                var strip = field.CutTop(104, 30).Inner(MathF.Min(Room.W, pages.Length > 1 ? 760 : 1400), 104);
                if (pages.Length > 1)
                {
                    previous = Add(new Round(strip.CutLeft(104), Deed.No, "Sign/prev") { Name = "Previous" });
                    next = Add(new Round(strip.CutRight(104), Deed.No, "Sign/next") { Name = "Next" });
                    (previous.Tap, next.Tap) = (() => Button_AddEquipInfoLevel(-1), () => Button_AddEquipInfoLevel(1));
                }
                head = Add(new Text(strip, title, 62, Side.Centre, loud: true) { Name = "Head" });
            }
            cards = Add(new Control { Name = "Cards", Size = Size });
            Leaf(Math.Clamp(page, 0, pages.Length - 1));
        }

        void Button_AddEquipInfoLevel(int add)
        {
            if (page + add < 0 || page + add >= pages.Length) return;
            PlayClick();
            Leaf(page + add);
        }

        void Leaf(int to)
        {
            page = to;
            if (previous != null)
                (previous.Active, next!.Active, head!.Text) = (page > 0, page < pages.Length - 1, $"Lv.{page + 1}");
            cards.Clear();
            var all = pages[page];
            int columns = Columns(pages), rows = (all.Length + columns - 1) / columns;
            float wide = columns * (OddWide + OddGap) - OddGap, tall = rows * (OddTall + OddGap) - OddGap;
            var on = cards;
            var at = field.Inner(wide, field.H);
            if (tall > field.H + 1)
            {
                on = cards.Add(new Scroll { Area = at }).Inner;
                at = new(0, 0, wide, tall);
            }
            foreach (var (cell, odd) in (at with { H = tall }).Grid(columns, rows, OddGap, OddGap).Zip(all))
                on.Add(new OddCard(cell, odd));
        }
    }

    /// <summary>One group comes, by its chance, and then any of its things.</summary>
    readonly record struct OddGroup(string Name, ItemInfo[] Things, Sprite? Icon = null, int Chosen = -1);

    sealed class GroupedOdds : Window
    {
        const float Line = 84, Row = 210;
        const int Columns = 5;

        static int Rows(OddGroup group) => (group.Things.Length + Columns - 1) / Columns;
        static float Tall(OddGroup group) => Rows(group) * (Row + OddGap) - OddGap;

        public GroupedOdds(string title, OddGroup[] groups) : base("Odds", Word.Label.Odds, 2100,
            MathF.Min(1230, 112 + 64 + (title == "" ? 0 : 90) + groups.Sum(group => Line + Tall(group) + 40) - 40), closes: true)
        {
            var room = Room;
            if (title != "") Add(new Text(room.CutTop(70, 20), title, 62, Side.Centre, loud: true) { Name = "Head" });
            var scroll = Add(new Scroll { Area = room });
            var all = room with { X = 0, Y = 0 };
            foreach (var group in groups)
            {
                var line = all.CutTop(Line, 0);
                if (group.Icon != null) scroll.Inner.Add(new Picture { Sprite = group.Icon, Area = line.CutLeft(70, 20).Inner(70, 70) });
                scroll.Inner.Add(new Text(line, group.Name, 48, loud: true));
                foreach (var (cell, (i, thing)) in all.CutTop(Tall(group), 40).Grid(Columns, Rows(group), OddGap, OddGap).Zip(group.Things.Index()))
                    scroll.Inner.Add(new OddCard(cell, new(thing, 100f / group.Things.Length, "{0:0.0##}%"), i == group.Chosen));
            }
        }
    }
}
