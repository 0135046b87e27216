using static Single.Data;

namespace Single;

public partial class Item
{
    public static bool IsTimeLimit(Name item) => ItemDictionary[item].NeedType == NeedType.Wait
        || SpecialDictionary.TryGetValue(item, out var special) && special.type is SpecialType.WaitProduct or SpecialType.LimitProduct;

    /// <summary>It vanishes when its time is over.</summary>
    public static bool IsTimeRemove(Name item) =>
        SpecialDictionary.TryGetValue(item, out var special) && special.type == SpecialType.LimitProduct;

    /// <summary>Never below zero; without end for an item that knows no time.</summary>
    public static TimeSpan GetRemainTime(Name item)
    {
        if (!IsTimeLimit(item)) return TimeSpan.MaxValue;
        var info = ItemDictionary[item];
        var period = info.NeedType == NeedType.Wait ? TimeSpan.FromSeconds(info.NeedCount) : SpecialDictionary[item].waitTime;
        return Manager.TimeManager.GetRemainTime(period, itemGetDictionary[item]);
    }

    /// <summary>After loading: an item whose time was lost begins anew.</summary>
    public static void StampTimes()
    {
        foreach (var item in itemDictionary.Keys)
            if (ItemDictionary.ContainsKey(item) && IsTimeLimit(item)) itemGetDictionary.TryAdd(item, Clock.Now);
    }
}
