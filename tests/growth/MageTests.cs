using Scene;
using Single;
using Single.Manager;
using StatName = Single.Logic.StatName;

namespace Tests.Growing;

/// <summary>The mage's points and clothes, by clicks.</summary>
public class MageTests
{
    static Play Open(Action? given = null)
    {
        var game = Play.New(given: () =>
        {
            (Data.TutorialIndex, Data.PlayerLevel) = (Logic.TutorialMissionList.Count, 60);
            given?.Invoke();
        });
        game.Run(seconds: .5);
        CanvasUI.AddScene(Load.SceneName.Mage);
        return game.Run(seconds: .8);
    }

    [Fact]
    public void Points_count_from_the_moment_in_which_they_are_confirmed()
    {
        using var game = Open();
        double before = game.Mage.entityStat.DefAtk;
        game.Click("Wisdom").Click("Wisdom").Click("Cancel").Click("Wisdom");
        Assert.Equal((0, before), (Data.abilityDictionary[StatName.Wisdom], game.Mage.entityStat.DefAtk));
        game.Click("Confirm");
        Assert.Equal(1, Data.abilityDictionary[StatName.Wisdom]);
        Assert.True(game.Mage.entityStat.DefAtk > before);
        game.Click("Reset");
        Assert.Equal((0, before), (Data.abilityDictionary[StatName.Wisdom], game.Mage.entityStat.DefAtk));
    }

    [Fact]
    public void The_sheet_shows_beforehand_what_it_shows_afterwards()
    {
        using var game = Open();
        var rows = ((Scroll)game.Find("Sheet")!).Inner;
        string[] Values() => [.. rows.Children.OfType<Gain>().Select(row => row.Children.OfType<Text>().Last(text => text.Text != "").Text)];
        string[] before = Values();
        foreach (string ability in new[] { "Wisdom", "Agility", "Health", "Luck" }) game.Click(ability);
        string[] promised = Values();
        Assert.NotEqual(before, promised);
        game.Click("Confirm");
        Assert.Equal(promised, Values());
    }

    /// <summary>Also the later times, when points have been set before.</summary>
    [Fact]
    public void The_guide_points_at_abilities_until_as_much_as_it_asks_for_can_be_confirmed()
    {
        using var game = Open(() =>
        {
            Data.TutorialIndex = Logic.TutorialMissionList.FindIndex(Tutorial.FirstOpenIndex(Tutorial.Mission.UseAbilityPoint) + 1, row => row.mission == Tutorial.Mission.UseAbilityPoint);
            Data.abilityDictionary[StatName.Health] = Tutorial.Now!.missionCount - 4;
        });
        string? Pointed() => game.World.Root.Front<Finger>("")?.Target?.Name;
        List<string?> clicked = [];
        for (int i = 0; i < 5; i++)
        {
            clicked.Add(Pointed());
            game.Click(clicked[^1]!);
        }
        Assert.Equal(["Wisdom", "Wisdom", "Wisdom", "Agility", "Confirm"], clicked); // what lags behind comes first
        Assert.Equal(Tutorial.Now!.missionCount, Data.abilityDictionary.Values.Sum());
    }

    [Fact]
    public void A_slider_takes_no_more_than_the_others_leave()
    {
        int earned = 0;
        using var game = Open(() => Data.abilityDictionary[StatName.Luck] = (earned = Logic.GetStatPoint(Data.PlayerLevel)) - 3);
        game.Click("Many").Run(seconds: .3);
        var window = game.Find("Many")!; // the panel lies above the button of its name
        window.Find<Amount>("Health/Amount")!.Slide.Nudge(100);
        game.Click("Yes").Run(seconds: .3);
        Assert.Equal((3, earned), (Data.abilityDictionary[StatName.Health], Data.abilityDictionary.Values.Sum()));
        Assert.True(game.Find<Engine.Button>("Many")!.Enabled); // what is spent can still be moved
    }

    /// <summary>Nothing is left to spend, and the sheet tells what it would bring to spend it otherwise.</summary>
    [Fact]
    public void Spent_points_can_be_moved()
    {
        int earned = 0;
        using var game = Open(() => Data.abilityDictionary[StatName.Luck] = earned = Logic.GetStatPoint(Data.PlayerLevel));
        string[] Values() => [.. ((Scroll)game.Find("Sheet")!).Inner.Children.OfType<Gain>().Select(row => row.Children.OfType<Text>().Last(text => text.Text != "").Text)];
        game.Click("Many").Run(seconds: .3);
        var window = game.Find("Many")!;
        Round More(string ability) => window.Find<Round>($"{ability}/Amount/More")!;
        window.Find<Amount>("Health/Amount")!.Slide.Nudge(100);
        Assert.False(More("Health").Enabled);
        window.Find<Amount>("Luck/Amount")!.Slide.Nudge(-3);
        Assert.True(More("Health").Enabled);
        game.Click(More("Health")).Click(More("Health")).Click(More("Health"));
        string[] promised = Values();
        game.Click("Yes").Run(seconds: .3);
        Assert.Equal((3, earned - 3), (Data.abilityDictionary[StatName.Health], Data.abilityDictionary[StatName.Luck]));
        Assert.Equal(promised, Values());
    }

    [Fact]
    public void What_comes_while_one_stands_before_it_has_been_seen()
    {
        using var game = Open(() =>
        {
            Item.SetItem(Item.Name.Coin, 10000);
            foreach (var skin in Logic.costumeInfo.Keys) if (skin != Mage.Skin.Costume2) Data.CostumeDataDic[skin].Level = 0; // so it is this one
        });
        game.Click("Costume").Run(seconds: .3);
        game.Click(game.Find("Costume2")!.Find<Engine.Button>("Buy")!).Run(seconds: .5).Click("Yes").Run(seconds: .5).Press(Key.Escape).Run(seconds: 1.5);
        Assert.Equal((true, false), (Data.CostumeDataDic[Mage.Skin.Costume2].IsActive, Data.CostumeDataDic[Mage.Skin.Costume2].IsFirst));
    }

    [Fact]
    public void Where_nothing_is_sold_for_money_a_costume_leads_to_the_surprise_for_coins()
    {
        using var game = Open(() => Item.SetItem(Item.Name.Coin, 10000));
        game.Click("Costume").Run(seconds: .3).Click(game.Find("Costume2")!.Find<Engine.Button>("Buy")!).Run(seconds: .5).Click("Yes").Run(seconds: .5);
        Assert.Equal((2, 0d), (Data.CostumeDataDic.Count(own => own.Value.IsActive), Item.GetItemCount(Item.Name.Coin)));
    }

    [Fact]
    public void A_costume_is_worn_when_the_screen_closes_unless_it_was_lost()
    {
        using var game = Open(() => Data.CostumeDataDic[Mage.Skin.Costume3].Level = Data.CostumeDataDic[Mage.Skin.Costume7].Level = 0);
        game.Click("Costume").Run(seconds: .3);
        game.Click(game.Find("Costume3")!.Find<Engine.Button>("SubWear")!).Run(seconds: .1);
        game.Press(Key.Escape).Run(seconds: .2);
        Assert.Equal((int)Mage.Skin.Costume1, Data.CostumeIndex); // so far only the wardrobe has closed
        game.Press(Key.Escape).Run(seconds: .5);
        Assert.Equal((int)Mage.Skin.Costume3, Data.CostumeIndex);

        CanvasUI.AddScene(Load.SceneName.Mage);
        game.Run(seconds: .8).Click("Costume").Run(seconds: .3);
        game.Click(game.Find("Costume1")!.Find<Engine.Button>("Wear")!).Run(seconds: .1);
        Data.CostumeDataDic[Mage.Skin.Costume1].Level = -1; // taken back while the screen is open
        game.Press(Key.Escape).Run(seconds: .2).Press(Key.Escape).Run(seconds: .5);
        Assert.Equal((int)Mage.Skin.Costume3, Data.CostumeIndex);
        Data.CostumeDataDic[Mage.Skin.Costume1].Level = 0;

        Data.CostumeIndex = (int)Mage.Skin.Costume7;
        Mage.CheckRankCostume(1);
        Assert.Equal((0, -1), (Data.CostumeIndex, Data.CostumeDataDic[Mage.Skin.Costume7].Level));
        Data.BestStageIndex = 1819;
        Mage.CheckRankCostume(2);
        Assert.Equal((-1, 0, 0), (Data.CostumeDataDic[Mage.Skin.Costume7].Level, Data.CostumeDataDic[Mage.Skin.Costume8].Level, Data.BossPetSkinDataDic[BossPet.Skin.Angel].Level));
    }
}
