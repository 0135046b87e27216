namespace Single;

/// <summary>What the login board gives, and how it is shown.</summary>
public partial class LoginCheck
{
    public static Popup.ItemInfo GetItemInfo(Reward reward, int count) => Gift.Of(reward, count).Show();
    public static Popup.ItemInfo GetReward(Reward reward, int count) => Gift.Of(reward, count).Give();
}
