/*
 * Fights as a summon that has something extra for Fire targets: Quenches builds that hit action,
 * and the strikes that deal damage carry it. The engine's Start methods place the summon or reset
 * its count, then the Attack methods act on the moments "Move" and "Attack". The Teen form needs
 * two "Attack" moments, one to plant and one to burst, counted in attackCount.
 */
using static Blows;

namespace DragonEntity;

/// <summary>A radish that hates fire.</summary>
public sealed class Nature_Sprout() : Summon(Name.Nature_Sprout)
{
    int attackCount;

    /// <summary>
    /// Callers hand in the same rate as the blow it hangs on; change both together.
    /// </summary>
    Action<Entity, BattleBullet?> Quenches(float rate) => Hates(Entity.ElementType.Fire, rate);

    // ---- it stamps
    protected override void Start_Kid() => DoMove(attackPos, .3f);

    protected override void Attack_Kid(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        Sound(Sfx.Boom_Sound9, Position);
        this.Shake(.2f, .3f);
        Strike(this.BlowAt(Position, 4, TotalSkillDamage) with { arriveAction = Lands(Sfx.Boom_Fire, Fx.Nature_PillarBlast), hitAction = Quenches(TotalSkillDamage) });
    }

    // ---- flowers, then they burst
    protected override void Start_Teen() => attackCount = 0;

    protected override void Attack_Teen(string moment)
    {
        if (moment == "Move")
        {
            Sound(Sfx.Cast_Sound, Position);
            // Storing the target in attackPos while moving keeps the aim and the place it runs to
            // the same.
            DoMove(attackPos = FindMonsterPos(), .2f);
        }
        if (moment != "Attack") return;
        if (attackCount == 0)
        {
            SetSkillEnd();
            Show(Fx.Nature_FlowerGround, Position);
            // Rate 0: the flowers touch whoever stands there for .6 seconds without damage, which
            // is left to the burst.
            Strike(this.BlowAt(Position, 6, 0), new ZoneType(.6f, 6));
        }
        else if (attackCount == 1)
        {
            Sound(Sfx.Impact_Sound10, Position);
            this.Shake(.3f, .5f);
            Strike(this.BlowAt(Position, 6, TotalSkillDamage) with { hitAction = Quenches(TotalSkillDamage) });
        }
        attackCount++;
    }

    // ---- falling stars
    protected override void Start_Adult() => DoMove(attackPos - 5 * AttackDirection, .2f);

    protected override void Attack_Adult(string moment)
    {
        if (moment != "Attack") return;
        Sound(Sfx.Cast_Sound, Position);
        // The local copy ties the delayed strike to the spot where the stars are shown, even if
        // attackPos changes within the half second.
        var at = attackPos = FindMonsterPos();
        Show(IsFlip ? Fx.Nature_StarFall_Flip : Fx.Nature_StarFall, at, AttackRangeRate);
        SetDelayAction(1, SetSkillEnd);
        // Both delays count from now: the strike starts at .5, the skill ends at 1, and the zone
        // goes on until .5 + 2.4 = 2.9 seconds.
        SetDelayAction(.5f, () =>
        {
            Strike(this.BlowAt(at, 10 * AttackRangeRate, SkillDamage) with
            {
                checkAction = Lands(Sfx.Impact_Sound9), hitAction = Quenches(SkillDamage),
            }, new ZoneType(2.4f, TotalSkillCount));
            this.Shake(2.4f, .2f);
        });
    }
}
