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

    /// <summary>Its element, who casts it, and the mage's gesture at each of its steps.</summary>
    sealed record Kind(Entity.ElementType Element, Func<CharacterEntity, int, Info, ActiveSkill> Make, params string[] Gestures);

    static readonly Dictionary<Name, Kind> kinds = new()
    {
        [Name.Water] = new(Entity.ElementType.Water, (mage, level, row) => new Water(mage, level, row), "Skill7", "Skill12", "Skill", "Skill5", "Skill2"),
        [Name.Nature] = new(Entity.ElementType.Nature, (mage, level, row) => new Nature(mage, level, row), "Skill7", "Skill6", "Skill5", "Skill3", "Skill7"),
        [Name.Fire] = new(Entity.ElementType.Fire, (mage, level, row) => new Fire(mage, level, row), "Skill5", "Skill2", "Skill6", "Skill1", "Skill1"),
        [Name.Dark] = new(Entity.ElementType.Dark, (mage, level, row) => new Dark(mage, level, row), "Skill7", "Skill4_1", "Skill4", "Skill10", "Skill8"),
        [Name.Light] = new(Entity.ElementType.Light, (mage, level, row) => new Light(mage, level, row), "Skill12", "Skill2", "Skill7", "Skill3", "Skill1"),
    };

    public Entity.ElementType SkillElement => GetSkillElement(skillName);
    public static Entity.ElementType GetSkillElement(Name skill) => kinds.TryGetValue(skill, out var kind) ? kind.Element : Entity.ElementType.None;

    public static ActiveSkill GetSkill(Name skill, int level, CharacterEntity character) =>
        kinds.TryGetValue(skill, out var kind) && Single.Logic.GetActiveSkillData(skill, level) is { } row
            ? kind.Make(character, level, row) : throw new ArgumentException($"there is no spell {skill} of level {level}");

    /// <summary>Every second level a spell becomes another one, with a name and picture of its own.</summary>
    public static int GetSkillStep(int level) => level / 2;

    /// <summary>The mage's gesture. The skill screen shows it too.</summary>
    public static string GetSkillString(Name skill, int level)
    {
        if (!kinds.TryGetValue(skill, out var kind)) return "";
        int step = GetSkillStep(level);
        return step >= 0 && step < kind.Gestures.Length ? kind.Gestures[step] : kind.Gestures[^1];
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
            if (moment == "Attack" && FindsFoe) AttackSkill(Focus, GetSkillStep(skillLevel), strike++);
        }, () =>
        {
            isSkillActive = false;
            Controller.GameController.UpdateController(mage);
        });
    }

    /// <summary>Before the gesture: what it does for the mage himself.</summary>
    protected virtual void Begin() { }
    /// <summary>At each strike of the gesture that has somebody to strike, by its number.</summary>
    protected virtual void AttackSkill(System.Numerics.Vector3 at, int step, int strike) { }

    // ---- how long it rests
    public void StartMaxCoolCount() => coolCount = skillInfo.coolCount + SkillManager.CheckActiveCool(mage, skillName);
    public void SetMaxCoolCount(float rate) => coolCount = (int)(skillInfo.coolCount * rate);
    public void UseCoolCount() { if (coolCount > 0) coolCount--; }
}
