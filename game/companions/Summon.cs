using Controller;

/// <summary>
/// A dragon at a mage's side. The leader trots behind him, the others are nowhere to be seen until they come out of thin air to cast.
/// Each kind is a class of its own that says only how it casts.
/// </summary>
public abstract partial class Summon(Summon.Name kind) : Body(GetName(kind), "Summon/" + GetName(kind))
{
    const float Far = 1, StartCoolTime = 1.5f;
    const string Cheers = "Upgrade";
    /// <summary>So much room its master has to swing his staff.</summary>
    const float Room = 3;
    /// <summary>Those who cast at one place are seen side by side.</summary>
    static readonly Vector3[] lanes = [new(-2.4f, 0, 1.8f), new(-2.8f, 0, -1.6f), new(2.2f, 0, -1.6f), new(1.8f, 0, 2)];

    Vector3 lane;

    protected CharacterEntity master { get; private set; } = null!;
    protected SummonStat stat { get; private set; } = null!;
    protected bool IsAlive { get; private set; }

    public Name SummonName => kind;
    public string EntityName => GetName(kind);
    public Step summonStep => GetStep(stat.level);
    /// <summary>The leader.</summary>
    public bool isMainDragon { get; private set; }

    /// <summary>Behind its master.</summary>
    public Vector3 MainPosition => master.Position + MainOffset(master.AttackDirection);
    public static Vector3 MainOffset(Vector3 direction) => 2 * Vector3.UnitZ - 3 * direction;

    // ---- coming and going
    public void InitSummon(GameManager.FieldInfo field, SummonStat worth)
    {
        (Field, stat, IsAlive) = (field, worth, false);
        rigController.SetSkin(GetSkinName(kind, worth.level, worth.limitBreak));
        rigController.Actor.Streaks = true; // only who is beaten burns away
        rigController.StartIdleAnimation();
    }

    public virtual void SetSummon(CharacterEntity of, bool isMain)
    {
        (master, isMainDragon, IsAlive) = (of, isMain, true);
        lane = isMain ? default : lanes[Math.Max(0, of.summonList.IndexOf(this)) % lanes.Length];
        SetTargetDirection(of.Position);
        SetTimeScale(GameManager.GameSpeed);
        Refresh();
    }

    /// <summary>Back into the pool.</summary>
    public virtual void DestroyEntity()
    {
        Halt();
        (IsAlive, isSkillActive, isAnimationActive) = (false, false, false);
        buffList.Clear();
        Single.Effect.ClearBuff(Trans);
        Active = false;
    }

    /// <summary>Between two waves a cast is only broken off; with a new stage all begins anew.</summary>
    public void ResetState(bool isInit)
    {
        bool casts = isSkillActive;
        isSkillActive = false;
        if (casts) GameController.UpdateController(master);
        if (isInit) Refresh(); else if (casts) ResetOnActive();
    }

    void Refresh()
    {
        Halt();
        (isSkillActive, isAnimationActive, isExit) = (false, false, true);
        ResetBuff();
        coolTime = MathF.Min(TotalCoolTime, StartCoolTime);
        GoHome();
        SetColor(isMainDragon ? Ink.White : Ink.Clear);
        rigController.StartIdleAnimation();
    }

    /// <summary>What came along with its cast goes, too.</summary>
    public override void Halt()
    {
        base.Halt();
        foreach (var one in doubles) one.Active = false;
    }

    /// <summary>Its company keeps pace.</summary>
    public override void SetTimeScale(float speed)
    {
        base.SetTimeScale(speed);
        foreach (var one in doubles) one.SetTimeScale(speed);
    }

    // ---- each step
    public override void Act(double seconds)
    {
        if (GameManager.IsGame && coolTime > 0) Tool.RunsOut(ref coolTime, seconds);
        Age(seconds);
        base.Act(seconds);
        if (isAnimationActive) rigController.trans.Local = Vector3.Lerp(rigController.trans.Local, Aside, .2f);
        if (!IsAlive || isAnimationActive) return;
        Follow(MainPosition, Far, master.entityStat.currentMoveSpeed + 1, .5f, seconds);
        if (entityStep == Entity.Step.Idle) SetDirection(master.AttackDirection);
    }

    /// <summary>Where it is seen beside its place. While it casts close to its master it stands beside him, never before him.</summary>
    Vector3 Aside
    {
        get
        {
            float apart = Position.X - master.Position.X, side = apart < 0 ? -1 : 1, least = Room + Extent.X / 2;
            bool near = MathF.Abs(Position.Z - master.Position.Z) < Room;
            return near ? lane with { X = side * MathF.Max(side * (apart + lane.X), least) - apart } : lane;
        }
    }

    /// <summary>What it throws comes from where it is seen.</summary>
    public override Vector3 Foot => rigController.trans.Position;

    public void PlayVictoryPose()
    {
        entityStep = Entity.Step.Attack;
        rigController.SetAnimation(Cheers, 1);
    }
}
