using static Blows;

namespace DragonEntity;

/// <summary>Fists bigger than its head: whom they met is hurt more easily. Beyond its limit it makes its mage stronger.</summary>
public sealed class Fire_Gorilla() : Summon(Name.Fire_Gorilla)
{
    int attackCount;
    Entity.Buff? mageBuff;

    Action<Entity, BattleBullet> Weakens => Lays(new()
    {
        buffName = Entity.Buff.BuffName.Summon_Gorilla, buffTime = TotalSkillTime, isBadBuff = true, buffAddDamagePer = TotalSubRate,
    });

    void Leap(Vector3 at, float before, float time)
    {
        SetTargetDirection(at);
        DoMove(at - before * AttackDirection, time);
    }

    // ---- a slam
    protected override void Attack_Kid(string moment)
    {
        if (moment == "Move") Leap(FindMonsterPos(), 3, .45f);
        if (moment != "Attack") return;
        SetSkillEnd();
        var at = GetLocalAttackPos(3, 0, 0);
        Sound(Sfx.Boom_Sound5, at);
        Strike(this.BlowAt(at, 5, SkillDamage) with { firstHitAction = Weakens, arriveAction = Lands(null, Fx.Fire_NukeExplosion) });
        this.Shake(.3f, .5f);
    }

    // ---- left, right, both
    protected override void Start_Teen() => attackCount = 0;

    protected override void Attack_Teen(string moment)
    {
        if (moment == "Move") Leap((attackPos = FindMonsterPos()) + new Vector3(Dice.Range(-2f, 2), 0, Dice.Range(-2f, 2)), 3, .45f);
        if (moment != "Attack") return;
        if (attackCount == 1) SetSkillEnd();
        bool both = attackCount == 2;
        Sound(both ? Sfx.Boom_Sound6 : Sfx.Boom_Sound5, attackPos);
        Strike(this.BlowAt(attackPos, both ? 8 : 6, (both ? .5f : .25f) * TotalSkillDamage) with
        {
            hitAction = both ? Stops(.1f) : null, firstHitAction = attackCount == 0 ? Weakens : null,
        }, null, Show(both ? Fx.Fire_Combustion : Fx.Fire_NukeExplosion, GetLocalAttackPos(3, 0, 0)));
        this.Shake(both ? .3f : .2f, both ? 1 : .5f);
        attackCount++;
    }

    // ---- it drums the ground until that burns
    protected override void Attack_Adult(string moment)
    {
        if (moment == "Move") Leap(attackPos = FindMonsterPos(), 0, .2f);
        else if (moment == "Attack")
        {
            Sound(Sfx.Boom_Sound5, attackPos);
            Strike(this.BlowAt(attackPos, 10 * AttackRangeRate, .3f * TotalSkillDamage) with { BlowsFrom = attackPos, firstHitAction = Weakens },
                null, Show(Fx.None_BodySlam, GetLocalAttackPos(3, 0, 0), 4 * AttackRangeRate));
            this.Shake(.2f, .5f);
        }
        else if (moment == "Attack1")
        {
            SetSkillEnd();
            var at = attackPos;
            Strike(this.BlowAt(at, 10 * AttackRangeRate, .7f * SkillDamage) with { BlowsFrom = at }, new ZoneType(1, TotalSkillCount));
            this.Shake(1.2f, .5f);
            Repeat(TotalSkillCount, 1f / TotalSkillCount, _ => Lands(Sfx.Boom_Sound4, Fx.Fire_Combustion, 1.5f * AttackRangeRate)(at));
        }
    }

    // ---- for its mage
    public override void SummonSpawnCheck(List<Summon> dragons)
    {
        if (!BreakSkillEnable) return;
        var brave = Entity.Buff.GetSimpleBuff(Entity.Buff.BuffName.Summon_Gorilla, false, false);
        brave.buffAtkPer = TotalBreakRate;
        mageBuff = master.AddBuff(brave, GetBuffIcon());
    }

    public override void DestroyEntity()
    {
        base.DestroyEntity();
        if (mageBuff != null) master.RemoveBuff(mageBuff, true);
        mageBuff = null;
    }
}
