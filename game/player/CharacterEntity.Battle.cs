using Monster;

/// <summary>Whom it fights, and how it gets there.</summary>
public abstract partial class CharacterEntity
{
    /// <summary>The speed at which the clip was drawn, and the way between two clouds of dust.</summary>
    const float Stroll = 5, Stride = 1.5f;

    Held<MonsterEntity> target;
    float dust;
    bool moveActive;
    Vector3 movePosition;
    Action? moveAction;

    public MonsterEntity? targetEntity => target.Now;

    public override void Act(double seconds)
    {
        if (!isAlive)
        {
            Animate(); // it still has to fall, or to end its pose
            Timeline.Advance(seconds); // what a spell had planned must not wait for the next fight
            return;
        }
        base.Act(seconds);
        BattleCheck(seconds);
        Hasten();
    }

    protected void BattleCheck(double seconds)
    {
        if (!GameManager.IsGame)
        {
            if (!ActiveMoveCheck(seconds) && entityStep == Step.Move) Rest();
            return;
        }
        if (isBattleEntity && IsSkillEnable) SkillManager.UpdateTimeTrigger(this, (float)seconds);
        if (!MoveAble) return;
        BattleMove(seconds);
        if (!isBattleEntity && IsSkillEnable && Field!.IsBattle) SkillManager.UpdateTimeTrigger(this, (float)seconds);
    }

    protected virtual void BattleMove(double seconds)
    {
        if (IsAction || ActiveMoveCheck(seconds)) return;
        if (!isBattleEntity)
        {
            Rest();
            if (Field!.IsBattle && IsTargetEnable && Distance <= AttackRange) AttackAction();
            return;
        }
        if (!SetTargetMonster()) { Rest(); return; }
        if (GameManager.IsStage && IsSkillEnable && SkillManager.CheckMove(this, Distance))
        {
            SetTargetDirection(targetEntity!.Position);
            entityStep = Step.Action;
        }
        else if (Distance <= AttackRange) AttackAction();
        else
        {
            Walk();
            SetTargetDirection(targetEntity!.Position);
            Go(targetEntity.Position, seconds);
        }
    }

    /// <summary>The target is in reach.</summary>
    protected abstract void AttackAction();

    float Distance => Vector3.Distance(Position, targetEntity!.Position);
    protected void Walk()
    {
        if (entityStep == Step.Move) return;
        entityStep = Step.Move;
        rigController.SetLoopAnimation(skinInfo.MoveString, OnFoot ? Math.Clamp(entityStat.currentMoveSpeed / Stroll, 1, 1.8f) : 1);
    }

    float Pace(double seconds) => entityStat.currentMoveSpeed * (float)seconds;
    protected void Go(Vector3 to, double seconds)
    {
        Position = global::Move.Towards(Position, to, Pace(seconds));
        if (!OnFoot || (dust -= Pace(seconds)) > 0) return;
        dust = Stride;
        Single.Effect.SetStep(Position);
    }

    /// <summary>He bends into a run, and comes up again, within a few steps.</summary>
    void Hasten()
    {
        const float most = 14, gains = 6 * StepTime;
        float aim = entityStep == Step.Move ? Math.Clamp((entityStat.currentMoveSpeed - Stroll) / (most - Stroll), 0, 1) : 0;
        var actor = rigController.Actor;
        actor.Haste += Math.Clamp(aim - actor.Haste, -gains, gains);
    }

    /// <summary>Some costumes glide.</summary>
    bool OnFoot => skinInfo.MoveString == "Walk";

    /// <summary>Sends it somewhere; it fights on from there.</summary>
    public void SetMove(Vector3 pos, Action? action) => (movePosition, moveAction, moveActive) = (pos, action, true);
    public override void CancelMove() { base.CancelMove(); moveActive = false; }

    bool ActiveMoveCheck(double seconds)
    {
        if (!moveActive) return false;
        if (Tool.IsInRange(Position, movePosition, Pace(seconds)))
        {
            moveActive = false;
            Position = movePosition;
            moveAction?.Invoke();
            return true;
        }
        Walk();
        Go(movePosition, seconds);
        return true;
    }

    public bool SetTargetMonster() => Seek(ref target);

    public bool IsTargetEnable =>
        targetEntity is { isAlive: true } one && one.Field == Field || SetTargetMonster() && targetEntity is { isAlive: true };

    public MonsterEntity? FindRandomMonster(Vector3 point, float range, params ReadOnlySpan<MonsterEntity> exceptMonster)
    {
        int count = 0;
        MonsterEntity? found = null;
        foreach (var foe in new GameManager.Foes(Field, friends: false))
            if (Tool.IsInRange(foe.Position, point, range) && !exceptMonster.Contains(foe) && Dice.Range(0, ++count) == 0)
                found = (MonsterEntity)foe;
        return found;
    }

    public List<MonsterEntity> FindMonsterList(Vector3 point, float range) => GameManager.FindMonsterList(Field, point, range);

    public override string RankName => EntityName;
    public override void AddAttack(Entity to, Damage? damage, bool trueDamage) =>
        Blows.Strike(this.GetBulletInfo(this.GetTarget(to), damage) with { isAdd = true, isTrueDamage = trueDamage });
}
