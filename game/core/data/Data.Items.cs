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
        var isNew = SavedMap<int>("ItemNewData");
        var times = SavedMap<string>("ItemGetTimeData");
        itemDictionary.Clear();
        itemGetDictionary.Clear();
        foreach (var (id, count) in SavedMap<double>("ItemCountData"))
        {
            var item = (Item.Name)id;
            // nothing can be done with what no table knows, and what is used up isn't owned
            if (!Item.ItemDictionary.ContainsKey(item) || count <= 0) continue;
            itemDictionary[item] = new(item, count, isNew.TryGetValue(id, out int mark) ? mark > 0 : Item.IsCheckNew(item));
            if (DateTime.TryParse(times.GetValueOrDefault(id), CultureInfo.InvariantCulture, out var time))
                itemGetDictionary[item] = Begun(time);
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
