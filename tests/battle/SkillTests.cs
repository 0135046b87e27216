using System.Numerics;
using Single;
using Skill;

namespace Tests.Battle;

/// <summary>What the mage has learned does what its row says.</summary>
public class SkillTests
{
    static readonly ActiveSkill.Name[] spells = [.. Members.Of<ActiveSkill.Name>()];

    /// <summary>Who stands in the middle of it takes the whole damage of the row, however many blows that are.</summary>
    [Fact]
    public void Every_spell_deals_what_its_row_says()
    {
        Written.NeedsClips();
        using var player = new OwnPlayer();
        var told = new List<string>();
        foreach (var spell in spells)
            for (int level = 0; level < Logic.GetMaxActiveLevel(spell); level++)
            {
                var row = Logic.GetActiveSkillData(spell, level)!;
                using var arena = new Arena();
                var (mage, heard) = (arena.Caster(spell, level), new Ear(arena));
                mage.ActiveSkill!.StartSkill(1, true);
                Assert.Equal(row.coolCount, mage.ActiveSkill.coolCount);
                arena.Run(6);
                Assert.False(mage.ActiveSkill.isSkillActive);
                Assert.Equal(row.damageRate * .01, heard.Damage / 10, 3);
                if (level % 2 == 0) told.Add($"{spell} {level / 2 + 1}: {heard}");
            }
        Written.Holds("spells.txt", told);
    }

    static readonly Dictionary<SpecialSkill.Name, Func<Arena, Character.OtherCharacter, SpecialSkill, string>> moments = new()
    {
        [SpecialSkill.Name.Hammer] = (arena, mage, skill) => Acts(arena, skill, 3),
        [SpecialSkill.Name.Element] = (arena, mage, skill) => Acts(arena, null, 10),
        [SpecialSkill.Name.BigBang] = (arena, mage, skill) => Acts(arena, skill, 17),
        [SpecialSkill.Name.Archer] = (arena, mage, skill) => { skill.DelayTime = .1f; return Acts(arena, null, 25); },
        [SpecialSkill.Name.Heal] = (arena, mage, skill) => { mage.SetHpPer(1); arena.Run(skill.SkillMaxTime + .1); return $"{mage.HpPercent - 1:0} %"; },
        [SpecialSkill.Name.Teleport] = (arena, mage, skill) =>
        {
            arena.Field.monsterList[0].Position = new(40, 0, 0);
            Assert.False(skill.MoveCheck(9.9f));
            Assert.True(skill.MoveCheck(40));
            mage.entityStep = Entity.Step.Action;
            arena.Run(3);
            return $"{mage.Position.X:0} far";
        },
        [SpecialSkill.Name.Sweep] = (arena, mage, skill) =>
        {
            var crowd = Enumerable.Range(1, 9).Select(i => arena.Foe(2 * i, i % 3, 1e9)).ToArray();
            skill.DelayTime = 0;
            Assert.False(skill.MoveCheck(15.1f));
            Assert.True(skill.MoveCheck(15));
            mage.entityStep = Entity.Step.Action;
            arena.Run(2);
            return $"{crowd.Count(foe => !foe.isAlive)} of {crowd.Length} gone";
        },
    };

    static string Acts(Arena arena, SpecialSkill? skill, double seconds)
    {
        var heard = new Ear(arena);
        skill?.ActiveSkill();
        arena.Run(seconds);
        return $"{heard}; {heard.Damage / 10:0.##} in all";
    }

    [Fact]
    public void Every_great_skill_does_what_its_row_says()
    {
        Written.NeedsClips();
        using var player = new OwnPlayer();
        Written.Holds("skills.txt",
            from skill in Members.Of<SpecialSkill.Name>() from level in (int[])[0, Logic.GetMaxSpecialLevel(skill) - 1] select $"{skill} {level + 1}: {Told(skill, level)}");
    }

    static string Told(SpecialSkill.Name name, int level)
    {
        using var arena = new Arena();
        var mage = arena.Caster(ActiveSkill.Name.Fire, 0, name, level);
        if (name is not (SpecialSkill.Name.Hammer or SpecialSkill.Name.Element or SpecialSkill.Name.BigBang or SpecialSkill.Name.Archer)) arena.Foe(6, hp: 1e12);
        var skill = mage.SpecialSkillList[name];
        return $"waits {skill.SkillMaxTime:0.#}; {moments[name](arena, mage, skill)}";
    }
}
