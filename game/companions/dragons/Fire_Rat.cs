using static Blows;

namespace DragonEntity;

/// <summary>A cook whose cheese ticks. Beyond his limit whoever he ran through is marked.</summary>
public sealed class Fire_Rat() : Summon(Name.Fire_Rat)
{
    Vector3 attackDir;
    readonly Marks marks = new();

    /// <summary>Cheese rises on its way.</summary>
    static BulletType Rising() => new UpdateType((cheese, seconds) => cheese.SetScale(cheese.GetScale() + 2 * seconds), new NormalType());

    // ---- a cheese
    protected override void Attack_Kid(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        var from = Position + 3 * Vector3.UnitY;
        Throw(Shot.Fire_Cheese, this.BlowAt(FindMonsterPos() + 2 * Vector3.UnitY, 5, SkillDamage) with
        {
            arriveAction = Lands(Sfx.Boom_Fire, Fx.Fire_ExplosionFireball, 2) + (_ => this.Shake(.3f, .3f)),
        }, from, new MoveTimeParabola(from, .8f, 8));
    }

    // ---- one that jumps off a head
    protected override void Start_Teen() => attackPos = FindRandomMonster(Position)?.hitTrans.Position ?? GetLocalAttackPos(10, 2, 0);

    protected override void Attack_Teen(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        var from = GetLocalAttackPos(2, 6, 0);
        Throw(Shot.Fire_Cheese, this.BlowAt(attackPos, 0, 0) with
        {
            targetInfo = FindRandomMonster(Position) is { } head ? this.GetTarget(head) : this.GetTarget(attackPos),
            arriveAction = Lands(Sfx.Boom_Fire, Fx.Fire_ExplosionFireball) + Bounce,
        }, from, new MoveTimeLine(from, .5f));
    }

    void Bounce(Vector3 from) =>
        Throw(Shot.Fire_Cheese, this.BlowAt((IsBattle ? FindMonsterPos() : from + AttackDirection) + 3 * Vector3.UnitY, 5, TotalSkillDamage) with
        {
            arriveAction = Lands(Sfx.Gun_Sound5, Fx.Fire_GrenadeExplosion) + (_ => this.Shake(.2f, 1)),
        }, from, new MoveTimeParabola(from, 1, 5), Rising());

    // ---- he runs through them and loses his whole larder
    protected override void Start_Adult()
    {
        attackDir = Towards(attackPos);
        DoMove(attackPos - 15 * AttackRangeRate * attackDir, .3f);
    }

    protected override void Attack_Adult(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        var at = attackPos;
        attackDir = Towards(at);
        DoMove(at + 15 * AttackRangeRate * attackDir, .6f);
        SetDelayAction(.2f / TotalSkillCount, () =>
        {
            var from = Position;
            SetDelayAction(1, () => Pierce(from, at));
            Repeat(TotalSkillCount, .2f / TotalSkillCount, _ => Drop());
        });
    }

    void Drop()
    {
        // he sets out behind his master, at whose back nothing should burst
        const float clear = 6;
        Vector3 from = Position + 3 * Vector3.UnitY, at = Position + 2 * attackDir;
        at += MathF.Max(0, clear - Vector3.Dot(at - master.Position, attackDir)) * attackDir;
        Sound(Sfx.Action_Sound5, from);
        Throw(stat.limitBreak ? Shot.Fire_Cheese_Break : Shot.Fire_Cheese, this.BlowAt(at, 0, 0) with
        {
            arriveAction = Lands(Sfx.Gun_Sound5, Fx.Fire_GrenadeExplosion, AttackRangeRate) + (_ => this.Shake(.1f, .5f)),
        }, from, new MoveTimeParabola(from, 1, 10), Rising())?.SetScale(AttackRangeRate);
    }

    void Pierce(Vector3 from, Vector3 at)
    {
        Throw(Shot.None, this.BlowAt(at, 10 * AttackRangeRate, SkillDamage) with
        {
            hitCount = TotalSkillCount, endAction = () => marks.Give(master), hitAction = BreakSkillEnable ? marks.Add : null,
        }, from, new MoveTimeLine(from, .5f), pierces: true);
    }
}
