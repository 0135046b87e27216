using Controller;

/// <summary>Who fights by himself, on either side: he looks for the nearest, comes near, strikes, and breathes between two blows.</summary>
public abstract class Fighter(string figure, string idle = "Idle") : Entity(figure, idle)
{
    Held<Entity> target;
    /// <summary>What is left of the pause before his next blow: 1 after each, whatever his attack speed.</summary>
    protected double attackDelay;

    // ---- coming
    protected void TakeField(GameManager.FieldInfo field, bool isBattle)
    {
        StopRoutines();
        (Field, isBattleEntity, target) = (field, isBattle, null);
        entityStep = Step.Idle;
        rigController.StartIdleAnimation();
        if (isBattle) ResetBuff();
    }

    /// <summary>Whole, and to be seen.</summary>
    protected void StandReady()
    {
        UpdateStat();
        SetColor(Ink.White);
        shadow = true;
        SetMaxHp();
    }

    public virtual void AppearAnimation(Action<string>? eventAction, Action? endAction) =>
        SetAnimation(SkeletonController.AniName.Pose, 1, eventAction, endAction);

    public virtual void ShowFade()
    {
        SetColor(Ink.Clear);
        DoColor(Ink.White, 1);
        shadow = true;
    }

    // ---- the gauge of his skill
    public virtual float SkillMaxTime => 0;
    public virtual float SkillRate => 0;
    public float TotalSkillMaxTime { get; protected set; }
    public double skillTime { get; protected set; }
    protected bool SkillEnable => SkillMaxTime > 0 && skillTime >= TotalSkillMaxTime - World.Slack;

    public virtual void SetMaxSkillCoolRate(float rate) => TotalSkillMaxTime = SkillMaxTime * (1 + rate);
    public override void SetSkillCoolRate(float rate) => skillTime = TotalSkillMaxTime * rate;

    // ---- whom he fights
    /// <summary>One that has fallen stays it, until there is another.</summary>
    public Entity? TargetEntity { get { if (target.Now == null) SetTarget(); return target.Now; } }
    public void SetTarget(Entity entity) => target = entity;
    /// <summary>The nearest. Where nobody is left, the old one stays.</summary>
    public bool SetTarget() => Seek(ref target);

    /// <summary>Nobody: he rests.</summary>
    protected virtual Entity? Opponent => TargetEntity;

    // ---- each step
    protected void BattleLogic(double seconds)
    {
        if (attackDelay > 0) Tool.RunsOut(ref attackDelay, entityStat.currentAts * GetStiffSpeed() * seconds);
        if (!IsBattle) { if (entityStep == Step.Move) Rest(); return; }
        if (IsAction || !MoveAble) return;
        if (Opponent is not { isAlive: true } foe) { Rest(); return; }
        if (SkillCheck()) return;
        if (Vector3.Distance(Trans.Position, foe.Position) <= AttackRange)
        {
            if (attackDelay <= 0) AttackAction();
            else if (entityStep != Step.Idle) { Rest(); SetTargetDirection(foe.Position); }
            return;
        }
        if (entityStep != Step.Move) MoveAction();
        if (entityStep != Step.Move) return;
        LookAhead(foe.Position);
        Trans.Position = global::Move.Towards(Trans.Position, foe.Position, entityStat.currentMoveSpeed * GetStiffSpeed() * (float)seconds);
    }

    protected override void Animate()
    {
        if (!isAlive) SetTimeScale(GameManager.GameSpeed); // the field tells only those who still stand
        base.Animate();
    }

    /// <summary>The game is over: nobody marches on the spot.</summary>
    protected void Watch() { if (entityStep == Step.Move) Rest(); Animate(); }

    /// <summary>True when he does something greater than a blow.</summary>
    protected virtual bool SkillCheck() => false;

    protected void AttackReady()
    {
        attackDelay = 1;
        SetTargetDirection(TargetEntity!.Position);
    }

    void AttackAction()
    {
        entityStep = Step.Attack;
        AttackReady();
        NormalAction();
    }

    protected virtual void NormalAction() { }

    protected virtual void MoveAction() => Walk(entityStat.DefMoveSpeed >= 12 ? 2 : 1);

    protected void Walk(float speed)
    {
        entityStep = Step.Move;
        rigController.SetLoopAnimation(SkeletonController.AniName.Move, speed);
    }
}
