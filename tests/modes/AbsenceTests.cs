using Game;
using Single;
using Item = Single.Item;
using Offline = Game.StageManager.OfflineItem;

namespace Tests.Modes;

/// <summary>What an absence brings.</summary>
public sealed class AbsenceTests : IDisposable
{
    readonly OwnPlayer player = new();
    public void Dispose() => player.Dispose();

    static double Count(int seconds, Offline item, bool isDouble = true) =>
        StageManager.GetOfflineRewardCount(Data.BestStageIndex, seconds, isDouble, item, 0);

    [Theory]
    [InlineData(299, 0, 0, 0)]
    [InlineData(300, 10, 0, 1)]
    [InlineData(1800, 60, 1, 6)]
    [InlineData(72000, 2400, 40, 240)]
    public void Parts_of_a_period_bring_nothing(int seconds, int dia, int bingo, int payments)
    {
        int tickets = global::GameManager.GetStageInfo(0).equipTicket; // nothing is cleared yet: the first stage counts
        var paid = (Count(seconds, Offline.Dia), Count(seconds, Offline.Bingo), Count(seconds, Offline.EquipTicket));
        Assert.Equal((dia, bingo, payments * tickets), paid);
    }

    [Fact]
    public void Only_experience_gold_and_stones_are_halved()
    {
        Data.BestStageIndex = 99;
        var row = global::GameManager.GetStageInfo(99);
        Assert.Equal(Logic.GetLastGold(525 * 1200 * row.gold), Count(72000, Offline.Gold));
        for (Offline item = 0; item < Offline.NumOf; item++)
        {
            double all = Count(72000, item), plain = Count(72000, item, isDouble: false);
            Assert.InRange(plain, item <= Offline.Stone ? all / 2 - 1 : all, item <= Offline.Stone ? all / 2 : all);
        }
    }

    [Fact]
    public void Charms_come_once_their_screen_is_open()
    {
        Assert.Equal(0, Count(72000, Offline.CharmToken));
        Data.BestStageIndex = 1819;
        Assert.Equal(17, Count(72000, Offline.CharmToken));
    }

    [Fact]
    public void The_piglet_raises_gold_and_its_limit_break_stones()
    {
        double gold = Count(6000, Offline.Gold), stone = Count(6000, Offline.Stone);
        var pig = Data.SummonDictionary[Summon.Name.Light_GoldPig];
        (pig.count, pig.level) = (0, 2);
        Assert.Equal((gold * 1.3f, stone), (Count(6000, Offline.Gold), Count(6000, Offline.Stone)));
        (pig.level, pig.limitBreak) = (6, true);
        Assert.Equal((gold * 1.6f, stone * 1.5f), (Count(6000, Offline.Gold), Count(6000, Offline.Stone)));
    }

    /// <summary>The kills of the absence are counted beside it: 80,000.</summary>
    [Theory]
    [InlineData(400000, 1, -50000)]
    [InlineData(900000, 2, 0)]
    public void A_map_takes_its_kills_and_leaves_the_rest(int kills, int maps, int left)
    {
        Data.StageKillCount = kills;
        var map = StageManager.GetOfflineReward(0, 200 * 60, true, Offline.TreasureMap, Data.StageKillCount);
        Assert.Equal((maps, maps, left), (map!.count, Item.GetItemCount(Item.Name.TreasureMap), Data.StageKillCount));
    }
}
