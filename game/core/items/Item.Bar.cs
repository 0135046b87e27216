namespace Single;

public partial class Item
{
    /// <summary>The currency bar; it enters itself when it is there.</summary>
    public static MoneyManager? instance { get; set; }

    public static void OpenMoneyArea() => instance?.OpenMoneyArea();
    public static void SetMoneyArea(params Name[] items) => instance?.SetMoneyArea(items);
    public static void CloseMoneyArea() => instance?.CloseMoneyArea();
    public static void UpdateMoneyArea(Name item) => instance?.UpdateMoneyArea(item);
}
