using Single;

/// <summary>The mailbox. First shape: rewards are granted, and nothing is shown.</summary>
public partial class PostBox
{
    /// <summary>Grants all at once. Each kind is the item of its name.</summary>
    public static void GetRewards(Dictionary<Reward, int> rewards)
    {
        foreach (var (reward, count) in rewards) Item.AddItem(Tool.ToEnum<Item.Name>(reward.ToString()), count);
    }
}
