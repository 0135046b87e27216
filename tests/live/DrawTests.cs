using Scene;
using Single;
using static Scene.RandomShop;
using Element = Entity.ElementType;
using Equip = Scene.Equipment.Equip;

namespace Tests.Live;

/// <summary>What a draw brings.</summary>
public sealed class DrawTests : IDisposable
{
    readonly OwnPlayer player = new();

    public DrawTests() => Dice.Seed(5);
    public void Dispose() => player.Dispose();

    [Fact]
    public void The_odds_shown_are_the_odds_drawn()
    {
        const int draws = 200_000;
        Data.RandomLevel = Logic.MaxRandomLevel - 1;
        Data.AddLogCount(Data.DataLog.SummonDraw, 4);
        Same(Logic.equipRandomInfoList[^1].rateList, DrawEquip(Equip.Hat, draws).Select(one => (one.Thing, one.Count)));
        Same(Charm.randomInfoList, DrawCharm(draws).Select(one => (one.Thing.Index, one.Count)));
        var box = Logic.summonRandomInfoList[2];
        Same([.. box.Values.Select(rate => (double)rate)],
            DrawSummon(2, draws).Select(one => (box.Keys.ToList().IndexOf(Logic.GetSummonElement(one.Thing)), 1)));

        static void Same(IReadOnlyList<double> rates, IEnumerable<(int Index, int Count)> drawn)
        {
            var share = new double[rates.Count];
            foreach (var (index, count) in drawn) share[index] += count * 100.0 / draws;
            for (int i = 0; i < share.Length; i++) Assert.InRange(share[i], rates[i] - .4, rates[i] + .4);
        }
    }

    [Fact]
    public void A_level_rises_inside_a_purchase_and_the_next_draw_uses_its_odds()
    {
        var rows = Logic.equipRandomInfoList.ToArray();
        Logic.equipRandomInfoList.Clear();
        Logic.equipRandomInfoList.AddRange([new(0, [1, 0, 0]), new(10, [0, 1, 0]), new(2, [0, 0, 1])]);
        try
        {
            Data.RandomExp = 9;
            Assert.Equal([(0, 1), (1, 2), (2, 3)], DrawEquip(Equip.Weapon, 6).Select(one => (one.Thing, one.Count)));
            Assert.Equal((2, 0), (Data.RandomLevel, Data.RandomExp));
        }
        finally { Logic.equipRandomInfoList.Clear(); Logic.equipRandomInfoList.AddRange(rows); }
    }

    [Fact]
    public void A_draw_brings_coins_progress_and_steps_towards_a_ticket()
    {
        Data.TutorialIndex = Tutorial.FirstOpenIndex(Tutorial.Mission.WeaponDraw);
        DrawEquip(Equip.Weapon, 1300);
        DrawEquip(Equip.Armor, 1200);
        Assert.Equal((2500, 2500, 2500), (Item.GetItemCount(Item.Name.Coin), Data.GetLog(Data.DataLog.EquipDraw), Data.TutorialClearCount));
        Assert.Equal((2, 500, 0), (TakeTickets(charm: false), Data.RandomEquipCount, TakeTickets(charm: false)));
        DrawCharm(1100);
        Assert.Equal((1, 100, 0), (TakeTickets(charm: true), Data.RandomCharmCount, TakeTickets(charm: true)));
    }

    /// <summary>Whatever egg they come from, and bought at once or one by one.</summary>
    [Theory]
    [InlineData(0, 10)]
    [InlineData(2, 1)]
    public void The_first_four_dragons_are_known(int box, int atOnce)
    {
        var drawn = new List<Drawn<Summon.Name>>();
        while (drawn.Count < 4) drawn.AddRange(DrawSummon(box, atOnce));
        Assert.True(Logic.IsChaosSummon(drawn[0].Thing));
        Assert.Equal(Summon.Name.Fire_Gorilla, drawn[1].Thing);
        Assert.Equal(4, drawn.Take(4).Select(one => one.Thing).Distinct().Count());
        Assert.All(drawn.Take(4), one => Assert.True(one.IsNew));
    }

    /// <summary>The show goes on whatever its clip does, may be skipped, and can't be closed before one has seen it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_was_bought_is_seen(bool skips)
    {
        using var game = Play.New(given: () =>
        {
            Data.TutorialIndex = Tutorial.FirstOpenIndex(Tutorial.Mission.WeaponDraw);
            Item.AddItem(Item.Name.Dia, 1000);
        });
        game.Run(seconds: 1.2).Click("RandomShop").Run(seconds: .5);
        game.Click("Draw").Run(seconds: .5);
        Assert.Equal(10, game.Find<Amount>("Amount")!.Slide.Value); // as the guide asks
        game.Click("Yes").Run(seconds: .5);
        Assert.Equal((800, 10), (Item.GetItemCount(Item.Name.Dia), Item.GetItemCount(Item.Name.Coin)));
        game.Find<Controller.SkeletonControllerUI>("Box")!.SetSpeed(0); // it would never say when
        game.Press(Key.Escape).Run(seconds: .3);
        Assert.NotNull(game.Find("DrawShow"));
        Assert.Null(game.Find("DrawOk"));
        if (skips) game.Press(Key.Space).Press(Key.Enter).Press(Key.Enter).Run(seconds: .7); else game.Run(seconds: 12);
        game.Click("DrawOk").Run(seconds: .5);
        Assert.Null(game.Find("DrawShow"));
        Assert.Equal(800, Item.GetItemCount(Item.Name.Dia));
    }

    /// <summary>The fight goes on below, and the shop looks at what it brings.</summary>
    [Fact]
    public void A_boss_who_falls_meanwhile_leaves_the_show_alone()
    {
        using var game = Play.New(given: () =>
        {
            (Data.TutorialIndex, Data.StageIndex, Data.BestStageIndex) = (Logic.TutorialMissionList.Count, 12, 11);
            Item.AddItem(Item.Name.Dia, 1000);
        });
        game.ToBoss();
        CanvasUI.AddScene(Single.Manager.Load.SceneName.RandomShop);
        game.Run(seconds: .8);
        game.Click("Draw").Run(seconds: .5).Click("Yes").Run(seconds: .8);
        game.Monsters[0].EntityKill(game.Mage);
        game.Run(seconds: 3);
        Assert.Equal((12, true), (Data.BestStageIndex, game.Find("DrawShow") != null));
    }

    [Fact]
    public void Dragons_that_are_new_step_out_one_after_the_other()
    {
        using var game = Play.New(given: () =>
        {
            Data.TutorialIndex = Tutorial.FirstOpenIndex(Tutorial.Mission.DrawSummon);
            Item.AddItem(Item.Name.SummonToken, 2);
        });
        game.Run(seconds: 1.2);
        randomMenu = Menu.Summon;
        CanvasUI.AddScene(Single.Manager.Load.SceneName.RandomShop);
        game.Run(seconds: .5).Click("Draw").Run(seconds: .5).Click("Yes").Run(seconds: .5);
        game.Press(Key.Space).Press(Key.Space).Run(seconds: .1);
        var first = game.Find("Guests");
        Assert.Single(first!.Children);
        Assert.Null(game.Find("DrawOk"));
        game.Press(Key.Space).Run(seconds: .1);
        Assert.NotSame(first, game.Find("Guests"));
        game.Run(seconds: 5);
        Assert.Null(game.Find("Guests"));
        game.Click("DrawOk");
    }

    [Fact]
    public void The_open_tab_has_no_dot_and_the_others_have_theirs()
    {
        using var game = Play.New(given: () => Data.TutorialIndex = Logic.TutorialMissionList.Count);
        CanvasUI.AddScene(Single.Manager.Load.SceneName.RandomShop);
        game.Run(seconds: .8);
        Engine.Button Tab(int tab) => game.Find("Tabs")!.Find<Engine.Button>($"{tab}")!;
        bool[] Dots() => [.. new[] { 0, 1 }.Select(tab => Tab(tab).Children.OfType<Dot>().Single().Active)];
        Assert.Equal([false, true], Dots()); // there is a free draw in both
        game.Click(Tab(1));
        Assert.Equal([true, false], Dots());
    }

    [Theory]
    [InlineData(0, "Grades J to L")]
    [InlineData(6, "Grades J to U")]
    public void No_grade_is_promised_that_never_comes(int level, string grades)
    {
        using var game = Play.New(given: () => (Data.TutorialIndex, Data.RandomLevel) = (Logic.TutorialMissionList.Count, level));
        CanvasUI.AddScene(Single.Manager.Load.SceneName.RandomShop);
        game.Run(seconds: .8);
        Assert.Contains(grades, Eye.Texts(game.Find("Box0")!));
    }

    [Fact]
    public void What_the_fight_opens_is_open_here_too()
    {
        using var game = Play.New(given: () => Data.TutorialIndex = Logic.TutorialMissionList.Count);
        CanvasUI.AddScene(Single.Manager.Load.SceneName.RandomShop);
        game.Run(seconds: .8);
        Engine.Button jewels = game.Find("Tabs")!.Find<Engine.Button>($"{(int)Menu.Charm}")!;
        Assert.False(jewels.Enabled);
        Data.BestStageIndex = OpenCount(Menu.Charm);
        game.Run(seconds: 1.1);
        Assert.True(jewels.Enabled);
    }

    [Fact]
    public void Who_cannot_pay_is_told_so()
    {
        using var game = Play.New(given: () => Data.TutorialIndex = Logic.TutorialMissionList.Count);
        game.Run(seconds: 1.2);
        CanvasUI.AddScene(Single.Manager.Load.SceneName.RandomShop);
        game.Run(seconds: 5);
        int said = game.Find("Messages")!.Children.Count;
        game.Click("Draw").Run(seconds: .2);
        Assert.Equal(said + 1, game.Find("Messages")!.Children.Count);
    }

    [Fact]
    public void Who_cannot_pay_a_second_time_is_told_so_in_the_show()
    {
        using var game = Play.New(given: () =>
        {
            Data.TutorialIndex = Logic.TutorialMissionList.Count;
            Item.AddItem(Item.Name.Dia, EquipDrawCost);
        });
        CanvasUI.AddScene(Single.Manager.Load.SceneName.RandomShop);
        game.Run(seconds: .8).Click("Draw").Run(seconds: .5).Click("Yes").Until(() => game.Find("DrawAgain") != null, atMost: 9).Run(seconds: .3);
        game.Click("DrawAgain").Run(seconds: .3);
        Assert.True(game.Says(Word.GetLack(Item.Name.Dia)));
    }

    [Fact]
    public void Once_all_of_an_element_are_owned_any_of_them_comes()
    {
        foreach (var dragon in Logic.GetElementSummonList(Element.Water)) SummonInfo.AddSummon(dragon, 1);
        Assert.Equal(Element.Water, Logic.GetSummonElement(GetElementSummon(Element.Water, true)));
    }
}
