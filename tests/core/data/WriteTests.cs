using Single;

namespace Tests;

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
