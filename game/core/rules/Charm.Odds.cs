namespace Scene;

public partial class Charm
{
    /// <summary>The chance of each grade in a draw, in percent. The last three are never drawn.</summary>
    public static readonly double[] randomInfoList = [26.7, 18, 16, 14, 12, 8, 3, 1.5, .7, .1];
}
