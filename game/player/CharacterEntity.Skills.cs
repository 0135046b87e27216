using Skill;

/// <summary>What it has learned. Each skill hears of the fight what concerns it, there where it happens.</summary>
public abstract partial class CharacterEntity
{
    public bool IsActiveEnable { get; set; }
    public bool IsSkillEnable { get; private set; }
    public ActiveSkill.Name ActiveSkillIndex { get; private set; } = Skill.ActiveSkill.Name.None;
    public Dictionary<ActiveSkill.Name, ActiveSkill> ActiveSkillList { get; } = [];
    public Dictionary<PassiveSkill.Name, PassiveSkill> PassiveSkillList { get; } = [];
    public Dictionary<SpecialSkill.Name, SpecialSkill> SpecialSkillList { get; } = [];
    public LabItemSkill? LabItemSkill { get; private set; }

    public ActiveSkill? ActiveSkill => ActiveSkillList.GetValueOrDefault(ActiveSkillIndex);
    public float SkillSpeed => 1 + entityStat.currentSkillSpeed * .01f;

    public void SetActiveSkill(ActiveSkill.Name skillName, Dictionary<ActiveSkill.Name, int> skill)
    {
        ActiveSkillIndex = skillName;
        ActiveSkillList.Clear();
        Learn(ActiveSkillList, skill, (name, level) => Skill.ActiveSkill.GetSkill(name, level, this));
    }

    public void SetPassiveSkill(Dictionary<PassiveSkill.Name, int> skill)
    {
        ForgetPassive();
        Learn(PassiveSkillList, skill, (name, level) => PassiveSkill.GetSkill(name, level, this));
        WearPassive();
    }

    public void SetSpecialSkill(Dictionary<SpecialSkill.Name, int> skill)
    {
        ForgetSpecial();
        Learn(SpecialSkillList, skill, (name, level) => SpecialSkill.GetSkill(name, level, this));
    }

    public void SetLabItemSkill(int skill)
    {
        LabItemSkill?.RemoveCheck();
        LabItemSkill = null; // the new one asks for his strength without it
        LabItemSkill = Skill.LabItemSkill.GetSkill(skill, this);
    }

    /// <summary>A level below 0 is not learned.</summary>
    static void Learn<K, S>(Dictionary<K, S> into, Dictionary<K, int> levels, Func<K, int, S> make) where K : notnull
    {
        foreach (var (name, level) in levels) if (level >= 0) into[name] = make(name, level);
    }

    void ForgetPassive()
    {
        foreach (var skill in PassiveSkillList.Values) skill.RemoveCheck();
        PassiveSkillList.Clear();
    }

    void ForgetSpecial()
    {
        foreach (var skill in SpecialSkillList.Values) skill.RemoveCheck();
        SpecialSkillList.Clear();
    }

    /// <summary>The standing traits give their buffs, at first and whenever all buffs have gone.</summary>
    void WearPassive() { foreach (var skill in PassiveSkillList.Values) skill.GetSkillCheck(); }

    public bool CheckSkill() => ActiveSkill is { coolCount: < 1 };
    public bool GetSkillEnable(bool isActive) => IsSkillEnable && (!isActive || IsActiveEnable);

    public override void SetSkillEnable(bool isEnable)
    {
        IsSkillEnable = IsActiveEnable = isEnable;
        if (isEnable) return;
        ForgetPassive();
        ForgetSpecial();
        BattleHUD.UpdatePlayer();
    }

    public override void SetSkillCoolRate(float rate) => ActiveSkill?.SetMaxCoolCount(1 - rate);

    public void ResetCoolTime()
    {
        ActiveSkill?.SetMaxCoolCount(0);
        foreach (var dragon in summonList) dragon.SetCoolTimePer(0);
    }

    public void Cast(ActiveSkill skill)
    {
        entityStep = Step.Skill;
        skill.StartSkill(SkillSpeed, true);
        entityHUD.ActiveSkill(skill);
        SetSkillEffect(skill.SkillElement);
    }

    /// <summary>A circle of runes under its feet.</summary>
    public void SetSkillEffect(ElementType element)
    {
        Single.Sound.PlaySfx(Single.Sound.SFX.Buff_Sound10, Position, .2f);
        Single.Effect.SetCastEffect(element, GetLocalAttackPos(0, 0, .3f));
    }

    /// <summary>Great skills act by themselves: the first that does is the only one.</summary>
    protected bool Acts(Func<SpecialSkill, CharacterEntity, bool> way)
    {
        foreach (var skill in SpecialSkillList.Values) if (way(skill, this)) return true;
        return false;
    }

    /// <summary>A normal attack is done, or a spell begins.</summary>
    public void AttackCheck() { foreach (var skill in SpecialSkillList.Values) skill.AttackCheck(); }

    void TimeCheck(double seconds) { foreach (var skill in SpecialSkillList.Values) skill.TimeCheck((float)seconds); }
}
