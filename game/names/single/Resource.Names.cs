namespace Single;

public static partial class Resource
{
    public enum CustomColor { Yellow, Lime, OrangeRed, Pink, Blue, SpringGreen, Crimson, Violet, DarkGray, Mint, LightBlue, Orange, LightYellow }
}
