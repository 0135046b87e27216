/*
 * Punches its way through three forms and shortens its own rest when a monster dies during the
 * cast. MonsterKillCheck sets isKill, and SetSkillEnd and ResetOnActive read it through Pause.
 * Each Start method clears isKill, so a kill counts for one cast. Kid and Teen share Punch; the
 * Adult form counts its "Attack" moments in attackCount to go from Jab to Finish.
 */
using Monster;
using static Blows;

namespace DragonEntity;

/// <summary>Counts its punches. When somebody falls meanwhile it needs less rest.</summary>
public sealed class Nature_Tiger() : Summon(Name.Nature_Tiger)
{
    /// <summary>
    /// Which "Attack" moment of the adult cast comes next: 0 to 7 are jabs, 8 is the finish.
    /// </summary>
    int attackCount;
    bool isKill;

    // ---- its own way to rest
    float Pause => isKill ? 1 - TotalSubRate * .01f : 1;

    protected override void SetSkillEnd()
    {
        // Punch may come here several times in one cast, and so may a delayed call; without this
        // check the rest would be set again.
        if (!isSkillActive) return;
        // With TotalSubRate 30 a kill gives 1 - 30 * .01 = .7 of the usual rest; without one the
        // factor is 1.
        EndSkill(Pause);
        if (isKill) Controller.GameController.SetSummonTimeBack(this);
    }

    protected override void ResetOnActive() => ComeBack(isKill ? Pause : .8f);

    /// <summary>Whoever felled him: once a cast, and only while it punches.</summary>
    public override void MonsterKillCheck(MonsterEntity monster)
    {
        if (!isAnimationActive || isKill) return;
        // Set before the next check, so that a kill during the skill is remembered until
        // SetSkillEnd uses it.
        isKill = true;
        // While the skill is active the discount is left to SetSkillEnd; taking it here too would
        // count the kill twice.
        if (isSkillActive || CurrentSkillTime <= 0) return;
        AddCoolTimePer(-TotalSubRate * .01f);
        Controller.GameController.SetSummonTimeBack(this);
    }

    /// <summary>Up to so near before the nearest.</summary>
    void Near(float before, float time)
    {
        // With nobody near, attackPos and the place it stands stay as they were, and the punch
        // goes off from there.
        if (FindNearMonster() is not { } near) return;
        attackPos = near.Position;
        // Turned first, because the stopping point below is measured back along AttackDirection.
        SetTargetDirection(attackPos);
        DoMove(attackPos - before * AttackDirection, time);
    }

    // ---- one punch
    protected override void Start_Kid() => isKill = false;

    protected override void Attack_Kid(string moment)
    {
        if (moment != "Attack") return;
        SetTargetDirection(attackPos = FindMonsterPos());
        // The punch hangs on the end of the dash, since Punch reads Position for its start.
        // SetSkillEnd waits for it too.
        DoMove(attackPos - 8 * AttackDirection, .1f, 0, () => Punch(10, TotalSkillDamage, 3));
    }

    protected override void Start_Teen()
    {
        isKill = false;
        Near(5, .3f);
    }

    protected override void Attack_Teen(string moment)
    {
        if (moment == "Move") Near(8, .05f);
        else if (moment == "Attack") Punch(12, SkillDamage, 5);
    }

    /// <summary>
    /// Reach is how far ahead the blow's centre lies, range how wide it is, and rate its damage.
    /// </summary>
    void Punch(float reach, float rate, float range)
    {
        SetSkillEnd();
        Sound(Sfx.Gun_Sound3, Position);
        this.Shake(.2f, .5f);
        Throw(Shot.None, this.BlowAt(GetLocalAttackPos(reach, 0, 0), range, rate) with { BlowsFrom = Position, startHitAction = Halts(.1f) },
            Position, new MoveLine(50), true, Single.Effect.SetFlipEffect(Fx.Nature_Punch, GetLocalAttackPos(3, 1.5f, 0), IsFlip));
    }

    // ---- eight, and the last one
    protected override void Start_Adult() => (isKill, attackCount) = (false, 0);

    protected override void Attack_Adult(string moment)
    {
        if (moment == "Move") Near(2, .2f);
        if (moment != "Attack") return;
        // The end is timed from the first jab, .8 seconds on, and doesn't wait for the finish.
        if (attackCount == 0) SetDelayAction(.8f, SetSkillEnd);
        // The fists go up in turn: counts 0, 1, 2 give heights .5, 2 and 3.5, then it starts over.
        // Moments after the ninth do nothing.
        if (attackCount < 8) Jab(attackCount % 3 * 1.5f + .5f); else if (attackCount == 8) Finish();
        attackCount++;
    }

    void Jab(float up)
    {
        Sound(Sfx.Gun_Sound3, Position);
        this.Shake(.05f, .2f);
        // Either effect may be null, hence the checks before scaling.
        BattleEffect? fist = Single.Effect.SetFlipEffect(Fx.Nature_ToonPunch, GetLocalPos(0, up, 0), IsFlip),
            flash = Single.Effect.SetFlipEffect(Fx.Nature_ToonPunchMuzzle, GetLocalAttackPos(2, 1.5f, 0), IsFlip);
        fist?.SetScale(AttackRangeRate);
        flash?.SetScale(AttackRangeRate);
        Throw(Shot.None, this.BlowAt(GetLocalAttackPos(10 * AttackRangeRate, 0, 0), 8 * AttackRangeRate, .5f * SkillDamage) with
        {
            BlowsFrom = Position, startHitAction = Halts(.1f),
        }, Position, new MoveTimeLine(Position, .1f), true, fist, flash);
    }

    void Finish()
    {
        Sound(Sfx.Boom_Sound3, Position);
        this.Shake(.3f, .5f);
        // Only with the break skill does the last blow also set the struck one's skill cool rate
        // to 0; otherwise it has no hit action.
        Throw(Shot.None, this.BlowAt(GetLocalAttackPos(15 * AttackRangeRate, 0, 0), 8 * AttackRangeRate, .5f * TotalSkillDamage) with
        {
            BlowsFrom = Position, startHitAction = Halts(.2f), hitAction = BreakSkillEnable ? (struck, _) => struck.SetSkillCoolRate(0) : null,
        }, Position, new MoveTimeLine(Position, .2f), true, Show(IsFlip ? Fx.Nature_Impact_Flip : Fx.Nature_Impact, Position, AttackRangeRate));
    }
}
