using static Blows;

namespace Monster.Boss;

/// <summary>A wave runs down a lane, and sticks of light rise with it.</summary>
public sealed class SnackBear(string figure) : Raider(figure)
{
    const float Lane = 20, Wide = 8, Seconds = .8f;
    const int Sticks = 5;
    Vector3 skillStart;

    protected override void NormalAttack(string eventName)
    {
        Sound(Sfx.Impact_Sound2, AtTarget);
        Strike(Blow(Normal / 2));
    }

    protected override void Aim()
    {
        skillStart = GetLocalAttackPos(3, 0, 0);
        var way = TowardsTarget;
        skillPos = skillStart + Lane * way;
        Single.Effect.SetRectangleZone(skillStart - Wide * way, skillPos + Wide * way, Wide, 1, this);
    }

    protected override void Skill()
    {
        Throw(Shot.None, Blow(skillPos, Wide, SkillRate, true), skillStart, new MoveTimeLine(skillStart, Seconds), pierces: true);
        Run(Rise(skillStart, skillPos));
    }

    IEnumerable<Wait> Rise(Vector3 from, Vector3 to)
    {
        for (int i = 0; i < Sticks; i++)
        {
            Lands(Sfx.Boom_Sound3, Fx.Light_Stick, 1.3f)(Vector3.Lerp(from, to, i / (Sticks - 1f)));
            Shake(.1f, .5f);
            yield return Seconds / (Sticks - 1);
        }
    }
}

/// <summary>A whirl of ice cream follows whoever it is after.</summary>
public sealed class SnackCream(string figure) : Raider(figure)
{
    const float Speed = 10, Seconds = 5, Wide = 5;

    protected override void NormalAttack(string eventName) => Slash(Sfx.Skill_Sound7);
    protected override void Aim() => AimAtTarget(Wide, 1);

    protected override void Skill()
    {
        Sound(Sfx.Boom_Wind8, skillPos);
        Held<BattleEffect> whirl = Show(Fx.Water_FrostTornado_Long, skillPos);
        Throw(Shot.None, Blow(skillPos, Wide, SkillRate / 10, true) with { endAction = () => whirl.Now?.Active = false }, skillPos, new MoveNone(Seconds), new UpdateType((shot, passed) =>
        {
            if (TargetEntity is not { } prey) return;
            var way = prey.Position - shot.Position;
            float far = way.Length(), step = Speed * passed;
            shot.Position = far <= step ? prey.Position : shot.Position + way * (step / far);
            if (whirl.Now is { } seen) seen.Position = shot.Position;
        }, new ZoneType(Seconds, 10)));
    }
}

/// <summary>Eight drops rain down where one stands.</summary>
public sealed class SnackDino(string figure) : Raider(figure)
{
    protected override void NormalAttack(string eventName)
    {
        var from = Muzzle(2, 7);
        Sound(Sfx.Gun_Sound2, from);
        Throw(Shot.Light_Magic, Blow(Normal / 2) with { arriveAction = Lands(null, Fx.Light_MagicHit) }, from, new MoveTimeParabola(from, .2f, 2))?.SetScale(3);
    }

    protected override void Skill()
    {
        var (from, to) = (Muzzle(4, 6), GameManager.CircleRandomPos(AtTarget, 3, 0));
        Sound(Sfx.Gun_Sound3, from);
        Single.Effect.SetCircleZone(to, 3, .5f, this);
        Throw(Shot.Light_EnergyMissile, Blow(to, 3, SkillRate / 8, true) with { arriveAction = Lands(Sfx.Boom_Sound6, Fx.Light_Stick, .5f) }, from, new MoveTimeParabola(from, .5f, 3));
    }
}

/// <summary>It looks where one runs to, and bites from behind.</summary>
public sealed class SnackDog(string figure) : Raider(figure)
{
    protected override void NormalAttack(string eventName) => Slash(Sfx.Sword_Sound);

    protected override void Aim() => Chase(4, .8f, follows: .5f, at =>
    {
        Sound(Sfx.Skill_Sound14, Position);
        skillPos = at;
    });

    protected override void Skill()
    {
        Sound(Sfx.Boom_Thunder2, skillPos);
        if (GameManager.IsInField(skillPos + 8 * Facing, 0)) SetDirection(-Facing); // beyond the edge nobody would see it
        Position = skillPos - 8 * Facing;
        Single.Effect.SetFlipEffect(Fx.Fire_PunchHeavy, Muzzle(5, 3), IsFlip);
        Strike(Blow(skillPos, 4, SkillRate, true));
    }
}

/// <summary>It rains sweets. Nobody gets out of their way.</summary>
public sealed class SnackQueen(string figure) : Raider(figure)
{
    const int Volleys = 10;
    static readonly Fx[] light = [Fx.None_SnackRain1, Fx.None_SnackRain2, Fx.None_SnackRain3], heavy = [Fx.None_SnackRain4, Fx.None_SnackRain5, Fx.None_SnackRain6];

    public override float SkillMaxTime => 6;
    public override float SkillRate => 2.5f;

    protected override void NormalAttack(string eventName)
    {
        Sound(eventName == "Attack1" ? Sfx.Sword_Sound : Sfx.Impact_Sound4, Position);
        Strike(Blow(Normal / 3));
    }

    protected override void Skill() { Sound(Sfx.Skill_Sound8, Position); Run(Rain()); }

    IEnumerable<Wait> Rain()
    {
        for (int i = 0; i < Volleys && TargetEntity != null; i++)
        {
            Single.Sound.PlaySfx(Sfx.Boom_Sound);
            for (int drop = 0; drop < 6; drop++)
                Show(Tool.GetRandomElement(drop % 2 == 0 ? light : heavy), GameManager.CircleRandomPos(AtTarget, drop < 4 ? 20 : 5, 0));
            yield return .1;
            if (TargetEntity == null) yield break;
            Strike(Blow(SkillRate / Volleys));
            Shake(.1f, .5f);
        }
    }
}
