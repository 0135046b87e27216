using Scene;
using Single;
using Single.Manager;
using Type = Scene.Charm.Type;

namespace Tests.Growing;

/// <summary>Jewellery and collections, by clicks.</summary>
public class PieceTests
{
    static Play Open(Load.SceneName screen, Action given)
    {
        var game = Play.New(given: () =>
        {
            (Data.TutorialIndex, Data.StageIndex) = (Logic.TutorialMissionList.Count, 400);
            given();
        });
        game.Run(seconds: .5);
        CanvasUI.AddScene(screen);
        return game.Run(seconds: .8);
    }

    [Theory]
    [InlineData(10, 5, true)] // of these, two make one of the other kind
    [InlineData(3, 4, false)]
    public void Jewels_are_fused_upwards_or_traded_for_the_other_kind(int piece, int spare, bool trades)
    {
        int step = 0;
        using var game = Open(Load.SceneName.Charm, () =>
        {
            (Charm.infoMenu, Charm.selectIndex) = (Charm.Menu.Combine, piece);
            Data.charmDictionary[Type.Ring].countList[piece] = spare;
            step = trades ? 2 : Logic.charmDictionary[Type.Ring][piece].combineCount;
        });
        if (trades) game.Find<Segments>("Into")!.On = 1;
        game.Run(seconds: .1).Click("Combine");
        Assert.Equal(spare - step, Charm.GetCount(Type.Ring, piece));
        Assert.Equal(trades ? (-1, 0) : (0, -1), (Charm.GetCount(Type.Ring, piece + 1), Charm.GetCount(Type.Necklace, piece)));
    }

    [Fact]
    public void The_best_jewel_can_only_be_traded()
    {
        using var game = Open(Load.SceneName.Charm, () =>
        {
            (Charm.infoMenu, Charm.selectIndex) = (Charm.Menu.Combine, Charm.FinalIndex);
            Data.charmDictionary[Type.Ring].countList[Charm.FinalIndex] = 2;
        });
        Assert.Null(game.Find("Into"));
        game.Click("Combine");
        Assert.Equal((0, 0), (Charm.GetCount(Type.Ring, Charm.FinalIndex), Charm.GetCount(Type.Necklace, Charm.FinalIndex)));
    }

    [Fact]
    public void Whoever_has_no_jewels_yet_is_called_to_none()
    {
        using var game = Open(Load.SceneName.Charm, () => { });
        foreach (var kind in Scene.Charm.Kinds) Assert.DoesNotContain(game.Find($"{kind}")!.Children, child => child is Dot { Active: true });
    }

    [Fact]
    public void A_double_click_collects_from_the_same_collection()
    {
        using var game = Open(Load.SceneName.Collection, () =>
        {
            foreach (var name in new[] { Collection.Name.A, Collection.Name.B })
                foreach (var (type, index, count) in Logic.collectionDictionary[name][0].equip) Data.equipDictionary[type].countList[index] = count;
        });
        var collect = game.Find("A")!.Find<Engine.Button>("Collect")!;
        float before = Logic.playerMainStat.GetStatObject(Logic.StatName.PerWeaponAtk) is var rate ? (float)rate : 0;
        game.Click(collect.Heart).Click(collect.Heart).Run(seconds: 1.5);
        Assert.Equal((1, 0), (Data.collectionDictionary[Collection.Name.A], Data.collectionDictionary[Collection.Name.B]));
        Assert.True((float)Logic.playerMainStat.GetStatObject(Logic.StatName.PerWeaponAtk) > before);
    }

    [Fact]
    public void Later_collections_wait_for_their_stage()
    {
        using var game = Open(Load.SceneName.Collection, () =>
        {
            foreach (var (type, index, count) in Logic.collectionDictionary[Collection.Name.C][0].equip) Data.equipDictionary[type].countList[index] = count;
        });
        game.Click(game.Find("C")!.Find<Engine.Button>("Collect")!);
        Assert.Equal(0, Data.collectionDictionary[Collection.Name.C]);
        Data.BestStageIndex = Collection.OpenStage - 1;
        Load.UpdateLastScene();
        game.Click(game.Find("C")!.Find<Engine.Button>("Collect")!);
        Assert.Equal(1, Data.collectionDictionary[Collection.Name.C]);
    }

    [Fact]
    public void A_locked_piece_calls_nobody()
    {
        Equipment.InfoData[] price = [];
        using var game = Open(Load.SceneName.Collection, () =>
        {
            price = Logic.collectionDictionary[Collection.Name.A][0].equip;
            foreach (var (type, index, count) in price) Data.equipDictionary[type].countList[index] = count;
        });
        Assert.True(Collection.CanCollect(Collection.Name.A));
        Data.equipDictionary[price[0].type].lockList[price[0].index] = true;
        Assert.Equal((false, Word.Sentence.Popup_LockEquip), (Collection.CanCollect(Collection.Name.A), Equipment.RefusalOf(price)));
    }
}
