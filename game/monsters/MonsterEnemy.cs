namespace Monster;

/// <summary>How big a monster is, and what that brings.</summary>
public sealed record Build(bool Elite = false, bool Big = false, float HitRange = .5f, float Scale = 1, bool Targetable = true)
{
    // one look tells the many from their leader
    public static readonly Build Normal = new(Scale: .95f);
    public static readonly Build Elites = new(Elite: true, Big: true, HitRange: 1.5f, Scale: 1.45f);
    public static readonly Build EliteSmall = new(Elite: true, Scale: 1.45f);
    public static readonly Build NonTarget = new(Targetable: false);
}

/// <summary>One of the crowd: it waits, walks up to its target and attacks, again and again. What its attack looks like is its row in the roster.</summary>
public partial class MonsterEnemy : MonsterEntity
{
    readonly Build build;
    protected readonly Foe foe;

    public EntityHUD? entityHUD { get; }

    public MonsterEnemy(string figure, Foe foe) : base(figure, foe.Idle)
    {
        (this.foe, build) = (foe, foe.Build);
        (IsElite, IsBig) = (build.Elite, build.Big);
        SetLocalScale(build.Scale);
        if (!build.Targetable) return;
        entityHUD = new();
        entityHUD.InitHUD(this, true);
    }

    protected override EntityHUD? Overhead => entityHUD;
    public override void SetHp(double hp) { base.SetHp(hp); if (hp > 0) entityHUD?.DoHp(hp); }
    public override void SetMaxHp() { base.SetMaxHp(); entityHUD?.SetHp(entityStat.currentHp); }

    public override float HitRange => build.HitRange;
    protected override string DownClip => foe.Dies;

    public override void SetMonster(GameManager.FieldInfo field, GameManager.MonsterStat stat, bool isStage, bool isBattle)
    {
        base.SetMonster(field, stat, isStage, isBattle);
        attackDelay = 1;
        (isAlive, isHitAble) = (true, build.Targetable);
        EnterCrowd(field.monsterList.Count);
        entityHUD?.SetDefaultHp(entityStat.DefMaxHp, entityStat.currentHp);
        entityHUD?.hpHUD.SetActive(false); // until it first loses some
    }

    protected virtual bool Fights => true;

    public override void Act(double seconds)
    {
        if (!GameManager.IsGame) { Shuffle(0); Watch(); return; }
        if (isAlive && Fights) { BattleLogic(seconds); MakeRoom(); }
        Pounce();
        base.Act(seconds);
    }

    protected override void MoveAction()
    {
        // short legs, each at their own pace: a crowd is no parade
        if (foe.HopSeconds > 0) Hop(); else Walk(Gait);
    }

    float Gait => entityStat.DefMoveSpeed >= 12 ? 2 : .45f + 2 * shy;

    protected override void NormalAction() =>
        rigController.SetAttackMonsterAnimation(foe.Swing, entityStat.currentAts, attack ??= NormalAttack);

    // ---- its end
    public override void EntityDown(Entity? attackEntity)
    {
        if (!isAlive) return;
        Fall(attackEntity);
        Single.Effect.SetSparks(Foot);
        if (IsElite && IsBig)
        {
            Single.Sound.PlaySfx(Sfx.Boom_Wind3, Position, .2f);
            Single.Effect.SetEffect(BattleEffect.Name.Light_NovaSoftExplosion, hitTrans.Position, .8f);
            this.Shake(.2f, .3f);
        }
        DownEffect();
    }

    /// <summary>Knocked away, when the player likes that.</summary>
    public override void EntityDown(Entity? attackEntity, Vector3 attackPos)
    {
        if (!Single.Data.IsKillBlowAway) { EntityDown(attackEntity); return; }
        if (!isAlive) return;
        Fall(attackEntity);
        var away = Position - attackPos;
        if (away.LengthSquared() > 1e-10f) away = Vector3.Normalize(away);
        DoJump(10, .5f, 0);
        DoMove(Position + away * 30, 1, 0, () => Active = false);
        rigController.SetAnimation("Dead1", 1);
        DoColor(Ink.Clear, .6f);
    }

    void Fall(Entity? attackEntity)
    {
        base.EntityDown(attackEntity);
        Halt();
        entityHUD?.CloseHUD();
    }

    public override void EntityDestroy()
    {
        entityHUD?.CloseHUD();
        rigController.StartIdleAnimation();
        base.EntityDestroy();
    }
}
