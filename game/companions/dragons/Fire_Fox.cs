using static Blows;

namespace DragonEntity;

/// <summary>A fox with a tail of flame: the greater the foe, the more it hurts him. As a leader it makes fire, water and nature always strike true.</summary>
public sealed class Fire_Fox() : Summon(Name.Fire_Fox)
{
    /// <summary>Leaders of the crowd and bosses are hurt once more.</summary>
    Action<Entity, BattleBullet?> MoreForLeaders(float rate, Vector3 from) => (struck, _) =>
    {
        if (struck.IsElite) AddAttack(struck, rate * TotalSubRate * .01f, from);
    };

    // ---- a leap at the nearest
    protected override void Attack_Kid(string moment)
    {
        if (moment == "Move")
        {
            SetSkillEnd();
            if (FindNearMonster() is not { } near) return;
            attackPos = near.Position;
            DoMove(attackPos - 2 * AttackDirection, .2f);
        }
        else if (moment == "Attack")
        {
            Sound(Sfx.Boom_Fire2, attackPos);
            Strike(this.BlowAt(attackPos, 4, SkillDamage) with { BlowsFrom = Position, hitAction = MoreForLeaders(SkillDamage, Position) });
            Show(Fx.Fire_StylizedHit, attackPos + 3 * Vector3.UnitY);
            this.Shake(.3f, .3f);
        }
    }

    // ---- a shot that bursts and runs on
    protected override void Start_Teen() => DoMove(new(Position.X, 0, attackPos.Z), .3f);

    protected override void Attack_Teen(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        attackPos = FindNearMonster()?.Position ?? GetLocalAttackPos(10, 0, 0);
        var from = GetLocalAttackPos(2, 3, 0);
        Sound(Sfx.Cast_Fire, from);
        Throw(Shot.Fire_StylizedProjectile, this.BlowAt(attackPos - 3 * AttackDirection + 3 * Vector3.UnitY, 2, 0) with { arriveAction = Burst },
            from, new MoveLine(30), pierces: true);
    }

    void Burst(Vector3 at)
    {
        var way = AttackDirection;
        Throw(Shot.None, this.BlowAt(at + 10 * way, 4, TotalSkillDamage) with { BlowsFrom = Position, hitAction = MoreForLeaders(TotalSkillDamage, Position) },
            at, new MoveTimeLine(at, .3f), pierces: true);
        for (int i = 0; i < 3; i++)
        {
            var place = at + 5 * i * way;
            GameManager.SetDelayAction(.15f * i, () => Lands(Sfx.Boom_Fire2, Fx.Fire_StylizedHit)(place));
        }
        this.Shake(.5f, .5f);
    }

    // ---- a ball that grows over its head until it throws it
    protected override void Attack_Adult(string moment)
    {
        if (moment == "Attack") Gather();
        else if (moment == "Attack1")
        {
            SetSkillEnd();
            if (GetBullet("Ball") is not { } ball) return;
            var at = FindMonsterPos();
            (ball.info.targetInfo, ball.info.BlowsFrom, ball.info.hitAction) = (this.GetTarget(at), at, MoreForLeaders(SkillDamage, at));
            StartBullet("Ball");
        }
    }

    void Gather()
    {
        var above = GetLocalAttackPos(0, 12, 0);
        Sound(Sfx.Cast_Thunder2, above);
        var info = this.BlowAt(attackPos, 10 * AttackRangeRate, SkillDamage) with
        {
            moveInfo = new MoveTimeLine(above, .25f), hitCount = TotalSkillCount, hitDelay = 1f / TotalSkillCount,
            arriveAction = Lands(Sfx.Boom_Sound2, Fx.Fire_Thrower, 1.3f * AttackRangeRate) + (_ => this.Shake(.5f, 1)),
        };
        if (Single.Effect.SetDelayBullet(Shot.Fire_ExplosionBall, info, Growing(3 * AttackRangeRate, 4 * AttackRangeRate), above) is { } ball)
            AddBullet("Ball", ball);
    }

    // ---- as a leader
    static bool Learns(Entity.ElementType element) => element is Entity.ElementType.Fire or Entity.ElementType.Water or Entity.ElementType.Nature;

    public override void SummonSkillCheck(ref BattleBullet.Info info) => info.isTrueElement |= BreakSkillEnable && Learns(info.elementType);

    public override void SummonSpawnCheck(List<Summon> dragons)
    {
        if (!BreakSkillEnable) return;
        foreach (var dragon in dragons)
            if (Learns(Single.Logic.GetSummonElement(dragon.SummonName))) dragon.SetBuff(new(Buff.GetBuffName(SummonName)), GetBuffIcon());
    }
}
