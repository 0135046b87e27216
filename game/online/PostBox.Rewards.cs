using Single;

/// <summary>What mails hold. Each kind is the item of its name.</summary>
public partial class PostBox
{
    public static Item.Name ItemOf(Reward reward) => Tool.ToEnum<Item.Name>(reward.ToString());
    public static Popup.ItemInfo GetReward(Reward reward, int amount) =>
        Popup.GetItemUI(ItemOf(reward), amount, Popup.Frame.Item);

    /// <summary>Grants all at once, and shows it.</summary>
    public static void GetRewards(Dictionary<Reward, int> rewards)
    {
        if (rewards.Count == 0) return;
        foreach (var (reward, count) in rewards) Item.AddItem(ItemOf(reward), count);
        Popup.GetItemPopUp(null, [.. rewards.Select(one => GetReward(one.Key, one.Value))]);
    }
}
