namespace Single;

/// <summary>How questions look.</summary>
public partial class Popup
{
    /// <summary>A dialog with a name, to be found by.</summary>
    abstract class Window : Dialog
    {
        protected Window(string name, Words title, float wide, float tall, bool closes = false) : base(title, wide, tall, closes) => Name = name;
    }

    sealed class Question : Window
    {
        const float Wide = 1300, Em = 44, Things = 200, Price = 104;

        public Question(string title, string dis, Words deed, Action? yes, bool loses = false, ItemInfo[]? items = null, ItemInfo? cost = null) :
            base("Question", title, Wide, 112 + 64 + Foot + Tall(dis) + (items != null ? Things + 30 : 0) + (cost != null ? Price + 30 : 0))
        {
            Danger = loses;
            var act = Deeds(deed, Confirm(yes), Word.Name.Cancel);
            if (cost != null)
            {
                ShowPrice(Room.CutBottom(Price, 30), cost);
                if (cost.itemName != Item.Name.None) act.Off(Word.GetLack(cost.itemName), !Item.IsOrMore(cost.itemName, cost.count));
            }
            if (items != null)
                foreach (var (place, item) in Room.CutBottom(Things, 30).Squares(items.Length, 24).Zip(items))
                    Add(new ItemUI(place, item));
            Say(dis, Em);
        }

        static float Tall(string dis) =>
            Math.Clamp(new Lines(new(0, 0, Wide - 144, 600), dis, Em, loud: true).Set.Height + 70, 210, 420);

        void ShowPrice(Area at, ItemInfo cost)
        {
            var card = Add(new Card(at, pad: 12));
            var price = card.Add(new CostPanel(card.Room, 46, Side.Centre));
            price.SetIcon(cost.icon);
            if (cost.itemName == Item.Name.None) price.SetText(cost.ItemCount);
            else price.CheckItemCostText(cost.itemName, cost.count);
        }
    }

    sealed class Notice : Window
    {
        public Notice(string dis) : base("Notice", Word.Label.Info, 1300, 640, closes: true)
        {
            Deeds(Word.Name.Confirm, () => Leave?.Invoke());
            Say(dis);
        }
    }

    /// <summary>A line to write. What was refused stands there again, with the reason.</summary>
    sealed class Letter : Window
    {
        readonly Field field;

        public Letter(string title, string dis, string text, Action<string>? action, Func<string, string>? check, string wrong, string hint, bool loses) :
            base("Letter", title, 1200, 640, closes: true)
        {
            Danger = loses;
            var yes = Deeds(loses ? title : Word.Name.Confirm, Confirm(() => action?.Invoke(field!.Text)));
            field = Add(new Field(Room.CutTop(120, 24), hint, 48) { Name = "Field", Text = text, Wrong = wrong });
            field.Entry.Sent = _ => yes.Invoke();
            field.Entry.Changed = Check;
            Add(new Lines(Room, dis, 36, ink: Theme.Soft));
            if (wrong == "") Check(text);

            void Check(string now)
            {
                field!.Wrong = now == "" ? "" : check?.Invoke(now) ?? "";
                yes.Off(field.Wrong, field.Wrong != "");
            }
        }

        /// <summary>One can write on at once.</summary>
        protected override void Start()
        {
            World!.Keys.Focus = field.Entry;
            field.Entry.Select(field.Text.Length, field.Text.Length);
        }
    }
}
