/// <summary>What mails and coupons hold.</summary>
public partial class PostBox
{
    /// <summary>Grants it, and says what to show.</summary>
    public static Popup.ItemInfo GetReward(Reward reward, int amount) => Gift.Of(reward, amount).Give();
}
