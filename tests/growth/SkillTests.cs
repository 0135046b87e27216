using Scene;
using Single;
using Single.Manager;
using Skill;
using Menu = Scene.CharacterSkill.Menu;

namespace Tests.Growing;

/// <summary>Skills are learned, raised and taken along, by clicks on the screen.</summary>
public class SkillTests
{
    static Play Open(Menu tab, int index, Action given)
    {
        var game = Play.New(given: () =>
        {
            Data.TutorialIndex = Logic.TutorialMissionList.Count;
            given();
            (CharacterSkill.skillMenu, CharacterSkill.skillIndex, CharacterSkill.gameMenu) = (tab, index, Party.GetPartyType(GameManager.Game.Stage, -1));
        });
        game.Run(seconds: .5);
        CanvasUI.AddScene(Load.SceneName.Skill);
        return game.Run(seconds: .8);
    }

    static void Afford(Equipment.InfoData[] cost, int more = 0)
    {
        foreach (var (type, index, count) in cost) Data.equipDictionary[type].countList[index] = count + more;
    }

    [Fact]
    public void The_first_spell_is_learned_and_goes_into_the_fight_when_the_screen_closes()
    {
        Equipment.InfoData[] cost = [];
        using var game = Open(Menu.Active, (int)ActiveSkill.Name.Fire, () => Afford(cost = Logic.GetActiveSkillData(ActiveSkill.Name.Fire, 0)!.equip, more: 1));
        game.Click("Grow");
        Assert.Equal(0, Data.SkillActiveDictionary[ActiveSkill.Name.Fire]);
        Assert.All(cost, one => Assert.Equal(1, Equipment.GetCount(one.type, one.index)));
        Assert.Equal(ActiveSkill.Name.None, Party.GetPartyInfo(GameManager.Game.Stage).activeSkill);
        game.Press(Key.Escape).Run(seconds: .5);
        Assert.Equal(ActiveSkill.Name.Fire, Party.GetPartyInfo(GameManager.Game.Stage).activeSkill);
        Assert.Equal(ActiveSkill.Name.Fire, game.Mage.ActiveSkillIndex);
    }

    /// <summary>Straw men in the yard feel it, and are gone with the screen.</summary>
    [Fact]
    public void A_spell_is_shown_as_it_is_cast()
    {
        using var game = Open(Menu.Active, (int)ActiveSkill.Name.Water, () => Data.SkillActiveDictionary[ActiveSkill.Name.Water] = 0);
        var men = GameManager.Now!._GetField("PracticeYard").monsterList;
        Assert.NotEmpty(men);
        game.Click(game.Find("List")!.Find<Control>("0")!);
        game.Until(() => men.Exists(man => man.rigController.AnimationName == "Hit"), atMost: 3);
        game.Press(Key.Escape).Run(seconds: .5);
        Assert.Empty(men);
        Assert.Null(GameManager.Now.Scenery.Beside);
    }

    /// <summary>With what its next level takes, and no more.</summary>
    [Theory]
    [InlineData(Menu.Active, 0)]
    [InlineData(Menu.Active, 5)]
    [InlineData(Menu.Passive, 0)]
    [InlineData(Menu.Passive, 1)]
    public void Raising_a_skill_shows_what_it_brings_and_is_paid_once(Menu menu, int from)
    {
        Equipment.InfoData[] cost = [];
        using var game = Open(menu, 0, () =>
        {
            cost = menu == Menu.Active ? Logic.GetActiveSkillData(0, from + 1)!.equip : Logic.GetPassiveSkillData(0, from + 1)!.equip;
            if (menu == Menu.Active) Data.SkillActiveDictionary[0] = from; else Data.SkillPassiveDictionary[0] = from;
            Afford(cost);
        });
        game.Click("Grow").Run(seconds: .3).Click("Yes").Run(seconds: .3);
        Assert.Equal(from + 1, menu == Menu.Active ? Data.SkillActiveDictionary[0] : Data.SkillPassiveDictionary[0]);
        Assert.All(cost, one => Assert.Equal(0, Equipment.GetCount(one.type, one.index)));
        Assert.Null(game.Find("NextLevel"));
        game.Click("Grow").Run(seconds: .3);
        Assert.False(game.Find<Engine.Button>("Yes")!.Enabled);
    }

    [Theory]
    [InlineData(Tutorial.Mission.SkillLevelUp, Menu.Active)]
    [InlineData(Tutorial.Mission.GetElementSkill, Menu.Special)]
    public void The_guide_leads_to_the_campaigns_skills_whatever_was_looked_at_before(Tutorial.Mission wanted, Menu tab)
    {
        using var game = Play.New(given: () => Data.TutorialIndex = Logic.TutorialMissionList.Count).Run(seconds: .5);
        (CharacterSkill.gameMenu, CharacterSkill.skillMenu, CharacterSkill.skillIndex) = (Party.GetPartyType(GameManager.Game.Tower, -1), Menu.Special, 6);
        Doors.Go(Load.SceneName.Skill, wanted);
        game.Run(seconds: .8);
        Assert.Equal((Party.GetPartyType(GameManager.Game.Stage, -1), tab, 0), (CharacterSkill.gameMenu, CharacterSkill.skillMenu, CharacterSkill.skillIndex));
    }

    [Fact]
    public void Who_is_asked_for_more_skills_is_led_past_the_one_that_has_grown()
    {
        using var game = Open(Menu.Active, (int)ActiveSkill.Name.Water, () =>
        {
            Data.TutorialIndex = Logic.TutorialMissionList.FindIndex(row => row is { mission: Tutorial.Mission.SkillLevelUp, missionCount: > 1 });
            Data.SkillActiveDictionary[ActiveSkill.Name.Water] = 1;
            Afford(Logic.GetActiveSkillData(ActiveSkill.Name.Water, 2)!.equip);
            Afford(Logic.GetActiveSkillData(ActiveSkill.Name.Fire, 0)!.equip);
        });
        Assert.NotEqual("0", game.World.Root.Front<Finger>("")!.Target!.Name);
        game.Click(game.World.Root.Front<Finger>("")!.Target!).Run(seconds: .3).Click("Grow");
        Assert.Equal(1, Data.SkillActiveDictionary.Count(skill => skill.Key != ActiveSkill.Name.Water && skill.Value == 0));
    }

    [Fact]
    public void A_choice_that_the_tab_does_not_have_becomes_the_first()
    {
        using var game = Open(Menu.Active, 6, () => { });
        Assert.Equal(0, CharacterSkill.skillIndex);
    }

    [Fact]
    public void A_spell_chosen_goes_along_when_the_window_closes()
    {
        using var game = Open(Menu.Active, (int)ActiveSkill.Name.Fire, () => Afford(Logic.GetActiveSkillData(ActiveSkill.Name.Fire, 0)!.equip));
        game.Click("Grow").Run(seconds: .3);
        game.World.End();
        game.Restart().Login();
        Assert.Equal((0, ActiveSkill.Name.Fire), (Data.SkillActiveDictionary[ActiveSkill.Name.Fire], Party.GetPartyInfo(GameManager.Game.Stage).activeSkill));
    }

    [Fact]
    public void A_special_skill_opens_by_what_the_player_does()
    {
        using var game = Open(Menu.Special, (int)SpecialSkill.Name.Teleport, () =>
        {
            Data.SkillSpecialDictionary[SpecialSkill.Name.Teleport] = 0;
            Data.PlayerLevel = Logic.GetSpecialSkillData(SpecialSkill.Name.Teleport, 1)!.OpenCount - 2;
        });
        game.Click("Grow").Run(seconds: .3).Click("Yes").Press(Key.Escape).Run(seconds: .3);
        Assert.Equal(0, Data.SkillSpecialDictionary[SpecialSkill.Name.Teleport]);
        Data.PlayerLevel++;
        Load.UpdateLastScene();
        game.Click("Grow").Run(seconds: .3).Click("Yes");
        Assert.Equal(1, Data.SkillSpecialDictionary[SpecialSkill.Name.Teleport]);
    }

    [Fact]
    public void The_road_ahead_calls_for_the_spell_that_is_strong_there()
    {
        using var game = Open(Menu.Active, (int)ActiveSkill.Name.Fire, () =>
        {
            foreach (var spell in new[] { ActiveSkill.Name.Water, ActiveSkill.Name.Fire }) Data.SkillActiveDictionary[spell] = 3;
            Data.PartyDictionary[Party.Game.Stage1].activeSkill = ActiveSkill.Name.Water;
            (Data.BestStageIndex, Data.StageIndex) = (149, 149); // he waits among fire, and plants come next
        });
        Assert.True(RedDot.RedDotCheck(RedDot.Type.Skill_Active));
        game.Click("Choose").Run(seconds: .3).Press(Key.Escape).Run(seconds: .8);
        Assert.Equal(ActiveSkill.Name.Fire, Data.PartyDictionary[Party.Game.Stage1].activeSkill);
        Assert.False(RedDot.RedDotCheck(RedDot.Type.Skill_Active));
    }
}
