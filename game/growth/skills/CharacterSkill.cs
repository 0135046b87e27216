using Skill;

namespace Scene;

/// <summary>What the mage can do: five spells, six habits, seven instincts, and which spell goes into the fight.</summary>
public partial class CharacterSkill : SceneUI
{
    public enum Menu { Active, Passive, Special }

    /// <summary>How the screen opens, and whose spell it chooses.</summary>
    public static Menu skillMenu;
    public static int skillIndex = -1;
    public static Party.Game gameMenu;

    /// <summary>The party's spell; it goes along when the screen closes.</summary>
    ActiveSkill.Name tempPartySkill;

    public override Load.SceneName sceneName => Load.SceneName.Skill;
    public override void UpdateMoneyArea() => Item.SetMoneyArea(Item.Name.Gold, Item.Name.Stone, Item.Name.Dia);

    Trick Chosen => new(skillMenu, skillIndex);
    static bool IsCampaign => gameMenu == Party.GetPartyType(GameManager.Game.Stage, -1);

    public CharacterSkill()
    {
        tempPartySkill = Data.PartyDictionary[gameMenu].activeSkill;
        if (skillIndex < 0 || skillIndex >= Trick.CountOf(skillMenu)) skillIndex = 0;
    }

    protected override void Start()
    {
        base.Start();
        if (Tutorial.IsFirstMissionIndex(Tutorial.Mission.AddSkill)) Popup.InfoPopUp(Popup.Info.Element);
    }

    // ---- asked by the dots
    public static bool IsSkillOpen(Menu menu, int index) => new Trick(menu, index).IsOpen;
    public static bool IsAnyOpen(Menu menu) => Enumerable.Range(0, Trick.CountOf(menu)).Any(i => IsSkillOpen(menu, i));

    /// <summary>The road ahead asks for another spell than the one that goes along.</summary>
    public static bool IsSpellStronger => Data.PartyDictionary[Party.GetPartyType(GameManager.Game.Stage, -1)].activeSkill is var now
        && Data.SkillActiveDictionary.Keys.Any(spell => Party.IsStronger(spell, now));

    bool IsStronger(Trick skill) => RedDot.IsTime(RedDot.Type.Skill_Spell) && skill.Menu == Menu.Active && IsCampaign && Party.IsStronger(skill.Spell, tempPartySkill);

    // ---- choosing
    void Button_SelectMenu(int menu)
    {
        Click();
        skillMenu = (Menu)menu;
        skillIndex = skillMenu == Menu.Active ? Math.Max(0, (int)Data.PartyDictionary[gameMenu].activeSkill) : 0;
        LayList();
        LayDetail();
        UpdateScene();
    }

    void Button_SelectSkill(int index)
    {
        Click();
        bool other = index != skillIndex;
        skillIndex = index;
        if (skillMenu == Menu.Active) Cast();
        if (!other) return;
        LayDetail();
        UpdateScene();
    }

    void Button_PartySkill()
    {
        Click();
        tempPartySkill = Chosen.Spell;
        UpdateScene();
    }

    // ---- growing
    /// <summary>Learns it, or raises it.</summary>
    void Button_Grow()
    {
        var skill = Chosen;
        if (skill.IsFull) return;
        bool learns = !skill.IsLearned, open = skill.IsOpen;
        if (!Deal(new(() => skill.Menu == Menu.Special ? open : Equipment.PayEquip(skill.Cost)), () =>
        {
            skill.Level++;
            if (learns && skill.Menu == Menu.Active && IsCampaign && tempPartySkill == ActiveSkill.Name.None) tempPartySkill = skill.Spell;
            skill.Renew();
        }, Sound.UI.UI_SkillGet, (Mission.Name.SkillLevelUp, 1))) return;
        if (OnPopup) ClosePopup();
        LayDetail();
        Celebrate(learns);
        if (skill.Menu == Menu.Active) Cast();
        Popup.SystemPopUp(Word.GetSentence(learns ? Word.Sentence.GetSkill : Word.Sentence.AwakeSkill), 3);
    }

    public override void EndScene()
    {
        var party = Data.PartyDictionary[gameMenu];
        if (tempPartySkill != party.activeSkill && tempPartySkill != ActiveSkill.Name.None && Data.SkillActiveDictionary[tempPartySkill] >= 0)
        {
            party.activeSkill = tempPartySkill;
            Cloud.SetSaveTime(60);
            if (IsCampaign)
            {
                GameManager.UpdatePlayerActiveSkill();
                global::Game.StageManager.RestsSince = 0; // worth another try
            }
        }
        Tutorial.UpdateTutorial();
        base.EndScene();
    }

    // ---- where the guide points
    public override void UpdateTutorial()
    {
        if (Tutorial.Asks(Tutorial.Mission.AddSkill)) PointAt(WayTo(Menu.Active, skill => !skill.IsLearned && skill.IsOpen));
        else if (Tutorial.Asks(Tutorial.Mission.SkillLevelUp)) PointAt(
            // different skills are counted: one that has grown already doesn't help
            WayTo(Menu.Active, skill => skill.Level == 0 && skill.IsOpen) ?? WayTo(Menu.Active, skill => !skill.IsLearned && skill.IsOpen));
        else if (Tutorial.Asks(Tutorial.Mission.GetElementSkill)) PointAt(WayTo(Menu.Special, skill => skill.Instinct == SpecialSkill.Name.Element));
    }

    /// <summary>First its tab, then the skill, then the deed.</summary>
    Control? WayTo(Menu menu, Func<Trick, bool> wanted)
    {
        if (skillMenu != menu) return tabs?.Find<Control>($"{(int)menu}");
        if (wanted(Chosen)) return deed;
        int index = Enumerable.Range(0, Trick.CountOf(menu)).FirstOrDefault(i => wanted(new(menu, i)), -1);
        return index < 0 ? null : list?.Find<Control>($"{index}");
    }
}
