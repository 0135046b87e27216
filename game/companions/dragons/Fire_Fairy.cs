using static Blows;

namespace DragonEntity;

/// <summary>She giggles, then come the rockets. Water fears her.</summary>
public sealed class Fire_Fairy() : Summon(Name.Fire_Fairy)
{
    Action<Entity, BattleBullet?> Steams(Vector3? from = null) => Hates(Entity.ElementType.Water, SkillDamage, from);

    // ---- a fan of rockets that turn round
    protected override void Attack_Kid(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        Vector3 at = FindMonsterPos() + 3 * Vector3.UnitY, from = GetLocalAttackPos(3, 1.4f, 0);
        Sound(Sfx.Cast_Fire, from);
        for (int i = 0; i < TotalSkillCount; i++)
        {
            var way = Vector3.Normalize(new(-AttackDirection.X, .5f, 2f * i / Math.Max(1, TotalSkillCount - 1) - 1));
            Throw(Shot.Fire_MissileNormal_Small, this.BlowAt(at, 5, SkillDamage) with
            {
                hitAction = Steams(), arriveAction = Lands(Sfx.Boom_Fire, Fx.Fire_ExplosionMega) + (_ => this.Shake(.1f, .2f)),
            }, from, new MoveAccelGuide(way, 15, 30, .1f));
        }
    }

    // ---- a row of them, held back until she throws
    protected override void Start_Teen()
    {
        var at = attackPos = FindMonsterPos();
        for (int i = 0; i < TotalSkillCount; i++)
        {
            var from = i == 1 ? GetLocalAttackPos(-2, 4, 0) : GetLocalAttackPos(-1.5f * i, 4.5f - 1.5f * i, 0);
            var info = this.BlowAt(GameManager.CircleRandomPos(at, 5, 0) + 3 * Vector3.UnitY, 6, 0) with
            {
                moveInfo = new MoveTimeLine(from, .3f), arriveAction = there =>
                {
                    Sound(Sfx.Boom_Fire2, there);
                    Strike(this.BlowAt(at, 6, SkillDamage) with { hitAction = Steams() }, null, Show(Fx.Fire_ExplosionMega, there));
                    this.Shake(.2f, .5f);
                },
            };
            if (Single.Effect.SetDelayBullet(Shot.Fire_MissileNormal, info, new NormalType(), from) is { } rocket) AddBullet($"{i}", rocket);
        }
    }

    protected override void Attack_Teen(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        for (int i = 0; i < TotalSkillCount; i++) StartBullet($"{i}");
    }

    // ---- a crown of them that falls back on her place
    protected override void Attack_Adult(string moment)
    {
        if (moment == "Move") Place(FindMonsterPos());
        if (moment != "Attack") return;
        SetSkillEnd();
        var (at, from) = (Position, GetLocalAttackPos(0, 6, 0)); // the last come down when she is gone
        Sound(Sfx.Boom_Fire3, from);
        for (int i = 0; i < TotalSkillCount; i++)
        {
            var way = GameManager.LerpCirclePos(true, 2, (i + .5f) / TotalSkillCount) + 3 * Vector3.UnitY;
            var to = GameManager.CircleRandomPos(at, 5, 0) + 3 * Vector3.UnitY;
            Throw(Shot.Fire_MissileNormal, this.BlowAt(to, 0, 0) with { arriveAction = there => Burst(at, there) }, from, new MoveAccelGuide(way, 30, 20, .05f))
                ?.SetScale(AttackRangeRate);
        }
    }

    void Burst(Vector3 at, Vector3 there)
    {
        Sound(Sfx.Boom_Fire2, there);
        Strike(this.BlowAt(at, 6 * AttackRangeRate, SkillDamage) with { BlowsFrom = at, hitAction = Steams(at) });
        Show(Fx.Fire_ExplosionMega, there, AttackRangeRate);
        this.Shake(.2f, .5f);
    }
}
