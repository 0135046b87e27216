using Scene;
using Single;
using Single.Manager;
using Dragon = Summon.Name;
using Goods = Single.Item.Name;
using Team = Scene.Party.Game;

namespace Tests.Growing;

/// <summary>Dragons join, grow, break their limits and are given away, by clicks on their meadow.</summary>
public class DragonTests
{
    const Dragon Fox = Dragon.Fire_Fox, Panda = Dragon.Light_Panda, Gorilla = Dragon.Fire_Gorilla;

    static Summon.Data Of(Dragon dragon) => Data.SummonDictionary[dragon];
    static Party.PartyInfo First => Data.PartyDictionary[Team.Stage1];
    static void Own(Dragon dragon, int spare = 0, int level = 0) => (Of(dragon).count, Of(dragon).level) = (spare, level);

    static Play Open(Dragon shown, Action given, int stage = 460, Load.SceneName scene = Load.SceneName.SummonInfo, int guide = int.MaxValue, Team? team = null)
    {
        var game = Play.New(given: () =>
        {
            (Data.TutorialIndex, Data.StageIndex, Data.BestStageIndex) = (Math.Min(guide, Logic.TutorialMissionList.Count), stage, stage - 1);
            given();
        });
        game.Run(seconds: .5);
        Doors.Go(scene, then: () => (SummonInfo.selectIndex, SummonInfo.gameMenu) = (shown, team ?? SummonInfo.gameMenu));
        return game.Run(seconds: .8);
    }

    // ---- the records
    [Theory]
    [InlineData(-1, 1, 0), InlineData(0, 1, 1), InlineData(2, 3, 5)]
    public void The_first_copy_is_the_dragon_itself(int before, int got, int spare)
    {
        using var player = new OwnPlayer();
        Own(Fox, before);
        SummonInfo.AddSummon(Fox, got);
        Assert.Equal(spare, SummonInfo.GetCount(Fox));
    }

    [Fact]
    public void Copies_of_all_levels_between_are_paid()
    {
        using var player = new OwnPlayer();
        int top = Logic.GetMaxSummonLevel(Fox), all = Logic.GetMaxSummonCount(Fox) - Logic.GetSummonSkillInfo(Fox, 0)!.upgradeCount;
        Assert.Equal((all, -1), (SummonInfo.GetUpgradeCount(Fox, top), SummonInfo.GetUpgradeCount(Fox, top + 1)));
        Own(Fox, all - 1);
        Assert.False(SummonInfo.IsUpgradeEnable(Fox, top));
        Own(Fox, all);
        Assert.True(SummonInfo.IsUpgradeEnable(Fox, top));
        Own(Fox, all, level: top);
        Assert.False(SummonInfo.IsUpgradeEnable(Fox));
    }

    /// <summary>Each lacks another thing.</summary>
    [Theory]
    [InlineData(3, 200, 0, 450, true), InlineData(2, 200, 0, 450, false), InlineData(3, 199, 0, 450, false), InlineData(3, 200, 1, 450, false), InlineData(3, 200, 0, 449, false)]
    public void A_limit_breaks_when_all_is_there(int spare, int stones, int missing, int cleared, bool can)
    {
        using var player = new OwnPlayer();
        Data.BestStageIndex = cleared - 1;
        Own(Gorilla, spare, Logic.GetMaxSummonLevel(Gorilla) - missing);
        Item.SetItem(Goods.BreakStone, stones);
        Assert.Equal(can, SummonInfo.IsLimitBreakEnable(Gorilla));
        Of(Gorilla).limitBreak = true;
        Assert.False(SummonInfo.IsLimitBreakEnable(Gorilla));
    }

    // ---- the team
    [Fact]
    public void A_team_is_changed_in_one_go_when_the_meadow_is_left()
    {
        using var game = Open(Fox, () => { Own(Fox); Own(Panda); Own(Gorilla); });
        game.Click("Call").Click($"{Panda}").Click("Call").Click("Lead");
        Assert.Empty(First.summonList);
        game.Click("Leave0").Click($"{Gorilla}").Click("Call").Click("Back").Run(seconds: .5);
        Assert.Equal([Panda, Gorilla], First.summonList);
        Assert.Equal(Panda, First.leaderIndex);
        Assert.Equal([Panda, Gorilla], game.Mage.summonList.Select(dragon => dragon.SummonName));
    }

    [Fact]
    public void Who_only_looks_leaves_the_empty_places_where_they_are()
    {
        using var game = Open(Dragon.None, () => { Own(Fox); (First.summonList, First.leaderIndex) = ([Dragon.None, Fox], Fox); });
        Assert.Equal(Fox, SummonInfo.selectIndex);
        game.Click("Back").Run(seconds: .5);
        Assert.Equal([Dragon.None, Fox], First.summonList);
    }

    [Fact]
    public void Nobody_joins_a_full_team_or_before_one_has_hatched_him()
    {
        Dragon[] four = [Fox, Panda, Dragon.Water_Bear, Dragon.Dark_Cat];
        using var game = Open(Gorilla, () => { Array.ForEach(four, dragon => Own(dragon)); First.summonList = [.. four]; });
        Assert.False(game.Find<Engine.Button>("Call")!.Enabled);
        game.Click("Leave3");
        Assert.False(game.Find<Engine.Button>("Call")!.Enabled);
        game.World.End(); // closing the window keeps what was chosen
        Assert.Equal(four[..3], First.summonList);
    }

    /// <summary>The team screen may have opened the meadow for the tower before.</summary>
    [Fact]
    public void From_everywhere_else_it_is_the_campaigns_team()
    {
        using var game = Open(Fox, () => { Own(Fox); SummonInfo.gameMenu = Team.Tower; Data.StagePresetIndex = 1; });
        game.Click("Call").Click("Back").Run(seconds: .5);
        Assert.Equal((1, 0), (Data.PartyDictionary[Team.Stage2].summonList.Count, Data.PartyDictionary[Team.Tower].summonList.Count));
    }

    // ---- growing
    /// <summary>Whosever team one came for: he is stronger in the fight behind the screen.</summary>
    [Theory, InlineData(Team.Stage1), InlineData(Team.Tower)]
    public void Several_stars_at_once_count_each(Team team)
    {
        using var game = Open(Fox, () => { Own(Fox, 50); (First.summonList, First.leaderIndex) = ([Fox], Fox); }, team: team);
        var mission = Data.jarMissionDic[Mission.Name.SummonGradeUp] = new();
        int copies = SummonInfo.GetUpgradeCount(Fox, 2);
        game.Click("GradeUp").Run(seconds: .3).Click("More").Click("Yes");
        Assert.Equal((2, 50 - copies, 2), (Of(Fox).level, Of(Fox).count, mission.count));
        game.Run(seconds: 4).Press(Key.Escape).Run(seconds: .3).Press(Key.Escape).Run(seconds: .5);
        Assert.Equal(Summon.Step.Teen, game.Mage.summonList.Single().summonStep);
    }

    [Fact]
    public void A_limit_breaks_for_three_copies_and_splinters()
    {
        using var game = Open(Gorilla, () => { Own(Gorilla, 4, Logic.GetMaxSummonLevel(Gorilla)); Item.SetItem(Goods.BreakStone, 250); });
        game.Click("LimitUp").Run(seconds: .3).Click("Yes").Run(seconds: 4).Press(Key.Escape).Run(seconds: .3);
        Assert.Equal((true, 1, 50d), (Of(Gorilla).limitBreak, Of(Gorilla).count, Item.GetItemCount(Goods.BreakStone)));
        Assert.Null(game.Find("LimitUp"));
    }

    // ---- what is left over
    [Theory, InlineData(Gorilla, 10), InlineData(Dragon.Dark_Cat, 100)]
    public void Spare_dragons_become_splinters_and_those_a_ticket(Dragon dragon, int each)
    {
        using var game = Open(dragon, () => { Own(dragon, 5, Logic.GetMaxSummonLevel(dragon)); Item.SetItem(Goods.BreakStone, 199); });
        game.Click("Spare").Run(seconds: .3);
        Assert.False(game.Find<Engine.Button>("Trade")!.Enabled);
        game.Click("Break").Run(seconds: .3).Click("More").Click("Yes").Run(seconds: 2).Press(Key.Escape).Run(seconds: .3);
        Assert.Equal((3, 199d + 2 * each), (Of(dragon).count, Item.GetItemCount(Goods.BreakStone)));
        game.Click("Trade").Run(seconds: .3).Click("Yes").Run(seconds: .3);
        Assert.Equal((1d, 2d * each - 1), (Item.GetItemCount(Goods.SummonChoiceTicket), Item.GetItemCount(Goods.BreakStone)));
    }

    [Fact]
    public void Nobody_breaks_up_what_a_limit_break_needs_without_being_asked()
    {
        using var game = Open(Gorilla, () => Own(Gorilla, 3, Logic.GetMaxSummonLevel(Gorilla)));
        game.Click("Spare").Run(seconds: .3).Click("Break").Run(seconds: .3).Click("Yes").Run(seconds: .5);
        Assert.Equal(3, Of(Gorilla).count);
        game.Click(game.Find("Question")!.Find<Control>("Yes")!).Run(seconds: .5);
        Assert.Equal(2, Of(Gorilla).count);
    }

    /// <summary>He was chosen in the team, while the list shows another element.</summary>
    [Fact]
    public void Another_shape_of_the_window_changes_no_choice()
    {
        using var game = Open(Gorilla, () => { Own(Gorilla, 3, Logic.GetMaxSummonLevel(Gorilla)); (First.summonList, First.leaderIndex) = ([Gorilla], Gorilla); });
        game.Click(game.Find("Elements")!.Find<Control>("3")!).Click("Team0").Run(seconds: .3).Click("Spare").Run(seconds: .3);
        game.World.Screen = new(1280, 1000);
        game.Run(seconds: .5);
        Assert.Equal(Gorilla, SummonInfo.selectIndex);
    }

    [Fact]
    public void Nobody_need_wait_until_a_dialog_has_faded_away()
    {
        using var game = Open(Gorilla, () => Own(Gorilla, 3, Logic.GetMaxSummonLevel(Gorilla)));
        game.Click("Spare").Run(seconds: .3).Press(Key.Escape).Click(game.Find("Elements")!.Find<Control>("3")!);
        Assert.Equal(Dragon.None, Scene.SummonInfo.selectIndex);
    }

    [Fact]
    public void A_ticket_brings_one_copy_of_the_chosen_dragon()
    {
        using var game = Open(Dragon.None, () => Item.SetItem(Goods.SummonChoiceTicket, 1), scene: Load.SceneName.SummonSelect);
        game.Click(game.Find("Elements")!.Find<Control>("2")!);
        game.Click("Take");
        Assert.True(game.Says(Word.GetSentence(Word.Sentence.Summon_Choose))); // the choice was of another element
        game.Click($"{Fox}").Click("Take").Run(seconds: .3).Click("Yes").Run(seconds: .5);
        Assert.Equal((0, 0d), (Of(Fox).count, Item.GetItemCount(Goods.SummonChoiceTicket)));
    }

    /// <summary>The guide wants two; one of them may go along already.</summary>
    [Fact]
    public void The_guide_leads_to_whoever_is_still_missing()
    {
        using var game = Open(Gorilla, () => { Own(Gorilla); Own(Fox); (First.summonList, First.leaderIndex) = ([Gorilla], Gorilla); },
            guide: Logic.TutorialMissionList.FindIndex(row => row.mission == Tutorial.Mission.PartySummon));
        Assert.Equal($"{Fox}", Pointed());
        game.Click(game.Find("Elements")!.Find<Control>("3")!); // he is hidden there
        Assert.Equal("0", Pointed());
        game.Click("0");
        Assert.Equal($"{Fox}", Pointed());
        game.World.Screen = new(1280, 1000);
        game.Run(seconds: .5);
        Assert.Equal($"{Fox}", Pointed());
        game.Click($"{Fox}");
        Assert.Equal("Call", Pointed());
        game.Click("Call");
        Assert.Equal("Back", Pointed());

        string? Pointed() => game.World.Root.Front<Finger>("")?.Target?.Name;
    }
}
