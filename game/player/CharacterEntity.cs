using Controller;

/// <summary>A mage in battle: it looks for the nearest monster, walks up to it and attacks, and wears what its player has chosen.</summary>
public abstract partial class CharacterEntity() : Entity("Mage", idle: "Idle2")
{
    /// <summary>Under this name its own damage is ranked.</summary>
    public const string EntityName = "CharacterEntity";

    /// <summary>What it starts a fight with.</summary>
    public sealed record InitInfo
    {
        public required GameManager.FieldInfo field;
        public string nickName = "";
        public List<(Summon.Name name, int level, bool limitBreak)> summon = [];
        public Summon.Name summonIndex;
        public BossPet.Name petIndex;
        public BossPet.Skin petSkin;
        public int labItemIndex;
        public Skill.ActiveSkill.Name skillIndex;
        public Dictionary<Skill.ActiveSkill.Name, int> activeSkill = [];
        public Dictionary<Skill.PassiveSkill.Name, int> passiveSkill = [];
        public Dictionary<Skill.SpecialSkill.Name, int> specialSkill = [];
        public Single.Stat? stat;
    }

    public CharacterHUD entityHUD { get; } = new();
    protected override EntityHUD Overhead => entityHUD;
    public Scene.Mage.CostumeInfo skinInfo { get; private set; } = null!;

    public override float Light => 1;
    public override float Nearer => Nearness.Mage;

    public virtual void InitCharacter(InitInfo info)
    {
        Field = info.field;
        isAlive = false;
        IsActiveEnable = IsSkillEnable = true;
        entityStep = Step.Idle;
        entityHUD.SetDefaultHp(entityStat.DefMaxHp, -1);
        entityHUD.SetName(info.nickName);
        SetTimeScale(GameManager.GameSpeed);

        SetActiveSkill(info.skillIndex, info.activeSkill);
        SetSummonList(info.summon, info.summonIndex);
        SetPassiveSkill(info.passiveSkill);
        SetSpecialSkill(info.specialSkill);
        SetLabItemSkill(info.labItemIndex);
        SetPet(info.petSkin, info.petIndex);
        StartEntity(false);
        ShowCompanions(false);
    }

    public void SetCharacter(bool isBattle)
    {
        (isBattleEntity, isAlive) = (isBattle, true);
        ShowCompanions(true);
    }

    void ShowCompanions(bool shown)
    {
        if (bossPet != null) bossPet.Active = shown;
        foreach (var dragon in summonList) dragon.Active = shown;
    }

    /// <summary>Whole and clean again; with a restart also back from the fallen.</summary>
    public virtual void StartEntity(bool isRestart)
    {
        ResetBuff();
        CancelMove();
        CancelJump();
        entityHUD.SetDefaultHp(entityStat.DefMaxHp, -1);
        SetHp(entityStat.DefMaxHp);
        ActiveSkill?.SetMaxCoolCount(.5f);
        SetColor(Ink.White);
        StandNext();
        if (isRestart)
        {
            isAlive = true;
            rigController.StartIdleAnimation();
            foreach (var skill in SpecialSkillList.Values) skill.RestartCheck();
            LabItemSkill?.RestartCheck();
        }
    }

    public override void ResetBuff()
    {
        base.ResetBuff();
        SkillManager.CheckGetPassiveSkill(this); // the standing traits' buffs went with the others
    }

    public void ResetState(bool isInit)
    {
        if (isInit) StartEntity(true);
        if (ActiveSkill is { isSkillActive: true } skill)
        {
            skill.isSkillActive = false;
            skill.SetMaxCoolCount(.7f);
            GameController.SetActiveTimeBack();
        }
        foreach (var dragon in summonList) dragon.ResetState(isInit);
        if (isInit) SummonSpawnCheck();
        IsActiveEnable = IsSkillEnable = true;
        GameController.UpdateController(this);
    }

    public void SetSkin(Scene.Mage.Skin skin)
    {
        skinInfo = Single.Logic.GetCostumeInfo(skin);
        rigController.SetSkin(skinInfo.ID);
    }

    public void SetIdleAnimation()
    {
        rigController.StartIdleAnimation();
        foreach (var dragon in summonList) dragon.DoExit(.3f, true);
    }

    /// <summary>After the next movement it runs, without a halt between.</summary>
    public void RunOn() => rigController.SetIdleAnimation(skinInfo.MoveString, 1, () =>
    {
        entityStep = Step.Move;
        StandNext();
    });

    void StandNext() => rigController.SetIdleAnimation("Idle2", 1, () => entityStep = Step.Idle);

    public void SetVictoryPose()
    {
        entityStep = Step.Action;
        SetColor(Ink.White); // a spell may have hidden him
        SetAnimation("Victory", 1, null, null);
        foreach (var dragon in summonList) dragon.PlayVictoryPose();
    }

    public void SetShowPose(Action? end)
    {
        entityStep = Step.Action;
        bool was = isAlive;
        isAlive = false;
        SetAnimation("Select", 1, null, () => { isAlive = was; end?.Invoke(); });
    }

    public void DestroyEntity()
    {
        isAlive = false;
        Single.Effect.ClearBuff(Trans);
        rigController.SetLoopAnimation("Idle2", 1);
        ActiveSkill?.ClearSkill();
        foreach (var dragon in summonList) dragon.DestroyEntity();
        summonList.Clear();
        Active = false;
    }

    public override void EntityDown(Entity? attackEntity)
    {
        isAlive = false;
        EndStiff();
        CancelMove();
        CancelJump();
        SetColor(Ink.White); // a spell may have hidden him
        entityHUD.CloseHUD();
        rigController.Idle = default; // he lies there until he starts anew
        SetAnimation("Dead", 1, null, null);
    }

    public override void SetStun()
    {
        CancelMove();
        CancelJump();
        entityStep = Step.Stun;
        rigController.SetLoopAnimation("Faint", 1);
    }

    public override void SetTimeScale(float speed)
    {
        base.SetTimeScale(speed);
        bossPet?.SetTimeScale(speed);
        foreach (var dragon in summonList) dragon.SetTimeScale(speed);
    }

    public override void DoMove(Vector3 pos, float time, float delay, Action? next)
    {
        base.DoMove(pos, time, delay, next);
        bossPet?.DoMove(pos, time, delay, next);
    }

    public override void SetPosition(Vector3 pos, Vector3 direction)
    {
        base.SetPosition(pos, direction);
        if (bossPet != null) { bossPet.Position = bossPet.MainPosition; bossPet.SetDirection(direction); }
        foreach (var dragon in summonList) { dragon.Position = dragon.MainPosition; dragon.SetDirection(direction); }
    }

    public override void SetHp(double hp) { base.SetHp(hp); if (hp > 0) entityHUD.DoHp(hp); }
    public override void SetMaxHp() { base.SetMaxHp(); entityHUD.SetHp(entityStat.DefMaxHp); }
    public override void PlayHitSound() => Single.Sound.PlaySfx(Single.Sound.SFX.Hit_Chr, Position, .2f);
}
