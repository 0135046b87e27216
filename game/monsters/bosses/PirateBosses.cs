using static Blows;

namespace Monster.Boss;

/// <summary>One of a raid: quick with his skill, and aims it before he swings.</summary>
public abstract class Raider(string figure) : BossEnemy(figure)
{
    protected Vector3 skillPos;

    public override float SkillMaxTime => 4.5f;
    public override float SkillRate => 3;

    /// <summary>Marks where it will strike.</summary>
    protected virtual void Aim() { }
    protected abstract void Skill();

    protected sealed override void SkillAction()
    {
        base.SkillAction();
        Aim();
    }

    protected override void SkillAttack(string eventName) { if (IsBattle && eventName == "Attack") Skill(); }

    protected void AimAtTarget(float range, float seconds)
    {
        skillPos = AtTarget;
        Single.Effect.SetCircleZone(skillPos, range, seconds, this);
    }

    /// <summary>Half a blow at each event of the swing.</summary>
    protected void Slash(Sfx sound) { Sound(sound, Position); Strike(Blow(Normal / 2)); }
}

/// <summary>It flies at its prey, and after it.</summary>
public sealed class PirateBird(string figure) : Raider(figure)
{
    protected override void NormalAttack(string eventName)
    {
        Slash(Sfx.Skill_Sound7);
        DoMove(Position + 3 * TowardsTarget, .5f, 0, () => { if (TargetEntity != null) SetTargetDirection(AtTarget); });
    }

    protected override void Aim()
    {
        Sound(Sfx.Action_Sound2, Position);
        AimAtTarget(5, .7f);
        DoMove(skillPos, .5f);
    }

    protected override void Skill()
    {
        Sound(Sfx.Boom_Water, skillPos);
        Strike(Blow(skillPos, 5, SkillRate, true) with { arriveAction = Lands(Sfx.Boom_Sound6, Fx.Water_Dissipation) });
        Shake(.3f, .5f);
    }
}

public sealed class PirateCatfish(string figure) : Raider(figure)
{
    protected override void NormalAttack(string eventName) => Cut(Sfx.Sword_Sound2, Normal / 2, false);
    /// <summary>Eight cuts.</summary>
    protected override void Skill() => Cut(Sfx.Sword_Sound5, SkillRate / 8, true);

    void Cut(Sfx sound, float rate, bool skill)
    {
        Sound(sound, Position);
        Strike(Blow(rate, skill) with { isNormalEffect = false, hitAction = (struck, _) => Show(Fx.None_BloodHit, struck.hitTrans.Position) });
    }
}

/// <summary>A bath makes it whole again: whoever is too slow begins anew.</summary>
public sealed class PirateCrab(string figure) : Raider(figure)
{
    public override float SkillRate => 60;
    protected override void NormalAttack(string eventName) => Slash(Sfx.Sword_Sound2);
    protected override void Skill() { Sound(Sfx.Skill_Sound, Position); HealHp(SkillRate); }
}

/// <summary>Nine cannon balls around whoever it aims at.</summary>
public sealed class PirateOctopus(string figure) : Raider(figure)
{
    protected override void NormalAttack(string eventName) => Slash(Sfx.Sword_Sound2);

    protected override void Skill()
    {
        var above = 1.5f * Vector3.UnitY;
        var (from, to) = (Muzzle(2.5f, 4.5f), GameManager.CircleRandomPos(AtTarget, 5, 0));
        Sound(Sfx.Sword_Sound5, Position);
        Single.Effect.SetCircleZone(to, 3, 1, this);
        Throw(Shot.Dark_BlackPoison, Blow(to, 3, SkillRate / 9, true) with { arriveAction = at => { Sound(Sfx.Boom_Water2, at); Show(Fx.Dark_BlackLiquidExplosion, at + above); } },
            from, new MoveTimeParabola(from, 1, 5));
    }
}

/// <summary>The captain is always at arm's length, and comes out of the ground where one stood.</summary>
public sealed class PirateShark(string figure) : Raider(figure)
{
    public override float SkillMaxTime => 6;
    public override float SkillRate => 6;

    protected override void NormalAction()
    {
        base.NormalAction();
        Sound(Sfx.Action_Sound3, Position);
        DoMove(AtTarget - AttackRange * Facing, .1f);
    }

    protected override void NormalAttack(string eventName)
    {
        var blow = Blow(Normal / 3);
        if (eventName == "Attack1") blow.arriveAction = _ => { Lands(Sfx.Boom_Stone, Fx.None_BodySlam, 2)(AtTarget); Shake(.2f, .5f); }; // the anchor
        Strike(blow);
    }

    protected override void Aim() => AimAtTarget(10, 1);

    protected override void SkillAttack(string eventName)
    {
        if (IsBattle && eventName == "Move") Position = skillPos - 11 * Facing;
        base.SkillAttack(eventName);
    }

    protected override void Skill()
    {
        Sound(Sfx.Boom_Sound3, skillPos);
        Strike(Blow(skillPos, 10, SkillRate, true) with { arriveAction = at => { Show(Fx.Dark_MagicGroundHit, at, 2); Shake(.5f, .5f); } });
    }
}
