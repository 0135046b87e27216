using Game;
using Scene;
using Single;
using Single.Manager;

namespace Tests.Live;

/// <summary>The guide, and what opens with it.</summary>
public sealed class GuideTests : IDisposable
{
    readonly OwnPlayer player = new();
    static int Row(Tutorial.Mission kind) => Tutorial.FirstOpenIndex(kind);
    public void Dispose() => player.Dispose();

    [Fact]
    public void A_mission_counts_only_while_it_is_the_current_one()
    {
        Mission.AddCount(Mission.Name.SummonDraw, 2);
        Assert.Equal(0, Data.TutorialClearCount);
        Data.TutorialIndex = Row(Tutorial.Mission.EnemyKill);
        Mission.AddCount(Mission.Name.SummonDraw, 2);
        Mission.AddCount(Mission.Name.Kill, 70);
        Assert.Equal(70, Data.TutorialClearCount); // beyond its goal too
        Data.TutorialIndex = Logic.TutorialMissionList.Count;
        Mission.AddCount(Mission.Name.Kill, 1);
        Assert.Equal((70, true, -1), (Data.TutorialClearCount, Tutorial.IsTutorialEnd, Tutorial.GetTutorialInfoCount(Tutorial.Mission.EnemyKill)));
    }

    [Fact]
    public void Progress_follows_the_state_and_is_never_taken_back()
    {
        Data.TutorialIndex = Row(Tutorial.Mission.PartySummon);
        var team = Data.PartyDictionary[Party.Game.Stage1].summonList;
        team.AddRange([Summon.Name.Fire_Fox, Summon.Name.None, Summon.Name.Water_Bird]);
        Tutorial.UpdateClearCount();
        team.Clear();
        Tutorial.UpdateClearCount();
        Assert.Equal(2, Data.TutorialClearCount);
    }

    [Fact]
    public void What_was_passed_over_comes_first_and_pays_once()
    {
        int after = Row(Tutorial.Mission.UseAbilityPoint) + 1;
        using var game = Play.New(given: () => Data.TutorialIndex = Row(Tutorial.Mission.EnemyKill));
        game.Run(seconds: 1.2);
        Data.TutorialIndex = after;
        Data.guidePassedList.Add(after - 1);
        Data.abilityDictionary[Logic.StatName.Luck] = 2;
        game.Run(seconds: 1.2);
        Assert.Equal((after - 1, 2), (Tutorial.Index, Tutorial.ClearCount));
        double dia = Item.GetItemCount(Item.Name.Dia);
        game.Click("GuideStrip");
        Assert.Equal((dia + 200, after), (Item.GetItemCount(Item.Name.Dia), Tutorial.Index));
        Assert.Empty(Data.guidePassedList);
    }

    /// <summary>Its gems are enough for one that was passed over before it: that one is asked for now, and neither paid nor forgotten.</summary>
    [Fact]
    public void What_a_reward_makes_possible_is_still_to_be_done()
    {
        int draw = Row(Tutorial.Mission.WeaponDraw), points = Row(Tutorial.Mission.UseAbilityPoint);
        using var game = Play.New(given: () => Data.TutorialIndex = Row(Tutorial.Mission.EnemyKill));
        game.Run(seconds: 1.2);
        Data.TutorialIndex = Logic.TutorialMissionList.FindIndex(points, row => row.mission == Tutorial.Mission.EnemyKill);
        Data.guidePassedList.AddRange([draw, points]);
        Data.abilityDictionary[Logic.StatName.Luck] = 2;
        Data.IsDayEquipDraw = true;
        Item.SetItem(Item.Name.Dia, 0);
        game.Run(seconds: 1.2).Click("GuideStrip");
        Assert.Equal([draw], Data.guidePassedList);
        Assert.Equal((draw, 200), (Tutorial.Index, Item.GetItemCount(Item.Name.Dia)));
    }

    [Theory]
    [InlineData(Tutorial.Mission.ClearTower, "challenge", 17)]
    [InlineData(Tutorial.Mission.UseAbilityPoint, "points", 2)]
    [InlineData(Tutorial.Mission.WeaponUpgrade, "stones", 5000)]
    [InlineData(Tutorial.Mission.WeaponDraw, "gems", 200)]
    [InlineData(Tutorial.Mission.DrawSummon, "eggs", 2)]
    [InlineData(Tutorial.Mission.GetAcceOption, "dice", 1)]
    public void It_asks_for_nothing_that_one_can_only_wait_for(Tutorial.Mission kind, string lacking, int enough)
    {
        (Data.TutorialIndex, Data.AcceLevel, Data.IsDayEquipDraw, Data.IsDaySummonDraw) = (Row(kind), 1, true, true);
        foreach (var item in Data.itemDictionary.Keys) Item.SetItem(item, 0);
        Tutorial.PassOver();
        Assert.NotEqual(kind, Tutorial.Now!.mission);
        Data.TutorialIndex = Logic.TutorialMissionList.FindIndex(Data.TutorialIndex, row => row.mission == Tutorial.Mission.EnemyKill);
        if (lacking == "challenge") Data.BestStageIndex = enough;
        else if (lacking == "points") Data.PlayerLevel = enough;
        else Item.SetItem(lacking switch { "gems" => Item.Name.Dia, "eggs" => Item.Name.SummonToken, "dice" => Item.Name.OptionToken, _ => Item.Name.Stone }, enough);
        Assert.Equal((kind, Row(kind)), (Tutorial.Now!.mission, Tutorial.Index));
    }

    /// <summary>His gems are gone after 60 of 100 draws: he goes on with other things, and the day's free draws are enough for the rest.</summary>
    [Fact]
    public void What_was_drawn_counts_when_the_mission_comes_back()
    {
        int hundred = Logic.TutorialMissionList.FindIndex(row => row is { mission: Tutorial.Mission.WeaponDraw, missionCount: 100 });
        (Data.TutorialIndex, Data.IsDayEquipDraw) = (hundred, true);
        Item.SetItem(Item.Name.Dia, 2000);
        RandomShop.DrawEquip(Equipment.Equip.Hat, 60);
        Item.SetItem(Item.Name.Dia, 0);
        Tutorial.PassOver();
        Assert.NotEqual(hundred, Tutorial.Index);
        player.Save();
        player.Login();
        Data.TutorialIndex = Row(Tutorial.Mission.EnemyKill);
        Data.IsDayEquipDraw = false;
        Assert.Equal((hundred, 60), (Tutorial.Index, Tutorial.ClearCount));
        RandomShop.DrawEquip(Equipment.Equip.Hat, 50);
        Data.IsDayEquipDraw = true;
        Assert.Equal((hundred, 110), (Tutorial.Index, Tutorial.ClearCount)); // done, it waits for its reward
        Tutorial.GoOn(hundred);
        Assert.Empty(Data.guidePassedList);
    }

    /// <summary>Whoever passes over a third of the guide comes to the jar with a smaller number.</summary>
    [Fact]
    public void A_lock_names_the_mission_after_which_it_opens_as_the_strip_counts_it()
    {
        int jar = Row(Tutorial.Mission.StartJar);
        using var game = Play.New(given: () =>
        {
            Data.TutorialIndex = jar - 1;
            Data.guidePassedList.AddRange(Enumerable.Range(10, 30));
            Item.SetItem(Item.Name.Dia, 0);
        });
        game.Run(seconds: 1.2);
        Assert.Equal("Opens after bonus mission 18.", StageManager.GetNeedText(Load.SceneName.Jar));
        Assert.Contains(Eye.Texts(game.Find("GuideStrip")!), text => text.Contains("(18/"));
    }

    /// <summary>Who spends what he has on it has done it, and doesn't find another in its place half way.</summary>
    [Theory]
    [InlineData(Tutorial.Mission.AcceGrade, Item.Name.Gold)]
    [InlineData(Tutorial.Mission.WeaponUpgrade, Item.Name.Stone)]
    public void A_mission_that_came_back_stays_until_it_is_done(Tutorial.Mission kind, Item.Name price)
    {
        Data.TutorialIndex = Row(kind);
        Data.AcceLevel = 2;
        double owned = 0;
        Item.SetItem(price, owned++);
        Tutorial.PassOver();
        bool IsAsked() => Tutorial.Now!.mission == kind;
        for (Item.SetItem(price, owned); !IsAsked(); Item.SetItem(price, owned)) owned *= 1.1;
        while (Tutorial.Now is { } row && (Tutorial.ClearCount, row.missionCount) is var (done, all) && done < all)
        {
            Assert.True(IsAsked());
            if (kind == Tutorial.Mission.AcceGrade)
            {
                var tier = Logic.GetAcceInfo(Data.AcceLevel++);
                Item.AddItem(price, -100 * tier.upgradeCost - tier.levelUpCost);
            }
            else
            {
                var slot = Data.equipAddDictionary.Values.MinBy(gear => gear.level)!;
                Item.AddItem(price, -10 * Logic.GetEquipCost(slot.level++));
            }
            Tutorial.UpdateClearCount();
        }
        Assert.True(IsAsked());
    }

    /// <summary>Nobody is called away from what he has begun, only to a reward.</summary>
    [Fact]
    public void What_is_asked_for_stays_though_an_earlier_mission_can_be_done_by_now()
    {
        int tower = Row(Tutorial.Mission.ClearTower), points = Row(Tutorial.Mission.UseAbilityPoint);
        Data.TutorialIndex = Row(Tutorial.Mission.EnemyKill);
        Data.guidePassedList.AddRange([tower, points]);
        Data.PlayerLevel = 20;
        Tutorial.PassOver();
        Data.BestStageIndex = 50;
        Tutorial.PassOver();
        Assert.Equal(points, Tutorial.Index);
        Data.PartyDictionary[Party.Game.Stage1].summonList.AddRange(Enumerable.Repeat(Summon.Name.Fire_Fox, 4));
        int team = Row(Tutorial.Mission.PartyAllSummon);
        Data.guidePassedList.Add(team);
        Assert.Equal((team, true), (Tutorial.Index, Tutorial.IsDone));
        Tutorial.GoOn(Tutorial.Index);
        Assert.Equal(points, Tutorial.Index);
        Data.abilityDictionary[Logic.StatName.Luck] = 20;
        Tutorial.GoOn(Tutorial.Index);
        Assert.Equal(tower, Tutorial.Index);
    }

    [Fact]
    public void It_asks_for_no_ten_levels_with_stones_for_one()
    {
        Data.TutorialIndex = Row(Tutorial.Mission.WeaponUpgrade);
        Item.SetItem(Item.Name.Stone, 10 * Logic.GetEquipCost(0));
        Assert.True(Equipment.IsForgeReady);
        Tutorial.PassOver();
        Assert.NotEqual(Tutorial.Mission.WeaponUpgrade, Tutorial.Now!.mission);
    }

    [Fact]
    public void Older_saves_have_passed_over_all_that_asks_for_a_screen()
    {
        Data.TutorialIndex = Row(Tutorial.Mission.SetEquip);
        player.Plant("GuidePassedData", "");
        player.Login();
        Assert.Equal([Row(Tutorial.Mission.AddSkill), Row(Tutorial.Mission.WeaponDraw)], Data.guidePassedList);
        Data.guidePassedList.Clear();
        player.Save();
        player.Login();
        Assert.Empty(Data.guidePassedList);
    }

    [Theory]
    [InlineData(Load.SceneName.Skill, Tutorial.Mission.AddSkill, 0)]
    [InlineData(Load.SceneName.Contents, Tutorial.Mission.ClearTower, 0)]
    [InlineData(Load.SceneName.Shop, Tutorial.Mission.EndGuide, 1)]
    public void A_screen_opens_with_the_first_mission_of_its_kind(Load.SceneName screen, Tutorial.Mission kind, int after)
    {
        Data.TutorialIndex = Row(kind) + after - 1;
        Assert.False(StageManager.OpenCheck(screen));
        Assert.NotEmpty(StageManager.GetNeedText(screen)!);
        Data.TutorialIndex++;
        Assert.True(StageManager.OpenCheck(screen));
    }

    [Theory]
    [InlineData(Load.SceneName.Collection, 219)]
    [InlineData(Load.SceneName.Charm, 1819)]
    public void Others_open_with_a_cleared_stage(Load.SceneName screen, int stage)
    {
        Data.BestStageIndex = stage - 1;
        Assert.False(StageManager.OpenCheck(screen));
        Assert.Contains(StageManager.GetStageNameTitle(stage), StageManager.GetNeedText(screen));
        Data.BestStageIndex = stage;
        Assert.True(StageManager.OpenCheck(screen));
    }

    [Fact]
    public void What_waits_for_nothing_is_open()
    {
        const Load.SceneName settings = Load.SceneName.Configure;
        Assert.Equal((true, 0, null), (StageManager.OpenCheck(settings), StageManager.OpenCount(settings), StageManager.GetNeedText(settings)));
    }
}
