namespace Single;

public partial class Logic
{
    public static List<Scene.RandomShop.RandomInfo> equipRandomInfoList { get; private set; } = [];
    /// <summary>By kind of dragon box. A weighted pick walks the elements in this order.</summary>
    public static List<Dictionary<Element, float>> summonRandomInfoList { get; private set; } = [];

    static void LoadDraws()
    {
        // besides "Exp" the table has nothing but the numbered columns
        equipRandomInfoList = Rows("EquipRandomInfo", row => new Scene.RandomShop.RandomInfo(
            maxExp: row["Exp"], rateList: [.. Numbered(row.Count - 1, k => (double)row[$"{k}"])]));
        summonRandomInfoList = Rows("SummonRandomInfo", row => new Dictionary<Element, float>
        {
            [Element.Light] = row["Light"],
            [Element.Dark] = row["Dark"],
            [Element.Fire] = row["Fire"],
            [Element.Water] = row["Water"],
            [Element.Nature] = row["Nature"],
        });
    }

    public static int MaxRandomLevel => equipRandomInfoList.Count;
}
