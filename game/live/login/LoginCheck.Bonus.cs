namespace Single;

public partial class LoginCheck
{
    /// <summary>What the first days of a player bring besides the board: two rewards each.</summary>
    public static readonly List<(Reward reward1, int count1, Reward reward2, int count2)> AddRewardList =
    [
        (Reward.Dia, 10000, Reward.SummonToken, 10),
        (Reward.WeaponU, 1, Reward.SummonToken, 10),
        (Reward.ArmorU, 1, Reward.SummonToken, 10),
    ];
}
