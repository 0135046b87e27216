namespace Scene;

public partial class SummonInfo
{
    /// <summary>The limit break gives the tenth star.</summary>
    public static int GetStarLevel(int level, bool isLimitBreak) => isLimitBreak ? 9 : level;
}
