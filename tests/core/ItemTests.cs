using Single;
using static Single.Item;

namespace Tests.Core;

public sealed class ItemTests : IDisposable
{
    readonly OwnPlayer player = new();
    public void Dispose() => player.Dispose();

    [Theory]
    [InlineData(Name.Dia, 9, 10, false, 9)]
    [InlineData(Name.Dia, 10, 10, true, 0)]
    [InlineData(Name.Gold, 1e20, 1, true, 1e20)]
    [InlineData(Name.WonderCrate, 0, 0, true, 0)]
    [InlineData(Name.WonderCrate, 0, 1, false, 0)]
    public void Who_has_enough_pays(Name item, double owned, double price, bool pays, double left)
    {
        SetItem(item, owned);
        double seen = -1;
        Assert.Equal(pays, PayItem(item, price, () => seen = GetItemCount(item)));
        Assert.Equal((left, pays ? owned : -1), (GetItemCount(item), seen));
        Assert.Equal(left > 0, Data.itemDictionary.ContainsKey(item));
    }

    [Theory]
    [InlineData(Name.Dia, Data.DataLog.UseDia, Data.DataLog.DayUseDia)]
    [InlineData(Name.BingoToken, Data.DataLog.UseBingoToken)]
    [InlineData(Name.BreakStone, Data.DataLog.UseBreakStone)]
    [InlineData(Name.LastEquipTicket, Data.DataLog.UseLastEquipTicket)]
    [InlineData(Name.EquipChoiceTicket, Data.DataLog.UseEquipChoiceTicket)]
    [InlineData(Name.WonderCrate, Data.DataLog.UseWonderCrate)]
    [InlineData(Name.TreasureMap, Data.DataLog.UseTreasureMap)]
    [InlineData(Name.Gold)]
    public void What_is_spent_is_counted(Name item, params Data.DataLog[] logs)
    {
        var before = new Dictionary<Data.DataLog, double>(Data.dataLogDictionary);
        SetItem(item, 10);
        UseItem(item, 3);
        UseItem(item, 9);
        Assert.Equal(0, GetItemCount(item));
        Assert.Equal(logs, Data.dataLogDictionary.Where(log => log.Value == before[log.Key] + 12).Select(log => log.Key).Order());
    }

    [Theory]
    [InlineData(Name.Gold, false)]
    [InlineData(Name.StageEquipTicket, false)]
    [InlineData(Name.SummonToken, true)]
    [InlineData(Name.LevelBox50, true)]
    public void News_is_marked_until_it_is_seen(Name item, bool isNew)
    {
        bool Mark() => Data.itemDictionary[item].isNew;
        AddItem(item, 5);
        Assert.Equal(isNew, Mark());
        ViewItem(item);
        Assert.False(Mark());
        AddItem(item, -1);
        Assert.False(Mark());
        AddItem(item, 1);
        Assert.Equal(isNew, Mark());
    }

    [Fact]
    public void A_capped_item_stops_at_its_cap()
    {
        var before = ItemDictionary[Name.Coin];
        ItemDictionary[Name.Coin] = before with { maxCount = 100 };
        AddItem(Name.Coin, 250);
        ItemDictionary[Name.Coin] = before;
        Assert.Equal(100, GetItemCount(Name.Coin));
    }

    [Theory]
    [InlineData(250, 100, 0, 2)]
    [InlineData(250, 100, 1, 1)]
    [InlineData(0, 100, 5, 0)]
    [InlineData(1e30, 1, 0, int.MaxValue - 1)]
    [InlineData(1e30, 1, 50, 50)]
    public void So_many_portions_can_be_paid(double owned, double portion, int most, int portions)
    {
        SetItem(Name.Gold, owned);
        Assert.Equal(portions, GetDivCount(Name.Gold, portion, most));
    }

    [Fact]
    public void A_box_waits_from_the_moment_it_was_first_got()
    {
        AddItem(Name.WaitBox1, 1);
        player.Now += TimeSpan.FromSeconds(100);
        AddItem(Name.WaitBox1, 1);
        Assert.Equal(200, GetRemainTime(Name.WaitBox1).TotalSeconds);
        player.Now += TimeSpan.FromDays(1);
        Assert.Equal(TimeSpan.Zero, GetRemainTime(Name.WaitBox1));
        UseItem(Name.WaitBox1, 2);
        AddItem(Name.WaitBox1, 1);
        Assert.Equal(300, GetRemainTime(Name.WaitBox1).TotalSeconds);
        Assert.Equal(TimeSpan.MaxValue, GetRemainTime(Name.Gold));
        Assert.Equal((true, false), (IsTimeRemove(Name.LimitBox1), IsTimeRemove(Name.WaitBox1)));
    }

    [Theory]
    [InlineData("{}")]
    [InlineData("{\"24\":\"yesterday\",\"29\":\"\"}")]
    [InlineData("{\"24\":\"2050-01-01 00:00:00\"}")]
    public void A_lost_time_begins_anew_at_the_next_login(string times)
    {
        AddItem(Name.WaitBox1, 1);
        AddItem(Name.LimitBox1, 1);
        AddItem(Name.Gold, 1);
        player.Plant("ItemGetTimeData", times);
        player.Now += TimeSpan.FromDays(9);
        player.Login();
        Assert.Equal((300, 86400), (GetRemainTime(Name.WaitBox1).TotalSeconds, GetRemainTime(Name.LimitBox1).TotalSeconds));
        Assert.Equal(2, Data.itemGetDictionary.Count);
    }

    [Fact]
    public void Counts_read_as_players_expect()
    {
        SetItem(Name.Gold, 12345678);
        Assert.Equal(("12.35B", "12.35B", "12.346B"), (ToStringCount(Name.Gold, 12345678), GetStringCount(Name.Gold, false), GetStringCount(Name.Gold, true)));
        Assert.Equal(("1,234,568", "2"), (ToStringCount(Name.Dia, 1234567.5), ToStringCount(Name.Dia, 2.5)));
        Assert.Equal(("", "Lv1000"), (GetItemLevelString(Name.WaitBox1), GetItemLevelString(Name.LevelBox50)));
    }

    [Fact]
    public void Boxes_lead_from_one_to_the_next()
    {
        Assert.Equal([Name.Dia, Name.OptionToken, Name.SummonToken, Name.HighEquipTicket, Name.LevelBox1], WaitBoxInfoDic[Name.WaitBox1].Keys);
        Assert.Equal([Name.Dia, Name.Coin, Name.BingoToken, Name.LevelBox2, Name.WaitBox2], LevelBoxInfoDic[Name.LevelBox1].Keys);
        Assert.Equal(Name.LastEquipTicket, RandomBoxInfoDic[Name.WonderCrate][0].item);
    }
}
