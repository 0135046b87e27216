using System.Numerics;
using Fx = BattleEffect.Name;
using Sfx = Single.Sound.SFX;
using Shot = BattleBullet.Name;

namespace Monster.Boss;

public sealed class DragonMan(string figure) : BossEnemy(figure)
{
    bool isSkill;
    protected override void SetEffectObject() => Shows(Fx.Nature_AcidExplosion, Fx.Nature_FlamethrowerToony);

    protected override void NormalAttack(string eventName)
    {
        if (eventName != "Attack") return;
        var info = Blow(Normal);
        info.arriveAction = Lands(Sfx.Impact_Sound2, Fx.Nature_AcidExplosion);
        Strike(info);
    }

    protected override void SkillAction()
    {
        base.SkillAction();
        isSkill = false;
        SetAnimation("Attack1", 1, SkillAttack, null);
    }

    /// <summary>One breath a skill.</summary>
    protected override void SkillAttack(string eventName)
    {
        if (!IsBattle || isSkill || eventName != "Attack") return;
        isSkill = true;
        var (from, end) = (Muzzle(3, 3), Position + TowardsTarget * 15);
        var info = Blow(end, 3, SkillRate / 10, true);
        info.hitCount = 10;
        Sound(Sfx.Cast_Fire5, from);
        var flame = Single.Effect.SetLookEffect(Fx.Nature_FlamethrowerToony, from, AtTarget + 2.2f * Vector3.UnitY, Vector3.UnitZ);
        Throw(Shot.None, info, from, new MoveLine(50), pierces: true, flame);
    }
}

public sealed class Ghost(string figure) : BossEnemy(figure)
{
    protected override void SetEffectObject() => Shows(Fx.Water_SoulExplosion, Fx.Water_FlashExplosion);

    protected override void NormalAttack(string eventName)
    {
        if (eventName != "Attack") return;
        var info = Blow(Normal / 3);
        info.hitCount = 3;
        info.arriveAction = Lands(Sfx.Impact_Sound2, Fx.Water_SoulExplosion);
        Strike(info);
    }

    /// <summary>Glides into the target's lane.</summary>
    protected override void SkillAction()
    {
        base.SkillAction();
        SetAnimation("Attack1", 1, SkillAttack, null);
        DoMove(new(Position.X, 0, AtTarget.Z), .5f, 0, null);
    }

    protected override void SkillAttack(string eventName)
    {
        var info = Blow(SkillRate * .5f, true);
        info.arriveAction = at => { Lands(Sfx.Impact_Sound2, Fx.Water_FlashExplosion)(at); Shake(.1f, .5f); };
        Strike(info);
    }
}

public sealed class Golem(string figure) : BossEnemy(figure)
{
    protected override void SetEffectObject() => Shows(Fx.None_BodySlam);

    protected override void NormalAttack(string eventName)
    {
        var info = Blow(Normal);
        info.arriveAction = Lands(Sfx.Impact_Sound2, Fx.None_BodySlam);
        Strike(info);
    }

    protected override void SkillAction() { base.SkillAction(); SetAnimation("Attack3", 1, SkillAttack, null); }

    protected override void SkillAttack(string eventName)
    {
        var info = Blow(Position, 15, SkillRate, true);
        info.hitAction = (struck, _) => Lands(Sfx.Boom_Sound6, Fx.None_BodySlam, 2)(struck.Position);
        Strike(info);
        Shake(.3f, .5f);
    }
}
