using Skill;

namespace Game;

/// <summary>Each spell in each of its steps, and each great skill at its first and last level, cast again and again.</summary>
static partial class Shows
{
    static IEnumerable<string> Spells =>
        from spell in Enum.GetValues<ActiveSkill.Name>() where spell is >= 0 and < ActiveSkill.Name.NumOf from step in Enumerable.Range(1, 5) select $"{spell}{step}";
    static IEnumerable<string> GreatSkills =>
        from skill in Enum.GetValues<SpecialSkill.Name>() where skill is >= 0 and < SpecialSkill.Name.NumOf from level in (int[])[1, 7] select $"{skill}{level}";

    [Show(nameof(Spells))]
    static Node Spell(string name) => new Visit(() => Learn(Tool.ToEnum<ActiveSkill.Name>(name[..^1]), 2 * (name[^1] - '1')), () => App.Globals.Run(Casts()));

    [Show(nameof(GreatSkills))]
    static Node Great(string name)
    {
        var skill = Tool.ToEnum<SpecialSkill.Name>(name[..^1]);
        return new Visit(() =>
        {
            Learn(ActiveSkill.Name.Fire, 4);
            foreach (var other in Data.SkillSpecialDictionary.Keys) Data.SkillSpecialDictionary[other] = other == skill ? name[^1] - '1' : -1;
        }, () => App.Globals.Run(Acts(skill)));
    }

    static void Learn(ActiveSkill.Name spell, int level)
    {
        (Data.StageIndex, Data.IsAutoSkill) = (461, true);
        Data.SkillActiveDictionary[spell] = level;
        Scene.Party.GetPartyInfo(GameManager.Game.Stage).activeSkill = spell;
    }

    static IEnumerable<Wait> Casts()
    {
        while (true)
        {
            Stage.player!.ActiveSkill?.SetMaxCoolCount(0);
            yield return 3;
        }
    }

    static IEnumerable<Wait> Acts(SpecialSkill.Name name)
    {
        while (true)
        {
            yield return Wait.Until(() => Stage.player is { IsAttack: true } || name is SpecialSkill.Name.Teleport or SpecialSkill.Name.Sweep);
            var skill = Stage.player!.SpecialSkillList[name];
            skill.DelayTime = 0;
            if (name == SpecialSkill.Name.Hammer) skill.ActiveSkill();
            if (name == SpecialSkill.Name.Heal) Stage.player.SetHpPer(50);
            yield return name is SpecialSkill.Name.BigBang or SpecialSkill.Name.Archer ? 20 : 3;
        }
    }
}
