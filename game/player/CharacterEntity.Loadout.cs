using Skill;

/// <summary>What it has learned, who flies beside it, and who trots behind.</summary>
public abstract partial class CharacterEntity
{
    public bool IsActiveEnable { get; set; }
    public bool IsSkillEnable { get; private set; }
    public ActiveSkill.Name ActiveSkillIndex { get; private set; } = Skill.ActiveSkill.Name.None;
    public Dictionary<ActiveSkill.Name, ActiveSkill> ActiveSkillList { get; } = [];
    public Dictionary<PassiveSkill.Name, PassiveSkill> PassiveSkillList { get; } = [];
    public Dictionary<SpecialSkill.Name, SpecialSkill> SpecialSkillList { get; } = [];
    public LabItemSkill? LabItemSkill { get; private set; }
    public List<Summon> summonList { get; private set; } = [];
    public Summon? summonLeader { get; private set; }
    public BossPet? bossPet { get; private set; }

    public ActiveSkill? ActiveSkill => ActiveSkillList.GetValueOrDefault(ActiveSkillIndex);
    public float SkillSpeed => 1 + entityStat.currentSkillSpeed * .01f;

    public virtual void SetActiveSkill(ActiveSkill.Name skillName, Dictionary<ActiveSkill.Name, int> skill)
    {
        ActiveSkillIndex = skillName;
        Learn(ActiveSkillList, skill, (name, level) => Skill.ActiveSkill.GetSkill(name, level, this));
    }

    public void SetPassiveSkill(Dictionary<PassiveSkill.Name, int> skill)
    {
        foreach (var known in PassiveSkillList.Values) known.RemoveCheck();
        Learn(PassiveSkillList, skill, (name, level) => PassiveSkill.GetSkill(name, level, this));
        SkillManager.CheckGetPassiveSkill(this);
    }

    public void SetSpecialSkill(Dictionary<SpecialSkill.Name, int> skill)
    {
        foreach (var known in SpecialSkillList.Values) known.RemoveCheck();
        Learn(SpecialSkillList, skill, (name, level) => SpecialSkill.GetSkill(name, level, this));
    }

    /// <summary>A level below 0 is not learned.</summary>
    static void Learn<K, S>(Dictionary<K, S> into, Dictionary<K, int> levels, Func<K, int, S?> make) where K : notnull where S : class
    {
        into.Clear();
        foreach (var (name, level) in levels) if (level >= 0 && make(name, level) is { } skill) into[name] = skill;
    }

    public void SetLabItemSkill(int skill)
    {
        LabItemSkill?.RemoveCheck();
        LabItemSkill = Skill.LabItemSkill.GetSkill(skill, this);
    }

    public bool CheckSkill() => ActiveSkill is { coolCount: < 1 };
    public bool GetSkillEnable(bool isActive) => IsSkillEnable && (!isActive || IsActiveEnable);

    public override void SetSkillEnable(bool isEnable)
    {
        IsSkillEnable = IsActiveEnable = isEnable;
        if (isEnable) return;
        SetPassiveSkill([]);
        SetSpecialSkill([]);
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

    // ---- what befalls it, told to its skills
    public void SetState(Entity to, State state) { SkillManager.CheckSetState(this, state); to.AddState(state); }

    public override Buff? AddBuff(Buff buff, params EntityHUD.IconInfo[] icon)
    {
        SummonBuffCheck(buff);
        SkillManager.CheckSetBuff(this, buff);
        return base.AddBuff(buff, icon);
    }

    public override float EntityHit(BattleBullet.Info bulletInfo) => SkillManager.CheckHitTrigger(this, bulletInfo.entity);

    // ---- companions
    public virtual void SetSummonList(List<(Summon.Name, int, bool)> list, Summon.Name summonIndex)
    {
        for (int i = summonList.Count - 1; i >= 0; i--)
        {
            summonList[i].DestroyEntity();
            Field!.summonEntityList.Remove(summonList[i]);
        }
        summonList = GameManager.CreateSummon(Field!, Position + Summon.MainOffset(AttackDirection), list);
        summonLeader = null;
        foreach (var dragon in summonList)
        {
            bool leads = dragon.SummonName == summonIndex;
            if (leads) summonLeader = dragon;
            dragon.SetSummon(this, leads);
        }
        Field!.summonEntityList.AddRange(summonList);
    }

    public void SummonSpawnCheck() { foreach (var dragon in summonList) dragon.SummonSpawnCheck(summonList); }
    public void SummonBuffCheck(Buff buff) { foreach (var dragon in summonList) dragon.SummonBuffCheck(buff); }

    public bool SummonNormalAttackCheck()
    {
        foreach (var dragon in summonList)
            if (!dragon.MageNormalAttackCheck()) return false;
        return true;
    }

    /// <summary>Nobody casts, and there is something to cast at.</summary>
    public bool IsSummonEnable()
    {
        foreach (var dragon in summonList) if (dragon.isSkillActive) return false;
        return IsTargetEnable && Distance <= entityStat.currentAttackRange + 4.5f;
    }

    public bool SummonSkillCheck(int index)
    {
        if (index < 0 || index >= summonList.Count || !summonList[index].IsSkillEnable()) return false;
        summonList[index].SkillAction();
        return true;
    }

    public void SetPet(BossPet.Skin petSkin, BossPet.Name petIndex)
    {
        bossPet?.DestroyEntity();
        bossPet = GameManager.CreatePet(Field!, Position + BossPet.MainOffset(AttackDirection), petSkin, petIndex);
        bossPet?.SetPet(this, petSkin);
        Field!.bossPetEntity = bossPet;
    }
}
