namespace Skill;

/// <summary>The spell that a mage casts after so many normal attacks.</summary>
public abstract partial class ActiveSkill(CharacterEntity entity, int level, ActiveSkill.Info info)
{
    protected readonly CharacterEntity entity = entity;
    public readonly int skillLevel = level;
    public readonly Info skillInfo = info;

    /// <summary>Normal attacks still to finish; ready at 0.</summary>
    public int coolCount { get; private set; }
    public bool isSkillActive;

    public abstract Name skillName { get; }
    public abstract void StartSkill(float speed, bool isMainSkill);
    public virtual void ClearSkill() { }

    public Entity.ElementType SkillElement => GetSkillElement(skillName);
    public static Entity.ElementType GetSkillElement(Name skill) => skill switch
    {
        Name.Water => Entity.ElementType.Water,
        Name.Nature => Entity.ElementType.Nature,
        Name.Fire => Entity.ElementType.Fire,
        Name.Dark => Entity.ElementType.Dark,
        Name.Light => Entity.ElementType.Light,
        _ => Entity.ElementType.None,
    };

    /// <summary>Every second level a spell gets a new name and picture.</summary>
    public static int GetSkillStep(int level) => level / 2;

    public void StartMaxCoolCount() =>
        coolCount = skillInfo.coolCount + Single.Manager.SkillManager.CheckActiveCool(entity, skillName);
    public void SetMaxCoolCount(float rate) => coolCount = (int)(skillInfo.coolCount * rate);
    public void UseCoolCount() { if (coolCount > 0) coolCount--; }
}
