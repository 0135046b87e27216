using Scene;
using Single;
using Single.Manager;
using Menu = Scene.Growth.Menu;

namespace Tests.Growing;

/// <summary>The ways to grow, by clicks on their screen.</summary>
public class GrowthTests
{
    static Play Open(Menu tab, Action given)
    {
        var game = Play.New(given: () =>
        {
            Data.TutorialIndex = Logic.TutorialMissionList.Count;
            Data.BestStageIndex = 700;
            given();
            (Growth.MainMenu, Growth.gameMenu, Growth.LabItemMode) = (tab, Party.Game.Stage1, true); // as the door leaves them
        });
        game.Run(seconds: .5);
        CanvasUI.AddScene(Load.SceneName.Growth);
        return game.Run(seconds: .8);
    }

    static Play Hold(Play game, string button, double seconds)
    {
        game.World.Input.Move(game.Find(button)!.Heart);
        game.World.Input.Press();
        game.Run(seconds);
        game.World.Input.Release();
        return game.Run(seconds: .1);
    }

    // ---- the accessory
    [Theory, InlineData(0, 5), InlineData(1, 5), InlineData(1, 40)]
    public void A_held_button_stops_at_the_end_of_the_tier_and_pays_each_step_once(int mode, int left)
    {
        const int tier = 90; // the monsters' gold is nothing beside its price
        double step = 0;
        using var game = Open(Menu.Acce, () =>
        {
            (Data.AcceLevel, Data.AcceUpgrade) = (tier, 100 - left);
            step = Logic.GetAcceInfo(tier).upgradeCost;
            Item.SetItem(Item.Name.Gold, 1000 * step);
        });
        if (mode == 0) game.Click(game.Find("Mode")!.Find<Control>("0")!);
        double gold = Item.GetItemCount(Item.Name.Gold);
        Hold(game, "Upgrade", 3);
        Assert.Equal((tier, 100), (Data.AcceLevel, Data.AcceUpgrade));
        Assert.Equal(gold - left * step, gold = Item.GetItemCount(Item.Name.Gold), step / 2);
        game.Click("GradeUp");
        Assert.Equal((tier + 1, 0), (Data.AcceLevel, Data.AcceUpgrade));
        Assert.Equal(gold - Logic.GetAcceInfo(tier).levelUpCost, Item.GetItemCount(Item.Name.Gold), step / 2);
        game.Run(seconds: 1);
        Assert.Equal(0, Data.AcceUpgrade);
    }

    // ---- options
    /// <summary>The set that was shown last goes into the fight: nobody wonders for days why he is weaker.</summary>
    [Fact]
    public void Whoever_leaves_with_another_set_reads_what_it_changes()
    {
        using var game = Open(Menu.Acce, () => (Data.AcceLevel, Data.AcceOption.optionList[0][0]) = (1, Growth.AcceOption.AcceDef));
        Assert.Equal(0, Data.PartyDictionary[Party.Game.Stage1].accePresetIndex);
        game.Click(game.Find("Sets")!.Find<Control>("1")!).Run(seconds: .3).Press(Key.Escape).Run(seconds: .3);
        Assert.Equal(1, Data.PartyDictionary[Party.Game.Stage1].accePresetIndex);
        Assert.Contains(Eye.Texts(game.Find("Messages")!), text => text.Contains("Brooch · Set 2 · ") && text.Contains("Max HP") && text.Contains("×0."));
    }

    [Fact]
    public void The_first_option_is_kept_at_once_a_second_one_waits_for_the_player()
    {
        var holder = Growth.OptionHolder.Acce;
        using var game = Open(Menu.Acce, () => { Data.AcceLevel = 1; Item.SetItem(Item.Name.OptionToken, 10); });
        game.Click("Slot0").Run(seconds: .4).Click("Roll");
        var first = holder[0, 0];
        Assert.False(first.IsNone);
        Assert.True(holder[1, 0].IsNone);
        game.Run(seconds: .3).Click("Roll").Run(seconds: .3);
        if (game.Find("Question") != null) game.Click("Yes").Run(seconds: .3);
        Assert.Equal(first, holder[0, 0]);
        game.Press(Key.Escape).Run(seconds: .3);
        Assert.False(game.Find("Option")!.Find<Control>("Close")!.Active);
        Assert.NotNull(game.Find("Keep")); // still asked
        game.Click("Now").Click("Keep").Run(seconds: .3);
        if (game.Find("Question") != null) game.Click("Yes").Run(seconds: .3);
        Assert.Equal(first, holder[0, 0]);
        Assert.Equal(8, Item.GetItemCount(Item.Name.OptionToken));
        game.Press(Key.Escape).Run(seconds: .3);
        Assert.Null(game.Find("Option"));
    }

    [Fact]
    public void Enter_takes_what_came_and_leaves_and_throws_no_more_dice()
    {
        var holder = Growth.OptionHolder.Acce;
        using var game = Open(Menu.Acce, () => { Data.AcceLevel = 1; Item.SetItem(Item.Name.OptionToken, 10); });
        game.Click("Slot0").Run(seconds: .4).Click("Roll").Run(seconds: .3).Press(Key.Enter).Run(seconds: .4);
        Assert.Equal((9, null), (Item.GetItemCount(Item.Name.OptionToken), game.Find("Option")));
        holder[0, 0] = new(7, 0);
        game.Click("Slot0").Run(seconds: .4).Click("Roll").Run(seconds: .3).Press(Key.Enter).Run(seconds: .3).Press(Key.Enter).Run(seconds: .4);
        Assert.Equal((8, null), (Item.GetItemCount(Item.Name.OptionToken), game.Find("Option")));
    }

    [Fact]
    public void A_top_option_is_never_thrown_away_without_a_question()
    {
        var holder = Growth.OptionHolder.Acce;
        using var game = Open(Menu.Acce, () =>
        {
            Data.AcceLevel = 1;
            Item.SetItem(Item.Name.OptionToken, 10);
            holder[0, 0] = new(0, 4);
        });
        game.Click("Slot0").Run(seconds: .4).Click("Roll").Run(seconds: .3);
        Assert.Contains(game.Find("Now")!.Children, mark => mark is Dot { Active: true }); // it is the better one
        game.Click("Keep").Run(seconds: .4);
        Assert.NotNull(game.Find("Question"));
        game.Click("No").Run(seconds: .4);
        Assert.Equal(new(0, 4), holder[0, 0]);
        game.Click("Keep").Run(seconds: .4).Click("Yes").Run(seconds: .4);
        Assert.NotEqual(new(0, 4), holder[0, 0]);
    }

    /// <summary>The later a place opens, the more it takes.</summary>
    [Theory]
    [InlineData(0, 8)]
    [InlineData(12, 56)]
    public void Lucky_coins_buy_the_best_of_the_chosen_kind_and_nothing_before_one_is_chosen(int slot, int price)
    {
        using var game = Open(Menu.Acce, () => { Data.AcceLevel = Logic.MaxAcceLevel - 1; Item.SetItem(Item.Name.LuckyCoin, 2 * price); });
        game.Click($"Slot{slot}").Run(seconds: .4).Click("Choose").Run(seconds: .3).Click("Take").Run(seconds: .3);
        Assert.Equal(2 * price, Item.GetItemCount(Item.Name.LuckyCoin));
        game.Click("Kind5").Run(seconds: .2).Click("Take").Run(seconds: .2);
        Assert.Equal((new Growth.Option(5, 4), price), (Growth.OptionHolder.Acce[0, slot], Item.GetItemCount(Item.Name.LuckyCoin)));
        game.Click("Choose").Run(seconds: .3).Click("Kind5").Run(seconds: .2).Click("Take").Run(seconds: .2); // it is there already
        Assert.Equal(price, Item.GetItemCount(Item.Name.LuckyCoin));
    }

    public static TheoryData<string> Holders => ["Acce", "Dark", "Pet", "Destiny"];

    [Theory, MemberData(nameof(Holders))]
    public void The_odds_shown_are_the_odds_drawn(string name)
    {
        const int draws = 1_000_000;
        using var player = new OwnPlayer();
        Dice.Seed(7);
        var holder = name switch { "Acce" => Growth.OptionHolder.Acce, "Dark" => Growth.OptionHolder.Dark, "Pet" => Growth.OptionHolder.Pet, _ => Growth.OptionHolder.Destiny };
        var counts = new int[holder.Rates.Length];
        for (int i = 0; i < draws; i++) counts[holder.Roll(0, 0).Kind]++;
        Assert.Equal(100, holder.Rates.Sum(), 6);
        foreach (var (rate, count) in holder.Rates.Zip(counts)) Assert.InRange(100.0 * count / draws, rate - .15, rate + .15);
    }

    [Fact]
    public void What_the_laboratory_draws_keeps_to_its_odds()
    {
        const int draws = 1_000_000;
        using var player = new OwnPlayer();
        Dice.Seed(11);
        Data.contentsDic[GameManager.Game.Assault].step = Logic.LabToolInfoList[6].record;
        var grades = new int[7];
        var items = new int[Logic.MaxLabItemCount];
        for (int i = 0; i < draws; i++)
        {
            grades[Growth.DrawLabTool().Grade]++;
            items[Growth.DrawLabItem()]++;
        }
        foreach (var (below, rate) in Growth.LabToolPerList.Index()) Assert.InRange(100.0 * grades[6 - below] / draws, rate - .15, rate + .15);
        for (int grade = 0; grade < 2; grade++)
        {
            var all = Growth.ItemsOf(grade);
            Assert.All(all, item => Assert.InRange(100.0 * items[item] / draws, Growth.LabItemPerList[grade] / all.Length - .1, Growth.LabItemPerList[grade] / all.Length + .1));
        }
    }

    // ---- the dark stone
    [Fact]
    public void The_dark_stone_shows_each_step_and_rises_with_the_last_one()
    {
        int steps = 0, price = 0;
        using var game = Open(Menu.Dark, () =>
        {
            (steps, price) = (Logic.GetDarkInfo(0).upgradeMaxCount, Logic.GetDarkInfo(0).upgradeCost);
            Item.SetItem(Item.Name.SoulStone, steps * price);
        });
        for (int i = 1; i < steps; i++)
        {
            game.Click("Upgrade").Run(seconds: .3);
            Assert.Equal((0, i), (Data.DarkLevel, Data.DarkUpgrade));
        }
        Assert.True(RedDot.RedDotCheck(RedDot.Type.Growth_DarkStone));
        game.Click("Upgrade").Run(seconds: .3);
        Assert.Equal((1, 0, 0.0), (Data.DarkLevel, Data.DarkUpgrade, Item.GetItemCount(Item.Name.SoulStone)));
        Assert.NotNull(game.Find("LevelUp"));
        Assert.Null(game.Run(seconds: 2.5).Find("LevelUp")); // there may be ten in a row
        Item.SetItem(Item.Name.SoulStone, price - 1);
        Assert.False(RedDot.RedDotCheck(RedDot.Type.Growth_DarkStone)); // less than a step
        Item.SetItem(Item.Name.SoulStone, 1e6);
        Data.DarkLevel = Logic.MaxDarkLevel - 1;
        Assert.False(RedDot.RedDotCheck(RedDot.Type.Growth_DarkStone));
    }

    // ---- the bond
    /// <summary>A monster has the same name.</summary>
    [Fact]
    public void The_golem_at_the_fire_is_the_dragon()
    {
        using var game = Open(Menu.Interact, () => Party.GetPartyInfo(GameManager.Game.Stage).summonList = [Summon.Name.Nature_Golem]);
        Assert.Contains("Summon/Nature_Golem", Figures(game.World.Root));

        static IEnumerable<string> Figures(Node at) =>
            at.Children.SelectMany(Figures).Concat(at is Controller.SkeletonControllerUI { Actor.Figure.Name: var name } ? [name] : []);
    }

    [Fact]
    public void The_first_star_of_the_bond_is_free_and_the_second_takes_gear()
    {
        using var game = Open(Menu.Interact, () => { });
        game.Click("Deepen").Press(Key.Escape).Run(seconds: 1);
        Assert.Equal(0, Data.InteractLevel);
        Assert.NotNull(game.Find("Completion")); // nothing cuts it short
        game.Run(seconds: 1.5).Press(Key.Escape).Run(seconds: .3);
        Assert.Null(game.Find("Completion"));
        Assert.False(game.Find<Engine.Button>("Deepen")!.Enabled);
        foreach (var (type, index, count) in Logic.GetInteractInfo(1).equip) Data.equipDictionary[type].countList[index] = count + 2;
        var locks = Data.equipDictionary[Equipment.Equip.Weapon].lockList;
        locks[Equipment.PieceL] = true;
        game.Run(seconds: 1.1).Click("Deepen");
        Assert.True(game.Says(Word.GetSentence(Word.Sentence.Popup_LockEquip))); // there are enough
        locks[Equipment.PieceL] = false;
        game.Run(seconds: 1.1).Click("Deepen");
        Assert.Equal((1, 2), (Data.InteractLevel, Equipment.GetCount(Equipment.Equip.Weapon, Equipment.PieceL)));
    }

    // ---- pets
    [Fact]
    public void A_called_pet_and_its_costume_are_there_after_the_next_start()
    {
        using var game = Open(Menu.Pet, () =>
        {
            Data.contentsDic[GameManager.Game.Boss].step = 3;
            Item.SetItem(Item.Name.Coin, Logic.bossPetSkinInfo[BossPet.Skin.Dino].BuyCost);
        });
        game.Click("Pet5").Run(seconds: .2).Click("Pet1").Run(seconds: .2).Click("Call").Click("Costumes").Run(seconds: .3);
        game.Click(game.Find("SkinDino")!.Find<Control>("Buy")!).Run(seconds: .4).Click("Yes").Run(seconds: 2).Press(Key.Escape).Run(seconds: .4);
        Assert.Equal((0, 0.0), (Data.BossPetSkinDataDic[BossPet.Skin.Dino].Level, Item.GetItemCount(Item.Name.Coin)));
        game.Click(game.Find("SkinDino")!.Find<Control>("SmallWear")!);
        Assert.Equal(-1, Data.BossPetIndex); // not before one leaves
        game.World.End();
        game.Restart().Login();
        Assert.Equal(((int)BossPet.Name.Lava, (int)BossPet.Skin.Dino), (Data.BossPetIndex, Data.BossPetSkinIndex));
    }

    [Fact]
    public void A_costume_that_was_taken_back_is_not_worn_again()
    {
        using var game = Open(Menu.Pet, () =>
        {
            Data.contentsDic[GameManager.Game.Boss].step = 3;
            (Data.BossPetIndex, Data.BossPetSkinDataDic[BossPet.Skin.Angel].Level) = (0, 0);
        });
        game.Click("Costumes").Run(seconds: .3).Click(game.Find("SkinAngel")!.Find<Control>("Wear")!).Run(seconds: .2);
        Data.BossPetSkinDataDic[BossPet.Skin.Angel].Level = -1;
        game.Press(Key.Escape).Run(seconds: .3);
        Assert.NotNull(game.Find("Pet0")); // out of the wardrobe first
        game.Press(Key.Escape).Run(seconds: .5);
        Assert.Equal(0, Data.BossPetSkinIndex);
    }

    [Theory, InlineData(Item.Name.SoulStone), InlineData(Item.Name.EngraveStone), InlineData(Item.Name.LightCrystal)]
    public void Who_lacks_what_only_a_challenge_brings_reads_its_name(Item.Name item)
    {
        using var game = Play.New();
        var mode = Scene.Battle.WhereWon(item);
        Scene.Battle.Win(mode, 0);
        Assert.True(Item.IsOrMore(item, 1));
        Assert.Contains(Word.GetBattleName(mode), Word.GetLack(item));
        Assert.DoesNotContain(Word.GetBattleName(mode), Word.GetLack(Item.Name.Dia));
    }

    // ---- destiny
    [Fact]
    public void An_engraving_stands_in_all_sets_and_a_new_throw_changes_only_the_shown_one()
    {
        using var game = Open(Menu.Destiny, () => { Item.SetItem(Item.Name.EngraveStone, 1); Item.SetItem(Item.Name.LuckyCoin, 80); });
        game.Click("Engrave").Run(seconds: 1.5);
        int kind = Data.DestinyIndexList[0][0];
        Assert.Equal(Eye.Texts(game.Find($"Sign{kind}")!).Last(), Eye.Texts(game.Find("Destiny")!).Last()); // what it has brought, not what another would
        game.Press(Key.Escape).Run(seconds: .4);
        Assert.Equal([kind, kind, kind], Data.DestinyIndexList.Select(set => set[0]));
        game.Click(game.Find("Sets")!.Find<Control>("2")!).Run(seconds: .2).Click("Engraved0").Run(seconds: .4);
        game.Click("Choose").Run(seconds: .2).Click("Kind0").Run(seconds: .2).Click("Take").Run(seconds: .3);
        Assert.Equal([kind, kind, 0], Data.DestinyIndexList.Select(set => set[0]));
        Assert.Equal(0, Item.GetItemCount(Item.Name.LuckyCoin));
    }

    // ---- the laboratory
    [Fact]
    public void Every_third_tool_goes_to_a_lowest_place_beginning_with_the_first()
    {
        using var player = new OwnPlayer();
        for (int i = 0; i < 4; i++) Data.LabToolList[i] = 0;
        Assert.Equal(4, Growth.DrawLabTool().Slot);
        for (int i = 0; i < 2; i++) Growth.DrawLabTool();
        for (int i = 0; i < 5; i++) Data.LabToolList[i] = i == 2 ? 1 : 3;
        Assert.Equal(2, Growth.DrawLabTool().Slot);
    }

    [Theory, InlineData(5, 3), InlineData(-1, 0), InlineData(3, 3)]
    public void Of_two_tools_the_better_one_stays(int old, int least)
    {
        using var player = new OwnPlayer();
        Data.contentsDic[GameManager.Game.Assault].step = Logic.LabToolInfoList[4].record; // up to grade 4
        for (int i = 0; i < 5; i++) Data.LabToolList[i] = old;
        var drawn = Growth.DrawLabTool();
        Assert.Equal(Math.Max(old, drawn.Grade), Data.LabToolList[drawn.Slot]);
        Assert.True(Data.LabToolList[drawn.Slot] >= least);
        Assert.Equal(old < 0 ? 0 : Logic.LabToolInfoList[Math.Min(old, drawn.Grade)].crystal, Item.GetItemCount(Item.Name.CreationStone));
    }

    [Fact]
    public void A_drawn_invention_is_raised_with_its_copies_and_goes_along()
    {
        using var game = Open(Menu.Lab, () => { Item.SetItem(Item.Name.CreationStone, Growth.LabItemDrawCost); });
        game.Click("DrawItem");
        int item = Data.LabItemList.FindIndex(own => own.itemCount == 0);
        Assert.True(item >= 0);
        Data.LabItemList[item].itemCount = Logic.LabItemLevelInfo.GetCost(item, 1) + 1;
        game.Run(seconds: 4).Press(Key.Escape).Run(seconds: .5).Click($"Item{item}").Run(seconds: 1.1);
        game.Click("Equip").Run(seconds: .2).Click("Upgrade").Run(seconds: .4).Click("Yes").Run(seconds: .4);
        Assert.Equal((1, 1), (Data.LabItemList[item].itemLevel, Data.LabItemList[item].itemCount));
        game.Press(Key.Escape).Run(seconds: .5);
        Assert.Equal(item, Data.PartyDictionary[Party.Game.Stage1].labItemIndex);
    }

    // ---- what stays
    [Fact]
    public void A_ticket_of_choice_opens_on_what_was_looked_at_last()
    {
        int last = Growth.ItemsOf(1)[^1];
        using var game = Play.New(given: () => (Data.TutorialIndex, Data.LabItemList[last].itemCount) = (Logic.TutorialMissionList.Count, -1));
        Item.SetItem(Item.Name.LabItemChoiceTicket, 1);
        CanvasUI.AddScene(Load.SceneName.LabItemSelect);
        game.Run(seconds: .8).Click($"{last}").Press(Key.Escape).Run(seconds: .5);
        CanvasUI.AddScene(Load.SceneName.LabItemSelect);
        game.Run(seconds: .8);
        Assert.Contains(Word.GetLabel(Word.Label.Shop_New), Eye.Texts(game.Find("Shown")!)); // he hasn't had one yet
        game.Click("Take").Run(seconds: .3).Click("Yes").Run(seconds: .5);
        Assert.Equal((0, 0d), (Data.LabItemList[last].itemCount, Item.GetItemCount(Item.Name.LabItemChoiceTicket)));
    }

    [Fact]
    public void Who_wears_another_set_that_is_full_is_led_to_the_first_for_the_perks_that_the_guide_lacks()
    {
        using var game = Open(Menu.Acce, () =>
        {
            Data.TutorialIndex = Logic.TutorialMissionList.FindIndex(row => row is { mission: Tutorial.Mission.GetAcceOption, missionCount: 3 });
            (Data.AcceLevel, Data.PartyDictionary[Party.Game.Stage1].accePresetIndex) = (Growth.AcceOptionLevelList[1], 1);
            for (int place = 0; place < 2; place++) Growth.OptionHolder.Acce[1, place] = new(7, 0);
            Item.SetItem(Item.Name.OptionToken, 100);
        });
        string? Pointed() => game.World.Root.Front<Finger>("")?.Target?.Name;
        Assert.Equal("0", Pointed());
        game.Click(game.Find("Sets")!.Find<Control>("0")!).Run(seconds: .3);
        Assert.Equal("Slot0", Pointed());
    }

    [Fact]
    public void Closing_the_window_keeps_the_shown_set_and_leaves_the_old_option_where_a_new_one_waits()
    {
        var holder = Growth.OptionHolder.Acce;
        using var game = Open(Menu.Acce, () => { Data.AcceLevel = 1; Item.SetItem(Item.Name.OptionToken, 10); holder[1, 0] = new(7, 0); });
        game.Click(game.Find("Sets")!.Find<Control>("1")!).Run(seconds: .3).Click("Slot0").Run(seconds: .4).Click("Roll").Run(seconds: .2);
        game.World.End();
        game.Restart().Login();
        Assert.Equal(1, Data.PartyDictionary[Party.Game.Stage1].accePresetIndex);
        Assert.Equal((new Growth.Option(7, 0), 9.0), (holder[1, 0], Item.GetItemCount(Item.Name.OptionToken)));
    }

    [Theory, InlineData(Menu.Acce, 1, 3), InlineData(Menu.Pet, 0, 2), InlineData(Menu.Destiny, 2, 0)]
    public void Whoever_is_killed_over_his_dice_is_asked_again(Menu tab, int set, int place)
    {
        var holder = Growth.OptionHolder.Of(tab)!;
        using var game = Open(tab, () =>
        {
            (Data.AcceLevel, Data.contentsDic[GameManager.Game.Boss].step) = (200, 5);
            if (tab == Menu.Destiny) Growth.Engrave();
            Item.SetItem(Item.Name.OptionToken, 100);
            holder[set, place] = new(3, 0);
        });
        if (tab == Menu.Pet) game.Click($"Pet{place}").Run(seconds: .3).Click("NewOption");
        else game.Click(game.Find("Sets")!.Find<Control>($"{set}")!).Run(seconds: .3).Click(tab == Menu.Acce ? $"Slot{place}" : $"Engraved{place}");
        game.Run(seconds: .4).Click("Roll").Run(seconds: .3);
        var thrown = Data.ThrownOption!.Value;
        Data.SaveLocalData(); // as it does each second
        Data.Settle();
        game.Kill().Run(seconds: 2);
        Assert.Equal((thrown, 100.0 - holder.RollCost(place)), (Data.ThrownOption, Item.GetItemCount(Item.Name.OptionToken)));
        string choose = Word.GetSentence(Word.Sentence.Popup_ChooseFirst);
        Assert.True(game.Click(new System.Numerics.Vector2(20, 900)).Says(choose));
        Assert.True(game.Run(seconds: 4).Press(Key.Escape).Says(choose));
        game.Run(seconds: .3).Click("New").Click("Keep").Run(seconds: .3);
        if (game.Find("Question") != null) game.Click("Yes").Run(seconds: .3);
        Assert.Equal((thrown.Option, null), (holder[set, place], Data.ThrownOption));
    }

    [Fact]
    public void A_result_is_kept_when_the_window_closes_in_the_middle_of_its_show()
    {
        using var game = Open(Menu.Destiny, () => Item.SetItem(Item.Name.EngraveStone, 2));
        game.Click("Engrave").Run(seconds: .3);
        int kind = Data.DestinyIndexList[0][0];
        game.World.End();
        game.Restart().Login();
        Assert.Equal((1, kind, 1.0), (Data.DestinyLevel, Data.DestinyIndexList[0][0], Item.GetItemCount(Item.Name.EngraveStone)));
        Assert.True(Popup.touchActive);
    }

    [Theory, InlineData(GameManager.Game.Stage), InlineData(GameManager.Game.Tower)]
    public void From_the_team_screen_one_comes_for_an_invention_and_for_nothing_else(GameManager.Game mode)
    {
        using var game = Play.New(given: () =>
        {
            Data.TutorialIndex = Logic.TutorialMissionList.Count;
            Data.BestStageIndex = 700;
            Data.LabItemList[7].itemCount = 0;
            Party.nextGame = mode;
        });
        game.Run(seconds: .5);
        CanvasUI.AddScene(Load.SceneName.Party);
        game.Run(seconds: .8).Click("LabItem").Run(seconds: .8);
        Assert.Single(game.Find("Tabs")!.Children.OfType<Engine.Button>());
        game.Click("Item7").Run(seconds: .2).Click("Equip").Press(Key.Escape).Run(seconds: .5);
        Assert.Equal((7, mode == GameManager.Game.Stage ? 7 : -1),
            (Data.PartyDictionary[Party.GetPartyType(mode, -1)].labItemIndex, Data.PartyDictionary[Party.Game.Stage1].labItemIndex));
    }

    // ---- dots
    [Fact]
    public void The_accessory_s_dot_goes_out_at_the_very_last_step()
    {
        using var player = new OwnPlayer();
        Item.SetItem(Item.Name.Gold, 1e300);
        Assert.True(RedDot.RedDotCheck(RedDot.Type.Growth_Acce));
        (Data.AcceLevel, Data.AcceUpgrade) = (Logic.MaxAcceLevel - 1, 100);
        Assert.False(RedDot.RedDotCheck(RedDot.Type.Growth_Acce));
    }

    [Fact]
    public void Dice_call_only_while_an_open_slot_is_empty()
    {
        using var player = new OwnPlayer();
        Item.SetItem(Item.Name.Gold, 0);
        Item.SetItem(Item.Name.OptionToken, 100);
        Data.AcceLevel = 20;
        for (int slot = 0; slot < 4; slot++)
        {
            Assert.True(RedDot.RedDotCheck(RedDot.Type.Growth_Acce));
            Growth.OptionHolder.Acce[0, slot] = new(0, 0);
        }
        Assert.False(RedDot.RedDotCheck(RedDot.Type.Growth_Acce));
    }

    /// <summary>On the later ones the list has gone on: the light is where one looks.</summary>
    [Theory, InlineData(0), InlineData(12)]
    public void A_new_laboratory_level_has_its_light(int level)
    {
        Written.NeedsClips();
        using var game = Open(Menu.Lab, () =>
        {
            Data.LabLevel = level;
            for (int i = 0; i < Data.LabToolList.Count; i++) Data.LabToolList[i] = Logic.LabToolInfoList.Count - 1;
            foreach (var own in Data.equipDictionary.Values) own.countList = [.. own.countList.Select(_ => 99)];
        });
        game.Click(game.Find("Views")!.Find<Control>("1")!).Run(seconds: .3).Click("LabLevel");
        Assert.Equal(level + 1, Data.LabLevel);
        Assert.Contains(game.Find($"Level{level + 1}")!.Children, one => one is Controller.SkeletonControllerUI);
    }

    [Theory, InlineData(0), InlineData(2)]
    public void Dice_call_for_the_set_that_is_in_use_and_its_place_has_the_dot(int set)
    {
        using var game = Play.New(given: () =>
        {
            Data.TutorialIndex = Logic.TutorialMissionList.Count;
            Data.AcceLevel = 20;
            Data.PartyDictionary[Party.Game.Stage1].accePresetIndex = set;
            Item.SetItem(Item.Name.OptionToken, 100);
            for (int slot = 1; slot < 4; slot++) Growth.OptionHolder.Acce[set, slot] = new(0, Growth.OptionHolder.Acce.Tiers(set, slot, 0).Length - 1);
        });
        bool Calls() => game.Find("Slot0")!.Children.OfType<Dot>().Single().Active;
        game.Run(seconds: .5);
        CanvasUI.AddScene(Load.SceneName.Growth);
        game.Run(seconds: .5);
        Assert.Equal((true, true), (RedDot.RedDotCheck(RedDot.Type.Growth_Acce), Calls()));
        Growth.OptionHolder.Acce[set, 0] = new(0, Growth.OptionHolder.Acce.Tiers(set, 0, 0).Length - 1);
        game.Press(Key.Escape).Run(seconds: .5);
        CanvasUI.AddScene(Load.SceneName.Growth);
        game.Run(seconds: .5);
        Assert.Equal((false, false), (RedDot.RedDotCheck(RedDot.Type.Growth_Acce), Calls()));
    }
}
