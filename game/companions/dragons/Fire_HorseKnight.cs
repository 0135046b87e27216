using static Blows;

namespace DragonEntity;

/// <summary>A foal with a lance: so many of the common crowd fall to each charge, whatever they can bear.</summary>
public sealed class Fire_HorseKnight() : Summon(Name.Fire_HorseKnight)
{
    int normalCount, attackCount;
    Held<BattleBullet> wave;

    void Slay(Entity struck, BattleBullet? _)
    {
        if (struck.IsElite || normalCount < 1) return;
        normalCount--;
        struck.EntityKill(master, Position);
    }

    // ---- a thrust
    protected override void Start_Kid() => normalCount = TotalSubCount;

    protected override void Attack_Kid(string moment)
    {
        if (moment == "Move" && FindNearMonster() is { } near)
        {
            SetSkillEnd();
            SetTargetDirection(near.Position);
            DoMove(near.Position - 2 * AttackDirection, .1f);
        }
        else if (moment == "Attack")
        {
            var at = GetLocalAttackPos(2, 2, 0);
            Sound(Sfx.Impact_Sound9, at);
            Show(Fx.Fire_ExplosionFireball, at);
            Throw(Shot.None, this.BlowAt(GetLocalAttackPos(10, 0, 0), 3, SkillDamage) with { BlowsFrom = Position, hitAction = Slay },
                Position, new MoveTimeLine(Position, .2f), true, Single.Effect.SetFlipEffect(Fx.Fire_PunchHeavy, at, IsFlip));
            this.Shake(.2f, .3f);
        }
    }

    // ---- through them
    protected override void Start_Teen() => normalCount = TotalSubCount;

    protected override void Attack_Teen(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        Sound(Sfx.Action_Sound9, Position);
        var at = FindMonsterPos();
        Ride(this.BlowAt(at, 6, SkillDamage) with
        {
            isNormalEffect = false, hitAction = (struck, lance) =>
            {
                Lands(Sfx.Boom_Fire, Fx.Fire_ExplosionFireball)(struck.hitTrans.Position);
                SetStiff(.05f);
                Slay(struck, lance);
            },
        }, default, .5f);
        DoMove(at + 15 * Towards(at), .5f);
    }

    // ---- to and fro, a wave of fire before him
    protected override void Start_Adult()
    {
        (wave, attackCount) = (null, 0);
        SetTargetDirection(attackPos = FindMonsterPos());
    }

    protected override void Attack_Adult(string moment)
    {
        if (moment == "Stop")
        {
            wave.Now?.DestroyBullet();
            SetTargetDirection(attackPos = FindMonsterPos());
        }
        if (moment != "Attack") return;
        if (attackCount++ == 1) SetSkillEnd();
        Sound(Sfx.Action_Sound9, Position);
        normalCount = TotalSubCount / 3;
        var (way, from) = (Towards(attackPos), Position);
        var fire = Ride(this.BlowAt(attackPos, 0, 0), 3 * Vector3.UnitY + 5 * way, .25f, Shot.Fire_WaveBullet);
        fire?.SetScale(AttackRangeRate);
        wave = fire;
        Ride(this.BlowAt(attackPos, 10 * AttackRangeRate, SkillDamage) with
        {
            BlowsFrom = from, hitAction = BreakSkillEnable ? Break : Slay, startHitAction = (_, lance) =>
            {
                SetStiff(.1f);
                lance.SetStiff(.1f);
                wave.Now?.SetStiff(.1f);
                this.Shake(.3f, .5f);
            },
        }, default, .6f);
        DoMove(attackPos + 12 * way, .6f);
    }

    /// <summary>Beyond his limit those who are spared are struck once more.</summary>
    void Break(Entity struck, BattleBullet? lance)
    {
        if (struck.IsElite) return;
        if (normalCount < 1) AddAttack(struck, SkillDamage * TotalBreakRate * .01f, Position); else Slay(struck, lance);
    }
}
