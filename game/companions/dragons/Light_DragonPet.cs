using static Blows;

namespace DragonEntity;

/// <summary>The only plain dragon. Whom it dazzles misses more often.</summary>
public sealed class Light_DragonPet() : Summon(Name.Light_DragonPet)
{
    int attackCount;
    Held<BattleEffect> clock, spirals;

    Action<Entity, BattleBullet> Dazzles => Lays(new()
    {
        buffName = Entity.Buff.BuffName.Summon_LightDragon, buffTime = TotalSkillTime, isBadBuff = true, buffAccuracy = -TotalSubRate,
    });

    // ---- a run through them all
    Vector3 Aim()
    {
        var at = FindMonsterPos();
        SetTargetDirection(at);
        return at - 3 * AttackDirection;
    }

    protected override void Start_Kid()
    {
        var at = Aim();
        DoMove(at - 15 * Towards(at), .3f);
    }

    protected override void Attack_Kid(string moment)
    {
        if (moment != "Move") return;
        SetSkillEnd();
        var at = Aim();
        DoMove(Position + 50 * Towards(at), 1);
        bool first = true;
        Ride(this.BlowAt(at, 7, SkillDamage) with
        {
            hitCount = TotalSkillCount, firstHitAction = Dazzles,
            hitAction = (struck, _) =>
            {
                if (!first) return;
                first = false;
                var (place, way) = (struck.Position, Towards(at));
                Repeat(2, .1f, i => Lands(Sfx.Impact_Sound5, Fx.Light_MagicPillarBlast)(place + 5 * i * way));
            },
        }, default, 1);
    }

    // ---- volleys of swords
    protected override void Attack_Teen(string moment)
    {
        if (moment == "Move")
        {
            Sound(Sfx.Cast_Light, Position);
            var at = FindMonsterPos();
            SetTargetDirection(at);
            DoMove(new(at.X - 20 * AttackDirection.X, 0, at.Z), .3f);
        }
        else if (moment == "Attack")
        {
            SetSkillEnd();
            this.Shake(2, .1f);
            Repeat(3 * TotalSkillCount, .16f, Volley);
        }
    }

    /// <summary>The swords are only seen; behind each third volley comes what hurts.</summary>
    void Volley(int number)
    {
        Sound(Sfx.Gun_Sound2, Position);
        for (int i = 0; i < 6; i++)
        {
            var from = GetLocalAttackPos(Dice.Range(-1f, 1) - 3, Dice.Range(2f, 5), (i - 2.5f) * 2 + Dice.Range(-2f, 2));
            Throw(Shot.Light_MilatasSword, this.BlowAt(from + 50 * AttackDirection, 0, 0), from, new MoveLine(50));
            Single.Effect.SetLookEffect(Fx.Light_EnergyMuzzle, from - 2 * AttackDirection, from);
        }
        if (number % 3 != 1) return;
        Throw(Shot.None, this.BlowAt(GetLocalAttackPos(50, 0, 0), 8, SkillDamage) with { firstHitAction = number == 1 ? Dazzles : null },
            GetLocalAttackPos(-10, 0, 0), new MoveLine(50), pierces: true);
    }

    // ---- time stands still, then bursts
    protected override void Start_Adult() => attackCount = 0;

    protected override void Attack_Adult(string moment)
    {
        if (moment == "Move") DoMove(FindMonsterPos(), .2f);
        else if (moment == "Attack" && attackCount++ == 0)
        {
            Sound(Sfx.Cast_Light2, Position);
            (spirals, clock) = (Show(Fx.Light_Spirals, Position, AttackRangeRate), Show(Fx.Light_CircleGround, Position, AttackRangeRate));
        }
        else if (moment == "Attack")
        {
            SetSkillEnd();
            Sound(Sfx.Boom_Sound2, Position);
            Strike(this.BlowAt(Position, 15 * AttackRangeRate, SkillDamage) with { BlowsFrom = Position, firstHitAction = Dazzles },
                new ZoneType(1, TotalSkillCount), spirals.Now, clock.Now);
            Show(Fx.Light_SpiralsEnd, Position, AttackRangeRate);
            this.Shake(.2f, 1);
        }
    }
}
