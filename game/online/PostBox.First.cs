using Single;

/// <summary>The mailbox. First shape: rewards are granted, and nothing is shown.</summary>
public partial class PostBox
{
    public static Popup.ItemInfo GetReward(Reward reward, double amount) => Popup.GetItemUI(ItemOf(reward), amount, Popup.Frame.Item);
    static Item.Name ItemOf(Reward reward) => Tool.ToEnum<Item.Name>($"{reward}");

    /// <summary>Grants all at once.</summary>
    public static void GetRewards(Dictionary<Reward, int> rewards)
    {
        foreach (var (reward, count) in rewards) Item.AddItem(ItemOf(reward), count);
    }
}
