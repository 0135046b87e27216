using DragonEntity;
using ItemInfo = Single.Popup.ItemInfo;

namespace Game;

/// <summary>What the campaign earns while the game is closed. It rests on the best cleared stage.</summary>
public partial class StageManager
{
    public enum OfflineItem { Exp, Gold, Stone, Dia, Bingo, EquipTicket, TreasureMap, CharmToken, NumOf }

    /// <summary>Kills a minute. One of them is worth less than one that is seen.</summary>
    public const int OfflineKillRate = 400;
    const double Worth = .75 * 700, StoneWorth = .75;
    /// <summary>Seconds away: from the first on there is a reward, and up to the second it is the full one without a clip.</summary>
    const int LeastOffline = 300, FreeDouble = 14400;

    static bool IsOfflineDue => Data.OfflineSeconds >= LeastOffline;
    static bool IsDoubleFree => !Ads.Asked || Data.OfflineSeconds <= FreeDouble;

    static Gift GiftOf(OfflineItem item, double count) => item switch
    {
        OfflineItem.Bingo => Gift.Of(Item.Name.BingoToken, count),
        OfflineItem.EquipTicket => Gift.Of(Item.Name.StageEquipTicket, count),
        _ => Gift.Of(item, count), // it is called as what it is
    };

    public static double GetOfflineRewardCount(int stage, int seconds, bool isDouble, OfflineItem item, int killCount)
    {
        var row = GetStageInfo(Math.Max(0, stage));
        int minutes = seconds / 60;
        double rate = isDouble ? 1 : .5;
        return item switch
        {
            OfflineItem.Exp => Logic.GetLastExp(rate * row.exp * minutes * Worth),
            OfflineItem.Gold => Logic.GetLastGold(rate * row.gold * minutes * Worth) * Light_GoldPig.AddGoldCheck(),
            OfflineItem.Stone => Logic.GetLastStone(rate * row.stone * minutes * StoneWorth) * Light_GoldPig.AddStoneCheck(),
            OfflineItem.Dia => seconds / 300 * 10,
            OfflineItem.Bingo => seconds / 1800,
            OfflineItem.EquipTicket => seconds / 300 * row.equipTicket,
            OfflineItem.TreasureMap => (killCount + minutes * OfflineKillRate) / TreasureMapCount,
            OfflineItem.CharmToken when OpenCheck(Load.SceneName.Charm) => seconds / 4200,
            _ => 0,
        };
    }

    public static ItemInfo? GetOfflineRewardInfo(int stage, int seconds, bool isDouble, OfflineItem item, int killCount)
    {
        if (item is < 0 or >= OfflineItem.NumOf) return null;
        return GiftOf(item, GetOfflineRewardCount(stage, seconds, isDouble, item, killCount)).Show();
    }

    /// <summary>Pays one kind, and shows what it was.</summary>
    public static ItemInfo? GetOfflineReward(int stage, int seconds, bool isDouble, OfflineItem item, int killCount)
    {
        // first: experience may raise the level, and with it what follows
        var info = GetOfflineRewardInfo(stage, seconds, isDouble, item, killCount);
        if (info is not { count: > 0 }) return info;
        GiftOf(item, info.count).Give();
        if (item == OfflineItem.TreasureMap) Data.StageKillCount -= (int)info.count * TreasureMapCount;
        return info;
    }

    /// <summary>Pays all that came together, once.</summary>
    static List<ItemInfo> PayOffline(bool isDouble)
    {
        int seconds = Data.OfflineSeconds, fallen = Data.StageKillCount;
        // first: with the gold the guide may ask for something else, and would forget who fell
        if (seconds >= 60) Scene.Mission.AddCount(Scene.Mission.Name.Kill, seconds / 60 * OfflineKillRate);
        var rewards = new List<ItemInfo>();
        for (OfflineItem item = 0; item < OfflineItem.NumOf; item++)
            if (GetOfflineReward(Data.BestStageIndex, seconds, isDouble, item, fallen) is { count: > 0 } reward)
                rewards.Add(reward);
        Data.AddLogCount(Data.DataLog.OfflineTime, seconds);
        TimeManager.AddPlayTime(TimeSpan.FromSeconds(seconds));
        Event.AddTime(TimeSpan.FromSeconds(seconds));
        Data.OfflineSeconds = 0;
        return rewards;
    }
}
