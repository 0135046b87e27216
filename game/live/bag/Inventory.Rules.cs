using static Single.Item;

/// <summary>What one owns, in the order of the bag, and whether a thing can be used now.</summary>
public partial class Inventory
{
    /// <summary>What matters most first; what came first stays in front of its equals.</summary>
    public static Goods[] Sorted => [.. Data.itemDictionary.Keys.OrderByDescending(GetItemPriority)];

    public static bool ItemNeedCheck(Goods item)
    {
        if (item == Goods.None) return false;
        var info = ItemDictionary[item];
        return info.NeedType switch
        {
            NeedType.Wait => GetRemainTime(item) <= TimeSpan.Zero,
            NeedType.Level => Data.PlayerLevel + 1 >= info.NeedCount,
            NeedType.Open => GameManager.OpenCheck((GameManager.Contents)info.NeedCount),
            NeedType.Tutorial => !Tutorial.IsGuide,
            NeedType.Stage => Data.BestStageIndex + 1 >= info.NeedCount,
            _ => true,
        };
    }

    public static string ItemNeedText(Goods item) => ItemNeedCheck(item) ? "" : ItemDictionary[item] switch
    {
        { NeedType: NeedType.Wait } => Word.GetWaitItemTime(GetRemainTime(item)),
        { NeedType: NeedType.Level } info => Word.GetNeedUseLevel(info.NeedCount),
        { NeedType: NeedType.Open } info => Word.GetOpenNeed((GameManager.Contents)info.NeedCount),
        { NeedType: NeedType.Tutorial } => Word.GetSentence(Word.Sentence.NeedTutorialClear),
        { NeedType: NeedType.Stage } info => Word.GetNeedStage(info.NeedCount),
        _ => "",
    };

    /// <summary>A parcel that has waited long enough, or an offer that still runs.</summary>
    public static bool SpecialUseCheck(Goods item) => SpecialDictionary.TryGetValue(item, out var special) && special.type switch
    {
        SpecialType.WaitProduct => GetRemainTime(item) <= TimeSpan.Zero,
        SpecialType.LimitProduct => Store.IsOpen && GetRemainTime(item) > TimeSpan.Zero,
        _ => false,
    };

    /// <summary>Something waits in it now.</summary>
    public static bool SpecialDotCheck(Goods item) =>
        item != Goods.None && (ItemDictionary[item].NeedType is NeedType.Wait or NeedType.Level ? ItemNeedCheck(item) : SpecialUseCheck(item));

    /// <summary>So many tickets at once are worth a dot.</summary>
    static readonly Dictionary<Goods, int> plenty = new()
    {
        [Goods.StageEquipTicket] = 20, [Goods.HighEquipTicket] = 10, [Goods.SpecialEquipTicket] = 5, [Goods.CombineEquipTicket] = 1, [Goods.LastEquipTicket] = 1,
        [Goods.WonderCrate] = 1, [Goods.SummonChaosTicket] = 1, [Goods.CombineCharmTicket] = 1,
        [Goods.EquipChoiceTicket] = 1, [Goods.SummonChoiceTicket] = 1, [Goods.LabItemChoiceTicket] = 1, [Goods.TreasureMap] = 1,
    };

    static bool HasPlenty(Goods item) => plenty.TryGetValue(item, out int many) && IsOrMore(item, many);

    /// <summary>It calls where it is spent: here there is nothing to do with it, and more of it comes every day.</summary>
    static bool IsSpentElsewhere(Goods item) => GetItemType(item) is Item.Type.Material or Item.Type.Special;

    /// <summary>Nothing calls before it can be used, however new it is.</summary>
    public static bool DotCheck(Goods item) => Data.itemDictionary.TryGetValue(item, out var owned) && ItemNeedCheck(item)
        && (item != Goods.TreasureMap || RedDot.IsTime(RedDot.Type.TreasureMap))
        && (owned.isNew && !IsSpentElsewhere(item) || item == Goods.NameChangeTicket && Data.GetLogCount(Data.DataLog.NameChange) <= 0
            || SpecialDotCheck(item) || HasPlenty(item));

    public static bool AnyDot()
    {
        foreach (var item in Data.itemDictionary.Keys) if (DotCheck(item)) return true;
        return false;
    }

    static bool IsBox(Goods item) => WaitBoxInfoDic.ContainsKey(item) || LevelBoxInfoDic.ContainsKey(item);

    /// <summary>A box that may be opened now; None: there is none.</summary>
    public static Name ReadyBox()
    {
        foreach (var item in Data.itemDictionary.Keys) if (IsBox(item) && SpecialDotCheck(item)) return item;
        return Goods.None;
    }

    /// <summary>What a box holds. Offers for money are no present where nothing is sold.</summary>
    public static IEnumerable<Gift> Content(Goods box) =>
        (WaitBoxInfoDic.GetValueOrDefault(box) ?? LevelBoxInfoDic.GetValueOrDefault(box) ?? [])
        .Where(one => one.Value > 0 && (Store.IsOpen || !IsTimeRemove(one.Key))).Select(one => Gift.Of(one.Key, one.Value));

    /// <summary>Offers whose time is over are gone, with the time at which they came: the next one begins anew.</summary>
    static void DropExpired()
    {
        foreach (var item in Data.itemDictionary.Keys.Where(item => IsTimeRemove(item) && GetRemainTime(item) <= TimeSpan.Zero).ToArray()) SetItem(item, 0);
    }
}
