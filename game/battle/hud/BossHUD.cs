/// <summary>The panel of a boss at the top. First shape: without it nothing happens.</summary>
public partial class BossHUD
{
    public static void SetStartTime(float time) { }
    public static void CloseHUD() { }
    public static void SetTime(float time) { }
}
