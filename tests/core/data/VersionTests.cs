using Single;

namespace Tests.Core;

public class VersionTests
{
    [Theory]
    [InlineData(0, 10, 3)]
    [InlineData(7, 10, 60)]
    [InlineData(8, 10, 60)]
    [InlineData(9, 10, 3)]
    [InlineData(10, 10, 3)]
    [InlineData(12, 12, 3)]
    public void Diamonds_spent_are_counted_anew_by_build_9(int saved, int then, int count)
    {
        using var player = new OwnPlayer();
        Data.DataVersion = saved;
        var mission = Data.dayMissionDic[Scene.Mission.Name.UseDia];
        mission.count = 3;
        Data.CheckVersion();
        Assert.Equal((then, count), (Data.DataVersion, mission.count));
    }

    [Fact]
    public void Build_8_gives_tickets_and_pays_back_skins()
    {
        using var player = new OwnPlayer();
        Data.DataVersion = 7;
        Data.SaveCache("EventSweepView", 1);
        Data.BossPetSkinDataDic[BossPet.Skin.StarDog].Level = 0;
        Data.BossPetSkinDataDic[BossPet.Skin.Dino].Level = 2;
        Data.CheckVersion();
        Assert.Equal((95, 97, 1), (Data.contentsDic[GameManager.Game.Gold].ticketCount, Data.contentsDic[GameManager.Game.Hp].ticketCount,
            Data.contentsDic[GameManager.Game.Boss].ticketCount));
        Assert.Equal((0, 0), (Data.LoadCache("EventSweepView", 0), Item.GetItemCount(Item.Name.Coin)));

        // it waits in the mailbox, and comes once
        Assert.Equal(34000, Assert.Single(Single.Manager.PostManager.postDataList).Items[PostBox.Reward.Coin]);
        Assert.Single(Single.Manager.PostManager.TakeOwn());
        Assert.Empty(Single.Manager.PostManager.TakeOwn());
        Assert.Equal((34000, 0), (Item.GetItemCount(Item.Name.Coin), Single.Manager.PostManager.postDataList.Count));
    }
}
