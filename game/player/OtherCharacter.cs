namespace Character;

/// <summary>A mage of the story: it fights by itself and never loses health.</summary>
public sealed class OtherCharacter : CharacterEntity
{
    /// <summary>It casts by itself, and so do its dragons. Who enters a fight begins so; in a story they wait for their cue.</summary>
    public bool isAutoSkill { get; set; }

    public OtherCharacter() => entityHUD.InitCharacterHUD(this);

    public override void InitCharacter(InitInfo info)
    {
        isAutoSkill = true;
        entityStat = new(this, info.stat);
        UpdateStat();
        base.InitCharacter(info);
        SummonSpawnCheck();
        SkillManager.CheckParty(this);
    }

    public override void Act(double seconds)
    {
        base.Act(seconds);
        if (!isAlive || !isAutoSkill || !IsBattle || !GetSkillEnable(true) || !IsSummonEnable()) return;
        for (int i = 0; i < summonList.Count; i++) if (SummonSkillCheck(i)) return;
    }

    protected override void AttackAction()
    {
        SetTargetDirection(targetEntity!.Position);
        if (GetSkillEnable(true))
        {
            if (SkillManager.CheckAttack(this)) return;
            if (isAutoSkill && CheckSkill()) { Cast(ActiveSkill!); return; }
            if (SkillManager.CheckNormalAttack(this)) return;
        }
        NormalAttackCheck();
    }

    public override void DamagedHp(BattleBullet.Info info, double damage) { }
}
