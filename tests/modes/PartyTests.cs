using Scene;
using Single;
using Single.Manager;
using Skill;
using Dragon = Summon.Name;
using Element = Entity.ElementType;
using Mode = GameManager.Game;
using Team = Scene.Party.Game;

namespace Tests.Modes;

/// <summary>Every mode has its own team; it is chosen on one screen.</summary>
public class PartyTests
{
    [Theory]
    [InlineData(Mode.Stage, -1, Team.Stage3), InlineData(Mode.None, 0, Team.Stage1), InlineData(Mode.Treasure, 1, Team.Treasure)]
    public void Each_mode_knows_its_team(Mode mode, int preset, Team team)
    {
        using var player = new OwnPlayer();
        Data.StagePresetIndex = 2;
        Assert.Equal(team, Party.GetPartyType(mode, preset));
    }

    [Theory]
    [InlineData(Mode.Tower, 4, "Sky Tower 5"), InlineData(Mode.Proof, 4, "Ghost Booth"), InlineData(Mode.Assault, 0, "Pirate Cove 1")]
    public void A_fight_is_called_by_its_name_and_step(Mode mode, int step, string title)
    {
        using var player = new OwnPlayer();
        Assert.Equal(title, Party.GetGameTitle(mode, step));
    }

    static void Own(params Dragon[] dragons) { foreach (var dragon in dragons) Data.SummonDictionary[dragon].count = 0; }

    [Fact]
    public void The_best_team_does_the_most_damage_to_these_foes()
    {
        using var player = new OwnPlayer();
        var team = new Party.PartyInfo { summonList = [Dragon.Dark_Cat], leaderIndex = Dragon.Dark_Cat, labItemIndex = 3, accePresetIndex = 2 };
        Party.FillBest(team, Element.Water);
        Assert.Equal((0, Dragon.None, ActiveSkill.Name.None, -1, 2), (team.summonList.Count, team.leaderIndex, team.activeSkill, team.labItemIndex, team.accePresetIndex));

        foreach (var spell in new[] { ActiveSkill.Name.Fire, ActiveSkill.Name.Nature }) Data.SkillActiveDictionary[spell] = 0;
        Own(Dragon.Fire_Rat, Dragon.Fire_Fox, Dragon.Nature_Golem, Dragon.Nature_Sprout, Dragon.Water_Bird);
        foreach (int item in new[] { 1, 3, 7 }) Data.LabItemList[item].itemCount = 0;
        Party.FillBest(team, Element.Water);
        Assert.Equal(ActiveSkill.Name.Nature, team.activeSkill);
        Assert.Equal(4, team.summonList.Count);
        Assert.All(team.summonList[..2], dragon => Assert.Equal(Element.Nature, Logic.GetSummonElement(dragon)));
        Assert.Equal((team.summonList[0], 1), (team.leaderIndex, team.labItemIndex));
    }

    static Play Open(Mode mode, Action? given = null)
    {
        var game = Play.New(given: () =>
        {
            Data.TutorialIndex = Logic.TutorialMissionList.Count;
            Own(Dragon.Fire_Fox, Dragon.Light_Panda);
            Data.PartyDictionary[Team.Stage2].summonList = [Dragon.Light_Panda];
            given?.Invoke();
        });
        game.Run(seconds: .5);
        Doors.Go(Load.SceneName.Party, then: () => Party.nextGame = mode);
        return game.Run(seconds: .8);
    }

    [Fact]
    public void Another_team_stands_in_the_fight_as_soon_as_the_screen_closes()
    {
        using var game = Open(Mode.Stage, () => Data.PartyDictionary[Team.Stage2].labItemIndex = Logic.LabItemInfoList.FindIndex(row => row.SkillIndex > 0));
        Assert.Empty(game.Mage.summonList);
        game.Click("Best").Click(game.Find("Teams")!.Find<Engine.Button>("1")!).Click("Back").Run(seconds: .5);
        Assert.Equal([Dragon.Light_Panda], game.Mage.summonList.Select(dragon => dragon.SummonName));
        Assert.NotNull(game.Mage.LabItemSkill);
        Assert.Equal((1, 2), (Data.StagePresetIndex, Data.PartyDictionary[Team.Stage1].summonList.Count));
    }

    [Fact]
    public void Only_the_sets_that_were_chosen_here_are_kept_also_when_the_window_closes()
    {
        using (var early = Open(Mode.Tower)) Assert.Null(early.Find("DarkSet")); // there are no dark stones yet
        using var game = Open(Mode.Tower, () => Data.BestStageIndex = 900);
        game.Click(game.Find("DarkSet")!.Find<Engine.Button>("2")!);
        var tower = Data.PartyDictionary[Team.Tower];
        tower.accePresetIndex = 1; // on a screen above this one
        Assert.Equal(0, tower.darkPresetIndex);
        game.World.End();
        Assert.Equal((1, 2), (tower.accePresetIndex, tower.darkPresetIndex));
    }

    /// <summary>The fight goes on below.</summary>
    [Theory, InlineData(GameManager.Contents.Lab, "LabItem"), InlineData(GameManager.Contents.Destiny, "Destiny")]
    public void What_a_boss_opens_as_he_falls_loses_its_lock(GameManager.Contents contents, string name)
    {
        int opens = GameManager.GetOpenCount(contents);
        using var game = Open(Mode.Tower, () => (Data.StageIndex, Data.BestStageIndex) = (opens - 1, opens - 2));
        var card = game.Find<CardButton>(name)!;
        Assert.False(card.Enabled);
        game.ToBoss().Monsters[0].EntityKill(game.Mage);
        game.Run(seconds: 2);
        Assert.True(card.Enabled);
    }

    /// <summary>The guide leads nobody into a challenge while his dragons stay at home.</summary>
    [Fact]
    public void Who_has_friends_is_shown_how_to_take_them_along()
    {
        using var game = Open(Mode.Tower, () => (Data.TutorialIndex, Data.StageIndex, Data.BestStageIndex) = (Tutorial.FirstOpenIndex(Tutorial.Mission.ClearTower), 100, 100));
        string? Pointed() => game.World.Root.Front<Finger>("")?.Target?.Name;
        Assert.Equal(("Best", true), (Pointed(), game.Find<Button>("Best")!.IsDot));
        game.Click("Best").Run(seconds: .2);
        Assert.Equal(("Enter", false), (Pointed(), game.Find<Button>("Best")!.IsDot));
    }

    [Fact]
    public void Nobody_enters_a_late_challenge_alone_because_he_has_never_been_there()
    {
        using var game = Open(Mode.Grade, () => (Data.TutorialIndex, Data.BestStageIndex) = (Logic.TutorialMissionList.Count, 450));
        Assert.NotEmpty(Data.PartyDictionary[Party.Game.Grade].summonList);
        Assert.False(game.Find<Button>("Best")!.IsDot);
        Assert.True(game.Find<Button>("Enter")!.Enabled);
    }

    [Fact]
    public void The_way_into_a_fight_leads_back_to_its_tab()
    {
        using var game = Open(Mode.Coin);
        game.Click(game.Find("AcceSet")!.Find<Engine.Button>("1")!).Click("Enter");
        Assert.Equal((global::Scene.Battle.Menu.Money, 1), (GameManager.NextContents, Data.PartyDictionary[Team.Coin].accePresetIndex));
        game.Run(seconds: .6);
        Assert.Equal(Load.SceneName.ContentsCoin, Loading.MoveSceneName);
    }
}
