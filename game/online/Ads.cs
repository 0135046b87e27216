namespace Single;

/// <summary>Advertisements that are watched for a reward. There are none yet: the reward comes without.</summary>
public partial class Ads
{
    /// <summary>Nobody is asked to watch what doesn't exist.</summary>
    public static bool Exist => false;
    public static void StartInitialize(Action ready) => Tool.DelayAction(0, ready);
    public static void ShowAd(Action end) => Tool.DelayAction(0, end);
}
