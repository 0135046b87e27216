namespace Single;

/// <summary>How many, and what they cost together.</summary>
public partial class Popup
{
    /// <summary>
    /// As many as the player can pay, at most `maxCount` when that is above 0. `changeAction` may write the number in its own words;
    /// `confirmAction` gets it.
    /// </summary>
    public static void CostSliderPopup(string title, Item.Name item, double cost, int maxCount,
        Action<int, Label>? changeAction, Action<int>? confirmAction, int firstValue = 1) =>
        OpenPopup(new HowMany(title, item, cost, Item.GetDivCount(item, cost, maxCount), changeAction, confirmAction, firstValue));

    sealed class HowMany : Window
    {
        readonly Label count, price;
        readonly Button yes;
        readonly Amount costSlider;
        readonly int most;

        public HowMany(string title, Item.Name item, double cost, int most, Action<int, Label>? changed, Action<int>? confirm, int first) :
            base("HowMany", title, 1760, 600, closes: true)
        {
            this.most = most;
            yes = Deeds(Word.Name.Confirm, Confirm(() => confirm?.Invoke(Chosen)), Word.Name.Cancel);
            var room = Room;

            Add(new ItemUI(room.CutLeft(room.H, 44), GetItemUI(item, Item.GetItemCount(item), Frame.Item)));
            var top = room.CutTop(120, 20);
            count = Add(new Text(top.CutRight(420, 20), "", 88, Side.Right, Theme.Price, loud: true) { Name = "Count" });
            price = Add(new Text(top, "", 48, loud: true) { Name = "Price" });
            costSlider = Add(new Amount(room.Inner(room.W, 100), 0, most, first, _ => Show(), tells: true) { Name = "Amount" });
            Show();

            void Show()
            {
                string number = count.Text = Tool.NumberToString((long)Chosen);
                changed?.Invoke(Chosen, count);
                // who pays one for one reads what it is
                price.Text = cost == 1 ? Word.GetItemName(item) : $"<icon={Resource.GetItemIcon(item).Name}> {Tool.NumberToString(cost * Chosen)}";
                yes.Text = cost == 1 ? Word.GetSplitDis(Word.Sentence.UseCount, number) : price.Text;
                yes.Off(most < 1 ? Word.GetLack(item) : Word.Label.Shop_HowMany, Chosen <= 0);
            }
        }

        /// <summary>A slider is too coarse for many millions: it may come out above what can be paid.</summary>
        int Chosen => Math.Min((int)costSlider.Slide.Value, most);
    }
}
