using Monster;

/// <summary>An ally on the player's side that is no mage: it picks the nearest monster and fights in its own way.</summary>
public abstract partial class FriendEntity(string figure) : Entity(figure)
{
    public new enum Name { RuinStone, Archer, NumOf }

    Held<Entity> target;
    float normalRate = 1;

    public float TotalSkillMaxTime { get; private set; }
    public double skillTime { get; protected set; }

    public abstract string EntityName { get; }
    public override string RankName => EntityName;
    public virtual float SkillMaxTime => 0;
    public virtual float SkillRate => 0;
    public override float NormalDamageRate => normalRate * base.NormalDamageRate;
    public bool SkillEnable => SkillMaxTime > 0 && skillTime >= TotalSkillMaxTime - World.Slack;

    public void InitFriend(ElementType element) { elementType = element; TotalSkillMaxTime = SkillMaxTime; }

    public virtual void SetFriend(GameManager.FieldInfo field, bool isBattle)
    {
        StopRoutines();
        (Field, isBattleEntity, target) = (field, isBattle, null);
        entityStep = Step.Idle;
        rigController.StartIdleAnimation();
        if (isBattle) ResetBuff();
        UpdateStat();
        SetColor(Ink.White);
        shadow = true;
        SetMaxHp();
    }

    public virtual void AppearAnimation(Action<string>? eventAction, Action? endAction)
    {
        entityStep = Step.Action;
        SetAnimation(Controller.SkeletonController.AniName.Pose, 1, eventAction, endAction);
    }

    public override void SetSkillCoolRate(float rate) => skillTime = TotalSkillMaxTime * rate;
    public virtual void SetMaxSkillCoolRate(float rate) => TotalSkillMaxTime = (rate + 1) * SkillMaxTime;
    public virtual void SetElement(ElementType element) => elementType = element;
    public virtual void SetNormalRate(float rate) => normalRate = rate;
    public virtual void UpdateDefaultStat(Single.Stat stat) { entityStat = stat; UpdateStat(); }

    // ---- whom it fights
    public Entity? TargetEntity { get { if (target.Now == null) SetTargetMonster(); return target.Now; } }
    public void SetTarget(Entity entity) => target = entity;

    public bool SetTargetMonster() => Seek(ref target);

    // ---- its end
    public override float EntityHit(BattleBullet.Info bulletInfo) => 1;

    public override void EntityDown(Entity? attackEntity)
    {
        if (!isAlive) return;
        isAlive = false;
        ResetBuff();
        EndStiff();
        Gone();
    }

    public virtual void EntityDestroy()
    {
        isAlive = false;
        Gone();
        Active = false;
    }

    void Gone()
    {
        shadow = false;
        Single.Effect.ClearBuff(Trans);
        GameManager.FriendDestroy(this);
    }

    public void ShowFade()
    {
        rigController.SetColor(Ink.Clear);
        rigController.SetFadeColor(Ink.Clear, Ink.White, 1);
        shadow = true;
    }
}
