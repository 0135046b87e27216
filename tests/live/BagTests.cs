using Scene;
using Single;
using Equip = Scene.Equipment.Equip;
using Goods = Single.Item.Name;

namespace Tests.Live;

/// <summary>What comes out of the bag.</summary>
public sealed class BagTests : IDisposable
{
    readonly OwnPlayer player = new();

    public BagTests() => Dice.Seed(3);
    public void Dispose() => player.Dispose();

    static int Pieces(Equip slot) => Data.equipDictionary[slot].countList.Sum(count => count + 1);
    static void Use(Goods item, int count) { Item.AddItem(item, count); Inventory.ConsumeItem(item, count); }

    [Fact]
    public void Thousands_of_tickets_are_used_at_once_and_bring_a_piece_each()
    {
        int before = Equipment.Slots.Sum(Pieces);
        Use(Goods.StageEquipTicket, 20_000);
        Assert.Equal((before + 20_000, 0), (Equipment.Slots.Sum(Pieces), Item.GetItemCount(Goods.StageEquipTicket)));
        Inventory.ConsumeItem(Goods.StageEquipTicket, 1); // there is none left
        Assert.Equal(before + 20_000, Equipment.Slots.Sum(Pieces));
    }

    [Fact]
    public void The_first_of_the_last_tickets_bring_hats_and_shoes()
    {
        int before = Pieces(Equip.Weapon) + Pieces(Equip.Armor);
        Use(Goods.LastEquipTicket, 30);
        Assert.Equal(before, Pieces(Equip.Weapon) + Pieces(Equip.Armor));
        Use(Goods.LastEquipTicket, 30);
        Assert.NotEqual(before, Pieces(Equip.Weapon) + Pieces(Equip.Armor));
    }

    /// <summary>The first opening, and the 500th when luck has stayed away until then.</summary>
    [Fact]
    public void The_best_of_the_crates_is_sure_now_and_then()
    {
        var prizes = Item.RandomBoxInfoDic[Goods.WonderCrate];
        var before = prizes.ToArray();
        for (int i = 0; i < prizes.Count; i++) prizes[i] = prizes[i] with { chance = i == 0 ? 0 : 10 };
        try
        {
            Use(Goods.WonderCrate, 499);
            Assert.Equal(1, Item.GetItemCount(Goods.LastEquipTicket));
            Use(Goods.WonderCrate, 1);
            Assert.Equal(2, Item.GetItemCount(Goods.LastEquipTicket));
        }
        finally { for (int i = 0; i < before.Length; i++) prizes[i] = before[i]; }
    }

    [Fact]
    public void Boxes_open_in_their_time_and_hold_no_offers_for_money()
    {
        Item.AddItem(Goods.LevelBox3, 1);
        Inventory.ConsumeItem(Goods.LevelBox3, 1);
        Assert.Equal((1, Goods.None), (Item.GetItemCount(Goods.LevelBox3), Inventory.ReadyBox()));
        Data.PlayerLevel = 26;
        Assert.Equal(Goods.LevelBox3, Inventory.ReadyBox());
        Inventory.ConsumeItem(Goods.LevelBox3, 1);
        Assert.Equal((0, Item.LevelBoxInfoDic[Goods.LevelBox3][Goods.Dia], 1, 0), (Item.GetItemCount(Goods.LevelBox3), Item.GetItemCount(Goods.Dia), Item.GetItemCount(Goods.LevelBox4), Item.GetItemCount(Goods.LimitBox1)));
    }

    [Theory]
    [InlineData(Goods.NameChangeTicket)]
    [InlineData(Goods.WaitBox3)]
    [InlineData(Goods.LevelBox3)]
    public void What_is_new_calls_when_it_can_be_used(Goods item)
    {
        (Data.TutorialIndex, Data.BestStageIndex) = (0, 0);
        Item.AddItem(item, 1);
        Assert.Equal((false, false), (Inventory.DotCheck(item), RedDot.RedDotCheck(RedDot.Type.Inventory)));
        (Data.BestStageIndex, Data.PlayerLevel) = (29, Item.ItemDictionary[Goods.LevelBox3].NeedCount);
        player.Now += TimeSpan.FromDays(1);
        Assert.Equal((true, true), (Inventory.DotCheck(item), RedDot.RedDotCheck(RedDot.Type.Inventory)));
    }

    [Fact]
    public void Whoever_clicks_on_after_the_last_box_hits_nothing_else()
    {
        using var game = Play.New(given: () => { Data.PlayerLevel = Item.ItemDictionary[Goods.LevelBox3].NeedCount - 1; Item.AddItem(Goods.LevelBox3, 1); });
        game.Run(seconds: 2.2);
        var (spot, zoom) = (game.Find("ReadyBox")!.Heart, Data.StageZoomIndex);
        game.Click(spot).Run(seconds: 3).Press(Key.Escape).Run(seconds: 1.2);
        Assert.Null(game.Find("ReadyBox"));
        game.Click(spot);
        Assert.Equal(zoom, Data.StageZoomIndex);
        game.World.Input.Move(default);
        game.Run(seconds: 1.2).Click(spot);
        Assert.NotEqual(zoom, Data.StageZoomIndex);
    }

    /// <summary>Whoever follows dots gets it open: the one on its slot leads to one on its button.</summary>
    [Fact]
    public void A_box_calls_to_be_opened_as_soon_as_it_may_be()
    {
        using var game = Play.New(given: () => Item.AddItem(Goods.LevelBox3, 1));
        game.Run(seconds: 1.2);
        Inventory.OpenInventory(Goods.LevelBox3);
        game.Run(seconds: .5);
        Assert.False(game.Find<Button>("Use")!.IsDot);
        Data.PlayerLevel = Item.ItemDictionary[Goods.LevelBox3].NeedCount - 1;
        game.Run(seconds: 1.2);
        Assert.True(game.Find<Button>("Use")!.IsDot);
    }

    /// <summary>Each level's box holds the next one's: who has risen by many opens them one after the other, with the pointer where it is.</summary>
    [Fact]
    public void Whoever_has_risen_by_many_levels_opens_box_after_box_at_one_place()
    {
        using var game = Play.New(given: () =>
        {
            Data.PlayerLevel = Item.ItemDictionary[Goods.LevelBox5].NeedCount - 1;
            foreach (var box in (Goods[])[Goods.WaitBox3, Goods.LevelBox3]) Item.AddItem(box, 1); // one that still waits stands before them
        });
        game.Run(seconds: 1.2);
        Inventory.OpenInventory(Goods.LevelBox3);
        var spot = game.Run(seconds: .5).Find("Use")!.Heart;
        for (int i = 0; i < 9; i++) game.Click(spot).Run(seconds: 3); // one click opens, the next puts away what was in it
        Assert.Equal((0, 0, 0, 1), (Item.GetItemCount(Goods.LevelBox3), Item.GetItemCount(Goods.LevelBox4), Item.GetItemCount(Goods.LevelBox5), Item.GetItemCount(Goods.LevelBox6)));
    }

    [Fact]
    public void An_offer_that_came_again_has_its_whole_time()
    {
        using var game = Play.New(given: () => Item.AddItem(Goods.LimitBox1, 1));
        game.Sleep(TimeSpan.FromDays(2));
        game.Run(seconds: 2.2);
        Assert.Equal(0, Item.GetItemCount(Goods.LimitBox1));
        Item.AddItem(Goods.LimitBox1, 1);
        Assert.True(Item.GetRemainTime(Goods.LimitBox1) > TimeSpan.FromHours(23));
    }

    [Fact]
    public void Things_can_be_chosen_while_coins_rain()
    {
        using var game = Play.New(given: () => { Item.AddItem(Goods.HighEquipTicket, 3); Item.AddItem(Goods.Gold, 1); });
        game.Run(seconds: 1.2).Click("Bag").Run(seconds: .5);
        Assert.NotEmpty(game.Find("About")!.Children); // the first thing is shown
        game.World.Input.Move(game.Find("HighEquipTicket")!.Heart);
        game.World.Input.Press();
        for (int i = 0; i < 9; i++) { Item.AddItem(Goods.Gold, 1); game.Run(seconds: .05); }
        game.World.Input.Release();
        game.Run(seconds: .2).Click("UseAll").Run(seconds: .5).Press(Key.Enter);
        game.Run(seconds: 1.5);
        Assert.Equal((0, null, null), (Item.GetItemCount(Goods.HighEquipTicket), game.Find("HighEquipTicket"), game.Find("UseAll")));
    }

    /// <summary>Jewel tokens can be had long before there are jewels.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_thing_leads_only_where_it_is_open(bool open)
    {
        using var game = Play.New(given: () =>
        {
            Data.TutorialIndex = Logic.TutorialMissionList.Count;
            Data.BestStageIndex = open ? 1900 : 30;
            Item.AddItem(Goods.CharmToken, 1);
        });
        game.Run(seconds: 1.2);
        Inventory.OpenInventory(Goods.CharmToken);
        game.Run(seconds: .5).Click("Go").Run(seconds: 1);
        Assert.Equal(open, game.Find("Draw") != null);
    }

    [Fact]
    public void Another_name_costs_its_ticket()
    {
        using var game = Play.New(given: () => (Data.BestStageIndex, Cloud.NickName) = (29, "Lumi"));
        Item.AddItem(Goods.NameChangeTicket, 1);
        game.Run(seconds: 1.2);
        Inventory.UseChoiceItem(Goods.NameChangeTicket);
        game.Run(seconds: .5);
        game.World.Input.Type("Lumo");
        game.Press(Key.Enter).Run(seconds: .5);
        Assert.Equal(("Lumi", 1), (Cloud.NickName, Item.GetItemCount(Goods.NameChangeTicket))); // one more question
        game.Press(Key.Enter).Run(seconds: .5);
        Assert.Equal(("Lumo", 0), (Cloud.NickName, Item.GetItemCount(Goods.NameChangeTicket)));
        Assert.All(new[] { "L", "Lumolumo", "L mo", "GM1", "Lumo\n" }, name => Assert.False(Cloud.IsName(name)));
        Assert.True(Cloud.IsName("Sigma"));
    }
}
