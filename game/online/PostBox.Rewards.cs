using Single;

/// <summary>What mails and coupons hold.</summary>
public partial class PostBox
{
    /// <summary>Grants it, and says what to show.</summary>
    public static Popup.ItemInfo GetReward(Reward reward, int amount) => Gift.Of(reward, amount).Give();

    /// <summary>Grants all at once, and shows it.</summary>
    public static void GetRewards(Dictionary<Reward, int> rewards)
    {
        if (rewards.Count > 0) Popup.GetItemPopUp(null, Popup.OrganizeItemUI([.. rewards.Select(one => GetReward(one.Key, one.Value))]));
    }
}
