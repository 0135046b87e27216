using Controller;

/// <summary>Everybody who fights: mage, monster, boss, ally. It has a sheet of stats, with buffs that come and go.</summary>
public abstract partial class Entity : Body
{
    public enum Step { None = -1, Idle, Move, Attack, Skill, Action, Stun }

    protected const float StepTime = (float)World.StepSeconds;
    public const double ElementDamageRate = 2;

    public bool isBattleEntity, isAlive, isHitAble = true;
    /// <summary>Where hits land, and where the head is.</summary>
    public Transform hitTrans { get; }
    public Transform headTrans { get; }
    public ElementType elementType;
    public Single.Stat entityStat;
    public bool IsElite { get; protected set; }
    /// <summary>Nothing pushes it.</summary>
    public bool IsBig { get; protected set; }

    protected Entity(string figure, string idle = "Idle") : base(figure, figure, idle)
    {
        rigController.SetMix(SkeletonController.AniName.Die, idle, 0);
        (hitTrans, headTrans) = (rigController.Point("Hit"), rigController.Point("Head"));
        entityStat = new(this, null);
    }

    public override void Act(double seconds)
    {
        if (isAlive) entityStat.UpdateBuff(seconds);
        Overhead?.UpdateHUD();
        Driven(seconds);
        base.Act(seconds);
    }

    public bool isActive => Active;
    public bool MoveAble =>
        !CheckState(Skill.State.Name.Stun) && !CheckState(Skill.State.Name.ClickStun) && !CheckState(Skill.State.Name.Freeze);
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

    // ---- places
    public virtual void SetPosition(Vector3 pos, Vector3 direction)
    {
        Position = pos;
        Settle();
        SetDirection(direction);
    }

    public Vector3 HitLocalPosition => hitTrans.Position - Trans.Position;

    // ---- how it looks
    public void SetAnimation(string animationName, float speed, Action<string>? eventAction, Action? endAction) =>
        rigController.SetAnimation(animationName, speed, eventAction, endAction);
    public void SetAnimation(SkeletonController.AniName aniName, float speed, Action<string>? eventAction, Action? endAction) =>
        rigController.SetAnimation(aniName, speed, eventAction, endAction);

    protected virtual string DownClip => "Dead";

    public virtual void DownEffect()
    {
        DoColor(Ink.Clear, .85f);
        rigController.SetAnimation(DownClip, .8f, name => { if (name == "End") Active = false; });
    }
}
