using Skill;

/// <summary>Who flies beside it, and who trots behind.</summary>
public abstract partial class CharacterEntity
{
    public List<Summon> summonList { get; private set; } = [];
    public Summon? summonLeader { get; private set; }
    public BossPet? bossPet { get; private set; }

    // ---- what befalls it, told to its skills and shown over its head
    public void SetState(Entity to, State state) { LabItemSkill?.SetStateCheck(state); to.AddState(state); }

    public override Buff? AddBuff(Buff buff, params EntityHUD.IconInfo[] icon)
    {
        foreach (var skill in SpecialSkillList.Values) skill.SetBuffCheck(buff);
        var added = base.AddBuff(buff, icon);
        entityHUD.SetBuff(added, icon);
        return added;
    }

    public override bool RemoveBuff(Buff? buff, bool isAbs)
    {
        bool removed = base.RemoveBuff(buff, isAbs);
        if (removed) entityHUD.RemoveBuff(buff!);
        return removed;
    }

    public override void UpdateBuffIcon(EntityHUD.IconInfo info) => entityHUD.UpdateIcon(info);

    public override float EntityHit()
    {
        float rate = 1;
        foreach (var skill in PassiveSkillList.Values) rate *= skill.HitCheck();
        return rate;
    }

    /// <summary>What its traits make of a dragon's spell.</summary>
    public float SummonAttackRate(Summon dragon)
    {
        float rate = 1;
        foreach (var skill in PassiveSkillList.Values) rate *= skill.SummonAttackCheck(dragon);
        return rate;
    }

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
    }
}
