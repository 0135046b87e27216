/*
 * Fights as a summon that charges in, strikes and freezes on the first hit. In all three forms
 * "Move" closes the distance through Charge and "Attack" ends the skill and deals the blow; the
 * adult form adds Sweep half a second later. Freezes puts the state on through the mage, and
 * MonsterHitCheck reads that same state to raise the damage against frozen monsters.
 */
using Monster;
using static Blows;

namespace DragonEntity;

/// <summary>Hugs too hard: whom he touches freezes. Beyond his limit everybody hurts the frozen more.</summary>
public sealed class Water_Bear() : Summon(Name.Water_Bear)
{
    /// <summary>
    /// The second argument is there only to fit firstHitAction.
    /// </summary>
    void Freezes(Entity struck, BattleBullet _) => master.SetState(struck, new Skill.Freeze(TotalSkillTime, false));

    /// <summary>
    /// A factor, not a sum: TotalBreakRate 20 gives 1 + 20 * .01 = 1.2 against a frozen monster,
    /// and 1 changes nothing.
    /// </summary>
    public override float MonsterHitCheck(MonsterEntity monster) =>
        BreakSkillEnable && monster.CheckState(Skill.State.Name.Freeze) ? 1 + TotalBreakRate * .01f : 1;

    void Charge(Vector3 at, float before, float time)
    {
        // The turn has to come before the move, whose goal lies the given distance short of the
        // target along AttackDirection.
        SetTargetDirection(at);
        DoMove(at - before * AttackDirection, time);
    }

    // ---- a paw
    protected override void Attack_Kid(string moment)
    {
        if (moment == "Move") Charge(FindMonsterPos(), 5, .3f);
        if (moment != "Attack") return;
        SetSkillEnd();
        var paw = GetLocalAttackPos(3, 2, 0);
        Sound(Sfx.Boom_Ice2, paw);
        this.Shake(.2f, .3f);
        Strike(this.BlowAt(GetLocalAttackPos(5, 0, 0), 5, TotalSkillDamage) with { startHitAction = Halts(.1f), firstHitAction = Freezes },
            null, Show(IsFlip ? Fx.Water_Nail_Flip : Fx.Water_Nail, paw));
    }

    // ---- both
    protected override void Attack_Teen(string moment)
    {
        if (moment == "Move") Charge(FindMonsterPos(), 1, .2f);
        if (moment != "Attack") return;
        SetSkillEnd();
        var at = GetLocalAttackPos(1, 0, 0);
        Sound(Sfx.Boom_Sound7, at);
        this.Shake(.3f, .5f);
        Strike(this.BlowAt(at, 6, TotalSkillDamage) with { startHitAction = Halts(.1f), firstHitAction = Freezes }, null, Show(Fx.Water_SpikeAttack, at));
    }

    // ---- a punch, then he sweeps the field
    protected override void Attack_Adult(string moment)
    {
        // Without a monster near there is no charge, and the punch goes off from where he stands.
        if (moment == "Move" && FindNearMonster() is { } near) Charge(near.Position, 3, .1f);
        if (moment != "Attack") return;
        SetSkillEnd();
        Sound(Sfx.Boom_Sound6, Position);
        this.Shake(.3f, .5f);
        var flash = Single.Effect.SetFlipEffect(Fx.Water_PunchFlash, GetLocalAttackPos(3, 2, 0), IsFlip);
        flash?.SetScale(AttackRangeRate);
        // The punch carries .3 of TotalSkillDamage and the sweep .7, together the whole; shift one
        // and the other should follow.
        Throw(Shot.None, this.BlowAt(GetLocalAttackPos(10 * AttackRangeRate, 0, 0), 10 * AttackRangeRate, .3f * TotalSkillDamage) with
        {
            startHitAction = Halts(.2f), firstHitAction = Freezes,
        }, Position, new MoveLine(100 * AttackRangeRate), true, flash);
        // The skill has already been ended above, so the sweep runs on its own delay and takes its
        // place and direction when it starts.
        SetDelayAction(.5f, Sweep);
    }

    void Sweep()
    {
        var at = GetLocalAttackPos(3, 2, 0);
        Sound(Sfx.Boom_Ice, at);
        Single.Effect.SetFlipEffect(Fx.Water_SpellSweep, at, IsFlip)?.SetScale(AttackRangeRate);
        this.Shake(.3f, 1.5f);
        // Starts 5 behind him and aims 25 ahead, so those right beside him are passed over as
        // well. It freezes nobody itself; that was the punch's part.
        Throw(Shot.None, this.BlowAt(GetLocalAttackPos(25 * AttackRangeRate, 0, 0), 10 * AttackRangeRate, .7f * TotalSkillDamage) with
        {
            hitCount = TotalSkillCount, BlowsFrom = Position,
        }, GetLocalAttackPos(-5, 0, 0), new MoveLine(100 * AttackRangeRate), pierces: true);
    }
}
