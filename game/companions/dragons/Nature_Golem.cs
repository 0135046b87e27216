/*
 * Runs a summon that heals its mage at the start of a cast and then strikes, in a Kid, Teen or
 * Adult form. Each Start method throws an apple whose landing calls Heal; the matching Attack
 * method then answers named moments, and "Attack" brings the blow. The Adult form tells its beats
 * apart by attackCount, which Start_Adult has to set back to 0 first.
 */
using static Blows;

namespace DragonEntity;

/// <summary>Pebbles with a sprout on top. Before each fight it throws its mage an apple that heals.</summary>
public sealed class Nature_Golem() : Summon(Name.Nature_Golem)
{
    int attackCount;

    /// <summary>To where he stands, not at him: a shot at him would be a blow.</summary>
    void ThrowApple()
    {
        var from = GetLocalAttackPos(-1, 6, 0);
        // Range 0 and rate 0 leave the shot nothing to deal. It is thrown for its arriveAction, so
        // the healing waits for the landing.
        Throw(Shot.Nature_MagicSoft, this.BlowAt(master.hitTrans.Position, 0, 0) with { arriveAction = _ => Heal() }, from, new MoveTimeParabola(from, .8f, 5));
    }

    void Heal()
    {
        // The lasting heal comes on top of the one below, not in its place, and only for an adult
        // with its break skill.
        if (summonStep == Step.Adult && BreakSkillEnable)
        {
            var sap = Entity.Buff.GetSimpleTickBuff(TotalBreakTime);
            sap.tickHealPer = TotalBreakRate;
            master.AddBuff(sap, GetBuffIcon());
        }
        master.HealHp(TotalSubRate);
    }

    // ---- a comet
    protected override void Start_Kid()
    {
        ThrowApple();
        DoMove(attackPos - 2 * AttackDirection, .3f);
    }

    protected override void Attack_Kid(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        var at = GetLocalAttackPos(2, 0, 0);
        Sound(Sfx.Boom_Sound5, at);
        this.Shake(.3f, .3f);
        Show(Fx.Nature_Comet, at);
        // Start and goal are the same point, so the unseen shot merely waits LandsAfter seconds
        // and the damage falls together with the comet.
        Throw(Shot.None, this.BlowAt(at, 5, TotalSkillDamage), at, new MoveTimeLine(at, LandsAfter(Fx.Nature_Comet)));
    }

    // ---- three rows of rocks
    protected override void Start_Teen()
    {
        ThrowApple();
        DoMove(attackPos - 12 * AttackDirection, .3f);
    }

    protected override void Attack_Teen(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        Sound(Sfx.Boom_Stone4, Position);
        this.Shake(.5f, .3f);
        // Lanes -1, 0 and 1 put the rows at -4, 0 and 4. They are only shown; the single piercing
        // shot below deals the damage for all three.
        for (int lane = -1; lane <= 1; lane++) Show(IsFlip ? Fx.Nature_Impale_Flip : Fx.Nature_Impale, GetLocalAttackPos(3, 0, 4 * lane));
        Throw(Shot.None, this.BlowAt(GetLocalAttackPos(10, 0, 0), 10, TotalSkillDamage), Position, new MoveTimeLine(Position, .7f), pierces: true);
    }

    // ---- a ring of sprouts, then it jumps
    protected override void Start_Adult()
    {
        attackCount = 0;
        ThrowApple();
    }

    protected override void Attack_Adult(string moment)
    {
        // The new target is stored as well as moved to, because the first beat and both rings are
        // laid around attackPos.
        if (moment == "Move") Place(attackPos = FindMonsterPos());
        if (moment != "Attack") return;
        if (attackCount == 0)
        {
            Sound(Sfx.Buff_Sound5, attackPos);
            Ring(Fx.Nature_Lootbeams);
            Strike(this.BlowAt(attackPos, 10 * AttackRangeRate, .5f * SkillDamage), new ZoneType(1, TotalSkillCount));
            // Asked for on the first beat only, so the cast ends half a second later whether or
            // not a second beat comes.
            SetDelayAction(.5f, SetSkillEnd);
        }
        else if (attackCount == 1)
        {
            Sound(Sfx.Boom_Sound7, Position);
            this.Shake(.3f, 1);
            Show(Fx.Nature_DruidExplosion, Position, AttackRangeRate);
            Strike(this.BlowAt(Position, 10 * AttackRangeRate, .5f * TotalSkillDamage) with { hitAction = Stops(.2f) });
            Ring(Fx.Nature_LootEnd);
        }
        attackCount++;
    }

    void Ring(Fx effect)
    {
        // The f matters: i / 10f gives 0, .1 up to .9, while whole-number division would give 0
        // ten times and pile the effects on one spot.
        for (int i = 0; i < 10; i++) Show(effect, attackPos + GameManager.LerpCirclePos(true, 8 * AttackRangeRate, i / 10f), AttackRangeRate);
    }
}
