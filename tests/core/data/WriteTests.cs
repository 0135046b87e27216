using Single;
using Single.Manager;

namespace Tests.Core;

public class WriteTests
{
    [Fact]
    public void The_earlier_wish_stands_and_is_kept_a_frame_after_its_time()
    {
        using var player = new OwnPlayer();
        var world = new World();
        world.Root.Add(new Data());
        Data.itemDictionary[Item.Name.Dia] = new(Item.Name.Dia, 3, false);
        foreach (float time in new[] { 5f, 1f, 5f }) Data.SetReservationData(Data.DataSet.Item, time);
        Assert.Equal(1, Data.reservationDictionary[Data.DataSet.Item]);

        Cloud.CloudActive = false;
        world.Advance(9);
        Assert.Equal("{}", Saved());
        Cloud.CloudActive = true;
        world.Advance(1);
        Assert.Equal("{}", Saved());
        world.Advance(.01);
        Assert.Equal("""{"1":3.0}""", Saved());
        Assert.Empty(Data.reservationDictionary);

        static string Saved() => Data.LoadCache("ItemCountData", "");
    }

    [Fact]
    public void The_end_of_the_program_saves()
    {
        using var player = new OwnPlayer();
        var world = new World();
        world.Root.Add(new Data());
        Data.StageIndex = 12;
        world.End();
        player.Login();
        Assert.Equal(12, Data.StageIndex);
    }

    /// <summary>Nobody asked for any of these sets to be written.</summary>
    [Fact]
    public void A_set_that_fails_costs_only_itself()
    {
        using var player = new OwnPlayer();
        var party = Data.PartyDictionary[Scene.Party.Game.Gold];
        party.leaderIndex = Summon.Name.Fire_Fox;
        player.Save();
        party.summonList = null!;
        Data.equipAddDictionary[Scene.Equipment.Equip.Weapon].level = 7;
        var failed = new List<Exception>();
        Faults.Outlive = failed.Add;
        try { player.Save(); }
        finally { Faults.Outlive = null; }
        player.Login();
        Assert.Equal((1, 7, Summon.Name.Fire_Fox), (failed.Count, Data.equipAddDictionary[Scene.Equipment.Equip.Weapon].level,
            Data.PartyDictionary[Scene.Party.Game.Gold].leaderIndex));
    }

    /// <summary>Even when a save fails as a whole, the next one is on its way.</summary>
    [Fact]
    public void One_bad_second_does_not_end_all_saving()
    {
        using var player = new OwnPlayer();
        var world = new World();
        world.Root.Add(new TimeManager());
        TimeManager.ResetDelayTime(TimeManager.DelayType.LocalSave, .5);
        Data.PartyDictionary[Scene.Party.Game.Gold].summonList = null!;
        Assert.Throws<NullReferenceException>(() => { for (int i = 0; i < 60; i++) Second(); });
        Data.PartyDictionary[Scene.Party.Game.Gold].summonList = [];
        Data.StageIndex = 5;
        for (int i = 0; i < 120; i++) Second();
        world.Root.Destroy();
        player.Login();
        Assert.Equal(5, Data.StageIndex);

        void Second()
        {
            player.Now += TimeSpan.FromSeconds(1 / 60.0);
            world.Advance(1 / 60.0);
        }
    }

    /// <summary>A disk that was full when he chose his name, or came for the first time.</summary>
    [Fact]
    public void Who_somebody_is_gets_written_as_soon_as_there_is_space_again()
    {
        using var player = new OwnPlayer();
        string full = Storage.PathOf("secrets") + ".new";
        Directory.CreateDirectory(full);
        Storage.Secrets.Set("Player", "anna");
        Assert.False(Storage.Secrets.Settle());
        Directory.Delete(full);
        player.Save();
        Storage.Use(player.Folder); // as at the next start
        Assert.Equal("anna", Storage.Secrets.Get("Player", ""));
    }

    [Fact]
    public void A_fight_writes_without_leaving_waste()
    {
        using var player = new OwnPlayer();
        Data.SetAllData();
        long before = GC.GetAllocatedBytesForCurrentThread();
        Data.SetAllData();
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }
}
