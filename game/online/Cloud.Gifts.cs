using Wire;

namespace Single;

/// <summary>What the server has written down for the player. Goods and number are stored in one write, so that nothing comes twice or never.</summary>
public partial class Cloud
{
    /// <summary>Opens these mails; without any, fetches what an earlier answer should have brought.</summary>
    public static void Claim(bool wait, string[] mails, Action<Popup.ItemInfo[]> next) =>
        Ask(wait, new Claim(mails, Data.GetTaken(Uid)), Booked(next), wait ? Tell : _ => { });

    /// <summary>`refused` hears why it holds nothing.</summary>
    public static void UseCoupon(string code, Action<Popup.ItemInfo[]> end, Action<string> refused)
    {
        if (!Service.IsConnected) { refused(Word.GetLabel(Word.Label.Title_Offline)); return; }
        Ask(true, new Coupon(code.Trim(), Data.GetTaken(Uid)), Booked(end), trouble => refused(trouble.Code switch
        {
            Code.NotThere or Code.Senseless => Word.GetSentence(Word.Sentence.Popup_NoCoupon),
            Code.Taken => Word.GetSentence(Word.Sentence.Popup_UsedCoupon),
            _ => Reason(trouble),
        }));
    }

    /// <summary>Only when it can be stored: else it comes again with the next claim.</summary>
    static Action<Gifts> Booked(Action<Popup.ItemInfo[]> next) => gifts => next(IsCloud ? Book(gifts) : []);

    static Popup.ItemInfo[] Book(Gifts gifts)
    {
        var got = new List<Popup.ItemInfo>();
        foreach (var gift in gifts.List.OrderBy(gift => gift.Number))
        {
            if (gift.Number <= Data.GetTaken(Uid)) continue; // another answer has brought it meanwhile
            got.AddRange(PostManager.Known(gift.Items).Select(one => PostBox.GetReward(one.Key, one.Value)));
            Data.SetTaken(Uid, gift.Number);
        }
        Data.SaveLocalData();
        SetSaveTime(.5f);
        return Popup.OrganizeItemUI(got);
    }
}
