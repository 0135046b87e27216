/*
 * Drives a summon that slows attacks with its water and, once readied by BreakSkill, casts the
 * mage's own Water spell in place of one normal attack. In each form a Start method takes position
 * and an Attack method answers the moments; the slowing buff comes from Slows on the first hit.
 * The adult cast is built around attackPos: one pond zone laid at the start, then splashes and
 * hops counted by attackCount. The leader part is separate and shares only leaderSkillReady.
 */
using static Blows;
using Spell = Skill.ActiveSkill.Name;

namespace DragonEntity;

/// <summary>Never stops smiling: whom it splashes strikes slower. As a leader it gives its mage a spell of water for nothing.</summary>
public sealed class Water_Axolotl() : Summon(Name.Water_Axolotl)
{
    int attackCount;
    /// <summary>
    /// Raised by BreakSkill, spent by MageNormalAttackCheck, and lowered whenever the summon is
    /// given to a mage.
    /// </summary>
    bool leaderSkillReady;

    /// <summary>
    /// Built anew at each use, so the time and rate are those of the moment the blow is made. The
    /// minus turns TotalSubRate into a loss of attack speed.
    /// </summary>
    Action<Entity, BattleBullet> Slows => Lays(new()
    {
        buffName = Entity.Buff.BuffName.Summon_Axolotl, buffTime = TotalSkillTime, isBadBuff = true, buffAtsPer = -TotalSubRate,
    });

    // ---- a cone of water
    protected override void Start_Kid()
    {
        // Nobody near means no step and an unchanged attackPos; the attack itself still comes.
        if (FindNearMonster() is not { } near) return;
        attackPos = near.Position;
        DoMove(attackPos - 3 * AttackDirection, .2f);
    }

    protected override void Attack_Kid(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        var at = GetLocalAttackPos(2, 0, 0);
        Sound(Sfx.Boom_Water2, at);
        this.Shake(.3f, .3f);
        Show(IsFlip ? Fx.Water_Cone_Flip : Fx.Water_Cone, at);
        Throw(Shot.None, this.BlowAt(GetLocalAttackPos(12, 0, 0), 6, TotalSkillDamage) with { BlowsFrom = Position, firstHitAction = Slows },
            Position, new MoveTimeLine(Position, .3f), pierces: true);
    }

    // ---- a row of ice
    protected override void Start_Teen() => DoMove(attackPos - 12 * AttackDirection, .3f);

    protected override void Attack_Teen(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        var at = GetLocalAttackPos(3, 0, 0);
        Sound(Sfx.Boom_Ice5, at);
        this.Shake(.5f, .5f);
        Show(IsFlip ? Fx.Water_Impale_Flip : Fx.Water_Impale, at);
        Throw(Shot.None, this.BlowAt(GetLocalAttackPos(25, 0, 0), 5, TotalSkillDamage) with { firstHitAction = Slows },
            Position, new MoveTimeLine(Position, .5f), pierces: true);
    }

    // ---- it hops about in a pond of its own
    protected override void Start_Adult()
    {
        attackCount = 0;
        // The pond has rate 0 and only lays the slowing over its 2.5 seconds. Damage comes from
        // Splash, which in turn doesn't slow.
        Strike(this.BlowAt(attackPos, 10 * AttackRangeRate, 0) with { firstHitAction = Slows }, new ZoneType(2.5f, TotalSkillCount));
        Show(Fx.Water_Flurry, attackPos, AttackRangeRate);
    }

    protected override void Attack_Adult(string moment)
    {
        if (moment == "Move")
        {
            Sound(Sfx.Cast_Water6, Position);
            Hop();
        }
        else if (moment == "Attack")
        {
            // The count is compared before it grows, so 0 and 1 pass and the third "Attack" ends
            // the skill. That one still splashes and hops.
            if (attackCount++ == 2) SetSkillEnd();
            Splash();
            Hop();
        }
        else if (moment == "Attack1") Splash();
    }

    /// <summary>
    /// Always around attackPos, not around where it stands, so that several hops can't carry it out
    /// of the pond: 7 lies within the pond's 10.
    /// </summary>
    void Hop() => DoMove(GameManager.CircleRandomPos(attackPos, 7 * AttackRangeRate, 0), .5f);

    void Splash()
    {
        Sound(Sfx.Boom_Water5, Position);
        this.Shake(.3f, .5f);
        Show(Fx.Water_Dissipation, Position, AttackRangeRate);
        // Centred on the pond, wherever the last hop ended; only BlowsFrom and the effect follow
        // Position.
        Strike(this.BlowAt(attackPos, 10 * AttackRangeRate, SkillDamage) with { BlowsFrom = Position });
    }

    // ---- as a leader
    public override void SetSummon(CharacterEntity of, bool isMain)
    {
        base.SetSummon(of, isMain);
        // A readiness earned with one mage isn't carried over to the next.
        leaderSkillReady = false;
    }

    protected override void BreakSkill() => leaderSkillReady = true;

    /// <summary>Instead of his next blow. The spell's own rest isn't touched.</summary>
    public override bool MageNormalAttackCheck()
    {
        // True leaves the mage his normal attack. If he has no Water spell the flag stays up, so
        // nothing is used up.
        if (!leaderSkillReady || !BreakSkillEnable || master.ActiveSkillList.GetValueOrDefault(Spell.Water) is not { } spell) return true;
        // Spent before the cast, so one BreakSkill pays for one spell.
        leaderSkillReady = false;
        master.entityStep = Entity.Step.Skill;
        spell.StartSkill(master.SkillSpeed, false);
        master.entityHUD.ActiveSkill(spell);
        master.SetSkillEffect(Entity.ElementType.Water);
        // False tells the caller that the spell has taken the attack's place.
        return false;
    }
}
