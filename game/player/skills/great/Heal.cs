namespace Skill;

/// <summary>Whoever is hurt is healed, as soon as it is rested.</summary>
public sealed class Heal(CharacterEntity master, int level) : SpecialSkill(master, level)
{
    public override Name SkillName => Name.Heal;

    public override void TimeCheck(float deltaTime)
    {
        base.TimeCheck(deltaTime);
        Cool(deltaTime);
        if (Ready && Master.HpPercent < 100) ActiveSkill();
    }

    public override void ActiveSkill()
    {
        base.ActiveSkill();
        Master.HealHp(SkillInfo.SkillRate);
    }
}
