using static Blows;

namespace Monster.Boss;

public sealed class DragonMan(string figure) : BossEnemy(figure)
{
    bool isSkill;

    protected override void NormalAttack(string eventName)
    {
        if (eventName != "Attack") return;
        Strike(Blow(Normal) with { arriveAction = Lands(Sfx.Impact_Sound2, Fx.Nature_AcidExplosion) });
    }

    protected override void SkillAction()
    {
        base.SkillAction();
        isSkill = false;
    }

    /// <summary>One breath a skill.</summary>
    protected override void SkillAttack(string eventName)
    {
        if (!IsBattle || isSkill || eventName != "Attack") return;
        isSkill = true;
        var (from, end) = (Muzzle(3, 3), Position + TowardsTarget * 15);
        Sound(Sfx.Cast_Fire5, from);
        var flame = Single.Effect.SetLookEffect(Fx.Nature_FlamethrowerToony, from, AtTarget + 2.2f * Vector3.UnitY);
        Throw(Shot.None, Blow(end, 3, SkillRate / 10, true) with { hitCount = 10 }, from, new MoveLine(50), pierces: true, flame);
    }
}

public sealed class Ghost(string figure) : BossEnemy(figure)
{
    protected override void NormalAttack(string eventName)
    {
        if (eventName != "Attack") return;
        Strike(Blow(Normal / 3) with { hitCount = 3, arriveAction = Lands(Sfx.Impact_Sound2, Fx.Water_SoulExplosion) });
    }

    /// <summary>Glides into the target's lane.</summary>
    protected override void SkillAction()
    {
        base.SkillAction();
        DoMove(new(Position.X, 0, AtTarget.Z), .5f, 0, null);
    }

    protected override void SkillAttack(string eventName)
    {
        Strike(Blow(SkillRate * .5f, true) with { arriveAction = Lands(Sfx.Impact_Sound2, Fx.Water_FlashExplosion) + (_ => Shake(.1f, .5f)) });
    }
}

public sealed class Golem(string figure) : BossEnemy(figure)
{
    protected override void NormalAttack(string eventName)
    {
        Strike(Blow(Normal) with { arriveAction = Lands(Sfx.Impact_Sound2, Fx.None_BodySlam) });
    }

    protected override string SkillClip => "Attack3";

    protected override void SkillAttack(string eventName)
    {
        Strike(Blow(Position, 15, SkillRate, true) with { hitAction = (struck, _) => Lands(Sfx.Boom_Sound6, Fx.None_BodySlam, 2)(struck.Position) });
        Shake(.3f, .5f);
    }
}
