using Scene;
using Single;
using static Single.Item;

namespace Pace;

/// <summary>What comes by itself to whoever plays: missions, boxes, bingo, the gifts of a day.</summary>
sealed partial class Player
{
    const double MapMinutes = 107;
    const int MapGems = 500, EventGems = 500, BingoGems = 52;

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
            Meet($"{box}");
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
        while (Pay(Name.TreasureMap, 1))
        {
            Earn(Math.Max(0, Best), 700 * MapMinutes);
            AddItem(Name.Dia, MapGems);
        }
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
        GetDraws(50, Tool.GetRandomElement(Slots));
        if (days < LoginCheck.AddRewardList.Count) TakeGift(days);
        if (days % 7 == 0) Shopping();
        RefillModes();
        // the choice ticket, twice a month
        if (days % 15 == 0 && Pay(Name.Coin, 4000)) Data.SummonDictionary[Summon.Name.Fire_Gorilla].count++;
    }

    /// <summary>On the first three days of a player.</summary>
    static void TakeGift(int day)
    {
        var (first, count, second, more) = LoginCheck.AddRewardList[day];
        LoginCheck.GetReward(first, count);
        LoginCheck.GetReward(second, more);
    }

    /// <summary>The packs of the week, for hat coins.</summary>
    static void Shopping()
    {
        foreach (var (pack, item) in (ReadOnlySpan<(Shop.ShopItem, Name)>)
        [
            (Shop.ShopItem.OptionTokenPack, Name.OptionToken),
            (Shop.ShopItem.HighEquipPack, Name.HighEquipTicket),
            (Shop.ShopItem.BreakStonePack, Name.BreakStone),
        ])
            for (int i = 0; i < Logic.shopProductInfo[pack].BuyMaxCount && Pay(Name.Coin, Logic.shopProductInfo[pack].CostCount); i++)
                AddItem(item, Logic.shopProductInfo[pack].itemCountList[0]);
    }
}
