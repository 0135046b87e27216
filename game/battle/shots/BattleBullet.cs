/// <summary>
/// What carries an attack from one to the other: pooled, seen or unseen. Its type says when and whom it strikes, its move how it flies.
/// </summary>
public partial class BattleBullet : Node, IActor, IPooled
{
    readonly List<Held<Entity>> hitEntityList = [];
    readonly List<Held<BattleBullet>> linkBulletList = [];
    readonly List<Held<BattleEffect>> linkEffectList = [];
    double destroyTime, stiffTime;
    bool dead;

    public int Use { get; set; }
    public Transform trans { get; } = new();
    public Info info;
    public BulletType typeUpdate { get; private set; } = new NormalType();
    /// <summary>It flies.</summary>
    public bool isActive;
    /// <summary>It is in use; false once it has ended and only lingers.</summary>
    public bool isEnable;
    /// <summary>Its first look around has been.</summary>
    public bool isStartHit;

    public Vector3 Position { get => trans.Position; set => trans.Position = value; }
    /// <summary>On the ground below it: from there it measures.</summary>
    public Vector3 BasicPosition => Position with { Y = 0 };
    /// <summary>Where it is meant to go now: its target may move.</summary>
    public Vector3 Goal => info.targetInfo!.TargetPos;
    public float StiffSpeed => stiffTime > 0 ? 0 : 1;
    /// <summary>The seconds that a step brings it: none in hit-stop.</summary>
    public double Passes => GameManager.GameSpeed * World.StepSeconds * StiffSpeed;

    public void InitBullet(Info bulletInfo, BulletType type)
    {
        trans.Size = 1;
        isStartHit = isActive = dead = false;
        isEnable = true;
        info = bulletInfo;
        typeUpdate = type;
        stiffTime = 0;
        destroyTime = destroyMaxTime;
        linkEffectList.Clear(); linkBulletList.Clear(); hitEntityList.Clear();
    }

    public void ActiveBullet() => isActive = true;
    public void StartBullet()
    {
        isActive = true;
        if (info is { isMarked: true, entity: { } thrower }) Single.Effect.LetGo(thrower);
        typeUpdate.StartBullet(this);
    }

    public void ArriveBullet()
    {
        isActive = false;
        info.moveInfo?.ArriveBullet(this);
        info.arriveAction?.Invoke(Position);
        typeUpdate.ArriveBullet(this);
    }

    /// <summary>Ends it once; it stays to be seen until its trail is gone.</summary>
    public void DestroyBullet()
    {
        isEnable = false;
        sparks.Stop();
        if (dead) return;
        dead = true;
        info.endAction?.Invoke();
    }

    public void Act(double seconds)
    {
        if (!isEnable)
        {
            Fly(seconds);
            if (Tool.RunsOut(ref destroyTime, seconds)) Active = false;
            return;
        }
        if (info.entity is not { isAlive: true }) { DestroyBullet(); return; }
        typeUpdate.UpdateBullet(this);
        Fly(seconds * StiffSpeed);
        if (stiffTime > 0) Tool.RunsOut(ref stiffTime, seconds);
    }

    public void SetStiff(float time)
    {
        stiffTime = Math.Max(time, 0);
        foreach (var effect in linkEffectList) effect.Now?.SetStiff(time);
    }

    public void SetLinkEffect(BattleEffect effect) => linkEffectList.Add(effect);
    public void SetScale(float scale) => trans.Size = scale;
    public float GetScale() => trans.Size;

    public void DestroyFieldBullet(GameManager.FieldInfo field)
    {
        if (info.targetInfo?.fieldInfo == field) DestroyBullet();
    }

    // ---- whom it has struck
    public void HitBullet(Entity entity) { if (entity.isAlive && entity.isHitAble) entity.HitBullet(this); }
    public bool IsHitEntity(Entity entity) => hitEntityList.Contains(entity);

    public void AddHitList(Entity entity)
    {
        if (IsHitEntity(entity)) return;
        hitEntityList.Add(entity);
        foreach (var bullet in linkBulletList) bullet.Now?.hitEntityList.Add(entity);
    }

    /// <summary>Makes one strike of them: whom one has hit counts as hit for all.</summary>
    public static void Link(IReadOnlyList<BattleBullet> bullets)
    {
        var struck = bullets.SelectMany(b => b.hitEntityList).Distinct().ToList();
        foreach (var bullet in bullets)
        {
            bullet.hitEntityList.Clear();
            bullet.hitEntityList.AddRange(struck);
            bullet.linkBulletList.Clear();
            foreach (var other in bullets) if (other != bullet) bullet.linkBulletList.Add(other);
        }
    }

    public static bool InRange(Vector3 pos, Entity entity, float range) =>
        Tool.IsInRange(pos, entity.Position, entity.HitRange + range);
    public static bool InSquareRange(Vector3 pos, Entity entity, float range) =>
        Tool.IsInSquareRange(pos, entity.Position, entity.HitRange + range);
}
