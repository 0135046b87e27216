namespace Skill;

/// <summary>The spell that a mage casts after so many normal attacks.</summary>
public abstract partial class ActiveSkill(CharacterEntity entity, int level, ActiveSkill.Info info)
{
    protected readonly CharacterEntity mage = entity;
    public readonly int skillLevel = level;
    public readonly Info skillInfo = info;

    /// <summary>Normal attacks still to finish; ready at 0.</summary>
    public int coolCount { get; private set; } = info.coolCount;
    public bool isSkillActive;

    public abstract Name skillName { get; }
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

    public static ActiveSkill GetSkill(Name skill, int level, CharacterEntity character)
    {
        var row = Single.Logic.GetActiveSkillData(skill, level) ?? throw new ArgumentException($"there is no spell {skill} of level {level}");
        return skill switch
        {
            Name.Water => new Water(character, level, row),
            Name.Nature => new Nature(character, level, row),
            Name.Fire => new Fire(character, level, row),
            Name.Dark => new Dark(character, level, row),
            _ => new Light(character, level, row),
        };
    }

    /// <summary>Every second level a spell becomes another one, with a name and picture of its own.</summary>
    public static int GetSkillStep(int level) => level / 2;

    /// <summary>The mage's gesture. The skill screen shows it too.</summary>
    public static string GetSkillString(Name skill, int level)
    {
        string[] gestures = skill switch
        {
            Name.Water => ["Skill7", "Skill12", "Skill", "Skill5", "Skill2"],
            Name.Nature => ["Skill7", "Skill6", "Skill5", "Skill3", "Skill7"],
            Name.Fire => ["Skill5", "Skill2", "Skill6", "Skill1", "Skill1"],
            Name.Dark => ["Skill7", "Skill4_1", "Skill4", "Skill10", "Skill8"],
            Name.Light => ["Skill12", "Skill2", "Skill7", "Skill3", "Skill1"],
            _ => [""],
        };
        int step = GetSkillStep(level);
        return step >= 0 && step < gestures.Length ? gestures[step] : gestures[^1];
    }

    // ---- how it is cast
    /// <summary>The mage's own, or one that a dragon lets him cast besides.</summary>
    public virtual void StartSkill(float speed, bool isMainSkill)
    {
        if (isMainSkill) { isSkillActive = true; StartMaxCoolCount(); }
        SkillManager.CheckAttackTrigger(mage);
        SkillManager.CheckSkillTrigger(mage);
        Begin();
        int strike = 0;
        mage.SetAnimation(GetSkillString(skillName, skillLevel), speed, moment =>
        {
            if (moment == "Attack" && FindsFoe) Cast(Focus, GetSkillStep(skillLevel), strike++);
        }, () =>
        {
            isSkillActive = false;
            Controller.GameController.UpdateController(mage);
        });
    }

    /// <summary>Before the gesture: what it does for the mage himself.</summary>
    protected virtual void Begin() { }
    /// <summary>At each strike of the gesture that has somebody to strike, by its number.</summary>
    protected virtual void Cast(System.Numerics.Vector3 at, int step, int strike) { }

    // ---- how long it rests
    public void StartMaxCoolCount() => coolCount = skillInfo.coolCount + SkillManager.CheckActiveCool(mage, skillName);
    public void SetMaxCoolCount(float rate) => coolCount = (int)(skillInfo.coolCount * rate);
    public void UseCoolCount() { if (coolCount > 0) coolCount--; }
}
