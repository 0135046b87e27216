using Scene;
using Single;
using static Single.Item;

namespace Pace;

/// <summary>What comes by itself to whoever plays: missions, boxes, bingo, the gifts of a day.</summary>
sealed partial class Player
{
    const int MapKills = 450000;
    const double MapMinutes = 107;
    const int MapGems = 500, EventGems = 500, BingoGems = 52;

    readonly Dictionary<Mission.Name, double> done = [];
    readonly Dictionary<Name, double> boxSince = [];
    int days;

    void Did(Mission.Name mission, double count) => done[mission] = done.GetValueOrDefault(mission) + count;

    void ClaimMissions()
    {
        if (!GuideDone) return;
        foreach (var mission in Logic.missionRepeatInfo)
            for (; done.GetValueOrDefault(mission.mission) >= mission.goal; done[mission.mission] -= mission.goal) Receive(mission.reward, mission.rewardCount);
    }

    static void Receive(Mission.Reward reward, int count)
    {
        if (reward != Mission.Reward.Vorcrate)
        {
            AddItem(reward switch
            {
                Mission.Reward.OptionTicket => Name.OptionToken,
                Mission.Reward.BingoTicket => Name.BingoToken,
                _ => Enum.Parse<Name>($"{reward}"),
            }, count);
            return;
        }
        var crate = RandomBoxInfoDic[Name.Vorcrate];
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
            if (info.NeedType == NeedType.Wait ? Time - boxSince.GetValueOrDefault(box) < info.NeedCount / 60.0 : Data.PlayerLevel < info.NeedCount) continue;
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
        Did(Mission.Name.Bingo, balls);
    }

    void Kill(double monsters)
    {
        Did(Mission.Name.Kill, monsters);
        Did(Tutorial.Mission.EnemyKill, (int)monsters);
        Data.StageKillCount += (int)monsters;
        for (; Data.StageKillCount >= MapKills && GuideDone; Data.StageKillCount -= MapKills)
        {
            Farm(MapMinutes);
            AddItem(Name.Dia, MapGems);
        }
    }

    /// <summary>What a new day brings to whoever looks in.</summary>
    public void Morning()
    {
        days++;
        AddItem(Name.Dia, Logic.missionDayInfo.Sum(mission => mission.rewardCount) + EventGems + 200);
        AddItem(Name.Coin, 100);
        AddItem(Name.StageEquipTicket, 10);
        Did(Mission.Name.DayClear, Logic.missionDayInfo.Count);
        GetDraws(50, Tool.GetRandomElement(Slots));
        if (days is 2 or 3)                                 // the login gift
        {
            AddItem(Name.SummonToken, 10);
            AddPieces(days == 2 ? Equipment.Equip.Weapon : Equipment.Equip.Armor, U + 1, 1);
        }
        if (days % 7 == 0) Shopping();
        RefillModes();
        if (days % 15 == 0 && Pay(Name.Coin, 4000)) Data.SummonDictionary[Summon.Name.Fire_Golila].count++;      // the choice ticket, twice a month
    }

    /// <summary>The packs of the week, for hat coins.</summary>
    static void Shopping()
    {
        foreach (var (pack, item) in (ReadOnlySpan<(Shop.ShopItem, Name)>)
            [(Shop.ShopItem.OptionTokenPack, Name.OptionToken), (Shop.ShopItem.HighEquipPack, Name.HighEquipTicket), (Shop.ShopItem.BreakStonePack, Name.BreakStone)])
            for (int i = 0; i < Logic.shopProductInfo[pack].BuyMaxCount && Pay(Name.Coin, Logic.shopProductInfo[pack].CostCount); i++)
                AddItem(item, Logic.shopProductInfo[pack].itemCountList[0]);
    }
}
