using Scene;
using Single;
using static Single.Item;

namespace Pace;

/// <summary>What comes by itself to whoever plays: missions, boxes, bingo, the gifts of a day.</summary>
sealed partial class Player
{
    const int EventGems = 500, BingoGems = 52;
    /// <summary>Who falls on the way that a map shows.</summary>
    const int MapCrowd = 1500, MapBosses = 50;

    readonly Dictionary<Name, double> boxSince = [];
    int days;

    static void ClaimMissions()
    {
        if (Tutorial.IsGuide) return;
        foreach (var (mission, own) in Logic.missionRepeatInfo.Zip(Data.repeatMissionList))
            for (; own.count >= mission.goal; own.count -= mission.goal) Receive(mission.reward, mission.rewardCount);
        foreach (var mission in Logic.missionDayInfo)
        {
            var own = Data.dayMissionDic[mission.mission];
            if (own.clearCount > 0 || own.count < mission.goal) continue;
            own.clearCount++;
            AddItem(Name.Dia, mission.rewardCount);
            Mission.AddCount(Mission.Name.DayClear, 1);
        }
    }

    static void Receive(Mission.Reward reward, int count)
    {
        if (reward != Mission.Reward.WonderCrate)
        {
            Gift.Of(reward, count).Give();
            return;
        }
        var crate = RandomBoxInfoDic[Name.WonderCrate];
        var (item, amount, _) = crate[Tool.GetRandomArrayIndex([.. crate.Select(entry => entry.chance)])];
        AddItem(item, amount);
    }

    /// <summary>One box leads to the next.</summary>
    void OpenBoxes()
    {
        foreach (var (box, content) in WaitBoxInfoDic.Concat(LevelBoxInfoDic))
        {
            if (Count(box) < 1) continue;
            var info = ItemDictionary[box];
            double reached = info.NeedType == NeedType.Wait ? (Time - boxSince.GetValueOrDefault(box)) * 60 : Data.PlayerLevel + 1;
            if (reached < info.NeedCount) continue;
            SetItem(box, 0);
            foreach (var (item, count) in content)
            {
                AddItem(item, count);
                boxSince[item] = Time;
            }
        }
    }

    /// <summary>By ball: its gems, and its share of eight full rows.</summary>
    void PlayBingo()
    {
        double balls = Count(Name.BingoToken);
        if (balls < 1 || !Pay(Name.BingoToken, balls)) return;
        AddItem(Name.Dia, BingoGems * balls);
        AddItem(Name.OptionToken, Math.Round(balls * .4));
        AddItem(Name.BreakStone, Math.Round(balls * 1.6));
    }

    /// <summary>A map leads to a march that is worth a long farming.</summary>
    void UseMaps()
    {
        for (; Data.StageKillCount >= Game.StageManager.TreasureMapCount && !Tutorial.IsGuide; Data.StageKillCount -= Game.StageManager.TreasureMapCount) AddItem(Name.TreasureMap, 1);
        while (Pay(Name.TreasureMap, 1)) Game.TreasureManager.GetReward(Math.Max(0, Best), MapCrowd, MapBosses, ticket: 1);
    }

    /// <summary>What a new day brings to whoever looks in.</summary>
    public void Morning()
    {
        days++;
        AddItem(Name.Dia, EventGems + 200);
        AddItem(Name.Coin, 100);
        AddItem(Name.StageEquipTicket, 10);
        foreach (var own in Data.dayMissionDic.Values) own.count = own.clearCount = 0;
        Mission.AddCount(Mission.Name.EquipDayDraw, 1);
        GetDraws(50, Tool.GetRandomElement(Equipment.Slots));
        if (days < LoginCheck.AddRewardList.Count) TakeGift(days);
        if (days % 7 == 0) Shop.ResetShopBuyCount(Shop.ResetType.Week);
        if (days % 30 == 0) Shop.ResetShopBuyCount(Shop.ResetType.Month);
        RefillModes();
    }

    /// <summary>On the first three days of a player.</summary>
    static void TakeGift(int day)
    {
        var (first, count, second, more) = LoginCheck.AddRewardList[day];
        LoginCheck.GetReward(first, count);
        LoginCheck.GetReward(second, more);
    }

    /// <summary>For hat coins he takes what stands first on their shelf, as soon as he has enough.</summary>
    static void Shopping()
    {
        while (Shop.BestForCoins is { } best) best.Buy(null);
        while (Pay(Name.EquipChoiceTicket, 1)) Equipment.AddEquip(Equipment.Slots.MinBy(slot => Data.equipDictionary[slot].countList.FindLastIndex(copies => copies >= 0)), Equipment.PieceU, 1);
        while (Pay(Name.SummonChoiceTicket, 1)) AddWantedDragon();
    }
}
