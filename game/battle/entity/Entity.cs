using System.Numerics;
using Controller;

/// <summary>
/// Everybody who fights: mage, monster, boss, ally. It stands at a place, wears a figure, has a sheet of stats with buffs,
/// and lives in battle time: the game speed slows and hastens it, a hit stops it for a moment.
/// </summary>
public abstract partial class Entity : Node, IActor, IPooled, ISeen
{
    public enum Step { None = -1, Idle, Move, Attack, Skill, Action, Stun }

    protected const float StepTime = (float)World.StepSeconds;
    public const double ElementDamageRate = 2;

    public int Use { get; set; }
    public bool isBattleEntity, isAlive, isHitAble = true;
    public SkeletonController rigController { get; }
    public Transform Trans { get; } = new();
    /// <summary>Where hits land, and where the head is.</summary>
    public Transform hitTrans { get; }
    public Transform headTrans { get; }
    /// <summary>Whether its shadow lies on the ground.</summary>
    public bool shadow = true;
    public ElementType elementType;
    public Step entityStep;
    public Single.Stat entityStat;
    public GameManager.FieldInfo? Field { get; set; }
    public virtual bool IsElite { get; protected set; }
    /// <summary>Nothing pushes it.</summary>
    public virtual bool IsBig { get; protected set; }
    public Vector3 AttackDirection { get; protected set; }
    public float localSize { get; private set; } = 1;

    protected Entity(string figure)
    {
        Name = figure;
        rigController = new(figure);
        rigController.trans.Hang(Trans);
        (hitTrans, headTrans) = (rigController.Point("Hit"), rigController.Point("Head"));
        entityStat = new(this, null);
        Active = false;
    }

    protected override void Start() => SetDefaultAnimation();

    protected virtual void SetDefaultAnimation()
    {
        rigController.SetMix(SkeletonController.AniName.Die, SkeletonController.AniName.Idle, 0);
        rigController.SetIdleAnimation(SkeletonController.AniName.Idle, 1, () => entityStep = Step.Idle);
    }

    /// <summary>Its own clock: stands still in hit-stop and ice.</summary>
    public override Timeline Timeline { get; } = new();

    public virtual void Act()
    {
        double time = GameManager.GameSpeed * World.StepSeconds;
        if (stiffTime > 0 && (Tool.RunsOut(ref stiffTime, time) || !isAlive)) EndStiff(false);
        if (isAlive) entityStat.UpdateBuff(time);
        Overhead?.UpdateHUD();
        Driven(time);
        Walk(GetStiffSpeed() * time);
        Jump(GetStiffSpeed() * time);
        Animate();
        Timeline.Advance(GetStiffSpeed() * time);
    }

    public virtual Vector3 Position { get => Trans.Position; set => Trans.Position = value; }
    public bool isActive => Active;
    public bool IsBattle => GameManager.GetIsBattle(Field);
    public bool MoveAble =>
        !CheckState(Skill.State.Name.Stun) && !CheckState(Skill.State.Name.ClickStun) && !CheckState(Skill.State.Name.Freeze);
    public bool IsFlip => AttackDirection.X < 0;
    public bool IsAttack => entityStep is Step.Attack or Step.Skill;
    public bool IsAction => entityStep is Step.Attack or Step.Skill or Step.Action;
    public float AttackRange => entityStat.currentAttackRange;
    public float HpPercent => (float)Math.Round(entityStat.currentHp / entityStat.DefMaxHp * 100, 1);

    /// <summary>The radius of its body.</summary>
    public virtual float HitRange => .5f;
    public virtual float NormalDamageRate => 1 + entityStat.currentNormalAttackDamage * .01f;

    // ---- what each kind does in its own way
    /// <summary>Told of each hit; its answer multiplies the damage.</summary>
    public abstract float EntityHit(BattleBullet.Info bulletInfo);
    public abstract void EntityDown(Entity? attackEntity);
    /// <summary>The same, driven away from a point.</summary>
    public virtual void EntityDown(Entity? attackEntity, Vector3 attackPos) => EntityDown(attackEntity);
    public virtual void SetSkillCoolRate(float rate) { }
    public virtual void SetSkillEnable(bool isEnable) { }

    // ---- where it looks
    public virtual void SetFlip(bool flip)
    {
        AttackDirection = flip ? -Vector3.UnitX : Vector3.UnitX;
        rigController.trans.Flipped = flip;
    }

    public virtual void SetTargetDirection(Vector3 targetPosition) => SetDirection(targetPosition - Position);
    public virtual void SetDirection(Vector3 direction) { if (direction.X != 0) SetFlip(direction.X < 0); }

    public virtual void SetPosition(Vector3 pos, Vector3 direction)
    {
        Position = pos;
        Trans.Settle();
        SetDirection(direction);
    }

    /// <summary>A point beside it, in its own size.</summary>
    public Vector3 GetLocalPos(float x, float y, float z) => Foot + localSize * new Vector3(x, y, z);
    /// <summary>The same, ahead of it.</summary>
    public Vector3 GetLocalAttackPos(float xRate, float y, float z) => GetLocalPos(AttackDirection.X * xRate, y, z);
    public Vector3 HitLocalPosition => hitTrans.Position - Trans.Position;

    // ---- how it looks
    public void SetLocalScale(float rate) { rigController.trans.Size *= rate / localSize; localSize = rate; }
    public virtual void SetTimeScale(float speed) => rigController.SetTimeScale(speed);
    public void SetColor(Ink color) { rigController.SetColor(color); shadow = color.A > 0; }

    /// <summary>Stands, if it doesn't already.</summary>
    protected void Rest()
    {
        if (entityStep == Step.Idle) return;
        entityStep = Step.Idle;
        rigController.StartIdleAnimation();
    }

    public virtual void SetAnimation(string animationName, float speed, Action<string>? eventAction, Action? endAction) =>
        rigController.SetAnimation(animationName, speed, eventAction, endAction);
    public virtual void SetAnimation(SkeletonController.AniName aniName, float speed, Action<string>? eventAction, Action? endAction) =>
        rigController.SetAnimation(aniName, speed, eventAction, endAction);

    public virtual void FadeColor(float time, Action? end) => Run(SetFadeColor(time, end));

    /// <summary>To nothing, in its own time.</summary>
    IEnumerable<Wait> SetFadeColor(float maxTime, Action? action)
    {
        for (double start = Timeline.Now; Timeline.Now - start < maxTime - World.Slack;)
        {
            yield return Wait.Turn;
            rigController.SetColor(Ink.White.Fade(1 - (float)((Timeline.Now - start) / maxTime)));
        }
        action?.Invoke();
    }

    public virtual void DownEffect()
    {
        FadeColor(.6f, null);
        rigController.SetAnimation(SkeletonController.AniName.Die, .8f, name => { if (name == "End") Active = false; });
    }

    // ---- later, in its own time
    /// <summary>At once when there is nothing to wait for.</summary>
    public void SetDelayAction(float delay, Action? action)
    {
        if (delay <= 0) action?.Invoke();
        else After(delay, () => action?.Invoke());
    }

    public void StopRoutines() => Timeline.Clear();
}
