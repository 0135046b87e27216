using Controller;
using static Blows;

/// <summary>
/// One cast: it comes out beside its master, aims, plays the clip of its age, whose moments are its strikes, and leaves. It rests from the
/// moment that its kind names, mostly the first strike.
/// </summary>
public abstract partial class Summon
{
    const float Appears = .5f, Leaves = .3f, Shines = .2f, Missed = .15f, Broken = .9f, Overtime = 2;

    double coolTime;
    /// <summary>Counts its casts: what the last one had left to do doesn't concern this one.</summary>
    int cast;
    bool isExit;

    /// <summary>It casts, and nobody else may.</summary>
    public bool isSkillActive { get; private set; }
    protected bool isAnimationActive { get; private set; }
    /// <summary>The middle of those whom it came for.</summary>
    protected Vector3 attackPos;

    /// <summary>Seconds until it can cast again, of so many.</summary>
    public float CurrentSkillTime => (float)Math.Max(coolTime, 0);
    public float TotalCoolTime => GetAccelCoolTime(stat.skill.GetCoolTime(stat.limitBreak), master.entityStat.currentSummonAccel);

    public void SetCoolTimePer(float rate) => coolTime = TotalCoolTime * rate;
    public void AddCoolTimePer(float rate) => coolTime += TotalCoolTime * rate;
    public void AddCoolTime(float seconds) => coolTime += seconds;
    public void SetCoolTime(float seconds) => coolTime = Math.Clamp(seconds, 0, TotalCoolTime);

    public bool IsSkillEnable() => !isSkillActive && !isAnimationActive && entityStep != Entity.Step.Attack && coolTime <= 0;

    // ---- what a kind says
    /// <summary>The clip of each age.</summary>
    protected virtual (string Kid, string Teen, string Adult) Clips =>
        (GetSkillAnimation(kind, 0), GetSkillAnimation(kind, 2), GetSkillAnimation(kind, 4));

    /// <summary>At the head of each cast of one who has broken its limit and stands on the right side of the team.</summary>
    protected virtual void BreakSkill() { }
    // when it has come out, before its clip begins
    protected virtual void Start_Kid() { }
    protected virtual void Start_Teen() { }
    protected virtual void Start_Adult() { }
    // at each moment of the clip
    protected virtual void Attack_Kid(string moment) { }
    protected virtual void Attack_Teen(string moment) { }
    protected virtual void Attack_Adult(string moment) { }

    /// <summary>The cast counts as done: it rests, and others may cast.</summary>
    protected virtual void SetSkillEnd() => EndSkill(1);

    protected void EndSkill(float rest)
    {
        if (!isSkillActive) return;
        isSkillActive = false;
        SetCoolTimePer(rest);
        GameController.UpdateController(master);
    }

    /// <summary>Broken off by the end of a wave.</summary>
    protected virtual void ResetOnActive() => ComeBack(Broken);

    /// <summary>It needn't rest in full this time.</summary>
    protected void ComeBack(float rest)
    {
        SetCoolTimePer(rest);
        GameController.SetSummonTimeBack(this);
    }

    // ---- out
    protected virtual Vector3 Entrance() => master.Position - 7 * master.AttackDirection;

    public void SkillAction()
    {
        int now = ++cast;
        (isExit, isAnimationActive) = (false, true);
        (isSkillActive, entityStep) = (true, Entity.Step.Attack);
        var place = Entrance();
        Sound(Sfx.Skill_Sound3, place);
        if (isMainDragon) SetMove(place, Shines, Arrive);
        else
        {
            Place(place);
            Arrive();
            SetColor(Ink.Clear);
            DoColor(Ink.White, Shines);
        }
        SetDelayAction(Appears, () =>
        {
            // who was reset meanwhile would strike where nobody is left
            if (IsBattle && isSkillActive) { Begin(now); return; }
            isSkillActive = false;
            ComeBack(Missed);
            GameController.UpdateController(master);
            DoExit(Leaves, false);
        });
    }

    void Arrive()
    {
        SetTargetDirection(attackPos = FindMonsterPos());
        rigController.trans.Local = Aside;
        Settle();
        Single.Effect.SetSummonEffect(stat.kind.element, Foot, MathF.Max(1, .4f * Extent.X)); // as wide as it has grown
    }

    void Begin(int now)
    {
        if (BreakSkillEnable) BreakSkill();
        var (clip, start, attack) = summonStep switch
        {
            Step.Kid => (Clips.Kid, Start_Kid, Attack_Kid),
            Step.Teen => (Clips.Teen, Start_Teen, Attack_Teen),
            _ => (Clips.Adult, (Action)Start_Adult, (Action<string>)Attack_Adult),
        };
        start();
        rigController.SetAnimation(clip, 1, attack, () =>
        {
            DoExit(Leaves, true);
            if (isSkillActive) GameManager.SetDelayAction(Overtime, () => { if (cast == now) SetSkillEnd(); });
        });
    }

    // ---- and home
    /// <summary>Once a cast.</summary>
    public void DoExit(float time, bool isSkill)
    {
        if (isExit) return;
        isExit = true;
        if (time <= 0)
        {
            GoHome();
            SetColor(Ink.Clear);
            if (isMainDragon) DoColor(Ink.White, Shines);
            Exit(isSkill);
        }
        else if (isMainDragon) SetMove(MainPosition, time, () => { GoHome(); Exit(isSkill); });
        else
        {
            DoColor(Ink.Clear, time);
            SetDelayAction(time, () => Exit(isSkill));
        }
    }

    void Exit(bool isSkill)
    {
        bool casts = isAnimationActive;
        isAnimationActive = false;
        DestroyBullet(); // what it was still to throw
        if (rigController.AnimationName != Cheers) rigController.StartIdleAnimation();
        if (casts && isSkill) SetSkillEnd();
    }

    void GoHome()
    {
        CancelMove(); // or the last run would pull it out again
        rigController.trans.Local = lane;
        Place(MainPosition);
        SetDirection(master.AttackDirection);
    }

    // ---- on its way
    /// <summary>Stands there at once.</summary>
    protected void Place(Vector3 at) { Position = at; Settle(); }

    /// <summary>Fades away here and comes up there.</summary>
    protected void SetMove(Vector3 pos, float time, Action? next = null)
    {
        DoColor(Ink.Clear, time);
        SetDelayAction(time, () =>
        {
            Place(pos);
            DoColor(Ink.White, Shines);
            next?.Invoke();
        });
    }
}
