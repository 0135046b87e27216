using static Blows;

namespace DragonEntity;

/// <summary>A kitten with a universe in its belly: everything falls towards it.</summary>
public sealed class Dark_Cat() : Summon(Name.Dark_Cat)
{
    int attackCount;

    protected override (string, string, string) Clips => ("D_skill", "D_skill", "D_skill2");

    /// <summary>For a while the whole field is easier to hurt.</summary>
    protected override void BreakSkill()
    {
        var weak = new Entity.Buff
        {
            buffName = Entity.Buff.BuffName.Summon_DarkCat, buffTime = TotalBreakTime, isBadBuff = true, buffAddDamagePer = TotalBreakRate,
        };
        foreach (var foe in FindMonsterList(master.Position, 50)) foe.AddBuff(weak, GetBuffIcon());
    }

    // ---- a paw
    protected override void Start_Kid()
    {
        foreach (var foe in FindMonsterList(attackPos, 5)) foe.SetForceMove(attackPos, 20, .3f, 2);
        DoMove(attackPos - 2 * AttackDirection, .3f);
    }

    protected override void Attack_Kid(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        Sound(Sfx.Boom_Dark, attackPos);
        Strike(this.BlowAt(attackPos, 5, TotalSkillDamage) with
        {
            BlowsFrom = attackPos, arriveAction = at => Show(Fx.Dark_UniverseHit, at + 3 * Vector3.UnitY),
        });
        this.Shake(.2f, .5f);
    }

    // ---- a ball of night that bursts twice
    protected override void Start_Teen() => Sound(Sfx.Etc_Sound10, Position);

    protected override void Attack_Teen(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        var (at, from) = (attackPos, GetLocalAttackPos(1, 3, 0));
        Throw(Shot.Dark_Universe, this.BlowAt(at, 12, .4f * TotalSkillDamage) with
        {
            BlowsFrom = at, hitAction = Pulls(at, 10, 1, 3), arriveAction = there =>
            {
                Sound(Sfx.Boom_Dark, there);
                Show(Fx.Dark_Hole, at);
                Throw(Shot.None, this.BlowAt(there, 12, .6f * TotalSkillDamage) with
                {
                    BlowsFrom = at, arriveAction = Lands(Sfx.Boom_Sound3) + (_ => this.Shake(.3f, .5f)),
                }, there, new MoveTimeLine(there, 1));
            },
        }, from, new MoveTimeParabola(from, 1, 8));
    }

    // ---- all at once
    protected override void Start_Adult()
    {
        attackCount = 0;
        SetMove(attackPos, .1f);
    }

    protected override void Attack_Adult(string moment)
    {
        if (attackCount == 0)
        {
            SetSkillEnd();
            Sound(Sfx.Cast_Dark5, attackPos);
            Strike(this.BlowAt(attackPos, 100, 0) with { hitAction = Pulls(attackPos, 8, .15f, 2) }, new ZoneType(1, 5));
            Show(Fx.Dark_BloodExplosion_Start, attackPos + 4 * Vector3.UnitY, AttackRangeRate);
        }
        else if (attackCount == 1)
        {
            Sound(Sfx.Boom_Dark5, attackPos);
            Strike(this.BlowAt(attackPos, 15 * AttackRangeRate, SkillDamage) with
            {
                BlowsFrom = attackPos, startHitAction = Halts(.2f),
            }, new ZoneType(.5f, TotalSkillCount), Show(Fx.Dark_BloodExplosion_End, attackPos + 3 * Vector3.UnitY, AttackRangeRate));
            this.Shake(.5f, .5f);
        }
        attackCount++;
    }
}
