namespace Single;

/// <summary>How questions look.</summary>
public partial class Popup
{
    const float Foot = 120;

    static Area Centred(float wide, float tall) => new((Design.X - wide) / 2, (Design.Y - tall) / 2 + 20, wide, tall);

    /// <summary>A window as tall as what stands in it.</summary>
    abstract class Window : Dialog
    {
        protected Window(string name, Words title, float wide, float tall, bool closes = false) :
            base(Centred(wide, tall), title, closes ? Button_CancelPopUp : null) => (Name, Pin) = (name, Pin.Middle);

        /// <summary>Blue stays, yellow goes on, coral loses something.</summary>
        protected void Answers(Area at, ButtonInfo yes, ButtonInfo? no, bool isReverse = false)
        {
            var two = at.Inner(MathF.Min(at.W, 1160), Foot).Columns(2, 40);
            Add(new Button(two[isReverse ? 1 : 0], Deed.No, Or(no?.dis, Word.Name.Cancel)) { Name = "No", Tap = Button_CancelPopUp });
            Add(new Button(two[isReverse ? 0 : 1], isReverse ? Deed.Warn : Deed.Yes, Or(yes.dis, Word.Name.Confirm))
            {
                Name = "Yes", Tap = Confirm(yes.buttonAction),
            });
        }

        static Word.Name Or(Word.Name? own, Word.Name otherwise) => own is { } name and not Word.Name.None ? name : otherwise;
    }

    sealed class Question : Window
    {
        const float Wide = 1300, Em = 44, Things = 200, Price = 104;

        public Question(string title, string dis, ButtonInfo yes, ButtonInfo? no = null, bool isReverse = false,
            ItemInfo[]? items = null, ItemInfo? cost = null) :
            base("Question", title, Wide, 112 + 64 + Foot + Tall(dis) + (items != null ? Things + 30 : 0) + (cost != null ? Price + 30 : 0))
        {
            var room = Room;
            Answers(room.CutBottom(Foot, 30), yes, no, isReverse);
            if (cost != null) ShowPrice(room.CutBottom(Price, 30), cost);
            if (items != null)
                foreach (var (place, item) in room.CutBottom(Things, 30).Squares(items.Length, 24).Zip(items))
                    Add(new ItemUI(place, item));
            Add(new Lines(room, dis, Em, Side.Centre, loud: true, middle: true));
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
            var room = Room;
            Add(new Button(room.CutBottom(Foot, 30).Inner(560, Foot), Deed.Yes, Word.Name.Confirm) { Name = "Yes", Tap = Button_CancelPopUp });
            Add(new Lines(room, dis, 44, Side.Centre, loud: true, middle: true));
        }
    }

    sealed class Letter : Window
    {
        readonly Field field;

        public Letter(string title, string dis, string text, Action<string>? action) : base("Letter", title, 1100, 600, closes: true)
        {
            var room = Room;
            var yes = Add(new Button(room.CutBottom(Foot, 24).Inner(560, Foot), Deed.Yes, Word.Name.Confirm) { Name = "Yes" });
            yes.Tap = Confirm(() => action?.Invoke(field!.Text));
            field = Add(new Field(room.CutTop(110, 20), em: 48) { Name = "Field", Text = text });
            field.Entry.Sent = _ => yes.Invoke();
            Add(new Lines(room, dis, 36, ink: Theme.Soft));
        }

        /// <summary>One can write at once.</summary>
        protected override void Start() => World!.Keys.Focus = field.Entry;
    }
}
