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
            (Data.TutorialIndex, Data.BestStageIndex, Data.AchieveIndex, Data.JarIndex) = (Logic.TutorialMissionList.Count, 1900, Logic.MaxAchieveIndex, 0);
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
        Assert.Equal(wanted, perks.CallsDice(0, 0));
    }

    [Theory]
    [InlineData(Item.Name.Dia, 2000, Dots.RandomShop_Equip)]
    [InlineData(Item.Name.SummonToken, 5, Dots.RandomShop_Summon)]
    [InlineData(Item.Name.BingoToken, 10, Dots.Bingo_Play)]
    [InlineData(Item.Name.StageEquipTicket, 20, Dots.Inventory)]
    [InlineData(Item.Name.Coin, 5000, Dots.Shop_Coin)]
    [InlineData(Item.Name.BreakStone, 20, Dots.Mage_Costume)]
    public void Plenty_that_lies_unspent_calls_until_it_is_spent(Item.Name money, int plenty, Dots dot)
    {
        Data.TutorialIndex = Tutorial.FirstOpenIndex(Tutorial.Mission.StartJar);
        Data.IsDayEquipDraw = Data.IsDaySummonDraw = true;
        Item.AddItem(money, plenty);
        Item.ViewItem(money); // what is new has a dot of its own
        Assert.True(RedDot.RedDotCheck(dot));
        Assert.True(Item.PayItem(money, 1));
        Assert.False(RedDot.RedDotCheck(dot));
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

    [Fact]
    public void On_a_short_visit_the_campaign_comes_first_while_it_goes_on()
    {
        using var game = Play.New(frame: .1, given: () =>
        {
            (Data.TutorialIndex, Data.StageIndex, Data.BestStageIndex, Data.AutoStageIndex) = (Logic.TutorialMissionList.Count, 100, 99, 1);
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
