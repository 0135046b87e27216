using Single;
using Dots = RedDot.Type;

namespace Tests.Live;

/// <summary>Every dot is a promise, and goes out.</summary>
public sealed class DotTests : IDisposable
{
    readonly OwnPlayer player = new();
    public void Dispose() => player.Dispose();

    /// <summary>At the beginning, and where all counters stand at the end of their tables.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void All_dots_can_be_asked_at_any_time_and_change_nothing(bool late)
    {
        if (late)
        {
            (Data.TutorialIndex, Data.BestStageIndex) = (Logic.TutorialMissionList.Count, 1900);
            (Data.AchieveIndex, Data.JarIndex) = (Logic.MaxAchieveIndex, 0);
            (Data.EventSweepIndex, Data.EventLuckyIndex, Data.EventWillIndex) = (Logic.MaxEventSweepIndex, Logic.MaxEventLuckyIndex, Logic.eventWillInfo.Count);
            (Data.EventPayBackIndex, Data.EventPayBack2Index, Data.EventLogin2Step) = (Logic.MaxEventPayBackIndex, Logic.MaxEventPayBack2Index, Logic.eventLogin2Info.Count);
            (Data.EventThanksIndex, Data.EventThanksStep) = (Logic.MaxEventThanksIndex, Logic.MaxEventThanksStep);
            for (int i = 0; i < Data.eventLoginReceiveList.Count; i++) Data.eventLoginReceiveList[i] = true;
        }
        player.Save();
        string before = File.ReadAllText(Storage.PathOf("player"));
        foreach (var dot in Enum.GetValues<Dots>()) RedDot.RedDotCheck(dot);
        player.Save();
        Assert.Equal(before, File.ReadAllText(Storage.PathOf("player")));
    }

    [Theory]
    [InlineData(0, 3, true)]
    [InlineData(0, 4, false)]
    [InlineData(7, 4, true)]
    public void Dice_are_wanted_until_a_perk_is_rare_and_at_its_best(int kind, int tier, bool wanted)
    {
        Data.TutorialIndex = Logic.TutorialMissionList.Count;
        Item.AddItem(Item.Name.OptionToken, 10);
        var perks = Scene.Growth.OptionHolder.Acce;
        perks[0, 0] = new(kind, tier);
        Assert.Equal(wanted, perks.CanImprove(0, 0));
    }

    [Theory]
    [InlineData(Item.Name.Dia, 2000, Dots.RandomShop_Equip)]
    [InlineData(Item.Name.SummonToken, 5, Dots.RandomShop_Summon)]
    [InlineData(Item.Name.BingoToken, 10, Dots.Bingo_Play)]
    [InlineData(Item.Name.StageEquipTicket, 20, Dots.Inventory)]
    [InlineData(Item.Name.Coin, 5000, Dots.Shop_Coin)]
    [InlineData(Item.Name.BreakStone, 20, Dots.Mage_Costume)]
    [InlineData(Item.Name.WonderCrate, 1, Dots.Inventory)]
    [InlineData(Item.Name.CreationStone, 40, Dots.Growth_Lab)]
    [InlineData(Item.Name.BlackCoin, 30, Dots.Shop_Again)]
    public void Plenty_that_lies_unspent_calls_until_it_is_spent(Item.Name money, int plenty, Dots dot)
    {
        Data.TutorialIndex = Tutorial.FirstOpenIndex(Tutorial.Mission.StartJar);
        (Data.BestStageIndex, Data.JarFree) = (500, false);
        Data.IsDayEquipDraw = Data.IsDaySummonDraw = true;
        Item.AddItem(money, plenty);
        Item.ViewItem(money); // what is new has a dot of its own
        Assert.True(RedDot.RedDotCheck(dot));
        Assert.True(Item.PayItem(money, 1));
        Assert.False(RedDot.RedDotCheck(dot));
    }

    /// <summary>Where there are no clips, both are free.</summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(2, false)]
    public void Free_plum_coins_call_into_the_shop(int taken, bool calls)
    {
        Data.TutorialIndex = Logic.TutorialMissionList.Count;
        Data.shopBuyDictionary[Scene.Shop.ShopItem.FreePack] = 1;
        Data.shopBuyDictionary[Scene.Shop.ShopItem.FreeBlackCoin] = taken;
        Assert.Equal(calls, RedDot.RedDotCheck(Dots.Shop));
    }

    [Fact]
    public void Dragons_that_outgrow_the_team_at_home_call_until_they_go_along()
    {
        Data.TutorialIndex = Logic.TutorialMissionList.Count;
        Summon.Name[] team = [Summon.Name.Nature_Golem, Summon.Name.Nature_Tiger, Summon.Name.Nature_Fairy, Summon.Name.Nature_Cactus],
            home = [Summon.Name.Fire_Fox, Summon.Name.Fire_Rat, Summon.Name.Fire_Gorilla]; // the first place is one of nature
        foreach (var dragon in (Summon.Name[])[.. team, .. home]) Scene.SummonInfo.AddSummon(dragon, 1);
        var party = Scene.Party.GetPartyInfo(GameManager.Game.Stage);
        party.summonList = [.. team];
        Assert.True(RedDot.RedDotCheck(Dots.Team));
        Scene.Party.FillBest(party, Entity.ElementType.Nature);
        Assert.False(RedDot.RedDotCheck(Dots.Team));
    }

    /// <summary>Tickets are handed out behind the door: if only those called that are there already, nobody would come for the others.</summary>
    [Fact]
    public void A_duel_calls_again_as_soon_as_its_next_ticket_is_due()
    {
        (Data.TutorialIndex, Data.BestStageIndex) = (Logic.TutorialMissionList.Count, 250);
        Scene.Battle.UseTicket(GameManager.Game.Boss, 1);
        Assert.False(RedDot.RedDotCheck(Dots.Contents_Challenge));
        player.Now += Scene.Battle.GetTicketTime();
        Assert.True(RedDot.RedDotCheck(Dots.Contents_Challenge));
    }

    /// <summary>Whoever never stays for long lets his glass dice lie: his coins aren't for more of them.</summary>
    [Theory]
    [InlineData(299, Scene.Shop.ShopItem.OptionTokenPack)]
    [InlineData(300, Scene.Shop.ShopItem.BingoTokenPack)]
    public void Coins_buy_what_is_used(int dice, Scene.Shop.ShopItem best)
    {
        foreach (var (ware, info) in Logic.shopProductInfo) if (info is { CostItem: Item.Name.Coin, CostCount: >= 3000 }) Data.shopBuyDictionary[ware] = info.BuyMaxCount;
        Item.AddItem(Item.Name.Coin, 1000);
        Item.AddItem(Item.Name.OptionToken, dice);
        Assert.Equal($"{best}", $"{Scene.Shop.BestForCoins}");
    }

    /// <summary>Jewels come months after the first coins.</summary>
    [Theory]
    [InlineData(GameManager.Contents.Lab, Scene.Shop.ShopItem.LabItemChoiceTicket)]
    [InlineData(GameManager.Contents.Charm, Scene.Shop.ShopItem.CharmTokenPack)]
    public void Coins_buy_nothing_for_a_place_that_is_shut(GameManager.Contents place, Scene.Shop.ShopItem ware)
    {
        foreach (var (other, info) in Logic.shopProductInfo) if (other != ware) Data.shopBuyDictionary[other] = info.BuyMaxCount;
        Item.AddItem(Item.Name.Coin, 10000);
        Data.BestStageIndex = GameManager.GetOpenCount(place) - 2;
        Assert.Null(Scene.Shop.BestForCoins);
        Data.BestStageIndex++;
        Assert.Equal($"{ware}", $"{Scene.Shop.BestForCoins}");
    }

    static Follower Follow(Play game, Func<bool> until, int looks = 60)
    {
        var follower = new Follower(game);
        for (int look = 0; look < looks && !until(); look++) follower.Live();
        Assert.True(until(), string.Join(" ", follower.Did));
        return follower;
    }

    /// <summary>Plum coins buy the ticket, and that calls at its own door.</summary>
    [Fact]
    public void Dots_lead_to_another_jar_when_the_first_is_over()
    {
        using var game = Play.New(given: () => (Data.TutorialIndex, Data.JarFree) = (Logic.TutorialMissionList.Count, false));
        Item.SetItem(Item.Name.BlackCoin, 30);
        Doors.Go(Single.Manager.Load.SceneName.Shop);
        game.Run(seconds: 1);
        Follow(game, () => Jar.IsRunning, looks: 200);
        Assert.Equal(0, Item.GetItemCount(Item.Name.JarReset));
    }

    /// <summary>Grade L becomes grade U, and that pays for stars on the last pieces.</summary>
    [Fact]
    public void Dots_lead_from_a_heap_of_good_pieces_to_a_star()
    {
        using var game = Play.New(given: () =>
        {
            Data.TutorialIndex = Logic.TutorialMissionList.Count;
            foreach (var slot in Scene.Equipment.Slots) Scene.Equipment.AddEquip(slot, Scene.Equipment.PieceW, 1);
            foreach (var own in Data.equipDictionary.Values) own.index = Scene.Equipment.PieceW;
            Scene.Equipment.AddEquip(Scene.Equipment.Equip.Armor, Scene.Equipment.PieceL, 80);
        });
        Item.SetItem(Item.Name.Stone, 0);
        Doors.Go(Single.Manager.Load.SceneName.Equipment);
        game.Run(seconds: 1);
        Follow(game, () => Data.equipAddDictionary[Scene.Equipment.Equip.Armor].transcend >= 0, looks: 200);
    }

    /// <summary>Seals are drawn, and 20 spare ones of the lowest grade are one of the third.</summary>
    [Fact]
    public void Dots_lead_from_seals_to_a_better_ring()
    {
        using var game = Play.New(given: () =>
        {
            (Data.TutorialIndex, Data.StageIndex, Data.BestStageIndex) = (Logic.TutorialMissionList.Count, 1820, 1820);
            Data.charmDictionary[Scene.Charm.Type.Ring].index = 0;
            Scene.Charm.AddCharm(Scene.Charm.Type.Ring, 0, 21);
        });
        Doors.Go(Single.Manager.Load.SceneName.Charm);
        game.Run(seconds: 1);
        Follow(game, () => Data.charmDictionary[Scene.Charm.Type.Ring].index == 2);
        Assert.False(RedDot.RedDotCheck(Dots.RandomShop_Charm));
        Item.AddItem(Item.Name.CharmToken, 10);
        Assert.True(RedDot.RedDotCheck(Dots.RandomShop_Charm));
    }

    /// <summary>What is chosen on a page of the growth screen counts as soon as another one is opened: two of them called in turns, for ever.</summary>
    [Fact]
    public void Nobody_is_sent_to_and_fro_between_a_pet_and_an_invention()
    {
        using var game = Play.New(given: () =>
        {
            (Data.TutorialIndex, Data.BestStageIndex, Data.InteractLevel) = (Logic.TutorialMissionList.Count, 600, 0);
            Data.contentsDic[GameManager.Game.Boss].step = 2;
            Scene.Growth.AddLabItem(3, 1);
        });
        Doors.Go(Single.Manager.Load.SceneName.Growth);
        game.Run(seconds: 1);
        Follow(game, () => Single.Manager.Load.Count == 1);
        Assert.Equal((1, 3), (Data.BossPetIndex, Scene.Party.GetPartyInfo(GameManager.Game.Stage).labItemIndex));
    }

    /// <summary>The guide asks for missions of the day: none is done yet, but another one can be claimed on the next tab.</summary>
    [Fact]
    public void The_finger_lets_claim_what_there_is()
    {
        using var game = Play.New(given: () => Data.TutorialIndex = Tutorial.FirstOpenIndex(Tutorial.Mission.DayMissionClear));
        Data.repeatMissionList[0].count = Logic.missionRepeatInfo[0].goal;
        Doors.Go(Single.Manager.Load.SceneName.Mission, Tutorial.Mission.DayMissionClear);
        game.Run(seconds: 1);
        Assert.Contains("Claim", Follow(game, () => !RedDot.RedDotCheck(Dots.Mission_Repeat), looks: 10).Did);
    }

    [Fact]
    public void On_a_short_visit_the_campaign_comes_first_while_it_goes_on()
    {
        using var game = Play.New(frame: .1, given: () =>
        {
            (Data.TutorialIndex, Data.StageIndex) = (Logic.TutorialMissionList.Count, 100);
            (Data.BestStageIndex, Data.AutoStageIndex) = (99, 1);
            Item.AddItem(Item.Name.TreasureMap, 1);
        });
        Assert.Equal((false, false), (RedDot.RedDotCheck(Dots.Contents_Money), Inventory.DotCheck(Item.Name.TreasureMap)));
        Data.AutoStageIndex = 0; // he has been thrown back
        Assert.Equal((true, false), (RedDot.RedDotCheck(Dots.Contents_Money), Inventory.DotCheck(Item.Name.TreasureMap)));
        game.Run(minutes: 15.1);
        Data.AutoStageIndex = 1;
        Assert.Equal((true, true), (RedDot.RedDotCheck(Dots.Contents_Money), Inventory.DotCheck(Item.Name.TreasureMap)));
    }

    [Fact]
    public void Dots_lead_to_pieces_that_pile_up_until_they_are_combined()
    {
        using var game = Play.New(given: () =>
        {
            Data.TutorialIndex = Logic.TutorialMissionList.Count;
            foreach (var slot in Scene.Equipment.Slots) Scene.Equipment.AddEquip(slot, Scene.Equipment.PieceU, 1);
            foreach (var own in Data.equipDictionary.Values) own.index = Scene.Equipment.PieceU;
            Scene.Equipment.AddEquip(Scene.Equipment.Equip.Hat, 4, 150);
            Data.equipDictionary[Scene.Equipment.Equip.Hat].lockList[4] = true;
        });
        Item.SetItem(Item.Name.Stone, 0);
        Assert.False(RedDot.RedDotCheck(Dots.Equipment)); // he wants to keep them
        Data.equipDictionary[Scene.Equipment.Equip.Hat].lockList[4] = false;
        Assert.True(RedDot.RedDotCheck(Dots.Equipment));
        Doors.Go(Single.Manager.Load.SceneName.Equipment);
        game.Run(seconds: 1);
        var follower = new Follower(game);
        for (int look = 0; look < 20 && RedDot.RedDotCheck(Dots.Equipment); look++) follower.Live();
        Assert.Equal(["Hat", "4", "1", "CombineAll"], follower.Did);
        Assert.InRange(Scene.Equipment.GetCount(Scene.Equipment.Equip.Hat, 4), 0, 3);
    }

    /// <summary>Combined, they would be gone: one dot led to losing what another one asked for.</summary>
    [Fact]
    public void Pieces_that_a_skill_takes_call_there_and_not_to_be_combined()
    {
        Data.TutorialIndex = Logic.TutorialMissionList.Count;
        var cost = Logic.GetPassiveSkillData(Data.SkillPassiveDictionary.Keys.First(), 0)!.equip;
        Scene.Equipment.AddEquip(cost[0].type, 4, 150);
        Assert.True(RedDot.RedDotCheck(Dots.Equip_Combine));
        foreach (var piece in cost) Scene.Equipment.AddEquip(piece.type, piece.index, piece.count + 1);
        Assert.Equal((false, true), (RedDot.RedDotCheck(Dots.Equip_Combine), RedDot.RedDotCheck(Dots.Skill_Passive)));
        foreach (var skill in Data.SkillPassiveDictionary.Keys) Data.SkillPassiveDictionary[skill] = Logic.GetMaxPassiveLevel(skill) - 1;
        Assert.Equal((true, false), (RedDot.RedDotCheck(Dots.Equip_Combine), RedDot.RedDotCheck(Dots.Skill_Passive)));
    }

    [Fact]
    public void The_team_that_is_chosen_lights_the_dot()
    {
        Scene.SummonInfo.AddSummon(Summon.Name.Fire_Fox, 1);
        Data.StagePresetIndex = 1;
        Assert.True(RedDot.RedDotCheck(Dots.Summon_Party));
        Data.PartyDictionary[Scene.Party.Game.Stage2].summonList = [Summon.Name.Fire_Fox];
        Assert.False(RedDot.RedDotCheck(Dots.Summon_Party));
    }

    [Fact]
    public void Copies_that_lead_to_the_next_star_light_the_dot()
    {
        Scene.SummonInfo.AddSummon(Summon.Name.Fire_Fox, 1);
        Assert.False(RedDot.RedDotCheck(Dots.Summon_GradeUp));
        Scene.SummonInfo.AddSummon(Summon.Name.Fire_Fox, Logic.GetSummonSkillInfo(Summon.Name.Fire_Fox, 1)!.upgradeCount);
        Assert.True(RedDot.RedDotCheck(Dots.Summon_GradeUp));
    }
}
