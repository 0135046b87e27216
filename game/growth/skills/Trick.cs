using Skill;
using Menu = Scene.CharacterSkill.Menu;

namespace Scene;

/// <summary>A skill of any of the three kinds. Spells and passive ones are paid in pieces; special ones open by what the player does.</summary>
readonly record struct Trick(Menu Menu, int Index)
{
    public static int CountOf(Menu menu) => menu switch { Menu.Active => (int)ActiveSkill.Name.NumOf, Menu.Passive => (int)PassiveSkill.Name.NumOf, _ => (int)SpecialSkill.Name.NumOf };

    public ActiveSkill.Name Spell => (ActiveSkill.Name)Index;
    public PassiveSkill.Name Habit => (PassiveSkill.Name)Index;
    public SpecialSkill.Name Instinct => (SpecialSkill.Name)Index;

    /// <summary>Below 0 it isn't learned yet.</summary>
    public int Level
    {
        get => Menu switch
        {
            Menu.Active => Data.SkillActiveDictionary[Spell],
            Menu.Passive => Data.SkillPassiveDictionary[Habit],
            _ => Data.SkillSpecialDictionary[Instinct],
        };
        set
        {
            if (Menu == Menu.Active) Data.SkillActiveDictionary[Spell] = value;
            else if (Menu == Menu.Passive) Data.SkillPassiveDictionary[Habit] = value;
            else Data.SkillSpecialDictionary[Instinct] = value;
        }
    }

    public bool IsLearned => Level >= 0;

    /// <summary>How many levels there are.</summary>
    public int Levels => Menu switch
    {
        Menu.Active => Logic.GetMaxActiveLevel(Spell),
        Menu.Passive => Logic.GetMaxPassiveLevel(Habit),
        _ => Logic.GetMaxSpecialLevel(Instinct),
    };

    public bool IsFull => Level + 1 >= Levels;

    /// <summary>What the next level takes.</summary>
    public Equipment.InfoData[] Cost => IsFull ? [] : Menu switch
    {
        Menu.Active => Logic.GetActiveSkillData(Spell, Level + 1)!.equip,
        Menu.Passive => Logic.GetPassiveSkillData(Habit, Level + 1)!.equip,
        _ => [],
    };

    /// <summary>The same for all that take pieces.</summary>
    public static IEnumerable<Equipment.InfoData[]> Costs =>
        from menu in (Menu[])[Menu.Active, Menu.Passive] from skill in Enumerable.Range(0, CountOf(menu)) select new Trick(menu, skill).Cost;

    public bool IsOpen => !IsFull && (Menu == Menu.Special ? SpecialSkill.IsOpenSkill(Instinct, Level + 1) : Equipment.CanPayEquip(Cost));

    public string Title => Menu switch
    {
        Menu.Active => Word.GetActiveSkillName(Spell, Math.Max(0, Level)),
        Menu.Passive => Word.GetPassiveSkillName(Habit),
        _ => Word.GetSpecialSkillName(Instinct),
    };

    public Sprite? Icon => Menu switch
    {
        Menu.Active => Resource.GetActiveSkillIcon(Spell, Math.Max(0, Level)),
        Menu.Passive => Resource.GetPassiveSkillIcon(Habit),
        _ => Resource.GetSpecialSkillIcon(Instinct),
    };

    public void Show(SkillInfoUI panel, int level)
    {
        if (Menu == Menu.Active) panel.SetActiveSkillInfo(Spell, level);
        else if (Menu == Menu.Passive) panel.SetPassiveSkillInfo(Habit, level);
        else panel.SetSpecialSkillInfo(Instinct, level);
    }

    /// <summary>The mage in the fight behind the screen knows it at once.</summary>
    public void Renew()
    {
        if (Menu == Menu.Active) GameManager.UpdatePlayerActiveSkill();
        else if (Menu == Menu.Passive) GameManager.UpdatePlayerPassiveSkill();
        else GameManager.UpdatePlayerSpecialSkill();
    }
}
