using System.Globalization;

namespace Single;

/// <summary>Items and currencies. Only what is owned has an entry.</summary>
public partial class Data
{
    public static readonly Dictionary<Item.Name, Item.ItemData> itemDictionary = [];
    /// <summary>When items with a time limit were got.</summary>
    public static readonly Dictionary<Item.Name, DateTime> itemGetDictionary = [];

    static void GetItemInfoData()
    {
        var isNew = SavedMap<int, int>("ItemNewData");
        var times = SavedMap<int, string>("ItemGetTimeData");
        itemDictionary.Clear();
        itemGetDictionary.Clear();
        foreach (var (id, count) in SavedMap<int, double>("ItemCountData"))
        {
            var item = (Item.Name)id;
            itemDictionary[item] = new(item, count, isNew.TryGetValue(id, out int mark) ? mark > 0 : Item.IsCheckNew(item));
            if (times.TryGetValue(id, out var text) && DateTime.TryParse(text, CultureInfo.InvariantCulture, out var time)) itemGetDictionary[item] = time;
        }
        Item.StampTimes();
        SetData(DataSet.Item);
    }

    static void SetItemData()
    {
        WriteMap("ItemCountData", itemDictionary, item => Math.Round(item.itemCount));
        WriteMap("ItemNewData", itemDictionary, item => item.isNew);
        WriteMap("ItemGetTimeData", itemGetDictionary, time => time);
    }
}
