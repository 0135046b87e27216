using static Blows;

namespace Monster.Boss;

public sealed class MageWoman(string figure) : BossEnemy(figure)
{
    protected override void NormalAttack(string eventName)
    {
        Throw(Shot.Fire_Magic_Big, Blow(Normal) with { hitRange = 1, arriveAction = Lands(Sfx.Boom_Fire, Fx.Fire_MagicHit, 2.5f) }, Muzzle(3, 5), new MoveLine(20));
    }

    protected override void SkillAttack(string eventName)
    {
        var at = AtTarget;
        Show(Fx.Fire_Combustion, at);
        Throw(Shot.None, Blow(at, 3, SkillRate, true) with { arriveAction = Lands(Sfx.Boom_Sound6) + (_ => Shake(.2f, .5f)) },
            at, new MoveTimeLine(at, LandsAfter(Fx.Fire_Combustion)));
    }
}

public sealed class Magma(string figure) : BossEnemy(figure)
{
    /// <summary>The missile keeps to the lane that was marked.</summary>
    Vector3 skillFrom, skillPos;
    public override float SkillMaxTime => 8;
    public override float SkillRate => 10;
    Vector3 Mouth => Foot + Facing * 1.5f + Vector3.UnitY;

    protected override void NormalAttack(string eventName)
    {
        Sound(Sfx.Skill_Sound4, Mouth);
        Throw(Shot.Fire_LiquidLava, Blow(Normal) with { arriveAction = Lands(null, Fx.Fire_LavaExplosion) }, Mouth, new MoveLine(30));
    }

    protected override string SkillClip => "Attack";
    protected override float SkillPace => .5f;
    protected override void SkillAction()
    {
        base.SkillAction();
        skillFrom = Mouth;
        var at = AtTarget + Vector3.UnitY;
        skillPos = at + 20 / MathF.Max(Vector3.Distance(skillFrom, at), .1f) * (at - skillFrom);
        Single.Effect.SetRectangleZone(skillFrom, skillPos, 3, 1, this);
    }

    /// <summary>The missile bursts on the first one it reaches.</summary>
    protected override void SkillAttack(string eventName)
    {
        Sound(Sfx.Boom_Fire5, skillFrom);
        Throw(Shot.Fire_MissileNormal_Big, Blow(skillPos, 3, SkillRate, true) with
        {
            firstHitAction = (_, shot) =>
            {
                Lands(Sfx.Boom_Fire, Fx.Fire_ExplosionMega, 1.5f)(shot.Position);
                shot.DestroyBullet();
                Shake(.3f, .5f);
            },
        }, skillFrom, new MoveLine(50), pierces: true);
    }
}

public sealed class MegaAxe(string figure) : BossEnemy(figure)
{
    protected override void NormalAttack(string eventName)
    {
        if (eventName != "Attack") return;
        Strike(Blow(AtTarget, 4, Normal / 3) with { hitCount = 3, arriveAction = Lands(Sfx.Impact_Sound2, Fx.Fire_GroundExplosion) });
    }

    protected override void SkillAttack(string eventName)
    {
        Strike(Blow(Position, AttackRange * 3, SkillRate / 3, true) with { hitCount = 3 });
        Sound(Sfx.Boom_Sound6, Position);
    }
}

public sealed class MegaFire(string figure) : BossEnemy(figure)
{
    public override float SkillRate => 6;

    protected override void NormalAttack(string eventName)
    {
        if (eventName != "Attack") return;
        Strike(Blow(Normal / 3));
        Sound(Sfx.Impact_Sound18, Position);
    }

    /// <summary>Stands before the target at once, and strikes twice.</summary>
    protected override void SkillAttack(string eventName)
    {
        if (eventName is not ("Attack" or "Attack1")) return;
        bool first = eventName == "Attack";
        if (first)
        {
            Position = AtTarget - Facing * 3;
            Settle();
            Sound(Sfx.Skill_Sound14, Position);
        }
        Sound(first ? Sfx.Boom_Sound5 : Sfx.Boom_Sound3, Position);
        Strike(Blow(SkillRate * (first ? .3f : .7f) / 3, true) with
        {
            hitCount = 3,
            firstHitAction = first ? (struck, _) => struck.AddState(new Skill.Stun(1, false)) : null,
        });
    }
}

public sealed class MegaScorpion(string figure) : BossEnemy(figure)
{
    protected override void NormalAttack(string eventName)
    {
        Sound(Sfx.Impact_Sound, AtTarget);
        Strike(Blow(Normal * .5f) with { hitRange = 1 });
    }

    protected override void SkillAttack(string eventName)
    {
        Strike(Blow(AtTarget, 3, SkillRate, true) with { arriveAction = Lands(Sfx.Boom_Fire, Fx.Fire_NovaArsenal, .5f) });
    }
}
