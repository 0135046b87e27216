using Scene;
using Product = Scene.Shop.ProductItem;

namespace Single;

/// <summary>Whatever is bought for money passes through here. A purchase is booked and on the disk before the desk may forget it.</summary>
public partial class Store : Node, IFrame
{
    const double Patience = 5;
    const int MostBooked = 50;

    static readonly Dictionary<int, Action?> wishes = [];
    static readonly HashSet<int> unknown = [];
    double rests;

    /// <summary>Something can be bought for money; else nothing of that kind is offered.</summary>
    public static bool IsOpen => (Desk.Practice || Cloud.IsAdmin || Cloud.StoreTest) && !Data.IsBorrowed;

    public Store() => base.Name = "Store";
    protected override void Leave() { wishes.Clear(); unknown.Clear(); Desk.Forget(); }

    public static double GetCost(Product product) => Logic.storeProductInfo[product].Price;
    public static string GetCostText(Product product) => IsOpen ? $"$ {GetCost(product):0.00}" : "";

    /// <summary>Its group is being paid for: of the costumes only that one.</summary>
    public static bool IsWaiting(Product product) => IsOpen && Desk.Waiting.Any(one => one == product
        || Logic.storeProductInfo.TryGetValue(one, out var row) && row.ProductName == Logic.storeProductInfo[product].ProductName && row.ProductName != Name.Costume);

    /// <summary>`done` runs when it is booked, if whoever asked still stands there.</summary>
    public static void BuyProduct(Product product, Action? done)
    {
        if (!IsOpen) { Popup.SystemPopUp(Word.GetSentence(Word.Sentence.Popup_NoMoney), 3); return; }
        Popup.CheckPopup(Word.GetShopProductName(product), Word.GetSentence(Word.Sentence.Popup_Practice), () =>
        {
            if (((Shop.Offer)product).IsSold) return;
            Popup.SetWait(true);
            Desk.Buy(product, (answer, id) =>
            {
                Popup.SetWait(false);
                if (answer == Desk.Answer.Bought) wishes[id] = done;
                else if (answer != Desk.Answer.Cancelled)
                    Popup.SystemPopUp(Word.GetSentence(answer == Desk.Answer.Pending ? Word.Sentence.Popup_PayPending : Word.Sentence.Popup_PayFailed), 3);
            });
        }, deed: Word.Name.Buy);
    }

    void IFrame.Frame(double seconds)
    {
        if ((rests -= seconds) > 0 || !IsOpen || !Cloud.IsCloud) return;
        rests = .2;
        foreach (var (id, product) in Desk.Reports.ToArray()) Book(id, product);
    }

    void Book(int id, Product product)
    {
        if (!Logic.storeProductInfo.ContainsKey(product))
        {
            if (unknown.Add(id)) Faults.Report($"nobody sells '{product}': the purchase {id} stays open");
            return;
        }
        // a restart between the two may report it again
        if (!Data.storeBookedList.Contains(id))
        {
            Data.storeBookedList.Add(id);
            if (Data.storeBookedList.Count > MostBooked) Data.storeBookedList.RemoveAt(0);
            Shop.CompletePurchase(product);
        }
        Data.SaveLocalData();
        if (!Data.Settle()) { rests = Patience; return; } // the disk is full: it stays open
        Desk.Confirm(id);
        if (wishes.Remove(id, out var done)) done?.Invoke();
    }
}
